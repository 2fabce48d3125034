/** Walks a combat log, action by action, and drives the lords on a stage. Whatever the log holds, it comes to an end. */
import { Component } from '#engine';
import type { CombatData, EventTouch, ReplyZgCombat } from '#protocol/messages/combatLog';
import { buffKind, openingBuffs, openingPassives, passiveKind } from '#rules/duels';
import type { heroPk } from './fighter/heroPk.ts';

/** Why a replay ends: a side has fallen, the bout limit was reached, or the log has run out. */
export type Ending = 'fallen' | 'limit' | 'exhausted';

export interface Audience {
  /** An action begins; `effect` is the attack, the skill or the lost turn. */
  action(bout: number, actor: heroPk, effect: EventTouch): void;
  /** A blow has landed, with these effects. */
  blow(effects: readonly EventTouch[]): void;
  /** The replay has ended. Called once. */
  end(ending: Ending): void;
}

export interface Pace {
  /** Seconds between an action's end and the next. */
  pause: number;
  mostBouts: number;
}

const LOST_TURN_SECONDS = 0.5;
const strikes = ['attack', 'use_skill'];
const lostTurns = ['dizzy', 'frozen'];

const has = (effects: readonly EventTouch[], key: string, kinds: readonly number[]) =>
  effects.some((effect) => effect.key === key && kinds.includes(effect.touchId));

/** The player of a log. It lives on the stage's node, so its timers end with that. */
export class Playback extends Component {
  isOver = false;
  private bout = 0;
  private action = 0;

  constructor(
    private readonly log: ReplyZgCombat,
    readonly fighters: readonly heroPk[],
    private readonly pace: Pace,
    private readonly audience: Audience,
  ) {
    super();
  }

  stepIn(seconds: number): void {
    this.scheduleOnce(() => this.step(), seconds);
  }

  /** Brings every living lord to the health that the log leaves him. */
  jumpToEnd(): void {
    for (const { id, hp } of this.log.gameEnd) this.fighter(id)?.setHp(hp);
    this.endIfFallen();
  }

  end(ending: Ending): void {
    if (this.isOver) return;
    this.isOver = true;
    this.audience.end(ending);
  }

  private fighter(id: number): heroPk | undefined {
    return this.fighters.findLast(({ entry }) => entry.id === id);
  }

  private endIfFallen(): void {
    const sides = new Set(this.fighters.filter(({ isAlive }) => isAlive).map(({ isOwn }) => isOwn));
    if (sides.size < 2 && this.fighters.some(({ isAlive }) => !isAlive)) this.end('fallen');
  }

  private step(): void {
    if (this.isOver) return;
    if (this.bout >= this.pace.mostBouts) return this.end('limit');
    let bout = this.log.history.at(this.bout);
    while (bout && this.action >= bout.attack.actionList.length) {
      this.fighter(bout.actionUser)?.setBoutEnd(bout);
      this.action = 0;
      bout = this.log.history.at(++this.bout);
    }
    if (bout) this.begin(bout, bout.attack.actionList[this.action++].actionList);
    else this.end('exhausted');
  }

  private begin(bout: CombatData, effects: readonly EventTouch[]): void {
    if (has(effects, 'touch_passive', openingPassives)) {
      for (const { key, id, touchId, value2 } of effects)
        if (key === 'add_buff' && openingBuffs.includes(touchId)) this.fighter(id)?.setBuff(touchId, value2);
    }
    const freezes = has(effects, 'touch_passive', [passiveKind.frostTouch])
      && has(effects, 'add_buff', [buffKind.frozen]);
    if (freezes && this.action >= bout.attack.actionList.length)
      this.fighter(bout.actionUser)?.setBoutEnd(bout);

    const deed = effects.find(({ key }) => strikes.includes(key) || lostTurns.includes(key));
    const actor = deed && this.fighter(deed.id);
    if (!actor) return this.stepIn(0);
    const isLost = lostTurns.includes(deed.key);
    const target = this.fighter(deed.targetId);
    const isPlayed = !isLost && target && actor.strike({
      target,
      isSkill: deed.key === 'use_skill',
      landed: () => this.apply(effects, bout.attack.useSkill),
      ended: () => this.afterStrike(bout),
    });
    if (isLost || isPlayed) this.audience.action(this.bout, actor, deed);
    if (!isPlayed) this.stepIn(isLost ? LOST_TURN_SECONDS : 0);
  }

  private apply(effects: readonly EventTouch[], isSkill: boolean): void {
    if (this.isOver) return;
    let thorny: heroPk | undefined;
    for (const { key, id, touchId, value, value2 } of effects) {
      const fighter = this.fighter(id);
      if (!fighter) continue;
      if (key === 'touch_passive' || (key === 'add_buff' && !openingBuffs.includes(touchId)))
        fighter.setBuff(touchId, value2);
      if (key === 'touch_passive' && touchId === passiveKind.thorns) thorny = fighter;
      if (key === 'add_hp' && value) fighter.addHp(value);
      if (key !== 'injured' || !value) continue;
      fighter.injured(value, value2 === 1 ? 'critical' : isSkill ? 'skill' : 'plain');
      if (thorny && thorny !== fighter) fighter.showThorns();
    }
    this.audience.blow(effects);
    this.endIfFallen();
  }

  private afterStrike({ boutEnd }: CombatData): void {
    if (this.isOver) return;
    for (const { key, id, touchId, value } of boutEnd.passive) {
      if (key === 'touch_passive' && touchId === passiveKind.thorns) this.fighter(id)?.setBuff(touchId, 1);
      if (key === 'add_hp' && value) this.fighter(id)?.addHp(value);
    }
    this.stepIn(this.pace.pause);
  }
}
