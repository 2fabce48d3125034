/*
 * Shows the limited-time events in three tabs, with a row of event buttons, a banner and either a
 * list of packs or one of tasks. `choose` sets which tab and event are wanted, and `draw` works
 * out from the current records which event can be shown and fills the page. A change of the
 * records calls `draw` alone, so the choice survives it as long as the event is still there.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { VOUCHER_PAGE } from '#core/navigation/jumpTable';
import { Tool } from '#core/Tool';
import { countDown } from '#core/util/countdown';
import { definePrefab } from '#engine';
import {
  chooseTab,
  Column,
  Figure,
  Icon,
  Page,
  Poster,
  Segment,
  Segments,
  setChildren,
  Tab,
  Tabs,
} from '#kit';
import { itemType } from '#rules/items';
import { openingEvents } from '#rules/newServer';
import { PackList, scrollToPack, setPacks, setTasksWithReadyInView, TaskList } from '#shared/activity/index';
import { packFacts, progressText, taskFacts } from './facts.ts';
import { hosts } from './hosts.ts';
import { activity, isOffered, isRed, isShop, type NewServerEvent, rowsOf } from './record.ts';

const eventsOfTab = {
  // The order is that of `openingEvents`, not of the records, and an id without an event this week
  // adds nothing.
  btn_kf: () => openingEvents.flatMap((id) => activity.week.events.filter((event) => event.id === id)),
  // Opening events are kept out, so that none stands under both this tab and the first.
  btn_week: () =>
    activity.week.events.filter((event) => !openingEvents.includes(event.id) && isOffered(event)),
  btn_month: () => activity.month.events.filter(isOffered),
};
type TabName = keyof typeof eventsOfTab;
const tabNames = ['btn_kf', 'btn_week', 'btn_month'] as const;

const prefab = definePrefab('prefab/ui/xs/UIactivity', [
  ...tabNames,
  'title',
  'events',
  'tasks',
  'packs',
  'btn_addvoucher',
], () => (
  <Page
    title="限时活动"
    purse={[itemType.coin, itemType.yxCoin, itemType.voucher]}
    plus="btn_addvoucher"
    gap="small"
  >
    <Tabs>
      <Tab name="btn_kf" red="red">开服活动</Tab>
      <Tab name="btn_week" red="red">每周活动</Tab>
      <Tab name="btn_month" red="red">每月活动</Tab>
    </Tabs>
    <Column name="title" />
    <Column name="events" />
    <TaskList name="tasks" />
    <PackList name="packs" />
  </Page>
));

const captionOf = (event: NewServerEvent) => rowsOf(event)[0]?.iocnname ?? '';

/** The most names that stand beside each other uncut. */
const MOST_IN_A_LINE = 5;

export class UI_Activity extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
  private tab: TabName = 'btn_week';
  /** The number of the chosen event; without it, or once it is over, the tab's first shows. */
  private chosen: number | undefined = undefined;
  /** How many of the shown event's goals were claimed when they were drawn last. */
  private claimed: number | undefined = undefined;

  protected override onCreated(): void {
    const showTab = (tab: TabName) => () => this.choose(tab, undefined);
    const first = eventsOfTab.btn_kf().length ? 'btn_kf' : 'btn_week';
    this.onTabs(
      { btn_kf: showTab('btn_kf'), btn_week: showTab('btn_week'), btn_month: showTab('btn_month') },
      first,
    );
    this.onButtons({ btn_addvoucher: () => Tool.jumpTo(VOUCHER_PAGE) });
    this.follow(['newMonthEventData_change'], this.draw);
  }

  private choose(tab: TabName, event: number | undefined): void {
    this.tab = tab;
    this.chosen = event;
    // The count belongs to the event shown before and must not be handed on with the new one's
    // goals.
    this.claimed = undefined;
    this.draw();
    // Done here and not in `draw`, so that a redraw after a change of the records does not throw
    // the list back to its top.
    if (this.nodes.packs.active) scrollToPack(this.nodes.packs, 0);
  }

  private draw(): void {
    const { nodes } = this;
    const { offBuy, isOpenNewTask } = g_DataMgr.pinfo;
    const events = eventsOfTab[this.tab]();
    nodes.btn_kf.active = isOpenNewTask && eventsOfTab.btn_kf().length > 0;
    // Without `offBuy` no tab gets a red dot, whatever its events say.
    for (const tab of tabNames) nodes[tab].nameMap().red.active = !!offBuy && eventsOfTab[tab]().some(isRed);

    // An event that is no longer listed is not found, and the first of the tab takes its place. An
    // empty tab gives `undefined`, and then the title, the buttons and both lists are hidden.
    const shown = events.find(({ id }) => id === this.chosen) ?? events.at(0);
    nodes.title.active = nodes.events.active = shown !== undefined;
    nodes.packs.active = shown !== undefined && isShop(shown);
    nodes.tasks.active = shown !== undefined && !isShop(shown);
    if (!shown) return;
    this.drawButtons(events, shown);
    this.drawBanner(shown);
    if (isShop(shown)) setPacks(nodes.packs, packFacts(shown));
    else this.claimed = setTasksWithReadyInView(nodes.tasks, taskFacts(shown), this.claimed);
  }

  private drawButtons(events: NewServerEvent[], shown: NewServerEvent): void {
    const buttons = events.map((event) => {
      const button = <Segment name={`event${event.id}`} red="red">{captionOf(event)}</Segment>;
      button.nameMap().red.active = isRed(event);
      // The buttons are rebuilt at each draw, so `shown` is the event on view, and pressing its
      // button does nothing.
      this.onButtonEvent(button, () => event !== shown && this.choose(this.tab, event.id));
      return button;
    });
    // Spreads the buttons evenly: seven need two lines and wrap after four, giving 4 and 3 instead
    // of 5 and 2. There is at least one button, since `shown` is one of the events, so `lines` is
    // never 0.
    const lines = Math.ceil(buttons.length / MOST_IN_A_LINE);
    setChildren(this.nodes.events, [
      <Segments wrap={Math.ceil(buttons.length / lines)} gap={lines > 1 ? 'hair' : 'none'}>
        {buttons}
      </Segments>,
    ]);
    chooseTab(buttons[events.indexOf(shown)]);
  }

  private drawBanner(event: NewServerEvent): void {
    const [portrait, background, icon, saying] = hosts[event.cycle][event.id];
    const words = isShop(event) ? saying : `${saying}\n${progressText(event)}`;
    const banner = (
      <Poster
        colour="amber"
        picture={`image/UIactivity/activity_${background}`}
        title={captionOf(event)}
        words={words}
        timer="time"
      >
        {typeof portrait === 'number'
          ? <Figure general={portrait} width={216} height={216} y={-18} />
          : <sprite frame={portrait} width={200} height={196} sizing="contain" />}
      </Poster>
    );
    banner.addChild(<Icon of={icon} size={64} stretch={{ right: 22, top: 30 }} />);
    setChildren(this.nodes.title, [banner]);
    // The end is that of the whole week or month, not of the single event.
    countDown(banner.nameMap().time, {
      until: activity[event.cycle].end,
      text: '活动倒计时：{1}',
    });
  }
}
