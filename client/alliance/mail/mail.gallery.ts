import { itemType, type Letter } from '#server/core/index';
import { type Gallery, startGame } from '#testing';
import { mailEntry } from './index.ts';

const types = [1, 2, 109, 7, 301201, 5, 9, 11, 12, 13, 3, 26, 30, 501101, 4, 1002, 2000, 36, 10, 49];

const fullest: Letter = {
  title: '关于昨夜子时鸡窝失火、粮仓被啄以及许褚将军睡过头一事的说明与补偿',
  content: '昨夜子时，有妖鸡潜入粮仓，吃了三石米，还打翻了油灯。'.repeat(16),
  items: types.map((type, index) => [type, index ? 999 * index : 346_000_000]),
};

const everyday: Letter[] = [
  { title: '明天一起去钓鱼吗', content: '鱼竿我有，鱼饵你带。' },
  {
    title: '竞技场第1024名奖励',
    content: '再接再厉。',
    items: [[itemType.coin, 120_000], [itemType.pkCoin, 2]],
  },
  { title: '关于鸡腿涨价的说明', content: '鸡不肯了。', items: [[itemType.yxCoin, 20]] },
];

function openMail(letters: Letter[]) {
  const game = startGame({
    prepare(context) {
      context.account.mail.box = [];
      for (const letter of letters) context.sendMail(letter);
      for (const mail of context.account.mail.box)
        mail.createdAt -= 7000 * (context.account.mail.lastId - mail.id);
    },
  });
  mailEntry.open();
  return game.wait(2);
}

export const gallery: Gallery = {
  'mail-none': () => openMail([]),
  'mail-200': () =>
    openMail(Array.from({ length: 200 }, (_, index) => index % 3 ? everyday[index % 3] : fullest)),
  'mail-claimed': () =>
    openMail(everyday).tapText(everyday[2].title).tap('btn_get').acceptReward().tap(
      'UILetter/btn_back',
    ),
  'mail-letter-fullest': () => openMail([fullest]).tap('letter'),
  'mail-letter-plain': () => openMail([everyday[0]]).tap('letter'),
  'mail-letter-welcome'() {
    const game = startGame();
    mailEntry.open();
    game.tap('letter');
  },
  'mail-notices': () => openMail([]).tap('btn_yxgg'),
  'mail-notice': () => openMail([]).tap('btn_yxgg').tapText('军师的三条锦囊'),
};
