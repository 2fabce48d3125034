/*
 * Lays out the window that replays team fights: the ring, the bar with both alliances at the top,
 * and the panels for the matching, the end of a round and the end of the fight. The panels and the
 * bar start hidden, and the controller shows them as the fight goes on. One layout serves all
 * kinds of team fight, so the last panel holds the parts of each, and the controller picks those
 * that apply.
 */
import { definePrefab, type NodeProps } from '#engine';
import { Art, Awards, Board, Centre, Column, Line, Veil } from '#kit';
import { AllianceFlag } from '../../alliance/index.ts';
import { Advice, Banner, CloseHint, Dusk } from '../results.tsx';
import { Stadium, stadiumNames } from '../Stadium.tsx';
import { Versus } from '../Versus.tsx';

/** An alliance, with up to two lines below its name. */
const Card = (props: NodeProps) => (
  <Board column width={310} padding={[20, 14]} align="center" {...props}>
    <AllianceFlag name="flag" height={130} />
    <Line name="leagueName" size="headline" align="center" width={282} mayCut />
    <Line name="verdict" size="title" align="center" width={282} active={false} />
    <Line name="detail" tone="soft" align="center" width={282} />
  </Board>
);

/**
 * The two boards stand 364 apart and are 352 wide, which leaves 12 between them. The lamps hang
 * below the board, outside its flow, and start unlit.
 */
const TopSide = ({ name, x }: NodeProps) => (
  <Board name={name} kind="glass" width={352} padding={12} x={x}>
    <AllianceFlag name="flag" height={88} />
    <Column gap="none" grow={1}>
      <Line name="leagueName" size="body" tone="cream" mayCut />
      <Line name="level" size="note" tone="cream" />
      <Line name="detail" size="note" tone="gold" />
    </Column>
    <Board name="lamps" kind="glass" gap="hair" padding={[4, 16]} floating y={-92}>
      {[0, 1, 2].map(() => <sprite frame="duel/lampOff" />)}
    </Board>
  </Board>
);

// dprint-ignore
const names = [
  ...stadiumNames, 'top', 'ownTop', 'foeTop', 'matching', 'ownMatch', 'foeMatch', 'over', 'leftBanner', 'rightBanner',
  'final', 'Overblock', 'ani', 'sheet', 'leagues', 'ownEnd', 'foeEnd', 'rankChange', 'scoreChange', 'kingScore',
  'kingPoints', 'kingArrow', 'awards', 'advice', 'btn_pf', 'btn_sb', 'closeHint',
] as const;

/**
 * `flag`, `leagueName` and `detail` occur in several cards and are not among `names`, so they have
 * to be looked up within their card. `final` has no shade of its own because `Dusk` darkens it
 * slowly. `Overblock` comes before the column, so the buttons of `advice` lie above it and the
 * space around them closes the window.
 */
export const teamReplayPrefab = definePrefab('prefab/ui/lianmeng/UILianmengPk', names, () => (
  <Stadium>
    <node name="top" y={690} active={false}>
      <TopSide name="ownTop" x={-182} />
      <TopSide name="foeTop" x={182} />
    </node>
    <Versus name="matching" own={<Card name="ownMatch" />} foe={<Card name="foeMatch" />} active={false} />
    <Veil name="over" shade={0.5} active={false}>
      <Line size="title" tone="gold" align="center" y={290} scale={1.4}>本局结束</Line>
      <Card name="leftBanner" />
      <Card name="rightBanner" />
    </Veil>
    <Veil name="final" shade={0} active={false}>
      <Dusk />
      <node name="Overblock" stretch button={1} />
      <Column width={660} gap="large" y={40}>
        <Banner />
        <Column name="sheet" gap="large">
          <Column name="leagues">
            <Centre gap="medium">
              <Card name="ownEnd" />
              <Card name="foeEnd" />
            </Centre>
            <Line name="rankChange" size="headline" tone="cream" align="center" />
            <Line name="scoreChange" size="headline" tone="cream" align="center" />
          </Column>
          <Centre name="kingScore">
            <Line size="headline" tone="cream">王者之路积分:</Line>
            <Line name="kingPoints" size="title" />
            <Art name="kingArrow" of="arrow" size={44} />
          </Centre>
          <Awards name="awards" size="medium" across={5} />
          <Advice name="advice" />
        </Column>
      </Column>
      <CloseHint name="closeHint" y={-620} active={false} />
    </Veil>
  </Stadium>
));
