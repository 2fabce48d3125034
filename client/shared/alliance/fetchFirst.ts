import { refresh } from '#net/request';
import type { Call } from '#protocol/calls';
import { alliance } from './Lianmeng.ts';

/**
 * Opens a member's window when the reply to `call` has come, and not at all when none comes or he is out of the
 * alliance by then.
 */
export function fetchFirst(call: Call, open: () => void): void {
  refresh(call, {}, () => alliance.isMember() && open());
}
