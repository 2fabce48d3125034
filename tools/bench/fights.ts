/** What is heard while a prepared account fights its next stages as fast as it may. */
import { Genneral } from '#client/units/defenders/genneral';
import { PDA } from '#core/PDA';
import { type Sound, STEP } from '#engine';
import type { preparedServers } from '#server/game';
import { startGame } from '#testing';
import { controller } from '#testing/battle';

const SECONDS = 150;
const isBlow = (event: string) => /^(hit|shoot)/.test(event);

export interface Fight {
  seconds: number;
  effects: { at: number; sound: Sound }[];
  /** The blows of generals that have a sound, and how long before them that began. */
  blows: { sound: Sound; ahead: number }[];
}

export function fight(account: keyof typeof preparedServers): Fight {
  const game = startGame({ account });
  const field = controller();
  const listened = new Set<Genneral>();
  const fought: Fight = { seconds: SECONDS, effects: [], blows: [] };
  let now = 0;
  game.device.audio.playEffect = (sound) => {
    fought.effects.push({ at: now, sound });
    return () => {};
  };

  /** Notes how long before a general's blow its sound began: a clip raises that a moment earlier. */
  function listenTo(general: Genneral): void {
    const { body } = general;
    const onEvent = body.onEvent;
    let sounding: { at: number; sound: Sound } | undefined;
    listened.add(general);
    body.onEvent = (entry, event) => {
      const before = fought.effects.length;
      onEvent?.(entry, event);
      if (event.startsWith('sound_')) sounding = fought.effects[before];
      else if (sounding && isBlow(event)) {
        fought.blows.push({ sound: sounding.sound, ahead: now - sounding.at });
        sounding = undefined;
      }
    };
  }

  field.turnAutoSkill(true);
  field.setSpeed(PDA.Fight.maxSpeed);
  game.tap('btn_levelStart');
  for (; now < SECONDS; now += STEP) {
    for (const general of field._szwjArr)
      if (general instanceof Genneral && !listened.has(general)) listenTo(general);
    game.step();
  }
  game.killServer();
  return fought;
}
