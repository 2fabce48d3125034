/*
 * Guards two promises of the manor: a slow place opens nothing after the player has left, and a
 * broken place doesn't block the others.
 */
import { getLayerNode } from '#core/screens/openWindows';
import { manorPlaces } from '#shared/manor/index';
import { startGame, takeErrors, tapEntry } from '#testing';
import { expect, onTestFinished, test, vi } from 'vitest';

test.each(['btn_yiji', 'btn_yutang'])(
  'what %s opens stays away when it arrives after the manor was left',
  (place) => {
    const game = tapEntry(startGame({ account: 'stage2000' }), 'btn_manor').wait(1);
    // Slowed only once the manor is open, so that the place's answer is still under way when the
    // back button is tapped.
    game.network.latency = 1;
    game.tap(place).tap('manor/btn_back').wait(3);
    expect(getLayerNode()?.children.map(({ name }) => name)).toEqual([]);
  },
);

test('a place that fails closes no way to another', () => {
  const game = startGame({ account: 'stage2000' });
  const ranch = manorPlaces.get('btn_studfarm')!;
  vi.spyOn(ranch, 'red').mockImplementation(() => {
    throw new Error('A place fails.');
  });
  onTestFinished(() => void vi.restoreAllMocks());
  expect(tapEntry(game, 'btn_manor').tap('btn_yutang').wait(1).find('UIfishpond')).toBeDefined();
  // The fault must be reported, not just swallowed.
  expect(takeErrors()).not.toEqual([]);
});
