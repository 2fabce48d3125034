/*
 * Drives the window of one general. initWJinfo() takes his id, draws the fixed part, builds the
 * tabs and binds the buttons that lead elsewhere; from then on, update events run updataWjInfo(),
 * which refreshes the figures and the open tab. The tabs hold this window as their DetailWindow
 * and read the id, record and nodes through it, so the id must be set before they are built. One
 * tab is open at a time, and the others are drawn when they are turned to.
 */
import type { DetailTab, DetailWindow } from './DetailTab.ts';
import { controllers } from '#core/controllers';
import { fitFigure } from '#core/display/figures';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { generalEntries } from '#shared/generals/generalEntries';
import { playerStatSources } from '#shared/generals/generalRoster';
import { type GrowthView, jjcg, prefetchBanners } from '#core/growth/jjcg';
import { g_prefabPath } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { type Node, tween } from '#engine';
import { chooseTab, rankText, setLocked, setPurseIcon, setStars, SideButton } from '#kit';
import { isGrown, wearsEquipment } from '#rules/generals/growth';
import { type StatSheet, statSheet } from '#rules/generals/stats';
import { generalType } from '#rules/items';
import { FROM_SEAT } from '../open.ts';
import { portraitRoom, setFigure, showBadge } from '../pieces.tsx';
import { powerOf, recordOf } from '../facts.ts';
import { leaveBattle } from '../requests.ts';
import { UI_Skin } from '../skins/UI_Skin.ts';
import { AttributesTab } from './AttributesTab.ts';
import { EquipmentTab, equipRed } from './EquipmentTab.tsx';
import { ExchangeTab } from './ExchangeTab.ts';
import { initWjReset, ResetTab } from './ResetTab.ts';
import { SkillsTab } from './SkillsTab.tsx';
import { LAST_STEP_WITHOUT_LEAVING, lesson } from './tutorial.ts';
import { generalPrefab } from './UIgeneral.prefab.tsx';

/**
 * Destinations for Tool.jumpTo, by button. btn_adjx has none because it opens a prefab directly.
 */
const jumpButtons = { btn_adcoin: 10501, btn_adcard: 10101, btn_adequipcoin: 20003 };

/** One general: who he is above, and below the tabs on which he is raised. Open it through `open.ts`. */
export class UIgeneral extends BaseUI implements DetailWindow {
  readonly prefab = generalPrefab;
  protected override readonly pausesBattle = true;
  _wjID = 0;
  /**
   * Set when the window was opened from a seat on the field. It decides whether btn_xz can appear
   * and whether going back calls setWjPos.
   */
  private _type: typeof FROM_SEAT | undefined = undefined;
  private tab: DetailTab | undefined = undefined;
  /**
   * The skin last put on the figure. While the record's skin is still 0, the figure drawn by
   * showWjInfo() stays as it is.
   */
  private shownSkin = 0;

  /**
   * Looked up on each access, so callers ask again after a change instead of keeping an old
   * record.
   */
  get record() {
    return recordOf(this._wjID);
  }

  /**
   * Undefined when there are no stat sources for this general; the attack figure then shows 0.
   */
  get heroSxData(): StatSheet | undefined {
    const sources = playerStatSources(this._wjID);
    return sources && statSheet(sources);
  }

  /**
   * The order matters: the steps below read _wjID and _type, and bindTabs() already draws the
   * first tab.
   */
  initWJinfo(id: number, type?: typeof FROM_SEAT): void {
    this._wjID = id;
    this._type = type;
    prefetchBanners();
    this.showWjInfo();
    this.bindTabs();
    this.bindWaysOut();
    this.follow(['updatesx', 'PinfoChange'], this.updataWjInfo);
    lesson.levelUp.offer(this.nodes.btn_sj);
  }

  /** A banner for a step of growth. */
  get banner(): jjcg | undefined {
    return this.node && new jjcg(this.node);
  }

  showLvup(view: GrowthView): void {
    this.banner?.showAniByType(this._wjID, view);
    this.cheer();
  }

  /** The figure jumps for joy. */
  cheer(): void {
    const { likeness } = this.nodes;
    // A press during a jump starts no second one, so quick upgrades don't pile up movements. The
    // zero offset brings the figure down where it stood.
    if (!likeness.runs.length) tween(likeness).jumpBy(0.35, { x: 0, y: 0 }, 36).start();
  }

  destroyFun(): void {
    this.hide();
  }

  protected override onDispose(): void {
    controllers.g_UIControl?.updatacamp();
    controllers.g_UIControl?.updataRed();
  }

  /**
   * Each tab object is built once, registers its own buttons in its constructor and lives as long
   * as the window's binding, so state such as a chosen card count survives a change of tab.
   */
  private bindTabs(): void {
    const { nodes } = this;
    const attributes = new AttributesTab(this);
    const equipment = new EquipmentTab(this);
    const turnTo = (button: Node, tab: DetailTab) => () => this.showTab(button, tab);
    this.onButtons({
      btn_sx: turnTo(nodes.btn_sx, attributes),
      btn_jn: turnTo(nodes.btn_jn, new SkillsTab(this)),
      btn_cz: turnTo(nodes.btn_cz, new ResetTab(this)),
      btn_dh: turnTo(nodes.btn_dh, new ExchangeTab(this)),
      // The condition is tested at the press, so equipment opens as soon as the general qualifies,
      // without binding again.
      btn_equip: () => {
        if (wearsEquipment(this.record)) this.showTab(nodes.btn_equip, equipment);
        else vv.configMgr.addTips('武将等级到达200级开启');
      },
    });
    this.showTab(nodes.btn_sx, attributes);
  }

  /**
   * The old page is hidden before the new one is shown, and opened() runs before draw(). Pressing
   * the tab that is already open does nothing, so its scroll position is kept.
   */
  private showTab(button: Node, tab: DetailTab): void {
    if (tab === this.tab) return;
    if (this.tab) this.tab.page.active = false;
    this.tab = tab;
    tab.page.active = true;
    chooseTab(button);
    tab.opened?.();
    tab.draw();
  }

  private bindWaysOut(): void {
    const { nodes, _wjID: wjId } = this;
    // Hides this window first and then opens the destination. Of the four plus buttons, btn_adcoin
    // alone does without it and jumps with the window still open.
    const leaveFor = (open: () => void) => () => {
      this.hide();
      open();
    };
    this.onButtons({
      btn_back: this.back,
      btn_xz: this.leave,
      btn_pf: () => UI_Skin.show({ wjId }),
      btn_adcoin: () => Tool.jumpTo(jumpButtons.btn_adcoin),
      btn_adjx: leaveFor(() => UIManager.showPrefab(g_prefabPath.TCyjfj)),
      btn_adcard: leaveFor(() => Tool.jumpTo(jumpButtons.btn_adcard)),
      btn_adequipcoin: leaveFor(() => Tool.jumpTo(jumpButtons.btn_adequipcoin)),
    });
    nodes.btn_xz.active = this._type === FROM_SEAT
      && g_DataMgr.pinfo.guideNum > LAST_STEP_WITHOUT_LEAVING;
    // An entry without a shown test is included. The choice is made once, when the window opens;
    // later events change a button's look, lock and dot, but not whether it exists.
    for (const entry of generalEntries.filter(({ shown }) => shown?.(wjId) ?? true)) {
      const button = nodes.entries.addChild(
        <SideButton name={entry.name} icon={entry.icon} dot="red">{entry.label}</SideButton>,
      );
      this.bindButton(button, () => entry.open(wjId, (show) => this.whileOpen(show)));
      this.follow(['updatesx', ...entry.events(wjId)], () => {
        entry.draw?.(button, wjId);
        setLocked(button, entry.locked());
        // The key red is the name given to the dot when the button was built above.
        button.nameMap().red.active = entry.red(wjId);
      });
    }
  }

  /** Draws what raising him doesn't change: his name, nation, job, quality and figure. */
  private showWjInfo(): void {
    const { nodes, _wjID: id } = this;
    const { name, quality, nation, job } = G.gc.hero[id];
    // A general without a row in the table gets empty strings for source and saying.
    const texts = vv.gameMgr.stringList.heroNameStr.find((row) => row.id === id);
    nodes.name.setString(name);
    showBadge(nodes.plate, `tj${quality}`);
    showBadge(nodes.quality, `z${quality}`);
    showBadge(nodes.nation, `g${nation}`);
    showBadge(nodes.job, `zy${job}`);
    fitFigure(nodes.likeness, id, portraitRoom);
    setStars(nodes.stars, quality);
    nodes.source.setString(texts?.get ?? '');
    nodes.saying.setString(texts?.saying ?? '');
    setPurseIcon(nodes.cards, generalType(id));
  }

  private updataWjInfo(): void {
    const { nodes, _wjID: id } = this;
    const { level, limitLv, jjLevel, chipNum, curSkinId } = this.record;
    setFigure(nodes.power, g_getBigNumAbb(powerOf(id)));
    setFigure(nodes.attack, g_getBigNumAbb(this.heroSxData?.attack ?? 0));
    setFigure(nodes.rank, rankText(jjLevel));
    setFigure(nodes.level, `${level + 1}/${limitLv}`);
    // A stored level of 19 with limitLv 50 reads 20/50 and fills the bar to 0.4.
    nodes.levelBar.setProgress((level + 1) / limitLv);
    nodes.cards.setString(g_getBigNumAbb(chipNum));
    setLocked(nodes.btn_equip, !wearsEquipment(this.record));
    nodes.equipRed.active = equipRed(id);
    // The argument also records the new skin, so the same skin isn't loaded again on the next
    // update.
    if (curSkinId !== this.shownSkin) Tool.setWjSkin(nodes.likeness, this.shownSkin = curSkinId, 'idle');
    this.tab?.draw();
  }

  /** Takes the general off the field. One in whom something was invested is first offered a reset. */
  private leave(): void {
    // With nothing to refund, the window closes once leaveBattle calls back. Otherwise it closes
    // at once, and the dialog carries on with the id it was given.
    if (!isGrown(this.record)) return leaveBattle(this._wjID, () => this.hide());
    initWjReset(this._wjID);
    this.hide();
  }

  private back(): void {
    if (this._type === FROM_SEAT) controllers.g_gameContol?.setWjPos(this._wjID);
    this.hide();
    lesson.back.done();
  }
}
