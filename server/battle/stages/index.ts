/** A main stage comes from its number, and gives way to a beginner who keeps losing. There is no last. */
import { FIRST_WEAPON } from '#rules/lord/weapons';
import { unlocks } from '#rules/unlocks';
import { materialsOf } from '#content/tables/modes/floors';
import type { GkConfigData } from '#protocol/messages/battle/stages';
import { Chance } from '#rules/chance';
import { itemType } from '#rules/items';
import { chapterOf, hasBox, stagesInChapter } from '#rules/stages';
import { type Flock, flockOf } from './flocks.ts';
import { levelsOf } from './strength.ts';

type Entry = [enemy: number, level: number, delay: number, lane: number];

interface Layout {
  maptype: number;
  wave: Entry[];
}

const run = (enemy: number, count: number, start: number, gap: number): Entry[] =>
  Array.from({ length: count }, (_, index) => [enemy, 1, start + gap * index, index % 2]);

/** The first three stages. The tutorial plays in them, and relies on their terrains and crowds. */
const openers: Layout[] = [
  // One axe against single chicks; the last one wears a bucket and shrugs off the first blow.
  { maptype: 1, wave: [...run(1, 4, 1, 1.5), [2, 1, 7.5, 0]] },
  // A swarm for the lord's arrows, and a drunkard who staggers in when all seems over.
  { maptype: 1, wave: [...run(1, 8, 1, 0.2), ...run(1, 3, 6, 1), [3, 1, 10, 1]] },
  // The way turns to the other side, and a chicken with a club takes no way at all.
  { maptype: 3, wave: [...run(1, 5, 1, 0.9), [12, 1, 5.6, 0], ...run(2, 4, 7, 1.1)] },
];

/**
 * The terrains of the later stages, on which long ways and short ones take turns. There are eleven, so that each meets
 * every formation and every boss.
 */
const terrains = [1, 5, 8, 2, 10, 3, 6, 12, 11, 7, 9];

/** A flock as the entries of a wave, as strong as that stage. */
export function waveOf(stage: number, flock: Flock): Entry[] {
  const levels = levelsOf(stage, flock);
  return flock.arrivals.map((
    { enemy, delay, lane },
    index,
  ) => [enemy, levels[index], Math.round(delay * 20) / 20, lane]);
}

/** The starts that a stage takes before it gives way. */
const PATIENCE = 3;

/**
 * What is left of a flock's health after so many starts. It wanes for beginners, and ever less the further they get:
 * from stage 100 on everybody meets the same flock.
 */
const mercy = (stage: number, starts: number): number =>
  Math.min(1, Math.max((stage / 100) ** 2, 0.7 ** Math.max(0, starts - PATIENCE)));

function layoutOf(stage: number, starts: number): Layout {
  const { arrivals, load } = flockOf(stage, new Chance(stage));
  return {
    maptype: terrains[stage % terrains.length],
    wave: waveOf(stage, { arrivals, load: load * mercy(stage, starts) }),
  };
}

const { coin, yxCoin, jjCoin, expNum, zmCoin } = itemType;
const MYTHIC_CARD = 28;

/**
 * From this stage on a box holds a mythic card: recruiting alone leaves the best generals far below the others' ranks.
 */
const FIRST_MYTHIC_BOX = 200;

/**
 * The recruiting tokens of a stage. Beyond level 100 a general needs his own spare cards, so from then on a box holds
 * half a ten draw.
 */
const tokensOf = (stage: number) => hasBox(stage) && stage >= 2 * stagesInChapter ? 5 : 1;

/**
 * The gold of a stage. The tower, mails and caverns pay for the middle of the journey; later the stages must pay for
 * the levels alone.
 */
const coinsOf = (stage: number) =>
  200 + 100 * Math.min(stage, 2 * stagesInChapter) + Math.round(Math.min(stage, 2000) ** 2 / 9);

export function rewardOf(stage: number): [item: number, count: number][] {
  const reward: [number, number][] = [
    [coin, coinsOf(stage)],
    // The lord's experience, which is about half of one of his levels.
    [expNum, 60 + 5 * stage + Math.round(Math.min(stage, 6000) ** 2 / 160)],
  ];
  if (stage % 5 === 0) reward.push([jjCoin, 100 + 2 * stage]);
  if (hasBox(stage)) reward.push([yxCoin, stage % stagesInChapter === 0 ? 100 : 30]);
  if (stage === 1 || stage % 5 === 0) reward.push([zmCoin, tokensOf(stage)]);
  if (hasBox(stage) && stage >= FIRST_MYTHIC_BOX) reward.push([MYTHIC_CARD, 1]);
  if (stage === unlocks.weapons.gkNum) reward.push([FIRST_WEAPON, 1]);
  return [...reward, ...materialsOf(stage)];
}

/** A stage as a player meets it who has started so many times of late. */
export function stageConfig(stage: number, starts = 0): GkConfigData {
  const { maptype, wave } = openers[stage - 1] ?? layoutOf(stage, starts);
  return {
    id: stage,
    chapter: chapterOf(stage),
    maptype,
    roadhp: 10,
    lvArr1: wave.map((value) => ({ value })),
    reward: rewardOf(stage).map((value) => ({ value })),
  };
}
