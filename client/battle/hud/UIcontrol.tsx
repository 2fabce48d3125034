/*
 * Puts the start key, the stage ribbon and the lord's skill slots on the battle's main screen.
 * `onLoad` registers the screen as `controllers.g_UIControl` and attaches its nodes before it
 * calls `startGJGame`, so that whatever looks for the screen from then on finds it complete. After
 * that `showGameUI` switches between key and ribbon, while calls about skills pass on to
 * `LordSlots`.
 */
import { controllers, type MainScreen } from '#core/controllers';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { Component, Prefab, VIEW } from '#engine';
import { Key, Ribbon } from '#kit';
import { LordSlots } from '../controls/LordSlots.tsx';
import type { game } from '../game.ts';
import { tryChapter } from '../modes/stage.ts';

const prefab = new Prefab(['btn_levelStart', 'gkshow'], () => (
  <node {...VIEW}>
    <Ribbon name="gkshow" y={750} scale={0.8} />
    <Key name="btn_levelStart" size="large" x={190} y={-720}>开始战斗</Key>
  </node>
));

/** The main screen, known as `g_UIControl`: so far the key that starts a stage, its name and the lord's skills. */
export class UIcontrol extends Component implements MainScreen {
  readonly slots: LordSlots;
  private readonly root = prefab.instantiate();
  private readonly nodes = prefab.bind(this.root);

  constructor(private readonly battle: game) {
    super();
    this.slots = new LordSlots(battle, { choose() {} });
  }

  override onLoad(): void {
    controllers.g_UIControl = this;
    this.node.addChild(this.root).addChild(this.slots.node).setPosition(-190, -720);
    Tool.setClickEvent(this.nodes.btn_levelStart, () => tryChapter(() => this.battle.startGame()));
    this.battle.startGJGame();
  }

  override onDestroy(): void {
    // A newer screen may have registered before this one is destroyed; without the comparison, the
    // old screen would clear the newer one's entry.
    if (controllers.g_UIControl === this) controllers.g_UIControl = undefined;
  }

  showGameUI(kind?: 0 | 1): void {
    const { btn_levelStart, gkshow } = this.nodes;
    const level = this.battle._levelData;
    // The key belongs to kind 0 and the ribbon to kind 1, so a call without a kind hides both.
    btn_levelStart.active = kind === 0;
    gkshow.active = kind === 1;
    if (level && kind === 1) gkshow.setString(`第${X.numToChinese(Number(level.chapter))}章:${level.id}关`);
  }

  setSkillBtn(): void {
    this.slots.setSkillBtn();
  }

  setSkillOff(): void {
    this.slots.setSkillOff();
  }

  showBtn(): void {}
  retraction(): void {}
  updataBossHp(): void {}
  updateInfo(): void {}
  upbossTime(): void {}
  updataRed(): void {}
  updatacamp(): void {}
  showGuide(): void {}
}
