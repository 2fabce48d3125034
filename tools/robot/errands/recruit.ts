/*
 * Draws cards, buying tokens with jade beforehand if enough has piled up. A run makes the draws of
 * ten first and the single ones after them. Each draw goes through the same watcher, which taps
 * the reveals away, passes the generals to the robot's memory and notes the newcomers. A second
 * errand shares this run but is due only for certain tasks.
 */
import { type Errand, isFree } from '../errand.ts';
import type { Robot } from '../Robot.ts';
import { partOf } from '../sight.ts';
import { qualityNames, qualityOfCard } from '../field.ts';
import { DEAREST, FIRST_COSTUME_STAGE } from './shop/costumes.ts';
import { claimContest, readStars } from './generals/hall.ts';

/** Jade is left alone until it buys a few tokens at once. */
const JADE_WORTH_SPENDING = 720;

/**
 * From 200 wins on the threshold is 3300 instead of 720, so 1000 jade counts at 150 wins but not
 * at 250.
 */
function hasJade(robot: Robot): boolean {
  const savesForCostumes = robot.diary.count('won') >= FIRST_COSTUME_STAGE;
  return robot.number('zsNode') >= (savesForCostumes ? DEAREST : JADE_WORTH_SPENDING);
}

function buyTokens(robot: Robot): void {
  robot.open('btn_adzm');
  const count = Math.floor(robot.number('UIBuyAlert/held') / robot.number('UIBuyAlert/price'));
  // Starts at 1, so one tap fewer than the count is made: 750 held at a price of 250 gives 3
  // tokens and two taps.
  for (let chosen = 1; chosen < count; chosen++) robot.tap('UIBuyAlert/btn_add');
  robot.tap('UIBuyAlert/btn_true').accept().diary.note('chore', `bought ${count} tokens`);
}

function watchCards(robot: Robot): void {
  // Either a single reveal or the summary may come next. The cards are read only when no reveal is
  // left in front of the summary.
  while (robot.waitFor('getNCard/hbg', 'getCard/btn_ten').find('getNCard'))
    robot.wait(1.5).tap('getNCard/hbg');
  const newcomers = robot.wait(1.5).findAll('getCard/card').flatMap((card) => {
    const [name] = robot.player.texts(card);
    const quality = qualityOfCard(card);
    const isNew = partOf(card, 'new');
    // A card that is neither marked as new nor known by name is not remembered.
    if (isNew || robot.drawn.has(name)) robot.remember(name, quality);
    return isNew ? qualityNames[quality] + name : [];
  });
  if (newcomers.length) robot.diary.note('news', `drew ${newcomers.join(' ')}`);
  robot.tap('getCard/hbg');
}

export const recruit: Errand = {
  rest: 3,
  stirredBy: ['lost'],
  isDue: (robot) => isFree(robot) && (robot.find('btn_zm/red') || hasJade(robot)),
  run(robot) {
    const buys = hasJade(robot);
    robot.visit('btn_zm');
    claimContest(robot);
    if (buys) buyTokens(robot);
    const tens = robot.tapAll(() => robot.find('tenRed') && 'UIzhaomu/btn_ten', () => watchCards(robot));
    const ones = robot.tapAll(() => robot.find('oneRed') && 'UIzhaomu/btn_once', () => watchCards(robot));
    readStars(robot);
    robot.tap('layerNode/btn_back').diary.note('chore', `drew ${10 * tens + ones} cards`);
  },
};

/** Recruits only while the task board asks for it. */
export const recruitForTask: Errand = {
  ...recruit,
  isDue(robot) {
    const task = robot.find('xsTask/content');
    // The task must speak of recruiting (招募) or owning (拥有), and the usual conditions of recruit
    // must hold as well.
    return task && /招募|拥有/.test(robot.read(task)) && recruit.isDue(robot);
  },
};
