/** The place of all replays, and how it answers a fight: the crowd, the herald's line, the name of a skill. */
import { vv } from '#core/vv';
import { type Children, type Node, tween, VIEW } from '#engine';
import { Art, Board, Button, Centre, Line, night, Ribbon, Veil } from '#kit';
import type { EventTouch } from '#protocol/messages/combatLog';
import { buffKind, passiveKind } from '#rules/duels';
import { nameOf } from '../ranks/ranked.ts';
import type { heroPk } from './fighter/heroPk.ts';
import { STADIUM } from './fighter/looks.ts';

const FANS = 13;
const FAN_COLOURS = 7;
/**
 * Puts the fans on a shallow arc, 62 apart. Index 6 sits in the middle at x 0, y 226; the
 * outermost, 0 and 12, at x -372 and 372, about 25 lower. The 372 is half of 12 gaps, so it has to
 * change with `FANS`.
 */
const seatOf = (index: number) => ({ x: 62 * index - 372, y: 226 - ((62 * index - 372) / 500) ** 2 * 46 });

export const Terraces = () => (
  <sprite name="terraces" frame={STADIUM} {...VIEW}>
    {Array.from({ length: FANS }, (_, index) => {
      const fan = <sprite frame={`duel/fan_${index % FAN_COLOURS}`} {...seatOf(index)} />;
      // A swing takes 0.5 to 0.8 seconds by index, so neighbours don't rock in step.
      const sway = 0.5 + index % 4 / 10;
      tween(fan).to(sway, { angle: 8 }, 'sineInOut').to(sway, { angle: -8 }, 'sineInOut').repeatForever()
        .start();
      return fan;
    })}
  </sprite>
);

/**
 * These must match the names in `Stadium`; `as const` keeps them literal, so that `StadiumNodes`
 * is typed by them.
 */
export const stadiumNames = [
  'terraces',
  'dusk',
  'pkNode',
  'round',
  'chapter',
  'skillName',
  'herald',
  'deed',
  'outcome',
  'btnback',
] as const;
type StadiumNodes = Record<typeof stadiumNames[number], Node>;

/**
 * The view of a replay. `behind` stands behind the lords, the children in front of everything. The button `btnback`
 * skips the fight.
 */
export const Stadium = ({ behind, children }: { behind?: Children; children: Children }) => (
  <Veil shade={1} clips>
    <Terraces />
    {behind}
    <Art name="dusk" of="blank" color={night} opacity={0} {...VIEW} />
    <node name="pkNode" />
    <Board name="round" kind="glass" y={500} active={false}>
      <Line tone="cream">回合</Line>
      <Line name="chapter" tone="gold">0/99</Line>
    </Board>
    <Ribbon name="skillName" colour="gold" y={340} active={false} />
    <Board name="herald" kind="glass" column gap="none" width={560} y={-578} active={false}>
      <Line name="deed" tone="cream" align="center" mayCut />
      <Line name="outcome" tone="gold" align="center" height={36} />
    </Board>
    <Centre y={-710}>
      <Button name="btnback" colour="blue">跳过</Button>
    </Centre>
    {children}
  </Veil>
);

export function setchapterNum({ round, chapter }: StadiumNodes, number: number): void {
  round.active = true;
  chapter.setString(`${number}/99`);
}

/** How dark the terraces grow while a weapon shows its skill. */
const DUSK = 120;

const lostTurnWords: Record<string, string | undefined> = {
  dizzy: '眩晕中，无法行动',
  frozen: '被冻住了，无法行动',
};

export function announceAction(
  { herald, deed, outcome, skillName, dusk }: StadiumNodes,
  actor: heroPk,
  { key }: EventTouch,
): void {
  // Stays undefined for a plain attack or a lost turn, and also for a lord without a skill, whose
  // deed then reads as a plain attack.
  const skill = key === 'use_skill' ? actor.skill?.strName : undefined;
  herald.active = true;
  tween(dusk).to(0.25, { opacity: skill ? DUSK : 0 }).start();
  deed.setString(`${nameOf(actor.entry)} ${skill ? `施展“${skill}”` : lostTurnWords[key] ?? '发起攻击'}`);
  // The last blow's words would otherwise stand under the new deed until `announceBlow` fills the
  // line again.
  outcome.setString('');
  if (!skill) return;
  const side = actor.isOwn ? -1 : 1;
  skillName.setString(skill);
  // The last showing left the ribbon transparent and near the middle, so it is reset before it
  // slides in. A foe's starts at x 520, stops at 120, stays 0.7 seconds and fades out.
  Object.assign(skillName, { active: true, x: side * 520, opacity: 255 });
  tween(skillName).to(0.2, { x: side * 120 }, 'backOut').delay(0.7).to(0.15, { opacity: 0 }).start();
}

/** What the herald says of a blow's effects, beside its damage. */
const remarks: [words: string, key: string, touchIds: number[]][] = [
  ['被闪开了', 'add_buff', [buffKind.missed]],
  ['眩晕', 'add_buff', [buffKind.stunned]],
  ['冰冻', 'add_buff', [buffKind.frozen]],
  ['点燃', 'add_buff', [buffKind.burning]],
  ['遭到反击', 'touch_passive', [passiveKind.counter]],
  ['遭到反伤', 'touch_passive', [passiveKind.thorns, passiveKind.spikes]],
];

export function announceBlow(
  { outcome, terraces, pkNode }: StadiumNodes,
  effects: readonly EventTouch[],
): void {
  const target = effects.find(({ key }) => key === 'attack' || key === 'use_skill')?.targetId;
  // The wound is looked for on the strike's target only, so damage that the striker takes in
  // return isn't announced as his blow.
  const wound = effects.find(({ key, id }) => key === 'injured' && id === target);
  const isCritical = wound?.value2 === 1;
  const said = remarks.filter(([, key, kinds]) =>
    effects.some((effect) => effect.key === key && kinds.includes(effect.touchId))
  );
  // A wound of 0 is told as stopped by a shield, and without a wound only the remarks remain. A
  // critical 120 that also stuns reads “暴击！造成120伤害，眩晕”.
  const damage = wound
    && (wound.value ? `${isCritical ? '暴击！' : ''}造成${wound.value}伤害` : '被护盾挡下');
  outcome.setString([damage, ...said.map(([words]) => words)].filter(Boolean).join('，'));
  if (!isCritical) return;
  // The last step has to return to x 0, or the node would stay shifted after the shake.
  tween(pkNode).to(0.04, { x: 12 }).to(0.06, { x: -9 }).to(0.05, { x: 0 }).start();
  cheer(terraces);
}

function cheer(terraces: Node): void {
  vv.gameMgr.playEffect('sound/cheer');
  // The delays run 0, 0.08, 0.16, 0.04, 0.12 and repeat, so the crowd doesn't jump as one. A fan
  // lands on its own seat only while `terraces` holds nothing but the fans, in the order of their
  // index.
  terraces.children.forEach((fan, index) =>
    tween(fan).delay(index * 7 % 5 * 0.04).jumpTo(0.6, seatOf(index), 30, 2).start()
  );
}

/** Ends what the place still shows of the last blow. */
export function calmDown({ herald, skillName, dusk }: StadiumNodes): void {
  herald.active = skillName.active = false;
  tween(dusk).to(0.25, { opacity: 0 }).start();
}
