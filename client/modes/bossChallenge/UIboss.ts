/*
 * Lists the bosses and starts their details, sweeps and fights. Each `bossChallenge_change` shows
 * the whole list again, and `drawRow` works out a row from the boss's table entry and the player's
 * record. A fight runs from `challenge` through the server's consent into the battle, and the
 * refresh at its end brings the new tries back through the same event.
 */
import { GameMode, modeFeatures } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { BaseUI } from '#core/screens/BaseUI';
import { type CellNodes, TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { setAwards, setButtonColour, setTone } from '#kit';
import { refresh, requestFight } from '#net/request';
import { type BossRow, g_BOSSArr } from '#rules/bossChallenge';
import { startModeBattle } from '#shared/expedition/index';
import { bosses, canFight, isUnlocked, mostTries, triesLeft } from './record.ts';
import { UI_bossDetails } from './UI_bossDetails.tsx';
import { UI_bossSweep } from './UI_bossSweep.tsx';
import { bossItem, bossListPrefab, type BossRowName } from './UIboss.prefab.tsx';

/** How far the dais stands from the middle of its row, and how far the facts do on the other side. */
const DAIS_X = 222;
const FACTS_X = 134;

const lesson = guideSteps({ challenge: 46 });

/**
 * A boss without an entry gives undefined here, and so counts as not beaten.
 */
const isBeaten = ({ id }: BossRow) => bosses.bossHasDefeat[id] === 1;

export class UIboss extends BaseUI {
  readonly prefab = bossListPrefab;

  protected override onCreated(): void {
    const list = new TableView<BossRow, BossRowName>(this.nodes.list, {
      cellPrefab: bossItem,
      setItemFun: (nodes, boss) => this.drawRow(nodes, boss),
    });
    this.follow(['bossChallenge_change'], () => list.show(g_BOSSArr));
    // The button is looked up by a function because the list may have no first cell yet.
    lesson.challenge.offer(() => list.cellAt(0)?.btn_taof);
  }

  private drawRow(nodes: CellNodes<BossRowName>, boss: BossRow): void {
    // Odd ids put the dais on the right and even ids on the left: boss 1 has it at 222 and the
    // facts at -134, boss 2 at -222 and 134.
    const side = boss.id % 2 ? 1 : -1;
    const isOpen = isUnlocked(boss);
    nodes.btn_boss.x = side * DAIS_X;
    nodes.facts.x = -side * FACTS_X;
    nodes.trail.scaleX = side;
    // The last boss has no trail leading on. This relies on ids that run from 1 to the length of
    // the table.
    nodes.trail.active = boss.id < g_BOSSArr.length;

    Tool.setMonsterSpain(nodes.boss, boss.base);
    nodes.boss.color = isOpen ? '#ffffff' : '#70607a';
    nodes.beaten.active = isBeaten(boss);
    nodes.bossName.setString(boss.name);
    nodes.bossZl.setString(`推荐战力:${boss.recommend}`);
    setTone(nodes.bossZl, g_DataMgr.pinfo.power >= boss.recommend ? 'good' : 'strong');
    setAwards(nodes.award, boss.reward);
    nodes.sytime.setString(`今日剩余次数(${triesLeft(boss)}/${mostTries(boss)})`);
    nodes.red.active = canFight(boss);
    // Grey is only a colour here: the button still takes a tap, and `offerSweep` then says what is
    // missing.
    setButtonColour(nodes.btn_sweep, isBeaten(boss) && triesLeft(boss) > 0 ? 'jade' : 'grey');
    nodes.suo.active = !isOpen;
    nodes.lockText.setString(`通过第${boss.chapterA}关解锁`);
    // The lock takes the place of these three.
    for (const covered of [nodes.sytime, nodes.btn_sweep, nodes.btn_taof]) covered.opacity = isOpen ? 255 : 0;

    this.onButtonEvent(nodes.btn_boss, () => UI_bossDetails.show(boss));
    this.onButtonEvent(nodes.btn_sweep, () => offerSweep(boss));
    this.onButtonEvent(nodes.btn_taof, () => this.challenge(boss));
  }

  private challenge(boss: BossRow): void {
    lesson.challenge.done();
    requestFight('TryBoss', { bossId: boss.id }, () => {
      // The battle's boss and record are put in place before `startModeBattle` is called.
      vv.gameMgr.curBoss = boss;
      modeFeatures.bossChallenge = bosses;
      vv.gameMgr.playEffect('sound/bossDrum');
      startModeBattle(this, {
        gameModel: GameMode.bossChallenge,
        maptype: 1,
        endcall: () => refresh('GetBossData'),
      });
    });
  }
}

function offerSweep(boss: BossRow): void {
  // Being beaten is checked first, so a boss never beaten gives that reason even when his tries
  // are gone too.
  if (!isBeaten(boss)) vv.configMgr.addTips('请先挑战成功BOSS');
  else if (triesLeft(boss) <= 0) vv.configMgr.addTips('次数不足');
  else UI_bossSweep.show(boss);
}
