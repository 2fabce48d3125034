/** The four windows beside the boxes: tasks, key packs, sign-in and top prizes. */
import type { RowOf } from '#content/tables/index';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { numToChinese } from '#core/util/text';
import { Prefab } from '#engine';
import {
  Board,
  Button,
  Column,
  CONTROL,
  ItemCell,
  Line,
  nameOfItem,
  Note,
  setBoard,
  setCell,
  Stamp,
} from '#kit';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import { dayState } from '#rules/signIn';
import { KEY_PACK_GOODS, prizeGrade, SIGN_IN_TYPE } from '#rules/treasureBoxes';
import { factList, packWindow, showReplyAward, taskWindow, windowsOf } from '#shared/activity/index';
import { GOLD_KEY, precious } from './record.ts';

/**
 * For the windows that show the player's record; the top prizes come from a table alone and follow
 * no event.
 */
const events = [precious.change] as const;
const until = () => precious.endOfWindow();

/**
 * The key packs take this whole object, the chest screen only its text and format.
 */
export const boxesCountdown = { until, text: '剩余时间：{1}', format: 'd天:h:mm', closes: true };

export const UI_PreciousRunner = taskWindow({
  path: 'prefab/ui/preciousDeposits/UIPreciousRunner',
  title: '达标任务',
  poster: { colour: 'plum', general: 60, title: '七步开箱', words: '走七步，开八箱。' },
  purse: [GOLD_KEY],
  countdown: { until, text: '剩余时间: {1}' },
  facts: () => precious.tasks(),
  events,
});

export const UI_PreciousUnpack = packWindow({
  path: 'prefab/ui/preciousDeposits/UIPreciousUnpack',
  title: '钥匙礼包',
  poster: { colour: 'blue', general: 32, title: '锦帆钥匙铺', words: '来路别问，开得了就行。' },
  purse: [GOLD_KEY],
  countdown: boxesCountdown,
  height: 900,
  // Packs are numbered from 1, while `payBox` counts from 0, so pack 3 finds its purchases at
  // index 2; a missing entry means none bought.
  facts: () =>
    Object.values(G.gc.operaPacks).map(({ id, reward, number, discount, conday }) => ({
      title: `${nameOfItem(reward)}×${number}`,
      reward: [[reward, number]],
      price: `${discount}￥`,
      bought: precious.record.payBox[id - 1] ?? 0,
      limit: conday,
      limitWords: '今日限购: ',
      // Nothing is counted here: the purchase handler in the record raises `payBox`, and its
      // change event brings the new number into the window.
      buy: () => purchase(KEY_PACK_GOODS, id, showReplyAward),
    })),
  events,
});

/**
 * Button and stamp share one slot of fixed size, so a row keeps its shape when the one takes the
 * other's place.
 */
const dayRow = new Prefab(['day', 'keys', 'btn_sign', 'signed'], () => (
  <Board name="signDay" gap="large">
    <Line name="day" size="headline" width={130} />
    <ItemCell name="keys" size="small" />
    <node grow={1} />
    <node width={150} height={CONTROL}>
      <Button name="btn_sign" size="small" colour="jade">领取</Button>
      <Stamp name="signed">已领</Stamp>
    </node>
  </Board>
));

/**
 * Fills the row of one day, where `day` counts from 0 and is also the index into `sign`. A due day
 * is highlighted and its button works; a signed day shows the stamp instead of the button; in
 * other states the button is there but dead.
 */
const days = factList(dayRow, (nodes, { reward: [type, count] }: RowOf<'sevendays'>, day) => {
  const state = precious.record.sign[day];
  const isDue = state === dayState.due;
  const isSigned = state === dayState.signed;
  setBoard(nodes.cell, isSigned ? 'done' : isDue ? 'chosen' : 'plain');
  nodes.day.setString(`第${numToChinese(day + 1)}天`);
  setCell(nodes.keys, [type, count], { state: isSigned ? 'taken' : undefined });
  nodes.signed.active = isSigned;
  nodes.btn_sign.active = !isSigned;
  nodes.btn_sign.setInteractable(isDue);
  // The call names no day. Its reply brings a new `sign`, which the record takes over, and so the
  // row changes by the event.
  Tool.setClickEvent(nodes.btn_sign, () => request('BoxSignIn', {}, showReplyAward));
});

/**
 * The piece and the fill must come from the same list, as `days.fill` writes to the rows that
 * `days.Piece` makes.
 */
export const UI_PreciousDaily = windowsOf(() => <days.Piece name="body" />, days.fill)({
  path: 'prefab/ui/preciousDeposits/UIPreciousDaily',
  title: '每日签到',
  poster: { colour: 'jade', general: 15, title: '天天送钥匙', words: '这个是送的，\n不用还。' },
  purse: [GOLD_KEY],
  height: 1260,
  // The order of these rows counts: a row's position is the day that is looked up in `sign`.
  facts: () => Object.values(G.gc.sevendays[SIGN_IN_TYPE]),
  events,
});

const prizeRow = new Prefab(['prize', 'title', 'chance'], () => (
  <Board name="topPrize" gap="medium">
    <ItemCell name="prize" size="small" />
    <Line name="title" size="headline" grow={1} />
    <Column gap="hair" width={150}>
      <Note align="right">出现概率</Note>
      <Line name="chance" size="headline" tone="strong" align="right" />
    </Column>
  </Board>
));

const topPrizes = factList(prizeRow, (nodes, { rewardId, rewardNum, showchance }: RowOf<'flop'>) => {
  setCell(nodes.prize, [rewardId, rewardNum]);
  nodes.title.setString(nameOfItem(rewardId));
  // `showchance` is in thousandths of a percent, rounded here to two decimals: 1234 becomes 123
  // and then 1.23%. Below 5 it shows as 0%.
  nodes.chance.setString(`${Math.round(showchance / 10) / 100}%`);
});

export const UI_PreciousHighest = windowsOf(() => <topPrizes.Piece name="body" />, topPrizes.fill)({
  path: 'prefab/ui/preciousDeposits/UIPreciousHighest',
  title: '最高大奖',
  poster: { colour: 'amber', general: 52, title: '压箱底的', words: '好东西都在这儿，\n就看手气了。' },
  // Goes by the same grade that puts the top flag on a preview strip.
  facts: () => Object.values(G.gc.flop).filter(({ r_Type }) => r_Type === prizeGrade.top),
  events: [],
});
