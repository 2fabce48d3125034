/** The two races of a server's first week: the leaderboard, its group of `activityList`, and the general to be won. */
export const sevenRaces = [
  { board: 1, unit: '战力', rewards: 5, general: 54 },
  { board: 2, unit: '关卡', rewards: 6, general: 55 },
] as const;

export type SevenRace = typeof sevenRaces[number];
