import { definePrefab, Prefab } from '#engine';
import { Art, Button, Buttons, ItemCell, Line, List, Note, Page } from '#kit';
import { Dawn } from './Dawn.tsx';

export const signPrefab = definePrefab(
  'prefab/uipre/UIsign',
  ['sm', 'dawn', 'time', 'days', 'btn_lingq', 'btn_ylq'],
  () => (
    <Page title="每日签到" help="sm">
      <Dawn name="dawn" />
      <Line name="time" tone="strong" align="center" />
      <List name="days" across={5} gap="hair" />
      <Buttons>
        <Button name="btn_lingq" size="large" colour="jade">签到</Button>
        <Button name="btn_ylq" size="large" colour="grey">已签到</Button>
      </Buttons>
    </Page>
  ),
);

/** `ylqbg` is the glow of the day that is due, `ylq` the seal on a signed one. */
const leafNames = ['day', 'item', 'itemName', 'ylqbg', 'ylq'] as const;
export type LeafName = typeof leafNames[number];

/** One day, as a leaf of a tear-off calendar. */
export const dayLeaf = new Prefab(leafNames, () => (
  <sprite frame="signIn/leaf" width={114} height={184}>
    <Line name="day" size="note" tone="cream" align="center" y={66} />
    <ItemCell name="item" size="small" y={-3} />
    <Note name="itemName" tone="ink" align="center" width={106} y={-70} />
    <Art name="ylqbg" of="halo" stretch />
    <sprite name="ylq" frame="signIn/seal" angle={12} />
  </sprite>
));
