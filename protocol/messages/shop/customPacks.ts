/** Packs whose contents the player chooses, and the weekly rebates. */
import { int, json, list, map, message } from '../../schema.ts';
import { CommonAward, TaskProcess } from '../common.ts';

export const CustomPacks = json(101801, {
  reply: { payBox: map(message({ choice: list(int), times: int })), weekTaskTaken: map(TaskProcess) },
});

export const RebateAward = json(101802, {
  request: { type: int, taskId: int },
  reply: { taskId: int, award: CommonAward },
});

/**
 * Chooses a pack's contents, before the pack is ordered. `customizeSet` holds the position of the picked offer for each
 * of the two slots.
 */
export const ChooseCustomPack = json(101803, { request: { id: int, customizeSet: list(int) } });
