/*
 * Sets up one scene with the looks of the item cells above, figures of generals, an enemy and the
 * lord below, and the award tips last. The cells and figures hang on one root, so their positions
 * share its origin.
 */
import { ItemCell } from '#kit';
import { type Gallery, show, startCore } from '#testing';
import '../dialogs/index.ts';
import { Tool } from '../Tool.ts';

/** One item of each kind that a cell draws in its own way. */
const kinds = [
  1,
  2,
  15,
  19,
  55,
  603,
  101,
  163,
  1002,
  2022,
  3006,
  4080,
  20005,
  109004,
  301208,
  402401,
  501101,
  502601,
];

export const gallery: Gallery = {
  'core-items-and-figures'() {
    const player = startCore();
    const root = show(<node />);
    kinds.forEach((type, index) => {
      // The counts grow from 1 to 5 ** 17, so short and abbreviated numbers both appear.
      const cell = root.addChild(<ItemCell item={[type, 5 ** index]} />);
      // Six columns, 120 apart: index 7 lands at x -180, y 550.
      cell.setPosition(120 * (index % 6) - 300, 680 - 130 * Math.floor(index / 6));
    });
    const figure = (x: number, y: number) => root.addChild(<puppet x={x} y={y} />);
    Tool.setWjSkin(figure(-240, -280), 109004);
    Tool.setWjSpain(figure(0, -280), 107);
    Tool.setMonsterSpain(figure(240, -280), 125);
    Tool.setLordSpain(figure(-240, -650));
    Tool.setLordSpain(figure(0, -650), 603, 302201);
    Tool.setLordSpain(figure(240, -650), 503, 301203, 501801);
    Tool.showAwardTips([[2, 30], [109, 1], [502601, 1]]);
    player.step(2);
  },
};
