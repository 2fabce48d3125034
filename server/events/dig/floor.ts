/** The tiles of one floor, with the boxes that the player has yet to find. */
import { relicBox, relicLev } from '#content/tables/events/dig';
import type { RelicTile } from '#protocol/messages/events/dig';
import type { Chance } from '#rules/chance';
import { TILES_A_FLOOR, tileStatus } from '#rules/dig';

export interface Tile {
  status: number;
  /** The quality of the tile's box; 0 without one. */
  quality: number;
  hp: number;
}

export function buryBoxes(chance: Chance, level: number): Tile[] {
  const { boxNum, probability } = relicLev[level - 1];
  return chance.shuffle(Array.from({ length: TILES_A_FLOOR }, (_, index) => {
    const { quality, hp } = index < boxNum
      ? chance.weighted(relicBox, (box) => probability[box.quality - 1])
      : { quality: 0, hp: 0 };
    return { status: tileStatus.buried, quality, hp };
  }));
}

export const hidesBox = ({ status, quality }: Tile): boolean => quality > 0 && status === tileStatus.buried;

/** What the player may know of the tiles. */
export const shownTiles = (tiles: readonly Tile[]): RelicTile[] =>
  tiles.map((tile, id) =>
    tile.quality > 0 && !hidesBox(tile)
      ? { id, ...tile, isBox: true, reward: [relicBox[tile.quality - 1].id] }
      : { id, status: tile.status, isBox: false, quality: 0, hp: 0, reward: [] }
  );
