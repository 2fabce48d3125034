/** What a line of chat may be: a short text, or an emote. */

export const LONGEST_LINE = 50;

/** The names of the emotes, of which the first is emote 1. */
// dprint-ignore
export const emoteNames = [
  '点赞', '敬礼', '生气', '哭了', '鸡你太美', '滑稽', '爱了', '枪毙', '石化', '可爱', '刀他', '害怕', '吃瓜',
  '害羞', '相信光', '汗', '？？？', '惊讶', '吐了', 'Hi', '鄙视', '无所谓', '炸弹', '抠鼻', 'Varnook', '大笑',
] as const;

export const emoteLine = (emote: number): string => `[emo:${emote}]`;
export const emotePath = (emote: number): string => `bq/biaoqing${emote}`;

/** The emote that a line stands for; 0 for one that doesn't exist, and nothing for a text. */
export function emoteOf(line: string): number | undefined {
  if (line.slice(1, 4) !== 'emo') return undefined;
  const digits = line.slice(5, -1);
  return /^[1-9]\d?$/.test(digits) && Number(digits) <= emoteNames.length ? Number(digits) : 0;
}
