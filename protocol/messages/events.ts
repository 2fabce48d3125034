/** The timed events of the login record. */
import { bool, int, json, list, map, message, type Value } from '../schema.ts';
import { TaskProcess } from './common.ts';

/**
 * One entry of the `bonusPreview` list in `YaoJiTreasure`: an id with a flag, so what was received
 * stays in the list.
 */
export const BonusPreview = message({ id: int, received: bool });
/**
 * The type is derived from the value of the same name, so a field is changed in the message alone
 * and the type follows. Sharing the name lets one import serve both uses, as `TaskProcess` does
 * here.
 */
export type BonusPreview = Value<typeof BonusPreview>;

/** The treasure-box event. */
export const YaoJiTreasure = message({
  treasureCoin: int,
  bonusPreview: list(BonusPreview),
  refreshTimes: int,
  sign: list(int),
  startTime: int,
  endTime: int,
  taskProcesses: map(TaskProcess),
});
export type YaoJiTreasure = Value<typeof YaoJiTreasure>;

/** The golden-dragon lanterns. */
export const JinLong = message({
  longZhu: int,
  firecrackers: int,
  startTime: int,
  endTime: int,
  payBox: map(int),
  opened: list(int),
  taskProcesses: map(TaskProcess),
});
export type JinLong = Value<typeof JinLong>;

/** The seven-day journey. */
export const YaoJiJourney = message({
  heart: int,
  endTime: int,
  taskMap: map(int),
  takenMap: map(int),
  heartTaken: list(int),
});
export type YaoJiJourney = Value<typeof YaoJiJourney>;

/** The dice board. */
export const YaoJiRich = message({
  dice: int,
  randomDice: int,
  yaojiMedal: int,
  diceScore: int,
  startTime: int,
  endTime: int,
});
export type YaoJiRich = Value<typeof YaoJiRich>;

/** The egg-smashing event. */
export const LuckyEgg = message({ luckyEggCoin: int, medalEgg: int, startTime: int, endTime: int });
export type LuckyEgg = Value<typeof LuckyEgg>;

/** What every timed event has: its window, tasks, packs bought and shop. */
const eventKit = {
  startTime: int,
  endTime: int,
  taskProcesses: map(TaskProcess),
  payBox: map(int),
  shop: map(int),
};

/**
 * The spread puts the five shared fields on the same level as the event's own, so a field added to
 * `eventKit` joins the reply of each event that spreads it.
 */
export const SmashEggs = json(101501, {
  reply: {
    ...eventKit,
    drawTimes: int,
    targetPoint: int,
    targetBonusTaken: list(int),
    luckyEggCoin: int,
    medal: int,
  },
});
export const Skewers = json(101601, { reply: { ...eventKit, bunches: int, coupon: int } });
/**
 * `freeDrawToday` is a number, not a bool, so it has to be compared with 0 and not with false.
 */
export const Capsules = json(101901, {
  reply: { ...eventKit, GachaCoin: int, drawTimes: int, freeDrawToday: int },
});
/**
 * `finalTreasure` is an item type, with 0 for no choice, while the `id` of a cell in `treasure` is
 * a row of `treasury`; the two cannot be compared directly. `rulerUsed` is 1 once a ruler was used
 * on this floor.
 */
export const Pavilion = json(102201, {
  reply: {
    ...eventKit,
    floor: int,
    finalTreasure: int,
    treasure: list(message({ id: int, status: int })),
    cbOrder: int,
    key: int,
    rulerProcess: int,
    ruler: int,
    rulerUsed: int,
  },
});
/**
 * `dailyTask` is a list whose entries carry their own id and `finish`, apart from the
 * `taskProcesses` map that the spread brings in. `Hoe` is keyed by item type.
 */
export const RelicDig = json(102401, {
  reply: {
    ...eventKit,
    coin: int,
    floor: int,
    level: int,
    boxNum: int,
    rule: int,
    relicTreasures: list(message({ id: int, status: int, isBox: bool, quality: int })),
    Hoe: map(message({ Num: int, Durable: int })),
    dailyTask: list(message({ id: int, num: int, finish: bool })),
  },
});
/**
 * Here `dailyTask` is a map of `TaskProcess`, unlike the list in `RelicDig`, so code that reads
 * one cannot read the other. It stands beside the `taskProcesses` of the spread and does not
 * replace it.
 */
export const FishPond = json(102701, {
  reply: {
    ...eventKit,
    coin: int,
    score: int,
    baitMap: map(int),
    fishMap: map(int),
    simpleReward: list(int),
    dailyTask: map(TaskProcess),
  },
});
export const SecretArea = json(102801, {
  reply: {
    ...eventKit,
    coin: int,
    stone: int,
    exp: int,
    layer: int,
    seniorBuy: bool,
    seniorReward: list(int),
    simpleReward: list(int),
  },
});
