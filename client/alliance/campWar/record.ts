/** The war of the Three Kingdoms (三国争霸), which the protocol calls hegemony. */
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { session } from '#core/session';
import { X } from '#core/X';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import type { ReplyOf } from '#protocol/calls';
import { CampWar, type HegemonyCamp, type ThreeKingdomsData } from '#protocol/messages/alliance/campWar';
import { secondsADay } from '#rules/time';

declare module '#core/PDA' {
  interface Features {
    Sanguo: Data_sanguo;
  }
}

declare module '#core/events' {
  interface GameEvents {
    campWar_change: void;
  }
}

const THURSDAY = 3 * secondsADay;

/** The number of the board that ranks all three camps together. */
export const ALL_CAMPS = 4;

class Data_sanguo {
  /** `nation` is the player's camp, `combatHistory` the last wave cleared, `combatNum` the challenges left today. */
  hegemonyUserData = { nation: 0, combatHistory: 0, combatNum: 0, score: 0 };
  isOpen = false;
  /** The player's places after his latest wave: in his camp, and among all. */
  places = { selfRanking: 0, SelfAllRanking: 0 };
  /** The camps, the limits and the star player. */
  overview = CampWar.reply.create({});

  get ownCamp(): HegemonyCamp | undefined {
    return this.overview.hegemonyCampList[this.hegemonyUserData.nation - 1];
  }

  /** Nobody is the star while a war runs. */
  get star() {
    const { topStarUser } = this.overview;
    return this.isOpen || topStarUser.id === 0 ? undefined : topStarUser;
  }

  checkIsOpen(): boolean {
    const sinceMonday = G.time - X.getMondayZeroTime();
    return G.remoteConf.sanguo.openTimes.some(({ startTime, endTime }) =>
      startTime <= sinceMonday && sinceMonday < endTime
    );
  }

  getFirstOpenTime(): number {
    return X.getMondayZeroTime(session.gameLoadData?.newServerTime) + THURSDAY;
  }
}

export const war = defineFeature('Sanguo', () => new Data_sanguo());
// The window fetches the overview whenever it opens, and each run fetches the places.
clientOnly(war, 'overview', 'places');

function write(change: Partial<Data_sanguo['hegemonyUserData']> = {}): void {
  Object.assign(war.hegemonyUserData, change);
  G.event.emit('campWar_change');
}

type Warrior = Data_sanguo['hegemonyUserData'];

const takeWarrior = ({ nation, combatHistory, combatNum, score }: Warrior): void =>
  write({ nation, combatHistory, combatNum, score });

function takeResult(
  { combatHistory, combatNum, score, selfRanking, SelfAllRanking }: ReplyOf<'EndWarRun'>,
): void {
  war.places = { selfRanking, SelfAllRanking };
  write({ combatHistory, combatNum, score });
}

function setOpen(isOpen: boolean): void {
  if (war.isOpen === isOpen) return;
  war.isOpen = isOpen;
  if (isOpen) war.hegemonyUserData.nation = 0;
  G.event.emit('SanguoOpenStateChange', isOpen);
}

function take(data: ThreeKingdomsData): void {
  setOpen(data.isOpen);
  takeWarrior(data);
}

onLogin(({ threeKingdomsData }, isReconnect) => {
  take(threeKingdomsData);
  if (!isReconnect) G.event.on('dayChange', () => setOpen(war.checkIsOpen()), war);
});
G_onMessage.on('DailyUpdate', take);

G_onMessage.on('CampWar', (reply) => {
  war.overview = reply;
  setOpen(reply.isOpen);
  takeWarrior(reply.hegemonyUserData);
});
G_onMessage.on('CampWarCamps', ({ hegemonyCampList }) => {
  war.overview.hegemonyCampList = hegemonyCampList;
  write();
});
G_onMessage.on('JoinCamp', ({ id }) => write({ nation: id }));
G_onMessage.on('StartWarWave', ({ score }) => write({ score }));
for (const call of ['WarWaveWon', 'EndWarRun'] as const) G_onMessage.on(call, takeResult);

book('InspireCamp', ({ coin, yxCoin }) => ({ cost: { coin, yxCoin } }));
G_onMessage.on('InspireCamp', ({ hegemonyGoldInspireNum, hegemonyDiamondInspireNum, attack }) => {
  const camp = war.ownCamp;
  if (camp)
    Object.assign(camp, {
      goldInspireNum: hegemonyGoldInspireNum,
      diamondInspireNum: hegemonyDiamondInspireNum,
      attack,
    });
  write();
});
