/** The sound effects, by the names that the game plays them by. */
import { type Recipe, sound } from '#content/recipes';
import { allianceSounds } from './alliance.ts';
import { battleSounds } from './battle.ts';
import { crySounds } from './cries.ts';
import { eventSounds } from './events.ts';
import { generalSounds } from './generals.ts';
import type { SoundEffect } from './layers.ts';
import { lordSounds } from './lord.ts';
import { modeSounds } from './modes.ts';
import { pvpSounds } from './pvp.ts';
import { renderEffect, takesOf } from './render.ts';
import { plainAttackSounds } from './plainAttacks.ts';
import { screenSounds } from './screens.ts';
import { shopSounds } from './shop.ts';

/**
 * Gathers the effect tables into one lookup by name and wraps each entry in a recipe that renders
 * its takes. The table is also what timing.ts reads to find a sound's peak, at a lower rate of its
 * own, so this rate affects only the finished recipes. It must stay well above twice the 5000 Hz
 * at which the renderer cuts off the highs.
 */
const sampleRate = 32_000;

/**
 * The tables share one set of names: if two of them use the same key, the later spread silently
 * replaces the earlier effect. The wide Record type also means that a mistyped name is not caught
 * at compile time; secondsAhead would then hand undefined to renderEffect, which throws.
 */
export const soundEffects: Record<string, SoundEffect> = {
  ...screenSounds,
  ...battleSounds,
  ...plainAttackSounds,
  ...crySounds,
  ...generalSounds,
  ...pvpSounds,
  ...allianceSounds,
  ...lordSounds,
  ...modeSounds,
  ...shopSounds,
  ...eventSounds,
};

/**
 * Rendering sits inside the function handed to sound, so this map itself computes no samples. Take
 * 0 keeps the written pitch and later takes are slightly detuned, with the take number seeding the
 * randomness, so their order matters. The number of takes also grows with the tunes: levelup has
 * four in each layer, so it gets four takes and each tune is rendered once.
 */
export const recipes: Recipe[] = Object.entries(soundEffects).map(([name, effect]) =>
  sound('sound', name, () => ({
    sampleRate,
    fanfare: effect.fanfare,
    takes: Array.from({ length: takesOf(effect) }, (_, take) => renderEffect(effect, sampleRate, take)),
  }))
);
