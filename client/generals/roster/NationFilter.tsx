import { G } from '#core/G';
import { Segment, Segments } from '#kit';

/** The buttons of the filter; each stands at the place of its nation, and the first for all. */
export const nationButtons = ['btn_0', 'btn_1', 'btn_2', 'btn_3', 'btn_4'] as const;
const words = ['全部', '魏', '蜀', '吴', '群雄'];

export const NationFilter = () => (
  <Segments>{nationButtons.map((name, nation) => <Segment name={name}>{words[nation]}</Segment>)}</Segments>
);

/** What the buttons do, as `onTabs` takes it. */
export const nationTabs = (choose: (nation: number) => void): Record<string, () => void> =>
  Object.fromEntries(nationButtons.map((name, nation) => [name, () => choose(nation)]));

export const passesFilter = (id: number, nation: number): boolean =>
  !nation || G.gc.hero[id].nation === nation;
