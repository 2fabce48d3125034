/** Where the end screen leads. Each way closes it. */
import { GameMode, modeFeatures } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { type MainButtonName, mainEntries, selfOpeningOffers } from '#core/mainEntries';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { requestFight } from '#net/request';
import { triesLeft } from '#rules/bossChallenge';
import { LAST_GATE_LEVEL } from '#rules/gates';
import { askForFloor } from '#shared/expedition/index';
import type { RunningBattle } from '../../RunningBattle.ts';

const LORD_OPENS_AT_LEVEL = 5;

/** What is offered after the first, third and fifth defeat of a day. */
const consolations: Record<number, { button: MainButtonName; when(): boolean } | undefined> = {
  1: { button: 'btn_splb', when: () => g_DataMgr.pinfo.gkNum >= 13 && !!g_DataMgr.pinfo.offBuy },
  3: { button: 'btn_spcj', when: () => g_DataMgr.pinfo.gkNum >= 10 && g_DataMgr.signData.xycjNum > 0 },
  5: { button: 'btn_limitedTime', when: () => X.isUnlockModel('LimitedTime') },
};

/**
 * Holds the ways on for one ended battle. The battle object is used again for the next one, so
 * each way checks isCurrent before it starts anything.
 */
export class WaysOn {
  private readonly outcome: RunningBattle['outcome'];

  constructor(private readonly battle: RunningBattle, private readonly close: () => void) {
    this.outcome = battle.outcome;
  }

  /** Whether no other battle has been started since this one ended. */
  private get isCurrent(): boolean {
    // Compares by identity: once the battle holds another outcome, or its node is gone, a late tap
    // or answer may still close the screen but starts nothing.
    return this.battle.outcome === this.outcome && !this.battle.node.isDestroyed;
  }

  /** Leads to the next stage, or to the same battle again. */
  onward(): void {
    this.close();
    if (this.isCurrent) this.battle.setNextLevel();
  }

  toIdle(): void {
    this.close();
    if (this.isCurrent) this.battle.setNextLevel(0);
  }

  toFeature(button: MainButtonName): void {
    // Goes to the idle battle first, so the feature opens over that and not over the end screen.
    this.toIdle();
    if (button === 'btn_zg' && g_DataMgr.zhugData.level < LORD_OPENS_AT_LEVEL)
      vv.configMgr.addTips('未到开启等级');
    else mainEntries.get(button)?.open();
  }

  retreat(): void {
    // Read before toIdle, which changes the battle's mode.
    const wasStage = this.battle.mode === GameMode.stage;
    this.toIdle();
    if (!wasStage) return;
    this.battle._zgHero.setOverSpeek();
    // Raised before the lookup, so the first defeat finds entry 1. The second finds none and
    // offers nothing; the third offers btn_spcj if the player has reached stage 10 and xycjNum is
    // above zero.
    const defeats = ++g_DataMgr.signData.TCnum;
    g_DataMgr.saveTs(defeats);
    const offer = consolations[defeats];
    if (selfOpeningOffers.allowed && offer?.when()) mainEntries.get(offer.button)?.open();
  }

  private get bossId(): number {
    return this.battle._levelData?.id ?? 0;
  }

  get hasBossTry(): boolean {
    return triesLeft(g_DataMgr.signData.bossTZNum, this.bossId) > 0;
  }

  get hasTrialTry(): boolean {
    return g_DataMgr.starSaverData.slFreeCount > 0 || g_DataMgr.pinfo.slCoin > 0;
  }

  bossAgain(): void {
    const { bossId } = this;
    if (!this.hasBossTry)
      return vv.configMgr.addTips('挑战次数不足，提升VIP等级可增加次数');
    // Closes before the server answers, unlike nextFloor and nextGate. A granted request starts
    // the battle again, a refused one leads to the idle battle.
    this.close();
    requestFight('TryBoss', { bossId }, () => this.onward(), () => this.toIdle());
  }

  nextFloor(): void {
    if (!this.hasTrialTry) return vv.configMgr.addTips('屠魔令不足');
    // The screen stays until the floor is granted, and onward then closes it. The second function
    // lets the request find out whether this battle is still the current one.
    askForFloor(() => this.onward(), () => this.isCurrent);
  }

  nextGate(): void {
    const gate = modeFeatures.campGate;
    // Without the feature the fallback gives one more than the last gate, so the next line
    // returns, just as it does after the last gate itself.
    const level = (gate?.current().level ?? LAST_GATE_LEVEL) + 1;
    if (level > LAST_GATE_LEVEL) return;
    const start = () => {
      // The answer may come after the player has moved on; it must not replace the battle that
      // runs by then.
      if (!this.isCurrent) return;
      this.close();
      this.battle.data({ gameModel: GameMode.campGate, maptype: 1 }).startGameBy();
    };
    // After a refusal the end screen stays.
    this.outcome?.attempt((lost) =>
      gate?.campTowerTreasure?.(level, start, (why) => why === 'lost' && lost(why))
    );
  }
}
