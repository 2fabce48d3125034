/**
 * The computer players. All about one follows from its global id, which is its seed, and from its server's age, so
 * nothing is stored and nothing runs while nobody plays.
 */
import { nameGroup } from '#content/tables/lord/names';
import { Chance } from '#rules/chance';
import { globalIdOf, localIdOf, serverOfId } from '#rules/globalIds';
import { computerMark } from '#rules/names';
import { recommendedPower, valueAt } from '#rules/stages';
import { secondsADay, secondsAnHour, type ServerContext, serverOf } from '../core/index.ts';

const computersAServer = 80;
/** The computer players' ids on a server follow this one, far above those of the accounts. */
const idsAfter = 90_000;

/**
 * The stage of a server's keenest computer player, by the server's age in days: a little ahead of the robot, who plays
 * 90 minutes a day.
 */
const keenestStage = [[0.25, 40], [1, 140], [2, 250], [6, 700], [21, 2200], [51, 3600], [301, 9200]] as const;
/** The stage of the idlest computer player: even he has been through the first lessons. */
const leastStage = 3;

function seedOf(text: string): number {
  let hash = 0x811c9dc5;
  for (let at = 0; at < text.length; at++) hash = Math.imul(hash ^ text.charCodeAt(at), 0x01000193);
  return hash;
}

const chanceOf = (globalId: number, ...topic: (string | number)[]) =>
  new Chance(seedOf(`${globalId} ${topic.join(' ')}`));

export class ComputerPlayer {
  /** Main stages cleared. The number never falls. */
  readonly stage: number;

  /** `age` is the server's, in days; `keenness` goes from 1 for the server's keenest down to nearly 0. */
  constructor(readonly globalId: number, readonly age: number, readonly keenness: number) {
    // The exponent crowds the computer players towards the first stages, where a few stages make a great difference.
    this.stage = leastStage + Math.floor(valueAt(keenestStage, Math.max(age, 0.25)) * this.keenness ** 2.5);
  }

  /** The player's name. No two computer players of a group have the same. */
  get name(): string {
    const number = serverOfId(this.globalId) * computersAServer + localIdOf(this.globalId);
    const row = (index: number) => nameGroup[index % nameGroup.length];
    const middle = 7 * number + Math.floor(number / nameGroup.length);
    return computerMark + row(37 * number).prefix + row(middle).middle
      + this.chance('name').pick(nameGroup).suffix;
  }

  get power(): number {
    return Math.round(recommendedPower(this.stage + 1) * this.chance('power').between(0.92, 1.08));
  }

  /**
   * Chance that belongs to this player and a topic, and so draws the same whenever the topic is the same:
   * `chance('camp')`, `chance('gift', day)`.
   */
  chance(...topic: (string | number)[]): Chance {
    return chanceOf(this.globalId, ...topic);
  }

  /** How hard it tries at something, from 0 to 1: mostly its keenness, and partly its mood for this topic. */
  effort(...topic: (string | number)[]): number {
    return this.keenness ** 2 * this.chance(...topic).between(0.5, 1);
  }
}

export const computerIdsOn = (serverIndex: number): number[] =>
  Array.from(
    { length: computersAServer },
    (_, place) => globalIdOf({ serverIndex, id: idsAfter + place + 1 }),
  );

/** The server's age in days, by the hour. */
const ageOf = ({ now, calendar: { openingTime } }: ServerContext) =>
  (now - now % secondsAnHour - openingTime) / secondsADay;

/** A computer player of that keenness who is on no server's list of players, such as a defender. */
export const unlistedComputer = (
  context: ServerContext,
  globalId: number,
  keenness: number,
): ComputerPlayer => new ComputerPlayer(globalId, ageOf(context), keenness);

/** The computer player of that id as it stands at the context's hour, if there is one. */
export function computerWithId(context: ServerContext, globalId: number): ComputerPlayer | undefined {
  const serverIndex = serverOfId(globalId);
  const number = localIdOf(globalId) - idsAfter;
  if (!serverOf(serverIndex) || !Number.isInteger(number) || number < 1 || number > computersAServer)
    return undefined;
  // The computer players of a server are evenly spread from the keenest to the idlest.
  const keenness = 1 - (number - 1 + chanceOf(globalId, 'keenness').next()) / computersAServer;
  return new ComputerPlayer(globalId, ageOf(context.onServer(serverIndex)), keenness);
}
