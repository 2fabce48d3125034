/*
 * Plays clips on a puppet in a started engine and compares what its listeners were told, in order,
 * with what is expected. `watched` gives each test its own puppet and log, while the figure data
 * is shared. The last test paints into a recorder instead, to see which frames are drawn.
 */
import { expect, test } from 'vitest';
import { Puppet, type PuppetData } from '#engine';
import { show, startEngine } from '#testing/engine';
import { Recorder } from '#tools/gallery/recording';

/**
 * The page name holds both skin and slot, so a recorded stroke reveals which skin lent the piece.
 */
const skin = (name: string) => ({
  joints: [{ name: 'all', parent: -1, pivot: [0, 0] as [number, number] }],
  pieces: ['body', 'weapon'].map((slot, order) => ({
    ...{ slot, order, joint: 'all', x: 0, y: 0 },
    frame: {
      page: `${name} ${slot}`,
      rect: [0, 0, 1, 1] as [number, number, number, number],
      width: 1,
      height: 1,
    },
  })),
});

/**
 * Event times are shares of the clip: `hit` at 0.5 of half a second falls at 0.25 seconds.
 */
const data: PuppetData = {
  scale: 1,
  bounds: [0, 0, 1, 1],
  skins: { plain: skin('plain'), gold: skin('gold') },
  clips: {
    idle: { seconds: 1, tracks: {} },
    attack: { seconds: 0.5, tracks: {}, events: [{ at: 0.5, name: 'hit' }, { at: 1, name: 'end' }] },
  },
};

function watched() {
  const player = startEngine();
  const puppet = new Puppet(data);
  const told: string[] = [];
  show(<node use={puppet} />);
  puppet.onStart = ({ name }) => told.push(`start ${name}`);
  puppet.onEvent = (_entry, event) => told.push(event);
  puppet.onComplete = ({ name }) => told.push(`complete ${name}`);
  return { player, puppet, told };
}

test('a clip raises its events, completes once and hands over to the queued one', () => {
  const { player, puppet, told } = watched();
  puppet.setAnimation(0, 'attack');
  puppet.addAnimation(0, 'idle', true);
  player.wait(1.5);
  expect(told).toEqual(['start attack', 'hit', 'end', 'complete attack', 'start idle', 'complete idle']);
});

test('no event of a loop is lost when a step spans several rounds', () => {
  const { player, puppet, told } = watched();
  // Hits fall at 0.25, 0.75 and 1.25 seconds of clip time, so the one step must cover several
  // rounds to raise three.
  puppet.timeScale = 90;
  puppet.setAnimation(0, 'attack', true);
  player.step();
  expect(told.filter((what) => what === 'hit')).toHaveLength(3);
});

test('a clip that is replaced at one of its events says no more', () => {
  const { player, puppet, told } = watched();
  puppet.timeScale = 90;
  // The entry's own listener runs before the puppet's, so `hit` is still logged after the track is
  // cleared; `end` and the completion are not.
  puppet.setAnimation(0, 'attack')!.onEvent = () => puppet.clearTracks();
  player.wait(1);
  expect(told).toEqual(['start attack', 'hit']);
});

test('a slot shows the attachment of another skin', () => {
  const { puppet } = watched();
  const recorder = new Recorder();
  // The gold skin has pieces but none for `hat`, so that request is refused and changes nothing.
  expect([puppet.setAttachment('weapon', 'gold'), puppet.setAttachment('hat', 'gold')]).toEqual([
    true,
    false,
  ]);
  puppet.paint(recorder);
  expect(recorder.strokes.map((stroke) => 'frame' in stroke && stroke.frame.page)).toEqual([
    'plain body',
    'gold weapon',
  ]);
});
