/** The one wording of what many windows name. */

/** "12级". A general's record counts his level from 0: add 1 first. */
export const levelText = (level: number) => `${level}级`;

/** "3阶" */
export const rankText = (rank: number) => `${rank}阶`;

/** "6元", from hundredths of a yuan. */
export const moneyText = (fen: number) => `${fen / 100}元`;
