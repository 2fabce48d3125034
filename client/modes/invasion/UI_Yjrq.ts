import { controllers } from '#core/controllers';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { tween } from '#engine';
import { chooseTab, popIn, setCount } from '#kit';
import { refresh } from '#net/request';
import { claimState } from '#rules/claims';
import { fatigueAt, type InvaderRow, WORLD_BOSS_TRIES } from '#rules/invasion';
import { unlocks } from '#rules/unlocks';
import { milestones, setWorldBoxes } from './boxes.tsx';
import { type InvaderKind, invaders, invasion } from './record.ts';
import { challengeDailyBoss, challengeWorldBoss } from './fights.ts';
import { UI_RankAward, UI_YjrqRank } from './ranks.tsx';
import { UI_BoxTip, UI_BuyFatigue } from './tips.tsx';
import { UI_shenShop } from './UI_shenShop.ts';
import { UIxsl } from './UIxsl.tsx';
import { invasionPrefab, skillNumbers } from './UI_Yjrq.prefab.tsx';

const POLL_SECONDS = 5;
const FATIGUE_SECONDS = 60;
const GRACE_SECONDS = 2;

const tabs = {
  daily: {
    call: 'DailyBoss',
    button: 'btn_daily',
    own: ['dayHarm', 'milestones', 'fatiguePanel', 'btn_pass'],
    preview: '次日预告',
    face: 'boss',
    rules: 21,
    harm: () => invasion.daily.bossMaxHarm,
    challenge: challengeDailyBoss,
  },
  world: {
    call: 'WorldBoss',
    button: 'btn_world',
    own: ['worldBoxPanel', 'triesPanel', 'btn_rankAward', 'btn_shop'],
    preview: '下周预告',
    face: 'sjboss',
    rules: 22,
    harm: () => invasion.world.worldBossAllHarm,
    challenge: challengeWorldBoss,
  },
} as const;

/** The invasion's window: the daily boss on one tab, and the world boss on the other. */
export class UI_Yjrq extends UIController {
  readonly prefab = invasionPrefab;
  private kind: InvaderKind = 'daily';
  private shown: InvaderRow | undefined = undefined;

  protected override onCreated(): void {
    const { nodes } = this;
    this.follow(['invasion_change', 'bountyPass_change'], this.draw);
    this.on('worldBossHp_change', this.drawHealth);
    for (const event of ['PushDailyUpdate', 'loggedIn'] as const)
      this.on(event, () => this.turnTo(this.kind));
    // A new world boss comes on Sunday evening, of which no push tells.
    this.on('hourChange', () => this.scheduleOnce(() => this.turnTo(this.kind), GRACE_SECONDS));
    this.schedule(this.poll, POLL_SECONDS);
    this.schedule(this.drawFatigue, FATIGUE_SECONDS);
    setWorldBoxes(nodes.worldBoxes);
    for (const number of skillNumbers)
      this.onButtonEvent(nodes[`skill${number}`], () => this.explain(number));
    this.onButtons({
      btn_daily: () => this.kind !== 'daily' && this.turnTo('daily'),
      btn_world: () => this.kind !== 'world' && this.turnTo('world'),
      btn_fight: () => tabs[this.kind].challenge(this),
      btn_rules: () => UI_Wanfa.show(tabs[this.kind].rules),
      btn_rank: () => UI_YjrqRank.open(this, this.kind),
      btn_pass: () => refresh('BountyPass', {}, this.whileOpen(() => UIxsl.show())),
      btn_fatigue: () => UI_BuyFatigue.show(),
      btn_rankAward: () => UI_RankAward.show(),
      btn_shop: () => UI_shenShop.show(),
      btn_lastHit: () =>
        UI_BoxTip.show({
          caption: '对BOSS造成最后一击的玩家可获得',
          reward: vv.gameMgr.BOSSreward.sjbossZs[0].reward,
        }),
      tips: () => nodes.tips.active = false,
    });
    this.onButtonEvent('btn_back', () => {
      controllers.g_gameContol?.setGameChongzhi();
      this.hide();
    });
  }

  override comeBack(): void {
    super.comeBack();
    if (this.isOpen) this.scrollToReadyBox();
  }

  private turnTo(kind: InvaderKind): void {
    const { gkNum } = unlocks.worldBoss;
    if (kind === 'world' && g_DataMgr.pinfo.gkNum < gkNum) return vv.configMgr.addTips(`通关${gkNum}关开放`);
    refresh(
      tabs[kind].call,
      {},
      this.whileOpen(() => {
        this.kind = kind;
        this.draw();
      }),
    );
  }

  /** Asks for the world boss's health. During a fight, the boss in the battle asks by itself. */
  private poll(): void {
    if (this.kind === 'world' && this.node?.active) refresh('WorldBossHealth');
  }

  private draw(): void {
    const { nodes, kind } = this;
    const { bossId, selfRank } = invasion[kind];
    const row = invaders[kind][bossId - 1];
    for (const tab of Object.values(tabs))
      for (const name of tab.own) nodes[name].active = tab === tabs[kind];
    chooseTab(nodes[tabs[kind].button]);
    nodes.ownHarm.setString(g_getBigNumAbb(tabs[kind].harm()));
    nodes.dayHarm.setString(`今日累计伤害：${g_getBigNumAbb(invasion.daily.bossAllHarm)}`);
    nodes.ownRank.setString(selfRank > 0 ? `第${selfRank}名` : '未上榜');
    nodes.tries.setString(`（${invasion.world.worldBossCombatNum}/${WORLD_BOSS_TRIES})`);
    if (!g_DataMgr.pinfo.offBuy) nodes.btn_pass.active = false;
    nodes.passLevel.setString(invasion.bossPassLv);
    nodes.passRed.active = invasion.isPassRed();
    milestones.fill(nodes.milestones, vv.gameMgr.BOSSreward.ListConfigModel);
    if (row !== this.shown) this.present(row);
    this.drawHealth();
    this.drawFatigue();
  }

  /** Puts another boss on the stage. */
  private present(row: InvaderRow): void {
    const { nodes, kind } = this;
    const next = invaders[kind][row.towDay - 1];
    this.shown = row;
    nodes.scene.setSpriteFrame(`image/yjrq/bossbg_${row.base}`);
    nodes.nextWhen.setString(tabs[kind].preview);
    nodes.nextFace.setSpriteFrame(`image/yjrq/${tabs[kind].face}_${next.id}`);
    nodes.nextName.setString(next.name);
    nodes.bossName.setString(row.name);
    nodes.weakness.setString(`${row.skill5}:${row.describe5}`);
    for (const number of skillNumbers)
      nodes[`skill${number}`].setSpriteFrame(g_skinAtlas.skill, row[`skillicon${number}`]);
    Tool.setMonsterSpain(nodes.boss, row.lvArr1[0][0]);
    this.scrollToReadyBox();

    nodes.scene.scale = 1.12;
    tween(nodes.scene).to(0.4, { scale: 1 }, 'sineInOut').start();
    popIn(nodes.preview);
    vv.gameMgr.playEffect('sound/invaderLands');
  }

  private scrollToReadyBox(): void {
    milestones.scrollTo(
      this.nodes.milestones,
      Math.max(0, invasion.daily.bossBoxList.indexOf(claimState.ready)),
    );
  }

  private drawHealth(): void {
    const { nodes } = this;
    const { bossHp, bossMaxHp } = invasion[this.kind];
    setCount(nodes.bossHp, bossHp, bossMaxHp);
    nodes.boss.active = bossHp > 0;
    nodes.defeated.active = bossHp <= 0;
  }

  private drawFatigue(): void {
    const points = fatigueAt(invasion.daily, G.time);
    this.nodes.fatigue.setString(`疲劳值:${points}`);
    this.nodes.fatigue.setProgress(Math.min(1, points / invasion.daily.tiredMaxNum));
  }

  private explain(number: typeof skillNumbers[number]): void {
    const { nodes, shown } = this;
    if (!shown) return;
    nodes.tips.active = true;
    nodes.skillTips.y = nodes.arena.y + nodes[`skill${number}`].y - nodes.tips.y;
    nodes.tipIcon.setSpriteFrame(g_skinAtlas.skill, shown[`skillicon${number}`]);
    nodes.tipName.setString(shown[`skill${number}`]);
    nodes.tipWords.setString(shown[`describe${number}`]);
  }
}
