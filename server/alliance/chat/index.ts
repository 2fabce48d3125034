/** The chat: a channel for each alliance, and one for each group of servers. Computer players don't write. */
import type { ChatRecord } from '#protocol/messages/alliance/chat';
import { LONGEST_LINE } from '#rules/alliance/chat';
import { globalIdOf } from '#rules/globalIds';
import {
  checkUnlocked,
  type Context,
  type Feature,
  refuse,
  serverOf,
  SharedTable,
} from '../../core/index.ts';
import { allianceOf, memberIdsOf, ownAlliance, pushToMembers } from '../membership/index.ts';

const KEPT_LINES = 50;
const CROSS_SERVER = 'all';

/** The lines of each channel, by the alliance's global id or `CROSS_SERVER`. */
const channels = new SharedTable<ChatRecord[]>('chat', 'group');

function write(context: Context, channel: number | string, content: string, serverName?: string): ChatRecord {
  const historyData = content.replace(/[\s\p{Cc}]+/gu, ' ').trim();
  if (!historyData) refuse('请输入聊天内容');
  if ([...historyData].length > LONGEST_LINE) refuse(`一次最多发送${LONGEST_LINE}个字`);
  const { id, name: nikeName, headIcon, serverIndex } = context.account;
  const line = { historyData, createTime: context.now, id, nikeName, headIcon, serverIndex, serverName };
  channels.set(context, channel, [...channels.get(context, channel) ?? [], line].slice(-KEPT_LINES));
  return line;
}

export const chat: Feature = {
  onAllianceLeft(server, alliance) {
    if (memberIdsOf(alliance).length === 0) channels.delete(server, globalIdOf(alliance));
  },

  handlers: {
    GetLeagueChatHistory(context) {
      const alliance = allianceOf(context);
      return { leagueChatHistory: (alliance && channels.get(context, globalIdOf(alliance))) ?? [] };
    },

    AddLeagueChatHistory(context, { content }) {
      const alliance = ownAlliance(context);
      pushToMembers(context, alliance, 'GameChatData', {
        content: write(context, globalIdOf(alliance), content),
      });
      return {};
    },

    // Nobody is refused here, since every main screen asks, also before the channel opens to its player.
    GetCrossServerChatHistory: (context) => ({ ChatHistoryList: channels.get(context, CROSS_SERVER) ?? [] }),

    SendChatContent(context, { content }) {
      checkUnlocked(context.account, 'CrossServiceChat');
      const line = write(context, CROSS_SERVER, content, serverOf(context.serverIndex)?.name);
      context.broadcast('group', 'CrossServerChatData', line);
      return {};
    },
  },
};
