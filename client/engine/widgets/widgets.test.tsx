/*
 * Checks the widgets by playing on them: each test starts a fresh engine, shows a small tree and
 * then taps, drags or waits. What it expects is worked out by hand from sizes and offsets, so a
 * changed constant in scrolling, touch reach or layout shows up here as a different number.
 */
import { expect, test } from 'vitest';
import { CheckBox, EditBox, PageView, RecycledList, ScrollView, Slider, touch } from '#engine';
import { show, startEngine } from '#testing/engine';

/**
 * Where a node without `x` and `y` has its centre. Touches and world boxes share these
 * coordinates, and y grows upwards.
 */
const middle = { x: 370, y: 800 };

test('a touch reaches the top-most node that takes touches, and nothing that a mask hides', () => {
  const player = startEngine();
  const clicked: string[] = [];
  const key = (name: string, x = 0) => {
    const node = <node name={name} x={x} width={100} height={100} button />;
    node.on('click', () => clicked.push(name));
    return node;
  };
  show(key('low'));
  const high = show(key('high'));
  // The masked key's own centre is 300 - 300 = 0, right under the tap, but its parent clips to a
  // strip 50 wide around 300.
  show(<node x={300} width={50} height={50} clips>{key('masked', -300)}</node>);
  player.tapAt(middle);
  // Three taps yield two clicks: a button that takes no input still swallows the tap, whereas an
  // inactive one lets it through to `low`.
  high.setInteractable(false);
  player.tapAt(middle);
  high.active = false;
  player.tapAt(middle).drag(middle, { x: 0, y: 0 });
  show(<node stretch blocks />);
  expect(() => player.tap('low')).toThrow('reaches');
  expect(clicked).toEqual(['high', 'low']);
  expect(player.get('low').scale).toBe(1);
});

test('a small button reaches beyond its box, over its ground but not over a neighbour or through a blocker', () => {
  startEngine();
  const button = (name: string, x: number, side: number) => (
    <node name={name} x={x} width={side} height={side} button />
  );
  // Offsets are from the centre of `small`, whose box ends at 20. At -35 the point lies inside the
  // neighbour's box, which ends at -30, and that wins over reach. Between the twins the border is
  // at 30: 28 is 8 from `small` and 12 from `twin`, and 32 is the reverse.
  const reached = (x: number, y = 0) => touch.targetAt({ x: middle.x + x, y: middle.y + y })?.name;
  show(button('ground', 0, 600));
  show(button('neighbour', -80, 100));
  show(button('small', 0, 40));
  show(button('twin', 60, 40));
  expect({
    above: reached(0, 43),
    beyond: reached(0, 45),
    onNeighbour: reached(-35),
    nearerToIt: reached(28),
    nearerToTwin: reached(32),
  }).toEqual({
    above: 'small',
    beyond: 'ground',
    onNeighbour: 'neighbour',
    nearerToIt: 'small',
    nearerToTwin: 'twin',
  });
  show(<node name="blocker" stretch blocks />);
  expect(reached(0, 43)).toBe('blocker');
});

test('a scroll view takes a drag from the button under it, and springs back from beyond its end', () => {
  const player = startEngine();
  const row = <node width={300} height={1000} button />;
  const scroll = show(<scroll width={300} height={400}>{row}</scroll>).require(ScrollView);
  let clicks = 0;
  row.on('click', () => clicks++);
  // The content can move 1000 - 400 = 600, and the finger goes 800 up. Past 600 the content
  // follows at a reduced share, so the offset ends beyond the limit, and the wait lets it spring
  // back. The drag must not count as a click; the later tap is the single one.
  player.drag(middle, { x: 370, y: 1600 }, 0.2);
  expect(scroll.offset).toBeGreaterThan(600);
  player.wait(2).tapAt(middle);
  expect([scroll.offset, clicks]).toEqual([600, 1]);
});

test('a page view turns one page for a fling', () => {
  const player = startEngine();
  const pages = new PageView(<node width={1200} height={100} />);
  show(<node width={300} height={100} use={pages} />);
  // 90 of a 300 long page would round back to page 0. The speed at release carries the aim past
  // the half, and the turn is held to one page.
  player.drag(middle, { x: 280, y: 800 }, 0.1).wait(1);
  expect([pages.page, pages.offset]).toEqual([1, 300]);
});

test('a long list makes few cells, places rows of different heights, and scrolls to a cell', () => {
  const player = startEngine();
  let made = 0;
  const list = new RecycledList(
    {
      count: () => 3000,
      sizeOf: (index) => index % 6 ? 50 : 100,
      create: () => (made++, <node width={90} height={50} />),
      fill: (cell, index) => cell.name = `cell${index}`,
    },
    { perRow: 3, gap: 10, cellGap: 15 },
  );
  show(<node width={300} height={400} use={list} />);
  // Until `reload` has measured the source the list counts no items and makes no cells.
  list.reload();
  // Cell 5 is the third in row 1. Three cells of 90 with gaps of 15 fill the 300 exactly, so x =
  // 220 + 2 × 105 = 430. Row 0 is 100 high and the gap 10, so its top is 1000 - 110 = 890 and its
  // bottom 840.
  expect(player.get('cell5').getWorldBox()).toEqual({ x: 430, y: 840, width: 90, height: 50 });
  list.scrollToCell(2400, 1);
  player.wait(1.1);
  // The cell's row is at the view's top, 1000, and the cell itself is 50 high though its row takes
  // 100.
  expect(player.get('cell2400').getWorldBox().y).toBeCloseTo(950);
  expect(made).toBeLessThan(40);
});

test('a short list in a view that became lower does not scroll', () => {
  startEngine();
  const list = new RecycledList({
    count: () => 2,
    sizeOf: () => 100,
    create: () => <node width={300} height={100} />,
    fill() {},
  });
  const view = show(<node width={300} height={600} use={list} />);
  list.reload();
  // The content keeps its measured 200, still less than the lowered view.
  view.height = 300;
  expect(list.maxOffset).toBe(0);
});

test('layouts hug, share out spare room, and follow a text that grows', () => {
  const player = startEngine();
  const label = <label text="鸡" size={20} />;
  const wide = <node grow={1} height={10} />;
  const hugging = (
    <row gap={10} padding={5}>
      {label}
      <node width={30} height={40} />
      <node width={99} active={false} />
    </row>
  );
  show(<row width={400}>{hugging}{wide}</row>);
  // One glyph is 20 wide: 20 + 10 + 30 and twice 5 of padding make 70. The inactive node adds
  // neither width nor gap. Three glyphs make 110, which leaves 290 centred at -200 + 110 + 145 =
  // 55.
  expect([hugging.width, hugging.height, wide.width]).toEqual([70, 50, 330]);
  label.setString('三只鸡');
  player.step();
  expect([hugging.width, wide.width, wide.x]).toEqual([110, 290, 55]);
});

test('check box, slider and edit box report what the player did', () => {
  const player = startEngine();
  const box = new CheckBox();
  const slider = new Slider(() => {});
  show(<node name="box" y={200} width={80} height={80} use={box} />);
  show(<node width={200} height={80} use={slider} />);
  const field = show(<node y={-200} width={300} height={80} use={new EditBox({ maxLength: 3 })} />);
  // The slider spans 270 to 470, so 420 gives 150 / 200 = 0.75; the drag leaves its box downwards
  // and still counts. The emoji is one character of the three, though it takes two UTF-16 units.
  player.tap('box').drag(middle, { x: 420, y: 700 }).type(field, '🐔鸡鸡鸡');
  expect([box.checked, slider.progress, field.getString()]).toEqual([true, 0.75, '🐔鸡鸡']);
});
