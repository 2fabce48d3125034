/*
 * Builds scenes of the manor, the ranch and the ranch's panels by starting a game and tapping
 * through it as a player would. `manor` enters from the main screen, `visit` goes on to the ranch,
 * and the entries of `gallery` tap further from there. What a scene needs beforehand, such as
 * ropes or a certain field, is set through `prepare`.
 */
import { centreOf, touch } from '#engine';
import type { Context } from '#server/core/index';
import { type Gallery, type Game, startGame, tapEntry, throwAtHorse } from '#testing';
import { Film } from '#testing/shapes';

const manor = (account: 'stage300' | 'stage8600', prepare?: (context: Context) => void) =>
  tapEntry(startGame({ account, prepare }), 'btn_manor').wait(1);

const visit = (prepare?: (context: Context) => void) =>
  manor('stage300', prepare).tap('btn_studfarm').wait(0.6);

function atTheTop(context: Context): void {
  Object.assign(context.account.ranch, { level: 30, experience: 188_888 });
  context.grant([[20, 9999], [21, 9999], [22, 9999], [23, 99_999], [24, 99_999], [25, 150]]);
}

const horse = (game: Game) => centreOf(game.findAll('horse')[4].getWorldBox());

function caught(): Game {
  // Two horses on the field make the counter read `1/2` once the first, with 20 health, is caught.
  const game = visit(({ account }) =>
    account.ranch.field = [{ id: 501201, num: 20 }, { id: 501801, num: 180 }]
  );
  return throwAtHorse(game.tap('cao'), 0).until(() => game.sees('1/2'));
}

export const gallery: Gallery = {
  'manor': () => manor('stage300'),
  'manor-late': () => manor('stage8600'),
  'ranch': () => visit(),
  'ranch-aiming': () => {
    const game = visit(atTheTop).tap('jin');
    // The finger is not lifted, so the scene shows the aim still being held.
    touch.down(horse(game));
    game.step(2);
  },
  'ranch-throw': () => {
    const game = throwAtHorse(visit().tap('pi'), 4);
    return new Film(4, () => game.wait(0.05));
  },
  'ranch-haul': () => caught().wait(1.6),
  'ranch-rules': () => visit().tap('houseScens/btn_wh'),
  'ranch-shop': () => visit(atTheTop).tap('btn_houseShop').wait(1),
  'ranch-shop-ropes': () => visit().tap('btn_houseShop').wait(1).tap('btn_sheng'),
  'ranch-pack': () => visit().tap('btn_lb').wait(1),
  'ranch-tasks': () =>
    caught().wait(1.6).tap('UIobtained/btn_true').wait(3).tap('houseScens/btn_task').wait(1),
};
