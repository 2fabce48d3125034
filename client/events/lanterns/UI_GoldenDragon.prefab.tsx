import { definePrefab, type Node, tween } from '#engine';
import {
  Button,
  Buttons,
  Centre,
  Check,
  Column,
  Rays,
  Row,
  ScenePage,
  SideButton,
  Spring,
  Tag,
  Timer,
} from '#kit';
import { LANTERNS } from '#rules/lanterns';
import { FIRECRACKER, PEARL } from './record.ts';
import { Lantern } from './Lantern.tsx';

export const FIREWORK_PUPPET = 'skeleton_data/yanhua';

function Dragon(): Node {
  const dragon = <sprite frame="image/goldenDragon/dragon" y={420} />;
  tween(dragon).to(1.8, { y: 434, angle: 1.2 }, 'sineInOut').to(1.8, { y: 420, angle: 0 }, 'sineInOut')
    .repeatForever().start();
  return dragon;
}

const Night = () => (
  <sprite frame="image/goldenDragon/lhbg">
    <Dragon />
    <sprite frame="image/goldenDragon/lhzi" y={654} />
    <node name="lanterns" y={20}>
      {Array.from({ length: LANTERNS }, (_, index) => <Lantern index={index} />)}
    </node>
    <node x={-210} y={-570}>
      <Rays y={120} size={420} />
      <puppet name="lord" />
      <Tag y={-34}>大奖：苍穹套装</Tag>
    </node>
    <puppet name="firework" path={FIREWORK_PUPPET} y={330} active={false} />
  </sprite>
);

export const goldenDragonPrefab = definePrefab(
  'prefab/ui/goldenDragon/UIGoldenDragon',
  [
    'lanterns',
    'lord',
    'firework',
    'timeLb',
    'taskRed',
    'btn_back',
    'btn_wanfa',
    'btn_task',
    'btn_buy',
    'btn_rank',
    'btn_jump',
    'btn_five',
    'btn_ten',
  ],
  () => (
    <ScenePage scene={<Night />} purse={[FIRECRACKER, PEARL]} help="btn_wanfa">
      <Centre padding={[8, 0]}>
        <Timer name="timeLb" />
      </Centre>
      <Spring />
      <Row justify="end">
        <Column width={360}>
          <Centre gap="large">
            <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
            <SideButton name="btn_buy" icon="gift">礼包</SideButton>
            <SideButton name="btn_rank" icon="rank">排行</SideButton>
          </Centre>
          <Centre>
            <Check name="btn_jump" tone="cream">跳过动画</Check>
          </Centre>
        </Column>
      </Row>
      <Buttons>
        <Button name="btn_five" size="large" colour="jade" price={[FIRECRACKER, 5]}>点五盏</Button>
        <Button name="btn_ten" size="large" price={[FIRECRACKER, 10]}>点十盏</Button>
      </Buttons>
    </ScenePage>
  ),
);
