/*
 * Keeps the horses that are on the ranch's field and passes aiming and time on to them. `place`
 * rebuilds the herd from the record, and `shows` tells whether what is on the screen still matches
 * it. Caught horses stay in `horses` with no `hp` until the next `place`, so the other methods
 * have to skip them where it matters.
 */
import { chance, type Node, type Point } from '#engine';
import type { RanchHorse } from '#protocol/messages/lord/ranch';
import { house } from './house.tsx';
import { isFree } from './record.ts';

const FIRST_LANE = 330;
const LANE = 70;

/** The horses on the field, each in a lane of its own. */
export class Herd {
  horses: house[] = [];

  constructor(private readonly layer: Node, private readonly isHeld: () => boolean) {}

  place(field: readonly RanchHorse[], arrives: boolean): void {
    this.layer.destroyAllChildren();
    // `place` is the index in the whole field, by which `shows` finds the entry again. The lane
    // counts free horses only, so no gap is left: the third free one stands at 330 - 2 * 70 = 190.
    const free = field.flatMap((entry, place) => isFree(entry) ? [new house(entry, place, this.isHeld)] : []);
    this.horses = free.map((horse, lane) =>
      horse.putOn(this.layer, { x: chance.between(-235, 245), y: FIRST_LANE - LANE * lane }, arrives)
    );
  }

  shows(field: readonly RanchHorse[]): boolean {
    const free = this.horses.filter(({ hp }) => hp > 0);
    // Equal counts come first; without them a horse new in the record would go unnoticed, as only
    // those on the screen are compared.
    return free.length === field.filter(isFree).length
      && free.every(({ place, breed, hp }) => field.at(place)?.id === breed.id && field[place].num === hp);
  }

  horseAt(point: Point): house | undefined {
    // Where horses overlap, the one in the earlier, higher lane is met.
    return this.horses.find((horse) => horse.isMetAt(point));
  }

  /**
   * The living horses are all told the target, so the previous one learns that it is no longer
   * aimed at. No point, or a miss, passes `undefined`.
   */
  markAimedAt(point: Point | undefined): void {
    const target = point && this.horseAt(point);
    for (const horse of this.horses) if (horse.hp > 0) horse.setAimedAt(target);
  }

  tick(): void {
    for (const horse of this.horses) if (horse.hp > 0) horse.tick();
  }
}
