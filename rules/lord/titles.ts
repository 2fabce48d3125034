/** What the lord's titles ask and give. */
import { type LordSheet, statsOfPercents, sumOfStats } from './sheet.ts';

/** What these rules read of a row of `title`. */
interface TitleTerms {
  type: number;
  jdNum: number[];
  value_type: string;
  bonutype: string;
}

/** What a title is won for, by the column `type`. */
export const titleGoals = {
  kills: 1,
  stage: 2,
  named: 3,
  arenaGrade: 4,
  arenaWin: 5,
  mythical: 6,
  warFirst: 7,
  worldBossKill: 8,
  titles: 9,
  generals: 10,
  ladderFirst: 11,
  peerless: 12,
} as const;
export type TitleGoal = keyof typeof titleGoals;

export const titleTargets = { generals: '1', lord: '2', warriors: '3' } as const;

/** How long the title for a first place is held. */
export const CHAMPION_DAYS = 7;

const nothing = {
  atkpro: 0,
  hppro: 0,
  critpro: 0,
  critdmgpro: 0,
  aspdpro: 0,
  penetratepro: 0,
  armorpro: 0,
  harmbonus: 0,
  increaseBpro: 0,
};

/** What a title gives one of `titleTargets`, its `id`. `harmbonus` is damage to all, `increaseBpro` to bosses. */
export type TitleLine = typeof nothing & { id: string };

export function titleLines({ value_type, bonutype }: TitleTerms): TitleLine[] {
  const parts = bonutype.split('&');
  return value_type.split('&').map((id, index) => {
    const pairs = parts[index].split('|').map((pair) => pair.split(','));
    return { ...nothing, ...Object.fromEntries(pairs.map(([key, value]) => [key, Number(value)])), id };
  });
}

export const titleStats = (title: TitleTerms, base: LordSheet): LordSheet =>
  sumOfStats(
    titleLines(title).filter(({ id }) => id === titleTargets.lord)
      .map((line) => statsOfPercents(base, line, line.aspdpro)),
  );

/** The progress at which a title is won. A goal that names generals counts those who are owned. */
export const titleTarget = ({ type, jdNum }: TitleTerms): number =>
  type === titleGoals.named ? jdNum.length : jdNum[0];
