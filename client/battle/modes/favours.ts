/** The war and the camp gates make the generals of some nations stronger. */
import { GameMode, modeFeatures } from '#core/battleModes';
import { addBonusSource } from '#shared/generals/statBonuses';
import { vv } from '#core/vv';
import type { BonusStat } from '#rules/generals/bonus';

const FAVOUR = 10;
/** 群雄 fight for every camp. */
const FREE_LANCES = 4;

/** What a gate gives its nation beside attack. */
const gateGifts: Record<number, BonusStat> = {
  1: 'critNum',
  2: 'critdmg',
  3: 'CDreductionpro',
  4: 'attackSpeed',
};

export const favoursNations = (mode: number) => mode === GameMode.war || mode === GameMode.campGate;

addBonusSource((bonus, { nation }) => {
  const { war, campGate } = modeFeatures;
  const mode = vv.gameMgr.gameModel;
  if (mode === GameMode.war && war && (nation === FREE_LANCES || nation === war.nation()))
    bonus.attackNum += war.attack() + FAVOUR;
  if (mode === GameMode.campGate && nation === campGate?.current().type) {
    bonus.attackNum += FAVOUR;
    bonus[gateGifts[nation]] += FAVOUR;
  }
});
