/** The secret area, where wishes are drawn layer by layer. */
import { eventKit } from '../../eventKit.ts';
import { bool, int, json, list } from '../../schema.ts';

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
