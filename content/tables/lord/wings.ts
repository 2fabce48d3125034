/*
 * Expands one short table of wings into a codex, with a row for each wing, and a list with a row
 * for each wing and level. Makers such as `life` and `speed` write an attribute as a first value
 * and a gain. `wingLev` walks the codex, takes the stats at the same index of `entries` and adds
 * experience and gold. Ids and skins come from that index too, so new wings belong at the end.
 */
import { type AwardPair, itemType } from '#rules/items';
import { LAST_WING_LEVEL } from '#rules/lord/wings';
import { type Growth, numbered } from '../rows.ts';
import { attributeText } from './attributes.ts';

export interface WingRow {
  id: number;
  name: string;
  quality: number;
  skin: string;
}

/** An attribute at the first level, and what each further level adds. */
type Stat = [attribute: number, ...Growth];

/**
 * Values are in hundredths of a percent: `life(30, 2)` gives [16, 3000, 200], which makes 3000 +
 * 200 * 10 = 5000 at level 11.
 */
const percent = (attribute: number, perLevel: number) => (first: number, gain = perLevel): Stat => [
  attribute,
  100 * first,
  Math.round(100 * gain),
];
const life = percent(16, 0.2);
const attack = percent(17, 0.2);
const armour = percent(18, 0.2);
const crit = percent(4, 0.1);
const critDamage = percent(5, 0.5);
const pierce = percent(6, 0.5);
const hit = percent(10, 0.1);
const dodge = percent(11, 0.1);
const drain = percent(8, 0.1);
/**
 * Plain points, not hundredths: `speed(30)` is 30 at level 1 and 39 at level 10.
 */
const speed = (first: number): Stat => [7, first, 1];

/** What all wings of a quality give. */
const finest = [life(30, 2), attack(30, 1)];
const fine = [life(20, 1), attack(20, 0.5)];
const fair = [life(15, 0.6), attack(15, 0.3)];

const entries: [name: string, quality: number, stats: Stat[]][] = [
  ['五色神翼', 5, [...finest, pierce(20), speed(30), hit(10)]],
  ['大鹏金翅', 5, [...finest, crit(10), speed(30), critDamage(20)]],
  ['凤凰火羽', 5, [...finest, pierce(20), speed(30), dodge(10)]],
  ['混天绫', 4, [...fine, pierce(15, 0.4), speed(20)]],
  ['巨鲲翅', 4, [...fine, dodge(8), speed(20)]],
  ['青鸾之羽', 4, [...fine, hit(8), speed(20)]],
  ['金丝蝉翼', 3, [...fair, speed(15)]],
  ['蝶舞彩翼', 3, [...fair, hit(5)]],
  ['金乌翅', 3, [...fair, dodge(5)]],
  ['鬼工飞翼', 2, [attack(10), speed(10)]],
  ['纯白羽翼', 2, [life(10), armour(10)]],
  ['竹骨纸鸢', 2, [life(10), speed(10)]],
  ['夜蝠之翼', 3, [...fair, drain(3)]],
  ['应龙之翼', 5, [...finest, crit(10), speed(30), drain(6)]],
];

export const wingCodex = entries.map(([name, quality], index): WingRow => ({
  id: 401101 + 100 * index,
  name,
  quality,
  skin: `t${index + 1}`,
}));

export interface WingLevelRow {
  id: number;
  wingId: number;
  name: string;
  quality: number;
  lev: number;
  nextId: number;
  upExp: number;
  /** What the wing gives when another devours it. */
  transferExp: number;
  statsGroup: [attribute: number, value: number][];
  expend: AwardPair;
  des: string[];
}

/** The gold from a level to the next. */
function goldFrom(level: number): number {
  if (level <= 5) return 10_000 * level;
  if (level <= 10) return 100_000 * (level - 5);
  // Both formulas give 8,000,000 at level 18, so the price climbs without a jump; level 19 costs
  // 10,000,000.
  return level <= 18 ? 1_000_000 * (level - 10) : 2_000_000 * (level - 14);
}

export const wingLev = wingCodex.flatMap(({ id: wingId, name, quality }, index) => {
  const first = 100 * quality;
  // The slope doubles after level 8, where both branches agree: quality 5 needs 4000 at level 8
  // and 5000 at level 9.
  const experienceFrom = (level: number) => first * (level <= 8 ? level : 2 * (level - 4));
  return numbered(LAST_WING_LEVEL, (lev): WingLevelRow => {
    // Ids run on from wing to wing. The last level needs `nextId` 0, since `id + 1` would be the
    // next wing's first level.
    const id = LAST_WING_LEVEL * index + lev;
    const isLast = lev === LAST_WING_LEVEL;
    const statsGroup = entries[index][2].map(([attribute, base, gain]): [number, number] => [
      attribute,
      base + gain * (lev - 1),
    ]);
    // `transferExp` sums the experience of the levels already passed. Level 1 has passed none and
    // falls back to `first`, so quality 5 gives 500 at levels 1 and 2, then 1500 at level 3.
    return {
      id,
      wingId,
      name,
      quality,
      lev,
      nextId: isLast ? 0 : id + 1,
      upExp: isLast ? 0 : experienceFrom(lev),
      transferExp: numbered(lev - 1, experienceFrom).reduce((sum, step) => sum + step, 0) || first,
      statsGroup,
      expend: [itemType.coin, isLast ? 0 : goldFrom(lev)],
      des: statsGroup.map((stat) => attributeText(...stat)),
    };
  });
});

export const wingDocument = { wingCodex, wingLev };
