/**
 * One lord's turn, as a bout of the log. A replay changes health only when a blow lands, so all that heals or hurts
 * stands among the effects of a blow.
 */
import type { DuelState } from '#content/tables/lord/duelSkills';
import type { ActionEvent, CombatData, EventTouch } from '#protocol/messages/combatLog';
import type { Chance } from '#rules/chance';
import { buffKind, BURN_PERCENT, DANGER_PERCENT, passiveKind } from '#rules/duels';
import { type Blow, damageOf, isDodged } from './damage.ts';
import type { Fighter } from './Fighter.ts';

const effect = (key: string, { id }: Fighter, rest: Partial<EventTouch> = {}): EventTouch => ({
  key,
  id,
  targetId: 0,
  touchId: 0,
  value: 0,
  value2: 0,
  ...rest,
});

export class Turn {
  private readonly actions: ActionEvent[] = [];

  constructor(
    private readonly actor: Fighter,
    private readonly target: Fighter,
    private readonly chance: Chance,
  ) {}

  play(): CombatData {
    const { actor } = this;
    const lost = actor.has('frozen') ? 'frozen' : actor.has('stunned') && 'dizzy';
    // The cooldown is checked before it is counted down, and `useSkill` then sets it to `round`.
    // With a `round` of 3, his next three turns begin at 3, 2 and 1 and the fourth at 0, when the
    // skill is ready again. Lost turns count down too.
    const useSkill = !lost && actor.skill !== undefined && actor.cooldown === 0;
    actor.cooldown = Math.max(0, actor.cooldown - 1);
    // A lost turn never reaches `begin`, so it brings no regaining, no burn and no opening, yet
    // `endTurn` still counts his states down.
    if (lost) this.actions.push({ actionList: [effect(lost, actor)] });
    else if (useSkill) this.useSkill();
    else this.attack();
    const weaponry = actor.skill
      ? [effect('weaponry_cd', actor, { targetId: actor.id, value: actor.cooldown })]
      : [];
    return {
      actionUser: actor.id,
      attack: { actionList: this.actions, useSkill },
      boutEnd: { passive: [], buff: actor.endTurn(), weaponry },
    };
  }

  private get bothStand(): boolean {
    return this.actor.isAlive && this.target.isAlive;
  }

  private useSkill(): void {
    const { actor, target } = this;
    if (!actor.skill) return;
    const { blows = 1, round, drain = 0, onFoe, onSelf = [] } = actor.skill;
    actor.cooldown = round;
    // The actor can die here too, by the target's thorns.
    for (let blow = 0; blow < blows && this.bothStand; blow++) {
      this.begin('use_skill');
      this.strike({ ...actor.skill, isSkill: true }, drain / 100);
    }
    this.lay(onFoe, target);
    // The turn that is ending doesn't count against what he gains in it.
    this.lay(onSelf.map((state) => ({ ...state, turns: state.turns + 1 })), actor);
  }

  private attack(): void {
    const { actor, target, chance } = this;
    const attacks = chance.next() < actor.passiveShare('followUp') ? 2 : 1;
    for (let attack = 0; attack < attacks && this.bothStand; attack++) {
      this.begin('attack');
      // `begin` has already run, so regaining and burn happen even if the attack is dodged. A
      // dodge skips the blow, the states on hit and the counter.
      if (isDodged(actor, target, chance)) {
        this.note('add_buff', target, { touchId: buffKind.missed });
        continue;
      }
      this.strike({ percent: 100 });
      // Laid before the counter, so that a stun or freeze from this very hit keeps the target from
      // striking back.
      for (const { uid, onHit } of actor.passives) this.lay(onHit, target, uid);
      this.counter();
    }
  }

  private begin(key: 'attack' | 'use_skill'): void {
    const { actor } = this;
    // Read before the push, since a turn of several blows opens, regains and burns only once. The
    // push comes before those effects because `note` writes to the latest action.
    const isFirst = this.actions.length === 0;
    this.actions.push({ actionList: [effect(key, actor, { targetId: this.target.id })] });
    if (!isFirst) return;
    if (!actor.hasOpened) { for (const { uid, opening } of actor.passives) this.lay(opening, actor, uid); }
    actor.hasOpened = true;
    this.heal(actor.fullHealth * actor.passiveShare('regain'));
    // A burn never kills, or a dead lord would finish his blow.
    if (actor.has('burning'))
      this.hurt(actor, Math.min(Math.ceil(actor.fullHealth * BURN_PERCENT / 100), actor.health - 1));
  }

  private strike(blow: Blow, drain = 0): void {
    const { actor, target } = this;
    const { damage, critical } = damageOf(actor, target, blow, this.chance);
    const dealt = this.hurt(target, damage, critical);
    this.heal(dealt * (drain + actor.share('drain') + actor.passiveShare('drain')));
    // A passive's thorns are a percent of the health lost; the attribute's are a flat amount,
    // which strikes back even when a shield took the whole blow. With 200 lost, 10 percent and a
    // thorns share of 0.5, the actor suffers 20 * 1.5 = 30.
    const thorns = [
      ...target.passives.map(({ uid, thorns = 0 }) => ({ uid, back: dealt * thorns / 100 })),
      { uid: passiveKind.thorns, back: target.flat('thorns') },
    ];
    for (const { uid, back } of thorns) {
      if (back < 1 || !this.bothStand) continue;
      this.note('touch_passive', target, { touchId: uid });
      this.hurt(actor, Math.round(back * (1 + target.share('thorns'))));
    }
  }

  /**
   * A counter goes straight to `hurt`, so it is never dodged, drains nothing and sets off neither
   * thorns nor another counter.
   */
  private counter(): void {
    const { actor, target, chance } = this;
    for (const { counter } of target.passives) {
      if (!counter || !this.bothStand || target.has('stunned') || target.has('frozen')) continue;
      if (!chance.percent(counter.chance)) continue;
      const { damage, critical } = damageOf(target, actor, counter, chance);
      this.note('touch_passive', target, { touchId: passiveKind.counter });
      this.hurt(actor, damage, critical);
    }
  }

  /** Hurts the victim, and returns the health that he lost. */
  private hurt(victim: Fighter, damage: number, critical = false): number {
    // The log gets all that passed the shields, the caller only the health lost: a blow of 80 on
    // 50 health logs 80 and returns 50. The victim must still stand when this is called, or his
    // death would count as two kills.
    const before = victim.health;
    this.note('injured', victim, { value: victim.suffer(damage), value2: Number(critical) });
    if (!victim.isAlive) (victim === this.actor ? this.target : this.actor).kills++;
    if (!victim.wasInDanger && victim.health < victim.fullHealth * DANGER_PERCENT / 100) {
      victim.wasInDanger = true;
      for (const { uid, inDanger } of victim.passives) this.lay(inDanger, victim, uid);
    }
    return before - victim.health;
  }

  private heal(amount: number): void {
    const value = this.actor.heal(amount);
    if (value > 0) this.note('add_hp', this.actor, { value });
  }

  /**
   * Lays states on the bearer, each by its chance. `passive` is the `uid` of the passive skill that does so; a weapon's
   * skill has none.
   */
  private lay(states: readonly DuelState[] = [], bearer: Fighter, passive?: number): void {
    if (!bearer.isAlive) return;
    const laid = states.filter((state) => this.chance.percent(state.chance ?? 100) && bearer.gain(state));
    if (passive && laid.length > 0) {
      // Both lords may have the same passive, so its `uid` alone doesn't tell whose it is. One
      // without `onHit` works for its own bearer, at the opening or in danger; one with `onHit` is
      // credited to the actor.
      const owner = bearer.passives.some(({ uid, onHit }) => uid === passive && !onHit) ? bearer : this.actor;
      this.note('touch_passive', owner, { touchId: passive });
    }
    for (const { buff } of laid) this.note('add_buff', bearer, { touchId: buffKind[buff], value2: 1 });
  }

  /**
   * Needs an action that has been pushed before; without one the effect is silently dropped.
   */
  private note(key: string, fighter: Fighter, rest: Partial<EventTouch>): void {
    this.actions.at(-1)?.actionList.push(effect(key, fighter, rest));
  }
}
