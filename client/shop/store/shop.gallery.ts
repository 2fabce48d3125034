import { Resvg } from '@resvg/resvg-js';
import { Tool } from '#core/Tool';
import { purchase } from '#platform/purchase';
import { View_iosPay } from '#platform/pay/View_iosPay';
import { ReplyCreateOrder } from '#protocol/messages/pay';
import { type Gallery, type Game, startGame } from '#testing';
import { startIn, TapTapDouble } from '#testing/hosts/index';

function jump(number: number): Game {
  const game = startGame({ account: 'stage60' });
  Tool.jumpTo(number);
  return game.wait(0.3);
}

const code =
  '<svg xmlns="http://www.w3.org/2000/svg" width="340" height="340" viewBox="0 0 9 9"><path fill="#fff" d="M0 0h9v9H0z"/>'
  + '<path d="M1 1h3v3H1zM5 1h3v3H5zM1 5h3v3H1zM5 5h1v1H5zM7 5h1v2H7zM6 7h1v1H6z"/></svg>';

export const gallery: Gallery = {
  'shop-jade': () => jump(20001),
  'shop-vouchers': () => jump(20012),
  'shop-question': () => jump(20001).tapText('0.06元'),
  'shop-pay-method'() {
    startIn(new TapTapDouble());
    purchase(18, 1, () => {});
  },
  'shop-pay-picture'() {
    startGame();
    const imgUrl = `data:image/png;base64,${new Resvg(code).render().asPng().toString('base64')}`;
    View_iosPay.show(ReplyCreateOrder.create({ amount: 199800, remark: '199800代金券', imgUrl }));
  },
};
