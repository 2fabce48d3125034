/*
 * Lays out the wishing board: the ring of prizes in the scene, the layer tabs, the side buttons
 * and the wish buttons at the bottom. It keeps no state; the screen reaches the nodes by the names
 * listed for `definePrefab`, some of which are handed on as props, such as `taskRed`. `wishing`
 * and `closed` share one node of fixed height, and the screen shows one or the other, so the rest
 * of the page does not move.
 */
import { numToChinese } from '#core/util/text';
import { definePrefab } from '#engine';
import {
  Button,
  Buttons,
  Centre,
  Check,
  Column,
  Line,
  Note,
  ScenePage,
  SideButton,
  Spring,
  Tab,
  Tabs,
  Timer,
} from '#kit';
import { WISH_COIN, WISH_STONE } from './record.ts';
import { PrizeRing } from './PrizeRing.tsx';

/**
 * The order is part of the meaning: a tab's index plus one is its layer, both in the captions
 * below and in the screen's look-ups. `btn_layer3`, at index 2, opens layer 3.
 */
export const layerTabs = ['btn_layer1', 'btn_layer2', 'btn_layer3', 'btn_layer4', 'btn_layer5'] as const;

const Clouds = () => (
  <sprite frame="image/secretArea/clouds">
    <PrizeRing name="ring" y={20} />
  </sprite>
);

/**
 * The prices 1 and 10 on the wish buttons are only the first ones. The screen sets them again for
 * the layer in view, which makes ten wishes cost 20 on layer 2.
 */
export const secretAreaPrefab = definePrefab(
  'prefab/ui/secretArea/UIsecretArea',
  [
    ...layerTabs,
    'ring',
    'timeLb',
    'wishing',
    'closed',
    'taskRed',
    'passRed',
    'btn_back',
    'btn_wanfa',
    'btn_task',
    'btn_buy',
    'btn_shop',
    'btn_pass',
    'btn_jump',
    'btn_one',
    'btn_ten',
  ],
  () => (
    <ScenePage
      title="秘境"
      ribbon="plum"
      scene={<Clouds />}
      purse={[WISH_STONE, WISH_COIN]}
      help="btn_wanfa"
      gap="small"
    >
      <Centre padding={[0, 0, 16, 0]}>
        <Timer name="timeLb" />
      </Centre>
      <Tabs>
        {layerTabs.map((name, index) => <Tab name={name}>{`秘境${numToChinese(index + 1)}层`}</Tab>)}
      </Tabs>
      <Spring />
      <Note tone="cream" align="center" height={64}>抽取到终极大奖后自动开启下一层</Note>
      <Centre gap="huge">
        <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
        <SideButton name="btn_pass" icon="seal" red="passRed">战令</SideButton>
        <SideButton name="btn_buy" icon="gift">礼包</SideButton>
        <SideButton name="btn_shop" icon="shop">商店</SideButton>
      </Centre>
      <node height={190}>
        <Column name="wishing" gap="small" justify="end" stretch>
          <Centre>
            <Check name="btn_jump" tone="cream">跳过动画</Check>
          </Centre>
          <Buttons>
            <Button name="btn_one" size="large" colour="jade" price={[WISH_STONE, 1]}>许愿一次</Button>
            <Button name="btn_ten" size="large" price={[WISH_STONE, 10]}>许愿十次</Button>
          </Buttons>
        </Column>
        <Line name="closed" size="headline" tone="gold" align="center" width={640} />
      </node>
    </ScenePage>
  ),
);
