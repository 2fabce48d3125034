/*
 * Lays out the drawer that picks a general for a seat, with the bench list above the nation
 * filter, and the card that the controller's table repeats for the generals on that bench.
 */
import { definePrefab, Prefab } from '#engine';
import { Centre, Column, Drawer, GeneralCard, Line, List, Note } from '#kit';
import { nationButtons, NationFilter } from '../NationFilter.tsx';

export const pickerPrefab = definePrefab(
  'prefab/ui/hallUI/UIIwjsz',
  ['bench', 'btn_close', ...nationButtons],
  () => (
    <Drawer title="武将上阵" close="btn_close">
      <List
        name="bench"
        across={3}
        gap="medium"
        height={680}
        empty={{ title: '没有可上阵的武将哦~', words: '板凳是空的。去招募几位，总不能让鸡来守。' }}
      />
      <NationFilter />
    </Drawer>
  ),
);

/**
 * The table hands `card` and `power` to the controller by name, while the tap belongs to the whole
 * column.
 */
export const benchCard = new Prefab(['card', 'power'], () => (
  <Column name="general" gap="hair" button={0.96}>
    <GeneralCard name="card" size="large" />
    <Centre gap="hair" height={32}>
      <Note>战力:</Note>
      <Line name="power" tone="strong" />
    </Centre>
  </Column>
));
