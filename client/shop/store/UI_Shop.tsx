import { definePrefab } from '#engine';
import type { GameEvents } from '#core/G';
import type { JumpPage } from '#core/navigation/jumpTable';
import { type ScreenClass, UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { Art, backing, Icon, type IconName, Line, Page, RedDot, Row, setColour } from '#kit';
import { itemType } from '#rules/items';
import { shops } from './record.ts';
import type { ShopPage } from './ShopPage.ts';
import { View_BeTired } from './View_BeTired.tsx';
import { View_DemonChicken } from './View_DemonChicken.ts';
import { View_FundMall } from './View_FundMall.tsx';
import { View_GreatValue } from './View_GreatValue.tsx';
import { View_PrivilegeGold } from './View_PrivilegeGold.ts';
import { View_VIPPrivilege } from './View_VIPPrivilege.ts';

interface PageEntry {
  tab: string;
  label: string;
  icon: IconName;
  view: ScreenClass<ShopPage<unknown>>;
  red?: { name: string; shines(): boolean; events: (keyof GameEvents)[] };
}

const pages: PageEntry[] = [
  {
    tab: 'tab_cards',
    label: '特权金卡',
    icon: 'voucher',
    view: View_PrivilegeGold,
    red: {
      name: 'tqjk',
      shines: () => shops.checkPrivilegeRed(),
      events: ['freeCard_change', 'perCard_change', 'PushDailyUpdate'],
    },
  },
  {
    tab: 'tab_funds',
    label: '基金商城',
    icon: 'ingot',
    view: View_FundMall,
    red: { name: 'jjshop', shines: () => shops.checkAllFundRed(), events: ['FundChange'] },
  },
  {
    tab: 'tab_sprees',
    label: '超值礼包',
    icon: 'gift',
    view: View_GreatValue,
    red: { name: 'czlb', shines: () => shops.checkSpreeRed(), events: ['SpreeChange'] },
  },
  { tab: 'tab_topUp', label: '代金商城', icon: 'jade', view: View_DemonChicken },
  {
    tab: 'tab_cumulative',
    label: '累充豪礼',
    icon: 'calendar',
    view: View_BeTired,
    red: { name: 'cumulativeGift', shines: () => shops.checkCumulativeRed(), events: ['CumulativeChange'] },
  },
  {
    tab: 'tab_vip',
    label: 'VIP特权',
    icon: 'crown',
    view: View_VIPPrivilege,
    red: { name: 'VIP', shines: () => shops.checkVIPRed(), events: ['getVipAward_change'] },
  },
];

/** The button of a page, in which `xz` marks the chosen one. */
const PageTab = ({ tab, label, icon, red }: PageEntry) => (
  <node name={tab} height={104} grow={1} button={1}>
    <Art name="xz" of="tab_on" stretch />
    <Icon of={icon} y={16} />
    <Line name="label" size="note" tone="cream" align="center" y={-29}>{label}</Line>
    {red && <RedDot name={red.name} stretch={{ right: 2, top: 0 }} />}
  </node>
);

const prefab = definePrefab('prefab/ui/shop/UIshops', ['content', 'button_page', 'btn_back'], () => (
  <Page title="商城" purse={[itemType.coin, itemType.yxCoin, itemType.voucher]} gap="small">
    <node name="content" grow={1} />
    <node height={108}>
      <Row name="button_page" gap="none" width={644} padding={[6, 4]} y={-8} use={backing('groove')}>
        {pages.map((page) => <PageTab {...page} />)}
      </Row>
    </node>
  </Page>
));

/** The shop. Its data is a page, or a page with a sub-page. */
export class UI_Shop extends UIController<JumpPage> {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
  private readonly views = new Map<number, ShopPage<unknown>>();
  private page: number | undefined = undefined;

  protected override onCreated(): void {
    this.nodes.button_page.children.forEach((tab, index) => {
      const { red } = pages[index];
      this.onButtonEvent(tab, () => this.showPage(index));
      if (red) this.onRedEvent(tab.getChildByName(red.name), red.shines, red.events);
    });
    const [page = 0, subPage = 0] = [this.data].flat();
    this.showPage(page, subPage);
  }

  private showPage(page: number, subPage = 0): void {
    if (page === this.page) return;
    this.page = page;
    this.nodes.button_page.children.forEach((tab, index) => {
      tab.nameMap().xz.active = index === page;
      setColour(tab, index === page ? '#fff710' : '#ffffff');
    });
    this.hideOtherViews();
    const known = this.views.get(page);
    if (known) return known.reshow();
    const opened = (view: ShopPage<unknown>) => {
      this.views.set(page, view);
      this.hideOtherViews();
    };
    UIManager.showView(
      pages[page].view,
      { parent: this.nodes.content, owner: this, key: page, opened },
      subPage,
    );
  }

  private hideOtherViews(): void {
    for (const [page, { node }] of this.views) if (node) node.active = page === this.page;
  }
}
