/** A mode's result is paid once, and only for a battle that the server let start. */
import type { CommonAward } from '#protocol/messages/common';
import { type Account, type Context, type Feature, refuse } from '../core/index.ts';

interface ModeBattle {
  /** What is fought: a floor, a boss. */
  level: number;
  startedAt: number;
  /** What the battle's result paid, for a client that never heard the answer and reports again. */
  award?: CommonAward;
  /** Whether the player has asked for something else since the start, so that he must have seen it. */
  isSeen?: boolean;
  /** Whether the connection broke as the battle started: the player may not have seen it, and is owed a start. */
  isOwed?: boolean;
}

declare module '../core/account.ts' {
  interface Account {
    /** The latest battle of each mode. */
    modeBattles?: Record<string, ModeBattle | undefined>;
  }
}

/** The most kills that a result may claim: more than even a boss who summons all the way brings. */
export const MOST_KILLS = 500;

/** After so many seconds without an answer, a client gives a connection up. */
const ANSWER_SECONDS = 12;

/** The transactions that start a battle. */
const starting = new WeakSet<Context>();

const battlesOf = ({ modeBattles = {} }: Account) => Object.values(modeBattles).filter((battle) => !!battle);

export const modeBattles: Feature = {
  settle(context) {
    if (!starting.has(context)) { for (const battle of battlesOf(context.account)) battle.isSeen = true; }
  },

  comeBack({ account }, lastHeard) {
    for (const battle of battlesOf(account))
      if (!battle.isSeen && lastHeard < battle.startedAt + ANSWER_SECONDS) battle.isOwed = true;
  },

  // A start that is owed lapses at midnight, since the new day's tries make up for it.
  newDay({ account }) {
    for (const battle of battlesOf(account)) delete battle.isOwed;
  },
};

export class ModeBattles {
  /**
   * `enemiesIn` is given where levels follow one another in one run. Each result names the kills of the whole run then,
   * and counts only as many as its level has enemies.
   */
  constructor(
    private readonly mode: string,
    private readonly enemiesIn: (level: number, context: Context) => number = () => MOST_KILLS,
  ) {}

  /**
   * Starts a battle, in place of an earlier one that was never reported. `charge` takes the try, unless the player is
   * owed one.
   */
  start(context: Context, level: number, charge?: () => void): void {
    const { account, now } = context;
    if (this.triesOwed(account) === 0) charge?.();
    (account.modeBattles ??= {})[this.mode] = { level, startedAt: now };
    starting.add(context);
  }

  /** The tries, 1 or 0, that the player has beside those that the mode counts. */
  triesOwed({ modeBattles }: Account): number {
    const battle = modeBattles?.[this.mode];
    return battle?.isOwed && !battle.award ? 1 : 0;
  }

  /** Called when the battle was lost: no result of it counts any more. */
  abandon({ account }: Context): void {
    delete account.modeBattles?.[this.mode];
  }

  /** The battle that was started and not yet reported. */
  running({ account }: Context): ModeBattle | undefined {
    const battle = account.modeBattles?.[this.mode];
    return battle?.award ? undefined : battle;
  }

  /** Runs `pay` and counts the kills for the first report of a battle; a repeated one gets the same award. */
  settle(
    context: Context,
    { level, killNum }: { level: number; killNum: number },
    pay: () => CommonAward,
  ): { award: CommonAward; repeat: boolean } {
    const battle = context.account.modeBattles?.[this.mode];
    if (battle?.level !== level) return refuse('战斗已失效，请重新挑战');
    if (battle.award) return { award: battle.award, repeat: true };
    battle.award = pay();
    context.bump('kill', Math.min(killNum, this.enemiesIn(level, context)));
    return { award: battle.award, repeat: false };
  }
}
