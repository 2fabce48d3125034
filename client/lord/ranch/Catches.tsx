/*
 * Collects the catches of one visit to the ranch for two uses. `add` counts them by mount and
 * redraws the strip of icons, while `takeHaul` hands over the awards gathered since it was last
 * called. Taking the haul leaves the counts alone, so the strip goes on showing the whole visit.
 */
import { G } from '#core/G';
import { g_skinAtlas } from '#core/resPath';
import type { Haul } from '#core/rewards/index';
import type { Node } from '#engine';
import { Note, setChildren } from '#kit';
import type { CommonAward } from '#protocol/messages/common';

const STRIP_WIDTH = 692;
const CELL = 64;

/** What one visit to the ranch has caught. */
export class Catches {
  /**
   * Catches by mount id. A `Map` keeps the order of first insertion, so a mount caught again stays
   * in its place on the strip.
   */
  private readonly byMount = new Map<number, number>();
  /** The awards that the player has not been shown yet. */
  private awards: CommonAward[] = [];

  constructor(private readonly strip: Node) {}

  add(mount: number, award: CommonAward): void {
    this.byMount.set(mount, (this.byMount.get(mount) ?? 0) + 1);
    this.awards.push(award);
    // Icons keep their full 64 points for up to 10 kinds (640 of 692). With 11 they shrink to
    // about 62.9, so that the strip still fits.
    const side = Math.min(CELL, STRIP_WIDTH / this.byMount.size);
    setChildren(
      this.strip,
      Array.from(this.byMount, ([id, count]) => (
        <sprite frame={`${g_skinAtlas.pzk}/zb_${G.gc.mount[id].quality + 1}`} width={side} height={side}>
          <sprite frame={`${g_skinAtlas.wjequip}/mount_${id}`} width={side - 6} height={side - 6} />
          <Note tone="cream" align="right" stretch={{ right: 2, bottom: -6 }}>{`x${count}`}</Note>
        </sprite>
      )),
    );
  }

  /** Sums up the awards for the catch popup, and forgets them. */
  takeHaul(): Haul['haul'] {
    // `splice(0)` empties the list and returns what was in it, so no award is summed up twice.
    const awards = this.awards.splice(0);
    const sum = (key: 'copperHorseBrand' | 'silverHorseBrand' | 'goldHorseBrand' | 'horseSoul') =>
      awards.reduce((total, award) => total + (award[key] ?? 0), 0);
    // Awards without horse data, or with an empty list, are left out. The others stay separate
    // lists, one for each award.
    const horses = awards.flatMap(({ horseData }) => horseData?.length ? [horseData] : []);
    // The popup's data goes by position, so this order matters.
    return [
      sum('copperHorseBrand'),
      sum('silverHorseBrand'),
      sum('goldHorseBrand'),
      sum('horseSoul'),
      horses,
    ];
  }
}
