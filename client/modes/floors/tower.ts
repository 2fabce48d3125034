/** What the server's replies do to the floors in the store, and what is asked about them. */
import type { FloorRow } from '#content/tables/modes/floors';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { type Box, boxOf, type YieldBonuses } from '#rules/floors';
import { featureServices } from '#shared/featureServices';

declare module '#core/events' {
  interface GameEvents {
    /** A floor was built. */
    loucID_change: void;
    /** The order, a level or the stored times of the floors changed, other than by the passing of time. */
    floors_change: void;
  }
}

const topFloor = (): number => Object.keys(G.gc.operationA).length;

/** The floors that stand, the lowest first. */
export const builtFloors = (): FloorRow[] =>
  g_DataMgr.chuZData.czList.flatMap((id) => G.gc.operationA[id] ?? []);

/** The floor that can be built next. */
export const nextFloor = (): FloorRow | undefined =>
  g_DataMgr.chuZData.czList.length < topFloor() ? G.gc.operationA[g_DataMgr.chuZData.loucID] : undefined;

/** The name of a floor by the place that it has now, such as "第三层". */
export const placeOf = ({ id }: FloorRow): string =>
  `第${X.numToChinese(g_DataMgr.chuZData.czList.indexOf(id) + 1)}层`;

export function levelsOf({ id }: FloorRow) {
  const level = g_DataMgr.chuZData.czLvData[id] ?? 1;
  const { chuzLvLimit } = vv.gameMgr;
  return { level: chuzLvLimit[Math.min(level, chuzLvLimit.length) - 1], next: chuzLvLimit.at(level) };
}

export const boxNow = (floor: FloorRow): Box =>
  boxOf(builtFloors(), floor, levelsOf(floor).level, g_DataMgr.chuZData.czTimeData[floor.id] ?? 0);

export const isFull = ({ stored, capacity }: Box): boolean => stored >= capacity;

export function bonuses(): YieldBonuses {
  const { vipLv } = g_DataMgr.buyData;
  return {
    production: featureServices.productionBonus?.percent() ?? 0,
    vip: vv.gameMgr.vipLv[vipLv - 1]?.privilege[0] ?? 0,
  };
}

export function canUpgrade(floor: FloorRow): boolean {
  const { level, next } = levelsOf(floor);
  return next !== undefined && Tool.isEnough(level.lumber);
}

/** Whether the red dot calls for the next floor. The last one can be built, but no dot calls for it. */
export function callsForBuilding(): boolean {
  const floor = nextFloor();
  return floor !== undefined && floor.id < topFloor() && Tool.isEnough(floor.Stone);
}

export const hasFullBox = (): boolean => builtFloors().map(boxNow).some(isFull);

export const checkJubaoTowerRed = (): boolean => callsForBuilding() || hasFullBox();

/** Lets all floors produce for some seconds. */
export function produceFor(seconds: number): void {
  const { czList, czTimeData } = g_DataMgr.chuZData;
  for (const id of czList) czTimeData[id] = (czTimeData[id] ?? 0) + seconds;
}

function setFloor(id: number, level: number, seconds: number, count: number): void {
  const { czLvData, czTimeData, awardNum } = g_DataMgr.chuZData;
  czLvData[id] = level;
  czTimeData[id] = seconds;
  awardNum[id] = count;
}

function setOrder(ids: number[]): void {
  g_DataMgr.chuZData.czList = ids;
  G.event.emit('floors_change');
}

function emptyBoxes(ids: number[]): void {
  featureServices.productionBonus?.collected();
  for (const id of ids) g_DataMgr.chuZData.czTimeData[id] = 0;
  G.event.emit('floors_change');
}

G_onMessage.on('GetAllTowerTime', (reply) => {
  const floors = reply.AllLayerData.toSorted((one, other) => one.seat - other.seat);
  featureServices.productionBonus?.init(reply);
  for (const { id, lv, time, awardNum } of floors) setFloor(id, lv, time, awardNum);
  setOrder(floors.map(({ id }) => id));
});

book('UnlockNewTower', ({ id }) => ({ cost: [G.gc.operationA[id].Stone] }));
G_onMessage.on('UnlockNewTower', ({ id }) => {
  const { chuZData } = g_DataMgr;
  setFloor(id, 1, 0, 0);
  chuZData.czList.push(id);
  chuZData.loucID = Math.min(id + 1, topFloor());
  G.event.emit('loucID_change');
});

book('UpTower', ({ mcCoin }) => ({ cost: { mcCoin } }));
G_onMessage.on('UpTower', ({ id, level }) => {
  g_DataMgr.chuZData.czLvData[id] = level;
  G.event.emit('floors_change');
});

G_onMessage.on('MoveTower', ({ czList }) => setOrder(czList));
G_onMessage.on('TowerGetAward', ({ id }) => emptyBoxes([id]));
G_onMessage.on('TowerGetAllAward', () => emptyBoxes(g_DataMgr.chuZData.czList));
