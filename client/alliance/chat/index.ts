/** The chat of the alliance and across the servers. */
import { defineMainEntry } from '#core/mainEntries';
import type { ChatRecord } from '#protocol/messages/alliance/chat';
import { emoteNames, emoteOf } from '#rules/alliance/chat';
import { defineHallDoor } from '#shared/alliance/index';
import { allianceChannel, crossChannel } from './record.ts';
import { chatPage, UI_Chat } from './UI_Chat.tsx';

/** A line as plain text. Outside the window there is no room for an emote, so its name stands in for it. */
function inWords(line: ChatRecord): ChatRecord {
  const emote = emoteOf(line.historyData);
  return emote ? { ...line, historyData: `[${emoteNames[emote - 1]}]` } : line;
}

defineMainEntry({
  name: 'btn_chat',
  label: '聊天',
  icon: 'chat',
  open: () => UI_Chat.show(chatPage.crossServer),
  events: [crossChannel.event],
  loadForRed: (done) => crossChannel.load(done),
  lastLine: () => crossChannel.lines.slice(-1).map(inWords).at(0),
});

defineHallDoor('chat', {
  open: () => UI_Chat.show(chatPage.alliance),
  events: [allianceChannel.event],
  loadLines: (done) => allianceChannel.load(done),
  lines: () => allianceChannel.lines.map(inWords),
});
