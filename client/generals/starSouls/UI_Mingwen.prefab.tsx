/*
 * Builds the page on which a general's star souls are set: a chart of 27 sockets joined by beams,
 * the details of the selected soul, and a dialog with the totals. Everything is laid out once in
 * its neutral form, and the controller switches the parts of each socket on and off. Sockets and
 * beams carry their key in their names, and the controller finds them through the chart by those
 * names.
 */
import type { StarSoulBonus } from '#content/tables/generals/starSouls';
import { definePrefab, type Node, type Point } from '#engine';
import {
  Art,
  Avatar,
  Beam,
  Board,
  Button,
  Buttons,
  Column,
  Dialog,
  Fact,
  Grid,
  Heading,
  Line,
  Note,
  Page,
  RedDot,
  Row,
  SideButton,
} from '#kit';
import { slotKey, slotPlace } from '#rules/generals/starSouls';

/**
 * Three rows of nine, in reading order: index 13 is row 1, column 4.
 */
export const slotKeys = Array.from({ length: 27 }, (_, index) => slotKey(Math.floor(index / 9), index % 9));

/** Where a slot stands. Each row of nine is a zigzag, so that every slot has room for a finger. */
function placeOf(key: number): Point {
  const { row, column } = slotPlace(key);
  // Row 0 begins at x -236, y 306, and its next slot stands at x -177, y 198. Neighbours are only
  // 59 apart sideways but 96 wide, so the 108 between them in height keeps them from overlapping.
  return { x: (column - 4) * 59, y: (1 - row) * 252 + (column % 2 ? -54 : 54) };
}

/**
 * The plus, the icon and the lock share one place, and the controller shows the one that fits the
 * slot's state. Their names repeat in every slot, so they must be looked up within a slot and not
 * across the page.
 */
const Slot = ({ of }: { of: number }) => (
  <sprite name={`slot${of}`} width={96} height={96} {...placeOf(of)}>
    <Art name="selected" of="glow" size={190} color="#fff3b8" />
    <node name="jia" width={92} height={92} button>
      <Art of="sign_plus" />
    </node>
    <sprite name="icon" width={90} height={90} button>
      <sprite name="image_lv" width={38} height={38} x={30} y={-30} />
    </sprite>
    <node name="locked">
      <Art of="lock" size={34} y={15} />
      <Line name="label" size="note" tone="cream" align="center" y={-19} />
    </node>
    <RedDot name="red" quiet stretch={{ right: 2, top: 2 }} />
  </sprite>
);

/**
 * The type demands a caption for each bonus column, so a new column fails to compile until it has
 * one here. The keys also name the nodes into which the totals are written.
 */
const captions: Record<keyof StarSoulBonus, string> = {
  atkpro: '攻击:',
  critpro: '暴击率:',
  critdmgpro: '暴伤:',
  penetratepro: '破甲:',
  aspdpro: '攻速:',
  range: '范围:',
  increaseApro: '小兵增伤:',
  increaseBpro: '首领增伤:',
  immunitypro: '免控:',
  CDreductionpro: 'CD减免:',
};

/**
 * Starts hidden and stays part of the page, so opening it only means making it active.
 */
function Totals(): Node {
  const dialog = (
    <Dialog name="totals" title="总属性" ribbon="jade" close={false} active={false}>
      <Board>
        <Grid across={2} gap="large" lineGap={12}>
          {Object.entries(captions).map(([column, caption]) => (
            <Fact name={`attr_${column}`} of={caption} width={232} />
          ))}
        </Grid>
      </Board>
      <Note align="center">点击任意位置关闭</Note>
    </Dialog>
  );
  // Added last and stretched over the dialog, so it catches a tap wherever it lands and closes the
  // dialog.
  dialog.addChild(<node name="btnms" stretch button={1} />);
  return dialog;
}

/**
 * Beams come before the slots, so the sockets cover their ends. The first slot of a row has none
 * before it, which makes eight beams a row and 24 in all.
 */
function build(): Node {
  const page = (
    <Page title="星魂" height={1300} gap="small">
      <Row>
        <Avatar name="head" rim="gold" />
        <Column gap="none" grow={1}>
          <Line name="wearer" size="headline" />
          <Line name="totalLevel" tone="strong" size="body" />
        </Column>
        <SideButton name="btn_zongAttr" icon="sword">总属性</SideButton>
        <SideButton name="btn_mwTujian" icon="task">图鉴</SideButton>
        <SideButton name="btn_toZhanxing" icon="astroTally" red="freeDraw">占星</SideButton>
      </Row>
      <sprite name="chart" frame="image/mingwen/chart">
        {slotKeys.filter((key) => slotPlace(key).column > 0).map((key) => (
          <Beam name={`link${key}`} from={placeOf(key - 1)} to={placeOf(key)} />
        ))}
        {slotKeys.map((key) => <Slot of={key} />)}
      </sprite>
      <Heading>符文属性</Heading>
      <Board column justify="center" gap="hair" grow={1}>
        <Line name="soulName" size="title" align="center" />
        <Line name="soulAttr" align="center" />
        <Note name="hint" align="center">点击已装备的星魂，可查看、替换或卸下</Note>
      </Board>
      <Buttons>
        <Button name="btn_takeOffAll" colour="blue">一键卸下</Button>
        <Button name="btn_takeOff" colour="blue">卸下</Button>
        <Button name="btn_replace">替换</Button>
      </Buttons>
    </Page>
  );
  // The dialog follows the page's own content so that it lies on top of it.
  page.addChild(<Totals />);
  return page;
}

// dprint-ignore
export const mingwenPrefab = definePrefab('prefab/ui/general/UIMingwen', [
  'head', 'wearer', 'totalLevel', 'btn_zongAttr', 'btn_mwTujian', 'btn_toZhanxing', 'freeDraw', 'chart', 'soulName',
  'soulAttr', 'hint', 'btn_takeOffAll', 'btn_takeOff', 'btn_replace', 'totals', 'btnms',
], build);
