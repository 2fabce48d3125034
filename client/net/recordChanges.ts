/** Records of which the client knows only that they have changed on the server. */
import { Emitter } from '#engine';
import { type Answer, type Call, isCall } from '#protocol/calls';
import { connection } from './connection.ts';

const changes = new Emitter<{ recordChanged: Call }>();

/**
 * Has a call's record asked for once, however often this is noted, and after the replies to the requests on their way,
 * so that it shows what those have done.
 */
export function noteChange(name: Answer): void {
  if (isCall(name)) connection.afterReplies(() => changes.emit('recordChanged', name), name);
}

/** `handler` gets the call that fetches a changed record. */
export function onRecordChange(handler: (call: Call) => void): void {
  changes.on('recordChanged', handler);
}
