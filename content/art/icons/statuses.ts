/** States of a fighter, for 40 pixels: one thing on a square chip; red arrows hurt the one who wears it. */
import { type Art, box, form, join, mix } from '../board/index.ts';
import { type MotifName, raised } from './motifs/index.ts';
import { gleam } from './pieces.ts';
import { type SkillTone, skillTones } from './skills/medallion.ts';

/**
 * Tells which arrow to add; the colours belong to the arrows below, not to the state.
 */
type Mark = 'up' | 'down';
/**
 * Only tone, sign and colour are required. A missing turn means 0, a missing size 68, and without
 * a mark the sign has the chip to itself.
 */
interface Status {
  tone: SkillTone;
  sign: MotifName;
  colour: string;
  mark?: Mark;
  turn?: number;
  size?: number;
}

/**
 * With satisfies each entry is checked as a Status while the keys keep their exact names, which
 * StatusName needs.
 */
const statusList = {
  stunned: { tone: 'curse', sign: 'swirl', colour: '#ffe27a' },
  frozen: { tone: 'ice', sign: 'block', colour: '#d9f4ff' },
  slowed: { tone: 'quake', sign: 'snail', colour: '#ffd9a0' },
  hasted: { tone: 'wind', sign: 'wing', colour: '#fff6e2', mark: 'up' },
  attackUp: { tone: 'strike', sign: 'sword', colour: '#ffe9c9', mark: 'up', turn: 30 },
  attackDown: { tone: 'guard', sign: 'sword', colour: '#b9c9e6', mark: 'down', turn: 150 },
  armourBroken: { tone: 'shadow', sign: 'broken', colour: '#ffb08a', mark: 'down' },
} satisfies Record<string, Status>;
export type StatusName = keyof typeof statusList;

/**
 * The Record type demands a drawing for every Mark, so a new one cannot be forgotten here.
 */
const marks: Record<Mark, () => Art> = {
  up: () => raised('up', '#7be06a', { x: 25, y: 21, size: 50 }),
  down: () => raised('down', '#ff5a4a', { x: 25, y: 21, size: 50 }),
};

export function status(name: StatusName): Art {
  // The annotation widens the entry to Status. Without it the optional fields could not be read,
  // since some entries lack them.
  const { tone, sign, colour, mark, turn = 0, size = 68 }: Status = statusList[name];
  // With a mark the sign moves up and left and shrinks, from 68 to about 63, to make room for the
  // arrow at the lower right. The arrow comes later and so overlaps the sign.
  return join(
    form(box(-44, -44, 88, 88, 20), mix(skillTones[tone], '#4a1238', 0.14)),
    raised(sign, colour, mark ? { x: -7, y: -6, size: size * 0.92, turn } : { size, turn }),
    mark && marks[mark](),
    gleam('M30 -33Q35 -30 35 -24', 5),
  );
}
