import { definePrefab } from '#engine';
import {
  Amount,
  Board,
  Bubble,
  Button,
  Buttons,
  Centre,
  Column,
  Currency,
  Flag,
  Grid,
  ItemCell,
  Line,
  Note,
  PurseBar,
  Rays,
  Ribbon,
  Veil,
} from '#kit';
import { BATCH, EXCHANGE_PRICE } from '#rules/goldExchange';
import { itemType } from '#rules/items';

export const GOLD_HEN = 'skeleton_data/dianjin';

/** `itemPar` holds the results; a tap on `itemBg` puts it away, and one on `bg` closes the window. */
export const exchangePrefab = definePrefab(
  'prefab/uipre/UIgetCion',
  [
    'bg',
    'title',
    'words',
    'once',
    'count',
    'btn_free',
    'btn_once',
    'btn_ten',
    'itemPar',
    'itemBg',
    'items',
    'sum',
    'total',
  ],
  () => (
    <Veil shade={0.92} clips>
      <Rays y={170} />
      <node name="bg" stretch button={1} />
      <PurseBar>
        <Currency of={itemType.coin} />
        <Currency of={itemType.yxCoin} />
      </PurseBar>
      <Ribbon colour="gold" width={320} y={630}>点金</Ribbon>
      <puppet name="title" path={GOLD_HEN} y={-70} />
      <Bubble name="words" width={400} y={505} tail="below" active={false} />
      <Column width={600} y={-300} gap="large">
        <Board column gap="hair" padding={20}>
          <Centre>
            <Line size="headline">单次至少获得</Line>
            <Amount name="once" size="title" tone="strong" />
          </Centre>
          <Line name="count" align="center" />
          <Note align="center">每日0点重置点金次数</Note>
        </Board>
        <Buttons>
          <node width={600} height={104}>
            <Button name="btn_free" size="large" colour="jade" />
            <Button
              name="btn_once"
              colour="jade"
              height={104}
              x={-150}
              price={[itemType.yxCoin, EXCHANGE_PRICE]}
            >
              点金1次
            </Button>
            <Button
              name="btn_ten"
              height={104}
              x={150}
              price={[itemType.yxCoin, BATCH * EXCHANGE_PRICE]}
            >
              {`点金${BATCH}次`}
            </Button>
          </node>
        </Buttons>
      </Column>
      <Line size="body" tone="cream" align="center" y={-560}>点击任意区域返回界面</Line>
      <Veil name="itemPar" shade={0.97} active={false}>
        <Rays size={1100} y={20} />
        <node name="itemBg" stretch button={1} />
        <Ribbon colour="gold" width={400} y={260}>点石成金</Ribbon>
        <Grid name="items" across={5} gap="medium" justify="center" y={20} />
        <Centre name="sum" y={-170}>
          <Line size="headline" tone="cream">合计</Line>
          <Amount name="total" size="title" tone="gold" />
        </Centre>
        <Line size="body" tone="cream" align="center" y={-260}>点击任意位置继续</Line>
      </Veil>
    </Veil>
  ),
);

/** The gold that one exchange gave, and how many times the usual amount it is. */
export const Nugget = ({ gold, times = 1 }: { gold: number; times?: number }) => (
  <node width={112} height={124}>
    <ItemCell item={[itemType.coin, gold]} clickable={false} />
    {times > 1 && <Flag>{`${times}倍`}</Flag>}
  </node>
);
