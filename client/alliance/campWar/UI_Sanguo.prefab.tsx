/*
 * Lays out the war's main window: opening times and star player on top, then the news, a panel for
 * each camp, the progress and the buttons. What the configuration fixes, such as a camp's name and
 * its generals' bonus, is written in while the nodes are built; what changes during the war gets a
 * named node. `UI_Sanguo.ts` fills these, the window's own by the names listed in `warPrefab` and
 * those within a panel through the panel's `nameMap`. That is why the panels can repeat the same
 * inner names.
 */
import { G } from '#core/G';
import { definePrefab, type Node, tween } from '#engine';
import {
  Art,
  Avatar,
  Board,
  Button,
  Column,
  Entrance,
  Fact,
  Figure,
  Line,
  Medal,
  Note,
  Row,
  ScenePage,
  SideButton,
  Spring,
} from '#kit';
import { Ticker } from './Ticker.tsx';

/** The general who leads each camp. */
const champions = [50, 9, 44];

/**
 * Ids count from 1 and `champions` from 0, so camp 1 has general 50. The panels must stand in the
 * order of the ids, since the window takes a panel's index plus 1 as its camp.
 */
function CampPanel({ id }: { id: number }): Node {
  const { name, buff } = G.remoteConf.sanguo.zhenying[id];
  // The anchor lies on the middle of an edge, so the flag swings about that edge and not about its
  // centre.
  const flag = <sprite frame={`image/sanguo/flag_${id}`} anchor={[0.5, 0]} x={-76} y={-116} />;
  // A swing to one side takes 1.2, 1.4 or 1.6 seconds for camps 1 to 3, so the flags drift out of
  // step.
  tween(flag).to(1 + id / 5, { angle: 2 }, 'sineInOut').to(1 + id / 5, { angle: -2 }, 'sineInOut')
    .repeatForever().start();
  return (
    <Row name={`camp${id}`} height={276} button={0.98}>
      <node width={280} height={276}>
        <sprite frame={`image/sanguo/camp_${id}`} />
        {flag}
        <Figure general={champions[id - 1]} width={190} height={200} x={36} y={-16} />
        <Medal name="place" x={-104} y={-92} />
      </node>
      <Board name="facts" column gap="none" grow={1} padding={[16, 24]}>
        <Row height={56}>
          <Line size="title" tone="strong" grow={1}>{name}</Line>
          <Note name="morale" />
        </Row>
        <Fact name="score" of="阵营当前积分" height={42} />
        <Fact name="members" of={`${name}阵营人数`} tone="ink" height={42} />
        <Fact of={`${name},群雄武将`} tone="good" height={42}>{`+${buff.atk}%攻击力`}</Fact>
        <Fact name="attack" of="鼓舞加成" tone="good" height={42} />
        <Art name="chosen" of="tick" size={56} floating x={-48} y={98} />
      </Board>
    </Row>
  );
}

// dprint-ignore
export const warPrefab = definePrefab('prefab/ui/sanguo/UIThreeCountry', [
  'btn_help', 'btn_star', 'starHead', 'starName', 'ticker', 'camps', 'progress', 'wave', 'challenges', 'btn_inspire',
  'btn_rank', 'btn_rewards', 'btn_start',
], () => (
  <ScenePage scene="image/sanguo/field" title="三国争霸" help="btn_help" gap="small">
    <Row>
      <Board kind="glass" column gap="none" grow={1} height={112} justify="center">
        <Note tone="cream">三国争霸战开启时间</Note>
        <Line tone="gold">{G.remoteConf.sanguo.openTip}</Line>
      </Board>
      <Board name="btn_star" kind="glass" height={112} button={0.96}>
        <Avatar name="starHead" rim="gold" />
        <Column gap="none" width={170}>
          <Note tone="cream">明星玩家</Note>
          <Line name="starName" tone="gold" mayCut />
        </Column>
      </Board>
    </Row>
    <node height={44}>
      <Ticker name="ticker" />
    </node>
    <node grow={1}>
      <Column name="camps" gap="large" width={692} use={new Entrance({ y: 300 }, { y: 0 })}>
        {champions.map((_, index) => <CampPanel id={index + 1} />)}
      </Column>
    </node>
    <Board name="progress" kind="glass">
      <Line name="wave" tone="cream" grow={1} />
      <Line name="challenges" tone="gold" />
    </Board>
    <Row gap="medium" height={120}>
      <SideButton name="btn_rank" icon="rank">排行</SideButton>
      <SideButton name="btn_rewards" icon="gift">奖励</SideButton>
      <SideButton name="btn_inspire" icon="drum">鼓舞</SideButton>
      <Spring />
      <Button name="btn_start" size="large" colour="red" />
    </Row>
  </ScenePage>
));
