import { GameMode, modeFeatures } from '#core/battleModes';
import { battle } from '#testing';
import { expect, test, vi } from 'vitest';

const level = { id: 1, lvArr1: [[1, 1, 9, 0]] };
/** One general of each nation, in the nations' order. */
const team = [21, 8, 14, 1];

/** What each general of the team gains in that mode, which the idle battle must take off again. */
function gainsIn(gameModel: number) {
  const fight = battle({ stage: 0, seats: { ...team } });
  const generals = team.map((id) => fight.general(id));
  const unused = vi.fn();
  modeFeatures.war = {
    level: () => level,
    nation: () => 2,
    attack: () => 5,
    killMonster: unused,
    combatVictory: unused,
    combatStart: unused,
    combatEnd: unused,
  };
  modeFeatures.campGate = { current: () => ({ type: 3, level: 1, conf: level }), ctgGameOver: unused };
  const stats = () => generals.map(({ _heroSxData }) => _heroSxData);
  const before = stats();
  fight.field.data({ gameModel, maptype: 1 }).startGameBy();
  const during = stats();
  fight.field.startGJGame();
  expect(stats()).toEqual(before);
  return generals.map(({ baseAttack }, at) => [
    Math.round(100 * (during[at].attack - before[at].attack) / baseAttack),
    during[at].CDreductionpro,
  ]);
}

test("the war favours the player's camp and 群雄", () => {
  // Nation 2 is the player's and 4 fights for all, so both get the war's 5 plus the fixed 10.
  expect(gainsIn(GameMode.war)).toEqual([[0, 0], [15, 0], [0, 0], [15, 0]]);
});

test('a camp gate favours its nation', () => {
  // The gate is of type 3, so only the third general gains.
  expect(gainsIn(GameMode.campGate)).toEqual([[0, 0], [0, 0], [10, 10], [0, 0]]);
});
