/** What is drawn as one character though it is written as several, such as a flag or a family. */
const pictograph = String.raw`\p{Extended_Pictographic}[\u{fe0f}\p{Emoji_Modifier}]?[\u{e0020}-\u{e007f}]*`;
const cluster = String
  .raw`[#*\d]\u{fe0f}?\u{20e3}|\p{Regional_Indicator}{2}|${pictograph}(?:\u{200d}${pictograph})*`;
const EMOJI = new RegExp(cluster, 'u');
const EACH = new RegExp(`${cluster}|[^]`, 'gu');

export const hasEmoji = (text: string): boolean => EMOJI.test(text);

/** The characters as a reader counts them. */
export const charactersOf = (text: string): Iterable<string> =>
  hasEmoji(text) ? text.match(EACH) ?? [] : text;
