/** The seven-day sign-in. */
import { noRows } from '../rows.ts';

/** The seventh day of type 1 lists the generals to choose from. */
export const sevendays = noRows<{ id: number; type: number; reward: number[] }>();
