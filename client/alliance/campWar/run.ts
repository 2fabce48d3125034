/** One challenge: wave after wave, until one is lost. */
import { type Failed, GameMode, modeFeatures, type WarFeature } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import type { Screen } from '#core/screens/Screen';
import { refresh, request, requestFight, signed } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { askForFight, startModeBattle } from '#shared/expedition/index';
import { ALL_CAMPS, war } from './record.ts';

interface FightData extends ReplyOf<'StartWarWave'> {
  wave: number;
}

/** The place of each kind of enemy among the three counters; all other kinds are elites. */
const counterOfKind: Record<number, number | undefined> = { 1: 0, 5: 2 };
const ELITES = 1;
/** Counters for the minions, elites and bosses that were killed. */
const noKills = () => [0, 0, 0];

const nextWave = () => war.hegemonyUserData.combatHistory + 1;

function startWave(started: (fightData: FightData) => void, failed?: Failed): void {
  const wave = nextWave();
  requestFight('StartWarWave', { combatHistory: wave }, (reply) => started({ ...reply, wave }), failed);
}

function runFrom(first: FightData): WarFeature {
  let fightData = first;
  let monsterKillData = noKills();
  /**
   * The kills of the whole run, which the player sees. `monsterKillData` has those of the present wave, which the
   * server is told.
   */
  const kills = noKills();
  return {
    standing: () => ({
      ...war.hegemonyUserData,
      ...war.places,
      monsterKillData: kills,
      hasWonWave: war.hegemonyUserData.combatHistory >= first.wave,
    }),
    level: () => fightData.hegemonyLevel,
    nation: () => war.hegemonyUserData.nation,
    attack: () => fightData.attack,

    killMonster(kind) {
      for (const counters of [monsterKillData, kills]) counters[counterOfKind[kind] ?? ELITES]++;
      G.event.emit('SanguoKillMonster');
    },

    combatStart: (done, failed) =>
      startWave((next) => {
        fightData = next;
        monsterKillData = noKills();
        controllers.g_gameContol?.updateSZwj();
        done();
      }, failed),

    combatVictory({ killNum, maxHarm }, done, failed) {
      // After a lost reply, the login may have counted this wave among the cleared ones.
      const { wave: combatHistory } = fightData;
      const check = signed(combatHistory, killNum, maxHarm);
      request('WarWaveWon', { combatHistory, killNum, maxHarm, check, monsterKillData }, done, failed);
    },

    combatEnd: (_, done, failed) => request('EndWarRun', {}, () => done(), failed),
  };
}

/** Until the first wave is won, only the overview tells how many challenges are left, and the boards the places. */
function fetchStanding(): void {
  refresh('CampWar');
  refresh(
    'CampWarRanking',
    { id: war.hegemonyUserData.nation },
    ({ selfRank: selfRanking }) =>
      refresh('CampWarRanking', { id: ALL_CAMPS }, ({ selfRank: SelfAllRanking }) => {
        war.places = { selfRanking, SelfAllRanking };
      }),
  );
}

export function startRun(screen: Screen<unknown>): void {
  const wave = nextWave();
  askForFight({
    call: 'StartWarWave',
    fields: { combatHistory: wave },
    record: 'CampWar',
    tries: () => war.hegemonyUserData.combatNum,
    begin(reply) {
      // Without the reply, the wave's enemies aren't known.
      if (!reply) return;
      modeFeatures.war = runFrom({ ...reply, wave });
      const maptype = reply.hegemonyLevel.maptype || 1;
      startModeBattle(screen, { gameModel: GameMode.war, maptype, endcall: () => refresh('CampWar') });
      fetchStanding();
    },
  });
}
