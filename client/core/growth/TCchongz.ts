import { setRefund } from '#kit';
import type { AwardPair } from '#rules/items';
import { BaseUI } from '../screens/BaseUI.ts';
import { type ByPath, registerPopups } from '../screens/popups.ts';
import { resetPrefab } from './TCchongz.prefab.tsx';

declare module '../screens/popups.ts' {
  interface Popups extends ByPath<TCchongz> {}
}

/** What a feature brings to a reset: the thing, the preview of its refund, and its requests. */
export interface ResetOffer {
  question: string;
  name: string;
  /** The path of the frame around the thing's picture. */
  frame: string;
  /** The path of the thing's picture. */
  icon: string;
  /** What is known of the thing, such as its level and rank, in one line each. */
  facts: string[];
  /** What the reset gives back, from the function of `rules/` by which the server pays; `partRefund` cuts to 80 %. */
  refund: AwardPair[];
  /** Sends the request, and calls `done` to close the popup. After a refusal it stays open. */
  reset(done: () => void): void;
  /** Offers to go on without a reset. */
  keep?(done: () => void): void;
}

/** Asks before a reset, and shows what it gives back. */
class TCchongz extends BaseUI<ResetOffer> {
  readonly prefab = resetPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { nodes, data: offer } = this;
    const close = () => this.hide();
    const reset = () => {
      // A reset whose reply is lost may have been done, and must not be offered again.
      this.once('loggedIn', close);
      offer.reset(close);
    };
    nodes.frame.setSpriteFrame(offer.frame);
    nodes.picture.setSpriteFrame(offer.icon);
    nodes.name.setString(offer.name);
    nodes.facts.setString(offer.facts.join('\n'));
    nodes.question.setString(offer.question);
    setRefund(nodes.refund, offer.refund);
    nodes.generalPanel.active = offer.keep !== undefined;
    nodes.itemPanel.active = offer.keep === undefined;
    this.onButtons({ btn_true: reset, btn_reset: reset, btn_cancel: () => offer.keep?.(close) });
  }
}

registerPopups(TCchongz);

export const showReset = (offer: ResetOffer): void => TCchongz.show(offer);
