import { type UnlockKey, unlocks } from '#rules/unlocks';
import type { Account } from './account.ts';
import { refuse } from './refusal.ts';

/** Refuses a request to a feature whose stage the player has not cleared. */
export function checkUnlocked(account: Account, feature: UnlockKey): void {
  const { gkNum } = unlocks[feature];
  if (account.gkNum < gkNum) refuse(`通关${gkNum}关解锁`);
}
