/**
 * The treasure pavilion: a key opens one of a floor's cells, and the ultimate treasure leads to the next floor.
 * What a cell holds is drawn as it is opened, so that no record has a secret to give away.
 */
import { cellFinds, treasury, welcomeKeys } from '#content/tables/events/pavilion';
import type { ReplyOf } from '#protocol/calls';
import { CELLS, cellStatus, RULER_POINTS, ultimateRowId, ultimatesOf } from '#rules/pavilion';
import { type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { defineActivity, rotation } from '../../shared/activity/index.ts';

declare module '../../core/account.ts' {
  interface Actions {
    pavilionKeyUsed: true;
  }
}

const { xhKeys: key, cbOrder: token } = itemType;
const RULER_MARKS = 4;

const freshFloor = () => ({
  treasure: Array.from({ length: CELLS }, () => ({ id: 0, status: cellStatus.closed })),
  rulerUsed: 0,
});
const fresh = () => ({ floor: 1, finalTreasure: 0, rulerProcess: 0, ruler: 0, ...freshFloor() });
type Climb = ReturnType<typeof fresh>;

const event = defineActivity('pavilion', {
  title: '藏宝阁',
  schedule: rotation.pavilion,
  fresh,
  welcome: {
    title: '藏宝阁开门了',
    content: '藏宝阁只开五天。掌柜忘了宝贝放在哪个宝格，钥匙给主公，找到就归您。',
    items: [[key, welcomeKeys]],
  },
  push: (context) => context.push('Pavilion', {}),
});

function record(context: Context): ReplyOf<'Pavilion'> {
  const kit = event.record(context);
  return { ...kit, ...event.read(context).own, cbOrder: context.count(token), key: context.count(key) };
}

const openUltimates = (floor: number) =>
  ultimatesOf(treasury[ultimateRowId(floor) - 1], floor).filter(({ isOpen }) => isOpen).map(({ item }) =>
    item
  );

const ultimateOf = (floor: number, type: number) =>
  openUltimates(floor).find(([offered]) => offered === type);

/** The cells that may still hold the ultimate treasure. */
const suspects = ({ treasure, rulerUsed }: Climb) =>
  treasure.filter(({ status }) => status === (rulerUsed ? cellStatus.marked : cellStatus.closed));

/** Gives the ultimate treasure and moves on. The choice stays while the next floor offers it too. */
function winFloor(context: Context, climb: Climb) {
  const prize = ultimateOf(climb.floor, climb.finalTreasure) ?? openUltimates(climb.floor)[0];
  Object.assign(climb, freshFloor(), { floor: climb.floor + 1 });
  if (!ultimateOf(climb.floor, climb.finalTreasure)) climb.finalTreasure = 0;
  return context.grant([prize]);
}

export const pavilion: Feature = {
  handlers: {
    Pavilion: record,
    PavilionExchange: (context, order) => event.exchange(context, order),

    OpenPavilionCell(context, { position }) {
      const climb = event.change(context).own;
      const cell = climb.treasure[position] ?? refuse('宝箱不存在');
      if (cell.status === cellStatus.opened) refuse('宝箱已开启');
      context.spend([[key, 1]]);
      context.grant([[token, 1]]);
      context.bump('pavilionKeyUsed');
      if (context.chance.pick(suspects(climb)) === cell)
        return { award: winFloor(context, climb), finalTreasure: 1 };

      const find = context.chance.pick(
        cellFinds.filter((row) => !climb.treasure.some(({ id }) => id === row.id)),
      );
      Object.assign(cell, { id: find.id, status: cellStatus.opened });
      climb.rulerProcess = (climb.rulerProcess + 1) % RULER_POINTS;
      if (climb.rulerProcess === 0) climb.ruler++;
      return { award: context.grant(find.rewardGroup), finalTreasure: 0 };
    },

    UseRuler(context) {
      const climb = event.change(context).own;
      if (climb.rulerUsed) refuse('本层已使用寻龙尺');
      if (climb.ruler < 1) refuse('寻龙尺不足');
      for (const cell of context.chance.shuffle(suspects(climb)).slice(0, RULER_MARKS))
        cell.status = cellStatus.marked;
      climb.ruler--;
      climb.rulerUsed = 1;
      return { treasure: climb.treasure };
    },

    ChooseUltimate(context, { rewardId }) {
      const climb = event.change(context).own;
      if (!ultimateOf(climb.floor, rewardId)) refuse('本层不能选择该奖励');
      climb.finalTreasure = rewardId;
      return { rewardId };
    },
  },
};
