/** Pieces of the windows that many features share: shop awning, pass seals, podium and crowns. */
import { atlas, centred, type Drawing, type Recipe } from '#content/recipes';
import { blob, box, curve, form, join, oval, palette, patch, place, soft, star,
  stroke } from '../board/index.ts';
import { plateColours } from '../kit/frames.ts';
import { piece, sliced, variants } from '../kit/surfaces.ts';
import { keeper, type KeeperLook } from '../shop/keepers.ts';

const metals = { gold: '#ffc933', silver: '#cfd9e3', bronze: '#e39a5b' };

/** A stall's roof, in the colour of the keeper's plate. */
function awning(colour: string): Drawing {
  const stripe = (_: unknown, i: number) => {
    const x = 4 + i * 50;
    const cloth = `M${x} 2H${x + 50}V22C${x + 50} 48 ${x} 48 ${x} 22Z`;
    return form(cloth, i % 2 ? palette.white : colour, 3).paint;
  };
  return piece(608, 44, 2, ...Array.from({ length: 12 }, stripe));
}

/** The lit seals of a pass, by the colour of its plate: light enough for the number on them. */
const sealColours = {
  red: '#ffa182',
  rose: '#f9a0bd',
  plum: '#cfaef2',
  blue: '#9accf5',
  jade: '#98e0b6',
  amber: palette.gold,
};

const seal = (colour: string) => centred(form(soft(star(0, 0, 37, 32, 10), 6), colour, 3).paint, 78);

const step = (colour: string) => sliced(piece(100, 70, 0, form(box(2, 2, 96, 66, 12), colour).paint), 24);

const crown = (colour: string) =>
  centred(
    join(
      form(soft([[-19, 12], [-24, -11], [-10, -1], [0, -17], [10, -1], [24, -11], [19, 12]], 3), colour, 2.6),
      patch(oval(0, 4, 3.6), palette.red),
    ).paint,
    54,
    40,
  );

/** Three eggs in straw, for a shelf without goods. */
function nest(): Drawing {
  const egg = (x: number, y: number, lean: number) =>
    place(form(blob([[0, -27], [19, -4], [15, 19], [0, 25], [-15, 19], [-19, -4]]), '#fff4dc'), x, y, lean);
  const straw = [-44, -22, 0, 22, 44].map((x) =>
    stroke(curve([x - 14, 24], [x, 30], [x + 16, 22]), 4, '#a8692f')
  );
  return centred(
    join(
      egg(-24, -8, -14),
      egg(24, -8, 14),
      egg(0, -12, 0),
      form(soft([[-62, 6], [0, 14], [62, 6], [46, 40], [-46, 40]], 14), '#dda14e'),
      ...straw,
    ).paint,
    140,
    92,
  );
}

/** The chickens who sit on the places of a podium that no player holds. */
const occupants: Record<keyof typeof metals, KeeperLook> = {
  gold: { eyes: 'proud', beak: 'smile', gear: ['idolHelmet'], tail: palette.red },
  silver: { eyes: 'asleep', beak: 'shut', gear: ['nightCap'], feathers: '#dfe7f2', tail: palette.plum },
  bronze: { eyes: 'wink', beak: 'tongue', gear: ['bib'], feathers: '#ffd98a' },
};

const occupant = (look: KeeperLook): Drawing => ({
  ...keeper(look, 0.62),
  left: -86,
  top: -160,
  width: 172,
  height: 160,
});

export const recipes: Recipe[] = [
  atlas('UITextrue', 'activity', () => ({
    ...variants('awning', { ...plateColours, red: palette.red }, awning),
    ...variants('seal', sealColours, seal),
    nest: nest(),
    sealAhead: seal('#d9c09a'),
    ...variants('step', metals, step),
    ...variants('crown', metals, crown),
    ...variants('occupant', occupants, occupant),
  })),
];
