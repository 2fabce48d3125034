/** Star souls. */
import { int, message, type Value } from '../../schema.ts';

export const StarSoulShopSlot = message({ id: int, num: int });
export type StarSoulShopSlot = Value<typeof StarSoulShopSlot>;
