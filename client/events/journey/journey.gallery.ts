import { itemType, secondsADay } from '#server/core/index';
import { type Gallery, type Game, startGame, tapEntry } from '#testing';

const open = (game: Game) => tapEntry(game, 'btn_journey').wait(0.5);
const midweek = (points = 260) =>
  startGame({ account: 'stage150', prepare: (context) => context.grant([[itemType.yjPoint, points]]) });

export const gallery: Gallery = {
  'journey-first-day': () => open(startGame({ account: 'stage30' })),
  'journey-theme': () => open(midweek()).tap('btn_day4').tap('btn_theme').wait(1),
  'journey-last-packs': () => {
    const game = midweek(1085);
    game.server.moveClock(3 * secondsADay);
    open(game.reload()).tap('btn_day7').tap('btn_packs').wait(1.5);
  },
};
