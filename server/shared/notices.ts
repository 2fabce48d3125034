/** A player's name for a notice. That is markup, so the characters of markup are taken out of his own writing. */
export const nameInNotice = (name: string): string =>
  `<color=#ffe27a>${name.replace(/[<>&]/g, '') || '主公'}</color>`;
