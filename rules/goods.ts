/** The goods types of the shop. Every other type belongs to the feature that sells it. */
export const goodsTypes = {
  jade: 1,
  spree: 2,
  card: 3,
  fund: 4,
  firstCharge: 5,
  limitedPack: 6,
  eventPack: 9,
  blessing: 11,
  newcomerPack: 12,
  journeyPack: 17,
  /** The one type that is always paid with money. A voucher is worth one fen. */
  vouchers: 18,
  dailyWelfare: 19,
  rankPack: 23,
  customPack: 26,
} as const;
