/*
 * Lists ready-made scenes of the lord's window, each a function that starts a new game when
 * called. `openLord` starts the game with its options, opens the window and waits a second; some
 * scenes then drag or tap further.
 */
import { type Gallery, type GameOptions, startGame, tapEntry } from '#testing';

function openLord(options?: GameOptions) {
  return tapEntry(startGame(options), 'btn_zg').wait(1);
}

const youngLord: GameOptions = { prepare: (context) => context.grant([[6, 1800]]) };

const greatestLord: GameOptions = {
  account: 'stage8600',
  // Changes the prepared account's own lord object in place, so fields not named here keep their
  // prepared values.
  prepare({ account, account: { lord } }) {
    account.name = '天下第一无敌的打鸡大将军';
    Object.assign(lord, {
      level: 3000,
      talent: 2999,
      skinID: 603,
      relicId: 0,
      equipHorse: 0,
      szSkill: [5, 0, 7],
    });
    Object.assign(lord.skillLevels, { 1: 400, 2: 399, 3: 400, 6: 399, 7: 333, 8: 120 });
  },
};

export const gallery: Gallery = {
  'lord-young': () => openLord(youngLord),
  'lord-mounted': () => openLord({ account: 'stage300' }),
  'lord-greatest': () => openLord(greatestLord),
  'lord-last-skills': () => openLord(greatestLord).drag({ x: 300, y: 200 }, { x: 300, y: 1100 }, 2).wait(2),
  'lord-all-attributes': () => openLord(greatestLord).tap('btn_sxAll'),
  'lord-reset': () => openLord({ account: 'stage300' }).tap('btn_jndcz'),
};
