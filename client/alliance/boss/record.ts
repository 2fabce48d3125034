/** The boss's state, the player's tries and the ranking, as the replies and the push of a kill tell them. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { type BossTries, freshTries, tryPrice } from '#rules/alliance/boss';
import { alliance } from '#shared/alliance/index';

function takeTries({ bossFreeNum, bossNum }: BossTries): void {
  Object.assign(alliance, { bossFreeNum, bossNum });
  G.event.emit('bossFreeNum_change');
}

function takeBoss(
  { bossId, bossHp, bossMaxHp }: Pick<typeof alliance, 'bossId' | 'bossHp' | 'bossMaxHp'>,
): void {
  Object.assign(alliance, { bossId, bossHp, bossMaxHp });
}

onLogin(({ leagueData }) => takeTries(leagueData));
G_onMessage.on('DailyUpdate', () => takeTries(freshTries()));

// Booking comes before the handlers, so the tries are still those before this one.
book('LeagueBossCombatStart', () => ({ cost: { yxCoin: tryPrice(alliance) } }));
G_onMessage.on('LeagueBossCombatStart', (reply) => {
  takeBoss(reply);
  takeTries(reply);
});
G_onMessage.on('LeagueBossCombatVictory', takeBoss);

G_onMessage.on('GetLeagueRanking', ({ Ranking }) => {
  alliance.ranking = Ranking;
  G.event.emit('ranking_change');
});

G_onMessage.on('LeagueBossKilled', ({ nextBossId }) => {
  alliance.bossId = nextBossId;
  G.event.emit('bossId_change');
  if (alliance.isShowKillBossTip) vv.configMgr.addTips('当前boss已被联盟成员击杀');
});

export const checkFreeChallenge = (): boolean => alliance.bossFreeNum > 0;

/** The player's place in the ranking, from 1; 0 if he is not in it. */
export const ownPlace = (): number =>
  alliance.ranking.findIndex(({ id }) => id === g_DataMgr.pinfo.playerId) + 1;
