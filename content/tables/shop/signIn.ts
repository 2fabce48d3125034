/** The thirty-day sign-in. */
import { noRows, type Prize } from '../rows.ts';

export const signList = noRows<Prize & { neme: string }>();
