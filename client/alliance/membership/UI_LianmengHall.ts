/*
 * Runs the hall while it is open: it draws the alliance's figures, boss and last chat lines, keeps
 * the red dots up to date and leads to the other windows. Technology, boss, war and chat are
 * reached through `hallDoors`, where an entry may be absent; the hall then hides that button.
 * Events drive the redrawing through `draw` and `drawChat`. What `onCreated` sets outside the
 * screen, namely the scene, the music and the boss tip, `onDispose` has to set back.
 */
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { doesWait } from '#core/redDots';
import { g_audios } from '#core/resPath';
import { findScreen, UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { setLocked } from '#kit';
import { noteChange } from '#net/recordChanges';
import { WAR_LEVEL } from '#rules/alliance/membership';
import {
  alliance,
  fetchFirst,
  type HallDoorName,
  hallDoors,
  setAllianceFlag,
  showBoss,
} from '#shared/alliance/index';
import { mainPage, UI_LianmengMain } from './main/UI_LianmengMain.ts';
import { checkApplyRed, checkSignRed, overviewRedEvents } from './record.ts';
import { CHAT_LINES, hallPrefab } from './UI_LianmengHall.prefab.tsx';
import { UI_LianmengShop } from './UI_LianmengShop.ts';

const LONGEST_CHAT_LINE = 8;

/**
 * Spreading the text splits it by code points, so an emoji made of a surrogate pair isn't cut in
 * half. Eight characters stay as they are; of nine, the first eight are kept and "..." follows.
 */
function shortened(text: string): string {
  const characters = [...text];
  return characters.length > LONGEST_CHAT_LINE
    ? `${characters.slice(0, LONGEST_CHAT_LINE).join('')}...`
    : text;
}

/** The alliance's home, from which every other window of it opens. */
export class UI_LianmengHall extends UIController {
  readonly prefab = hallPrefab;
  protected override readonly pausesBattle = true;

  static override getServerData(done: () => void): void {
    fetchFirst('GetLeagueBasicsData', done);
  }

  protected override onCreated(): void {
    const { nodes } = this;
    if (controllers.g_gameContol) controllers.g_gameContol._isScene = 'lianmeng';
    vv.gameMgr.playBGMusic(g_audios.lianmeng);
    alliance.isShowKillBossTip = true;

    this.on('allianceLeft', () => UIController.hideAll());
    // The push of a kill doesn't say how much health the next boss has.
    this.on('bossId_change', () => noteChange('GetLeagueBasicsData'));
    // `draw` is handed over unbound and uses `this`, so it has to be called on the screen.
    this.follow(
      ['enterLeague_change', 'name_change', 'headIcon_change', 'exp_change', 'bossId_change'],
      this.draw,
    );

    this.onRedEvent(
      nodes.red_overview,
      () => checkSignRed() || checkApplyRed(),
      overviewRedEvents,
      checkSignRed,
    );
    // A door that isn't registered gets no button, and its dot stays off.
    for (const name of ['technology', 'boss', 'war'] as const) {
      const door = hallDoors.get(name);
      nodes[`btn_${name}`].active = door !== undefined;
      this.onRedEvent(
        nodes[`red_${name}`],
        () => door?.red?.() ?? false,
        ['exp_change', ...door?.events ?? []],
        () => doesWait(door ?? {}),
      );
    }
    // The door receives a wrapper for its own callback, which ties what it shows later to the hall
    // still being open.
    const open = (door: HallDoorName) => hallDoors.get(door)?.open((show) => this.whileOpen(show));
    this.onButtons({
      btn_overview: () => UI_LianmengMain.show(),
      btn_history: () => UI_LianmengMain.show(mainPage.history),
      btn_shop: () => fetchFirst('GetLeagueShopData', this.whileOpen(() => UI_LianmengShop.show())),
      btn_technology: () => open('technology'),
      btn_boss: () => open('boss'),
      btn_chat: () => open('chat'),
      // The same comparison puts the lock on the door's plate in `draw`; change both together.
      btn_war: () =>
        alliance.level < WAR_LEVEL ? vv.configMgr.addTips(`联盟等级${WAR_LEVEL}级解锁`) : open('war'),
    });

    const chat = hallDoors.get('chat');
    nodes.btn_chat.active = chat !== undefined;
    this.follow(chat?.events ?? [], this.drawChat);
    chat?.loadLines?.(this.whileOpen(() => this.drawChat()));
  }

  protected override onDispose(): void {
    if (controllers.g_gameContol) controllers.g_gameContol._isScene = undefined;
    vv.gameMgr.playBGMusic(vv.gameMgr.gameModel === GameMode.idle ? g_audios.hallBg : g_audios.gameBg);
    alliance.isShowKillBossTip = false;
    // The main window may still wait unseen for its first page.
    const main = findScreen(UI_LianmengMain);
    // A main window that is already visible is left alone. If there is none, the optional call
    // does nothing.
    if (!main?.node?.active) main?.hide();
  }

  private draw(): void {
    const { nodes } = this;
    setAllianceFlag(nodes.flag, alliance.headIcon);
    nodes.leagueName.setString(alliance.name);
    nodes.power.setString(`战力：${alliance.power}`);
    nodes.level.setString(`等级:${alliance.level}`);
    setLocked(nodes.plate_war, alliance.level < WAR_LEVEL);
    showBoss(nodes);
  }

  private drawChat(): void {
    // Takes the newest lines from the end: of five, the third to the fifth. Without a chat door
    // the list is empty and the invitation to talk appears.
    const lines = hallDoors.get('chat')?.lines?.().slice(-CHAT_LINES) ?? [];
    this.nodes.noChat.active = lines.length === 0;
    this.nodes.chatLines.children.slice(0, CHAT_LINES).forEach((label, index) => {
      const line = lines.at(index);
      // With two lines, the third label is hidden.
      label.active = line !== undefined;
      if (line) label.setString(`[联盟]${line.nikeName || `主公${line.id}`}：${shortened(line.historyData)}`);
    });
  }
}
