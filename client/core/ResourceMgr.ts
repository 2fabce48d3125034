import {
  type AssetKind,
  assets,
  type AssetTypes,
  type BundleName,
  Component,
  findPrefab,
  type Frame,
  log,
  type Prefab,
} from '#engine';

interface Resources extends AssetTypes {
  /** Prefabs ship with the code: one is there as soon as its feature has loaded, whatever the bundle. */
  prefab: Prefab<string>;
}

/** The one loader. Requests for a file that is on its way share its load. */
export const ResourceMgr = {
  /** The asset, if it is loaded. */
  getRes<Kind extends keyof Resources>(
    path: string,
    kind: Kind,
    bundle?: BundleName,
  ): Resources[Kind] | undefined {
    const asset = kind === 'prefab'
      ? findPrefab(path)
      : assets.get(kind as AssetKind, bundle || 'resources', path);
    return asset as Resources[Kind] | undefined;
  },

  /** Calls back once for each path: at once for what is loaded, never for what doesn't exist. */
  loadRes<Kind extends keyof Resources>(
    paths: string | readonly string[],
    kind: Kind,
    loaded?: (asset: Resources[Kind]) => void,
    bundle: BundleName = 'resources',
  ): void {
    const deliver = (asset: unknown) => loaded?.(asset as Resources[Kind]);
    for (const path of [paths].flat()) {
      if (kind !== 'prefab') assets.load(kind as AssetKind, bundle, path, deliver);
      else if (findPrefab(path)) deliver(findPrefab(path));
      else log.error(`load asset err: there is no prefab "${path}"`);
    }
  },

  getBundle(name: BundleName, loaded: (bundle: BundleName) => void): void {
    assets.loadBundle(name, () => loaded(name));
  },
};

const slot = (name: BundleName) => assets.hasBundle(name) ? name : undefined;

/** The bundles beside "resources"; a slot is empty until its bundle has loaded. @public */
export const G_Bundles = {
  get UITextrue() {
    return slot('UITextrue');
  },
  get sound() {
    return slot('sound');
  },
  get preBundle() {
    return slot('preBundle');
  },
  get roleBundle() {
    return slot('roleBundle');
  },
};

/** Has the pixels of some frames ready as soon as its node is in the scene. @public */
export class ResourceStaticLoading extends Component {
  constructor(readonly spriteFrameList: readonly Frame[]) {
    super();
  }

  override onLoad(): void {
    assets.prefetch(this.spriteFrameList);
  }
}
