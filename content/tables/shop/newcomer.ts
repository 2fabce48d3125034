/** The newcomer's pack. */
import { noRows, type PackRow } from '../rows.ts';

export const mxGiftPack = noRows<PackRow>();
