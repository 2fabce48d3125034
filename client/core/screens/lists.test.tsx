/*
 * Lays out tables and a pager in a freshly started engine and checks mostly what the player finds
 * there. The list tests share one path: `listOf` starts the engine, shows a list and ties a table
 * to it, then `show` draws numbers that serve as both item and text. Cells 88 high with gaps of 12
 * make a row take 100.
 */
import { expect, test } from 'vitest';
import { Prefab } from '#engine';
import { Board, Line, List, type ListProps, Pager } from '#kit';
import { show, startEngine } from '#testing';
import { pageView } from './pageView.ts';
import { type TableOptions, TableView } from './TableView.ts';

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

/**
 * The given options are spread last and so override the defaults. `built` comes back as a function
 * because the count goes on rising after this returns.
 */
function listOf(props: ListProps = {}, options: Partial<TableOptions<number, 'text'>> = {}) {
  const player = startEngine();
  const node = show(<List name="list" width={600} height={500} {...props} />);
  let built = 0;
  const table = new TableView(node, {
    cellPrefab: new Prefab(['text'], () => (built++,
      (
        <Board width={100} height={88}>
          <Line name="text" />
        </Board>
      ))),
    setItemFun: ({ text }, item: number) => text.setString(item),
    ...options,
  });
  return { player, table, built: () => built };
}

test('a long list builds only the cells near the view, and keeps its place when it is drawn again', () => {
  const { player, table, built } = listOf();
  table.show(numbers(2000));
  // The scroll takes a second by default, so the wait of 1.1 outlasts it.
  table.ScrollToCell(1500);
  player.wait(1.1);
  table.show(numbers(2000));
  expect([table.IsCellVisible(1500), player.sees('1500'), table.cellAt(1500)?.cell.width]).toEqual([
    true,
    true,
    600,
  ]);
  // About five rows of 100 fit in 500, so this bound leaves room for spare cells but not for one
  // per item.
  expect(built()).toBeLessThan(12);
  table.reload();
  expect(table.getActiveCellIndex()[0]).toBe(0);
});

test('an absent item leaves its place in a grid empty, and 0 is an item', () => {
  const { player, table } = listOf({ across: 4 });
  table.show([0, undefined, 2, 3, 4]);
  const [first, fifth] = [0, 4].map((index) => table.cellAt(index)?.cell.position);
  expect(player.texts('list').sort()).toEqual(['0', '2', '3', '4']);
  expect(fifth).toEqual({ x: first?.x, y: (first?.y ?? 0) - 100 });
});

test.each<[items: number, props: ListProps, isPainted: boolean]>([
  [2, {}, true],
  [4, {}, false],
  [0, {}, false],
  [2, { fadeTo: '#204060' }, false],
])(
  'a list of %i items with the properties %j leaves paper bare, and has a painting there: %s',
  (items, props, isPainted) => {
    const { player, table } = listOf(props);
    table.show(numbers(items));
    expect(player.wait(0.1).find('meadow') !== undefined).toBe(isPainted);
  },
);

test('a filler stands only in the places that the last row leaves free', () => {
  const { player, table } = listOf({ across: 4 }, { filler: () => <Board name="filler" width={100} /> });
  const fillersFor = (count: number) => {
    table.show(numbers(count));
    return player.findAll('filler').length;
  };
  // 5 % 4 leaves 1 item in the last row and so 3 free places; 10 % 4 leaves 2 and 2.
  expect([0, 5, 8, 10].map(fillersFor)).toEqual([0, 3, 0, 2]);
});

test('rows may differ in height, and an empty list says so', () => {
  const { player, table } = listOf({ empty: { title: '空' } }, { getCellSize: (height) => height });
  table.show([270, 170, 50]);
  // 10 + 270 + 12 = 292, and 292 + 170 + 12 = 474.
  expect([0, 1, 2].map((index) => table.GetScrollPosOfCell(index))).toEqual([10, 292, 474]);
  table.show([]);
  expect(player.texts('list')).toEqual(['空']);
});

test('dragging beyond an end is reported', () => {
  const ends = new Set<string>();
  const { player, table } = listOf({}, { scrollEvent: (end) => ends.add(end) });
  table.show(numbers(20));
  // y grows upwards, so this pulls the list down from its start; the offset turns negative and
  // `tellEnds` reports the start.
  player.drag({ x: 370, y: 900 }, { x: 370, y: 700 });
  expect([...ends]).toEqual(['start']);
});

test('the arrows of a page view lead only somewhere, and rest a second after a turn', () => {
  const player = startEngine();
  const page = () => <node width={600} height={400} />;
  const pages = show(<Pager width={600} height={400}>{[page(), page(), page()]}</Pager>).require(pageView);
  expect(player.find('btn_left')).toBeUndefined();
  // The second tap falls within the rest, where `turnBy` returns at once, so only one page is
  // turned.
  player.tap('btn_right').tap('btn_right');
  expect(pages.getCurPage()).toBe(1);
  player.wait(1).tap('btn_right');
  expect([pages.getCurPage(), player.find('btn_right')]).toEqual([2, undefined]);
});
