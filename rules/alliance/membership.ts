/** Posts, prices and limits of an alliance. */

/** A member's `position`. */
export const post = { president: 1, vice: 2, member: 10 } as const;
export const MOST_VICE_PRESIDENTS = 2;

/** An officer answers join requests and sets the join rule. */
export const isOfficer = (position: number | undefined): boolean =>
  position === post.president || position === post.vice;

/** An alliance's `enterType`. The power threshold holds under `approval` only. */
export const joinRule = { closed: 1, approval: 2, open: 3 } as const;

export const THRESHOLD_DIGITS = 9;

/** What founding an alliance and renaming it cost in jade. */
export const FOUNDING_PRICE = 500;
export const RENAMING_PRICE = 1000;

export const LONGEST_NAME = 7;
export const LONGEST_NOTICE = 45;
export const SIGN_INS_A_DAY = 1;

/** The alliance level that opens the war. */
export const WAR_LEVEL = 3;

/** What is wrong with an alliance's name, if anything. */
export function faultOfName(name: string): string | undefined {
  if (!name) return '联盟名称不能为空。';
  if (!/^[\u4e00-\u9fa5A-Za-z0-9]+$/.test(name)) return '联盟名不能使用表情、标点符号和特殊符号。';
  return name.length > LONGEST_NAME ? `联盟名称最多${LONGEST_NAME}个字。` : undefined;
}

/** How many backgrounds there are for a flag, and as many emblems. */
export const FLAG_PARTS = 12;

/** A flag's text is its background and its emblem, joined by a hyphen. A missing part is the first. */
export function partsOfFlag(flag: string): [background: number, emblem: number] {
  const [background, emblem] = flag.split('-').map(Number);
  return [background || 1, emblem || 1];
}
