import { services } from '../services.ts';
import { session } from '../session.ts';

interface VideoPurpose {
  label: string;
  /** The name under which the host hears of the video. */
  record: string;
  /** Whether the server is told that the video doubled a reward. */
  double: boolean;
}

/** Calls `done` when a rewarded video was watched to its end; at once where no host shows videos. */
export function watchVideo({ label, record, double }: VideoPurpose, done: () => void): void {
  if (!session.G_isMobile) return done();
  services.createVideo?.(label, ({ completed }) => {
    if (completed) services.countVideo?.(double);
    services.gameVideo?.(record, completed ? 1 : 2);
    if (completed) done();
  });
}

export const lookVideoAd = (label: string, done: () => void): void =>
  watchVideo({ label, record: 'heisFreshVideo', double: false }, done);
