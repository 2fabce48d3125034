/** The camp gates (闯天关): their windows, the level that is being fought, and the pass. */
import { keepItems } from '#core/awards/credit';
import type { CampGateFeature } from '#core/battleModes';
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { isRunning } from '#core/util/clock';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, reportResult, requestFight, signed } from '#net/request';
import { onPurchase } from '#platform/purchase';
import type { ReplyOf } from '#protocol/calls';
import { gradeAt, type PassClaims, unclaimed } from '#rules/activities';
import { GATE_PASS_GOODS, gateNames, PRESTIGE } from '#rules/gates';

declare module '#core/PDA' {
  interface Features {
    ctg: Data_ctg;
  }
}

declare module '#core/events' {
  interface GameEvents {
    /** The gates or their pass have changed. */
    updateTglbRed: void;
  }
}

/**
 * `level` in it is the highest level passed in the current window, and the two times bound that
 * window.
 */
export type Gate = ReplyOf<'CampGates'>['data'][number];

/**
 * The points are the second value of `campValue`, one for each row of the table and in its order,
 * so index 0 belongs to grade 1.
 */
export const passThresholds = (): number[] =>
  vv.gameMgr.campBattle.map(({ campValue: [, points] }) => points);

/**
 * Holds the server's last word on gates and pass. It serves as the pass's claims as well, so the
 * reward lists and `seniorBuy` must keep the names that `PassClaims` asks for.
 */
class Data_ctg implements PassClaims {
  /** The gates, by their `type`. */
  data: Record<number, Gate | undefined> = {};
  /** The prestige that was won in the gates, which fills the pass. */
  score = 0;
  seniorBuy = false;
  simpleReward: number[] = [];
  seniorReward: number[] = [];

  /**
   * Judged by the clock at each reading, so a gate can close without any reply. With several
   * running, the highest type wins, because numeric keys are listed in ascending order.
   */
  get openGate(): Gate | undefined {
    return Object.values(this.data).findLast((gate) => gate && isRunning(gate));
  }

  /**
   * On while a grade reached with the present prestige has a reward that can still be claimed.
   */
  getRed(): boolean {
    return unclaimed(this, gradeAt(passThresholds(), this.score)).length > 0;
  }
}

export const gates = defineFeature('ctg', () => new Data_ctg());
// The window fetches the gates whenever it opens.
clientOnly(gates, 'data');

/** What the battle needs of a climb. `first` is the reply to the climb's first start. */
export function climbFrom(first: ReplyOf<'StartGate'>): CampGateFeature {
  // Replaced at each further start, so `current` and the result speak of the level being fought
  // and not of the climb's first.
  let started = first;
  const { type } = first;
  return {
    current: () => ({
      name: gateNames[type - 1],
      type,
      level: started.level,
      conf: started.conf,
    }),
    campTowerTreasure: (level, done, failed) =>
      requestFight('StartGate', { type, level }, (reply) => {
        // Stored before `done`, so that whoever goes on from there already reads the new level and
        // its waves from `current`.
        started = reply;
        done();
      }, failed),
    ctgGameOver(result, done, failed) {
      // The level is taken from the server's reply, and the signature covers the same four values
      // that are sent with it.
      const { level } = started;
      const { killNum, maxHarm } = result;
      reportResult(
        result,
        'GateResult',
        { type, level, killNum, maxHarm, check: signed(type, level, killNum, maxHarm) },
        done,
        failed,
      );
    },
  };
}

/**
 * Merges first and emits after, so listeners find the new state. Fields that aren't in `change`
 * keep their values.
 */
function write(change: Partial<Data_ctg>): void {
  Object.assign(gates, change);
  G.event.emit('updateTglbRed');
}

export const fetchGates = (): void => refresh('CampGates');

// The red dots on the main screen need the pass before the window is ever opened.
onLogin(fetchGates);
book('CampGates', ({ qinLong, baiHu, zhuQue, xuanWu }) => ({ balance: { qinLong, baiHu, zhuQue, xuanWu } }));
G_onMessage.on(
  'CampGates',
  ({ data, score, seniorBuy, simpleReward, seniorReward }) =>
    write({ data, score, seniorBuy, simpleReward, seniorReward }),
);
// Changes the level in place and emits nothing; the fetch at the battle's end redraws the window.
// A gate that isn't in the store is passed over.
G_onMessage.on('GateResult', ({ type, level }) => {
  const gate = gates.data[type];
  if (gate) gate.level = level;
});
G_onMessage.on('ClaimGatePass', ({ simpleReward, seniorReward }) => write({ simpleReward, seniorReward }));
// Prestige that comes as an award is added to the score here, so the pass moves on without a new
// fetch.
keepItems((type) => type === PRESTIGE, (_, count) => write({ score: gates.score + count }));
// Opens the paid rewards at once, which can light the red dot for rows already reached.
onPurchase(GATE_PASS_GOODS, () => write({ seniorBuy: true }));
