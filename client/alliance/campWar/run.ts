/** One challenge: wave after wave, until one is lost. */
import { type Failed, GameMode, modeFeatures, type WarFeature } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import type { Screen } from '#core/screens/Screen';
import { request, signed } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { startModeBattle } from '#shared/expedition/index';
import { war } from './Data_sanguo.ts';

type FightData = ReplyOf<'StartWarWave'>;

/** The counter of `monsterKillData` by an enemy's kind; all other kinds are elites. */
const counterOfKind: Record<number, number | undefined> = { 1: 0, 5: 2 };
const ELITES = 1;

function startWave(started: (fightData: FightData) => void, failed?: Failed): void {
  request('StartWarWave', { combatHistory: war.hegemonyUserData.combatHistory + 1 }, started, failed);
}

function runFrom(first: FightData): WarFeature {
  let fightData = first;
  return {
    standing: () => fightData,
    level: () => fightData.hegemonyLevel,
    nation: () => war.hegemonyUserData.nation,
    attack: () => fightData.attack,

    killMonster(kind) {
      fightData.monsterKillData[counterOfKind[kind] ?? ELITES]++;
      G.event.emit('SanguoKillMonster');
    },

    combatStart: (done, failed) =>
      startWave((next) => {
        fightData = next;
        controllers.g_gameContol?.updateSZwj();
        done();
      }, failed),

    combatVictory({ killNum, maxHarm }, done, failed) {
      const { hegemonyLevel: { id: combatHistory }, monsterKillData } = fightData;
      const check = signed(combatHistory, killNum, maxHarm);
      request('WarWaveWon', { combatHistory, killNum, maxHarm, check, monsterKillData }, (reply) => {
        Object.assign(fightData, reply);
        done(reply);
      }, failed);
    },

    combatEnd: (_, done, failed) =>
      request('EndWarRun', {}, (reply) => {
        Object.assign(fightData, reply);
        done();
      }, failed),
  };
}

export function startRun(screen: Screen<unknown>): void {
  startWave((fightData) => {
    modeFeatures.war = runFrom(fightData);
    const maptype = fightData.hegemonyLevel.maptype ?? 1;
    startModeBattle(screen, { gameModel: GameMode.war, maptype, endcall: () => request('CampWar', {}) });
  });
}
