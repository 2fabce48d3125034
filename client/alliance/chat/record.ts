/** The lines of both channels. Each history is fetched once, grows by the pushes, and is fetched anew after an outage. */
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { session } from '#core/session';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, request } from '#net/request';
import type { ChatRecord } from '#protocol/messages/alliance/chat';
import { globalIdOf } from '#rules/globalIds';
import { alliance } from '#shared/alliance/index';
import { isOwnId } from '#shared/duels/index';

declare module '#core/PDA' {
  interface Features {
    Chat: ChatData;
  }
}

declare module '#core/events' {
  interface GameEvents {
    leagueChatHistory_change: void;
    chatHistoryList_change: void;
    /** The player's line was sent. */
    chatDraft_change: void;
  }
}

type History = 'leagueChatHistory' | 'chatHistoryList';

class ChatData {
  /** The lines of each channel, the oldest first; nothing until they have been fetched. */
  leagueChatHistory: ChatRecord[] | undefined = undefined;
  chatHistoryList: ChatRecord[] | undefined = undefined;
  /** The line that the player is writing in each channel. The window may close over it, as at a battle's end. */
  drafts: Record<History, string> = { leagueChatHistory: '', chatHistoryList: '' };
  /** The draft that each channel was sent last, until its reply has come or the channel has it. */
  unanswered: Partial<Record<History, string>> = {};
}

const chat = defineFeature('Chat', () => new ChatData());

// The history of a channel is fetched when it is first looked at.
clientOnly(chat, 'leagueChatHistory', 'chatHistoryList', 'drafts', 'unanswered');

export const isOwnLine = ({ id, serverIndex }: ChatRecord): boolean =>
  isOwnId(globalIdOf({ id, serverIndex: serverIndex || session.serverIndex }));

export class Channel {
  readonly event: `${History}_change`;

  constructor(
    private readonly field: History,
    private readonly history: 'GetLeagueChatHistory' | 'GetCrossServerChatHistory',
    private readonly writing: 'AddLeagueChatHistory' | 'SendChatContent',
  ) {
    this.event = `${field}_change`;
  }

  get lines(): readonly ChatRecord[] {
    return chat[this.field] ?? [];
  }

  get draft(): string {
    return chat.drafts[this.field];
  }

  set draft(line: string) {
    chat.drafts[this.field] = line;
  }

  /** Fetches the history unless it is there. Calls `done` also when the request fails. */
  load(done: () => void): void {
    if (chat[this.field]) done();
    else refresh(this.history, {}, done, done);
  }

  /** Fetches what was said while the connection was down. */
  catchUp(): void {
    if (chat[this.field]) refresh(this.history);
  }

  send(content: string, sent: () => void): void {
    if (content === this.draft) chat.unanswered[this.field] = content;
    request(this.writing, { content }, sent);
  }

  /** Empties the draft if this line is it. */
  noteSent(line: string | undefined): void {
    if (!line || line !== chat.unanswered[this.field]) return;
    delete chat.unanswered[this.field];
    if (this.draft === line) this.draft = '';
    G.event.emit('chatDraft_change');
  }

  replace(lines: ChatRecord[]): void {
    chat[this.field] = lines;
    this.noteSent(lines.findLast(isOwnLine)?.historyData);
    G.event.emit(this.event);
  }

  append(line: ChatRecord): void {
    if (chat[this.field]) this.replace([...this.lines, line]);
  }
}

export const allianceChannel = new Channel(
  'leagueChatHistory',
  'GetLeagueChatHistory',
  'AddLeagueChatHistory',
);
export const crossChannel = new Channel('chatHistoryList', 'GetCrossServerChatHistory', 'SendChatContent');

G_onMessage.on('GetLeagueChatHistory', (reply) => allianceChannel.replace(reply.leagueChatHistory));
G_onMessage.on('GetCrossServerChatHistory', (reply) => crossChannel.replace(reply.ChatHistoryList));
G_onMessage.on('AddLeagueChatHistory', (_reply, { content }) => allianceChannel.noteSent(content));
G_onMessage.on('SendChatContent', (_reply, { content }) => crossChannel.noteSent(content));
G_onMessage.on('GameChatData', ({ content }) => allianceChannel.append(content));
G_onMessage.on('CrossServerChatData', (line) => crossChannel.append(line));

function forgetAlliance(): void {
  allianceChannel.draft = '';
  allianceChannel.replace([]);
}

onLogin((_login, isReconnect) => {
  if (!isReconnect) return G.event.on('allianceLeft', forgetAlliance);
  if (alliance.isMember()) allianceChannel.catchUp();
  // Its newest line stands on the main screen, whose own request may have been lost.
  refresh('GetCrossServerChatHistory');
});
