import { int } from './schema.ts';

/**
 * The fields that the login and `GetCoin` share. In the login they stand amid others, so a new one can't be added here.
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
