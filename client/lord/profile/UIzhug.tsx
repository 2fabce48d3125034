/*
 * Drives the lord's window by reading the shared player data each time a part is drawn, with the
 * skill items as the one list that it keeps itself. At creation it ties redraw methods to events:
 * 'lord_change' leads to experience, stats, skill points and slots, and 'updateHeroSx' to stats
 * and the figure. Then it builds the skill items and binds the tabs and doors of other features. A
 * tab shows its feature in a page inside this window, while a door opens something of its own.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { LordTitle } from '#core/display/LordTitle';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { lordLook, riddenMount } from '#core/lordLook';
import { PDA } from '#core/PDA';
import { g_heroRes, g_skinAtlas } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { type Node, Puppet } from '#engine';
import { chooseTab, setLocked } from '#kit';
import { noteChange } from '#net/recordChanges';
import { isPercent } from '#rules/lord/sheet';
import { slotStates } from '#rules/lord/skills';
import { featureServices } from '#shared/featureServices';
import { type LordTabName, lordWindow } from '#shared/lord/lordWindow';
import { lordArt } from '#shared/lord/index';
import { doorPlaces, tabPlaces } from './places.ts';
import { RAISED_FLASH, skillItem } from './skillItem.tsx';
import { hasSkillRed, isEmptySlot } from './skills.ts';
import { FIGURE_SCALE, lordPrefab, statLines } from './UIzhug.prefab.tsx';
import { view_Allsx } from './view_Allsx.tsx';

/**
 * The `btn_` keys are names of tabs, and bindPlaces uses the tab's name to find its lesson.
 */
const lesson = guideSteps({
  raise: 37,
  leave: 38,
  leaveArmed: 305,
  btn_god: 301,
  btn_assist: 309,
  btn_zuoqi: 318,
});

/**
 * The lord's window: who he is, his stats for duels, his skills, and the way to all that he wears. It opens at the tab
 * that it is given, or else at his skills.
 */
export class UIzhug extends BaseUI<LordTabName | undefined> {
  readonly prefab = lordPrefab;
  protected override readonly pausesBattle = true;
  private skills: skillItem[] = [];

  protected override getRes(): string[] {
    return [g_heroRes[0].spinePath, RAISED_FLASH];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    const { headIcon, playerId } = g_DataMgr.pinfo;
    nodes.title.addComponent(new LordTitle());
    Tool.setHeadIcon(nodes.head, headIcon);
    nodes.id.setString(String(playerId).padStart(5, '0'));
    this.follow(['renamed'], this.setName);
    this.follow(['lord_change', 'expNum_change'], this.setzgexp);
    this.follow(['lord_change', 'updateHeroSx'], this.initPkSx);
    this.follow(['updateHeroSx'], this.updataInfo);
    this.follow(['titles_change'], this.setChengHao);
    noteChange('Titles');
    this.setPower();
    // No event is followed for the power, so it is read again each second; the call before this
    // fills the plate at once.
    this.schedule(this.setPower, 1);
    this.showJNlist();
    this.bindPlaces();
    this.onButtons({
      btn_wh: () => UI_Wanfa.show(2),
      btn_name: () => featureServices.openRename?.(),
      btn_sxAll: () => view_Allsx.show(PDA.zhug.getSheet()),
      chadd: () => lordWindow.doors.get('btn_chenhao')?.open((show) => this.whileOpen(show)),
      btn_bj: () => vv.configMgr.addTips('暂未开放，敬请期待！'),
      btn_jndcz: () => UIManager.showPrefab('prefab/hall/TCspym'),
    });
    // The armour's button stays locked: nobody has armour yet.
    setLocked(nodes.btn_bj, true);
  }

  /**
   * Closing the window is what these two lessons ask for, so they are done however it is closed.
   */
  protected override onDispose(): void {
    lesson.leave.done();
    lesson.leaveArmed.done();
  }

  private setName(): void {
    this.nodes.playerName.setString(g_DataMgr.pinfo.nickname || '主公');
  }

  private setPower(): void {
    this.nodes.zlnum.setString(`主公战力 ${g_getBigNumAbb(g_DataMgr.zhugData.jjcData.zgPower)}`);
  }

  private setzgexp(): void {
    const { label_lv, pro_jingyan } = this.nodes;
    const { level } = g_DataMgr.zhugData;
    const { expNum } = g_DataMgr.pinfo;
    // A level without an experience entry in the table uses the present amount as its goal: with
    // 300 points the bar is full and reads 300/300.
    const experience = vv.gameMgr.zgList.zgList.find(({ id }) => id === level)?.experience ?? expNum;
    label_lv.setString(`等级:${level}`);
    pro_jingyan.setProgress(expNum / experience);
    pro_jingyan.setString(`经验值:${expNum}/${experience}`);
  }

  private initPkSx(): void {
    const sheet = PDA.zhug.getSheet();
    // Percentages keep one decimal and other stats lose their fraction: 12.34 becomes 12.3%, and
    // 1234.9 becomes 1234.
    for (const [stat, name] of statLines)
      this.nodes[name].setString(isPercent(stat) ? `${sheet[stat].toFixed(1)}%` : Math.trunc(sheet[stat]));
  }

  private updataInfo(): void {
    this.updataShowHero();
    this.nodes.title.require(LordTitle).refresh();
  }

  /** Shows a prompt in the sign's place while the lord wears no title. */
  private setChengHao(): void {
    // Without the titles feature `worn()` is not called, and the comparison is false, so the
    // prompt stays hidden.
    this.nodes.chadd.active = lordLook.titles?.worn() === 0;
    this.nodes.chaddRed.active = lordLook.titles?.titleRed() ?? false;
  }

  private updataShowHero(): void {
    const { figure, title } = this.nodes;
    const { skinID, relicId } = g_DataMgr.zhugData;
    const mount = riddenMount();
    // Scale, place and title height are set for both cases, as the lord may mount or dismount
    // while the window is open. Mounted, he shrinks from 1.55 to 1.085 and the title rises from
    // 225 to 240.
    figure.scale = FIGURE_SCALE * (mount ? 0.7 : 1);
    // A mounted figure stands left of the middle, since a mount's head reaches further than its tail.
    figure.x = mount ? -34 : 0;
    title.y = mount ? 240 : 225;
    figure.require(Puppet).load(g_heroRes[0].spinePath, (body) => {
      Tool.dressLord(body, skinID, relicId, mount);
      body.setAnimation(0, 'idle', true);
    });
    // This has to follow the change of scale, because the wing is given the figure's new size.
    Tool.setzgWing(figure, lordLook.wing?.(), figure.scale, Boolean(mount), 2);
  }

  private showJNlist(): void {
    const { goldLabel, jnContent, btn_back } = this.nodes;
    // The items are made once, in table order, and later events just refresh them. They must exist
    // before updataSkillList is tied to its event, since that method runs through `this.skills`.
    this.skills = vv.gameMgr.zSkillList.map((row) => new skillItem(row));
    for (const item of this.skills) {
      jnContent.addChild(item.node);
      this.bindButton(item.nodes.btn_zb, () => item.putOn(true));
      this.bindButton(item.nodes.btn_xx, () => item.putOn(false));
      this.bindButton(item.nodes.btn_sj, () => {
        // The lesson about leaving is offered on the way back button as soon as a skill is raised,
        // and onDispose completes it.
        lesson.leave.offer(btn_back);
        item.raise();
      });
    }
    goldLabel.children[1].setSpriteFrame(lordArt('point'));
    this.follow(['lord_change'], this.setCoin);
    this.follow(['lord_change'], this.updataSkillList);
    // The lesson points at the first skill, so the skill table must not be empty.
    lesson.raise.offer(this.skills[0].nodes.btn_sj);
  }

  /** Shows the skill points. */
  private setCoin(): void {
    this.nodes.goldLabel.setString(`技能点 ${g_getBigNumAbb(g_DataMgr.zhugData.skillPoint)}`);
  }

  private updataSkillList(): void {
    for (const item of this.skills) item.initSkillItem();
    this.drawSlots();
  }

  private drawSlots(): void {
    this.nodes.slots.children.forEach((slot, index) => {
      const { held, locked, empty } = slot.nameMap();
      // A slot for which the record has no entry counts as locked. A positive number is a skill:
      // 12 would show the frame `skill_12`.
      const id = g_DataMgr.zhugData.szSkill.at(index) ?? slotStates.locked;
      locked.active = id === slotStates.locked;
      empty.active = isEmptySlot(id);
      held.active = id > 0;
      if (held.active) held.setSpriteFrame(g_skinAtlas.skill, `skill_${id}`);
    });
  }

  /** Binds the tabs and doors of other features, of which the prefab has only those that exist. */
  private bindPlaces(): void {
    const { skillsPage, otherPages, btn_back } = this.nodes;
    // The names of tabs and doors vary with the features, so they are looked up in the live tree
    // and not through `nodes`.
    const named = this.node?.nameMap() ?? {};
    const tabs = tabPlaces();
    const doors = doorPlaces();
    // Leaves exactly one page active. `otherPages` must be switched as well, because a page inside
    // an inactive parent would not be seen.
    const choose = (tab: Node, page: Node) => {
      chooseTab(tab);
      otherPages.active = page !== skillsPage;
      for (const other of [skillsPage, ...otherPages.children]) other.active = other === page;
    };
    // Keeps the way into each tab, so that the tab given at opening is entered just as if it were
    // pressed.
    const ways: { [Name in LordTabName]?: () => void } = {};
    for (const place of tabs) {
      const { name, feature } = place;
      const parent = otherPages.addChild(<node stretch />);
      // Choosing the tab and showing the page both happen in the callback: if `enter` does not run
      // it, the present page stays. The parent is made once and used again on later visits.
      const enter = ways[name] = () =>
        place.enter(() => {
          choose(named[name], parent);
          feature.show({ parent, owner: this, btn_back });
        });
      this.bindButton(named[name], enter);
      // `btn_pf` has no step in `lesson`, so it must be left out here; any other tab name needs a
      // key there.
      if (name !== 'btn_pf') lesson[name].offer(named[name]);
    }
    for (const place of doors)
      this.bindButton(
        named[place.name],
        () => place.enter(() => place.feature.open((show) => this.whileOpen(show))),
      );
    for (const place of [...tabs, ...doors]) {
      setLocked(named[place.name], !place.isOpen);
      // The dot is asked again on 'updateHeroSx' and on the events that the feature names, if it
      // names some.
      this.onRedEvent(
        named[`${place.name}Red`],
        () => place.isRed,
        ['updateHeroSx', ...place.feature.events ?? []],
        () => place.isWaiting,
      );
    }
    // Without tabs the tree has a heading instead, and the nodes bound below do not exist.
    if (tabs.length === 0) return;
    this.bindButton(named.btn_jn, () => choose(named.btn_jn, skillsPage));
    this.onRedEvent(named.btn_jnRed, hasSkillRed, ['lord_change']);
    // Comes last, when all ways are filled. A tab whose feature is absent has no way, and the
    // window stays on the skills.
    if (this.data) ways[this.data]?.();
  }
}
