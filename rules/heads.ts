/** A player's `headIcon` is the address of a picture. A computer player's names a general, whose portrait it wears. */

const scheme = 'general:';

/** The generals from 1 up to this one lend their portraits. */
export const lastPortrait = 48;

export const generalHead = (generalId: number): string => scheme + generalId;

export function generalOfHead(headIcon: string): number | undefined {
  const id = headIcon.startsWith(scheme) ? Number(headIcon.slice(scheme.length)) : 0;
  return Number.isInteger(id) && id >= 1 && id <= lastPortrait ? id : undefined;
}
