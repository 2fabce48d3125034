/** The boxes that damage earns: the daily boss's ladder, and the world boss's three. */
import type { DamageBoxRow } from '#content/tables/modes/invasion';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { type Node, Prefab } from '#engine';
import { Art, Bar, Line, Note, RedDot, setChildren, setTone } from '#kit';
import { request } from '#net/request';
import { claimState } from '#rules/claims';
import { factList, showReplyAward } from '#shared/activity/index';
import { invasion } from './record.ts';
import { UI_BoxTip } from './tips.tsx';

/** What stands below a box, by its `claimState`. */
const stateWords = ['未到达', '可领取', '已领取'];

/**
 * The names in this list are the nodes that the filler of `milestones` reaches for, so a node
 * renamed in the tree has to be renamed here too.
 */
const cell = new Prefab(['btn_box', 'glow', 'box', 'red', 'leg', 'stateWords'], () => (
  <node name="milestone" width={140} height={176}>
    <node name="btn_box" width={112} height={104} y={36} button={0.9}>
      <Art name="glow" of="glow" size={150} color="#ffb02e" />
      <sprite name="box" width={100} height={100} />
      <RedDot name="red" />
    </node>
    <Bar name="leg" colour="amber" width={140} height={36} y={-36} />
    <Note name="stateWords" y={-72} />
  </node>
));

export const milestones = factList(cell, (nodes, box: DamageBoxRow, index) => {
  const { bossId, bossAllHarm, bossBoxList } = invasion.daily;
  // A box that the record has no state for counts as 0, and a negative state is lifted to 0, so
  // that `stateWords[state]` finds its first word instead of nothing.
  const state = Math.max(0, bossBoxList[index] ?? 0);
  const isReady = state === claimState.ready;
  // A leg begins only once the damage has reached the box before it. The first box has no row
  // before it, so its threshold is 0 and its leg has begun from the start.
  const hasBegun = bossAllHarm >= (vv.gameMgr.BOSSreward.ListConfigModel[index - 1]?.damageB ?? 0);
  nodes.box.setSpriteFrame(`image/yjrq/box${box.icon}`);
  nodes.box.opacity = state === claimState.taken ? 120 : 255;
  nodes.glow.active = nodes.red.active = isReady;
  nodes.leg.setString(box.damageA);
  // The fill is measured from zero, not from the box before. With boxes at 100 and 400, damage of
  // 50 leaves the second leg empty, 200 fills it to 0.5, and 900 stops at 1.
  nodes.leg.setProgress(hasBegun ? Math.min(1, bossAllHarm / box.damageB) : 0);
  nodes.stateWords.setString(stateWords[state]);
  setTone(nodes.stateWords, isReady ? 'strong' : 'soft');
  Tool.setClickEvent(nodes.btn_box, () => {
    // Only a ready box sends a claim, whose reply marks it as taken in the record. The others show
    // what they hold for the current boss: with `bossId` 3 that is the row's `reward3`.
    if (isReady) request('ClaimDailyBossBox', { id: box.id }, showReplyAward);
    else UI_BoxTip.show({ reward: box[`reward${bossId}`] });
  });
}, { axis: 'horizontal', gap: 'none' });

export function setWorldBoxes(row: Node): void {
  setChildren(
    row,
    vv.gameMgr.BOSSreward.sjboss.map((box) => {
      const button = <WorldBox name="btn_box" picture={`sjbox_${box.icon}`} words={box.damageA} />;
      // The boss is looked up at the tap, not when the row is built, so the tip follows a `bossId`
      // that has changed since.
      Tool.setClickEvent(button, () =>
        UI_BoxTip.show({
          caption: `单次挑战伤害达到${box.damageA}可获取以下奖励，可重复获取`,
          reward: box[`reward${invasion.world.bossId}`],
        }));
      return button;
    }),
  );
}

export const WorldBox = ({ name, picture, words }: { name: string; picture: string; words: string }) => (
  <node name={name} width={148} height={176} button={0.9}>
    <sprite frame={`image/yjrq/${picture}`} width={124} height={124} y={20} />
    <Line tone="strong" y={-62}>{words}</Line>
  </node>
);
