/** The war of the Three Kingdoms: on Friday and Saturday, three camps gather points by clearing waves. */
import { checkUnlocked, type Context, type Feature, itemType, refuse, zeros } from '../../core/index.ts';
import { ModeBattles } from '../../shared/index.ts';
import { nameInNotice } from '../../shared/notices.ts';
import {
  addInspire,
  board,
  campNames,
  campsOf,
  encourage,
  fightingDays,
  membersOf,
  moraleOf,
  placeIn,
  ranked,
  warriorRow,
  warWeek,
} from './camps.ts';
import { settlement, starOf } from './settlement.ts';
import { LAST_WAVE, pointsOf, pointsUpTo, waveConfig } from './waves.ts';

const CHALLENGES_A_DAY = 5;
/** After a won wave, the next belongs to the same run if it starts within this time. */
const RUN_PAUSE_SECONDS = 600;
const NEWS_EVERY_WAVES = 5;
const WAR_SCENE = 1;
const ALL_CAMPS = 4;
const LISTED = 100;
/** The kinds of enemy whose kills are counted: minions, elites and bosses. */
const ENEMY_KINDS = 3;

const freshWar = (war: number) => ({
  /** The index of the war that the rest belongs to. */
  war,
  nation: 0,
  cleared: 0,
  inspired: { gold: 0, jade: 0 },
  run: { goesOnUntil: 0 },
});

declare module '../../core/account.ts' {
  interface Account {
    campWar: ReturnType<typeof freshWar> & { challenges: number };
  }
  interface Actions {
    warPoints: true;
  }
}

const battles = new ModeBattles('campWar', (wave) => waveConfig(wave).lvArr1.length);

/** The two ways to inspire a camp, by the request's `type` from 1. */
const inspiring = [
  { kind: 'gold', count: 'goldInspireNum', most: encourage.orderA, coin: encourage.species, yxCoin: 0 },
  { kind: 'jade', count: 'diamondInspireNum', most: encourage.orderB, coin: 0, yxCoin: encourage.diamond },
] as const;

const isOpen = ({ calendar }: Context) => calendar.running(fightingDays) !== undefined;

function stateOf(context: Context) {
  const { challenges, cleared, nation, inspired } = context.account.campWar;
  return {
    combatNum: challenges + battles.triesOwed(context.account),
    combatHistory: cleared,
    score: pointsUpTo(cleared),
    nation,
    goldInspireNum: inspired.gold,
    diamondInspireNum: inspired.jade,
    isOpen: isOpen(context),
  };
}

function progressOf(context: Context) {
  const { combatNum, combatHistory, score, nation } = stateOf(context);
  const members = membersOf(context);
  return {
    combatNum,
    combatHistory,
    score,
    selfRanking: placeIn(ranked(members, nation), context.globalId),
    SelfAllRanking: placeIn(ranked(members), context.globalId),
  };
}

function openWar(context: Context) {
  checkUnlocked(context.account, 'GoExpedition');
  return isOpen(context) ? context.account.campWar : refuse('未到开启时间哦~');
}

function enlisted(context: Context) {
  const record = openWar(context);
  return record.nation ? record : refuse('您尚未加入阵营');
}

function announce(context: Context, deed: string): void {
  const { name, campWar: { nation } } = context.account;
  context.broadcast('group', 'GameTopNotice', {
    notice: `${campNames[nation - 1]}的${nameInNotice(name)}${deed}`,
    scene: WAR_SCENE,
  });
}

function enterRunningWar({ account: { campWar }, calendar }: Context): void {
  const { index } = calendar.period(warWeek);
  if (campWar.war !== index) Object.assign(campWar, freshWar(index));
}

export const campWar: Feature = {
  start: () => ({ campWar: { ...freshWar(0), challenges: CHALLENGES_A_DAY } }),

  newDay(context) {
    context.account.campWar.challenges = CHALLENGES_A_DAY;
    enterRunningWar(context);
  },

  login: (context) => ({ threeKingdomsData: stateOf(context) }),
  dailyPush: stateOf,
  periods: [settlement],

  handlers: {
    CampWar: (context) => ({
      hegemonyCampList: campsOf(context),
      hegemonyUserData: { ...stateOf(context), maxCombatNum: CHALLENGES_A_DAY },
      hegemonyGoldInspireMax: encourage.orderA,
      hegemonyDiamondInspireMax: encourage.orderB,
      topStarUser: starOf(context),
      isOpen: isOpen(context),
    }),

    CampWarCamps: (context) => ({ hegemonyCampList: campsOf(context) }),

    CampWarRanking(context, { id }) {
      if (id !== ALL_CAMPS && !campNames[id - 1]) refuse('没有这个排行榜');
      const list = ranked(membersOf(context), id === ALL_CAMPS ? undefined : id);
      return { rankList: list.slice(0, LISTED).map(warriorRow), selfRank: placeIn(list, context.globalId) };
    },

    JoinCamp(context, { id }) {
      const record = openWar(context);
      if (!campNames[id - 1]) refuse('没有这个阵营');
      enterRunningWar(context);
      if (record.nation) refuse('阵营选定后不可更换');
      record.nation = id;
      return { id };
    },

    InspireCamp(context, { type }) {
      const { nation, inspired } = enlisted(context);
      const { kind, count, most, coin, yxCoin } = inspiring[type - 1] ?? refuse('没有这种鼓舞');
      if (moraleOf(context, nation)[count] >= most) refuse('鼓舞次数不足');
      context.spend([[itemType.coin, coin], [itemType.yxCoin, yxCoin]]);
      addInspire(context, nation, kind);
      inspired[kind]++;
      const { goldInspireNum, diamondInspireNum, attack } = moraleOf(context, nation);
      announce(context, `擂响战鼓，全军攻击提升至${attack}%！`);
      return {
        hegemonyGoldInspireNum: goldInspireNum,
        hegemonyDiamondInspireNum: diamondInspireNum,
        attack,
        coin,
        yxCoin,
      };
    },

    StartWarWave(context, { combatHistory: wave }) {
      const record = enlisted(context);
      const { run } = record;
      if (record.cleared >= LAST_WAVE) refuse('已击退全部妖鸡');
      if (wave !== record.cleared + 1) refuse('波次异常，请重新挑战');
      battles.start(context, wave, () => {
        if (context.now <= run.goesOnUntil) return;
        if (record.challenges <= 0) refuse('挑战次数不足');
        record.challenges--;
      });
      run.goesOnUntil = 0;
      return {
        hegemonyLevel: waveConfig(wave),
        monsterKillData: zeros(ENEMY_KINDS),
        attack: moraleOf(context, record.nation).attack,
        score: pointsUpTo(record.cleared),
      };
    },

    WarWaveWon(context, { combatHistory: wave, killNum, maxHarm, check }) {
      context.checkSignature(check, wave, killNum, maxHarm);
      const record = context.account.campWar;
      const startedAt = battles.running(context)?.startedAt ?? 0;
      battles.settle(context, { level: wave, killNum }, () => {
        // A wave that ends after the war, or began in an earlier one, earns nothing.
        if (startedAt < context.calendar.period(fightingDays).start) return {};
        record.cleared = wave;
        board.raise(context, pointsUpTo(wave));
        context.bump('warPoints', pointsOf(wave));
        if (wave % NEWS_EVERY_WAVES === 0) announce(context, `击退了第${wave}波妖鸡，鸡毛落了一地。`);
        return {};
      });
      // The pause starts anew also when an outage has delayed the report, and this is its repetition.
      record.run.goesOnUntil = context.now + RUN_PAUSE_SECONDS;
      return { ...progressOf(context), finish: wave >= LAST_WAVE || !isOpen(context) };
    },

    EndWarRun(context) {
      context.account.campWar.run.goesOnUntil = 0;
      battles.abandon(context);
      return progressOf(context);
    },
  },
};
