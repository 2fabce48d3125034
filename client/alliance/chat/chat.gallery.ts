/*
 * Brings the chat into the states that the gallery shows: each entry starts a game, plays up to
 * one state and returns the game there. Most go through `talk`, which gives the window lines from
 * both sides.
 */
import { LONGEST_LINE } from '#rules/alliance/chat';
import { type Gallery, startGame, tapEntry } from '#testing';
import { openHall, secondPlayer } from '#testing/alliance';

/** The second player says the lines of even number, and the client's player the others. */
function talk(...lines: string[]) {
  const game = tapEntry(startGame({ account: 'stage600' }), 'btn_chat').wait(0.5);
  const second = secondPlayer(game);
  second.game.edit(({ account }) => account.name = '常山赵子龙的十二字长名字', {
    login: '2',
    serverIndex: game.serverIndex,
  });
  lines.forEach((content, index) => {
    // The other player's line goes out as a bare request, the client's own through the input and
    // the button, as a player would send it.
    if (index % 2 === 0) second.ask('SendChatContent', { content });
    else game.type('input', content).tap('btn_send');
    game.wait(0.5);
  });
  return game;
}

export const gallery: Gallery = {
  'chat': () =>
    talk('军师，火头军说柴火都拿去烤鸡了。', '[emo:3]', '第129关的大公鸡怎么打呀？它一直瞪我。', '瞪回去。'),
  'chat-limits': () => talk('鸡'.repeat(LONGEST_LINE), 'W'.repeat(LONGEST_LINE), '[emo:27]', '<b>a&lt;b</b>'),
  'chat-emotes': () => talk('俺也一样！', '[emo:26]').tap('btn_emote').wait(0.4),
  'chat-emotes-first': () =>
    tapEntry(startGame({ account: 'stage600' }), 'btn_chat').tap('btn_emote').wait(0.4),
  'chat-last-line': () => talk('有没有人一起去偷鸡啊').tap('UIChat/btn_back'),
  'chat-alliance-empty': () => openHall().tap('UILianmengHall/btn_chat'),
};
