/*
 * Lays out the ranch scene for its controller: the pasture at the back, the panels and buttons
 * over it, then the layer for rising words, and the rules on top of all. It holds no behaviour;
 * the controller finds the nodes by the names listed in the prefab and fills in their texts, so a
 * renamed node must be changed in both places. Prices, rope damages and quality colours are read
 * from shared rules and tables while the tree is built.
 */
import { G } from '#core/G';
import { g_skinAtlas } from '#core/resPath';
import { definePrefab, VIEW } from '#engine';
import {
  Art,
  Bar,
  Board,
  Button,
  Centre,
  Column,
  Line,
  Note,
  Prose,
  Ribbon,
  Row,
  ScenePage,
  SideButton,
  Spring,
  Timer,
} from '#kit';
import { itemType } from '#rules/items';
import { FIELD_RENEWAL_PRICE, type Rope, ropes } from '#rules/lord/ranch';
import { mountQualities } from '#shared/lord/mountQualities';
import { ropeLooks } from './ropes.ts';

/**
 * The damages and the daily gift are written out in this text, while the rope buttons read their
 * damage from `lassorope`; a change to the table has to be repeated here. The colour tags need the
 * `rich` property of the panel's prose.
 */
const RULES =
  '<b><color=#E5D06F>1、点击屏幕即可投掷套索捕捉坐骑\n2、击中坐骑后，根据使用的绳索扣除坐骑血量，坐骑血量归零时捕捉成功\n'
  + '3、坐骑品质越高血量越高\n</color><color=#E5D06F>4、目前有3种套索：\n</color><color=#00FCFF>绳索：伤害20  </color>'
  + '<color=#FF00EA>皮革索：伤害50  </color><color=#FFF000>金丝索：伤害100\n</color><color=#E5D06F>每日赠送5个绳索。也可使用妖鸡玉购买。\n'
  + '5、成功捕捉坐骑，使用套索，马场刷新，都会获得马场经验，马场等级越高，刷新高品质坐骑概率越大。\n'
  + '6、成功捕捉坐骑还会获得马牌，可用于马商购买道具。\n7、套马场每日0点自动刷新若干坐骑，也可使用妖鸡玉快速刷新</color></b>';

/**
 * How far the field begins below the pasture's top and above its foot. A finger let go below the front fence throws
 * nothing.
 */
const FIELD = { top: 300, bottom: 370 };

/**
 * `plate` and `chosen` are looked up by name when a rope is chosen, which restyles the one and
 * toggles the other. The button's own name comes from `ropeLooks`, the same source that the
 * controller uses to find it.
 */
const RopeButton = (rope: Rope) => (
  <node name={ropeLooks[rope].button} width={124} height={140} button={0.92}>
    <Art name="plate" of="board_plain" stretch />
    <sprite frame={`${g_skinAtlas.prop}/prop_${rope}`} width={68} height={68} sizing="contain" y={32} />
    <Note tone="ink" align="center" y={-48}>{`伤害${G.gc.lassorope[rope].damage}`}</Note>
    <Line name="label" size="body" align="center" y={-18} stretch={{ left: 6, right: 6 }} />
    <Art name="chosen" of="halo" stretch />
  </node>
);

/** The layers `horses`, `lasso` and `marks` have their origin in the middle of the view. */
const Pasture = () => (
  <sprite frame="image/ranch/pasture">
    <node name="field" stretch={{ left: 0, right: 0, ...FIELD }} />
    <node name="horses" />
    <sprite name="aim" frame="ranch/aim" active={false} />
    <node name="btn_role" y={-530} width={150} height={170} button={1}>
      <puppet y={-82} scale={1.1} />
    </node>
    <node name="lasso" />
  </sprite>
);

/**
 * The notes under `odds` start empty and are filled by index from the level's probabilities, so
 * both sides must follow the order of `mountQualities`.
 */
const Standing = () => (
  <Board kind="glass" column gap="none" padding={[8, 16]}>
    <Row height={40}>
      <Line name="level" tone="gold" />
      <Bar name="experience" grow={1} />
      <Note tone="cream">剩余</Note>
      <Line name="left" tone="cream" />
    </Row>
    <Row name="odds" gap="none">
      {mountQualities.map(({ colour }) => <Note tone="cream" colour={colour} align="center" grow={1} />)}
    </Row>
  </Board>
);

/**
 * Stretched over the whole view and itself a button, so a tap on it closes the rules and does not
 * reach the field. It starts inactive until the help button switches it on.
 */
const RulesPanel = () => (
  <node name="rules" stretch button={1} active={false}>
    <Art of="blank" color="#2b1238" opacity={235} stretch />
    <Column width={VIEW.width - 36} gap="large">
      <Centre>
        <Ribbon>套马规则</Ribbon>
      </Centre>
      <Board kind="glass" column padding={28}>
        <Prose tone="cream" rich lineHeight={1.7}>{RULES}</Prose>
      </Board>
      <Note tone="cream" align="center">按住可以瞄准，松手投出。点击任意位置继续</Note>
    </Column>
  </node>
);

/**
 * The names `cao`, `pi` and `jin` are those of the rope buttons, which `RopeButton` creates. Order
 * matters in the tree: `marks` follows the page so that words and tokens pass over the panels, and
 * the rules come last to cover both.
 */
export const ranchPrefab = definePrefab('prefab/ui/zuoqi/houseScens', [
  'field',
  'horses',
  'aim',
  'btn_role',
  'lasso',
  'marks',
  'purses',
  'level',
  'experience',
  'left',
  'odds',
  'caught',
  'btn_houseShop',
  'shopRed',
  'btn_task',
  'taskRed',
  'btn_lb',
  'time',
  'renewals',
  'btn_shuax',
  'cao',
  'pi',
  'jin',
  'btn_wh',
  'rules',
  'btn_back',
], () => (
  <node {...VIEW}>
    <ScenePage title="马场" scene={<Pasture />} purse={[]} help="btn_wh" gap="small">
      <Standing />
      <Spring />
      <Row name="caught" gap="none" height={64} />
      <Row height={150} align="end">
        <SideButton name="btn_houseShop" icon="shop" dot="shopRed">马商</SideButton>
        <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
        <Spring />
        <SideButton name="btn_lb" icon="gift">礼包</SideButton>
      </Row>
      <Row align="end">
        <Column gap="none" width={256}>
          <Note name="renewals" tone="cream" align="center" />
          <Button
            name="btn_shuax"
            colour="blue"
            price={{ of: itemType.yxCoin, amount: FIELD_RENEWAL_PRICE, text: `x${FIELD_RENEWAL_PRICE}` }}
          >
            刷新马场
          </Button>
          <Timer name="time" />
        </Column>
        <Spring />
        {ropes.map(RopeButton)}
      </Row>
    </ScenePage>
    <node name="marks" />
    <RulesPanel />
  </node>
));
