import { services } from '../services.ts';
import { session } from '../session.ts';

/** Calls `done` when a rewarded video was watched to its end; at once where no host shows videos. */
export function lookVideoAd(label: string, done: () => void): void {
  if (!session.G_isMobile) return done();
  services.createVideo?.(label, ({ completed }) => {
    if (completed) services.request?.('VideoCommonData', { share: false, video: true, double: false });
    services.gameVideo?.('heisFreshVideo', completed ? 1 : 2);
    if (completed) done();
  });
}
