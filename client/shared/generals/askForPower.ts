import { perRun } from '#engine';
import { connection } from '#net/connection';
import { refresh } from '#net/request';

const due = perRun(() => ({ ids: new Set<number>() }));

/** Asks for the records of these generals, since the reply that has changed their power doesn't name it. */
export function askForPower(...generalIds: number[]): void {
  for (const id of generalIds) due.ids.add(id);
  connection.afterReplies(askForAll, 'power');
}

function askForAll(): void {
  for (const id of due.ids) refresh('GetGeneral', { id });
  due.ids.clear();
}
