import { Matrix, Prefab, ScrollView, stage } from '#engine';
import { paintTree, type ScenePainter, WHOLE_VIEW } from '#engine/views/paintTree';
import { Awards, Board, Line, List, Page, setAwards } from '#kit';
import { type Benchmarks, show, startCore } from '#testing';
import { TableView } from './TableView.ts';

const SCREENS = 100;
const ROUNDS = 9;

/** Takes every picture and character of a frame, and draws none. */
const painter: ScenePainter = {
  matrix: new Matrix(),
  alpha: 1,
  tint: 0,
  gray: false,
  clip: WHOLE_VIEW,
  has: () => true,
  picture() {},
  collage() {},
  glyph() {},
};

const row = new Prefab(['title', 'items'], () => (
  <Board height={104}>
    <Line name="title" grow={1} />
    <Awards name="items" size="tiny" />
  </Board>
));

/** Milliseconds to open a list and scroll it by 100 screens, turning round at its ends. */
function timeOf(rows: number): number {
  const items = Array.from({ length: rows }, (_, index) => 1000 + index);
  const start = process.hrtime.bigint();
  const window = show(
    <Page>
      <List name="list" height={400} />
    </Page>,
  );
  const { list, scroller } = window.nameMap();
  new TableView(list, {
    cellPrefab: row,
    setItemFun({ title, items }, item: number) {
      title.setString(`第${item}封信`);
      setAwards(items, [[1, item], [2, item]]);
    },
  }).show(items);
  const view = scroller.require(ScrollView);
  const step = view.viewLength / 10;
  for (let way = 0; way < SCREENS * view.viewLength; way += step) {
    view.offset = view.maxOffset - Math.abs(view.maxOffset - way % (2 * view.maxOffset));
    stage.step();
    paintTree(stage.scene, painter);
  }
  window.destroy();
  return Number(process.hrtime.bigint() - start) / 1e6;
}

export const benchmarks: Benchmarks = {
  'list-ratio': {
    atMost: 1.3,
    measure() {
      startCore();
      // The long and the short list take turns, and the best time of each counts: whatever else the machine does only
      // ever adds time.
      const rounds = Array.from({ length: ROUNDS }, () => [timeOf(2000), timeOf(20)]);
      return Math.min(...rounds.map(([long]) => long)) / Math.min(...rounds.map(([, short]) => short));
    },
  },
};
