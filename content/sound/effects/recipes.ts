/** The sound effects, by the names that the game plays them by. */
import { type Recipe, sound } from '#content/recipes';
import { allianceSounds } from './alliance.ts';
import { battleSounds } from './battle.ts';
import { crySounds } from './cries.ts';
import { eggSounds } from './eggs.ts';
import { fairSounds } from './fairs.ts';
import { gearSounds } from './gear.ts';
import { generalSounds } from './generals.ts';
import type { SoundEffect } from './layers.ts';
import { manorSounds } from './manor.ts';
import { pvpSounds } from './pvp.ts';
import { expeditionSounds } from './expedition.ts';
import { ranchSounds } from './ranch.ts';
import { renderEffect, takesOf } from './render.ts';
import { plainAttackSounds } from './plainAttacks.ts';
import { prizeEventSounds } from './prizeEvents.ts';
import { screenSounds } from './screens.ts';
import { shopSounds } from './shop.ts';

const sampleRate = 32_000;

export const soundEffects: Record<string, SoundEffect> = {
  ...screenSounds,
  ...battleSounds,
  ...plainAttackSounds,
  ...crySounds,
  ...generalSounds,
  ...pvpSounds,
  ...allianceSounds,
  ...gearSounds,
  ...fairSounds,
  ...shopSounds,
  ...expeditionSounds,
  ...prizeEventSounds,
  ...eggSounds,
  ...ranchSounds,
  ...manorSounds,
};

export const recipes: Recipe[] = Object.entries(soundEffects).map(([name, effect]) =>
  sound('sound', name, () => ({
    sampleRate,
    fanfare: effect.fanfare,
    takes: Array.from({ length: takesOf(effect) }, (_, take) => renderEffect(effect, sampleRate, take)),
  }))
);
