/** The camp gates, which open in turn and are climbed from the first level each time, and their lasting pass. */
import { campBattle } from '#content/tables/modes/gates';
import { gradeAt, type PassClaims } from '#rules/activities';
import { GATE_PASS_GOODS, gateNames, LAST_GATE_LEVEL, PRESTIGE } from '#rules/gates';
import { unlocks } from '#rules/unlocks';
import { checkUnlocked, type Context, type Feature, listCounter, refuse, windows } from '../../core/index.ts';
import { claimPass, freshPass, seniorSeller } from '../../shared/activity/pass.ts';
import { ModeBattles } from '../../shared/index.ts';
import { gateConfig, gateReward } from './levels.ts';

declare module '../../core/account.ts' {
  interface Account {
    gates: {
      /** The latest climb: the gate, the index of its window, and the levels cleared. */
      climb: { type: number; window: number; level: number };
      prestige: number;
      pass: PassClaims;
    };
  }
  interface Actions {
    gateCleared: true;
  }
}

const DAYS_OPEN = 3;

const schedules = gateNames.map((_, index) =>
  windows({ firstDay: 1 + DAYS_OPEN * index, days: DAYS_OPEN, every: DAYS_OPEN * gateNames.length })
);

const battles = new ModeBattles(
  'campGate',
  (level, { account }) => gateConfig(account.gates.climb.type, level).lvArr1.length,
);

const thresholds = campBattle.map(({ campValue: [, points] }) => points);
const passRewards = campBattle.map(({ campAward, buyAward }) => ({
  simpleReward: [campAward],
  seniorReward: buyAward,
}));

function gateOf({ account, calendar }: Context, type: number) {
  const { index, start, end } = calendar.period(schedules[type - 1]);
  const { climb } = account.gates;
  const level = climb.type === type && climb.window === index ? climb.level : 0;
  return { type, level, startTime: start, endTime: end };
}

function passOf({ account }: Context): PassClaims {
  checkUnlocked(account, 'CampGates');
  return account.gates.pass;
}

export const gates: Feature = {
  start: () => ({ gates: { climb: { type: 0, window: 0, level: 0 }, prestige: 0, pass: freshPass() } }),

  prepare({ account: { gates } }, stage) {
    gates.prestige = Math.max(0, Math.floor((stage - unlocks.CampGates.gkNum) / 2));
    // A prepared account has claimed all free rewards that it has reached but the last two, which wait for the player.
    gates.pass.simpleReward = campBattle.slice(0, gradeAt(thresholds, gates.prestige)).slice(0, -2).map((
      { id },
    ) => id);
  },

  itemKinds: [{
    matches: (type) => type === PRESTIGE,
    grant({ account }, type, count, award) {
      account.gates.prestige += count;
      listCounter(award, type, count);
    },
  }],

  sells: { [GATE_PASS_GOODS]: seniorSeller(Math.round(100 * campBattle[0].price), '天关宝藏', passOf) },

  handlers: {
    CampGates: (context) => ({
      data: Object.fromEntries(gateNames.map((_, index) => [index + 1, gateOf(context, index + 1)])),
      score: context.account.gates.prestige,
      ...context.account.gates.pass,
      ...context.counters('qinLong', 'baiHu', 'zhuQue', 'xuanWu'),
    }),

    StartGate(context, { type, level }) {
      checkUnlocked(context.account, 'CampGates');
      const window = context.calendar.running(schedules[type - 1] ?? refuse('没有这座天关'))
        ?? refuse('该天关尚未开放');
      const cleared = gateOf(context, type).level;
      if (cleared >= LAST_GATE_LEVEL) refuse('已通关');
      if (level !== cleared + 1) refuse('天关进度异常，请重新挑战');
      context.account.gates.climb = { type, window: window.index, level: cleared };
      battles.start(context, level);
      return { type, level, conf: gateConfig(type, level) };
    },

    // A battle that began in the gate's window is paid after the window's end too.
    GateResult(context, { type, level, killNum, maxHarm, check }) {
      context.checkSignature(check, type, level, killNum, maxHarm);
      const { climb } = context.account.gates;
      if (type !== climb.type) refuse('战斗已失效，请重新挑战');
      const { award } = battles.settle(context, { level, killNum }, () => {
        climb.level = level;
        context.bump('gateCleared');
        return context.grant(gateReward(type, level));
      });
      return { type, level, award };
    },

    ClaimGatePass(context) {
      const pass = passOf(context);
      const award = claimPass(
        context,
        pass,
        passRewards,
        gradeAt(thresholds, context.account.gates.prestige),
      );
      return { simpleReward: pass.simpleReward, seniorReward: pass.seniorReward, award };
    },
  },
};
