import { perRun } from '#engine';
import { connection } from '#net/connection';
import { refresh } from '#net/request';

const due = perRun(() => ({ ids: new Set<number>() }));

/**
 * Asks for the records of these generals, since the reply that has changed their power doesn't name it. One after the
 * other, because the connection drops a request while another of its code is unanswered.
 */
export function askForPower(...generalIds: number[]): void {
  for (const id of generalIds) due.ids.add(id);
  if (due.ids.size > 0) connection.afterReplies(askNext, 'power');
}

function askNext(): void {
  const [id] = due.ids;
  due.ids.delete(id);
  refresh('GetGeneral', { id }, undefined, (why) => why === 'repeated' && askForPower(id));
  askForPower();
}
