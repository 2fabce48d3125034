/*
 * Shows one cavern at one difficulty and starts its fight. The tabs and arrows go through
 * `turnTo`, which stores the page and difficulty, and `draw` then works out everything from these
 * two and the player's counters. `challenge` asks `obstacleOf` before it sends anything. After the
 * battle a refresh raises `caverns_change`, which draws the window again.
 */
import type { CavernRow } from '#content/tables/modes/caverns';
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { tween } from '#engine';
import { setAwards, setColour, setLocked, setStars } from '#kit';
import { refresh, requestFight } from '#net/request';
import { CAVERN_DIFFICULTIES, cavernRowIndex } from '#rules/caverns';
import { startModeBattle } from '#shared/expedition/index';
import { hasTryAtStage, isOpen, triesLeft } from './record.ts';
import { cavernPrefab, pages } from './UIfbtz.prefab.tsx';

const difficulties = [
  { name: '普通', colour: '#00F0FF' },
  { name: '困难', colour: '#DE00FF' },
  { name: '噩梦', colour: '#FF0000' },
];

const lesson = guideSteps({ challenge: 49 });

/**
 * Difficulties count from 1 here, while the `difficulties` table is read at one less.
 */
const rowOf = (cavern: number, difficulty: number) => vv.gameMgr.fbleve[cavernRowIndex(cavern, difficulty)];

/** Why a difficulty can't be fought now, if anything prevents it. */
function obstacleOf(row: CavernRow): string | undefined {
  // The first reason that applies is the one shown: tries, then the difficulty below, then the
  // stage.
  if (triesLeft(row) <= 0) return '挑战次数已用尽';
  // Names the difficulty below: row difficulty 2 reads index 0, 普通. Difficulty 1 has none below it
  // and gives an empty name.
  if (!isOpen(row)) return `请先通过${difficulties[row.difficulty - 2]?.name ?? ''}难度关卡`;
  return g_DataMgr.pinfo.gkNum < row.lock ? `通关${row.lock}关开启` : undefined;
}

export class UIfbtz extends BaseUI {
  readonly prefab = cavernPrefab;
  protected override readonly pausesBattle = true;
  private page: typeof pages[number] = pages[0];
  private difficulty = 1;

  protected override onCreated(): void {
    // Taken apart in the order of `pages`, so reordering that table means reordering these names.
    // A tab starts at the lowest difficulty.
    const [btn_gjsg, btn_yjkd, btn_ygzc] = pages.map((page) => () => this.turnTo(page, 1));
    this.onTabs({ btn_gjsg, btn_yjkd, btn_ygzc });
    this.follow(['caverns_change'], this.draw);
    this.onButtons({
      btn_left: () => this.turnTo(this.page, this.difficulty - 1),
      btn_right: () => this.turnTo(this.page, this.difficulty + 1),
      btn_tzfb: this.challenge,
    });
    this.onButtonEvent('btn_back', () => {
      // In this order: `setGameChongzhi` lets the field run, and closing this window restores the hub's pause.
      controllers.g_gameContol?.setGameChongzhi();
      this.hide();
    });
    lesson.challenge.offer(this.nodes.btn_tzfb);
  }

  private turnTo(page: typeof pages[number], difficulty: number): void {
    // The arrows may ask for difficulty 0 or 4. Neither has an entry, so the window stays as it
    // is.
    if (!difficulties[difficulty - 1]) return;
    this.page = page;
    this.difficulty = difficulty;
    this.draw();
    const { keeper } = this.nodes;
    // Presses the boss flat and lets him spring back to full height.
    keeper.scaleY = 0.6;
    tween(keeper).to(0.35, { scaleY: 1 }, 'backOut').start();
    vv.gameMgr.playEffect('sound/cavernStomp');
  }

  private draw(): void {
    const { nodes, page, difficulty } = this;
    const row = rowOf(page.id, difficulty);
    const { name, colour } = difficulties[difficulty - 1];
    for (const { id, button } of pages) {
      const { zz } = nodes[button].nameMap();
      // A tab's lock is that of its lowest difficulty, whichever difficulty is on show.
      const { lock } = rowOf(id, 1);
      zz.active = g_DataMgr.pinfo.gkNum < lock;
      zz.setString(`通过${lock}关开启`);
    }
    nodes.bgicon.setSpriteFrame(page.picture);
    nodes.words.setString(page.words);
    Tool.setMonsterSpain(nodes.monster, row.boss);
    nodes.bossName.setString(G.gc.monster[row.boss].name);
    nodes.lvLb.setString(name);
    setColour(nodes.lvLb, colour);
    setStars(nodes.grade, difficulty, CAVERN_DIFFICULTIES);
    // The range is tested first, so that `rowOf` is never asked for a difficulty beyond either
    // end.
    nodes.btnleftred.active = difficulty > 1 && hasTryAtStage(rowOf(page.id, difficulty - 1));
    nodes.btnrightred.active = difficulty < CAVERN_DIFFICULTIES
      && hasTryAtStage(rowOf(page.id, difficulty + 1));
    setAwards(nodes.kdaward, row.reward);
    nodes.kdNum.setString(`(${triesLeft(row)}/${row.order})`);
    // Used-up tries alone don't make the button look locked, though `challenge` still refuses and
    // tells why.
    setLocked(nodes.btn_tzfb, triesLeft(row) > 0 && obstacleOf(row) !== undefined);
  }

  private challenge(): void {
    const { page: { id }, difficulty } = this;
    const row = rowOf(id, difficulty);
    const obstacle = obstacleOf(row);
    // The lesson ends with the tap, even if an obstacle stops the fight.
    lesson.challenge.done();
    if (obstacle) return vv.configMgr.addTips(obstacle);
    requestFight('TryCavern', { id, lv: difficulty }, () => {
      // The chosen row is stored before `startModeBattle` is called.
      g_DataMgr.starSaverData.fbkd = row;
      startModeBattle(this, {
        gameModel: GameMode.cavern,
        maptype: row.mapArr,
        endcall: () => refresh('GetCavernData'),
      });
    });
  }
}
