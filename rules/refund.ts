/** The 80 % that the reset of a piece of the lord's gear gives back. Preview and server both cut it this way. */
export const partRefund = (spent: number): number => Math.floor(spent * 4 / 5);
