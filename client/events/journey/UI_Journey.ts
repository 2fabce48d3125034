import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { type Node, tween } from '#engine';
import { heldOf, setTone } from '#kit';
import { itemType } from '#rules/items';
import { journeyTabs } from '#rules/journey';
import { closeWithFirstWeek } from '#shared/activity/firstWeek';
import { scrollToPack, scrollToTask, setMilestones, setPacks, setTasks } from '#shared/activity/index';
import { journey, rowsOf } from './record.ts';
import { journeyPrefab, stations } from './UI_Journey.prefab.tsx';

const HOP_SECONDS = 0.16;

const days = stations.map((_, index) => index + 1);
const standOf = (day: number) => ({ x: stations[day - 1].x, y: stations[day - 1].y + 22 });

/** The road of seven days, along which a traveller hops to the chosen one. */
export class UI_Journey extends UIController {
  readonly prefab = journeyPrefab;
  protected override readonly pausesBattle = true;
  private day = 1;
  private tab: number = journeyTabs.daily;
  private trip: { stop(): void } | undefined = undefined;

  protected override onCreated(): void {
    const { traveller, timeLb } = this.nodes;
    Object.assign(traveller, standOf(this.day));
    for (const day of days) this.onButtonEvent(this.station(day), () => this.travelTo(day));
    this.onTabs({
      btn_daily: () => this.turnTo(journeyTabs.daily),
      btn_theme: () => this.turnTo(journeyTabs.theme),
      btn_packs: () => this.turnTo(journeyTabs.packs),
    });
    this.follow(['journey_change', 'yjPoint_change', 'dayChange'], () => this.draw());
    closeWithFirstWeek(this, timeLb);
  }

  private travelTo(day: number): void {
    if (day === this.day) return;
    const { traveller } = this.nodes;
    const hops = Math.abs(day - this.day);
    traveller.scaleX = day > this.day ? 1 : -1;
    this.trip?.stop();
    this.trip = tween(traveller).jumpTo(HOP_SECONDS * (hops + 1), standOf(day), 44, hops).start();
    vv.gameMgr.playEffect('sound/journeyHop');
    this.day = day;
    this.turnTo(this.tab);
  }

  private turnTo(tab: number): void {
    this.tab = tab;
    this.draw();
    if (tab === journeyTabs.packs) scrollToPack(this.nodes.packs, 0);
    else scrollToTask(this.nodes.tasks, 0);
  }

  private draw(): void {
    const { nodes, day, tab } = this;
    for (const day of days) this.drawStation(day);
    setMilestones(nodes.points, heldOf(itemType.yjPoint), journey.milestones(), '×');
    nodes.btn_theme.setString(rowsOf(day, journeyTabs.theme)[0].name);
    nodes.dailyRed.active = journey.checkPageRed(day, journeyTabs.daily);
    nodes.themeRed.active = journey.checkPageRed(day, journeyTabs.theme);
    nodes.packs.active = tab === journeyTabs.packs;
    nodes.tasks.active = !nodes.packs.active;
    if (nodes.packs.active) setPacks(nodes.packs, journey.packs(day));
    else setTasks(nodes.tasks, journey.tasks(day, tab));
  }

  private station(day: number): Node {
    return this.nodes.road.nameMap()[`btn_day${day}`];
  }

  private drawStation(day: number): void {
    const button = this.station(day);
    const { plate, label, lock, red } = button.nameMap();
    const isOpen = day <= journey.today;
    const isChosen = day === this.day;
    button.setInteractable(isOpen);
    plate.setSpriteFrame(`journey/number${isChosen ? 1 : 2}`);
    setTone(label, isChosen ? 'gold' : 'cream');
    lock.active = !isOpen;
    red.active = isOpen && journey.checkDayRed(day);
  }
}
