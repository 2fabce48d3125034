/*
 * Shows the odds of astrology in a dialog, with one board for each entry of `astrologyOdds`. The
 * percentages come from the rules, but the guarantees of thirty and ten draws are written into the
 * texts here, so a change to them must be made here as well.
 */
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Board, Button, Buttons, Column, Dialog, Line, Prose } from '#kit';
import { astrologyOdds } from '#rules/generals/starSouls';
import { colourOfLevel } from './meteors.tsx';

/** The notice for each level of star soul, to be filled with its percentage. */
const notices: Record<number, (percent: string) => string> = {
  // Each level that occurs in `astrologyOdds` needs an entry, as the dialog calls `notices[level]`
  // without a check. The percentage arrives already wrapped in asterisks for the rich text.
  5: (percent) => `5级星魂获得的总概率为${percent} 最多三十次占星内必定能通过保底获取5级星魂`,
  4: (percent) => `4级星魂获得的总概率为${percent}， 最多十次占星内必定能通过保底获取4级星魂。`,
  3: (percent) => `3级星魂获得的总概率为${percent}。`,
  2: (percent) => `2级星魂获得总概率为${percent}。`,
  1: (percent) => `1级星魂获得总概率为${percent}。`,
};

const ratesPrefab = definePrefab('prefab/ui/zhaomu/UIZXGailv', ['btn_cancel'], () => (
  <Dialog title="占星概率" close={false}>
    <Column gap="small">
      {astrologyOdds.map(({ level, percent }) => (
        <Board>
          <sprite frame={`image/mingwen/lv3_${level}`} />
          <Line size="headline" colour={colourOfLevel(level)} width={64}>{`${level}级`}</Line>
          <Prose rich grow={1}>{notices[level](`*${percent}%*`)}</Prose>
        </Board>
      ))}
    </Column>
    <Buttons>
      <Button name="btn_cancel">确定</Button>
    </Buttons>
  </Dialog>
));

/** The notice of astrology's odds. */
export class UI_ZXGailv extends UIController {
  readonly prefab = ratesPrefab;

  protected override onCreated(): void {
    this.onButtons({ btn_cancel: this.hide });
  }
}
