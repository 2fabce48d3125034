/** The floors building. Its floors work by the server's clock, whether the player is there or not. */
import { czLevelArr, materialsOf, operationA } from '#content/tables/modes/floors';
import { type Box, boxOf, sharesOf, type YieldBonuses, yieldOf } from '#rules/floors';
import { checkUnlocked, type Context, type Feature, type Items, itemType, refuse } from '../../core/index.ts';
import { productionOf } from '../../shop/production/index.ts';
import { privilegesOf } from '../../shop/store/privileges.ts';

interface Floor {
  id: number;
  level: number;
  /** When the floor was built or last collected. */
  since: number;
}

declare module '../../core/account.ts' {
  interface Account {
    /** The floors that stand, the lowest first. */
    floors: { seats: Floor[] };
  }
  interface Actions {
    floorBuilt: true;
    floorCollected: true;
  }
}

const bonusesOf = ({ account }: Context): YieldBonuses => ({
  production: productionOf(account),
  vip: privilegesOf(account).towerYield,
});

const rowOf = ({ id }: Floor) => operationA[id - 1];
const secondsOf = ({ now }: Context, { since }: Floor) => Math.max(0, now - since);

const floorOf = ({ account }: Context, id: number) =>
  account.floors.seats.find((floor) => floor.id === id) ?? refuse('该楼层尚未建造');

function boxNow(context: Context, floor: Floor): Box {
  const seats = context.account.floors.seats.map(rowOf);
  return boxOf(seats, rowOf(floor), czLevelArr[floor.level - 1], secondsOf(context, floor));
}

function build(context: Context, id: number): void {
  context.account.floors.seats.push({ id, level: 1, since: context.now });
  context.bump('floorBuilt');
}

function collect(context: Context, emptied: Floor[], items: Items) {
  if (!items.some(([, count]) => count > 0)) refuse('还没有产出，请稍后再来');
  for (const floor of emptied) floor.since = context.now;
  context.bump('floorCollected');
  return context.grant(items);
}

export const floors: Feature = {
  start: () => ({ floors: { seats: [] } }),

  /** Builds the tower as high as the stone from the cleared stages allows. */
  prepare(context, stage) {
    const materials = Array.from({ length: stage }, (_, index) => materialsOf(index + 1)).flat();
    let stone = materials.reduce((sum, [type, count]) => type === itemType.ztCoin ? sum + count : sum, 0);
    for (const { id, Stone } of operationA) if ((stone -= Stone[1]) >= 0) build(context, id);
  },

  login(context) {
    const { seats } = context.account.floors;
    return {
      czData: {
        loucID: seats.length + 1,
        czList: seats.map(({ id }) => id),
        czLvData: seats.map(({ id, level }) => ({ key: id, value: level })),
        czTimeData: seats.map((floor) => ({ key: floor.id, value: secondsOf(context, floor) })),
      },
    };
  },

  handlers: {
    GetAllTowerTime: (context) => ({
      AllLayerData: context.account.floors.seats.map((floor, seat) => ({
        id: floor.id,
        lv: floor.level,
        time: secondsOf(context, floor),
        awardNum: yieldOf(boxNow(context, floor), bonusesOf(context)),
        seat: seat + 1,
      })),
      ...context.account.production,
    }),

    UnlockNewTower(context, { id }) {
      const { seats } = context.account.floors;
      checkUnlocked(context.account, 'JubaoTower');
      const next = operationA[seats.length] ?? refuse('已达到最高层');
      if (id !== next.id) refuse(id < next.id ? '该楼层已经建好了' : '请先建造下面的楼层');
      context.spend([next.Stone]);
      build(context, id);
      return { id };
    },

    UpTower(context, { id }) {
      const floor = floorOf(context, id);
      const { lumber } = czLevelArr[floor.level - 1];
      if (floor.level >= czLevelArr.length) refuse('宝箱已满级');
      context.spend([lumber]);
      return { id, level: ++floor.level, mcCoin: lumber[1] };
    },

    /** Moves a floor by one seat. At the top or the bottom, the order stays as it is. */
    MoveTower(context, { id, move }) {
      const { seats } = context.account.floors;
      const from = seats.indexOf(floorOf(context, id));
      const to = move ? from + 1 : from - 1;
      if (seats[to]) [seats[from], seats[to]] = [seats[to], seats[from]];
      return { czList: seats.map((floor) => floor.id) };
    },

    TowerGetAward(context, { id }) {
      const floor = floorOf(context, id);
      const count = yieldOf(boxNow(context, floor), bonusesOf(context));
      return { id, award: collect(context, [floor], [[rowOf(floor).Item, count]]) };
    },

    /** Collects all floors. Nothing earns a doubled collection, so the request's `isMore` changes nothing. */
    TowerGetAllAward(context) {
      const { seats } = context.account.floors;
      const shares = sharesOf(
        seats.map((floor) => [rowOf(floor), boxNow(context, floor)]),
        bonusesOf(context),
      );
      const items = shares.map(({ item, base, vip, production }) => [item, base + vip + production]);
      return { award: collect(context, seats, items) };
    },
  },
};
