/*
 * Tests the chat from the tap to the stored line, with a second player who speaks by bare
 * requests. The cases cover emote parsing, both channels, drafts, leaving an alliance, and replies
 * lost with the connection. Those last ones lean on the login handler and the window's `loggedIn`
 * listener, which fetch the histories again.
 */
import { expect, test } from 'vitest';
import { emoteOf } from '#rules/alliance/chat';
import { breakAt, loseReply, openGame, startGame, tapEntry } from '#testing';
import { enterHall, secondPlayer } from '#testing/alliance';
import { client, PublisherDouble, startIn } from '#testing/hosts/index';
import { allianceChannel } from './record.ts';

// The result 0 means an emote line whose emote doesn't exist, as with 27 or `1e1`; undefined means
// plain text. The rows of the chat keep the two apart, so both are pinned here.
test.each([
  ['[emo:26]', 26],
  ['[emo:27]', 0],
  ['[emo:../x]', 0],
  ['[emo:1e1]', 0],
  ['emo:1', undefined],
])('the line %s is the emote %s', (line, emote) => expect(emoteOf(line)).toBe(emote));

test('two accounts talk across the servers, and no line is read as markup', () => {
  const game = startGame({ account: 'stage150' });
  const second = secondPlayer(game);
  second.ask('SendChatContent', { content: '<b>你好' });
  game.until(() => game.texts().some((text) => text.includes('(跨服)') && text.includes('你好')));
  game.until(() => game.find('speek')).wait(0.5);
  expect(game.find('chat_content'), 'while the lord speaks in the same place').toBeUndefined();

  tapEntry(game, 'btn_chat').until(() => game.sees('<b>你好', 'UIChat'));
  // The tab is hidden from a player without an alliance.
  expect(game.find('tab_alliance')).toBeUndefined();
  game.type('input', '俺也一样').tap('btn_send').wait(0.5).tap('btn_emote').wait(0.3).tap('emote_26').wait(
    0.5,
  );
  // The second player hears his own opening line too, so slice(1) drops it and leaves the two from
  // the client.
  expect(second.heard('CrossServerChatData').map(({ historyData }) => historyData).slice(1)).toEqual([
    '俺也一样',
    '[emo:26]',
  ]);
  expect(game.get('input').getString()).toBe('');
  expect(game.find('emotePanel')).toBeUndefined();
  expect(game.find('bubble/emote')).toBeDefined();

  // Two blanks are not an empty draft, so sendText passes them on. The tip appears, and the text
  // stays because no reply has confirmed it.
  game.type('input', '  ').tap('btn_send').until(() => game.sees('请输入聊天内容'));
  expect(game.get('input').getString()).toBe('  ');
  expect(game.tapAt({ x: 44, y: 800 }).wait(0.3).find('UIChat'), 'a tap on the frame').toBeDefined();
  game.tapAt({ x: 8, y: 800 }).until(() => !game.find('UIChat'));
});

test('the battle goes on behind the chat, whose half-written line outlasts its end, but not the account', () => {
  const game = startIn(new PublisherDouble(), { account: 'stage150' }).tap('btn_levelStart').wait(3);
  const openChat = () => tapEntry(game, 'btn_chat').until(() => game.find('UIChat'));
  openChat().type('input', '等我打完').until(() => game.find('gameOver'), 120).tap('btn_next');
  openChat();
  // This is a new window, so the text can only have come from the channel's draft.
  expect(game.get('input').getString()).toBe('等我打完');
  game.tap('btn_send').until(() => game.get('input').getString() === '');

  game.type('input', '别人看不见');
  // Another account logs in while the chat is open with a draft in it; neither may pass to the new
  // account.
  client.loadIngSDK('another token', 'another');
  expect(game.wait(1).find('UIChat/input')?.getString()).toBe('');
});

test('a half-written line stays in its channel', () => {
  const game = startGame({ account: 'stage2000' });
  const openChat = () => tapEntry(game, 'btn_chat').until(() => game.find('UIChat'));
  const line = () => game.get('UIChat/input').getString();
  openChat().tap('tab_alliance').type('input', '今晚打谁').tap('UIChat/btn_back').wait(0.5);
  openChat();
  expect(line(), 'across the servers').toBe('');
  game.type('input', '大家好').tap('btn_send').until(() => game.sees('大家好', 'UIChat'));
  // `tap` returns the game, which is truthy, so `line()` is read after the turn to the other tab.
  expect(game.tap('tab_alliance') && line()).toBe('今晚打谁');
});

test("an alliance's lines reach its members alone, and are forgotten with it", () => {
  const game = startGame({ account: 'stage2000' });
  const stranger = secondPlayer(game);
  stranger.ask('AddLeagueChatHistory', { content: '早上好' });
  stranger.ask('ExitLeague', {});
  // Having left the alliance, the second player can no longer write to it.
  expect(() => stranger.ask('AddLeagueChatHistory', { content: '还在吗' })).toThrow();

  enterHall(game).tap('UILianmengHall/btn_chat').until(() => game.sees('早上好', 'UIChat'));
  game.type('input', '他走了').tap('btn_send').until(() => game.findAll('line').length === 2);
  expect(stranger.heard('GameChatData')).toEqual([]);
  expect(stranger.ask('GetLeagueChatHistory', {}).leagueChatHistory).toEqual([]);

  // Leaving emits `allianceLeft`, on which the record empties the alliance's draft and lines.
  game.tap('UIChat/btn_back').tap('btn_overview').wait(0.5).tap('btn_exit').tap('btnOK').wait(0.5);
  expect(allianceChannel.lines).toEqual([]);
});

test('a channel whose lines were lost on their way has them after the reconnect', () => {
  const game = startGame({ account: 'stage2000' });
  secondPlayer(game).ask('AddLeagueChatHistory', { content: '有人吗' });
  tapEntry(game, 'btn_chat').until(() => game.find('UIChat')).wait(0.5);
  // The reply to the first load is lost, so the channel still has no lines at the next login, and
  // the window loads it again.
  loseReply(game, () => game.tap('tab_alliance'));
  game.until(() => game.sees('有人吗', 'UIChat'));
});

test('the main screen shows the newest line though the history was lost as the game opened', () => {
  const game = openGame({ account: 'stage150' });
  // No history has arrived yet, so a catchUp would skip this channel. The login handler asks for
  // the history across the servers regardless, and that is what brings the line.
  breakAt('GetCrossServerChatHistory')(game);
  secondPlayer(game.enter()).ask('SendChatContent', { content: '有人吗' });
  game.until(() => game.sees('有人吗'));
});

test('what is said while the connection is down is there after the reconnect, the own line too', () => {
  const game = startGame({ account: 'stage2000' });
  const second = secondPlayer(game);
  tapEntry(game, 'btn_chat').until(() => game.find('UIChat')).wait(0.5);
  game.type('input', '有人吗');
  loseReply(game, () => {
    game.tap('btn_send');
    second.ask('SendChatContent', { content: '在' });
  });
  expect(game.texts('UIChat/lines')).toEqual(expect.arrayContaining(['有人吗', '在']));
  // The reply to the own line never came. The fetched history holds that line as the player's
  // latest, which matches the unanswered draft and empties it.
  expect(game.get('input').getString(), 'what would be said twice').toBe('');
  // The alliance's history must be there before the connection drops: catchUp does nothing for a
  // channel that was never loaded.
  allianceChannel.load(() => {});
  game.wait(0.5);
  loseReply(game, () => second.ask('AddLeagueChatHistory', { content: '开会' }));
  expect(allianceChannel.lines.map(({ historyData }) => historyData)).toEqual(['开会']);
});
