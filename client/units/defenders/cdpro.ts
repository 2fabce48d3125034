/** The big skill's cooldown, and the ring that shows it. */
import type { SkillRow } from '#content/tables/generals/skillTypes';
import { Component, tween } from '#engine';
import type { Genneral } from './genneral.ts';

const SHOWCASE_SECONDS = 5;

export class CdPro extends Component {
  private state: 'unused' | 'cooling' | 'ready' = 'unused';
  private _maxTime = 0;
  private _curTime = 0;

  constructor(private readonly general: Genneral) {
    super();
  }

  get isReady(): boolean {
    return this.state === 'ready';
  }

  get isCooling(): boolean {
    return this.state === 'cooling';
  }

  /** The first cooldown, which begins when the general first sees an enemy. Later calls do nothing. */
  setJSSkillCD(skill: SkillRow): void {
    if (this.state === 'unused') this.setSkillCD(skill, this.general.rules.headStart?.(this.general));
  }

  setSkillCD({ CD }: SkillRow, headStart = 0): void {
    const { buffs, nodes, _isskillShow } = this.general;
    const seconds = Math.max(0, CD - CD * buffs._zyBuffData.skillcd / 100 - headStart);
    this._maxTime = this._curTime = _isskillShow ? SHOWCASE_SECONDS : seconds;
    this.state = 'cooling';
    nodes.pro.setProgress(0);
    nodes.wushuang.active = false;
    this.schedule(this.tick, 1);
  }

  /** Cuts the running cooldown; the ring follows at its next tick. */
  setSybCd(seconds: number): void {
    if (this._curTime > 0) this._curTime -= seconds;
  }

  private tick(): void {
    const { field, nodes } = this.general;
    if (field._isGamePause) return;
    this._curTime -= field.speedRate >= 2 ? 2 : 1;
    if (this._curTime > 0) nodes.pro.setProgress(1 - this._curTime / this._maxTime);
    else this.showOK();
  }

  private showOK(): void {
    const { pro, wushuang } = this.general.nodes;
    this.state = 'ready';
    this.unschedule(this.tick);
    pro.setProgress(1);
    wushuang.active = true;
    tween(wushuang).set({ scale: 1.8 }).to(0.25, { scale: 1 }, 'backOut').start();
  }
}
