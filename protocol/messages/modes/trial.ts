/** The trial tower (`sl`). */
import { bool, int, list, message, optional, ours, text, type Value } from '../../schema.ts';
import { wavesOf } from '../../waves.ts';
import { SpawnEntry } from '../battle/stages.ts';
import { ArrayList, CommonAward } from '../common.ts';

/** A floor of the trial tower; `timi` is its time limit in seconds. */
export const SlConfigData = message({
  id: int,
  name: text,
  timi: int,
  reward: list(ArrayList),
  roadhp: optional(int),
  lv: optional(int),
  ...wavesOf(SpawnEntry),
});
/**
 * Shares its name with the schema, as types and values have separate namespaces in TypeScript. It
 * is derived, so a field changed above changes here too.
 */
export type SlConfigData = Value<typeof SlConfigData>;

export const ApplyGetTrialData = message({});
/**
 * `slConfig` is a list here but a single floor in `ReplyTryTrial`, so code reading that name must
 * know which reply it holds. The floor is `slID` here and `slId` in the other messages, and the
 * two spellings are different properties.
 */
export const ReplyGetTrialData = message({
  slID: int,
  slFreeCount: int,
  slCoin: int,
  slBoxType: bool,
  slConfig: list(SlConfigData),
});

export const ApplyTryTrial = message({ slId: int });
export const ReplyTryTrial = message({ slFreeCount: int, slCoin: int, slConfig: SlConfigData });

export const ApplyTrialResult = message({ again: bool, slId: int, killNum: int, maxHarm: int, check: text });
export const ReplyTrialResult = message({
  slId: int,
  slBoxType: bool,
  award: CommonAward,
  repeat: ours(bool),
});

export const ApplyBuySlCoin = message({ num: int });
export const ReplyBuySlCoin = message({ num: int, yxCoin: int });

export const ApplyOpenSlBox = message({});
export const ReplyOpenSlBox = message({});
