/** Keeps `PDA.Lianmeng` at the server's values: who the player is in which alliance, and what its windows fetched. */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { G } from '#core/G';
import type { Signal } from '#core/events';
import { g_DataMgr } from '#core/g_DataMgr';
import { X } from '#core/X';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { noteChange } from '#net/recordChanges';
import { refresh } from '#net/request';
import { FOUNDING_PRICE, isOfficer, post, RENAMING_PRICE, SIGN_INS_A_DAY } from '#rules/alliance/membership';
import { alliance, hallDoors, JUST_JOINED } from '#shared/alliance/index';

/**
 * Merges first and emits second, so a listener that reads `alliance` finds the new values.
 * `Object.assign` copies keys whose value is undefined too, so such a key clears the field it
 * names.
 */
function take(fields: Partial<typeof alliance>, ...events: Signal[]): void {
  Object.assign(alliance, fields);
  for (const event of events) G.event.emit(event);
}

export const isSelf = (id: number): boolean => id === g_DataMgr.pinfo.playerId;

// ---- Coming and going

function leave(): void {
  // The alliance is forgotten before the events go out, so that listeners don't draw the one just
  // left. The empty `take` merges nothing and serves only to emit.
  alliance.forgetAlliance();
  take({}, 'allianceLeft', 'enterLeague_change');
}

/**
 * The content goes into markup, so a caller has to escape any text that players chose, as the
 * handler of `ClearLeagueUser` does with the name.
 */
const tell = (content: string) => UI_Alert.show({ title: '提示', content: `<b>${content}</b>` });

/** Fetches what the red dots of the hall's doors need, for a member whose level and post are known. */
function loadDoors(done: () => void = () => {}): void {
  // The steps run one after another, each getting `next` as its callback. The request list passes
  // `next` twice, so the chain goes on whichever of the two callbacks is run. Doors without a
  // `loadForRed` add no step.
  const steps = [
    (next: () => void) => alliance.isOfficer() ? refresh('LeagueRequestList', {}, next, next) : next(),
    ...[...hallDoors.values()].flatMap((door) => door.loadForRed ?? []),
  ];
  // Membership is checked anew before each step, as it may end while a reply is awaited. `done`
  // then runs at once and the remaining steps are dropped. It also runs when the steps are used
  // up.
  const next = () => (alliance.isMember() && steps.shift() || done)(next);
  next();
}

/** Fetches what the red dots of the hall and of its doors need. */
export function loadForRed(done: () => void = () => {}): void {
  if (alliance.isMember()) refresh('GetLeagueBasicsData', {}, () => loadDoors(done), done);
  else done();
}

onLogin(({ leagueData: { enterLeague, signCount } }, isReconnect) => {
  const held = alliance.enterLeague;
  // `JUST_JOINED` stands in until the real id is known, so going from it to, say, 7 is the same
  // membership and must not clear anything. Going from 5 to 7, or from 5 to 0, is a real
  // departure.
  const isSame = held === enterLeague || (held === JUST_JOINED && enterLeague !== 0);
  // Nothing is left when no alliance was held, as at a first login. This has to come before the
  // new values are taken, or `leave` would wipe them.
  if (held !== 0 && !isSame) leave();
  take({ enterLeague, signCount }, 'enterLeague_change', 'signCount_change');
  if (isReconnect) loadForRed();
});

G_onMessage.on('DailyUpdate', () => take({ signCount: SIGN_INS_A_DAY }, 'signCount_change'));

book('CreateLeague', () => ({ cost: { yxCoin: FOUNDING_PRICE } }));
G_onMessage.on('CreateLeague', () => take({ enterLeague: JUST_JOINED }, 'enterLeague_change'));
G_onMessage.on('DissolveLeague', leave);
G_onMessage.on('ExitLeague', leave);

G_onMessage.on('ClearLeagueUser', () => {
  // Read before `leave`, which forgets the alliance and its name with it.
  const name = X.escape(alliance.name);
  leave();
  tell(`您已经被请离${name}联盟，24小时之后可再次申请加入联盟`);
});

G_onMessage.on('UserEnterLeague', ({ isConsent }) => {
  // An answer for somebody who already belongs to an alliance is ignored, so a real id isn't
  // overwritten by `JUST_JOINED`.
  if (!isConsent || alliance.isMember()) return;
  take({ enterLeague: JUST_JOINED }, 'enterLeague_change');
  tell('您的联盟申请已通过，进入联盟进行查看。');
});

G_onMessage.on('FindLeague', (reply) => take(reply));
G_onMessage.on('RecommendLeague', (reply) => take(reply));
G_onMessage.on('RequestJoinLeague', (_reply, { id }) => {
  // The id comes from the request, not from the reply. `||=` leaves the marks of earlier
  // applications in place.
  for (const match of alliance.matchList) match.isapply ||= match.id === id;
});

// ---- What the windows fetch

G_onMessage.on('GetLeagueBasicsData', (basics) => {
  // Both are read before `take` overwrites them, as the last line compares old with new.
  const { enterLeague, level } = alliance;
  if (!isOfficer(basics.selfUserData.position)) alliance.leagueRequestData = [];
  if (basics.enterLeague) take(basics, 'enterLeague_change', 'position_change', 'bossFreeNum_change');
  else if (alliance.isMember()) leave();
  // The doors are loaded for a fresh member or after a change of level, such as 4 to 5. An old
  // level of 0 means that none was known yet, which is no change.
  if (enterLeague === JUST_JOINED || (level > 0 && level !== alliance.level)) loadDoors();
});

G_onMessage.on('GetLeagueOverviewData', (overview) => {
  // When found, this is the same object as the row in the member list. When not, it is undefined,
  // and code that uses `selfUserData` has to allow for that.
  const selfUserData = overview.leagueUserData.find(({ id }) => isSelf(id));
  take({ ...overview, selfUserData }, 'leagueUserData_change', 'signCount_change', 'exp_change');
});

G_onMessage.on('GetLeagueHistoryData', (history) => take(history));
G_onMessage.on('GetLeagueSettingData', (rule) => take(rule));

G_onMessage.on('LeagueSign', ({ signCount, level, leagueExp }) => {
  // Compared before `take` stores the new level; afterwards the two would be equal.
  const isNewLevel = level !== alliance.level;
  // `leagueExp` is what the sign-in adds, not the new total: 40 held and 10 gained make 50.
  take({ signCount, level, exp: alliance.exp + leagueExp }, 'signCount_change', 'exp_change');
  if (!isNewLevel) return;
  // Only the overview knows what is left of the experience, and how many members the level allows.
  refresh('GetLeagueOverviewData');
  // The level may have opened a door.
  loadDoors();
});

G_onMessage.on('GetLeagueShopData', (shop) => take(shop, 'shopData_change'));
book('BuyLeagueShopData', ({ leagueCoin }) => ({ cost: { leagueCoin } }));
// Ids of goods count from 1 and the list from 0, so id 3 lowers the number at index 2 by one.
// `map` builds a new list and leaves the others as they were.
G_onMessage.on('BuyLeagueShopData', (_reply, { id }) => {
  take(
    { shopData: alliance.shopData.map((left, index) => index === id - 1 ? left - 1 : left) },
    'shopData_change',
  );
});

// ---- Running it

G_onMessage.on('LeagueRequestList', (requests) => take(requests, 'leagueRequestData_change'));
G_onMessage.on('ApprovalAddLeague', (requests) => take(requests, 'leagueRequestData_change'));
G_onMessage.on('UserApplyLeague', () => noteChange('LeagueRequestList'));
G_onMessage.on('ChangeLeagueIsEnter', ({ enterType, power }) => take({ enterType, enterMinPower: power }));

book('ChangeLeagueName', () => ({ cost: { yxCoin: RENAMING_PRICE } }));
G_onMessage.on('ChangeLeagueName', (name) => take(name, 'name_change'));
G_onMessage.on('ChangeLeagueNotice', (notice) => take(notice, 'notice_change'));
G_onMessage.on('ChangeLeagueHeadIcon', (flag) => take(flag, 'headIcon_change'));

/** Gives a member another post. A new president makes the old one a plain member. */
function setPost(id: number, position: number): void {
  // The player's own record may be a separate object from his row in the list, so both are
  // visited. If they are the same object, the second visit sets the same post again. The id is
  // tested first, which keeps the new president from being demoted with the old one.
  for (const member of [...alliance.leagueUserData, alliance.selfUserData]) {
    if (member?.id === id) member.position = position;
    else if (position === post.president && member?.position === post.president)
      member.position = post.member;
  }
  // Checked after the loop, when the posts are already the new ones. Emptying the list keeps the
  // rule that only an officer holds requests.
  if (!alliance.isOfficer()) alliance.leagueRequestData = [];
  take({}, 'leagueUserData_change');
}

G_onMessage.on('AppointViceChairmanLeague', (_reply, { id, isAppoint }) => {
  setPost(id, isAppoint ? post.vice : post.member);
});

G_onMessage.on('PresidentLeagueMakeOver', (_reply, { id }) => {
  setPost(id, post.president);
  take({}, 'position_change');
});

G_onMessage.on('AppointLeagueUser', ({ position }) => {
  // Without the player's own record there is no id to give the post to.
  if (!alliance.selfUserData) return;
  setPost(alliance.selfUserData.id, position);
  take({}, 'position_change');
  // A player who wasn't an officer holds no requests, so a promotion has to fetch them.
  if (alliance.isOfficer()) refresh('LeagueRequestList');
});

G_onMessage.on('KickOutLeagueUser', ({ id }) => {
  const leagueUserData = alliance.leagueUserData.filter((member) => member.id !== id);
  take({ leagueUserData, peopleNum: leagueUserData.length }, 'leagueUserData_change');
});

// ---- Red dots

export const checkSignRed = (): boolean => alliance.isMember() && alliance.signCount > 0;

/** Whether somebody asks to join. Only an officer holds any requests. */
export const checkApplyRed = (): boolean => alliance.leagueRequestData.length > 0;

/**
 * `position_change` belongs here because `setPost` empties the requests without emitting
 * `leagueRequestData_change`.
 */
export const overviewRedEvents = ['signCount_change', 'position_change', 'leagueRequestData_change'] as const;
