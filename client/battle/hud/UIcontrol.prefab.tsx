/** The frame around the field. It keeps out of where the chickens walk: x 95 to 645 and y 50 to 1210 of the view. */
import { FINGER, type Node, Prefab, VIEW } from '#engine';
import {
  Avatar,
  backing,
  Bar,
  Button,
  Centre,
  Column,
  CONTROL,
  Currency,
  Icon,
  Line,
  Note,
  RedDot,
  Row,
  Timer,
} from '#kit';
import { itemType } from '#rules/items';
import { BossBoard } from './BossBars.tsx';
import { NoticeBar } from './Notices.tsx';
import { TaskBoard } from './TaskBar.tsx';
import { WarFacts } from './warFacts.tsx';

/** The place at the right of the lord's dais. With `-x`, it is the one at the left. */
const FLANK = { x: 240, y: -610, width: 250, height: 104 };

/**
 * A purse whose plus has a finger's full height: a smaller one's reach gives way to a chicken in the gate below it.
 */
function FieldPurse(props: Parameters<typeof Currency>[0] & { plus: string }): Node {
  const purse = <Currency {...props} />;
  // The plus grows downwards, since the view ends above it.
  Object.assign(purse.nameMap()[props.plus], { height: FINGER, anchorY: 1 - CONTROL / 2 / FINGER });
  return purse;
}

const TopBar = () => (
  <node name="top" y={764}>
    <Avatar name="head" size={84} rim="gold" x={-322} y={-12} />
    <Centre x={-322} y={-54} height={32} padding={[0, 14]} use={backing('pill')}>
      <Line name="lordLevel" size="note" tone="cream" />
    </Centre>
    <FieldPurse name="coins" of={itemType.coin} plus="btn_add" x={-160} width={196} />
    <RedDot name="getcion" x={-62} y={18} stretch={undefined} />
    <FieldPurse name="zsNode" of={itemType.yxCoin} plus="btn_addyx" x={52} width={196} />
    <Row x={262} width={208} height={40} padding={[0, 8, 0, 42]} use={backing('pill')}>
      <Line name="power" size="body" tone="gold" align="center" grow={1} />
      <Icon of="sword" size={52} stretch={{ left: -6 }} />
    </Row>
  </node>
);

function StartButton() {
  const button = (
    <Button name="btn_levelStart" size="large" x={FLANK.x} y={FLANK.y} width={272} height={120} />
  );
  button.addChild(
    <Centre gap="hair" y={22}>
      <Icon of="sword" size={52} />
      <Line size="title" tone="cream" scale={1.15}>开打</Line>
    </Centre>,
  );
  button.addChild(<Line name="nextStage" tone="cream" align="center" y={-22} width={240} />);
  return button;
}

const StageBoard = () => (
  <Column
    name="gkshow"
    {...FLANK}
    gap="hair"
    padding={[0, 8]}
    justify="center"
    use={backing('woodPlate')}
  >
    <Line name="stageName" tone="cream" align="center" lines={2} lineHeight={1.05} />
    <Centre>
      <Bar name="advance" colour="amber" width={214} height={30} />
    </Centre>
  </Column>
);

const Clock = ({ name, label }: { name: string; label: string }) => (
  <Centre name={name} active={false}>
    <Timer name={label} height={48} scale={1.2} use={[]} />
  </Centre>
);

/** The enemies' resistances and the clock, on one plate that grows upwards from above the notice bar. */
const ModeFacts = () => (
  <Column
    name="modeFacts"
    x={FLANK.x}
    y={-386}
    anchor={[0.5, 0]}
    width={228}
    gap="none"
    padding={[8, 12]}
    use={backing('glass')}
  >
    <Clock name="time" label="trialClock" />
    <Clock name="bosstime" label="bossClock" />
    <Note name="kangbao" tone="cream" align="center" />
    <Note name="subAttack" tone="cream" align="center" />
  </Column>
);

// dprint-ignore
const names = [
  'top', 'head', 'lordLevel', 'btn_add', 'getcion', 'btn_addyx', 'power', 'btn_levelStart', 'nextStage', 'gkshow',
  'stageName', 'advance', 'modeFacts', 'kangbao', 'subAttack', 'time', 'trialClock', 'bosstime', 'bossClock', 'sanguoUI',
  'btn_tuichu', 'bossHp', 'bobao', 'btnxsTask', 'skillPlace', 'panel_button',
] as const;

export const mainScreenPrefab = new Prefab(names, () => (
  <node name="UIcontrol" {...VIEW}>
    <NoticeBar />
    <TopBar />
    <BossBoard y={752} />
    <Column name="sanguoUI" y={752} width={540} padding={[12, 20]} use={backing('glass')} active={false}>
      <WarFacts />
    </Column>
    <node name="skillPlace" x={-230} y={-500} scale={0.86} />
    <ModeFacts />
    <StartButton />
    <StageBoard />
    <Button name="btn_tuichu" colour="red" x={-FLANK.x} y={FLANK.y} width={FLANK.width} active={false}>
      退出
    </Button>
    <TaskBoard {...FLANK} x={-FLANK.x} />
    <node name="panel_button" {...VIEW} />
  </node>
));
