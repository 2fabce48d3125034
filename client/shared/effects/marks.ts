/** The signs of a unit's states, and the flashes that have names of their own. */
import type { Node } from '#engine';
import { appearing, type Effect, type EffectOptions, playOnce, playStanding } from './Effect.ts';

interface Look extends EffectOptions {
  path: string;
  once?: boolean;
  /** Whether the mark hangs over the head instead of standing at the feet. */
  overhead?: boolean;
}

const looks = {
  stun: { path: 'skeleton_data/xy', overhead: true },
  disarm: { path: 'textrue/effect/buff_jiaoxie', overhead: true, ...appearing },
  taunt: { path: 'textrue/effect/buff_beichaofeng', overhead: true, ...appearing },
  aim: { path: 'textrue/bullet/skill_034', overhead: true, ...appearing },
  armourBreak: { path: 'textrue/neweffect/pojia', overhead: true },
  freeze: { path: 'textrue/skilleffect/behit_skill8', ...appearing },
  chill: { path: 'textrue/effect/buff_bing' },
  hoop: { path: 'textrue/effect/buff_037', ...appearing },
  paralysis: { path: 'textrue/neweffect/mabi' },
  twitch: { path: 'textrue/behitEffect/behit_035', clip: 'a1', next: 'a2', once: true },
  slow: { path: 'textrue/neweffect/jiansu', once: true },
  haste: { path: 'textrue/neweffect/jiayisu' },
  quicken: { path: 'textrue/neweffect/buff_jiasu', ...appearing },
  strength: { path: 'textrue/neweffect/buff_gongji', ...appearing },
  weakness: { path: 'textrue/neweffect/jiangongji' },
  defence: { path: 'textrue/effect/buff_fangyu', ...appearing },
  invulnerable: { path: 'textrue/effect/buff_wudi', ...appearing },
  shield: { path: 'skeleton_data/hd', ...appearing },
  focus: { path: 'textrue/effect/target' },
  heal: { path: 'textrue/effect/eff_jiaxue', once: true },

  fire: { path: 'textrue/behitEffect/buff_fire', clip: 'loop' },
  bleed: { path: 'textrue/neweffect/liuxue' },
  poison: { path: 'textrue/neweffect/zhongdu' },
  chains: { path: 'textrue/neweffect/suolian' },
  stack: { path: 'textrue/behitEffect/buff_054', ...appearing },
  ink: { path: 'textrue/bullet/buff_060' },

  summoning: { path: 'textrue/skilleffect/skill_boss2', once: true },
  witheringAura: { path: 'textrue/effect/shuairuo', clip: 'loop' },
  meteorRain: { path: 'textrue/behitEffect/skill_dk3', once: true },
  swordArray: { path: 'textrue/heropkSkin/zhuxianjianzhen', once: true },

  duelShield: { path: 'textrue/effect/buff_hudun', ...appearing },
  duelFreeze: { path: 'textrue/heropkSkin/frozen', ...appearing },
  duelArmourBreak: { path: 'textrue/neweffect/pojia', clip: 'a1', once: true, overhead: true },
  duelIceSpikes: { path: 'textrue/heropkSkin/behit_t5', once: true },
  duelLightning: { path: 'textrue/heropkSkin/behit_t10', once: true },
  duelFrostCut: { path: 'textrue/heropkSkin/behit_t11', once: true },
  duelHolySword: { path: 'textrue/heropkSkin/behit_t13', once: true },
} satisfies Record<string, Look>;

export type MarkName = keyof typeof looks;
export const markLooks: Readonly<Record<MarkName, Look>> = looks;

/** How marks sit on a unit. */
export interface Stature {
  /** The height of signs over the head. */
  readonly head: number;
  /** The height of what circles the head itself; `head` when absent. */
  readonly crown?: number;
  /** The size of all other marks. */
  readonly scale: number;
}

const usualStature: Stature = { head: 110, scale: 1 };

export function showMark(
  parent: Node,
  name: MarkName,
  { head, crown = head, scale }: Stature = usualStature,
): Effect {
  const { path, clip, next, once, overhead } = markLooks[name];
  const options = overhead
    ? { clip, next, y: name === 'stun' ? crown : head }
    : { clip, next, scale, around: true };
  return (once ? playOnce : playStanding)(parent, path, options);
}

/** A unit's marks that stand as long as at least one buff holds them. */
export class CountedMarks {
  private readonly standing = new Map<MarkName, { count: number; effect: Effect | undefined }>();

  constructor(private readonly node: Node, private readonly stature?: Stature) {}

  has(name: MarkName): boolean {
    return this.standing.has(name);
  }

  /** Lets one more buff hold a mark. A buff that is not `shown` holds it without putting it up. */
  raise(name: MarkName, shown = true): void {
    const mark = this.standing.get(name) ?? { count: 0, effect: undefined };
    this.standing.set(name, mark);
    mark.count++;
    if (shown) mark.effect ??= showMark(this.node, name, this.stature);
  }

  lower(name: MarkName): void {
    const mark = this.standing.get(name);
    if (mark && --mark.count <= 0) this.release(name);
  }

  /** Takes the mark away, however many hold it. */
  release(name: MarkName): void {
    this.standing.get(name)?.effect?.fadeOut();
    this.standing.delete(name);
  }

  /** Puts the mark up or takes it away, for a state that is on or off and not counted by buffs. */
  set(name: MarkName, on: boolean): void {
    if (!on) this.release(name);
    else if (!this.has(name)) this.raise(name);
  }
}
