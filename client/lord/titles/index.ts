/** The lord's titles: their list, their sign over his head, and what the worn one gives him and his generals. */
import { G } from '#core/G';
import { refresh } from '#net/request';
import { titleLines, titleStats, titleTargets } from '#rules/lord/titles';
import { addBonusSource } from '#shared/generals/statBonuses';
import { lordWindow } from '#shared/lord/lordWindow';
import { titles } from './record.ts';
import { UI_chenghao } from './UI_chenghao.tsx';

const WARRIOR = 1;

/**
 * Undefined when no title is worn (id 0) or when the table lacks the id. Both bonus sources below
 * then add nothing.
 */
const wornTitle = () => titles.titleIng ? G.gc.title[titles.titleIng] : undefined;

lordWindow.doors.set('btn_chenhao', {
  icon: 'seal',
  // The record is fetched first, so that the list opens with fresh titles.
  open: (whileOpen) => refresh('Titles', {}, whileOpen(() => UI_chenghao.show())),
  red: () => titles.titleRed(),
  waits: true,
  events: ['titles_change'],
});

lordWindow.sources.add((base) => {
  const title = wornTitle();
  return title && { stats: titleStats(title, base) };
});

// Adds the worn title's lines to one general. Lines for all generals count for him in any case,
// those for warriors only if his job matches. Attack speed is a share of his own: an `aspd` of 2
// with an `aspdpro` of 10 adds 0.2.
addBonusSource((bonus, { job, aspd }) => {
  const title = wornTitle();
  for (const line of title ? titleLines(title) : []) {
    if (line.id !== titleTargets.generals && !(line.id === titleTargets.warriors && job === WARRIOR))
      continue;
    bonus.attackNum += line.atkpro;
    bonus.critNum += line.critpro;
    bonus.critdmg += line.critdmgpro;
    bonus.attackSpeed += aspd * line.aspdpro / 100;
    bonus._pj += line.penetratepro;
    bonus.increaseApro += line.harmbonus;
    bonus.increaseBpro += line.increaseBpro + line.harmbonus;
  }
});
