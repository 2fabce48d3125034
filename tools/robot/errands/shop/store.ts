import { trayErrand } from '../../errand.ts';

/** Takes the shop's two free gifts: the welfare card, and the first daily spree. */
export const store = trayErrand('btn_shops', 20, (robot) => {
  if (robot.find('btn_zxk')) robot.tap('btn_zxk').accept();
  if (robot.find('czlb')) {
    const buttons = robot.open('tab_sprees').findAll('packs/btn_buy');
    robot.tap(buttons.find((button) => robot.read(button) === '免费') ?? '免费');
    if (robot.find('btnOK')) robot.tap('btnOK');
    robot.accept();
  }
  robot.tap('UIshops/btn_back').diary.note('chore', 'took the free gifts of the shop');
});
