import { escapeMarkup } from '#engine';
import { attributeNames } from '../config/constants.ts';

type Value = string | number;

/** Puts the values in place of "{1}", "{2}" and so on. A placeholder without a value stays. */
export function STR(format: string, ...values: (Value | readonly Value[])[]): string {
  const list = values.flat();
  return format.replace(/\{(\d+)\}/g, (placeholder, place) => String(list[Number(place) - 1] ?? placeholder));
}

/** `STR` for rich text whose values players wrote: they can't bring tags of their own. */
export const richSTR = (format: string, ...values: Value[]): string =>
  STR(format, values.map((value) => escapeMarkup(String(value))));

const digitNames = '零一二三四五六七八九';
const placeNames = ['', '十', '百', '千'];
const blockNames = ['', '万', '亿', '万'];

function blockText(block: string): string {
  return [...block].map((digit, index) => {
    const place = block.length - 1 - index;
    if (digit === '0') return '';
    const gap = place === 0 && block[index - 1] === '0' ? '零' : '';
    return gap + digitNames[Number(digit)] + placeNames[place];
  }).join('');
}

export function numToChinese(value: Value): string {
  const match = /^0*(\d+)(?:\.(\d+))?$/.exec(String(value));
  if (!match) return 'Number is wrong!';
  const [, whole, fraction] = match;
  const blocks = whole.split(/(?=(?:\d{4})+$)/);
  let text = blocks.map((block, index) => {
    const name = blockNames[blocks.length - 1 - index] ?? '';
    return Number(block) || name === '亿' ? blockText(block) + name : '';
  }).join('') || '零';
  if (/^1\d$/.test(whole)) text = text.slice(1);
  return fraction ? `${text}点${fraction.replace(/\d/g, (digit) => digitNames[Number(digit)])}` : text;
}

const abbreviateFrom = (lowest: number) => (value: number): string => {
  if (value > 1e20) return '100000000T';
  if (value >= 1e8) return `${(value / 1e8).toFixed(1)}亿`;
  return value >= lowest ? `${(value / 1e4).toFixed(1)}万` : String(Math.floor(value));
};

/** The short text of a count, with "万" from a million on. The usual one. */
export const g_getBigNumAbb = abbreviateFrom(1e6);

/** The short text of a count for narrow places, with "万" from ten thousand on. */
export const getBigNumAbb = abbreviateFrom(1e4);

/** Rounds to some decimals; what is no number gives 0. */
export const toFixed = (value: number, decimals = 0): number => Number(Number(value).toFixed(decimals)) || 0;

/**
 * Writes attributes, with one line for each that is above 0. Percentages, which end in "pro", and the range count in
 * hundredths.
 */
export function getAttrStr(attributes: object, format = '{1}+{2}'): string[] {
  return Object.entries(attributes).flatMap(([key, value]) => {
    const isPercent = key.endsWith('pro');
    const name = attributeNames[isPercent ? key.slice(0, -3) : key];
    if (!name || typeof value !== 'number' || !(value > 0)) return [];
    const shown = isPercent || key === 'range' ? toFixed(value / 100, 2) : value;
    return STR(format, name, `${shown}${isPercent ? '%' : ''}`);
  });
}

/** A colour of the form "#rrggbb" in lower case; nothing for any other text. */
export const colorOfString = (text: string): string | undefined =>
  /^#[\da-f]{6}$/i.test(text) ? text.toLowerCase() : undefined;
