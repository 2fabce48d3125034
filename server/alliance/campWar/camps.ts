/** The war's days, who fights for which camp, and how the three stand. */
import { sanguoTables } from '#content/tables/alliance/campWar';
import type { HegemonyCamp } from '#protocol/messages/alliance/campWar';
import { unlocks } from '#rules/unlocks';
import {
  type Schedule,
  secondsADay,
  secondsAnHour,
  type ServerContext,
  SharedTable,
  sum,
  weekly,
} from '../../core/index.ts';
import { Board, type Player, type Standing } from '../../shared/index.ts';
import { LAST_WAVE, pointsUpTo, waveOfStage } from './waves.ts';

export const campNames = ['魏国', '蜀国', '吴国'];
export const [encourage] = sanguoTables.encourage;

const FRIDAY = 4 * secondsADay;
const WEEK = 7 * secondsADay;
const FIGHTING = 2 * secondsADay;

/** A period of so many seconds that begins each Friday at 0:00. */
const fromFriday = (seconds: number): Schedule => (time, openingTime) => {
  const { index, start } = weekly(time + WEEK - FRIDAY - seconds, openingTime);
  return { index, start: start + FRIDAY, end: start + FRIDAY + seconds };
};

export const fightingDays = fromFriday(FIGHTING);
export const untilSettlement = fromFriday(FIGHTING + 22 * secondsAnHour);
/** A war's standings stay on show until the next begins. */
export const warWeek = fromFriday(WEEK);

/** The share of the fighting days that has passed, `seconds` after the war began. */
const foughtShare = (seconds: number) => Math.min(1, seconds / FIGHTING);

/** The player's camp in the war of that index; 0 for none. Even the first computer players cover all three. */
function campOf({ account, computer, globalId }: Player, war: number): number {
  if (account) return account.campWar.war === war ? account.campWar.nation : 0;
  if (!computer) return 0;
  return computer.stage < unlocks.GoExpedition.gkNum && computer.keenness < 0.9
    ? 0
    : 1 + (globalId + war) % 3;
}

export const board = new Board({
  name: 'campWar',
  scope: 'group',
  schedule: warWeek,
  most: pointsUpTo(LAST_WAVE),
  least: 0,
  admits: (player, { period }) => campOf(player, period.index) > 0,
  computerScore(computer, { period, progress }) {
    const chance = computer.chance('campWar', period.index);
    const pace = Math.min(1, foughtShare(progress * WEEK) * chance.between(1, 5));
    return pointsUpTo(Math.floor(pace * waveOfStage(computer.stage * chance.between(0.5, 1.1))));
  },
});

export interface Member extends Standing {
  nation: number;
}

/** Everybody who has a camp, the best first. */
export function membersOf(server: ServerContext): Member[] {
  const { index } = server.calendar.period(warWeek);
  return board.standings(server).map((standing) => ({ ...standing, nation: campOf(standing.player, index) }));
}

/** The members who have a score, of one camp or of all. */
export const ranked = (members: readonly Member[], camp?: number): Member[] =>
  members.filter(({ score, nation }) => score > 0 && (camp === undefined || nation === camp));

/** A player's place in the list, from 1; 0 when he is not in it. */
export const placeIn = (list: readonly Member[], globalId: number): number =>
  1 + list.findIndex(({ player }) => player.globalId === globalId);

export const warriorRow = (
  { player: { globalId, serverIndex, name, headIcon }, score, nation }: Member,
) => ({ id: globalId, serverIndex, name, headIcon, score, nation });

/** How often accounts have inspired a camp, by war and camp. */
const inspires = new SharedTable<{ gold: number; jade: number }>('campInspires', 'group');
const inspiresKey = ({ calendar }: ServerContext, camp: number) =>
  `${calendar.period(warWeek).index} ${camp}`;

/** What a camp's computer players add in the course of the war. */
const computersInspire = { gold: 8, jade: 2 };

export function addInspire(server: ServerContext, camp: number, kind: 'gold' | 'jade'): void {
  inspires.open(server, inspiresKey(server, camp), () => ({ gold: 0, jade: 0 }))[kind]++;
}

export function moraleOf(server: ServerContext, camp: number) {
  const share = foughtShare(server.now - server.calendar.period(warWeek).start);
  const count = (kind: 'gold' | 'jade', most: number) =>
    Math.min(
      most,
      (inspires.get(server, inspiresKey(server, camp))?.[kind] ?? 0)
        + Math.floor(share * computersInspire[kind]),
    );
  const goldInspireNum = count('gold', encourage.orderA);
  const diamondInspireNum = count('jade', encourage.orderB);
  return {
    goldInspireNum,
    diamondInspireNum,
    attack: goldInspireNum * encourage.attackA + diamondInspireNum * encourage.attackB,
  };
}

export function campsOf(server: ServerContext, members = membersOf(server)): HegemonyCamp[] {
  const camps = campNames.map((name, index) => {
    const id = index + 1;
    const own = members.filter(({ nation }) => nation === id);
    return {
      id,
      name,
      peopleNum: own.length,
      score: sum(own.map(({ score }) => score)),
      ...moraleOf(server, id),
    };
  });
  const order = camps.toSorted((one, other) => other.score - one.score);
  return camps.map((camp) => ({ ...camp, ranking: 1 + order.indexOf(camp) }));
}
