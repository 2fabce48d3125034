/** The colours that the signs of skills are made of. */

export const steel = '#eaf1f8';
export const gold = '#ffd45c';
export const ivory = '#fff3da';
export const skin = '#ffd0a0';
export const flame = '#ffb23f';
export const frost = '#d9f4ff';
export const blood = '#ff6a5a';
