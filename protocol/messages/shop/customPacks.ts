/** Packs whose contents the player chooses. */
import { int, json, list, map, message } from '../../schema.ts';
import { TaskProcess } from '../common.ts';

export const CustomPacks = json(101801, {
  reply: { payBox: map(message({ choice: list(int), times: int })), weekTaskTaken: map(TaskProcess) },
});
