/*
 * Brings the game into the states of the loading scene and of a troubled connection that are to be
 * looked at, one for each entry. Many entries go through atStartPanel and tap on from there; those
 * about a silent or failing host open the game in a scripted double instead. An entry ends by
 * leaving the game in its state, so the last wait or tap decides what is seen.
 */
import { UIManager } from '#core/screens/UIManager';
import { overlays } from '#net/overlays';
import { replyFrame } from '#protocol/calls';
import { type Gallery, type Game, openGame, startGame } from '#testing';
import { openIn, OppoDouble, startIn, TapTapDouble } from '#testing/hosts/index';
import { UI_Privacy } from './UI_Privacy.ts';

function atStartPanel(): Game {
  const game = openGame({
    account: 'stage300',
    // A name this long shows how the labels cope when the room runs out.
    prepare: ({ account }) => account.name = '一个名字很长很长的主公',
  });
  return game.until(() => game.find('btn_start')).wait(2);
}

export const gallery: Gallery = {
  'loading-progress'() {
    const game = atStartPanel();
    // Latency counts each way, so an answer takes 4 seconds and the start is still under way after
    // the wait.
    game.network.latency = 2;
    game.tap('yjsjdi').tap('btn_start').wait(4);
  },
  'loading-start': () => void atStartPanel(),
  'loading-start-waiting'() {
    const game = atStartPanel();
    game.network.latency = 5;
    game.tap('yjsjdi').tap('btn_start');
  },
  'loading-servers-recent': () => void atStartPanel().tap('btn_selectServer'),
  'loading-servers': () => void atStartPanel().tap('btn_selectServer').tapText('群雄并起'),
  'loading-servers-prepared': () => void atStartPanel().tap('btn_selectServer').tapText('体验存档'),
  'loading-age': () => void atStartPanel().tap('btn_age'),
  'loading-agreement': () => void atStartPanel().tap('btn_yh'),
  'loading-partners': () => void atStartPanel().tap('btn_dsf'),
  'loading-privacy'() {
    atStartPanel();
    UI_Privacy.show({ accepted() {} });
  },
  'loading-feedback'() {
    atStartPanel();
    UIManager.showPrefab('prefab/hall/xyTxt', (viewer) => viewer.initGM());
  },
  'loading-failed'() {
    const game = atStartPanel();
    // Set only at the start panel, so the page itself opens undisturbed and the failure meets the
    // tables loaded after the start.
    game.device.isUnreachable = (file) => file.includes('Item');
    game.tap('yjsjdi').tap('btn_start').until(() => game.find('btn_retry'));
  },
  'line-lost'() {
    atStartPanel();
    overlays.creatLoad();
  },
  'loading-login-failed'() {
    const game = openIn(new OppoDouble().script('login', 'fails'));
    game.until(() => game.find('btn_start')).tap('btn_start').wait(0.5);
  },
  'loading-subpackage-silent'() {
    // A held call gets no answer, so this shows what the player sees after 12 seconds of silence.
    openIn(new OppoDouble().script('loadSubpackage', 'held')).wait(12);
  },
  'loading-taptap-silent': () => void openIn(new TapTapDouble().script('login', 'held')).wait(12),
  'loading-host-silent'() {
    const game = openIn(new OppoDouble().script('login', 'held'));
    game.until(() => game.find('btn_start')).tap('btn_start').until(() => game.find('btn_loadGame'), 12);
  },
  'line-host-silent'() {
    const host = new OppoDouble();
    const game = startIn(host);
    // Scripted after the game has started: the first login succeeds, and only the one that follows
    // the cut is held.
    host.script('login', 'held');
    game.network.cut();
    game.until(() => game.find('btn_again'), 15);
  },
  'line-given-up'() {
    const game = atStartPanel();
    overlays.creatLoad();
    // The entry `line-lost` shows the same overlay at once; this one shows what has become of it
    // after 12 seconds.
    game.wait(12);
  },
  'line-banned': () => startGame().network.inject(replyFrame('UserBan', { id: 42, banDay: 1_800_000_000 })),
};
