/** All that must be there before the scene "Game" opens. */
import { assets, type BundleName, host } from '#engine';
import { loadDocument, loadTable } from '#core/config/load';
import { ResourceMgr } from '#core/ResourceMgr';
import { g_audios, g_effects, g_heroEffectRes, g_heroRes, g_roleRes, g_skinAtlas } from '#core/resPath';
import { vv } from '#core/vv';
import type { ReplyLogin } from '#protocol/messages/login';
import { GENERAL_COUNT, rolePath } from '#rules/roles';
import { documentNames, tableNames } from '#rules/tables';

export type Load = (done: () => void) => void;

const MAPS = 15;

const puppets = (rows: readonly { spinePath: string }[], bundle: BundleName) =>
  rows.map(({ spinePath }): Load => (done) => ResourceMgr.loadRes(spinePath, 'puppet', done, bundle));

/** The loads that run behind the start panel. Prefabs ship with the code, so there are none among them. */
export const battleLoads: readonly Load[] = [
  ...Object.values(g_skinAtlas).map((path): Load => (done) =>
    ResourceMgr.loadRes(path, 'atlas', done, 'preBundle')
  ),
  ...puppets(g_roleRes, 'roleBundle'),
  ...puppets([...g_heroRes, ...g_heroEffectRes, ...g_effects], 'resources'),
  (done) => ResourceMgr.getBundle('sound', done),
];

/** The loads that wait for the login, because filing a table may read the player's data. */
export const configurationLoads: readonly Load[] = [
  ...documentNames.map((name): Load => (done) => loadDocument(name, done)),
  ...Array.from(
    { length: MAPS },
    (_, at): Load => (done) => ResourceMgr.loadRes(`textrue/map/map_${at + 1}`, 'picture', done),
  ),
  ...tableNames.map((name): Load => (done) => loadTable(name, done)),
];

const isPicture = (file: string) => /\.(webp|png)$/.test(file);

const picturesOf = (screen: string) =>
  assets.filesAhead(screen).filter(isPicture).map((file): Load => (done) =>
    host.preparePages([file], () => done())
  );

/**
 * The pictures with which everybody's game begins. Without them the game would open, and stand still until they come.
 */
export const firstPictures = (): Load[] => picturesOf('battle');

/** What a player's main screen shows beyond the first pictures: buttons that have opened, and the seated generals. */
export function picturesFor({ gkNum, curSZArr }: ReplyLogin): Load[] {
  if (gkNum === 0) return [];
  // A newer server may seat a general whom this client can't draw.
  const drawn = curSZArr.filter(({ id }) => id <= GENERAL_COUNT);
  const generals = drawn.map(({ id }): Load => (done) =>
    ResourceMgr.loadRes(
      rolePath(id),
      'puppet',
      (puppet) => assets.prefetchPuppet(puppet, '', done),
      'roleBundle',
    )
  );
  return [...picturesOf('windows'), ...generals];
}

const isEffect = (path: string) =>
  assets.get('sound', 'sound', path.replace('sound/', ''))?.loopStart === undefined;

/**
 * All effects, those of the catalogue first, and the battle's music; other music comes when it is played. They don't
 * count towards the progress: a sound that is late is merely not heard.
 */
export function loadSounds(): void {
  ResourceMgr.getBundle('sound', () => {
    const others = assets.paths('sound').map((name) => `sound/${name}`);
    const effects = [...Object.values(g_audios), ...others].filter(isEffect);
    for (const path of new Set([...effects, g_audios.gameBg])) vv.audioMgr.loadAudios(path);
  });
}

/** One round of loads, of which each counts once. */
export class Round {
  private readonly finished = new Set<Load>();

  constructor(readonly loads: readonly Load[]) {}

  get count(): number {
    return this.finished.size;
  }

  start(): void {
    for (const load of this.loads) load(() => this.finished.add(load));
  }
}
