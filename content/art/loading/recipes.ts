/** What the loading scene shows. */
import { centred, type Drawing, picture, puppet, type Recipe } from '#content/recipes';
import { box, drawn, form, oval, palette, patch, stroke, text } from '../board/index.ts';
import { amberButton } from '../kit/controls.ts';
import { crowd } from './crowd.ts';
import { logo, title } from './title.ts';

function startButton(): Drawing {
  const key = amberButton(300, 110);
  // The spread keeps the button's size and borders. The words are appended to the svg because what
  // comes later is painted on top.
  return { ...key, svg: key.svg + text('开始游戏', 150, 50, 46, { fill: '#fff6df', outline: '#8a4318' }) };
}

function plate(width: number, height: number, colour: string, edge: string, opacity = 1): Drawing {
  // Set in by 2 because the 3.4 wide line spills 1.7 outwards and would be cut off at the edge.
  const outline = box(2, 2, width - 4, height - 4, 20);
  const layers = [
    patch(outline, colour, opacity),
    stroke(outline, 3.4),
    stroke(box(9, 9, width - 18, height - 18, 14), 2, edge),
  ];
  // The slice of 26 must hold the round corners, or stretching bends them: the outer one ends at 2
  // + 20 = 22, the inner at 9 + 14 = 23.
  return { svg: layers.map(({ paint }) => paint).join(''), width, height, slice: [26, 26, 26, 26] };
}

const lamp = (colour: string) => centred(drawn(form(oval(0, 0, 8), colour, 1)), 28);

/**
 * Each key becomes the last part of a resource path, so renaming one moves its picture.
 */
const pictures: Record<string, () => Drawing> = {
  bg: () => ({ svg: crowd(), width: 740, height: 1600, density: 1.3 }),
  zi: title,
  OPPO_zi: title,
  btn_start: startButton,
  txtBg: () => plate(560, 86, '#3a1f4f', '#c9a15a', 0.92),
  bg_server1: () => plate(420, 90, '#fff6df', '#e0bd84'),
  bg_server2: () => plate(420, 90, '#ffe3a0', palette.amber),
  server_state0: () => lamp(palette.jade),
  server_state1: () => lamp(palette.red),
  server_state2: () => lamp('#b3a79c'),
};

export const recipes: Recipe[] = [
  ...Object.entries(pictures).map(([name, draw]) => picture('resources', `image/loading/${name}`, draw)),
  puppet('resources', 'skeleton_data/loading', logo),
];
