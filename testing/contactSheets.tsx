/** Pages of the gallery that show many drawings side by side, so that a change to one is judged in one look. */
import { assets, BLANK, bundleNames, type Children, type Node, Puppet, VIEW } from '#engine';
import { show, startEngine } from './engine.ts';
import type { Gallery } from './shapes.ts';

export interface Specimen {
  name: string;
  /** What the cell shows, around its middle. */
  draw(): Children;
}

const CAPTION = 18;

/** As many pages as the specimens need, named `title-1`, `title-2` … */
export function contactSheets(title: string, width: number, height: number, specimens: Specimen[]): Gallery {
  const columns = Math.floor(VIEW.width / width);
  const perPage = columns * Math.floor(VIEW.height / (height + CAPTION));
  const cell = ({ name, draw }: Specimen, i: number) => (
    <node
      x={(i % columns - (columns - 1) / 2) * width}
      y={VIEW.height / 2 - height / 2 - Math.floor(i / columns) * (height + CAPTION)}
    >
      {draw()}
      <label
        text={name}
        y={-(height + CAPTION) / 2}
        size={13}
        font="plain"
        colour="#43201a"
        maxWidth={width - 4}
        mayCut
      />
    </node>
  );
  const page = (first: number) => () => {
    startEngine();
    show(<sprite frame={BLANK} color="#e2bd88" width={VIEW.width} height={VIEW.height} />);
    show(<node>{specimens.slice(first, first + perPage).map(cell)}</node>);
  };
  const pages = Math.ceil(specimens.length / perPage);
  return Object.fromEntries(
    Array.from({ length: pages }, (_, i) => [`${title}-${i + 1}`, page(i * perPage)]),
  );
}

/** A puppet that is held at a moment of a clip, from 0 to 1. */
export function still(path: string, clip: string, moment: number, skin = ''): Node {
  const puppet = new Puppet();
  const node = <node use={puppet} />;
  puppet.paused = true;
  puppet.load(path, () => {
    puppet.setSkin(skin);
    const entry = puppet.setAnimation(0, clip);
    if (entry) entry.time = moment * entry.clip.seconds;
  });
  return node;
}

/** The paths of all pictures and atlas frames whose path matches. */
function picturesLike(pattern: RegExp): string[] {
  startEngine();
  return bundleNames.flatMap((bundle) =>
    assets.paths(bundle).flatMap((path) => {
      const entry = assets.entry(bundle, path);
      if (entry?.kind === 'atlas') return Object.keys(entry.frames).map((name) => `${path}/${name}`);
      return entry?.kind === 'picture' ? path : [];
    })
  ).filter((path) => pattern.test(path));
}

/** Pictures, each made smaller where it would not fit its cell. */
export const pictureSheets = (title: string, width: number, height: number, pattern: RegExp): Gallery =>
  contactSheets(
    title,
    width,
    height,
    picturesLike(pattern).map((path) => ({
      name: path.slice(path.lastIndexOf('/') + 1),
      draw() {
        const sprite = <sprite frame={path} />;
        sprite.scale = Math.min(1, (width - 8) / sprite.width, height / sprite.height);
        return sprite;
      },
    })),
  );
