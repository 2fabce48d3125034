/** Shows generals, enemies and the lord in windows. The functions take a node that carries a `Puppet`. */
import { assets, log, type Node, Puppet, type PuppetData } from '#engine';
import { generalOfSkin, generalOfType } from '#rules/items';
import { rolePath } from '#rules/roles';
import { G } from '../G.ts';
import { g_heroRes, g_prefabPath, g_roleRes, type PuppetRow } from '../resPath.ts';
import { services } from '../services.ts';
import { G_createPrefab } from '../util/pools.ts';
import { vv } from '../vv.ts';

/** The path of a puppet in one of the catalogues. */
export function g_getEffect(id: number, catalogue: readonly PuppetRow[]): string | undefined {
  const path = catalogue.find((row) => row.id === id)?.spinePath;
  if (!path) log.warn('--------资源未找到--------', id);
  return path;
}

/** Fetches the pictures of an effect in all its skins, which would otherwise come with its first frame. */
export function prefetchSkins(path: string): void {
  assets.load('puppet', 'resources', path, (data) => {
    for (const skin of Object.keys(data.skins)) assets.prefetchPuppet(data, skin);
  });
}

const skinNameOf = (skinId: number) => vv.gameMgr.skin[skinId]?.skinName || 't1';

/** Fetches the pictures of a general in one of his skins. */
export function prefetchGeneral(skinId: number): void {
  const path = g_getEffect(generalOfSkin(skinId), g_roleRes);
  if (path)
    assets.load('puppet', 'roleBundle', path, (data) => assets.prefetchPuppet(data, skinNameOf(skinId)));
}

function showRole(
  node: Node,
  role: number,
  skin: string,
  clip: string,
  loop: boolean,
  done?: () => void,
): void {
  const path = g_getEffect(role, g_roleRes);
  if (!path) return;
  node.require(Puppet).load(path, (puppet) => {
    puppet.setSkin(skin);
    puppet.onComplete = done;
    puppet.setAnimation(0, clip, loop);
  }, 'roleBundle');
}

/** Shows a general in one of his skins. */
export function setWjSkin(node: Node, skinId: number, clip = 'ui', loop = true, done?: () => void): void {
  showRole(node, generalOfSkin(skinId), skinNameOf(skinId), clip, loop, done);
}

/** Shows a general, given by his item type, in his first skin. */
export function setWjSpain(node: Node, type: number, clip = 'ui', loop = true, done?: () => void): void {
  showRole(node, generalOfType(type), 't1', clip, loop, done);
}

interface Room {
  width: number;
  height: number;
}

/** Beyond this scale a figure's picture blurs. */
const LARGEST = 1.85;

/** Makes a figure as large as its room allows, weapon and plumes included, and centres it. */
export function fitInto(room: Room, figure: Node, { bounds: [left, , right, top] }: PuppetData): void {
  figure.scale = Math.min(LARGEST, room.width / (right - left), room.height / top);
  figure.x = -figure.scale * (left + right) / 2;
}

/** Fits the figure of a general, given by his id, into its room. */
export function fitFigure(figure: Node, id: number, room: Room): void {
  assets.load('puppet', 'roleBundle', rolePath(id), (data) => fitInto(room, figure, data));
}

export function setMonsterSpain(node: Node, id: number, clip = 'idle', loop = true, done?: () => void): void {
  const wearsGeneral = id >= 500 || (id >= 139 && id <= 141);
  showRole(node, G.gc.monster[id]?.skin, wearsGeneral ? 't1' : 'default', clip, loop, done);
}

/** The puppet's slots in which a mounted lord keeps his own skin. */
const riderSlots = ['st', 'pf', 's1', 's2', 'tui1', 'tui2', 'tou'];

/** What the lord wears: the id of a table's row, or the name of the puppet's skin itself; 0 for none. */
type Outfit = number | string | undefined;

const skinName = (outfit: Outfit, ofRow: (id: number) => string | undefined) =>
  typeof outfit === 'number' ? ofRow(outfit) : outfit;

/** Dresses a puppet that holds the lord's figure. */
export function dressLord(puppet: Puppet, skin: Outfit, weapon?: Outfit, mount?: Outfit): void {
  const body = skinName(skin || 501, (id) => G.gc.skinList[id]?.skin) ?? '';
  const horse = skinName(mount, (id) => G.gc.mount[id]?.skinID);
  const blade = skinName(weapon, (id) => G.gc.heroEquip[id]?.skin);
  puppet.setSkin(horse || body);
  if (horse) { for (const slot of riderSlots) puppet.setAttachment(slot, body); }
  if (blade) puppet.setAttachment('wuqi', blade);
}

export function setLordSpain(
  node: Node,
  skin: Outfit = 501,
  weapon?: Outfit,
  mount?: Outfit,
  scale = 1,
  wing = 0,
): void {
  node.require(Puppet).load(g_heroRes[0].spinePath, (puppet) => {
    node.scale = (mount ? 0.8 : 1) * scale;
    dressLord(puppet, skin, weapon, mount);
    puppet.setAnimation(0, 'idle', true);
    setzgWing(node, wing, scale, Boolean(mount), 3);
  }, 'resources');
}

/**
 * Shows the wings behind a lord's figure, or hides them; a newer server may name wings that aren't in the table. `kind`
 * says where the figure stands.
 */
export function setzgWing(
  lord: Node,
  wingId: number | undefined,
  scale = 1,
  mounted = false,
  kind = 0,
): void {
  const worn = lord.parent?.getChildByName('wingItem');
  const isKnown = G.gc.wingCodex[wingId ?? 0] !== undefined;
  if (worn) worn.active = isKnown;
  if (!wingId || !isKnown) return;
  const wing = worn ?? G_createPrefab(g_prefabPath.wingItem);
  if (!wing) return;
  wing.parent = lord.parent;
  services.initWing?.(wing, { lord, wingId, scale, mounted, kind });
}

/** An event of a clip such as "sound_dao" plays that sound. */
export function playEffectWithTrackEvent(event: string): void {
  if (event.startsWith('sound_')) vv.gameMgr.playEffect(`sound/${event.slice(event.lastIndexOf('_') + 1)}`);
}
