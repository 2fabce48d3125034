import { mount } from '#content/tables/lord/mounts';
import type { Context } from '#server/core/index';
import { type Gallery, startGame, tapEntry } from '#testing';
import { Film } from '#testing/shapes';
import { zuoqiInfo } from './zuoqiInfo.ts';

const tab = (prepare?: (context: Context) => void) =>
  tapEntry(startGame({ account: 'stage1000', prepare }), 'btn_zg').wait(1).tap('btn_zuoqi').wait(0.5);

function fullStable(context: Context): void {
  context.grant([...mount.map(({ id }, index) => [id, 3 + 7 * index ** 2] as const), [26, 123_456_789]]);
  for (const horse of context.account.lord.horses) horse.sLv = horse.sID === 502601 ? 320 : 40;
  context.account.lord.equipHorse = 502601;
}

function panel(index: number, prepare?: (context: Context) => void) {
  const game = tab(prepare);
  zuoqiInfo.show(mount[index]);
  return game.wait(2);
}

export const gallery: Gallery = {
  'mounts-tab': () => tab(),
  'mounts-tab-end': () => tab().drag({ x: 300, y: 150 }, { x: 300, y: 1300 }, 1).wait(2),
  'mounts-panel': () => panel(0),
  'mounts-panel-unowned': () => panel(10),
  'mounts-panel-greatest': () => panel(15, fullStable),
  'mounts-advance': () => panel(5, fullStable).tap('btn_qh'),
  'mounts-suit': () => panel(0).tap('btn_suit').wait(0.5),
  'mounts-reset': () => panel(15, fullStable).tap('zuoqiInfo/btn_cz').wait(0.5),
  'mounts-shards': () => tab(fullStable).tap('btn_add').wait(0.5).tap('btn_all'),
  'mounts-shards-all'() {
    const game = tab(fullStable).tap('btn_add').wait(0.5);
    for (let grade = 0; grade < 5; grade++) game.tap('btn_all');
    return game.tap('held/shard');
  },
  'mounts-set-free'() {
    const game = tab(fullStable).tap('btn_add').wait(0.5).tap('btn_all').tap('btn_all');
    return new Film(6, () => game.find('btn_fj') ? game.tap('btn_fj') : game.wait(0.1));
  },
  'mounts-no-shards': () =>
    tab(({ account }) => account.lord.horses.forEach((horse) => horse.sNum = 0)).tap('btn_add').wait(0.5),
};
