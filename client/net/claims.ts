/** What the player has watched a video for, or paid with a skip, isn't lost with the connection. */
import { perRun, timers } from '#engine';
import type { Call, ReplyOf, RequestOf } from '#protocol/calls';
import type { Booked } from './books.ts';
import { connection, type Failure } from './connection.ts';
import { onLogin } from './login.ts';
import { request } from './request.ts';

/** How often a claim is made. Without a limit, a server that never answers it would have the client log in for ever. */
const MOST_TRIES = 5;

class LostClaims {
  private settlements: (() => void)[] = [];

  add(settle: () => void): void {
    this.settlements.push(settle);
  }

  loggedIn(isSamePlayer: boolean): void {
    if (!isSamePlayer) this.settlements = [];
    // A step later, all features have taken their records from the login, or have asked for them.
    if (this.settlements.length > 0) timers.scheduleOnce(this, this.awaitRecords);
  }

  awaitRecords(): void {
    connection.afterReplies(() => this.settlements.splice(0).forEach((settle) => settle()), 'lostClaims');
  }
}

const lost = perRun(() => new LostClaims());
onLogin((_login, _isReconnect, isSamePlayer) => lost.loggedIn(isSamePlayer));

/**
 * Like `request`, but a claim that is lost with the connection is made again after the next login, unless the records
 * that came with it show by `hasArrived` that the server has heard of it. Then it fails as 'lost'. One that was kept
 * back, since the same is on its way already, is made after that.
 */
export function claim<C extends Call>(
  call: C,
  fields: RequestOf<C>,
  hasArrived: () => boolean,
  replied?: (reply: ReplyOf<C>, booked: Booked) => void,
  failed?: (why: Failure) => void,
  tries = 1,
): void {
  request(call, fields, replied, (why) => {
    if (why === 'refused' || tries === MOST_TRIES) return failed?.(why);
    const wasSent = why === 'lost';
    lost.add(() =>
      wasSent && hasArrived() ? failed?.(why) : claim(call, fields, hasArrived, replied, failed, tries + 1)
    );
    if (!wasSent) lost.awaitRecords();
  });
}
