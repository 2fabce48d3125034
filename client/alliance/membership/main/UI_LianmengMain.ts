import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { X } from '#core/X';
import { chooseTab } from '#kit';
import { refresh } from '#net/request';
import type { LeagueHistoryLine } from '#protocol/messages/alliance/membership';
import { alliance } from '#shared/alliance/index';
import { setUpApplications } from './applications.ts';
import { FlagPage } from './FlagPage.ts';
import { setUpOverview } from './overview.ts';
import { PostsPage } from './PostsPage.ts';
import { historyRow, mainPrefab } from './UI_LianmengMain.prefab.tsx';

const RULES_PAGE = 3;

export const mainPage = { overview: 0, management: 1, applications: 2, history: 3 } as const;

/** Each page with what it fetches, and who sees its tab. */
const pages = [
  { name: 'overview', calls: ['GetLeagueOverviewData'], isAllowed: () => true },
  {
    name: 'management',
    calls: ['GetLeagueOverviewData', 'GetLeagueSettingData'],
    isAllowed: () => alliance.isPresident(),
  },
  { name: 'applications', calls: ['LeagueRequestList'], isAllowed: () => alliance.isOfficer() },
  { name: 'history', calls: ['GetLeagueHistoryData'], isAllowed: () => true },
] as const;
type MainPage = typeof pages[number];

const historyLines = (): LeagueHistoryLine[] => [
  { CreateTime: alliance.createTime, HistoryData: `${alliance.createName}创建了联盟` },
  ...alliance.leagueHistory,
];

/** Where members see their alliance and its officers run it. It is opened with the number of a page. */
export class UI_LianmengMain extends UIController<number | undefined> {
  readonly prefab = mainPrefab;
  /** The page that was asked for last, and the one that is on show until that has come. */
  private wanted: MainPage = pages[0];
  private shown: MainPage | undefined = undefined;
  private readonly drawPage: { [Name in MainPage['name']]?: () => void } = {};

  protected override onCreated(): void {
    const { nodes } = this;
    const posts = new PostsPage(this);
    const flags = new FlagPage(this);
    const history = new TableView(nodes.history, {
      cellPrefab: historyRow,
      setItemFun({ time, deed }, line: LeagueHistoryLine) {
        time.setString(X.timeToStr(line.CreateTime));
        deed.setString(line.HistoryData);
      },
    });
    this.drawPage.management = () => posts.draw();
    this.drawPage.history = () => history.show(historyLines());
    setUpOverview(this);
    setUpApplications(this);

    const showSubPage = (kind?: 'background' | 'emblem') => () => {
      nodes.posts.active = !kind;
      nodes.flags.active = !!kind;
      if (kind) flags.show(kind);
    };
    this.onTabs({
      tab_posts: showSubPage(),
      tab_background: showSubPage('background'),
      tab_emblem: showSubPage('emblem'),
    });
    for (const page of pages)
      this.onButtonEvent(nodes[`tab_${page.name}`], () => page !== this.wanted && this.turnTo(page));
    this.onButtons({ sm: () => UI_Wanfa.show(RULES_PAGE) });

    if (this.node) this.node.active = false;
    this.turnTo(pages[this.data ?? mainPage.overview]);
    // This window closes itself, since closing all windows passes over one that is still hidden.
    this.on('allianceLeft', this.hide);
    this.follow(['position_change'], this.drawTabs);
    for (const event of ['PushDailyUpdate', 'loggedIn'] as const)
      this.on(event, () => this.turnTo(this.wanted));
  }

  private drawTabs(): void {
    for (const page of pages) this.nodes[`tab_${page.name}`].active = page.isAllowed();
    if (!this.wanted.isAllowed()) this.turnTo(pages[mainPage.overview], true);
  }

  /** Shows a page once its data has come, or `atOnce` with what is held. */
  private turnTo(page: MainPage, atOnce = false): void {
    this.wanted = page;
    chooseTab(this.nodes[`tab_${page.name}`]);
    if (atOnce) this.showPage(page);
    const fetchFrom = (index: number): void => {
      const call = page.calls.at(index);
      if (!this.isOpen || this.wanted !== page) return;
      if (call) refresh(call, {}, () => fetchFrom(index + 1), this.whileOpen(() => this.giveUp(page)));
      else this.showPage(page);
    };
    fetchFrom(0);
  }

  private showPage(page: MainPage): void {
    if (this.node) this.node.active = true;
    this.shown = page;
    for (const { name } of pages) this.nodes[name].active = name === page.name;
    this.drawPage[page.name]?.();
  }

  /**
   * Called when a page's data hasn't come. A window that has never shown a page closes; any other stays on the one
   * that it has.
   */
  private giveUp(page: MainPage): void {
    if (this.wanted !== page) return;
    if (!this.shown) return this.hide();
    this.wanted = this.shown;
    chooseTab(this.nodes[`tab_${this.shown.name}`]);
  }
}
