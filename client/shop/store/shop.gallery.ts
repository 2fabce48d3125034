/*
 * Sets up the pictures of the shop for the gallery, each under its name. Most start a game, either
 * a plain one through `jump` or a paying one through `patron`, and tap on to the page wanted. The
 * last two show payment windows, without going through the shop.
 */
import { Resvg } from '@resvg/resvg-js';
import { Tool } from '#core/Tool';
import { purchase } from '#platform/purchase';
import { View_iosPay } from '#platform/pay/View_iosPay';
import { ReplyCreateOrder } from '#protocol/messages/pay';
import { goodsTypes } from '#rules/goods';
import { FRESH_TIER, UNLIMITED } from '#rules/store';
import { type Gallery, type Game, startGame, tapEntry } from '#testing';
import { startIn, TapTapDouble } from '#testing/hosts/index';

/**
 * Starts a new game for each picture, so that none sees the state another has left.
 */
function jump(number: number): Game {
  const game = startGame({ account: 'stage60' });
  Tool.jumpTo(number);
  return game.wait(0.3);
}

/**
 * A made-up pattern of squares in place of a payment code, so the picture needs no order.
 */
const code =
  '<svg xmlns="http://www.w3.org/2000/svg" width="340" height="340" viewBox="0 0 9 9"><path fill="#fff" d="M0 0h9v9H0z"/>'
  + '<path d="M1 1h3v3H1zM5 1h3v3H5zM1 5h3v3H1zM5 5h1v1H5zM7 5h1v2H7zM6 7h1v1H6z"/></svg>';

/** A player who has paid `fen`, and holds all three cards and a tier of each fund. */
function patron(fen: number, tab: string): Game {
  const game = startGame({
    account: 'stage300',
    prepare(context) {
      context.bump('fenPaid', fen);
      // Just the month card is set as taken here, with its full 30 days, while the week card is
      // down to 3 and the free card is spent.
      Object.assign(context.account.cards, {
        perCardNum: UNLIMITED,
        monthCardNum: 30,
        monthCardGet: true,
        weekCardNum: 3,
        freeCard: 0,
      });
      // One less than a fresh tier flips the lowest bit, which stands for the first row.
      context.account.funds.jjCoinFund[0] = FRESH_TIER - 1;
      // Above a million fen, the first 29 rewards are taken, so the VIP page opens at level 30;
      // with 600 fen none are.
      context.account.vip.taken = Array.from({ length: fen > 1e6 ? 29 : 0 }, (_, index) => index + 1);
    },
  });
  return tapEntry(game, 'btn_shops').wait(0.3).tap(tab).wait(0.3);
}

export const gallery: Gallery = {
  'shop-cards': () => jump(20002),
  'shop-cards-held': () => patron(600, 'tab_cards'),
  'shop-funds': () => jump(20003).tap('btn_zijin'),
  'shop-funds-bought': () => patron(600, 'tab_funds'),
  'shop-sprees': () => jump(20002).tap('tab_sprees'),
  'shop-sprees-permanent': () => patron(600, 'tab_sprees').tap('btn_permanent'),
  'shop-cumulative': () => patron(600, 'tab_cumulative'),
  'shop-vip': () => jump(20002).tap('tab_vip'),
  'shop-vip-top': () => patron(99_999_999, 'tab_vip'),
  'shop-jade': () => jump(20001),
  'shop-vouchers': () => jump(20012),
  'shop-question': () => jump(20001).tapText('0.06元'),
  'shop-pay-method'() {
    // The host is chosen before the purchase, because the way to pay depends on it.
    startIn(new TapTapDouble());
    purchase(goodsTypes.vouchers, 1, () => {});
  },
  'shop-pay-picture'() {
    startGame();
    // The window takes its picture as a URL, so the drawing is rendered to PNG and passed inline.
    const imgUrl = `data:image/png;base64,${new Resvg(code).render().asPng().toString('base64')}`;
    View_iosPay.show(ReplyCreateOrder.create({ amount: 199800, remark: '199800代金券', imgUrl }));
  },
};
