/** What client and server agree on about the camp gates and their pass. */
import { itemType } from './items.ts';

export const LAST_GATE_LEVEL = 300;
/** The item type of the points that fill the pass. */
export const PRESTIGE = 2004;
export const GATE_PASS_GOODS = 22;

/** The gates by their `type` from 1, which is also the nation that a gate favours. */
export const gateNames = ['青龙关', '白虎关', '朱雀关', '玄武关'] as const;

/** The forging stone that a gate pays. The stones' item types follow one another, as the gates do. */
export const stoneOfGate = (type: number) => itemType.qinLong + type - 1;
