/** The buffs that a general carries: their timers, their marks, and what they add up to. */
import type { BuffKind } from '#content/tables/generals/skillTypes';
import { Component, timers, tween } from '#engine';
import { CountedMarks, type MarkName } from '../effects/index.ts';
import { buffRow } from '../rows.ts';
import type { Genneral } from './genneral.ts';

const marks: Partial<Record<BuffKind, MarkName>> = {
  crit: 'strength',
  attack: 'strength',
  glAttack: 'strength',
  sattack: 'weakness',
  attackspeed: 'quicken',
  sattackspeed: 'slow',
  defence: 'defence',
};

/** The buffs whose coming floats up as a word, with the number of the word's picture. */
const words: Partial<Record<BuffKind, number>> = { attack: 4, sattack: 8, attackspeed: 9, sattackspeed: 10 };

/** Words that come together rise so many seconds apart. */
const WORD_GAP = 0.35;

const debuffs: readonly (BuffKind | undefined)[] = ['sattack', 'sattackspeed', 'jx', 'th'];

export class Buffs extends Component {
  /** What the buffs change for the general itself; the damage formula reads the list on its own. */
  readonly _zyBuffData = { attackSpeed: 0, skillcd: 0, addDistance: 0, addSkillDistance: 0 };
  private readonly marks: CountedMarks;
  /** When each kind of word last set out, or will. */
  private readonly wordTimes = new Map<BuffKind, number>();

  constructor(private readonly general: Genneral) {
    super();
    this.marks = new CountedMarks(general.node);
  }

  has(buffId: number): boolean {
    return this.general._buffArr.includes(buffId);
  }

  /** Gives the general a buff for its duration. Copies of one buff stack, and end one by one. */
  add(buffId: number): void {
    const buff = buffRow(buffId);
    if (!buff) return;
    const { field, controls, _buffArr } = this.general;
    const mark = marks[buff.type];
    _buffArr.push(buffId);
    this.fold();
    if (mark) this.marks.raise(mark);
    this.floatWord(buff.type);
    const share = controls._decontrol && debuffs.includes(buff.type) ? 0.5 : 1;
    this.scheduleOnce(() => {
      this.drop(buffId);
      if (mark) this.marks.lower(mark);
    }, buff.time * share / field.speedRate);
  }

  /** Gives the general a buff for its duration, unless he has it already. */
  addOnce(buffId: number): void {
    if (!this.has(buffId)) this.add(buffId);
  }

  /** Gives the general one lasting copy of a buff, without a mark, until `drop` removes it. */
  keep(buffId: number): void {
    if (this.has(buffId)) return;
    this.general._buffArr.push(buffId);
    this.fold();
  }

  /** Removes one copy of a buff. */
  drop(buffId: number): void {
    const { _buffArr } = this.general;
    const place = _buffArr.indexOf(buffId);
    if (place < 0) return;
    _buffArr.splice(place, 1);
    this.fold();
  }

  dropDebuffs(): void {
    for (const buffId of this.general._buffArr.filter((id) => debuffs.includes(buffRow(id)?.type)))
      this.drop(buffId);
    this.marks.release('weakness');
    this.marks.release('slow');
  }

  fold(): void {
    const { _heroSxData: stats, _buffArr, controls } = this.general;
    const sum = this._zyBuffData;
    sum.attackSpeed = sum.addDistance = sum.addSkillDistance = 0;
    sum.skillcd = stats.CDreductionpro;
    controls.immune = false;
    for (const buffId of _buffArr) {
      const buff = buffRow(buffId);
      if (!buff) continue;
      const { type, value } = buff;
      const speed = stats.aspd * value / 100;
      if (type === 'attackspeed') sum.attackSpeed += speed;
      // Slows of one strength don't add up: a further one counts only if it is stronger than the sum so far.
      else if (type === 'sattackspeed' && sum.attackSpeed > -speed) sum.attackSpeed -= speed;
      else if (type === 'skillcd' || type === 'addDistance' || type === 'addSkillDistance')
        sum[type] += value;
      else if (type === 'miany') controls.immune = true;
    }
  }

  private floatWord(kind: BuffKind): void {
    const { wordTimes } = this;
    const { now } = timers;
    if (!words[kind] || now < (wordTimes.get(kind) ?? -Infinity) + WORD_GAP) return;
    const start = Math.max(now, Math.max(...wordTimes.values()) + WORD_GAP);
    wordTimes.set(kind, start);
    const word = (
      <sprite frame={`textrue/pkBuff/piaozi_${words[kind]}`} y={80} scale={0.9} opacity={0} zIndex={101} />
    );
    tween(this.node.addChild(word)).delay(start - now).set({ opacity: 255 }).to(0.8, { y: 140 }).to(0.5, {
      opacity: 0,
    }).destroyNode().start();
  }
}
