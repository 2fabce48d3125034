import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { claim } from '#net/claims';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import { g_platformConfig } from '#platform/glue';
import { mostReviewPrompts } from '#rules/perks';
import { UI_Review } from './UI_Review.tsx';

declare module '#core/PDA' {
  interface Features {
    Review: Review;
  }
}

const FIRST_DAY = 3;
const BATTLES_BEFORE_ASKING = 3;

/** WeChat's perks for the game club and the favourites, and its invitation to rate the game. */
class Review {
  /** Whether the gift for joining the game club is taken. */
  miniGameGift = false;
  /** Whether the reward for saving the game in the host's list is taken. */
  collected = false;
  /** The review's state. Until the server has sent it, the player is not asked for a review. */
  private state = { askTimes: 0, commented: false, askToday: true };
  private resultsClosed = 0;

  getWxReview(): void {
    G.event.hold('battleResultClosed', this.countResult, this);
    refresh('ReviewState', {}, ({ miniGameGift, collected, miniGameComment }) => {
      Object.assign(this, { miniGameGift, collected });
      G.event.emit('perks_change');
      this.state = miniGameComment;
      this.resultsClosed = 0;
    });
  }

  private countResult(): void {
    const { askTimes, commented, askToday } = this.state;
    if (session.platformName !== 'wx' || X.getCreateDay() < FIRST_DAY) return;
    if (askTimes >= mostReviewPrompts || commented || askToday) return;
    if (++this.resultsClosed !== BATTLES_BEFORE_ASKING) return;
    refresh('ReviewAsked', {}, (reply) => {
      this.state = { askTimes: reply.askTimes, commented, askToday: true };
      UI_Review.show(() => g_platformConfig.wxReview(() => this.getReviewAward()));
    });
  }

  private getReviewAward(): void {
    claim('ReviewAward', {}, () => this.state.commented, ({ award }) => {
      this.state.commented = true;
      Tool.showAward(award);
    });
  }
}

export const review = defineFeature('Review', () => new Review());
// Each login tells whether the player was asked today. A day that begins between two logins asks nothing more.
clientOnly(review, 'resultsClosed', 'state.askToday');

onLogin(() => review.getWxReview());

G_onMessage.on('CollectAward', () => {
  review.collected = true;
  G.event.emit('perks_change');
});
