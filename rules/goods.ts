/** The goods types that the ground of the game knows. Every other type belongs to the feature that sells it. */
export const goodsTypes = {
  jade: 1,
  /** The one type that is always paid with money. A voucher is worth one fen. */
  vouchers: 18,
} as const;
