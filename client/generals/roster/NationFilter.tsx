import { G } from '#core/G';
import { Segment, Segments } from '#kit';

/** The filter's buttons, each at the place of its nation's number; the first one shows all. */
export const nationButtons = ['btn_0', 'btn_1', 'btn_2', 'btn_3', 'btn_4'] as const;
const words = ['全部', '魏', '蜀', '吴', '群雄'];

export const NationFilter = () => (
  <Segments>{nationButtons.map((name, nation) => <Segment name={name}>{words[nation]}</Segment>)}</Segments>
);

/** What the filter's buttons do, in the form that `onTabs` takes. */
export const nationTabs = (choose: (nation: number) => void): Record<string, () => void> =>
  Object.fromEntries(nationButtons.map((name, nation) => [name, () => choose(nation)]));

export const passesFilter = (id: number, nation: number): boolean =>
  !nation || G.gc.hero[id].nation === nation;
