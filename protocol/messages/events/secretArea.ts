/** The secret area, where wishes are drawn layer by layer. */
import { eventWindow, exchangeCall, passCall, passFields, purchases, taskProgress } from '../../eventKit.ts';
import { bool, int, json, list, signal } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** The event's record. `coin`, `stone` and `exp` are the wish coins, stones and experience held. */
export const SecretArea = json(102801, {
  reply: {
    ...eventWindow,
    taskProcesses: taskProgress,
    payBox: purchases,
    shop: purchases,
    coin: int,
    stone: int,
    exp: int,
    layer: int,
    ...passFields,
  },
  push: signal,
});

/** `stone` is the stones spent, `cfgId` the rows of `uncharted` won, `isSenior` whether the grand prize is one. */
export const MakeWish = json(102803, {
  request: { layer: int, times: int },
  reply: { stone: int, cfgId: list(int), isSenior: bool, award: CommonAward },
});
export const SecretAreaExchange = exchangeCall(102804);
export const SecretAreaPass = passCall(102805);
