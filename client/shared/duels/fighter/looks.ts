/** How states and blows look on a lord. */
import { g_skinAtlas } from '#core/resPath';
import { buffKind, passiveKind } from '#rules/duels';
import type { EffectOptions } from '../../effects/Effect.ts';
import type { MarkName } from '../../effects/marks.ts';

/** `icons` are the frames "buff_…" and `words` the frames "piaozi_…" of the atlas "pkBuff". */
export interface StateLook {
  icons?: number[];
  words?: (number | 'miss')[];
  marks?: MarkName[];
}

/** How each buff and passive looks, by its `touchId`. */
export const stateLooks: Record<number, StateLook | undefined> = {
  [buffKind.stunned]: { icons: [4], marks: ['stun'] },
  [buffKind.hastened]: { words: [9], marks: ['quicken'] },
  [buffKind.frozen]: { icons: [3], marks: ['duelFreeze'] },
  [buffKind.chilled]: { icons: [10], words: [10], marks: ['chill'] },
  [buffKind.armourBroken]: { icons: [6], marks: ['armourBreak'] },
  [buffKind.crushed]: { icons: [6, 8], words: [8, 11], marks: ['weakness', 'armourBreak'] },
  [buffKind.strengthened]: { icons: [7], words: [4], marks: ['strength'] },
  [buffKind.shielded]: { words: [5], marks: ['duelShield'] },
  [buffKind.openingStrength]: { icons: [7], words: [4], marks: ['strength'] },
  [buffKind.openingHaste]: { icons: [9], words: [9], marks: ['quicken'] },
  [buffKind.warded]: { words: [7], marks: ['duelShield'] },
  [buffKind.frostbitten]: { icons: [8, 10], words: [8, 10], marks: ['weakness', 'chill'] },
  [buffKind.burning]: { icons: [6], words: [11], marks: ['armourBreak', 'fire'] },
  [buffKind.cowed]: { icons: [8], words: [8], marks: ['weakness'] },
  [buffKind.missed]: { words: ['miss'] },
  [passiveKind.counter]: { words: [12] },
  [passiveKind.spikes]: { words: [6] },
  [passiveKind.thorns]: { words: [6] },
};

interface HitLook extends EffectOptions {
  path: string;
  /** The effect is drawn for a blow from the left, and mirrored for one from the right. */
  hasDirection?: boolean;
}

const CHEST = 100;
const chest = (name: string, rest?: Partial<HitLook>): HitLook => ({
  path: `textrue/behitEffect/${name}`,
  y: CHEST,
  scale: 1.8,
  ...rest,
});

/** The effect on a lord who is hit, by the attacker's clip. */
export const hitLooks: Record<string, HitLook | undefined> = {
  attack4: chest('eff_behit'),
  attack5: chest('behit_014'),
  attack10: chest('behit_035', { clip: 'a1' }),
  skill3: chest('behit_003', { skin: 't1' }),
  skill5: { path: 'textrue/heropkSkin/behit_t5', scale: 1.5, hasDirection: true },
  skill10: { path: 'textrue/heropkSkin/behit_t10', scale: 1.8, hasDirection: true },
  skill11: { path: 'textrue/heropkSkin/behit_t11', scale: 1.8 },
  skill12: { path: 'textrue/behitEffect/skill_029', scale: 1.8 },
  skill13: { path: 'textrue/heropkSkin/behit_t13', hasDirection: true },
  // Each of the other weapons gets a blow of its own too, so that all twelve can be told apart.
  skill2: chest('behit_003', { skin: 't2', hasDirection: true }),
  skill4: chest('eff_behit', { scale: 2.8 }),
  skill6: { path: 'textrue/heropkSkin/behit_t6', scale: 1.8 },
  skill7: chest('behit_003', { skin: 't3', scale: 3.2, hasDirection: true }),
  skill8: { path: 'textrue/heropkSkin/behit_t8', y: CHEST, scale: 1.8, hasDirection: true },
  skill9: chest('behit_035', { clip: 'a1', next: 'a2', y: 0, scale: 2.6 }),
};

export const thornsLook = chest('skill3');

/** The picture of a weapon in the ring that shows its cooldown. */
export const weaponIcon = (base: number): string => `${g_skinAtlas.wjequip}/godEquip_${base}`;

export const LORD = 'textrue/heropkSkin/zhugong';
export const SHOT = 'skeleton_data/zgbullet';
export const STADIUM = 'image/duel/stadium';

/** What a replay loads before it opens. */
export const fightAssets = [
  LORD,
  SHOT,
  'skeleton_data/vs',
  'skeleton_data/ani',
  STADIUM,
];
