/*
 * Draws the manor as a picture with six buildings and leads from each to the feature behind it. A
 * fixed table says where a building stands and which stage opens it; the shared map of places,
 * filled by other features, supplies its red dot, its events and the way in. A building is thus
 * open only if its stage is passed and a place is registered under its name. The same two tests
 * decide what the main screen's manor button shows.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { isCalling } from '#core/redDots';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab, guarded, type Node } from '#engine';
import { Art, Line, NamePlate, popIn, RedDot, Ribbon, Row, ScenePage, setQuiet } from '#kit';
import { unlocks } from '#rules/unlocks';
import { type ManorPlace, type ManorPlaceName, manorPlaces } from '#shared/manor/index';

interface Building {
  name: ManorPlaceName | 'btn_tiejiang' | 'btn_biaoju' | 'btn_daochang';
  title: string;
  /** The stage that opens the place. One without it is closed to all. */
  gkNum?: number;
  x: number;
  y: number;
}

const buildings: readonly Building[] = [
  { name: 'btn_studfarm', title: '马场', gkNum: unlocks.studfarm.gkNum, x: -186, y: 410 },
  { name: 'btn_yiji', title: '遗迹', gkNum: unlocks.relic.gkNum, x: 190, y: 280 },
  { name: 'btn_tiejiang', title: '铁匠铺', x: -190, y: 10 },
  { name: 'btn_yutang', title: '鱼塘', gkNum: unlocks.fishpond.gkNum, x: 190, y: -100 },
  { name: 'btn_biaoju', title: '镖局', x: -190, y: -390 },
  { name: 'btn_daochang', title: '道场', x: 190, y: -500 },
];

const lesson = guideSteps({ btn_studfarm: 312.1, btn_yiji: 323 });

/**
 * Typed with plain string keys, so that a building without a place can be looked up too and yields
 * undefined.
 */
const places: ReadonlyMap<string, ManorPlace> = manorPlaces;
/**
 * A missing stage counts as 0, so the smithy isn't locked in this sense. It stays shut because no
 * place has its name.
 */
const isLocked = ({ gkNum = 0 }: Building) => g_DataMgr.pinfo.gkNum < gkNum;
const isRed = (building: Building) => !isLocked(building) && (places.get(building.name)?.red() ?? false);

/**
 * A building without a place is asked about as an empty object instead of undefined.
 */
const isWaiting = (building: Building) => !isLocked(building) && isCalling(places.get(building.name) ?? {});

export const hasManorRed = (): boolean => buildings.some(isRed);
export const doesManorWait = (): boolean => buildings.some(isWaiting);
/**
 * Gathered anew on each call, so places that were registered after this module loaded are
 * included.
 */
export const manorEvents = () => [...places.values()].flatMap(({ events }) => events);

const Site = ({ name, title, x, y }: Building) => (
  <node name={name} x={x} y={y} width={330} height={330} button={0.95}>
    <sprite name="picture" frame={`manor/${name.slice('btn_'.length)}`} y={20} />
    <Ribbon name="open" y={-140} scale={0.82}>
      {title}
    </Ribbon>
    <RedDot name="red" stretch={{ right: 72, bottom: 26 }} />
    <Row name="frame_unlock" y={-140} gap="hair">
      <Art of="lock" size={44} />
      <NamePlate />
    </Row>
    <Line name="shutTitle" size="headline" tone="cream" align="center" y={-98}>{title}</Line>
  </node>
);

/**
 * Names every building's node as well, since the screen finds each site under the building's name.
 */
const prefab = definePrefab(
  'prefab/ui/hallUI/manor',
  ['btn_back', ...buildings.map(({ name }) => name)],
  () => <ScenePage title="庄园" scene={<sprite frame="image/manor/grounds">{buildings.map(Site)}</sprite>} />,
);

/** The way to the ranch, the relic dig and the fish pond. */
export class UI_manor extends UIController {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    buildings.forEach((building, index) => {
      const site = this.nodes[building.name];
      // The pictures spring up 0.04 seconds apart, the sixth after 0.2.
      popIn(site.nameMap().picture, index * 0.04);
      // A place's fault mustn't close the ways to the others.
      const drawSite = () => guarded(() => draw(site, building));
      // The stage change is followed even for a building without a place, because the lock depends
      // on the stage alone.
      this.follow(['gkNum_change', ...places.get(building.name)?.events ?? []], drawSite);
      this.onButtonEvent(site, () => this.enter(building));
    });
    lesson.btn_studfarm.offer(this.nodes.btn_studfarm);
    lesson.btn_yiji.offer(this.nodes.btn_yiji);
  }

  /**
   * The lock is tested first, so a place that is registered but locked names its stage. What the
   * place wants to show goes through whileOpen, which drops it if the manor has been left by then.
   */
  private enter(building: Building): void {
    const place = places.get(building.name);
    if (isLocked(building)) vv.configMgr.addTips(`通过${building.gkNum}关开启`);
    else if (place) place.open((show) => this.whileOpen(show));
    else vv.configMgr.addTips('功能暂未开放');
  }
}

function draw(site: Node, building: Building): void {
  const { picture, open, shutTitle, frame_unlock, red } = site.nameMap();
  open.active = places.has(building.name) && !isLocked(building);
  frame_unlock.active = shutTitle.active = !open.active;
  // The second child is the name plate, after the lock picture. It has no name of its own, so the
  // order within the row matters.
  frame_unlock.children[1].setString(isLocked(building) ? `通关 ${building.gkNum}关解锁` : '暂未开放');
  picture.color = open.active ? '#ffffff' : '#cfc6c8';
  red.active = isRed(building);
  setQuiet(red, !isWaiting(building));
}
