import type { LimitedPackRow } from '#content/tables/shop/limitedPacks';
import { BaseUI } from '#core/screens/BaseUI';
import { countDown, stopCountdown } from '#core/util/countdown';
import { VOUCHER_PAGE } from '#core/navigation/jumpTable';
import { ownsSkin } from '#core/store/generals';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { definePrefab, ScrollView } from '#engine';
import {
  Board,
  Button,
  Buttons,
  Centre,
  chooseTab,
  Column,
  Flag,
  Line,
  Note,
  Page,
  Segment,
  Segments,
  setChildren,
  Showcase,
  Timer,
} from '#kit';
import { refresh } from '#net/request';
import { purchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { itemType } from '#rules/items';
import {
  daysInto,
  familyOnSale,
  firstDayOf,
  isOnSale,
  type PackType,
  packTypes,
  WINDOW_DAYS,
} from '#rules/limitedPacks';
import { secondsADay } from '#rules/time';
import { showReplyAward } from '#shared/activity/index';
import { featureServices } from '#shared/featureServices';
import { Prizes, setPrizes } from '#shared/welfare/index';
import { families, type Family } from './families.tsx';
import { accountDay, closeTime, limitedTime } from './record.ts';
import { fitTabStrip, TabStrip } from './TabStrip.tsx';

// dprint-ignore
const names = ['head', 'strip', 'tabs', 'page', 'showcase', 'bargain', 'words', 'entries', 'prizes', 'tip', 'time', 'expired', 'btn_buy', 'btn_addvoucher'] as const;

const prefab = definePrefab('prefab/ui/limitedTime/UILimitedTime', names, () => (
  <Page
    title="限时福利"
    purse={[itemType.coin, itemType.yxCoin, itemType.voucher]}
    plus="btn_addvoucher"
    gap="small"
  >
    <TabStrip name="head" />
    <Column name="page" gap="small" grow={1}>
      <node height={520}>
        <Column name="showcase" stretch />
        <Flag name="bargain" zIndex={1}>超值</Flag>
      </node>
      <Note name="words" align="center" />
      <Column name="entries" />
      <Board kind="deep" column gap="hair" grow={1} justify="center">
        <Prizes name="prizes" />
        <Line name="tip" size="body" tone="strong" align="center" />
      </Board>
      <Centre height={40}>
        <Timer name="time" />
        <Line name="expired" tone="soft" />
      </Centre>
      <Buttons>
        <Button name="btn_buy" size="large" />
      </Buttons>
    </Column>
  </Page>
));

const familyOf = (type: PackType) => families.find((family) => family.type === type) ?? families[0];
/** Whether the player has the skin of an entry's last pack. That pack isn't sold to him, and so isn't promised. */
const hasSkinOf = (packs: LimitedPackRow[]) => packs.some(({ kim }) => kim.some(([type]) => ownsSkin(type)));
const prizeOf = (packs: LimitedPackRow[]) => packs[packs.length - 1].kim.at(-1)?.[0] ?? 0;

/** One page, drawn for the chosen family of packs. The mythic generals' page has no tab. */
export class UI_LimitedTime extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
  private family = familyOf(packTypes.beasts);
  /** The chosen entry of each pack type. */
  private readonly chosen: Partial<Record<number, number>> = {};

  protected override onCreated(): void {
    const onSale = familyOnSale(accountDay());
    if (onSale && onSale !== packTypes.myths) this.family = familyOf(onSale);
    this.nodes.tabs.children.forEach((tab, index) =>
      this.onButtonEvent(tab, () => this.showFamily(families[index].type))
    );
    this.onButtons({ btn_addvoucher: () => Tool.jumpTo(VOUCHER_PAGE) });
    this.follow(['limitedPacks_change', 'dayChange'], this.draw);
    // The first three families of a cycle stand at the strip's right end.
    const strip = this.nodes.strip.require(ScrollView);
    if (this.family.type <= packTypes.mounts) this.scheduleOnce(() => strip.scrollTo(strip.maxOffset));
  }

  showFamily(type: PackType): void {
    this.family = familyOf(type);
    this.draw();
  }

  private draw(): void {
    const { nodes, family } = this;
    const offers = limitedTime.xslbBuyData[family.type];
    this.drawTabs();
    nodes.page.active = offers !== undefined;
    if (!offers) return void refresh('LimitedPacks', { id: family.type });

    const entry = this.chosen[family.type] ??= Math.max(
      0,
      family.entries().findIndex((_packs, index) => offers[index] > 0),
    );
    const packs = family.entries()[entry];
    const offered = packs.find(({ id }) => id === offers[entry]);
    this.drawEntry(family, entry, offered);
    this.drawTime(offered);
    setPrizes(nodes.prizes, offered?.kim ?? []);
    const promise = offered && !hasSkinOf(packs) && family.tip;
    nodes.tip.setString(promise ? X.STR(promise, packs.indexOf(offered)) : '');
    nodes.bargain.active = offered !== undefined;
    nodes.btn_buy.setString(offered?.PriceShows ?? '已售罄');
    nodes.btn_buy.setInteractable(offered !== undefined && isOnSale(family.type, accountDay()));
    this.onButtons({ btn_buy: () => purchase(goodsTypes.limitedPack, offered?.id, showReplyAward) });
  }

  private drawTabs(): void {
    const day = accountDay();
    this.nodes.tabs.children.forEach((tab, index) => {
      const { type } = families[index];
      const { marker } = tab.nameMap();
      tab.active = type !== packTypes.myths && day >= firstDayOf(type);
      marker.active = !isOnSale(type, day);
      marker.setString(daysInto(type, day) === -1 ? '复活中' : '已过期');
      if (type === this.family.type) chooseTab(tab);
    });
    fitTabStrip(this.nodes.head);
  }

  private drawEntry(family: Family, entry: number, offered: LimitedPackRow | undefined): void {
    const exhibits = family.entries().map((packs, index) => family.exhibit(index, prizeOf(packs), offered));
    const { name, words, general, stage } = exhibits[entry];
    const showcase = (
      <Showcase
        colour={family.colour}
        picture={`image/welfare/${family.scene}`}
        figure="role"
        caption={name}
        height={520}
      />
    );
    setChildren(this.nodes.showcase, [showcase]);
    stage(showcase.nameMap().role, showcase);
    if (general) {
      const info = (
        <Button name="btn_info" size="small" colour="blue" stretch={{ right: 16, top: 16 }}>看技能</Button>
      );
      this.onButtonEvent(showcase.addChild(info), () => featureServices.showSkills?.(general));
    }
    this.nodes.words.setString(words);

    const toggles = exhibits.map((exhibit, index) => {
      const toggle = <Segment name={`entry${index}`}>{exhibit.name}</Segment>;
      this.onButtonEvent(toggle, () => {
        this.chosen[family.type] = index;
        if (index !== entry) this.draw();
      });
      return toggle;
    });
    setChildren(this.nodes.entries, [<Segments>{toggles}</Segments>]);
    chooseTab(toggles[entry]);
  }

  /** Counts down to the window's end while it is open, and to its opening on the day before. */
  private drawTime(offered: LimitedPackRow | undefined): void {
    const { time, expired } = this.nodes;
    const { type } = this.family;
    const day = accountDay();
    const isOpen = isOnSale(type, day);
    time.active = offered !== undefined && (isOpen || daysInto(type, day) === -1);
    expired.active = !time.active;
    expired.setString(isOpen ? '礼包已售罄' : '礼包已过期');
    if (!time.active) return stopCountdown(time);
    const until = closeTime(type, day) - (isOpen ? 0 : WINDOW_DAYS * secondsADay);
    countDown(time, {
      until,
      text: isOpen ? '{1}后礼包消失' : '{1}后礼包复活',
      ended: () => this.draw(),
    });
  }
}
