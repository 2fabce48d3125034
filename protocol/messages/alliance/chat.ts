/** The two channels of the chat. A writer sees his own line through the push, like everybody else. */
import { int, json, list, message, optional, text, type Value } from '../../schema.ts';

export const ChatRecord = message({
  /** What was written: a text, or "[emo:N]" for an emote. */
  historyData: text,
  createTime: int,
  id: int,
  nikeName: text,
  headIcon: text,
  serverIndex: int,
  /** Set where the writer's server is to be shown. */
  serverName: optional(text),
});
export type ChatRecord = Value<typeof ChatRecord>;

export const GetLeagueChatHistory = json(100099, { reply: { leagueChatHistory: list(ChatRecord) } });
export const AddLeagueChatHistory = json(100100, { request: { content: text } });
export const GameChatData = json(100101, { push: { content: ChatRecord } });

export const GetCrossServerChatHistory = json(100111, { reply: { ChatHistoryList: list(ChatRecord) } });
export const SendChatContent = json(100112, { request: { content: text } });
export const CrossServerChatData = json(100104, { push: ChatRecord.fields });
