/** The blind boxes. A closed box is an empty list, an open one lists generals by their item types. */
import { int, json, list, row } from '../../schema.ts';
import { CommonAward } from '../common.ts';

const boxes = { blindBoxData: list(row(int)), blindBoxIndex: int };

export const BlindBoxes = json(100054, { reply: boxes });
/** `id` counts the boxes from 1. */
export const OpenBlindBox = json(100055, { request: { id: int }, reply: boxes });
export const BlindBoxAward = json(100056, { request: { id: int }, reply: { ...boxes, award: CommonAward } });
