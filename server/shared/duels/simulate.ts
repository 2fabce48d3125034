/** Fights one to six lords a side, and writes the combat log. The same chance gives the same fight. */
import { type CombatData, type ReplyZgCombat, ZgUserData } from '#protocol/messages/combatLog';
import type { Chance } from '#rules/chance';
import { type Contender, Fighter } from './Fighter.ts';
import { Turn } from './Turn.ts';

/** One side by position: the front column from top to bottom, then the back column. A gap leaves a position empty. */
export type Team = readonly (Contender | undefined)[];

export interface Outcome {
  /** The combat log, whose `winUser` is left to the caller. */
  log: ReplyZgCombat;
  /** The team that was left standing alone, 1 or 2; 0 when the bouts ran out. */
  winner: number;
  /** Each lord's kills, by global id. */
  kills: Record<number, number>;
}

const TEAM_SIZE = 6;
const COLUMN = 3;
/** Added to every speed, so that twice the speed is half as many turns again, and not twice as many. */
const BASE_PACE = 100;

const paceOf = (fighter: Fighter) => BASE_PACE + fighter.stat('aspd');

/** Lets time pass until somebody's turn has come, and returns him. */
function nextActor(standing: Fighter[]): Fighter {
  const timeOf = (fighter: Fighter) => fighter.wait / paceOf(fighter);
  const actor = standing.reduce((first, other) => timeOf(other) < timeOf(first) ? other : first);
  const time = timeOf(actor);
  for (const fighter of standing) fighter.wait -= time * paceOf(fighter);
  actor.wait = 1;
  return actor;
}

/** The front column shields the back one; within a column, the nearest row is attacked. */
function targetOf(actor: Fighter, foes: Fighter[]): Fighter {
  const rowOf = ({ position }: Fighter) => (position - 1) % COLUMN;
  const distance = (foe: Fighter) =>
    (foe.position > COLUMN ? COLUMN : 0) + Math.abs(rowOf(foe) - rowOf(actor));
  return foes.reduce((nearest, foe) => distance(foe) < distance(nearest) ? foe : nearest);
}

function entryOf(
  { id, team, position, contender: { name, headIcon, lord, lordPower } }: Fighter,
): ZgUserData {
  const { skinId, weaponryId, horseId, wing, title } = lord.look;
  return ZgUserData.create({
    id,
    team,
    position,
    nikeName: name,
    headIcon,
    Power: lordPower,
    skinId,
    weaponryId,
    horseId,
    wingId: wing,
    title,
    generalCheer: lord.assists ?? [],
  });
}

export function simulate(teams: readonly [Team, Team], mostBouts: number, chance: Chance): Outcome {
  const fighters = teams.flatMap((team, side) =>
    team.slice(0, TEAM_SIZE).flatMap((contender, index) =>
      contender ? new Fighter(contender, side + 1, index + 1) : []
    )
  );
  if (new Set(fighters.map(({ id }) => id)).size < fighters.length)
    throw new RangeError('A lord fights twice');
  const health = () => fighters.map(({ id, health: hp }) => ({ id, hp }));
  const standing = () => fighters.filter(({ isAlive }) => isAlive);
  const teamsLeft = () => [...new Set(standing().map(({ team }) => team))];

  const gameStart = health();
  const history: CombatData[] = [];
  for (const fighter of fighters) fighter.wait = chance.between(0.9, 1);
  while (teamsLeft().length > 1 && history.length < mostBouts) {
    const actor = nextActor(standing());
    const target = targetOf(actor, standing().filter(({ team }) => team !== actor.team));
    history.push(new Turn(actor, target, chance).play());
  }
  return {
    log: { zgUserData: fighters.map(entryOf), gameStart, history, gameEnd: health(), winUser: 0, award: {} },
    winner: teamsLeft().length === 1 ? teamsLeft()[0] : 0,
    kills: Object.fromEntries(fighters.map(({ id, kills }) => [id, kills])),
  };
}
