/** Turns an event's rows and values into what the lists show. */
import { vv } from '#core/vv';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { CLAIMED, ROUNDS, ROUNDS_EVENT } from '#rules/newServer';
import { type PackFacts, showReplyAward, type TaskFacts } from '#shared/activity/index';
import { type NewServerEvent, rowsOf } from './record.ts';

/**
 * The index runs over all rows, shop rows too, and only then are the shop rows dropped. So each
 * goal keeps the value at its own place in the table, and a goal with no value yet counts as 0.
 */
const goalsOf = (event: NewServerEvent) =>
  rowsOf(event).flatMap((row, index) => 'article' in row ? [] : [{ ...row, value: event.value[index] ?? 0 }]);

/** The round of the first goal that is not claimed; none in an event without rounds. */
function roundOf(event: NewServerEvent): number | undefined {
  // Week and month events are numbered apart, so the id alone would not tell this event from one
  // of the month.
  if (event.cycle !== 'week' || event.id !== ROUNDS_EVENT) return undefined;
  // With goals of rounds 1, 1 and 2, and only the first two claimed, this gives 2. Once every goal
  // is claimed nothing is found, and the last round stays on show.
  return goalsOf(event).find(({ value }) => value !== CLAIMED)?.round ?? ROUNDS;
}

export function progressText(event: NewServerEvent): string {
  const round = roundOf(event);
  const last = event.value.at(-1) ?? 0;
  if (round) return `当前轮数:${round}/${ROUNDS}`;
  // Without rounds, the value of the event's last row stands for the whole event.
  return `当前进度:${last === CLAIMED ? '已完成' : last}`;
}

export function taskFacts(event: NewServerEvent): TaskFacts[] {
  const round = roundOf(event);
  // In an event without rounds `round` is undefined, which keeps just the goals that have no round
  // themselves.
  return goalsOf(event).filter((goal) => goal.round === round).map(
    ({ id, content, jdNum, reward, value }) => {
      const taken = value === CLAIMED;
      const claim = () => {
        // This also stops a second claim, which relies on `CLAIMED` being lower than any `jdNum`.
        if (value < jdNum) return vv.configMgr.addTips(taken ? '已领取' : '未达到领取条件');
        const call = event.cycle === 'week' ? 'WeekEventAward' : 'MonthEventAward';
        // `eventIndex` takes the row's own id, not its place in the list.
        request(call, { eventId: event.id, eventIndex: id }, showReplyAward);
      };
      return {
        text: content,
        progress: taken ? jdNum : value,
        target: jdNum,
        taken,
        reward,
        cheer: '点击即可领取',
        claim,
        tapped: claim,
      };
    },
  );
}

/**
 * Rows and values are paired by place, as for goals. With a quota of 3, two packs bought still
 * show the price, and the third turns it into the words for sold out.
 */
export const packFacts = (event: NewServerEvent): PackFacts[] =>
  rowsOf(event).flatMap((row, index) =>
    'article' in row
      ? [{
        title: row.name,
        times: row.times,
        reward: row.article,
        price: event.value[index] < row.quota ? row.PriceShows : '已购买',
        bought: event.value[index],
        limit: row.quota,
        limitWords: '限购次数:',
        dotted: row.price === 0,
        buy: () => purchase(goodsTypes.eventPack, row.id, showReplyAward, row.price),
      }]
      : []
  );
