/** How large an enemy is drawn. Chickens are smaller than generals, bosses tower over both. */
import type { EnemyRow } from '#content/tables/enemies/types';
import type { PuppetData } from '#engine';
import { isBigBoss, isPlain } from './stats.ts';

export interface Build {
  /** What shots must reach and fingers may tap. The rules use it; it doesn't follow the drawing. */
  box: readonly [width: number, height: number];
  /** The height that the figure is brought to, as far as the scales allow. */
  height: number;
  scales: readonly [least: number, most: number];
  /** The same for figures that grow towards a health bar of fixed height. */
  scalesToBar: readonly [least: number, most: number];
  /** The scale of the enemy's marks. A boss outgrows them, so that its face stays clear of ice and flames. */
  marks: number;
  barWidth: number;
}

const builds = {
  plain: {
    box: [70, 100],
    height: 0,
    scales: [0.75, 0.86],
    scalesToBar: [0.75, 0.95],
    marks: 0.78,
    barWidth: 42,
  },
  midBoss: {
    box: [100, 140],
    height: 200,
    scales: [1.5, 2.3],
    scalesToBar: [1.1, 2.2],
    marks: 1.3,
    barWidth: 132,
  },
  bigBoss: {
    box: [100, 160],
    height: 230,
    scales: [1.5, 1.8],
    scalesToBar: [1.5, 1.8],
    marks: 1.3,
    barWidth: 156,
  },
} satisfies Record<string, Build>;

const SUMMONED_BONES = 499;

export const isCommon = ({ id }: EnemyRow) => isPlain(id) || id === SUMMONED_BONES;

export const buildOf = (row: EnemyRow): Build =>
  builds[isCommon(row) ? 'plain' : isBigBoss(row.id) ? 'bigBoss' : 'midBoss'];

/** By figure: the health bar's height on a plain chicken and on a mid boss. Others have it just above the head. */
const tall = [145, 195];
const barHeights: Record<number, number[] | undefined> = {
  2005: tall,
  2006: tall,
  2007: tall,
  2008: [110, 150],
  2011: tall,
  2013: tall,
};

export const fixedBarHeightOf = (row: EnemyRow) => barHeights[row.skin]?.[isCommon(row) ? 0 : 1];

/** The top of trunk, head and hat at scale 1. The figure's bounds would also count a raised spear or a flag. */
export function headHeightOf({ skins, scale }: PuppetData): number {
  const [{ joints, pieces }] = Object.values(skins);
  const head = joints.findIndex(({ name }) => name === 'head');
  const carriers = joints.filter(({ name, parent, hidden }) =>
    !hidden && (name === 'body' || name === 'head' || parent === head)
  );
  const lift = -(carriers.find(({ name }) => name === 'body')?.shift?.[1] ?? 0);
  const tops = pieces.filter(({ joint }) => carriers.some(({ name }) => name === joint))
    .map(({ y, frame }) => frame.height / 2 - y);
  return (Math.max(0, ...tops) + lift) * scale;
}
