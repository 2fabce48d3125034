import type { RankEntry } from '#protocol/eventKit';

/** A player on a ranking. A feature whose rows have other fields maps them to these. */
export interface Ranked extends Partial<RankEntry> {
  /** The place in a list, if the server states it; 0 is not ranked. By default, the rows count from 1. */
  place?: number;
  /** The text in place of the abbreviated score. */
  scoreText?: string;
  /** The small line below the name, in place of the server's tag. */
  detail?: string;
  /** The camp whose badge the row wears. */
  badge?: number;
  /** The skin of a general who stands on the podium in place of the lord. */
  general?: number;
}

/** The metals of the first three places. */
export const metals: readonly (string | undefined)[] = ['gold', 'silver', 'bronze'];

export const nameOf = ({ nikeName }: Ranked): string => nikeName || '主公';

/** A server as players call it: they count the servers from the third on. */
export const serverLabel = (serverIndex: number): string => `${serverIndex - 2}服`;
export const serverTag = ({ serverIndex }: Ranked): string =>
  serverIndex ? `(${serverLabel(serverIndex)})` : '';
