import { type Errand, isFree } from '../../errand.ts';

/** Takes the shop's two free gifts: the welfare card, and the first daily spree. */
export const store: Errand = {
  rest: 20,
  isDue: (robot) => isFree(robot) && robot.find('retractionsred'),
  run(robot) {
    if (!robot.peeksRed('btn_shops')) return;
    if (robot.visit('btn_shops').find('btn_zxk')) robot.tap('btn_zxk').accept();
    if (robot.find('czlb')) {
      const buttons = robot.open('tab_sprees').findAll('packs/btn_buy');
      robot.tap(buttons.find((button) => robot.read(button) === '免费') ?? '免费');
      if (robot.find('btnOK')) robot.tap('btnOK');
      robot.accept();
    }
    robot.tap('UIshops/btn_back').diary.note('chore', 'took the free gifts of the shop');
  },
};
