/*
 * Runs the engine with a stubbed count of missing pictures and checks what the painting walk
 * draws. One helper reads the drawn pages from a note-taking painter; the trail test counts
 * recorded strokes instead.
 */
import { expect, test } from 'vitest';
import {
  awaitPictures,
  BLANK,
  Cover,
  fetchPictures,
  type Frame,
  type Node,
  stage,
  Streak,
  tween,
  VIEW,
} from '#engine';
import { show, startEngine } from '#testing/engine';
import { Recorder } from '#tools/gallery/recording';
import { NeedsCollector } from './needs.ts';
import { paintTree, WHOLE_VIEW } from './paintTree.ts';

const picture = (page: string): Frame => ({ ...BLANK, page });

function drawnPages(): string[] {
  // The collector lacks the two fields that the walk also sets. Its set keeps frames in the order
  // of their first drawing.
  const painter = Object.assign(new NeedsCollector(), { gray: false, clip: WHOLE_VIEW });
  paintTree(stage.scene, painter);
  return [...painter.frames].map(({ page }) => page);
}

test.each([
  ['its pictures have come', 0.5, true],
  ['its patience is over', 2, false],
])('a window stays unseen, still and untouched until %s', (_, seconds, arrives) => {
  const player = startEngine();
  let missing = 1;
  let taps = 0;
  // `missing` is read anew at each call, so setting it to 0 later lets the picture arrive. The
  // sprite is found although its opacity is 0, since the collector ignores opacity.
  player.device.countMissing = ({ frames }) => [...frames].some(({ page }) => page === 'hall') ? missing : 0;
  const root: Node = <sprite frame={picture('hall')} width={100} height={100} opacity={0} button />;
  stage.canvas?.addChild(root).on('click', () => taps++);
  tween(root).to(0.2, { opacity: 255 }).start();
  // Comes after the tween has started, because only runs that exist by now are held.
  awaitPictures(root, 1.5);
  player.tapAt(root.toWorld()).wait(0.5);
  expect({ taps, opacity: root.opacity }).toEqual({ taps: 0, opacity: 0 });
  expect(drawnPages()).toEqual([]);

  if (arrives) missing = 0;
  // The first case ends at 1 second, before the limit of 1.5, so only the arrival can release the
  // window; the second ends at 2.5.
  player.wait(seconds).tapAt(root.toWorld());
  expect({ taps, opacity: root.opacity }).toEqual({ taps: 1, opacity: 255 });
  expect(drawnPages()).toEqual(['hall']);
});

test.each([
  ['that fills the view', {}, ['veil', 'button', 'tip']],
  ['that is fading', { opacity: 200 }, ['field', 'veil', 'button', 'tip']],
  ['that slides in', { x: 30 }, ['field', 'veil', 'button', 'tip']],
  ['that waits for its pictures', { awaitsPictures: true }, ['field', 'tip']],
  ['that is switched off', { active: false }, ['field', 'tip']],
])('a cover %s hides only what it should', (_, state, drawn) => {
  startEngine();
  const window: Node = (
    <node>
      <sprite frame={picture('veil')} {...VIEW} use={new Cover()} />
      <sprite frame={picture('button')} />
    </node>
  );
  for (const node of [<sprite frame={picture('field')} />, window, <sprite frame={picture('tip')} />])
    stage.canvas?.addChild(node);
  Object.assign(window, state);
  expect(drawnPages()).toEqual(drawn);
});

test('asking for the pictures behind a window leaves no trace in a trail', () => {
  const player = startEngine();
  const runner = show(<node x={200} y={300} use={new Streak()} />);
  // Needed for the test to mean anything: without this function the optional call would skip its
  // argument, and no view would be painted for notes.
  player.device.countMissing = () => 0;
  fetchPictures(stage.scene);
  const drawn = new Recorder();
  paintTree(stage.scene, drawn);
  expect(drawn.strokes).toEqual([]);
  // 40 is beyond the trail's shortest step of 3, so a second point joins the one already noted,
  // which makes one stroke.
  runner.x += 40;
  paintTree(stage.scene, drawn);
  expect(drawn.strokes).toHaveLength(1);
});
