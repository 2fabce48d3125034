/** The relic dig: pickaxes uncover and open the boxes of a floor, and then the next floor opens. */
import {
  boxFinds,
  firstCompasses,
  groundFinds,
  relicBox,
  relicLev,
  relicPickaxe,
  relicTask,
} from '#content/tables/events/dig';
import type { ReplyOf } from '#protocol/calls';
import { tileStatus } from '#rules/dig';
import { unlocks } from '#rules/unlocks';
import { type Context, type Feature, type Items, itemType, refuse } from '../../core/index.ts';
import { claimTask, countTasks, defineActivity, type TaskProgress } from '../../shared/activity/index.ts';
import { buryBoxes, hidesBox, shownTiles, type Tile } from './floor.ts';

/**
 * A row of the pickaxe table, so a new column there is known here without a second declaration.
 */
type Pickaxe = (typeof relicPickaxe)[number];

/**
 * The action names written in the pickaxe and box tables become known account actions, so
 * `context.bump(action)` is type-checked against the tables.
 */
declare module '../../core/account.ts' {
  interface Actions extends Record<Pickaxe['action'] | (typeof relicBox)[number]['action'], true> {
    relicBoxOpened: true;
    relicFloorLeft: true;
  }
}

/**
 * What is stored for a player. The empty `tiles` double as the sign that the dig has not opened
 * yet: `settle` opens it on that sign, and `newDay` gives no pickaxes while it holds.
 */
interface Site {
  floor: number;
  level: number;
  exp: number;
  /** The tiles of the floor; none until the dig opens. */
  tiles: Tile[];
  /** The strokes made with the pickaxe in use of each kind, by its item type. */
  wear: Record<number, number>;
  /** The free pickaxes that are not used up yet. They go first. */
  giftLeft: number;
  daily: TaskProgress;
}

const { oldCoin, exploreFor: compass } = itemType;
/**
 * The first row of the table is the free pickaxe, so the order of the rows matters. Its `give` is
 * the number given each day.
 */
const [freePickaxe] = relicPickaxe;

const activity = defineActivity('dig', {
  title: '遗迹',
  fresh: (): Site => ({ floor: 1, level: 1, exp: 0, tiles: [], wear: {}, giftLeft: 0, daily: {} }),
  push: (context) => context.push('RelicDig', {}),
});

/**
 * The table spells the column `Reward`; the copy adds the lower-case name for `claimTask`.
 */
const tasks = relicTask.map((row) => ({ ...row, reward: row.Reward }));
/**
 * Counting, listing and claiming all go through this filter, so a task above the player's level
 * gathers no progress, is not shown and cannot be claimed.
 */
const tasksAt = (level: number) => tasks.filter(({ unlockLev }) => unlockLev <= level);

const dailyTasks = ({ level, daily }: Site) =>
  tasksAt(level).map(({ id }) => ({ id, num: daily[id]?.num ?? 0, finish: daily[id]?.hasTaken ?? false }));

function record(context: Context): ReplyOf<'RelicDig'> {
  const site = activity.read(context).own;
  const { floor, level, tiles, wear } = site;
  // Pickaxes that the player lacks are left out of `Hoe`. `Durable` is what remains of the one in
  // use: 10 strokes less a wear of 4 gives 6.
  const held = relicPickaxe.filter(({ id }) => context.count(id) > 0);
  return {
    ...activity.record(context),
    floor,
    level,
    boxNum: relicLev[level - 1].boxNum,
    relicTreasures: shownTiles(tiles),
    dailyTask: dailyTasks(site),
    coin: context.count(oldCoin),
    rule: context.count(compass),
    Hoe: Object.fromEntries(
      held.map(({ id, durable }) => [id, { Num: context.count(id), Durable: durable - (wear[id] ?? 0) }]),
    ),
  };
}

/**
 * Gives the day's free pickaxes. They don't add up: those left from yesterday are replaced, while other pickaxes stay.
 */
function renewGift(context: Context, site: Site): void {
  // Free pickaxes are used first, so while any is left the worn one is free too, and its wear goes
  // with it. With none left the wear belongs to a pickaxe of the player's own and must stay.
  if (site.giftLeft > 0) site.wear[freePickaxe.id] = 0;
  // Only the difference is granted: with `give` at 3 and 2 left over, 1 is added. `giftLeft` must
  // be updated after this line, as the sum needs yesterday's number.
  context.grant([[freePickaxe.id, freePickaxe.give - site.giftLeft]]);
  site.giftLeft = freePickaxe.give;
}

/**
 * Makes one stroke with a pickaxe. The count is checked first, so that without a pickaxe there is
 * neither experience nor wear. Experience comes with each stroke, while the item is spent and its
 * action counted just when it breaks.
 */
function wearOut(context: Context, site: Site, { id, name, durable, exp, action }: Pickaxe): void {
  if (context.count(id) < 1) refuse(`${name}不足`);
  site.exp += exp;
  // The wear wraps to 0 on the last stroke: at a `durable` of 10, a wear of 9 becomes 10 % 10 = 0,
  // which means used up. The next pickaxe of the kind then starts unworn.
  site.wear[id] = ((site.wear[id] ?? 0) + 1) % durable;
  if (site.wear[id] > 0) return;
  context.spend([[id, 1]]);
  context.bump(action);
  if (id === freePickaxe.id) site.giftLeft = Math.max(0, site.giftLeft - 1);
}

/** Strikes a tile, and returns what comes to light. The stroke that uncovers a box does it no harm. */
function strike(context: Context, tile: Tile, damage: number): Items {
  // Plain ground is done with one stroke, whatever the damage, and gives a find drawn by weight.
  if (tile.quality === 0) {
    tile.status = tileStatus.finished;
    return context.chance.weighted(groundFinds, ({ weight }) => weight).reward;
  }
  // Damage needs a standing box; a buried or marked one is merely raised to standing by the next
  // line. A box of 5 hit points struck with damage 3 stays at 5, falls to 2, then stops at 0 and
  // opens on the third stroke.
  if (tile.status === tileStatus.standing) tile.hp = Math.max(0, tile.hp - damage);
  tile.status = tile.hp > 0 ? tileStatus.standing : tileStatus.finished;
  if (tile.hp > 0) return [];
  const { reward, worth, action } = relicBox[tile.quality - 1];
  const [type, count] = context.chance.weighted(boxFinds, ({ weight }) => weight).prize;
  context.bump(action);
  context.bump('relicBoxOpened');
  // The box's fixed reward comes with one drawn prize, multiplied by the box's `worth`: a drawn
  // count of 2 in a box worth 3 gives 6.
  return [...reward, [type, count * worth]];
}

export const dig: Feature = {
  // Gives a prepared account a dig that fits its stage, one level for each 200 stages beyond the
  // unlock, up to the last level. At 450 beyond, the level is 1 + 2 = 3, the floor 12 and the
  // coins 300. No tiles are buried here; `settle` does that with the level set above.
  prepare(context, stage) {
    const beyond = stage - unlocks.relic.gkNum;
    if (beyond <= 0) return;
    const level = Math.min(relicLev.length, 1 + Math.floor(beyond / 200));
    Object.assign(activity.read(context).own, { level, floor: 4 * level });
    context.grant([[oldCoin, 100 * level], [itemType.yinPickaxe, 2], [itemType.jinPickaxe, 1]]);
  },

  newDay(context) {
    const site = activity.read(context).own;
    // A new object drops both the progress and the claimed marks of the day.
    site.daily = {};
    if (site.tiles.length > 0) renewGift(context, site);
  },

  /** Opens the dig as soon as its stage is passed. */
  settle(context) {
    const site = activity.read(context).own;
    // Once tiles exist this returns early, so the first gift and compasses are given a single time
    // however often it runs.
    if (site.tiles.length > 0 || !activity.isOpen(context)) return;
    site.tiles = buryBoxes(context.chance, site.level);
    renewGift(context, site);
    context.grant([[compass, firstCompasses]]);
    context.push('RelicDig', {});
  },

  onAction(context, action, times) {
    const { daily, level } = activity.read(context).own;
    countTasks(daily, tasksAt(level), action, times);
  },

  handlers: {
    RelicDig: record,
    RelicExchange: (context, order) => activity.exchange(context, order),

    DigTile(context, { position, goodsId }) {
      const site = activity.change(context).own;
      const pickaxe = relicPickaxe.find(({ id }) => id === goodsId) ?? refuse('请先选择矿镐');
      // The position is compared with each index, so -1, a fraction or a value of another type
      // finds no tile and is refused.
      const tile = site.tiles.find((_, id) => id === position) ?? refuse('这里无法挖掘');
      if (tile.status === tileStatus.finished) refuse('这里已经挖过了');
      const isBox = tile.quality > 0;
      // Must be read before the stroke, which changes the status. A box marked by a compass still
      // counts as new, since no stroke has raised it yet.
      const isBoxFirstTime = isBox && tile.status !== tileStatus.standing;
      // Comes before `strike`, so a missing pickaxe is refused before the tile changes.
      wearOut(context, site, pickaxe);
      return { award: context.grant(strike(context, tile, pickaxe.damage)), isBox, isBoxFirstTime };
    },

    /** Opens the next floor. The level rises only here, so that the odds on the screen are those of the floor. */
    NextRelicFloor(context) {
      const site = activity.change(context).own;
      // Hit points remain just on boxes that are not open, so plain ground may be left undug. The
      // answer is a plain `false`, not a refusal, and tells nothing of where the box lies.
      if (site.tiles.some(({ hp }) => hp > 0)) return { success: false };
      // One call may raise several levels, and the rest of the experience is carried over: 250
      // against needs of 100 and 120 gives two levels and leaves 30. At the last level experience
      // just gathers.
      while (site.level < relicLev.length && site.exp >= relicLev[site.level - 1].exp)
        site.exp -= relicLev[site.level++ - 1].exp;
      site.floor++;
      // Follows the level rise, so that the new tiles use the odds of the new level.
      site.tiles = buryBoxes(context.chance, site.level);
      context.bump('relicFloorLeft');
      return { success: true };
    },

    UseCompass(context) {
      const { tiles } = activity.change(context).own;
      // Marked boxes no longer count as hidden, so a compass never points at the same box twice.
      // The empty case is refused before a compass is spent.
      const hidden = tiles.filter(hidesBox);
      if (hidden.length === 0) refuse('已找到全部宝箱');
      context.spend([[compass, 1]]);
      context.chance.pick(hidden).status = tileStatus.marked;
      return { relicTreasures: shownTiles(tiles) };
    },

    ClaimRelicTask(context, { id }) {
      const site = activity.change(context).own;
      // Searched among the unlocked tasks, so the id of a task of a higher level is refused like
      // an unknown one.
      const task = tasksAt(site.level).find((row) => row.id === id) ?? refuse('任务不存在');
      const award = claimTask(context, site.daily, task);
      return { award, horseTask: dailyTasks(site) };
    },
  },
};
