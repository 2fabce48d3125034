import type { Call } from '#protocol/calls';

/**
 * Every feature in which a browser's player can claim, fight or raise something without money, and the requests that
 * do so. Left out are those that need money (koi pond, first charge, the packs, blessings), a host (invitations), or
 * that are only read (leaderboards, the seven-day ranking, chat).
 */
// dprint-ignore
const deeds: Record<string, Call[]> = {
  stages: ['ChapterEnd'], noviceTasks: ['NoviceTaskAward'], mail: ['GetAllMailAward'],

  generals: ['UpLevel'], equipment: ['AllUpGeneralEquip'], handbook: ['GetStarAward'], recruit: ['Recruit'],
  starSouls: ['WearStarSoul'], astrology: ['DrawStarSouls'], tokens: ['WearToken'], contest: ['ClaimContestGift'],

  lordSkills: ['UpSkill'], skins: ['UpSkin'], weapons: ['UpWeaponry'], assists: ['GeneralCheer'],
  titles: ['ClaimTitleReward'], mounts: ['LevelUpMount'], ranch: ['Lasso'], elements: ['RaiseElement'],
  wings: ['WearWings', 'DevourWings'],

  floors: ['TowerGetAllAward'], trial: ['TrialResult'], bossChallenge: ['BossResult'], caverns: ['CavernResult'],
  gates: ['GateResult'], road: ['YjzlGetAward'], dailyBoss: ['DailyBossResult'], worldBoss: ['WorldBossResult'],
  bountyPass: ['ClaimBountyPass'], dragon: ['RaidTreasure'],

  arena: ['Matching'], arenaPass: ['GetBattlePassAward'], ladder: ['LadderChallenge'], kingRoad: ['KingMatch'],

  alliance: ['LeagueSign'], technology: ['UpTechnologyData'], allianceBoss: ['LeagueBossCombatVictory'],
  allianceWar: ['LeagueWarFight', 'LeagueWarReplay'], campWar: ['WarWaveWon'], friends: ['GetAllFriendGold'],

  tasks: ['GetDailyTaskAward'], signIn: ['SignIn'], store: ['GetPrivilege'], goldExchange: ['BuyCoin'],
  market: ['BuyShopData'], wheel: ['LuckyDraw'], sevenDays: ['SevenDaysAward'], blindBoxes: ['BlindBoxAward'],
  customPacks: ['ChooseCustomPack'], newServer: ['WeekEventAward', 'MonthEventAward'], videoGift: ['VideoGiftAward'],

  eggs: ['HitEgg'], secretArea: ['MakeWish'], pavilion: ['OpenPavilionCell'], lanterns: ['LightLanterns'],
  treasureBoxes: ['OpenBoxes'], journey: ['JourneyTaskReward'], dice: ['ThrowDie'], skewers: ['EatSkewers'],
  capsules: ['TurnCapsules'], dig: ['DigTile'], pond: ['CastLine'],
};

export const unusedFeatures = (answered: readonly Call[]): string[] =>
  Object.keys(deeds).filter((feature) => !deeds[feature].some((call) => answered.includes(call)));
