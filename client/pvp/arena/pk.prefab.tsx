import { definePrefab, VIEW } from '#engine';
import {
  Art,
  Awards,
  Bar,
  Board,
  Button,
  Centre,
  Column,
  Currency,
  Icon,
  Line,
  night,
  Note,
  Rays,
  RedDot,
  Row,
  ScenePage,
  SideButton,
  Timer,
} from '#kit';
import { itemType } from '#rules/items';
import { Terraces, TierEmblem } from '#shared/duels/index';
import { RankList, RankRow } from '#shared/ranks/index';

/** `klq` marks a box that can be claimed, `ylq` one that was. */
const WinBox = ({ id }: { id: number }) => (
  <node name={`box${id}`} width={130} height={116} button>
    <Art name="glow" of="glow" size={170} color="#ffb52e" y={14} />
    <Icon name="chest" of="chest" size={68 + 8 * id} y={16} />
    <Art name="ylq" of="tick" size={48} y={12} />
    <Line name="label" size="note" align="center" y={-44} />
    <RedDot name="klq" stretch={{ right: 8, top: 0 }} />
  </node>
);

const Grade = () => (
  <node height={400}>
    <Rays y={70} size={620} />
    <node x={-232} y={-92}>
      <puppet name="lord" />
    </node>
    <TierEmblem name="emblem" size={220} y={78} />
    <Line name="grade" size="title" tone="gold" align="center" y={-88} />
    <Bar name="points" colour="amber" width={340} height={36} y={-134} />
    <Timer name="season" y={-182} />
    <Column gap="none" x={296}>
      <SideButton name="btn_pmjl" icon="gift" red="awardRed">奖励</SideButton>
      <SideButton name="btn_tsrank" icon="rank">总榜</SideButton>
      <SideButton name="btn_jl" icon="video">战报</SideButton>
      <SideButton name="btn_tzl" icon="crown" red="passRed">天子令</SideButton>
    </Column>
  </node>
);

// dprint-ignore
const names = [
  'wen', 'tierbg', 'lord', 'emblem', 'grade', 'points', 'season', 'btn_pmjl', 'awardRed', 'btn_tsrank', 'btn_jl',
  'btn_tzl', 'passRed', 'wins', 'winBar', 'boxes', 'ranks', 'ownRow', 'btn_adzm', 'btn_tz', 'flame', 'fightRed',
  'tipsblock', 'boxTip', 'boxPrize', 'btn_back',
] as const;

export const arenaPrefab = definePrefab('prefab/pk/pk', names, () => (
  <node {...VIEW}>
    <ScenePage
      title="妖鸡竞技场"
      help="wen"
      gap="small"
      scene={
        <node>
          <Terraces />
          <Art of="blank" color={night} opacity={90} {...VIEW} />
          <sprite name="tierbg" width={740} height={540} y={530} opacity={215} />
        </node>
      }
    >
      <Grade />
      <Board>
        <Column gap="hair" width={190}>
          <Row>
            <Note grow={1}>当前胜场</Note>
            <Line name="wins" size="title" tone="strong" />
          </Row>
          <Bar name="winBar" height={24} />
        </Column>
        <Row name="boxes" justify="center" grow={1}>{[1, 2, 3].map((id) => <WinBox id={id} />)}</Row>
      </Board>
      <Board kind="deep" column grow={1} padding={[16, 16]}>
        <RankList name="ranks" />
        <RankRow name="ownRow" kind="chosen" />
      </Board>
      <Centre gap="huge">
        <Currency of={itemType.pkCoin} plus="btn_adzm" />
        <Button name="btn_tz" size="large" colour="red" width={380} dot="fightRed" />
        <Icon name="flame" of="sword" size={84} floating x={-70} y={14} />
      </Centre>
    </ScenePage>
    <node name="tipsblock" stretch button={1} active={false}>
      <Board name="boxTip" kind="glass" y={50}>
        <Awards name="boxPrize" clickable={false} />
      </Board>
    </node>
  </node>
));
