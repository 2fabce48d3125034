/** Rename, gift codes and feedback. */
import { bool, int, json, message, text } from '../schema.ts';
import { CommonAward } from './common.ts';

export const ApplySetUserInfo = message({ Name: text, HeadIcon: text });
export const ReplySetUserInfo = message({ Name: text, HeadIcon: text, YxCoin: int });

export const ApplyGetCdkAward = message({ cdk: text });
export const ReplyGetCdkAward = message({ award: CommonAward });

/** `status` is the category, `addressor` the player's id. */
export const ApplySendFeedback = message({ title: text, content: text, status: int, addressor: int });
export const ReplySendFeedback = message({});

/** The rewards for reviewing the game and for adding it to a host's favourites. */
export const ReviewState = json(102901, {
  reply: {
    miniGameGift: bool,
    collected: bool,
    miniGameComment: message({ askTimes: int, commented: bool, askToday: bool }),
  },
});
