import { log } from '#engine';
import type { Answer } from './hosts/common.ts';

/** What a host is given to answer with: a second call is ignored, and a failure is logged with its code alone. */
export function answer<Value = void>(
  what: string,
  ok?: (value: Value) => void,
  failed?: (code?: number) => void,
): Answer<Value> {
  let isOpen = true;
  return {
    ok(value) {
      if (!isOpen) return;
      isOpen = false;
      ok?.(value);
    },
    failed(code) {
      if (!isOpen) return;
      isOpen = false;
      log.warn(`The host failed at ${what}`, code ?? '');
      failed?.(code);
    },
  };
}
