/** Multiplies the volume of every effect. */
export const SOUNDVOICENUM = 1;

/** Drawing levels among the children of a scene. */
export const ZINDEX = { DOWN: 1, LOWER: 2, MIDDLE: 3, HIGHT: 4, UPEST: 5 } as const;

/** Names of the first item types. */
export const G_PROPMENUE = {
  EQUIP: 0,
  COIN: 1,
  DIAMOND: 2,
  STONE: 3,
  WOOD: 4,
  JXSTONE: 5,
  EXP: 6,
  ZMLING: 7,
  ZBCOIN: 9,
  PKCOIN: 10,
  RELICCOIN: 11,
  SKINCOIN: 12,
  ADAMACOIN: 13,
  BATTLEEXP: 14,
  SLCOIN: 17,
} as const;

/** The names of the qualities 1 to 5. */
export const PZ_NameArr: readonly string[] = ['普通', '优秀', '史诗', '传说', '神话'];
/** The colours of the qualities 1 to 5. */
export const PZ_ColorArr: readonly string[] = ['#b6e7ec', '0ce5ff', 'ff37ef', 'ffd800', 'b6e7ec'];
