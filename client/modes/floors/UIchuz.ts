/*
 * Runs the tower's screen: a recycled list of roof, floors and ground, a clock that lets the
 * floors work, and the way to the dialog for building. initChuz reads the built floors and lays
 * the list out again, whereas the tick of each second only refreshes the cells that are there.
 * Every index counts from the roof at 0, so a floor's place in the list is one more than its place
 * in the array.
 */
import type { FloorRow } from '#content/tables/modes/floors';
import { G } from '#core/G';
import { guideSteps } from '#core/guide';
import { g_gameLoadPrefab, g_prefabPath } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { type Node, RecycledList, tween } from '#engine';
import { markOver, setButtonColour, setPrice } from '#kit';
import { refresh } from '#net/request';
import { czItem, FLOOR_HEIGHT } from './czItem.tsx';
import { boxNow, builtFloors, callsForBuilding, isFull, nextFloor, produceFor } from './tower.ts';
import {
  GROUND_HEIGHT,
  groundPrefab,
  ROOF_HEIGHT,
  roofPrefab,
  TALLEST_LIST,
  towerPrefab,
} from './UIchuz.prefab.tsx';

const lesson = guideSteps({ expand: 26, leave: 28 });
/** Seconds that the tower takes to slide in, and a new floor to come down. */
const [SLIDE, DROP] = [0.25, 0.7];

const kinds = {
  roof: { height: ROOF_HEIGHT, create: () => roofPrefab.instantiate() },
  floor: { height: FLOOR_HEIGHT, create: () => czItem.create() },
  ground: { height: GROUND_HEIGHT, create: () => groundPrefab.instantiate() },
};
type Kind = keyof typeof kinds;

/** The floors building. */
export class UIchuz extends BaseUI {
  readonly prefab = towerPrefab;
  protected override readonly pausesBattle = true;
  /** The floors as the list shows them: the highest first, at index 1 below the roof. */
  private floors: FloorRow[] = [];
  /** The game's second up to which the floors have worked. */
  private producedUntil = 0;
  private readonly list = new RecycledList({
    // Two more than the floors, for the roof and the ground, which are there even in an empty
    // tower.
    count: () => this.floors.length + 2,
    kindOf: (index) => this.kindAt(index),
    sizeOf: (index) => kinds[this.kindAt(index)].height,
    create: (kind: Kind) => kinds[kind].create(),
    fill: (cell, index) => this.setItem(cell, index),
  });

  protected override onCreated(): void {
    this.nodes.list.addComponent(this.list);
    this.onButtons({ btn_lq: () => UIManager.showPrefab(g_gameLoadPrefab.TCyjlq) });
    this.follow(['floors_change', 'mcCoin_change'], this.initChuz);
    // A change in the stone held redraws the roof alone and spares the list a reload.
    this.on('ztCoin_change', this.drawRoof);
    // Set before the clock starts; from 0, the first tick would count all of the game's time as
    // work.
    this.producedUntil = G.time;
    this.schedule(this.produce, 1);
    // A login states how long each floor has worked, and what time it is.
    this.on('loggedIn', () => this.producedUntil = G.time);
    this.slideIn();
    refresh('GetAllTowerTime');
    // Passed as a function, since the roof has no cell until the list is filled, or while it is
    // scrolled away.
    lesson.expand.offer(() => this.roof?.kuoj);
  }

  protected override onDispose(): void {
    lesson.leave.done();
  }

  private get roof() {
    const cell = this.list.cellAt(0);
    return cell && roofPrefab.bind(cell);
  }

  private kindAt(index: number): Kind {
    // With 3 floors, index 0 is the roof, 1 to 3 are floors and 4 is the ground.
    return index === 0 ? 'roof' : index > this.floors.length ? 'ground' : 'floor';
  }

  private initChuz(): void {
    this.floors = builtFloors().reverse();
    const height = ROOF_HEIGHT + this.floors.length * FLOOR_HEIGHT + GROUND_HEIGHT;
    // A low tower takes just the height it needs, 530 + 230 = 760 without floors, and a high one
    // stops at 1400.
    this.nodes.list.height = Math.min(height, TALLEST_LIST);
    this.list.reload(true);
    this.drawRoof();
    this.drawButton();
  }

  private slideIn(): void {
    const { list } = this.nodes;
    const { y } = list;
    // The resting place is read before the shift, so the slide ends exactly where the layout put
    // the list.
    list.y -= 60;
    tween(list).to(SLIDE, { y }, 'sineOut').start();
  }

  private setItem(cell: Node, index: number): void {
    const kind = this.kindAt(index);
    if (kind === 'floor') cell.require(czItem).initCS(this.floors[index - 1]);
    else if (kind === 'ground') groundPrefab.bind(cell).advice.active = !this.floors.length;
    else this.fillRoof(roofPrefab.bind(cell));
  }

  private drawRoof(): void {
    // Without a cell there is nothing to draw; setItem fills the roof when the list shows it
    // again.
    if (this.roof) this.fillRoof(this.roof);
  }

  private fillRoof({ kuoj, hint }: ReturnType<typeof roofPrefab.bind>): void {
    const floor = nextFloor();
    hint.active = callsForBuilding();
    // At the top there is no next floor, so [1, 0] fills in for the price beside the words 已封顶.
    // The button turns grey but still answers, with the tip in expand().
    setPrice(kuoj, floor?.Stone ?? [1, 0], '已封顶');
    setButtonColour(kuoj, floor ? 'jade' : 'grey');
    this.onButtonEvent(kuoj, this.expand);
  }

  private drawButton(): void {
    this.nodes.btn_lq.active = this.floors.length > 0;
    this.nodes.lqRed.active = this.floors.map(boxNow).some(isFull);
  }

  /** The floors work on while the page is in the background, where the engine's time stands still. */
  private produce(): void {
    // Makes up for all the time since the last tick: after 40 seconds in the background, one call
    // lets the floors work for 40. Should the game's time have gone back, the span counts as 0.
    produceFor(Math.max(0, G.time - this.producedUntil));
    this.producedUntil = G.time;
    // The roof and the ground have no czItem, hence the optional call.
    for (const cell of this.list.content.children) cell.getComponent(czItem)?.updataShow();
    this.drawButton();
  }

  private expand(): void {
    const floor = nextFloor();
    if (!floor) return vv.configMgr.addTips('已达到最高层');
    UIManager.showPrefab(g_prefabPath.TCkuoj, undefined, {
      floor,
      okcall: this.whileOpen(() => this.dropFloor()),
    });
  }

  /** The new floor comes down on the roof, and then takes its place in the list. */
  private dropFloor(): void {
    const roof = this.list.cellAt(0);
    lesson.leave.offer(markOver(this.nodes.btn_back, 'fanhui'));
    // Scheduled ahead of the check for the roof, so the list is renewed even when no roof is there
    // to play the animation on.
    this.scheduleOnce(this.initChuz, DROP);
    if (!roof) return;
    X.skeleton.show({
      json: 'skeleton_data/kuojian',
      addTo: roof,
      y: -ROOF_HEIGHT / 2,
      onload(player) {
        player.node.scale = 2.5;
        player.runAni(0, 'a2');
      },
    });
  }
}
