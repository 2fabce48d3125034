/** What the generals' hits cost a chicken without armour, in percent of their attack, with the draws fixed. */
import { chance } from '#engine';
import { type Drill, drill } from '#testing/drill';
import { afterEach, expect, test, vi } from 'vitest';
import { wjSkillStr } from '#content/tables/generals/texts';

// The spies replace methods of the shared `chance` object, so without this one test's fixed draws
// would leak into the next.
afterEach(() => vi.restoreAllMocks());

interface Draws {
  /** Every roll for a special blow succeeds; else none does. */
  lucky?: boolean;
  /**
   * Answers every percentage roll alike, however small or large the chance asked for.
   */
  critical?: boolean;
}

const ATTACK = 1000;

/**
 * Lucky draws give the least number of their range, unlucky ones the most, because the rolls
 * succeed on low numbers. The spies are set only after the drill is built, so draws made while
 * building it are not fixed.
 */
function fixedDrill(id: number, rank: number, { lucky = false, critical = false }: Draws): Drill {
  const d = drill(id, { rank });
  vi.spyOn(chance, 'int').mockImplementation((least, most) => lucky ? least : most);
  vi.spyOn(chance, 'percent').mockReturnValue(critical);
  // Overrides whatever the rank gave, so a loss of 10 health is one percent at every rank. A
  // critical hit of 200 doubles the blow: 吕布's 130 becomes 260.
  Object.assign(d.general._heroSxData, { attack: ATTACK, critdmg: 200 });
  return d;
}

/** The first losses of health; what falls into one step counts as one. */
function lossesOf(d: Drill, count: number): number[] {
  // `before` is read anew for each loss, so every entry is a difference and not a running total:
  // damage going from 990 to 2070 gives 108.
  return Array.from({ length: count }, () => {
    const before = d.damage;
    d.battle.until(() => d.damage > before, 10);
    return Math.round((d.damage - before) / ATTACK * 100);
  });
}

// dprint-ignore
test.each<[rule: string, id: number, rank: number, draws: Draws, losses: number[]]>([
  ['张飞 hits evenly at first', 6, 0, {}, [90, 90, 90]],
  ['张飞 hits 10 % harder each time from rank 1', 6, 1, {}, [99, 108, 117]],
  ["典韦's cuts bleed, in up to three layers of 20 %", 25, 0, {}, [100, 100, 60]],
  ["孟获's plain blows brand nobody", 35, 1, {}, [170, 170]],
  ['孟获 adds 15 % as he shakes again whom he has shaken, beside the 15 % that they take from all', 35, 1, { lucky: true }, [170, 225]],
  ["华雄's burst strikes his target twice", 62, 0, { lucky: true }, [240]],
  ["华雄's burst takes health worth up to twice his attack from rank 1", 62, 1, { lucky: true }, [440]],
  ["高顺's shield is his third attack, and warms him up", 63, 0, {}, [135, 135, 162, 162]],
  ["高顺's shield adds his attack from rank 1", 63, 1, {}, [135, 135, 262]],
  ["刘禅's usual note", 58, 1, {}, [190]],
  ["刘禅's false note deals true damage in place of the hit", 58, 0, { lucky: true }, [150]],
  ["刘禅's false note comes on top of a harder hit from rank 1", 58, 1, { lucky: true }, [497]],
  ['吕布 gains nothing from a plain hit', 7, 1, {}, [130, 130]],
  ['吕布 doubles his attack after a critical hit', 7, 1, { critical: true }, [260, 520]],
  ['马超 gains nothing from a plain hit', 37, 1, {}, [102, 102, 102]],
  ["马超's wave strikes twice, and the next is 20 % stronger after a critical hit", 37, 1, { critical: true }, [204, 204, 238]],
  ["周瑜's fireball is worth his attack", 13, 0, {}, [100]],
])('%s', (_, id, rank, draws, losses) => {
  // The expected list also sets how many losses are awaited. 张飞's 99, 108, 117 grow by 9 each
  // time, a tenth of his first 90, so the gains add up and don't compound.
  expect(lossesOf(fixedDrill(id, rank, draws), losses.length)).toEqual(losses);
});

test.each(
  [
    ['甘宁', 32, 3, 'order3'],
    ['甘宁', 32, 4, 'order3'],
    ['吕布', 7, 3, 'order3'],
    ['吕布', 7, 7, 'order7'],
  ] as const,
)("%s's page (%i) tells what his big skill deals at rank %i", (_, id, rank, order) => {
  const d = fixedDrill(id, rank, {}).untilBigSkill();
  let before = 0;
  let after = 0;
  // Each step shifts the old total into `before`, so when the big skill first hits, the difference
  // holds that step's damage alone and leaves out the plain blows before it.
  d.battle.until(() => {
    [before, after] = [after, d.damage];
    return d.hitsOf(id).length > 0;
  });
  // A step that costs 2500 must be found in the text as "250%". Nothing is rounded here, so a
  // fractional percentage would have to be written out in the text too.
  expect(wjSkillStr.find((row) => row.id === id)?.[order]).toContain(`${(after - before) / ATTACK * 100}%`);
});

test('a shot that follows its target flies as much faster as the battle runs', () => {
  // Measures how far one shot moves in a single step, first at speed 1, then at speed 2.
  const strides = [1, 2].map((speed) => {
    const { battle } = drill(7, { speed });
    const shots = () => battle.field.gameNode.children.filter(({ name }) => name === 'bullet');
    // The extra step lets the new shot get under way before its stride is measured.
    battle.until(() => shots().length > 0).player.step();
    const [shot] = shots();
    const from = shot.position;
    battle.player.step();
    return Math.hypot(shot.x - from.x, shot.y - from.y);
  });
  // Strides are square roots of floating-point sums, so their ratio is compared with a small
  // tolerance.
  expect(strides[1] / strides[0]).toBeCloseTo(2);
});
