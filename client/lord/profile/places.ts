/** The tabs and doors that other features bring to the lord's window: their order, words and gates. */
import { g_DataMgr } from '#core/g_DataMgr';
import { isCalling, isRed } from '#core/redDots';
import { type LordDoorName, type LordPlace, type LordTabName, lordWindow } from '#shared/lord/lordWindow';
import { unlocks } from '#rules/unlocks';
import { vv } from '#core/vv';

/**
 * The words on the button, and the lowest `gkNum` at which the place opens; 0 sets no gate.
 */
type Rule = [label: string, gkNum: number];

/**
 * The order of the keys is the order on the screen, because `filled` sorts by it. A new tab goes
 * where it should stand.
 */
const tabRules: Record<LordTabName, Rule> = {
  btn_pf: ['皮肤', 0],
  btn_god: ['神兵', unlocks.weapons.gkNum],
  btn_assist: ['助阵', unlocks.assists.gkNum],
  btn_zuoqi: ['坐骑', unlocks.studfarm.gkNum],
};

const doorRules: Record<LordDoorName, Rule> = {
  btn_chenhao: ['称号', 0],
  btn_wxTray: ['五行', unlocks.elements.gkNum],
  btn_cb: ['神翼', unlocks.wings.gkNum],
};

class Place<Name extends string, Feature extends LordPlace> {
  readonly label: string;
  private readonly gkNum: number;

  constructor(readonly name: Name, readonly feature: Feature, rule: Rule) {
    [this.label, this.gkNum] = rule;
  }

  /**
   * The gate is inclusive: a rule of 200 is shut at 199 and open at 200. It is read anew each
   * time, so progress counts at once.
   */
  get isOpen(): boolean {
    return g_DataMgr.pinfo.gkNum >= this.gkNum;
  }

  /**
   * A closed place shows no dot, and its feature isn't even asked.
   */
  get isRed(): boolean {
    return this.isOpen && isRed(this.feature);
  }

  get isWaiting(): boolean {
    return this.isOpen && isCalling(this.feature);
  }

  /** Enters the place, or says which stage opens it. */
  enter(go: () => void): void {
    if (this.isOpen) go();
    else vv.configMgr.addTips(`通过${this.gkNum}关开启`);
  }
}

/**
 * Starts from the registered features, so a rule whose feature is absent gives no place. The order
 * of registration doesn't matter.
 */
function filled<Name extends string, Feature extends LordPlace>(
  rules: Record<Name, Rule>,
  features: Map<Name, Feature>,
) {
  const order = Object.keys(rules);
  return Array.from(features, ([name, feature]) => new Place(name, feature, rules[name]))
    .sort((a, b) => order.indexOf(a.name) - order.indexOf(b.name));
}

/**
 * Built anew on each call, so features registered in the meantime are included.
 */
export const tabPlaces = () => filled(tabRules, lordWindow.tabs);
export const doorPlaces = () => filled(doorRules, lordWindow.doors);
