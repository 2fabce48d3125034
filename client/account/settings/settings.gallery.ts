/*
 * Brings the game into named states for the gallery: an entry button is tapped, and further taps
 * go on inside the window that it opens. The review is the exception, since it comes from three
 * closed battle results on an account of its own.
 */
import { G } from '#core/G';
import { type Gallery, type Game, startGame, tapEntry } from '#testing';
import { ByteDanceDouble, type HostDouble, HuaweiDouble, startIn, WeChatDouble } from '#testing/hosts/index';

const options = { account: 'stage60' } as const;

function open(entry: Parameters<typeof tapEntry>[1], host?: HostDouble): Game {
  // Only the start without a host gives the account this name; `startIn` gets the bare options.
  const game = host
    ? startIn(host, options)
    : startGame({ ...options, prepare: ({ account }) => account.name = '不吃香菜的中山靖王刘皇叔' });
  tapEntry(game, entry);
  return game.wait(0.3);
}

/**
 * Makes a new double on each call, so no state carries over between the two club entries.
 */
const clubMember = () => Object.assign(new WeChatDouble(), { clubActivity: { 1: 1, 6: 1, 5: 12, 4: 2 } });

export const gallery: Gallery = {
  'settings-panel': () => open('btn_set').tap('checkSound'),
  'settings-huawei': () => open('btn_set', new HuaweiDouble()),
  'settings-gift-code': () => open('btn_set', new WeChatDouble()).tap('btn_dhm'),
  'settings-rename': () => open('btn_set').tap('btn_rename').tap('btn_random'),
  'settings-club': () => open('btn_gameHub', clubMember()),
  'settings-club-tasks'() {
    const game = open('btn_gameHub', clubMember()).tap('tab_task');
    game.tap(game.findAll('btn_get')[0]).acceptReward();
  },
  'settings-shortcut': () => open('btn_vivoGame', new HuaweiDouble()),
  'settings-side-bar': () => open('btn_side', new ByteDanceDouble()),
  'settings-review'() {
    const game = startIn(new WeChatDouble(), { account: 'stage300' });
    for (let closed = 0; closed < 3; closed++) G.event.emit('battleResultClosed');
    game.wait(0.3);
  },
};
