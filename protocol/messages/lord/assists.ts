/** The generals who assist the lord. */
import { int, list, message } from '../../schema.ts';

export const ApplyGeneralCheer = message({ id: int, generalId: int });
/**
 * Answers with the list `generalCheer`, which `ZgData` also carries, and not with the one general
 * asked for.
 */
export const ReplyGeneralCheer = message({ generalCheer: list(int) });

export const ApplyDownGeneralCheer = message({ id: int, generalId: int });
export const ReplyDownGeneralCheer = message({ generalCheer: list(int) });
