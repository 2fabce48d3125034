/** Rankings: a whole window, and its pieces for screens that arrange them otherwise. */
export * from './Podium.tsx';
export * from './ranked.ts';
export * from './RankList.tsx';
export * from './RankRewards.tsx';
export * from './rankWindow.tsx';
