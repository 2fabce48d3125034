/** The lord's name. */

/** The price in jade of a new name. */
export const renamePrice = 100;
export const longestName = 12;

/** Whether the player has chosen a name. Until then he goes by "主公". */
export const isNamed = (name: string): boolean => name !== '' && name !== '主公';

/** What of a name can be seen: blanks, invisible characters and marks without a letter can't. */
export const visiblePartOf = (name: string): string =>
  name.replace(/[\p{C}\p{Z}\p{M}\p{Default_Ignorable_Code_Point}\u2800]/gu, '');

/** The name of every computer player begins so, and nobody else's may. */
export const computerMark = '电脑·';
