import { perRun, timers } from '#engine';
import { g_prefabPath } from '../resPath.ts';
import { openWindows } from '../screens/openWindows.ts';
import { UIManager } from '../screens/UIManager.ts';
import type { RewardShow } from '../services.ts';

export interface Reward extends RewardShow {
  /** The factor by which the shown counts are multiplied. */
  multiplier?: number;
  /** Offers the reward once more for a video. This runs after the video, and asks the server for it. */
  double?: () => void;
  /** Lets the battle go on. It runs when the player closes the popup, or when it closes by itself. */
  gameOver?: () => void;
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
      // The next reward comes a step later, so that it outlives the `hideAll` or the change of scene that closed this
      // one.
      popup.closeCallback = () => timers.scheduleOnce(this, this.showNext);
    }, reward);
  }
}

const queue = perRun(() => new RewardQueue());

/** Shows a reward as soon as the rewards before it have been seen. */
export function showReward(reward: Reward): void {
  if (reward.entries.length) return queue.add(reward);
  reward.gameOver?.();
  reward.onClose?.();
}
