/** The plates around the field: they carry the buttons of the main screen and of a battle. */
import { box, mix, oval, palette } from '../board/index.ts';
import { fill, flat, inner, line, outlined, piece, shadow, sliced } from './surfaces.ts';

/** Under the icon of a side button. */
const sidePlate = () =>
  piece(
    76,
    76,
    12,
    shadow(oval(39, 39, 39)),
    flat(oval(38, 38, 38), palette.gold, 3.4),
    flat(oval(38, 38, 32.5), '#a3382f', 2.4),
    fill(oval(44, 31, 22, 19), '#d9584a', 0.7),
  );

/** Under the icon of one of the lord's skills. */
const drum = (colour = '#f9ae2f') =>
  piece(
    84,
    84,
    12,
    shadow(oval(43, 43, 43), 0.34),
    flat(oval(42, 46, 41), mix(colour, '#5a1a30', 0.5), 4),
    flat(oval(42, 42, 41), palette.gold),
    flat(oval(42, 42, 35), mix(colour, '#5a1a30', 0.16), 2.6),
  );

const woodPlate = () =>
  piece(
    70,
    60,
    12,
    shadow(box(0, 0, 70, 60, 14)),
    outlined(box(0, 0, 70, 60, 14), palette.wood, 4),
    line(inner(70, 60, 6, 10), 2, '#b9744a'),
  );

const INLAY = '#a8353c';

/** A curled cloud in the lacquer, whose tail points that way. It is seen where there are no buttons. */
function inlay(x: number, y: number, way: -1 | 1, scale: number): string {
  const at = (across: number, down: number) => `${x + way * scale * across} ${y + scale * down}`;
  const curl =
    `M${at(0, 4)}C${at(-8, 4)} ${at(-8, -10)} ${at(3, -10)}C${at(17, -10)} ${at(17, 14)} ${at(-1, 14)}`
    + `C${at(-24, 14)} ${at(-24, -24)} ${at(4, -24)}C${at(30, -24)} ${at(26, 14)} ${at(52, 14)}L${
      at(118, 14)
    }`;
  const puff = `M${at(34, -6)}C${at(40, -20)} ${at(62, -18)} ${at(62, -4)}L${at(100, -4)}`;
  return line(curl, 4, INLAY) + line(puff, 4, INLAY);
}

/** The lacquered console along the lower edge of the view. Its middle rises under the lord's dais. */
function mainConsole() {
  const edge = (y: number) =>
    `M-20 ${y + 16}H212C246 ${y + 16} 250 ${y} 284 ${y}H456C490 ${y} 494 ${y + 16} 528 ${y + 16}H760`;
  const below = (y: number) => `${edge(y)}V170H-20Z`;
  const cloud = (x: number) => line(`M${x - 30} 152a16 14 0 0 1 22 -10a18 16 0 0 1 38 10`, 3, INLAY);
  return piece(
    740,
    148,
    10,
    fill(below(-7), '#2b0f26', 0.3),
    flat(below(2), '#c8452f', 4),
    fill(below(14), '#86222f'),
    line(edge(10), 4, palette.gold),
    ...[40, 205, 370, 535, 700].map(cloud),
    ...[inlay(64, 80, 1, 1.2), inlay(676, 80, -1, 1.2), inlay(222, 112, 1, 0.62), inlay(518, 112, -1, 0.62)],
  );
}

/** Under the icon and the word of a button on the console. */
const consoleButton = (colour: string) =>
  sliced(
    piece(
      70,
      80,
      6,
      flat(box(0, 8, 70, 72, 16), mix(colour, '#3a1030', 0.5), 3.4),
      flat(box(0, 0, 70, 72, 16), colour, 3.4),
      fill(box(7, 6, 56, 18, 9), '#ffffff', 0.28),
      line(box(4, 4, 62, 64, 13), 2, mix(colour, '#fff6df', 0.55)),
    ),
    28,
  );

export const hud = () => ({
  sidePlate: sidePlate(),
  drum: drum(),
  /** White, to be tinted and filled as a ring. */
  disc: piece(84, 84, 0, fill(oval(42, 42, 41.5), '#ffffff')),
  woodPlate: sliced(woodPlate(), 24),
  console: mainConsole(),
  console_jade: consoleButton('#3f9f7c'),
  console_amber: consoleButton(palette.amber),
});
