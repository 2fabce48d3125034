/*
 * Runs the window of the alliance's boss: it redraws the boss, the ranking and the tries when
 * their events arrive, and starts a fight on request. The state lives in the shared `alliance`, so
 * the window holds none itself and reads it anew for each drawing. A fight goes from `challenge`
 * through `askForFight` to `startFight`, and `comeBack` later leads to this window again.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { setButtonColour, setPrice } from '#kit';
import { refresh } from '#net/request';
import { FREE_TRIES, PAID_TRIES, tryPrice } from '#rules/alliance/boss';
import { itemType } from '#rules/items';
import { alliance, hall, showBoss } from '#shared/alliance/index';
import { askForFight } from '#shared/expedition/index';
import { setRanks } from '#shared/ranks/index';
import { startFight } from './fight.ts';
import { checkFreeChallenge, ownPlace } from './record.ts';
import { UI_BossAward, UI_BossIllustrations } from './sideWindows.tsx';
import { bossPrefab } from './UI_LianmengBoss.prefab.tsx';

const RULES_PAGE = 4;

/**
 * Stays a function because `askForFight` takes it as such and can count again later.
 */
const triesLeft = () => alliance.bossFreeNum + alliance.bossNum;

function challenge(): void {
  // Tries come before jade, so a player who has none left is not told that he lacks money.
  if (triesLeft() <= 0) return vv.configMgr.addTips('挑战次数不足');
  if (!Tool.isEnough([itemType.yxCoin, tryPrice(alliance)], true)) return;
  // Opens the hall first and this window from there. A player who is no longer a member by then
  // gets neither.
  const comeBack = () => alliance.isMember() && hall.open?.(() => UI_LianmengBoss.show());
  askForFight({
    call: 'LeagueBossCombatStart',
    fields: {},
    record: 'GetLeagueBasicsData',
    tries: triesLeft,
    begin: () => startFight(comeBack),
  });
}

export class UI_LianmengBoss extends UIController {
  readonly prefab = bossPrefab;

  protected override onCreated(): void {
    const { nodes } = this;
    this.follow(['bossId_change', 'enterLeague_change'], () => showBoss(nodes));
    this.follow(['bossId_change'], () => refresh('GetLeagueRanking'));
    // Others may have wounded the boss since the hall opened, and the bar must agree with the ranking.
    refresh('GetLeagueBasicsData');
    this.follow(['ranking_change'], this.drawRanking);
    this.follow(['bossFreeNum_change'], this.drawTries);
    this.onRedEvent(nodes.red_fight, checkFreeChallenge, ['bossFreeNum_change']);
    this.onButtons({
      sm: () => UI_Wanfa.show(RULES_PAGE),
      btn_rewards: () => UI_BossAward.show(),
      btn_codex: () => UI_BossIllustrations.show(),
      btn_fight: challenge,
    });
  }

  private drawTries(): void {
    const { tries, btn_fight } = this.nodes;
    const price = tryPrice(alliance);
    // A price of 0 means a free try. With no tries left the button turns grey and shows no price,
    // whatever `tryPrice` says.
    const isPaid = price > 0 && triesLeft() > 0;
    tries.setString(`挑战次数(${triesLeft()}/${FREE_TRIES + PAID_TRIES})`);
    btn_fight.setString(price ? '挑战' : '免费挑战');
    setButtonColour(btn_fight, triesLeft() > 0 ? 'red' : 'grey');
    setPrice(btn_fight, isPaid ? { of: itemType.yxCoin, amount: price, text: `-${price}` } : undefined);
  }

  private drawRanking(): void {
    const { nodes } = this;
    const place = ownPlace();
    const players = alliance.ranking.map(({ id, name, headIcon, worldBossAllHarm }) => ({
      id,
      nikeName: name || `主公${id}`,
      headIcon,
      score: worldBossAllHarm,
    }));
    setRanks(nodes.ranking, players, '伤害');
    nodes.ownPlace.setString(place || '无排名');
    // Places count from 1, so place 1 reads `players[0]`. Without a place the index finds nobody,
    // and the harm shown is 0.
    nodes.ownHarm.setString(g_getBigNumAbb(players[place - 1]?.score ?? 0));
  }
}
