import { getLayerNode } from '#core/screens/openWindows';
import { startGame, tapEntry } from '#testing';
import { expect, test } from 'vitest';

test.each(['btn_yiji', 'btn_yutang'])(
  'what %s opens stays away when it arrives after the manor was left',
  (place) => {
    const game = tapEntry(startGame({ account: 'stage2000' }), 'btn_manor').wait(1);
    game.network.latency = 1;
    game.tap(place).tap('manor/btn_back').wait(3);
    expect(getLayerNode()?.children.map(({ name }) => name)).toEqual([]);
  },
);
