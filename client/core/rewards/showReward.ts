import { perRun, timers } from '#engine';
import { gotAward } from '../awards/credit.ts';
import type { AwardEntry } from '../awards/entry.ts';
import { controllers } from '../controllers.ts';
import { g_prefabPath } from '../resPath.ts';
import { openWindows } from '../screens/openWindows.ts';
import { UIManager } from '../screens/UIManager.ts';
import type { RewardShow } from '../services.ts';

export interface Reward extends RewardShow {
  /** Multiplies what is shown and credited. */
  multiplier?: number;
  /** Offers the reward once more for a video. */
  double?: boolean;
  /** The battle goes on: runs when the player closes the popup, or when it closes by itself. */
  gameOver?: () => void;
}

export function credit(entries: readonly AwardEntry[], multiplier = 1): void {
  gotAward(entries, multiplier);
  controllers.g_gameContol?._zgHero?.resetHP();
}

class RewardQueue {
  private readonly waiting: Reward[] = [];

  add(reward: Reward): void {
    this.waiting.push(reward);
    this.showNext();
  }

  private showNext(): void {
    const reward = openWindows.popups.has(g_prefabPath.getAward) ? undefined : this.waiting.shift();
    if (!reward) return;
    UIManager.showPrefab(g_prefabPath.getAward, (popup) => {
      // A step later, so that the next one outlives the `hideAll` or the change of scene that closed this one.
      popup.closeCallback = () => timers.scheduleOnce(this, this.showNext);
    }, reward);
  }
}

const queue = perRun(() => new RewardQueue());

/** Credits a reward at once, and shows it as soon as the rewards before it have been seen. */
export function showReward(reward: Reward): void {
  if (!reward.credited) credit(reward.entries, reward.multiplier);
  if (reward.entries.length) return queue.add(reward);
  reward.gameOver?.();
  reward.onClose?.();
}
