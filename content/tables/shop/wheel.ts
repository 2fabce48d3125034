/** The lucky wheel. */
import { noRows, type Prize } from '../rows.ts';

/** The lucky wheel; `glv` is in tenths of a percent. */
export const xyzpList = noRows<Prize & { name: string; glv: number }>();

/** The prizes in the wheel's centre; `hreo` is an item type. */
export const xyzpGeneral = noRows<{ id: number; name: string; hreo: number; term: number }>();
