/** Who comes to a main stage, and in what order. How strong they are is settled afterwards. */
import type { Chance } from '#rules/chance';
import { hasBox, stagesInChapter } from '#rules/stages';
import { type Arrival, spaced } from './spacing.ts';

export interface Flock {
  arrivals: Arrival[];
  /** The flock's health as a share of the stage's: a swarm that area hits mow down has more than a single boss. */
  load: number;
}

type Role = 'small' | 'plain' | 'heavy' | 'helper' | 'pest' | 'flyer' | 'breaker' | 'runner';

/** Every chicken with the stage that introduces it. No debut falls on a boss's stage. */
const debuts: [stage: number, enemy: number, role: Role][] = [
  [1, 1, 'small'],
  [1, 2, 'small'],
  [2, 3, 'plain'],
  [3, 12, 'breaker'],
  [4, 4, 'small'],
  [8, 5, 'heavy'],
  [9, 6, 'flyer'],
  [11, 10, 'pest'],
  [12, 32, 'runner'],
  [13, 22, 'helper'],
  [16, 7, 'heavy'],
  [18, 18, 'runner'],
  [21, 9, 'helper'],
  [23, 16, 'flyer'],
  [26, 19, 'pest'],
  [28, 14, 'plain'],
  [32, 13, 'breaker'],
  [36, 15, 'helper'],
  [39, 27, 'plain'],
  [42, 11, 'pest'],
  [47, 8, 'heavy'],
  [52, 30, 'runner'],
  [57, 23, 'pest'],
  [62, 17, 'plain'],
  [68, 24, 'heavy'],
  [74, 28, 'flyer'],
  [81, 31, 'helper'],
  [88, 25, 'breaker'],
  [96, 33, 'pest'],
  [104, 29, 'runner'],
  [113, 21, 'heavy'],
  [122, 26, 'pest'],
  [133, 20, 'helper'],
];

/** The mid bosses in the order in which a player meets them, each after its small brother. */
// dprint-ignore
const midBosses = [
  137, 110, 103, 100, 111, 102, 109, 108, 104, 138, 101, 112, 116, 113, 136, 117,
  107, 114, 139, 105, 118, 119, 106, 115, 120, 140, 121, 122, 123, 141, 124, 142,
];

/**
 * A boss with a nasty trick gets less health and a harmless one more, so that each is a little harder than the
 * stages around it. Measured, for the bosses of the first two chapters, against beginners' teams drawn by chance.
 */
// dprint-ignore
const bossLoads: Record<number, number | undefined> = {
  110: 1.1, 103: 1.15, 100: 1.15, 102: 0.9, 109: 0.7, 108: 0.9, 138: 0.85, 101: 0.75,
  500: 1.3, 501: 1.25,
};

/**
 * The same loads for seasoned teams, who trip over other bosses. Measured against those that the robot had from stage
 * 500 to 1300.
 */
// dprint-ignore
const laterLoads: Record<number, number | undefined> = {
  100: 1.1, 101: 0.95, 102: 1.05, 103: 0.95, 104: 1.05, 105: 1, 106: 1, 107: 1.1, 108: 1, 109: 0.75, 110: 1.2,
  111: 0.8, 112: 0.95, 113: 1.3, 114: 1.1, 115: 1.1, 116: 0.9, 117: 0.75, 118: 0.8, 119: 0.7, 120: 1.05, 121: 1.05,
  122: 1.15, 123: 1.05, 124: 1, 136: 0.7, 137: 0.75, 138: 0.8, 139: 1.05, 140: 1.15, 141: 1.2, 142: 1.15,
  500: 1.45, 501: 1.65, 502: 1.2, 503: 1.3, 504: 1.25, 505: 1.1, 506: 1.05, 507: 1.1, 508: 1.1, 509: 1.2,
  510: 1.35, 511: 1.1, 512: 1.05, 513: 1.2, 514: 1.4, 515: 1, 516: 1.45, 517: 1, 518: 0.9, 519: 1,
};

/**
 * A run of chickens of one role: its first second, the seconds between two, and the lane ("both" takes turns).
 * Whoever would tread on another's heels is held back.
 */
type Run = [role: Role, count: number, start: number, gap: number, lane: 0 | 1 | 'both'];

/**
 * The formations of the plain stages. There are seven, so that they fall between the bosses of every fifth stage in
 * ever new ways.
 */
const formations: Run[][] = [
  // A march that grows heavier.
  [
    ['small', 6, 0.5, 0.7, 'both'],
    ['plain', 5, 5, 1, 'both'],
    ['pest', 1, 10, 0, 0],
    ['heavy', 2, 11, 1.5, 'both'],
  ],
  // Three swarms, made for area hits.
  [['small', 6, 0.5, 0.7, 'both'], ['small', 6, 6.5, 0.7, 'both'], ['small', 6, 12.5, 0.7, 'both']],
  // A convoy: helpers hide among the heavy ones.
  [['small', 4, 0.5, 0.7, 1], ['plain', 4, 3.5, 1, 1], ['heavy', 3, 8, 3, 0], ['helper', 2, 9.5, 3, 0]],
  // An air raid, while the generals are busy below.
  [
    ['small', 4, 0.5, 0.7, 1],
    ['flyer', 3, 4, 0.8, 0],
    ['plain', 5, 6.5, 1, 'both'],
    ['flyer', 3, 12, 0.8, 'both'],
  ],
  // A siege: whoever comes late takes the short cut.
  [['breaker', 3, 0.5, 1.2, 'both'], ['plain', 4, 4.5, 1.2, 'both'], ['small', 7, 10, 0.7, 'both']],
  // A rush from behind the slow ones.
  [
    ['small', 6, 0.5, 0.7, 'both'],
    ['heavy', 2, 5, 1.5, 'both'],
    ['runner', 3, 10, 0.8, 0],
    ['runner', 2, 14, 0.8, 1],
  ],
  // Pests, with a screen before them.
  [
    ['small', 6, 0.5, 0.7, 'both'],
    ['plain', 4, 5, 0.9, 'both'],
    ['pest', 4, 9, 1.6, 'both'],
    ['helper', 1, 11, 0, 1],
  ],
];

const formationLoads = [1.1, 1.2, 1.15, 0.93, 0.64, 0.87, 1.08];

/** The newcomer first walks alone, so that its trick can be seen, and then returns in company. */
const introduction = (role: Role): Run[] => [
  [role, 1, 0.5, 0, 0],
  ['small', 6, 4, 0.7, 'both'],
  ['plain', 3, 8.5, 1, 'both'],
  [role, 3, 11.5, 1.4, 'both'],
];

/**
 * The chickens that come with a boss. Most run ahead of it. Generals hold a boss up, so those behind it keep well back.
 */
const escort: Run[] = [
  ['small', 3, 0.3, 0.7, 'both'],
  ['plain', 2, 2.4, 0.8, 'both'],
  ['plain', 2, 14, 1, 'both'],
  ['helper', 1, 16, 0, 1],
];
const BOSS_SECOND = 4;

/** Every fifth stage has a mid boss, the last of a chapter a fallen general. */
function bossOf(stage: number): number | undefined {
  if (stage % stagesInChapter === 0) return 500 + (stage / stagesInChapter - 1) % 20;
  if (stage % 5 !== 0) return undefined;
  return midBosses[(stage / 5 - Math.floor(stage / stagesInChapter) - 1) % midBosses.length];
}

/** Whether a stage is for seasoned teams. Beginners have the first two chapters for themselves. */
const isLater = (stage: number) => stage > 2 * stagesInChapter;

/**
 * A stage with a box is harder than those around it, so that a team may lose there once and win after a round of
 * raising. That begins at stage 200 and grows slowly: a careless player has no strength to spare, and harder boxes held
 * him up for days. It fades by stage 1200, when no team has any.
 */
function keeperLoad(stage: number): number {
  if (!hasBox(stage)) return 1;
  const most = stage % stagesInChapter === 0 ? 1.1 : 1.4;
  return Math.max(1, Math.min(most, 0.8 + stage / 1000, 1.65 - stage / 1800));
}

export function flockOf(stage: number, chance: Chance): Flock {
  const known = debuts.filter(([from]) => from <= stage);
  const debut = known.find(([from]) => from === stage);
  const boss = bossOf(stage);
  const castAs = (role: Role): number => {
    if (debut?.[2] === role) return debut[1];
    const fitting = known.filter((entry) => entry[2] === role);
    return fitting.length > 0 ? chance.pick(fitting)[1] : castAs('plain');
  };

  const runs = boss ? escort : debut ? introduction(debut[2]) : formations[stage % formations.length];
  const crowd = Math.min(1.15, 0.85 + stage / 300, 0.12 * stage + 0.05);
  const mirrored = chance.int(0, 1);
  const chickens = runs.flatMap(([role, count, start, gap, lane]) => {
    const enemy = castAs(role);
    const many = Math.max(1, Math.round(count * crowd));
    return Array.from({ length: many }, (_, index) => ({
      // In a run of small chickens each is drawn by itself; any other run is all of one kind.
      enemy: role === 'small' ? castAs(role) : enemy,
      delay: start + gap * index * count / many,
      lane: ((lane === 'both' ? index : lane) + mirrored) % 2,
    }));
  });
  const arrivals = spaced(boss ? [...chickens, { enemy: boss, delay: BOSS_SECOND, lane: 0 }] : chickens);
  if (boss) {
    const trick = isLater(stage) ? (laterLoads[boss] ?? 1) * keeperLoad(stage) : bossLoads[boss] ?? 1;
    return { arrivals, load: (boss >= 500 ? 0.48 : 0.69) * trick };
  }
  return { arrivals, load: debut ? 1.03 : formationLoads[stage % formations.length] };
}
