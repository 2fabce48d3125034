/** The end screens of the fights against both bosses. */
import { pairsOf } from '#core/awards/format';
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { g_audios } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import {
  Awards,
  Button,
  Buttons,
  Centre,
  Column,
  Feast,
  Figure,
  Line,
  popIn,
  setAwards,
  setChildren,
  slamIn,
  Tag,
} from '#kit';
import type { ReplyOf } from '#protocol/calls';
import { boxesFor, type InvaderRow } from '#rules/invasion';
import { invasion } from './record.ts';

/**
 * The name goes to the lower line, since that is the text the windows fill in. The upper line is a
 * fixed caption.
 */
const Harm = ({ name, of }: { name: string; of: string }) => (
  <Column gap="hair" grow={1}>
    <Line size="headline" tone="cream" align="center">{of}</Line>
    <Line name={name} size="title" tone="gold" align="center" />
  </Column>
);

const dailyPrefab = definePrefab(
  'prefab/ui/xs/UIyjrqEnd',
  ['btn_close', 'boss', 'record', 'best', 'harm'],
  () => (
    <Feast title="战斗结束" anywhere="btn_close">
      <Centre>
        <Figure name="boss" width={480} height={400} />
        <Tag name="record" floating x={220} y={150} angle={12}>新纪录</Tag>
      </Centre>
      <Centre>
        <Harm name="best" of="最高伤害" />
        <Harm name="harm" of="本次伤害" />
      </Centre>
      <Line size="body" tone="cream" align="center">点击空白区域关闭</Line>
    </Feast>
  ),
);

/** The end of a fight against the daily boss. `isMax` says that it was the day's best. */
export class UI_DailyBossEnd extends UIController<{ row: InvaderRow; allHarm: number; isMax: boolean }> {
  readonly prefab = dailyPrefab;

  protected override onCreated(): void {
    const { nodes, data: { row, allHarm, isMax } } = this;
    // The figure is the first entry of the row's first list.
    Tool.setMonsterSpain(nodes.boss, row.lvArr1[0][0]);
    // The best comes from the record, which the fight's result has already raised, so after a new
    // record both numbers agree. This fight's own harm comes with the window's data.
    nodes.best.setString(g_getBigNumAbb(invasion.daily.bossMaxHarm));
    nodes.harm.setString(g_getBigNumAbb(allHarm));
    nodes.record.active = isMax;
    slamIn(nodes.harm);
    // The daily result sounds only for a new best, while the world boss's does so each time.
    if (isMax) vv.gameMgr.playEffect(g_audios.gxhd);
    this.onButtons({ btn_close: this.hide });
  }
}

const worldPrefab = definePrefab(
  'prefab/ui/hallUI/UIsjbossEnd',
  ['harm', 'boxes', 'consolation', 'awards', 'btn_ok'],
  () => (
    <Feast title="战斗结束">
      <Centre>
        <Harm name="harm" of="本次伤害" />
      </Centre>
      <Centre name="boxes" gap="huge" />
      <Line name="consolation" size="body" tone="cream" align="center">伤害未达宝箱目标，获得参与奖励</Line>
      <Awards name="awards" size="large" />
      <Buttons>
        <Button name="btn_ok" size="large">确定</Button>
      </Buttons>
    </Feast>
  ),
);

/**
 * The data is the server's reply as it came, so the harm and the award shown are those the server
 * counted, not the client's own tally.
 */
export class UI_sjbossEnd extends UIController<ReplyOf<'WorldBossResult'>> {
  readonly prefab = worldPrefab;

  protected override onCreated(): void {
    const { nodes, data: { allHarm, award } } = this;
    nodes.harm.setString(g_getBigNumAbb(allHarm));
    slamIn(nodes.harm);
    // A box can be earned several times in one fight, so each picture has a count, and one that
    // wasn't reached stands there with x0. The delays of 0, 0.12 and 0.24 make the pictures pop in
    // one after another.
    setChildren(
      nodes.boxes,
      vv.gameMgr.BOSSreward.sjboss.map((box, index) => (
        <column>
          {popIn(<sprite frame={`image/yjrq/sjbox_${box.icon}`} width={150} height={150} />, 0.12 * index)}
          <Line size="title" tone="cream">{`x${boxesFor(allHarm, box)}`}</Line>
        </column>
      )),
    );
    // This relies on the table listing its boxes from the smallest target upwards. In another
    // order the consolation line would be judged by the wrong box.
    const [smallestBox] = vv.gameMgr.BOSSreward.sjboss;
    const prizes = pairsOf(award);
    // The line explains an award that no box accounts for, so it needs both: something was paid,
    // and the harm is below the smallest target. With an empty award it stays hidden, even after
    // little harm.
    nodes.consolation.active = prizes.length > 0 && allHarm < smallestBox.damageB;
    setAwards(nodes.awards, prizes, { clickable: false });
    vv.gameMgr.playEffect(g_audios.gxhd);
    this.onButtons({ btn_ok: this.hide });
  }

  /** However the window closes, the field must not stay in the finished fight. */
  protected override onDispose(): void {
    // The mode is checked first, because by the time the window goes another mode may have begun,
    // and that one must not be sent to a new level. Without a battle controller there is nothing
    // to reset.
    if (vv.gameMgr.gameModel === GameMode.invasion) controllers.g_gameContol?.setNextLevel(0);
  }
}
