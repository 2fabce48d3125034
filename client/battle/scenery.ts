/** What the controller shows around the fight: the ground, the boss's banner, the gates between scenes. */
import { GameMode, modeFeatures } from '#core/battleModes';
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { assets, type Node, Puppet, Sprite } from '#engine';
import type { GameNodes } from './Game.prefab.tsx';

const emblems = ['image/game/camp_wei', 'image/game/camp_shu', 'image/game/camp_wu'];

/** Changes the ground. The old one stays until the new one can be drawn. */
export function changeBg({ bg, emblem }: GameNodes, path: string, stillWanted: () => boolean): void {
  const frame = assets.frame(path);
  if (frame && bg.require(Sprite).frame) {
    assets.prefetch([frame], () => bg.isValid && stillWanted() && bg.setSpriteFrame(frame));
  } else bg.setSpriteFrame(path);

  const camp = vv.gameMgr.gameModel === GameMode.war ? modeFeatures.war?.nation() : undefined;
  emblem.active = camp !== undefined;
  if (camp) emblem.setSpriteFrame(emblems[camp - 1]);
}

function play(node: Node, path: string, clip: string, skin: string, done: () => void): void {
  node.active = true;
  node.require(Puppet).load(path, (puppet) => {
    puppet.setSkin(skin);
    puppet.onComplete = done;
    puppet.setAnimation(0, clip);
  });
}

/** Fetches the boss's banner ahead, which is over sooner than its pixels would arrive. */
export function prefetchBanner(): void {
  assets.load('puppet', 'resources', 'skeleton_data/bossAni', (banner) => assets.prefetchPuppet(banner));
}

/** Announces a boss with a banner. In the war, it names the level. */
export function showBossComing({ bossAni, boci }: GameNodes, warLevel?: number): void {
  vv.gameMgr.playEffect(g_audios.warning);
  boci.active = warLevel !== undefined;
  boci.setString(X.STR('第{1}波', warLevel ?? 0));
  play(
    bossAni,
    'skeleton_data/bossAni',
    'animation',
    boci.active ? 't2' : 't1',
    () => bossAni.active = false,
  );
}

export function openGates({ jumpSkin }: GameNodes): void {
  play(jumpSkin, 'skeleton_data/jumpSkin', 'open', '', () => jumpSkin.active = false);
}

export function closeGates({ jumpSkin }: GameNodes, closed: () => void = () => {}): void {
  play(jumpSkin, 'skeleton_data/jumpSkin', 'close', '', closed);
}
