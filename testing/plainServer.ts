import { answerOf, decodeReply, replyFields, replyFrame } from '#protocol/calls';
import type { Field, Fields } from '#protocol/schema';
import type { Game } from './game.ts';

/** Deletes the private fields of a record and of the records in it. */
function strip(fields: Fields, record: Record<string, unknown>): void {
  for (const [name, field] of Object.entries(fields)) {
    if (field.isOurs) delete record[name];
    else stripWithin(field, record[name]);
  }
}

function stripWithin(field: Field<unknown>, value: unknown): void {
  const { fields, inner } = field;
  if (typeof value !== 'object' || value === null) return;
  if ('optional' in field && inner) return stripWithin(inner, value);
  if (fields) strip(fields, value as Record<string, unknown>);
  else if (inner) { for (const item of Object.values(value)) stripWithin(inner, item); }
}

/** From now on, the server sends none of the fields that only ours has. */
export function hidePrivateFields({ network }: Game): void {
  const { toClient } = network;
  network.toClient = (sent, code) =>
    toClient(sent, code).map((frame) => {
      const answer = answerOf(code);
      if (!answer) return frame;
      const reply: Record<string, unknown> = { ...decodeReply(answer, frame.subarray(4)) as object };
      strip(replyFields(answer), reply);
      return replyFrame(answer, reply as never);
    });
}
