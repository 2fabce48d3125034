/** What the ranch's client and server agree on. */

/** The ropes by item type, from the weakest, each with the field of the protocol that has its purchases left today. */
export const ropeQuotaKeys = { 20: 'ropeBuyNum', 21: 'leatherRopeBuyNum', 22: 'goldRopeBuyNum' } as const;
export type Rope = keyof typeof ropeQuotaKeys;
export const ropes: readonly Rope[] = [20, 21, 22];

/** The item types of the copper, silver and gold horse brands. */
export const brands = [23, 24, 25] as const;

/** The price in jade of new horses on the field. */
export const FIELD_RENEWAL_PRICE = 100;
/** The price in jade of new goods in the shop, which cost something in the publisher's build alone. */
export const shopRenewalPrice = (build?: string): number => build === 'Brind' ? 30 : 0;

export const RANCH_PACK_GOODS = 13;
/** The row of pack 1; the others follow it. */
export const FIRST_RANCH_PACK = 600601;
