import type { LevelData, Wave } from '#content/tables/battle/types';
import { G } from '#core/G';
import { assets, STEP } from '#engine';
import { rolePath } from '#rules/roles';

export interface Spawn {
  enemy: number;
  level: number;
  lane: number;
  /** The step of the waves' clock at which the enemy comes. */
  due: number;
}

export interface WaveListener {
  spawn(spawn: Spawn): void;
  bossComing(): void;
  /** The last enemy of the last wave has come. */
  spent(): void;
}

/** The idle battle's pair of chicks, and the seconds between two pairs. */
const idlePair = [[1, 0, 0, 0], [1, 0, 0.2, 1]];
const IDLE_SECONDS = 3;

const entriesOf = (wave: Wave) => wave.map((entry) => 'value' in entry ? entry.value : entry);
const isBoss = (enemy: number) => enemy >= 100 && enemy < 600;

function wavesOf(level: LevelData): (readonly number[])[][] {
  const waves = [];
  for (let wave = level.lvArr1; wave; wave = level[`lvArr${waves.length + 1}`]) waves.push(entriesOf(wave));
  return waves;
}

export const enemiesOf = (level: LevelData) =>
  new Set(wavesOf(level).flat().flatMap((entry) => entry.slice(0, 1)));

/** Fetches figures and their pixels, so that nobody walks in unseen. */
export function prefetchEnemies(enemies: Iterable<number>): void {
  for (const enemy of enemies) {
    const row = G.gc.monster[enemy];
    const path = row && rolePath(row.skin);
    if (path) assets.load('puppet', 'roleBundle', path, (figure) => assets.prefetchPuppet(figure));
  }
}

/**
 * The enemies still to come. The clock counts the steps in which the battle runs: a pause holds it, the battle speed
 * doesn't hurry it. A wave begins when the last enemy of the one before has come.
 */
export class Waves {
  /** The number of the wave that is coming, from 1 on. */
  _waveNum = 0;
  /** How many enemies the level has, and how many of them have come. */
  total = 0;
  spawned = 0;
  private waves: (readonly number[])[][] = [];
  private pending: Spawn[] = [];
  private fixedLevel = 0;
  private idling = false;
  private clock = 0;

  constructor(private readonly listener: WaveListener) {}

  get isSpent(): boolean {
    return this.pending.length === 0;
  }

  start(level: LevelData): void {
    this.stop();
    this.waves = wavesOf(level);
    this.total = this.waves.flat().filter((entry) => entry.length > 0).length;
    this.fixedLevel = level.lv ?? 0;
    prefetchEnemies(enemiesOf(level));
    this.showWaveMonster();
  }

  startIdle(): void {
    this.stop();
    this.idling = true;
    prefetchEnemies([idlePair[0][0]]);
  }

  stop(): void {
    this.waves = [];
    this.pending = [];
    this.idling = false;
    this._waveNum = this.spawned = 0;
    this.clock = this.fixedLevel = 0;
  }

  step(): void {
    this.clock++;
    if (this.idling) this.openGjModel();
    while (this.pending.length > 0 && this.pending[0].due <= this.clock) {
      const [spawn] = this.pending.splice(0, 1);
      if (this.isSpent) this.showWaveMonster();
      this.spawned++;
      this.listener.spawn(spawn);
      if (this.isSpent && !this.idling) this.listener.spent();
    }
  }

  /** Calls the idle battle's pair of chicks when it is due. */
  private openGjModel(): void {
    if (this.clock % Math.round(IDLE_SECONDS / STEP) === 0) this.enqueue(idlePair);
  }

  /** Begins the next wave. An empty entry in it calls the one after that at once. */
  private showWaveMonster(): void {
    const wave = this.waves[this._waveNum];
    if (!wave) return;
    this._waveNum++;
    const entries = wave.filter((entry) => entry.length > 0);
    this.enqueue(entries);
    if (entries.some(([enemy]) => isBoss(enemy))) this.listener.bossComing();
    if (entries.length < Math.max(1, wave.length)) this.showWaveMonster();
  }

  private enqueue(entries: readonly (readonly number[])[]): void {
    for (const entry of entries) {
      const [delay, lane] = entry.slice(-2);
      const due = this.clock + Math.round(delay / STEP);
      this.pending.push({
        enemy: entry[0],
        level: this.fixedLevel || entry[1],
        lane: lane === 1 ? 1 : 0,
        due,
      });
    }
    this.pending.sort((one, other) => one.due - other.due);
  }
}
