/*
 * Checks floating tips, the battle mode event and sound through `vv` and `G`, as features reach
 * them. Each test starts the engine first, then steps time with `player.wait` or reads what the
 * device stored, plays or has heard. The waits are chosen around the delays in the tip queue and
 * the effects player, so a changed delay there can break them.
 */
import { describe, expect, test, vi } from 'vitest';
import { assets, definePrefab, stage } from '#engine';
import { startEngine } from '#testing';
import { G } from '../G.ts';
import { vv } from '../vv.ts';

const clip = (name: string) => assets.get('sound', 'sound', name);

describe('floating tips', () => {
  definePrefab('prefab/global/tips', [], () => (
    <node>
      <label name="txt" text="" />
    </node>
  ));
  // Looks only in the current scene, so a tip that went with an old scene doesn't count.
  const shown = () => stage.scene.children.filter(({ name }) => name === 'tips');
  const heights = () => shown().map((tip) => `${tip.nameMap().txt.getString()} ${tip.y}`);

  test('come one after another, the newest lowest, then rise and go', () => {
    const player = startEngine();
    for (const text of ['甲', '乙', '丙']) vv.configMgr.addTips(text);
    expect(heights()).toEqual(['甲 1000']);
    // Tips start at 0, 0.1 and 0.2 seconds, so all three are up and the oldest has been pushed
    // twice: 1000 + 2 × 60 = 1120.
    player.wait(0.25);
    expect(heights()).toEqual(['甲 1120', '乙 1060', '丙 1000']);
    // At 0.85 only the first tip rises, since it rests until 0.1 + 0.7 = 0.8; the second follows
    // at 0.9.
    player.wait(0.6);
    expect(shown().map(({ y }) => y)).toEqual([expect.toSatisfy((y: number) => y > 1120), 1060, 1000]);
    player.wait(0.8);
    expect(shown()).toEqual([]);
  });

  test('go on in the next scene', () => {
    const player = startEngine();
    for (const text of ['甲', '乙']) vv.configMgr.addTips(text);
    stage.loadScene('Blank');
    player.wait(0.2);
    expect(heights()).toEqual(['乙 1000']);
  });
});

test('only a change of the battle mode is announced', () => {
  startEngine();
  const changed = vi.fn();
  G.event.on('gameModel_change', changed);
  // The mode starts as 1, so only the step from 1 to 0 is a change.
  for (const mode of [1, 0, 0]) vv.gameMgr.setGameModel(mode);
  expect(changed).toHaveBeenCalledOnce();
});

describe('sound', () => {
  test('is on unless the device says otherwise', () => {
    const { stored } = startEngine().device;
    // Anything but "0" counts as on, and "loud" is written anew as "1".
    stored.set('soundVolume', '0').set('musicVolume', 'loud');
    vv.audioMgr.init();
    expect([vv.gameMgr.musicValue, vv.gameMgr.soundValue, stored.get('musicVolume')]).toEqual([
      true,
      false,
      '1',
    ]);
  });

  test('music that was asked for while it was off plays when it is switched on', () => {
    const { device } = startEngine();
    vv.gameMgr.playBGMusic('sound/hallBg');
    vv.gameMgr.setMusic(false);
    vv.gameMgr.playBGMusic('sound/uijjc');
    expect(device.music).toBeUndefined();
    vv.gameMgr.setMusic(true);
    // Without the fallback, a missing clip would let `undefined` match a player that is silent.
    expect(device.music).toBe(clip('uijjc') ?? 'a clip');
  });

  test('an effect is late only the first time, and silent when switched off or stopped', () => {
    const player = startEngine();
    const { heard } = player.device;
    vv.gameMgr.playEffect('sound/click');
    // Stopped while its clip still loads, so it must not be heard later either.
    vv.gameMgr.playEffect('sound/feng', true)();
    player.wait(0.4);
    expect(heard).toEqual([]);
    // Now 0.6 seconds have passed, more than the load delay of 0.5, so the first click has played
    // and the next one sounds at once.
    player.wait(0.2);
    vv.gameMgr.playEffect('sound/click');
    vv.gameMgr.setSound(false);
    vv.gameMgr.playEffect('sound/click');
    expect(heard).toEqual([clip('click'), clip('click')]);
  });
});
