/*
 * Drives the node tree through its public face and checks order, geometry, timing and drawing by
 * plain values. Tests that need a running scene call `startEngine` first, put nodes into it with
 * `show`, and move time on by `step` or `wait`; the ordering, prefab and delivery tests do
 * without. Hooks, timers and listeners write into local arrays, which are then compared whole, so
 * that a surplus or misplaced call fails as well as a lacking one.
 */
import { expect, test } from 'vitest';
import { BLANK, Component, definePrefab, Emitter, Node, Sprite, timers, tween } from '#engine';
import { paintTree } from '#engine/views/paintTree';
import { Recorder } from '#tools/gallery/recording';
import { takeErrors } from '#testing/Device';
import { show, startEngine } from '#testing/engine';

class Diary extends Component {
  constructor(private readonly lines: string[]) {
    super();
  }
  override onLoad = () => this.note('load');
  override onEnable = () => this.note('enable');
  override start = () => this.note('start');
  override update = () => this.note('update');
  override onDisable = () => this.note('disable');
  override onDestroy = () => this.note('destroy');

  private note(what: string): void {
    this.lines.push(`${this.node.name} ${what}`);
  }
}

// Each `splice(0)` empties the shared list, so the next check sees just what came after it.
test('components live through their life cycle, and a node stays valid until the end of its last step', () => {
  const player = startEngine();
  const lines: string[] = [];
  const child = <node name="b" use={new Diary(lines)} />;
  const parent = show(<node name="a" use={new Diary(lines)}>{child}</node>);
  expect(lines.splice(0)).toEqual(['a load', 'b load', 'a enable', 'b enable']);
  player.step();
  expect(lines.splice(0)).toEqual(['a start', 'b start', 'a update', 'b update']);
  // Off and on again before a step keeps the update entry: `dismiss` marks it stopped, `enlist`
  // marks it running, and the clean-up after the updates passes over it. Hence no second "start",
  // and "a" still updates before "b".
  child.active = false;
  child.active = true;
  player.step();
  expect(lines.splice(0)).toEqual(['b disable', 'b enable', 'a update', 'b update']);
  // The "disable" lines are written during this call, the "destroy" lines when the step ends.
  parent.destroy();
  expect(child.isValid).toBe(true);
  player.step();
  expect(lines).toEqual(['a disable', 'b disable', 'a destroy', 'b destroy']);
  expect([child.isValid, parent.parent]).toEqual([false, undefined]);
});

test('a component that throws is logged and leaves the others running', () => {
  const player = startEngine();
  const lines: string[] = [];
  // The faulty component is shown first, so its update fails before the diary's turn comes.
  show(<node use={Object.assign(new Component(), { update: () => JSON.parse('{') })} />);
  show(<node name="a" use={new Diary(lines)} />);
  player.step();
  expect(takeErrors()).toHaveLength(1);
  expect(lines).toContain('a update');
});

// The expected values put the parent's origin at (470, 800). The child's x of 10 is doubled and
// turned upwards, which gives (470, 820). Its width of 20 becomes a height of 40, and its height
// of 10 a width of 20 to the left, from 450 to 470.
test('points and boxes convert through turned and scaled parents', () => {
  startEngine();
  const child = <node x={10} width={20} height={10} anchor={[0, 0]} />;
  show(<node x={100} angle={90} scale={2}>{child}</node>);
  const near = (values: object) =>
    Object.fromEntries(Object.entries(values).map(([key, value]) => [key, expect.closeTo(value)]));
  expect(child.toWorld()).toEqual(near({ x: 470, y: 820 }));
  expect(child.toLocal({ x: 470, y: 840 })).toEqual(near({ x: 10, y: 0 }));
  expect(child.getWorldBox()).toEqual(near({ x: 450, y: 820, width: 20, height: 40 }));
});

test('children are ordered by zIndex, then by arrival', () => {
  const parent = <node>{[2, 0, 0].map((zIndex, i) => <node name={`${i}`} zIndex={zIndex} />)}</node>;
  expect(parent.children.map(({ name }) => name)).toEqual(['1', '2', '0']);
  // The last child is now the one named "0"; with equal `zIndex` its earlier arrival brings it
  // back to the front.
  parent.children[2].zIndex = 0;
  expect(parent.children.map(({ name }) => name)).toEqual(['0', '1', '2']);
});

test('a prefab that lacks a name it declares says so', () => {
  const prefab = definePrefab('prefab/test/box', ['lid', 'key'], () => (
    <node>
      <node name="lid" />
    </node>
  ));
  expect(() => prefab.bind(prefab.instantiate())).toThrow('lacks key');
});

test('a listener that is removed during a delivery is not called, and one that is added waits for the next', () => {
  const bus = new Emitter<{ ping: void }>();
  const heard: string[] = [];
  const second = () => heard.push('second');
  bus.once('ping', () => {
    bus.off('ping', second);
    bus.on('ping', () => heard.push('late'));
  });
  bus.on('ping', second);
  bus.emit('ping');
  bus.emit('ping');
  // "second" is missing because the first listener took it off before its turn; "late" is there
  // once, from the second `emit`.
  expect(heard).toEqual(['late']);
});

test('timers are replaced when scheduled again, run under a hidden parent, and end with their owner', () => {
  const player = startEngine();
  const node = show(<node />);
  const owner = node.addComponent(new Component());
  const times: number[] = [];
  const start = timers.now;
  const note = () => times.push(Math.round((timers.now - start) * 60));
  owner.schedule(note, 5);
  // The same callback replaces the 5 second timer. In sixtieths of a second it fires at 6, then
  // every 30: 36, 66. The next would be 96, after the node is destroyed at 72.
  owner.schedule(note, 0.5, Infinity, 0.1);
  node.active = false;
  player.wait(1.2);
  node.destroy();
  // Long enough for both the next repeat and the replaced 5 second timer to show up if either were
  // still alive.
  player.wait(6);
  expect(times).toEqual([6, 36, 66]);
});

test('actions follow one another without losing time, and pause node by node', () => {
  const player = startEngine();
  const node = show(<node />);
  const other = show(<node />);
  // One round takes 0.25 seconds, so four fill the second exactly. Time lost between actions would
  // leave a run in `node.runs`.
  const hop = tween().by(0.11, { x: 10 }).delay(0.14).repeat(4);
  hop.start(node);
  hop.start(other);
  // Has to follow `start`, since pausing marks just the runs that exist at that moment.
  other.pauseAllActions();
  player.wait(1);
  expect([node.x, node.runs.length, other.x]).toEqual([40, 0, 0]);
  other.resumeAllActions();
  player.wait(0.25);
  expect(other.x).toBeCloseTo(10);
});

test('a tween waits for its longest branch, and a call can stop it', () => {
  const player = startEngine();
  const node = show(new Node());
  tween(node)
    .parallel(tween().jumpTo(0.5, { x: 60, y: 0 }, 100), tween().to(1, { opacity: 0 }, 'quadIn'))
    .call(() => node.stopAllActions())
    .set({ angle: 90 })
    .start();
  player.wait(0.25);
  // Halfway through the jump: half of 60 across, and at the full height of 100.
  expect([node.x, node.y].map(Math.round)).toEqual([30, 100]);
  player.wait(1);
  // Opacity 0 shows that the call waited for the 1 second branch, and angle 0 that `set` did not
  // run after the stop.
  expect([node.x, node.opacity, node.angle]).toEqual([60, 0, 0]);
});

test('an endless tween that takes no time does not hang the step', () => {
  const player = startEngine();
  let calls = 0;
  tween(show(<node />)).call(() => calls++).repeatForever().start();
  player.step(3);
  expect(calls).toBeLessThan(10);
});

test('what comes to be drawn deep within empty nodes is painted, however it came', () => {
  startEngine();
  const inner = <node />;
  const root = show(
    <node>
      <node>{inner}</node>
    </node>,
  );
  const painted = () => {
    const recorder = new Recorder();
    paintTree(root, recorder);
    return recorder.strokes.length;
  };
  // Nodes keep their list of shown children until `reshow` drops it, so each later change must be
  // passed up through parents that draw nothing themselves.
  expect(painted()).toBe(0);
  const dot = inner.addChild(<sprite frame={BLANK} />);
  expect(painted()).toBe(1);
  dot.active = false;
  expect(painted()).toBe(0);
  dot.active = true;
  expect(painted()).toBe(1);
  // No step follows: a destroyed node stops being live at once, though it is still among its
  // parent's children.
  dot.destroy();
  expect(painted()).toBe(0);
  inner.addComponent(new Sprite(BLANK));
  expect(painted()).toBe(1);
});

test('a listener that throws is logged, and keeps nothing from the others', () => {
  startEngine();
  const bus = new Emitter<{ ping: void }>();
  const heard: string[] = [];
  bus.on('ping', () => JSON.parse('{'));
  bus.on('ping', () => heard.push('second'));
  bus.emit('ping');
  expect([heard, takeErrors().length]).toEqual([['second'], 1]);
});
