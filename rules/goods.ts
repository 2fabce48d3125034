/** The goods types of the shop. Every other type belongs to the feature that sells it. */
export const goodsTypes = {
  jade: 1,
  spree: 2,
  card: 3,
  fund: 4,
  firstCharge: 5,
  /** The one type that is always paid with money. A voucher is worth one fen. */
  vouchers: 18,
} as const;
