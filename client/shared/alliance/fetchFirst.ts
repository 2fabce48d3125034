import { refresh } from '#net/request';
import type { Call } from '#protocol/calls';
import { alliance } from './Lianmeng.ts';

/** For a member's window: it opens with the reply, and not at all when there is none or he is out by then. */
export function fetchFirst(call: Call, open: () => void): void {
  refresh(call, {}, () => alliance.isMember() && open());
}
