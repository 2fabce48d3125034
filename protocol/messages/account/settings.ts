/** Rename, gift codes, feedback, the account's deletion, and the perks of the mini-game hosts. */
import { bool, int, json, message, text } from '../../schema.ts';
import { CommonAward } from '../common.ts';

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
export const ReviewAward = json(102902, { reply: { award: CommonAward } });
export const CollectAward = json(102903, { reply: { award: CommonAward } });
/** Tells the server that the player is about to be asked for a review. */
export const ReviewAsked = json(102904, { reply: { askTimes: int } });

/** The reward for the side bar or the desktop shortcut. */
export const SideAward = json(100134, { reply: { award: CommonAward } });

export const ClubAward = json(100136, { request: { id: int }, reply: { award: CommonAward } });
/** Has the server decipher the host's sealed club data. With the `code` 0, the reply's `data` is their JSON text. */
export const ClubData = json(100137, {
  request: { data: text, iv: text, signature: text },
  reply: { code: int, data: text },
});

export const DeleteAccount = json(100144, { reply: { success: bool } });
