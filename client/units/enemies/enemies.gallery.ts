/*
 * Builds named battle scenes and runs each to the moment worth looking at. One helper sends
 * enemies in one after another against a seated team, another places them and has each cast at
 * once; the remaining scenes set up an arena of their own. Enemies that are placed are then
 * wounded or given states by hand.
 */
import type { Gallery } from '#testing';
import { arena, bystanders } from '#testing/arena';
import { buffRow } from '../rows.ts';

const team = { 0: 10, 1: 26, 2: 53, 3: 6, 4: 9, 5: 4, 6: 47, 7: 7, 8: 13 };

function crowd(ids: number[], level: number, seconds: number) {
  const fight = arena({ seats: team, level: 60, rank: 3 });
  // The pause comes before each enemy, the first included. Nine ids take 5.4 seconds to enter, so
  // a scene with 6 more ends at 11.4.
  ids.forEach((id, index) => fight.run(0.6).spawn(id, level, index % 2));
  return fight.run(seconds);
}

/** Each casts the skill of a slot where it stands. */
function casting(casts: [id: number, slot: number, column: number][], seconds: number) {
  const fight = arena({ seats: bystanders });
  for (const [id, slot, column] of casts) fight.place(id, 9000, column).caster.setAttack(slot);
  return fight.run(seconds);
}

export const gallery: Gallery = {
  'enemies-domeAndDash': () => casting([[31, 1, 1], [19, 1, 5]], 0.4).spawn(32, 9000),
  'enemies-gatesAndCages': () => casting([[518, 1, 0], [511, 2, 5]], 0.5),
  'enemies-meteors': () => casting([[133, 3, 3]], 0.35),
  'enemies-ringAndWinds': () => casting([[517, 1, 1], [504, 1, 5]], 0.8),
  'enemies-crowd': () => crowd([1, 2, 3, 7, 1, 12, 6, 9, 10, 15, 1, 22, 5, 32, 8, 19, 1, 2, 31, 24], 2500, 9),
  'enemies-midBoss': () => crowd([1, 1, 109, 2, 2, 3, 3, 1, 1], 900, 6),
  'enemies-bigBoss': () => crowd([517, 1, 2, 512], 3000, 11),
  'enemies-invader'() {
    const fight = arena({ seats: team, level: 900, rank: 7 });
    fight.invade();
    fight.spawn(130, 60000);
    fight.run(14);
  },
  /** The birds whose health bars hang at a fixed height, small and as mid bosses. */
  'enemies-tall'() {
    const fight = arena();
    [[7, 8, 9], [11, 33, 10], [100, 101, 102], [104, 105, 103]].forEach((ids, row) =>
      ids.forEach((id, place) => {
        const unit = fight.place(id, 50, 1 + 2 * place);
        // The four rows are shifted by 232, -18, -268 and -518 from where the arena places a unit.
        unit.node.y += 232 - 250 * row;
        unit.loseHealth(unit._maxHP / 3);
      })
    );
  },
  'enemies-states'() {
    const fight = arena();
    const units = [1, 5, 7, 109].flatMap((id, row) =>
      [0, 2, 4, 6].map((column) => {
        const unit = fight.place(id, 50, column);
        unit.node.y += 232 - 232 * row;
        // Columns 0, 2, 4 and 6 lose none, 2/7, 4/7 and 6/7 of their health, so nobody is killed.
        unit.loseHealth(unit._maxHP * column / 7);
        return unit;
      })
    );
    const chill = buffRow(10401);
    // Each id has four units in a row, so the steps 0, 4, 8 and 12 land on the unhurt one, and the
    // offsets 1 to 3 on its ever more wounded neighbours.
    for (let row = 0; row < 16; row += 4) {
      units[row].showXY(9);
      units[row + 1].freeze(9);
      if (chill) units[row + 2].chill(chill);
      units[row + 2].setJiaoxie(9);
      units[row + 2].hold('hoop', 9);
      units[row + 3].setOpenHD(100);
      units[row + 3].addBuff(100041);
      units[row + 3].marks.raise('armourBreak');
    }
  },
};
