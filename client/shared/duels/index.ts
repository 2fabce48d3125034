/** The replays of fights between lords. They only show: an award is booked when its reply arrives. */
export { getTier, setTierEmblem, TierEmblem } from './tiers.tsx';
export { isOwnId } from './sides.ts';
export { teamFightKind, UI_LianmengPk } from './team/UI_LianmengPk.ts';
export { type DuelReplay, zgpk } from './duel/zgpk.tsx';
export { requestDuel } from './requestDuel.ts';
export { prefetchFight } from './fighter/prefetch.tsx';
export { Terraces } from './Stadium.tsx';
export { playVersus, Versus } from './Versus.tsx';
export * from './records/FightRecords.tsx';
export { type TeamRecord, UI_LMPKRecord } from './records/UI_LMPKRecord.tsx';
