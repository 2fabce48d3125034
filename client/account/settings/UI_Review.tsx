/*
 * Shows a dialog that asks for a rating and displays the reward for it. The opener passes a
 * function as the window's data. Agreeing hides the dialog first and then runs that function,
 * which in review.ts opens the host's rating; closing the dialog otherwise runs nothing here.
 */
import { definePrefab } from '#engine';
import { UIController } from '#core/screens/UIController';
import { Awards, Board, Button, Buttons, Dialog, Speech, Stars } from '#kit';
import { reviewReward } from '#rules/perks';

const prefab = definePrefab('prefab/ui/game/UIReview', ['award', 'btnOK', 'btn_back'], () => (
  <Dialog title="给个好评">
    <Stars lit={5} height={68} />
    <Speech general={10}>主公玩得可还尽兴？留一句评价，末将有*薄礼*相赠。</Speech>
    <Board kind="deep" column>
      <Awards name="award" items={reviewReward} size="medium" />
    </Board>
    <Buttons>
      <Button name="btnOK">去评价</Button>
    </Buttons>
  </Dialog>
));

/** Asks for a rating. Its data is called when the player agrees. */
export class UI_Review extends UIController<() => void> {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    this.onButtons({
      btnOK: () => {
        this.hide();
        this.data();
      },
    });
  }
}
