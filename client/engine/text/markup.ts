/** Rich text: `<b>`, `<size=24>`, `<color=#f00>`, `<outline color=#000 width=2>` and `<br/>`. */
import { parseColour } from '../colour.ts';

/** What a stretch of text changes of its label's style. */
export interface SpanStyle {
  size?: number;
  colour?: number;
  outlineColour?: number;
  outlineWidth?: number;
}

export interface Span {
  text: string;
  style: SpanStyle;
}

const entities: Record<string, string> = {
  '&lt;': '<',
  '&gt;': '>',
  '&amp;': '&',
  '&quot;': '"',
  '&nbsp;': ' ',
};
const escapes: Record<string, string> = { '<': '&lt;', '>': '&gt;', '&': '&amp;' };

/** Makes a text that a player wrote safe to stand within rich text. */
export const escapeMarkup = (text: string) => text.replace(/[<>&]/g, (sign) => escapes[sign]);

const valueOf = (name: string, tag: string) =>
  new RegExp(`${name}\\s*=\\s*['"]?([#\\w.]+)`, 'i').exec(tag)?.[1] ?? '';

const openers: Record<string, (tag: string) => SpanStyle> = {
  // The plain face is a bold one already; an outline in its own colour would fill dense characters.
  b: () => ({}),
  size: (tag) => ({ size: Number(valueOf('size', tag)) || undefined }),
  color: (tag) => ({ colour: parseColour(valueOf('color', tag)) }),
  outline: (tag) => ({
    outlineColour: parseColour(valueOf('color', tag)),
    outlineWidth: Number(valueOf('width', tag) || 1) || 0,
  }),
};

const TAG = /(<\/(?:b|size|color|outline|c|o)\s*>|<(?:b|br|size|color|outline)\b[^<>]*>)/i;

/** Reads markup leniently: a closer ends the newest open tag that it abbreviates, or nothing; tags may stay open. */
export function parseMarkup(markup: string): Span[] {
  const spans: Span[] = [];
  const open: { name: string; style: SpanStyle }[] = [];
  const add = (text: string) =>
    spans.push({ text, style: Object.assign({}, ...open.map(({ style }) => style)) });
  markup.split(TAG).forEach((token, index) => {
    if (index % 2 === 0) return token && add(token.replace(/&\w+;/g, (entity) => entities[entity] ?? entity));
    const name = /\w+/.exec(token)?.[0].toLowerCase() ?? '';
    if (name === 'br') return add('\n');
    if (token[1] !== '/') return open.push({ name, style: openers[name](token) });
    const closed = open.findLastIndex((tag) => tag.name.startsWith(name));
    if (closed >= 0) open.splice(closed, 1);
  });
  return spans;
}
