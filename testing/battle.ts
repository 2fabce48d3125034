/** A battle in one line, without a server: `battle({ stage: 12, seats: { 4: 1 }, seed: 7 }).run(60)`. */
import '#client/battle/index';
import { game } from '#client/battle/game';
import type { Enemy, General } from '#client/units/unit';
import type { LevelData } from '#content/tables/battle/types';
import { generalNpc } from '#content/tables/generals/cast';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { selfOpeningOffers } from '#core/mainEntries';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { chance, stage, STEP } from '#engine';
import { defaultSkinOf } from '#rules/items';
import { stageConfig } from '#server/battle/stages/index';
import { startCore } from './core.ts';
import type { Player } from './Player.ts';

export interface Fighter {
  id: number;
  /** The level as players see it, from 1. */
  level?: number;
  rank?: number;
  /** The level of all four pieces of equipment. */
  equipment?: number;
}

export interface BattleOptions {
  /** The main stage; 0 leaves the idle battle running. */
  stage?: number;
  /** Generals by seat, counted row by row: 0 1 2 at the top, 4 in the middle, 6 7 8 at the foot. */
  seats?: Record<number, number | Fighter>;
  /** The level and rank of the generals that are given by their id alone. */
  level?: number;
  rank?: number;
  /** The wave that comes in place of the stage's own: entries of enemy, level, delay and lane. */
  wave?: LevelData['lvArr1'];
  terrain?: number;
  speed?: number;
  seed?: number;
  /** Changes to the lord's record. */
  lord?: Partial<typeof g_DataMgr.zhugData>;
}

/** The controller of the running scene "Game". */
export function controller(): game {
  const { g_gameContol } = controllers;
  if (!(g_gameContol instanceof game)) throw new Error('The scene "Game" is not running.');
  return g_gameContol;
}

export class Battle {
  readonly field = controller();
  /** Seconds that `run` and `until` have played. */
  seconds = 0;

  constructor(readonly player: Player) {}

  get enemies(): Enemy[] {
    return this.field._monsterArr;
  }

  get outcome(): 'won' | 'lost' | undefined {
    const { outcome } = this.field;
    return outcome && (outcome.win ? 'won' : 'lost');
  }

  general(id: number): General {
    const general = this.field.seats.find(id);
    if (!general) throw new Error(`The general ${id} is not seated.`);
    return general;
  }

  /** Puts an enemy on a lane at once. */
  spawn(id: number, level = 1, lane = 0): Enemy {
    const enemy = this.field.make.enemy(this.field, id, level, this.field.grid.lanes[lane], lane);
    if (!enemy) throw new Error(`The enemy ${id} cannot come.`);
    this.enemies.push(enemy);
    return enemy;
  }

  /** Plays so many seconds, or until the battle is decided. */
  run(seconds: number): this {
    return this.until(() => false, seconds);
  }

  /** Plays until something holds, the battle is decided or the seconds are over. */
  until(holds: () => unknown, seconds = 60): this {
    for (let left = Math.round(seconds / STEP); left > 0 && !this.field.outcome && !holds(); left--) {
      this.player.step();
      this.seconds += STEP;
    }
    return this;
  }
}

function recordOf({ id, level = 1, rank = 0, equipment = 0 }: Fighter) {
  const skin = defaultSkinOf(id);
  return {
    wjId: id,
    getType: 1,
    szState: 1,
    pzLevel: generalNpc.find((row) => row.id === id)?.quality,
    level: level - 1,
    jjLevel: rank,
    equipList: [equipment, equipment, equipment, equipment],
    skinList: [skin],
    curSkinId: skin,
  };
}

/** Starts another battle in the same client, which is much quicker than a new one. Cooldowns and buffs start anew. */
export function nextBattle(player: Player, options: BattleOptions = {}): Battle {
  const { stage: number = 1, seats = {}, level, rank, wave, terrain, speed = 1, seed = 1 } = options;
  const team = Object.entries(seats).map(([seat, who]) => ({
    fighter: typeof who === 'number' ? { id: who, level, rank } : who,
    posx: 3 + 2 * Math.floor(Number(seat) / 3),
    posy: 1 + 2 * (Number(seat) % 3),
  }));
  for (const { fighter } of team) g_DataMgr.saveGeneralData(recordOf(fighter));
  g_DataMgr.pinfo.curSZArr = team.map(({ fighter: { id }, posx, posy }) => ({ id, posx, posy }));
  g_DataMgr.pinfo.gkNum = Math.max(0, number - 1);
  Object.assign(g_DataMgr.zhugData, options.lord);
  const [own] = X.getLeveData({ gkConfig: stageConfig(Math.max(1, number)) });
  vv.gameMgr.levelList = [{
    ...own,
    lvArr1: wave ?? own.lvArr1,
    maptype: terrain ?? (wave ? 1 : own.maptype),
  }];

  stage.loadScene('Game');
  player.step(2);
  chance.seed(seed);
  const started = new Battle(player);
  started.field.setSpeed(speed);
  if (number > 0) started.field.startGame();
  return started;
}

export function battle(options?: BattleOptions): Battle {
  const player = startCore({ gkNum: 1, guideNum: 405 });
  // Where the shop's features are loaded too, their offers would cover the field.
  selfOpeningOffers.allowed = false;
  return nextBattle(player, options);
}
