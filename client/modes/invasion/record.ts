/** The boss invasion (妖鸡入侵): both bosses, the bounty pass, and the essence shop's quotas. */
import { keepItems } from '#core/awards/credit';
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import { DailyBoss, WorldBoss } from '#protocol/messages/modes/invasion';
import { claimState } from '#rules/claims';
import { BOUNTY_EXP, g_yjrq, g_yjrqSj, type InvaderRow, rested } from '#rules/invasion';

declare module '#core/PDA' {
  interface Features {
    Yjrq: Data_Yjrq;
  }
}

declare module '#core/events' {
  interface GameEvents {
    invasion_change: void;
    /** Only the world boss's health has changed. */
    worldBossHp_change: void;
    bountyPass_change: void;
    essenceShop_change: void;
  }
}

export type InvaderKind = 'daily' | 'world';

export const invaders: Record<InvaderKind, readonly InvaderRow[]> = { daily: g_yjrq, world: g_yjrqSj };

class Data_Yjrq {
  daily = DailyBoss.reply.create({});
  world = WorldBoss.reply.create({});
  /** The `claimState`s of the pass's free track by level, and those of the paid one, which has none until it is bought. */
  battlePassOne: number[] = [];
  battlePassTwo: number[] = [];
  bossPassLv = 1;
  bossPassExp = 0;
  endTime = 0;
  /** The purchases that are left, by the shop's row. */
  worldBossShopData: number[] = [];

  isPassRed(): boolean {
    return [...this.battlePassOne, ...this.battlePassTwo].includes(claimState.ready);
  }
}

export const invasion = defineFeature('Yjrq', () => new Data_Yjrq());
// The windows fetch these fields whenever they open.
clientOnly(invasion, 'daily', 'world', 'bossPassExp', 'endTime');

function takeDaily(change: Partial<Data_Yjrq['daily']>): void {
  Object.assign(invasion.daily, change);
  G.event.emit('invasion_change');
}

function takeWorld(change: Partial<Data_Yjrq['world']>): void {
  Object.assign(invasion.world, change);
  G.event.emit('invasion_change');
}

interface PassChange extends Partial<Pick<Data_Yjrq, 'bossPassLv' | 'bossPassExp' | 'endTime'>> {
  bossPassAward?: number[][];
}

function takePass({ bossPassAward, endTime = invasion.endTime, ...rest }: PassChange): void {
  if (!bossPassAward) return;
  const [battlePassOne = [], battlePassTwo = []] = bossPassAward;
  Object.assign(invasion, { battlePassOne, battlePassTwo, endTime }, rest);
  G.event.emit('bountyPass_change');
}

function takeQuotas({ worldBossShopData }: { worldBossShopData: number[] }): void {
  invasion.worldBossShopData = worldBossShopData;
  G.event.emit('essenceShop_change');
}

/** With the daily boss dead, the hub's card depends on the world boss. */
function askAfterWorldBoss(): void {
  if (invasion.daily.bossHp <= 0) refresh('WorldBossHealth');
}

onLogin(({ worldBossData: data }) => {
  takeDaily({ bossHp: data.bossHp, bossBoxList: data.bossBoxList });
  takeWorld({ worldBossCombatNum: data.worldBossCombatNum });
  takePass({ bossPassAward: data.bossPassAward.map(({ value }) => value), bossPassLv: data.bossPassLv });
  takeQuotas(data);
  askAfterWorldBoss();
});

G_onMessage.on('DailyUpdate', (push) => {
  takeWorld({ worldBossAllHarm: push.worldBossAllHarm, worldBossCombatNum: push.worldBossCombatNum });
  takeQuotas(push);
  // The push has nothing of the new day's boss, nor of a new week's pass.
  if (invasion.daily.bossHp <= 0) refresh('DailyBoss');
  if (invasion.battlePassOne.includes(claimState.taken) || invasion.bossPassLv > 1) refresh('BountyPass');
});

G_onMessage.on('DailyBoss', takeDaily);
G_onMessage.on('StartDailyBoss', takeDaily);
G_onMessage.on('DailyBossResult', ({ bossId, bossHp, bossAllHarm, bossMaxHarm, bossBoxList }) => {
  const best = Math.max(invasion.daily.bossMaxHarm, bossMaxHarm);
  takeDaily({ bossId, bossHp, bossAllHarm, bossMaxHarm: best, bossBoxList });
  askAfterWorldBoss();
});
G_onMessage.on('ClaimDailyBossBox', (_reply, { id }) => {
  const bossBoxList = [...invasion.daily.bossBoxList];
  bossBoxList[id - 1] = claimState.taken;
  takeDaily({ bossBoxList });
});
book('BuyFatigue', ({ yxCoin }) => ({ cost: { yxCoin } }));
G_onMessage.on('BuyFatigue', ({ tired, tiredBuyCount }) => {
  const { tiredNum, tiredUpdateTime } = rested(invasion.daily, G.time);
  takeDaily({ tiredNum: tiredNum + tired, tiredUpdateTime, tiredBuyCount });
});

book('WorldBoss', ({ animalEssenceCoin }) => ({ balance: { animalEssenceCoin } }));
G_onMessage.on('WorldBoss', takeWorld);
G_onMessage.on('StartWorldBoss', takeWorld);
G_onMessage.on('WorldBossResult', ({ bossHp }) => takeWorld({ bossHp }));
G_onMessage.on('WorldBossHealth', (reply) => {
  Object.assign(invasion.world, reply);
  G.event.emit('worldBossHp_change');
});

G_onMessage.on('BountyPass', takePass);
G_onMessage.on('BountyPassChanged', takePass);
G_onMessage.on('ClaimBountyPass', ({ bossPassAward }) => takePass({ bossPassAward }));
// The bounty experience of an award isn't counted here: the push that follows brings the pass's new level.
keepItems((type) => type === BOUNTY_EXP, () => {});

book('BuyWithEssence', ({ animalEssenceCoin }) => ({ cost: { animalEssenceCoin } }));
G_onMessage.on('EssenceShop', takeQuotas);
G_onMessage.on('BuyWithEssence', ({ id }) => {
  const left = invasion.worldBossShopData.map((count, index) =>
    index === id - 1 ? Math.max(0, count - 1) : count
  );
  takeQuotas({ worldBossShopData: left });
});
