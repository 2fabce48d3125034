/*
 * Shows one title in a dialog, with its bonus, its goal and its reward, and lets the player claim
 * the reward and wear the title or take it off. The row handed over as `data` stays fixed, while
 * progress, ownership and the worn title are read from the `titles` record on each drawing. The
 * buttons send requests and don't touch the record themselves. The replies change it in
 * `record.ts`, whose `titles_change` event then runs `draw` again.
 */
import type { TitleRow } from '#content/tables/lord/titles';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import {
  Awards,
  Board,
  Button,
  Buttons,
  Dialog,
  Heading,
  Prose,
  setAwards,
  Showcase,
  Stamp,
  Tag,
} from '#kit';
import { request } from '#net/request';
import { bounce } from '#shared/lord/index';
import { titles } from './record.ts';
import { Sign } from './sign.tsx';

/**
 * The sign's scale at rest. The prefab and the bounce in `wear` share it, so that they agree on
 * the size.
 */
const SIGN_SCALE = 2.1;

const prefab = definePrefab(
  'prefab/ui/zhugong/view_chenghao',
  ['btn_close', 'sign', 'bonus', 'goal', 'awards', 'btn_claim', 'ylq', 'buttons', 'btn_cd', 'btn_xx'],
  () => (
    <Dialog title="称号详情" close="btn_close" gap="small">
      <Showcase colour="blue" width={536} height={230}>
        <Sign name="sign" scale={SIGN_SCALE} y={-8} />
      </Showcase>
      <Board column>
        <Prose name="bonus" size="body" tone="good" />
        <Prose name="goal" tone="ink" />
      </Board>
      <Heading>达成奖励</Heading>
      <node height={172}>
        <Awards name="awards" size="medium" y={28} />
        <Stamp name="ylq" y={-64}>已领取</Stamp>
        <node name="btn_claim" stretch button={1}>
          <Tag colour="jade" y={-54}>点击领取</Tag>
        </node>
      </node>
      <Buttons name="buttons" padding={[12, 0, 0, 0]}>
        <Button name="btn_xx" colour="blue">卸下</Button>
        <Button name="btn_cd">佩戴</Button>
      </Buttons>
    </Dialog>
  ),
);

/** One title: what it gives, what it asks, and its reward. */
export class View_chenghao extends UIController<TitleRow> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { id, skin, price } = this.data;
    this.nodes.sign.setSkin(skin);
    this.nodes.bonus.setString(`称号属性：${price}`);
    this.follow(['titles_change'], this.draw);
    this.onButtons({
      btn_close: this.hide,
      btn_cd: this.wear,
      // Id 0 means no title. The reply sets `titleIng` to the id it carries, and the buttons then
      // change places in `draw`.
      btn_xx: () => request('WearTitle', { id: 0 }),
      btn_claim: () => request('ClaimTitleReward', { id }, ({ award }) => Tool.showAward(award)),
    });
  }

  private draw(): void {
    const { nodes } = this;
    const { id, Content, jdNum, Reward } = this.data;
    const progress = titles.titleProcess[id];
    const owned = titles.owns(id);
    const waits = titles.titleRed(id);
    // Without progress, or at 0, the bracket is left out. A progress of 3 with a `jdNum` of [10]
    // reads "(3/10)".
    nodes.goal.setString(`${Content}解锁${progress ? `(${progress}/${jdNum.join()})` : ''}`);
    // While the reward waits, the items give up their own taps, as the claim button is stretched
    // over the same area.
    setAwards(nodes.awards, Reward, { state: waits ? 'chosen' : undefined, clickable: !waits });
    nodes.btn_claim.active = waits;
    // Owned with nothing waiting means that the reward was taken. A title that isn't owned shows
    // neither this stamp nor the claim button.
    nodes.ylq.active = owned && !waits;
    nodes.buttons.active = owned;
    nodes.btn_xx.active = id === titles.titleIng;
    nodes.btn_cd.active = id !== titles.titleIng;
  }

  /**
   * The sound and the bounce wait for the reply and are skipped if the dialog has closed by then.
   */
  private wear(): void {
    request(
      'WearTitle',
      { id: this.data.id },
      this.whileOpen(() => {
        vv.gameMgr.playEffect('sound/gearWear');
        bounce(this.nodes.sign, SIGN_SCALE);
      }),
    );
  }
}
