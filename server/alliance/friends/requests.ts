/** Finding friends: recommendations, and requests both ways. A computer player accepts at once. */
import { friendStatus, refreshPrice } from '#rules/alliance/friends';
import { type Context, type Handlers, itemType, refuse } from '../../core/index.ts';
import { namedPlayer, type Player, playersOf } from '../../shared/index.ts';
import { befriend, entryOf, obstacleOf, playersWith, statusOf, without } from './circle.ts';

const RECOMMENDED = 6;
/**
 * Limits the requests that people send. Those from computer players stop earlier, at
 * `COURTED.waiting`.
 */
const MOST_REQUESTS = 30;

/** All on the player's server who are not his friends, the nearest to him in power first. */
export function strangersOf(context: Context): Player[] {
  const { friends, power } = context.account;
  // `filter` makes a new array, so sorting in place doesn't disturb the list that `playersOf`
  // returned.
  return playersOf(context, 'server')
    .filter(({ globalId }) => globalId !== context.globalId && !friends.ids.includes(globalId))
    .sort((one, other) => Math.abs(one.power - power) - Math.abs(other.power - power));
}

function recommendAnew(context: Context): void {
  // Six are drawn from the 24 nearest in power, so that a refresh brings other faces of similar
  // strength. With fewer strangers, the draw takes what there is.
  const near = context.chance.shuffle(strangersOf(context).slice(0, 4 * RECOMMENDED));
  context.account.friends.recommended = near.slice(0, RECOMMENDED).map(({ globalId }) => globalId);
}

/** The recommended players. People who are online come first, so that two who play together find each other. */
function recommendList(context: Context) {
  const { friends } = context.account;
  // The draw is stored, so asking again shows the same players until a refresh or a new day.
  if (friends.recommended.length === 0) recommendAnew(context);
  const strangers = strangersOf(context);
  const online = strangers.filter(({ globalId }) => context.isOnline(globalId)).slice(0, RECOMMENDED);
  // Going through the strangers drops those who have become friends since the draw. Nobody is
  // drawn in their place.
  const drawn = strangers.filter(({ globalId }) => friends.recommended.includes(globalId));
  // Both lists hold the same objects from `strangers`, so the `Set` removes a player who is in
  // both. At most 12 remain.
  return [...new Set([...online, ...drawn])].map((player) => ({
    ...entryOf(context, player),
    status: statusOf(context, player),
  }));
}

export const applicantsOf = (context: Context): Player[] =>
  playersWith(context, context.account.friends.requests);

function namedApplicant(context: Context, id: number): Player {
  const player = namedPlayer(context, id);
  // Protects accepting and refusing alike: an id that is not among the requests can't be made a
  // friend through them.
  return context.account.friends.requests.includes(player.globalId) ? player : refuse('该申请已失效');
}

function checkRoom(context: Context, other: Player): void {
  const obstacle = obstacleOf(context, other);
  if (obstacle) refuse(obstacle);
}

export const requestHandlers: Handlers = {
  GetFriendRecommendList: (context) => ({ recommendList: recommendList(context) }),

  FriendFindRecommend(context) {
    // The price goes by the refreshes before this one, so the first of the day asks `refreshPrice`
    // for 0.
    const updateNum = context.account.friends.refreshes++;
    const price = refreshPrice(updateNum);
    if (price > 0) context.spend([[itemType.yxCoin, price]]);
    recommendAnew(context);
    return { updateNum, recommendList: recommendList(context) };
  },

  AddFriend(context, { id }) {
    const other = namedPlayer(context, id);
    const status = statusOf(context, other);
    if (other.serverIndex !== context.serverIndex) refuse('只能添加本服的玩家为好友');
    if (other.globalId === context.globalId) refuse('不能添加自己为好友');
    if (status === friendStatus.friend) refuse('对方已经是您的好友');
    checkRoom(context, other);
    const theirs = context.other(other.globalId)?.account.friends;
    // Without an account on the other side there is nobody to answer, so the friendship is made at
    // once. It is also made if the other's own request waits here, since asking back means
    // accepting.
    if (!theirs || context.account.friends.requests.includes(other.globalId)) befriend(context, other);
    else if (status === friendStatus.stranger) {
      // Reached by strangers alone. One who has already asked passes through without a word, so a
      // repeated call adds no second entry and no second push.
      if (theirs.requests.length >= MOST_REQUESTS) refuse('对方的申请列表已满');
      theirs.requests.push(context.globalId);
      context.pushTo(other.globalId, 'PushAddFriend', {});
    }
    return {};
  },

  BeAddFriendList: (context) => ({
    friendList: applicantsOf(context).map((player) => entryOf(context, player)),
  }),

  AcceptAddFriend(context, { id }) {
    const applicant = namedApplicant(context, id);
    // If either side has no room, this refuses before anything changes, and the request stays for
    // later.
    checkRoom(context, applicant);
    befriend(context, applicant);
    return {};
  },

  RefuseAddFriend(context, { id }) {
    const { friends } = context.account;
    // Once struck out, the applicant counts as a stranger again and may send a new request.
    friends.requests = without(friends.requests, namedApplicant(context, id).globalId);
    return {};
  },

  AcceptAllAddFriend(context) {
    // Room is checked anew for each applicant, since every friendship made in this loop takes a
    // place. The earliest requests therefore go first. `befriend` replaces the list of requests,
    // which doesn't disturb the array being walked.
    for (const applicant of applicantsOf(context))
      if (!obstacleOf(context, applicant)) befriend(context, applicant);
    // Read again after the loop, so these are the ones who had to stay.
    return { replyList: applicantsOf(context).map(({ id }) => id) };
  },

  RefuseAllAddFriend({ account }) {
    account.friends.requests = [];
    return {};
  },
};
