/** The tokens that generals carry. */
import { int, json, map, message } from '../../schema.ts';

export const HeroToken = json(101401, { reply: { heroTokenMap: map(message({ id: int })), stone: int } });
