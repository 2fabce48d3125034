/** The plainer pages of a general's window: skills, reset and exchange. */
import { g_skinAtlas } from '#core/resPath';
import {
  Art,
  Awards,
  backing,
  Board,
  Button,
  Buttons,
  Centre,
  Change,
  Column,
  Heading,
  ItemCell,
  Line,
  Note,
  Prose,
  Rays,
  RoundButton,
  Row,
  Scroll,
  Tag,
} from '#kit';
import { TabPage } from '../pieces.tsx';
import { type RankSkill, withRedNumbers } from '../skills.ts';

/**
 * Only the frame: SkillsTab puts the rows and the heading into the skills column and replaces them
 * when the rank changes.
 */
export const SkillsPage = () => (
  <TabPage name="skillsPage">
    <Scroll>
      <Column name="skills" gap="small" />
    </Scroll>
  </TabPage>
);

/**
 * Draws one skill in either of two shapes. A general's own skill gets a large picture with its
 * kind above the text; one added by a rank gets a single flat line, in which the kind isn't shown.
 */
export function SkillRow({ skill, locked }: { skill: RankSkill; locked: boolean }) {
  const { rank, kind, icon, text, isOwn } = skill;
  const side = isOwn ? 96 : 56;
  const picture = <sprite frame={`${g_skinAtlas.skill}/${icon}`} width={side} height={side} gray={locked} />;
  // In the flat line the text itself must take the width between picture and state. In the tall
  // shape the column around it grows instead, so the text keeps its own height.
  const words = <Prose rich grow={isOwn ? 0 : 1}>{withRedNumbers(text)}</Prose>;
  // A locked skill of rank 3 reads 第3阶解锁, and an open one 已解锁. The same flag greys the picture and
  // picks the board.
  const state = locked ? <Tag>{`第${rank}阶解锁`}</Tag> : <Line size="body" tone="good">已解锁</Line>;
  if (!isOwn) return <Board kind={locked ? 'done' : 'plain'}>{picture}{words}{state}</Board>;
  return (
    <Board kind={locked ? 'done' : 'plain'} gap="medium">
      {picture}
      <Column gap="hair" grow={1}>
        <Row>
          <Line tone="strong" grow={1}>{kind}</Line>
          {state}
        </Row>
        {words}
      </Column>
    </Board>
  );
}

/**
 * The nodes that ResetTab fills or binds. They reach it through the window's prefab, which spreads
 * this list.
 */
export const resetNames = [
  'resetPage',
  'resetLevel',
  'resetRank',
  'refund',
  'resetNote',
  'btn_reset',
] as const;

/**
 * The two Change lines receive their old and new values from ResetTab, and refund its list of
 * awards. The resetNote line is switched on only when the refund contains equipment coins.
 */
export const ResetPage = () => (
  <TabPage name="resetPage">
    <Prose size="note" align="center">
      {'重置武将等级和段位，\n并返还武将升级升阶所消耗的全部资源。'}
    </Prose>
    <Board column>
      <Change of="等级" name="resetLevel" tone="strong" />
      <Change of="段位" name="resetRank" tone="strong" />
    </Board>
    <Heading>返还</Heading>
    <Board kind="deep" column grow={1} justify="center">
      <Awards name="refund" size="medium" across={4} />
      <Note name="resetNote" align="center">装备一并重置，材料全部返还</Note>
    </Board>
    <Buttons>
      <Button name="btn_reset" colour="red" size="large">重置</Button>
    </Buttons>
  </TabPage>
);

/**
 * Here check is the whole row that can be pressed, while isAuto is just the tick inside it, shown
 * when the record's isDuiHuan is 1.
 */
export const exchangeNames = [
  'exchangePage',
  'given',
  'gained',
  'rate',
  'count',
  'btn_jian',
  'btn_jia',
  'btn_quan',
  'btn_sdh',
  'check',
  'isAuto',
] as const;

/**
 * The rays, at 1100, are larger than the plate, so a floating node clips them 8 inside each edge
 * without taking part in the column's layout. The count between the round buttons is a plain line
 * of text, so the number changes through the buttons and can't be typed.
 */
export const ExchangePage = () => (
  <TabPage name="exchangePage">
    <Prose align="center">可将武将牌兑换成鸡魂币</Prose>
    <Column use={backing('plate_plum')} grow={1} justify="center" gap="large">
      <node floating stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
        <Rays size={1100} color="#fff1c4" opacity={150} />
      </node>
      <Centre gap="huge">
        <ItemCell name="given" size="large" />
        <Art of="arrow" />
        <ItemCell name="gained" size="large" />
      </Centre>
      <Note name="rate" size="body" tone="cream" align="center" />
      <Centre>
        <RoundButton name="btn_jian" sign="minus" />
        <Art of="field" width={180} height={72}>
          <Line name="count" size="headline" align="center" width={160} />
        </Art>
        <RoundButton name="btn_jia" sign="plus" colour="jade" />
        <Button name="btn_quan" size="small" colour="blue">全部</Button>
      </Centre>
    </Column>
    <Centre name="check" height={72} button={1}>
      <Art of="check">
        <Art name="isAuto" of="tick" size={34} x={2} y={2} />
      </Art>
      <Note size="body">招募获得该武将时自动兑换成鸡魂币</Note>
    </Centre>
    <Buttons>
      <Button name="btn_sdh" size="large">分解</Button>
    </Buttons>
  </TabPage>
);
