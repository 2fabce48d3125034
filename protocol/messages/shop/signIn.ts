/** The thirty-day sign-in. `signOneArr` has a `dayState` for each day, and `signDay` counts the days signed. */
import { bool, int, list, message } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const ApplySignIn = message({ isVideo: bool });
export const ReplySignIn = message({ signOneArr: list(int), signDay: int, award: CommonAward });

export const ApplyGetSignInData = message({});
export const ReplyGetSignInData = message({});
