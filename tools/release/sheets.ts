/** The first screens show a few frames each of many large pages. Drawn once more on a page of their own, they come alone. */
import type { Atlas, Frame } from '#engine/assets/format';
import type { Asset, Choice } from '../content/jobs.ts';
import { WorkerPool } from '../content/WorkerPool.ts';

const placeOf = ({ page, rect }: Frame) => `${page} ${rect}`;

export class Sheets {
  /** The pages from which frames were taken. */
  readonly sources = new Set<string>();
  private readonly moved = new Map<string, Frame>();

  constructor(private readonly assets: Asset[]) {}

  /** The page on which a frame lies now. */
  readonly pageOf = (frame: Frame): string => (this.moved.get(placeOf(frame)) ?? frame).page;

  /** Moves those of the frames that share their page with others to a new one. */
  async gather(frames: Frame[]): Promise<void> {
    const wanted = new Set(frames.map(placeOf));
    const picks = this.assets.flatMap(({ entry, recipe, files }) => {
      const atlas: Atlas = entry.kind === 'atlas' ? entry.frames : {};
      const isCrowded = (page: string) =>
        Object.values(atlas).some((other) => other.page === page && !wanted.has(placeOf(other)));
      return Object.keys(atlas).filter((name) =>
        wanted.has(placeOf(atlas[name])) && isCrowded(atlas[name].page)
      )
        .map((name) => ({ atlas, files, choice: { ...recipe, name } satisfies Choice }));
    });
    const pool = new WorkerPool();
    const drawn = await pool.run('a sheet', 'sheet', picks.map(({ choice }) => choice)).finally(() =>
      pool.close()
    );
    picks.forEach(({ atlas, files, choice: { name } }, i) => {
      this.sources.add(atlas[name].page);
      this.moved.set(placeOf(atlas[name]), drawn[i]);
      atlas[name] = drawn[i];
      files[drawn[i].page] = drawn[i].page;
    });
  }
}
