import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { lordLook, riddenMount } from '#core/lordLook';
import { g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { centreOf, type Node, VIEW } from '#engine';
import { setAwards, slamIn } from '#kit';
import { refresh, request } from '#net/request';
import type { ReplyZgCombat } from '#protocol/messages/combatLog';
import { FREE_FIGHTS } from '#rules/arena';
import { claimState } from '#rules/claims';
import { itemType } from '#rules/items';
import { showReplyAward } from '#shared/activity/index';
import { getTier, isOwnId, requestDuel, setTierEmblem, zgpk } from '#shared/duels/index';
import { myself, setRankRow, setRanks } from '#shared/ranks/index';
import { arenaPrefab } from './pk.prefab.tsx';
import { type ArenaData, hasFreeFight, hasPassReward, hasTierReward, jjcData } from './record.ts';
import { daysUntil } from './seasons.ts';
import { UIjjcAward } from './UIjjcAward.tsx';
import { UIpkplayback } from './UIpkplayback.tsx';
import { UIpkRank } from './UIpkRank.tsx';
import { UItzl } from './UItzl.tsx';

const RULES_PANEL = 2;
const HIGHEST_TIER = 6;

const detailOf = (score: number, power: number) =>
  `${getTier(score).name}  主公战力:${g_getBigNumAbb(power)}`;

/** The arena's panel. */
export class pk extends UIController<{ arena: ArenaData; leave(): void }> {
  readonly prefab = arenaPrefab;
  override readonly isView = true;
  private isLeaving = false;

  protected override onCreated(): void {
    const { nodes, data } = this;
    const { skinID, relicId } = g_DataMgr.zhugData;
    vv.gameMgr.playBGMusic('sound/uijjc');
    Tool.setLordSpain(nodes.lord, skinID, relicId, riddenMount(), 1.25, lordLook.wing?.());
    nodes.btn_tzl.active = Boolean(g_DataMgr.pinfo.offBuy);
    this.draw(data.arena);
    this.follow(['arena_change'], this.drawRecord);
    this.on('loggedIn', () => this.refresh());
    this.on('PushDailyUpdate', () => this.refresh());

    nodes.boxes.children.forEach((box, index) => this.onButtonEvent(box, () => this.openBox(box, index)));
    this.onButtons({
      btn_back: () => {
        this.isLeaving = true;
        data.leave();
      },
      btn_tz: this.challenge,
      btn_pmjl: () => UIjjcAward.show(data.arena),
      btn_jl: () =>
        refresh(
          'GetZgPkHistory',
          {},
          this.whileShown(({ history }) => {
            UIpkplayback.show({ history, watch: (log) => this.startPk(log, false) });
          }),
        ),
      btn_tsrank: () =>
        refresh(
          'GetZgPkRanking',
          { id: HIGHEST_TIER },
          this.whileShown(({ topData }) => UIpkRank.show(topData)),
        ),
      btn_tzl: () =>
        refresh('GetBattlePassInfo', {}, this.whileShown(({ endTime }) => UItzl.show({ endTime }))),
      btn_adzm: () =>
        UIManager.showPrefab('prefab/global/buy', undefined, {
          ticket: 'arena',
          maxBuyNum: data.arena.maxBuyNum,
        }),
      wen: () => UIManager.showPrefab('prefab/hall/TCwf', (rules) => rules.setShow(RULES_PANEL)),
      tipsblock: () => nodes.tipsblock.active = false,
    });
  }

  /** Opens a window only while the arena is in view, so that a late reply opens none over a fight. */
  private whileShown<Reply>(open: (reply: Reply) => void): (reply: Reply) => void {
    return this.whileOpen((reply: Reply) => void (this.node?.active && open(reply)));
  }

  private refresh(drawn?: () => void): void {
    refresh(
      'GetZgPkData',
      {},
      this.whileOpen((arena) => {
        this.draw(arena);
        drawn?.();
      }),
    );
  }

  private draw(arena: ArenaData): void {
    const { nodes } = this;
    const { score, myRank, topData, dailyWinNum, endTime } = this.data.arena = arena;
    const grade = getTier(score);
    const next = vv.gameMgr.grading.pkGrading.find(({ id }) => id === grade.nextclass);
    if (controllers.g_pk) controllers.g_pk._buyPlayNum = arena.buyPlayNum;
    nodes.tierbg.setSpriteFrame(g_skinAtlas.pzk, `tierbg_${grade.beas}`);
    setTierEmblem(nodes.emblem, grade);
    nodes.grade.setString(grade.name);
    nodes.points.setString(`${score}/${next?.integral ?? 'MAX'}`);
    nodes.points.setProgress(next ? score / next.integral : 1);
    nodes.season.setString(`${daysUntil(endTime)}天后赛季结束`);
    nodes.wins.setString(dailyWinNum);
    nodes.winBar.setProgress(Math.min(1, dailyWinNum / (vv.gameMgr.dailyResult.at(-1)?.victory ?? 1)));

    const own = myself(score);
    const players = topData.map(({ name, headIcon, score: points, power }, index) => ({
      nikeName: name || (index + 1 === myRank ? own.nikeName : '未知玩家'),
      headIcon,
      score: points,
      detail: detailOf(points, power),
    }));
    setRanks(nodes.ranks, players, '胜点');
    setRankRow(
      nodes.ownRow,
      { ...own, detail: detailOf(score, jjcData().zgPower) },
      myRank,
      '胜点',
    );
    nodes.ownRow.nameMap().unranked.setString('暂无排名');
  }

  private drawRecord(): void {
    const { nodes } = this;
    const { playCount, dailyAward } = jjcData();
    nodes.btn_tz.setString(hasFreeFight() ? `免费挑战${playCount}/${FREE_FIGHTS}` : '挑战');
    nodes.flame.active = nodes.fightRed.active = hasFreeFight();
    nodes.awardRed.active = hasTierReward();
    nodes.passRed.active = hasPassReward();
    nodes.boxes.children.forEach((box, index) => {
      const { klq, glow, ylq, chest } = box.nameMap();
      box.setString(`胜利${vv.gameMgr.dailyResult[index].victory}场`);
      klq.active = glow.active = dailyAward[index] === claimState.ready;
      ylq.active = dailyAward[index] === claimState.taken;
      chest.opacity = ylq.active ? 130 : 255;
    });
  }

  private openBox(box: Node, index: number): void {
    const { tipsblock, boxTip, boxPrize } = this.nodes;
    const { id, prize } = vv.gameMgr.dailyResult[index];
    if (jjcData().dailyAward[index] === claimState.ready)
      return request('GetDailyAward', { id }, showReplyAward);
    tipsblock.active = true;
    setAwards(boxPrize, prize, { clickable: false });
    boxTip.x = Math.min(centreOf(box.getWorldBox()).x - VIEW.width / 2, 230);
  }

  private challenge(): void {
    if (!hasFreeFight() && !Tool.isEnough([itemType.pkCoin, 1], true)) return;
    requestDuel(this, 'Matching', {}, (log) => {
      // A player who is just leaving sees the fight in the next scene.
      const show = () => this.startPk(log, true);
      if (this.isLeaving && this.isOpen) this.closeCallback = show;
      else show();
    });
  }

  private startPk(fightData: ReplyZgCombat, isFresh: boolean): void {
    this.stepAside();
    zgpk.show({
      fightData,
      backPlay: !isFresh,
      endcall: () => {
        this.comeBack();
        this.refresh(() => isFresh && this.celebrate(fightData));
      },
    });
  }

  /** Celebrates a rise: a new tier is revealed, and a new grade's star comes down. */
  private celebrate({ zgUserData }: ReplyZgCombat): void {
    const own = zgUserData.find(({ id }) => isOwnId(id));
    if (!own) return;
    const before = getTier(own.lastScore);
    const after = getTier(own.lastScore + own.score);
    if (after.beas > before.beas) {
      const tier = vv.gameMgr.grading.gradeList[after.beas - 1];
      UIManager.showPrefab('prefab/pk/openItem', (reveal) => reveal.initTier(tier));
    } else if (after.id > before.id) slamIn(this.nodes.emblem.nameMap().stars.children[after.star - 1]);
    if (after.id > before.id) vv.gameMgr.playEffect('sound/levelup');
  }
}
