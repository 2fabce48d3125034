/** What trees and bushes have in common. */
import { blob, form, type Point } from '../../board/index.ts';

export const cloud = (points: Point[], colour: string) => form(blob(points), colour);
