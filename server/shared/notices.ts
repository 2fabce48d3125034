/** A notice is markup, and a name is the player's own writing. */
export const nameInNotice = (name: string): string =>
  `<color=#ffe27a>${name.replace(/[<>&]/g, '') || '主公'}</color>`;
