/*
 * Lays out the alliance war window: two banners facing each other, the countdown beside the side
 * buttons, the boards, and a foot with the action that is possible now. It builds every
 * alternative at once, and `UI_LianmengBattle` decides by phase and sign-up which of them are
 * active. The flags start to sway as soon as they are built and need nothing from the controller.
 */
import { definePrefab, type Node, type NodeProps, tween } from '#engine';
import {
  Board,
  Button,
  Centre,
  Column,
  Empty,
  Line,
  NamePlate,
  Note,
  Row,
  ScenePage,
  SideButton,
  Spring,
  Tab,
  Tabs,
  Timer,
} from '#kit';
import { AllianceFlag } from '#shared/alliance/index';
import { WarRanks } from './boards.tsx';

/** A banner in the wind. */
function waving(banner: Node): Node {
  // Swings between 2.5 and -2.5 degrees, 1.3 seconds each way, so a full round takes 2.6. The
  // movement has no end of its own.
  tween(banner).to(1.3, { angle: 2.5 }, 'sineInOut').to(1.3, { angle: -2.5 }, 'sineInOut').repeatForever()
    .start();
  // Handing the node back lets the call wrap an element right inside the layout.
  return banner;
}

/**
 * The caller's props are spread last, so they can add a name or a button effect and also override
 * the width, gap or alignment given here.
 */
const Camp = (props: NodeProps) => <Column width={250} gap="hair" align="center" {...props} />;

// dprint-ignore
const names = [
  'sm', 'ownFlag', 'ownName', 'ownState', 'btn_target', 'targetFlag', 'targetName', 'targetRank', 'noTarget',
  'countdown', 'phase', 'time', 'btn_reward', 'btn_record', 'btn_camp', 'red_record', 'red_camp', 'tab_score',
  'tab_kills', 'ranks', 'noScores', 'noKills', 'btn_signUp', 'challenge', 'challenges', 'btn_challenge',
  'red_challenge', 'advice',
] as const;

/**
 * Several nodes take the same place and rely on the controller to show the right one. `btn_target`
 * and `noTarget` are the two faces of the right-hand camp. `ranks`, `noScores` and `noKills` are
 * stretched over one another, the empty notes lying above the list. In the foot, `btn_signUp`,
 * `challenge` and `advice` exclude each other. A new alternative in any of these places needs its
 * own condition there, or it will share the space with its neighbours.
 */
export const battlePrefab = definePrefab(
  'prefab/ui/lianmeng/UILianmengBattle',
  names,
  () => (
    <ScenePage scene="image/allianceWar/field" title="联盟战" help="sm" gap="small">
      <Row height={310} align="start" padding={[14, 0, 0, 0]}>
        <Camp>
          {waving(<AllianceFlag name="ownFlag" height={198} />)}
          <NamePlate name="ownName" width={230} />
          <Line name="ownState" size="note" tone="gold" />
        </Camp>
        <Centre grow={1} height={230}>
          <sprite frame="allianceWar/clash" />
        </Centre>
        <Camp name="btn_target" button={0.95}>
          {waving(<AllianceFlag name="targetFlag" height={198} />)}
          <NamePlate name="targetName" width={230} />
          <Line name="targetRank" size="note" tone="gold" />
        </Camp>
        <Camp name="noTarget">
          {waving(<sprite frame="allianceWar/unknown" width={154} height={198} />)}
          <NamePlate width={230}>对手未定</NamePlate>
        </Camp>
      </Row>
      <Row gap="medium" height={104}>
        <Column name="countdown" gap="none" align="start">
          <Line name="phase" tone="gold" />
          <Timer name="time" />
        </Column>
        <Spring />
        <SideButton name="btn_reward" icon="chest">奖励</SideButton>
        <SideButton name="btn_record" icon="task" dot="red_record">记录</SideButton>
        <SideButton name="btn_camp" icon="helmet" dot="red_camp">布阵</SideButton>
      </Row>
      <Board kind="deep" column grow={1} padding={[8, 20, 20, 20]}>
        <Tabs>
          <Tab name="tab_score">积分榜</Tab>
          <Tab name="tab_kills">击杀榜</Tab>
        </Tabs>
        <node grow={1}>
          <WarRanks name="ranks" fadeTo="#ecd2a0" stretch />
          <Empty name="noScores" title="暂无联盟积分信息" stretch />
          <Empty name="noKills" title="暂无玩家击杀信息" stretch />
        </node>
      </Board>
      <Centre height={104}>
        <Button name="btn_signUp" size="large">我要报名</Button>
        <Row name="challenge" grow={1}>
          <Line name="challenges" tone="cream" align="center" grow={1} />
          <Button name="btn_challenge" size="large" colour="red" dot="red_challenge">挑战</Button>
        </Row>
        <Note name="advice" tone="cream" align="center" grow={1} />
      </Centre>
    </ScenePage>
  ),
);
