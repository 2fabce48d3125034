/** What client and server agree on about the king's road. */

export const FREE_MATCHES = 5;
/** The goods type of the pass's senior rewards. */
export const KING_PASS_GOODS = 30;
