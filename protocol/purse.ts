import { int } from './schema.ts';

/**
 * The counters that stand side by side in the login record. A new one here would renumber the fields behind them, so
 * later counters have fields of their own.
 */
export const purse = {
  coin: int,
  yxCoin: int,
  jjCoin: int,
  zbCoin: int,
  ztCoin: int,
  zmCoin: int,
  mcCoin: int,
  pkCoin: int,
  skinCoin: int,
  relicCoin: int,
  adamaCoin: int,
};
