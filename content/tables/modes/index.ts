/** Hands the tables of this group to the files in which they ship. */
import { fbTerrain } from '../battle/terrains.ts';
import { fbleve } from './caverns.ts';
import { dragonTreasure } from './dragon.ts';
import { floorLists, floorTables } from './floors.ts';
import { campBattle } from './gates.ts';
import { BOSSreward } from './invasion.ts';
import { roads } from './road.ts';

export const modeTables = { ...floorTables, dragonTreasure };

export const modeLists = { ...floorLists, campBattle };

export const modeDocuments = { ...roads, BOSSreward, equipLeve: { fbleve, fbTerrain } };
