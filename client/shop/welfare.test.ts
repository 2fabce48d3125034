/*
 * Runs the shop's offers, events and invitations from end to end: a prepared account, taps on the
 * entries, and a check of texts, purse or server account. Time is moved in two ways, by the
 * device's clock for countdowns and by the server's clock for a change of day. Some tests alter,
 * inject or swallow replies at the network to see that the client copes with servers that say less
 * or something else. Most steps return the game, so they are chained or nested, and the innermost
 * happens first.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { mainEntries } from '#core/mainEntries';
import { PDA } from '#core/PDA';
import { session } from '#core/session';
import { Clickable } from '#engine';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import { codeOf, decodeReply, replyFrame } from '#protocol/calls';
import { encodeFrame, encodeJson } from '#protocol/frame';
import { goodsTypes } from '#rules/goods';
import { generalOfType } from '#rules/items';
import { inviteTypes, welfareSlots } from '#rules/welfare';
import { dayOf, itemType, secondsADay, toPairs } from '#server/core/index';
import { closeOffers, Game, startGame, tapEntry } from '#testing';
import { doubles, stayAway, WeChatDouble } from '#testing/hosts/index';
import { buyWithVouchers, goShopping } from '#testing/welfare';

/**
 * Waits for the text rather than checking it once, and returns the game for the next step.
 */
const shows = (game: Game, text: string) => game.until(() => game.sees(text));
/**
 * Moves only the device's clock, which counts in milliseconds; the server's clock stays where it
 * is.
 */
const pass = (game: Game, seconds: number) => game.device.clock.now += 1000 * seconds;
const hasDot = (game: Game, button: string) => game.find(`${button}/red`) !== undefined;

test('the daily welfare offers tier after tier, and begins anew at midnight', () => {
  const game = goShopping('btn_splb', {
    // Five tiers are bought already, so the first purchase here is the sixth and brings up the
    // seventh. The second one leaves nothing to buy.
    prepare: ({ account }) => welfareSlots(1).slice(0, 5).forEach((slot) => account.dailyWelfare[slot] = 1),
  });
  shows(buyWithVouchers(game), '第七档');
  shows(buyWithVouchers(game), '已购买');
  expect(g_DataMgr.pinfo.coin).toBe(game.account.items[itemType.coin]);
  shows(game.tap('btn_hblb'), '0.68元').tap('btn_jblb').server.moveClock(secondsADay);
  shows(game, '第一档');
});

test.each([['btn_splb', '第二档'], ['btn_limitedTime', '（1/3）'], ['btn_mxlb', '0.88元']] as const)(
  'what %s sells is off the shelf, also after a receipt without the goods’ id whose map is a list of pairs',
  (button, next) => {
    const game = goShopping(button);
    // Rewrites only the purchase's reply and lets every other frame through. The receipt loses its
    // goods' id, which the voucher route adds again from its own request, and its map becomes a
    // list of pairs.
    game.network.toClient = (frame, code) => {
      if (code !== codeOf('VoucherPurchase')) return [frame];
      // The body to decode begins after the first four bytes of the frame; `encodeFrame` puts a
      // new head before the altered body.
      const { goodsId: _unnamed, valueMap, ...told } = decodeReply('VoucherPurchase', frame.subarray(4));
      return [encodeFrame(code, encodeJson({ ...told, valueMap: toPairs(valueMap) }))];
    };
    shows(buyWithVouchers(game), next);
  },
);

test('the last newcomer’s pack closes the window and takes its button away', () => {
  // Six packs are taken, and two purchases finish the series: the first brings up the pack at
  // 29.98, the second is the last.
  const game = goShopping('btn_mxlb', { prepare: ({ account }) => account.newcomer.newPeoPleBox = 6 });
  buyWithVouchers(shows(buyWithVouchers(game), '29.98元'));
  expect([game.find('UImxfl'), game.find('btn_mxlb')]).toEqual([undefined, undefined]);
});

test('a limited entry sells out, its window closes under the player’s eyes, and the next cycle restocks it', () => {
  const game = goShopping('btn_limitedTime');
  expect(game.find('btn_luxuryResource')).toBeUndefined();
  // The count is awaited before each purchase, so a purchase that didn't register stops the loop
  // at its old number.
  for (const bought of [0, 1, 2]) buyWithVouchers(shows(game, `（${bought}/3）`));
  shows(game, '礼包已售罄').tap('entry1');
  // The countdown must be on the screen before the clock moves. The steps of 3, 15 and 1 days add
  // up to 19, one full cycle, after which the entry is for sale again from 0/3.
  pass(shows(game, '后礼包消失'), 3 * secondsADay);
  pass(shows(game, '礼包已过期'), 15 * secondsADay);
  pass(shows(game, '后礼包复活'), secondsADay);
  shows(shows(game, '后礼包消失').tap('entry1'), '（0/3）');
  // The text after the condition is the message of a failure, so it describes what must not
  // happen.
  expect(shows(game.tap('entry0'), '3.28元').sees('即可领取传说皮肤'), 'a skin that he has is promised').toBe(
    false,
  );
});

test.each([[13, true], [16, false]])(
  'on day %i of the server limited packs are announced: %s',
  (day, expected) => {
    const game = startGame({ account: 'stage60' });
    const dayNow = () =>
      game.edit(({ calendar, now }) => calendar.day - dayOf(session.gameLoadData?.newServerTime ?? now)) + 1;
    // Moves forward to the wanted day of the 19-day cycle. If today is day 15 and day 13 is
    // wanted, (13 - 15 + 19) % 19 = 17 days lead to day 32, which is day 13 of the next cycle. The
    // remainder is taken before the multiplication.
    game.server.moveClock((day - dayNow() + 19) % 19 * secondsADay);
    const news = () => mainEntries.get('btn_limitedTime')?.bubbles?.().map(({ text }) => text);
    game.reload().wait(1);
    // Without the entry or its bubbles this is undefined, which is not false, so a missing entry
    // fails on day 16 too.
    expect(news()?.includes('新礼包开启')).toBe(expected);
  },
);

test.each([[7, '通关260关开启坐骑'], [10, '通关200关开启神兵']])(
  'the pack of day %i tells a beginner: %s',
  (day, words) =>
    void shows(
      goShopping('btn_limitedTime', {
        // The day of creation is day 1, so day 7 needs an account that is six days old.
        prepare: ({ account }) => account.createTime -= (day - 1) * secondsADay,
      }),
      words,
    ),
);

test('the arrows bring the limited packs’ farthest tabs into view', () => {
  const game = goShopping('btn_limitedTime', {
    // Thirteen days back makes this the account's 14th day.
    prepare: ({ account }) => account.createTime -= 13 * secondsADay,
  });
  shows(game.tap('btn_right').wait(0.3).tap('btn_limitedGeneral'), '礼包已过期');
  shows(game.tap('btn_left').wait(0.3).tap('btn_giftBeast'), '后礼包消失');
});

test('an event’s goals keep their order, and the next that can be claimed is always in view', () => {
  const game = goShopping('btn_Activity', { prepare: ({ account }) => account.gkNum = 2000 });
  // World coordinates, because each node's own y is relative to its row.
  const heights = (name: string) => game.findAll(name).map((node) => node.toWorld().y);
  const claim = () => game.tapNth('btn_lq', 0).acceptReward().wait(0.3);
  claim();
  // The claimed goal stays above those that can still be claimed, whereas the task window moves
  // claimed rows to the end.
  expect(Math.min(...heights('ylq'))).toBeGreaterThan(Math.max(...heights('btn_lq')));
  // Seven more claims, eight with the one above. After a change to another event and back, the
  // list must open at the next claimable goal, with the first ones scrolled away.
  for (let claims = 1; claims < 8; claims++) claim();
  game.tap('event11').tap('event1').wait(0.3);
  expect([game.sees('通关30关'), game.sees('通关1600关')]).toEqual([false, true]);
});

test('of many goals that can be claimed, the next comes into view by itself', () => {
  // 500 recruitments reach all ten goals of the first round, which are 50 apart.
  const game = goShopping('btn_Activity', { prepare: (context) => context.bump('recruit', 500) });
  game.tap('btn_week').tap('event3').wait(0.3);
  const claimAll = () => {
    // A goal out of sight has no button, and this tap would fail.
    while (game.find('event3/red')) game.tapNth('btn_lq', 0).acceptReward().wait(0.3);
  };
  claimAll();
  // The next round begins with its first goal.
  shows(game, '招募次数达到600次');
  // Makes 10000 recruitments in all, enough to claim through the remaining rounds until no button
  // is left.
  game.edit((context) => context.bump('recruit', 9500));
  game.until(() => game.find('event3/red'));
  claimAll();
  expect(game.findAll('btn_lq')).toEqual([]);
});

test('the seventh day can be looked at early, and gives the chosen general when it comes', () => {
  const game = goShopping('btn_sevenDay', {
    prepare: ({ account, now }) =>
      Object.assign(account, { sevenDays: [2, 2, 2, 2, 2, 1, 0], loginTime: now }),
  });
  // The general is picked while the seventh day is still ahead, and the choice must hold until the
  // day arrives.
  shows(game, '6/7').tap('kelingqu').acceptReward().tap('item_day7').wait(0.4).tap('item_general3');
  game.server.moveClock(secondsADay);
  shows(game, '7/7').tap('btn_lingqu').wait(1);
  shows(game, '服了，服了。');
  // Without this check the wait below would also pass if the general had been given too early,
  // before `kelingqu7` was tapped.
  expect(PDA.General.isHaveThisGeneral(13)).toBe(false);
  game.tap('btn_close').tap('kelingqu7').tap('btn_lingqu').until(() => PDA.General.isHaveThisGeneral(13));
  expect(game.wait(1).find('btn_sevenDay')).toBeUndefined();
});

test('the seven days are not over before the server has listed them', () => {
  const game = startGame({ account: 'stage30' });
  // The reply lists no days at all, which must not be taken for a list whose days are all claimed.
  game.network.inject(replyFrame('SevenDays', {}));
  expect(game.wait(1).find('btn_sevenDay')).toBeDefined();
});

test('a blind box is opened, claimed, and followed by those of the next stage', () => {
  const game = goShopping('btn_manghe');
  expect(game.find('video')).toBeUndefined();
  game.tap('item2/btn_open').wait(1.5).tap('UIManghePreview/btn_back');
  // No box offers a video before the first is opened; after that the two others do.
  expect(game.findAll('UIManghe/video')).toHaveLength(2);
  // Read before the claim, because afterwards the boxes are those of the next stage.
  const [red] = PDA.Manghe.blindBoxData[2];
  shows(game.tap('btn_lingqu'), '通关60关可领取');
  expect(PDA.General.isHaveThisGeneral(generalOfType(red))).toBe(true);
});

test('the video gift pauses ten minutes, and goes with the day’s last claim', () => {
  // Two claims of the day are used up, so the two made here bring it to four, the last.
  const game = goShopping('btn_videoLb', { prepare: ({ account }) => account.videoGift.dailyVideoNum = 2 });
  // The second tap comes too early and only gets the notice. 600 seconds are the ten minutes of
  // the pause.
  pass(shows(game.tap('btn_lq').acceptReward().tap('btn_lq'), '领取时间冷却中'), 600);
  game.until(() => !game.find('UIvideoLb/time')).wait(1).tap('btn_lq').acceptReward();
  expect([game.find('UIvideoLb'), game.find('btn_videoLb')]).toEqual([undefined, undefined]);
});

test('a custom pack needs two confirmed picks, and delivers them', () => {
  const game = goShopping('btn_customBox');
  const first = (name: string) => game.findAll(`UIcustomBox/${name}`)[0];
  // Opens a slot's choice, picks an item by its text and leaves by the button `way`: `btn_lingqu`
  // confirms the pick, `btnms` doesn't.
  const pick = (slot: string, item: string, way: string) =>
    game.tap(first(slot)).wait(0.4).tapText(item, 'UIcustomChoice').tap(way);
  // A copy, so that the purchase cannot change the values that it is compared with.
  const before = { ...g_DataMgr.pinfo };
  // Some servers also list the packs that are not bought.
  game.network.inject(replyFrame('CustomPacks', { payBox: { 1: { times: 0 } } }));
  pick('btnB', '强化石', 'btn_lingqu');
  expect(game.findAll('UIcustomBox/awardB')).toHaveLength(1);
  pick('btnC', '紫金陨铁', 'btnms');
  // The second slot was left unconfirmed, so the pack must not be sold yet.
  shows(game.tap(first('btn_buy')), '请先选择奖励');
  pick('btnC', '紫金陨铁', 'btn_lingqu');
  shows(buyWithVouchers(game, first('btn_buy')), '已售罄');
  // Both picks deliver 1000. `jjCoin` stands for what was not picked and must stay as it was.
  expect(g_DataMgr.pinfo).toMatchObject({
    zbCoin: before.zbCoin + 1000,
    relicCoin: before.relicCoin + 1000,
    jjCoin: before.jjCoin,
  });
  expect(PDA.customBox.payBox[1]).toEqual({ times: 1, choice: [1, 1] });
  expect(hasDot(game, 'btn_customBox')).toBe(false);
  // The pack can be bought again on the next day, so its red dot comes back.
  game.server.moveClock(secondsADay);
  game.until(() => game.find('buyRed'));
});

test('the points of a custom pack count for every rebate, also for those that the server has not named', () => {
  const game = goShopping('btn_customBox');
  // The server names no rebate, so the client must begin each count by itself. One purchase then
  // gives all five the same 128 points.
  game.network.inject(replyFrame('CustomPacks', {}));
  request(
    'ChooseCustomPack',
    { id: 2, customizeSet: [0, 1] },
    () => purchase(goodsTypes.customPack, 2, () => {}),
  );
  game.wait(0.3).tap('btnOK').wait(0.3);
  expect(Object.values(PDA.customBox.weekTaskTaken).map((task) => task?.num)).toEqual(Array(5).fill(128));
  expect(PDA.customBox.payBox).toEqual({ 2: { times: 1, choice: [0, 1] } });
});

test('the events’ goals are claimed by their rows, and the recruiting goals come in rounds', () => {
  const game = goShopping('btn_Activity', { prepare: (context) => context.bump('recruit', 500) });
  // Goal 60 is out of reach for this account and goal 30 is not. Tapping the rows' own words shows
  // that the whole row claims, not just a button.
  shows(game.tapText('通关60关', 'UIactivity'), '未达到领取条件').tapText('通关30关', 'UIactivity')
    .acceptReward();
  expect(hasDot(game, 'event1')).toBe(false);

  shows(game.tap('btn_week'), '当前轮数:1/4');
  // Goal 1 stands for 50 recruitments and goal 10 for 500. The last claim of a round turns it to
  // the next, 2/4.
  for (let goal = 1; goal <= 10; goal++) game.tapText(`招募次数达到${50 * goal}次`).acceptReward().wait(0.5);
  shows(game, '当前轮数:2/4').tap('event4');
  shows(buyWithVouchers(game, game.findAll('UIactivity/btn_buy')[0]), '限购次数:0/1');
  expect(hasDot(game, 'event4')).toBe(false);
});

test('an event that only a newer client knows leaves the others in their places', () => {
  const game = goShopping('btn_Activity').tap('btn_month');
  // The two lists run side by side: [1] belongs to event 99 and the six zeros to event 1. Skipping
  // the unknown event must skip its data as well, or event 1 would read the wrong entry.
  const record = { newMonthEventList: [99, 1], newMonthEventData: [[1], [0, 0, 0, 0, 0, 0]] };
  game.network.inject(replyFrame('NewServerState', record));
  expect(game.until(() => !game.find('event2')).sees('竞技之王', 'UIactivity')).toBe(true);
});

test('a claim whose reply is lost is made good by the next login', () => {
  const game = goShopping('btn_sharelb', { account: 'stage600' });
  const { voucher } = g_DataMgr.pinfo;
  // The server carries out the claim, but its reply never arrives. The client has up to 30 seconds
  // to notice, log in again and show the claim as done.
  game.network.swallow(codeOf('InviteAward'));
  game.tap(game.findAll('UIsharelb/btn_lq')[0]).until(() => game.find('UIsharelb/ylq'), 30);
  // Exactly 50 more: the claim counts once, although its reply was lost.
  expect(g_DataMgr.pinfo.voucher).toBe(voucher + 50);
});

test('the floors lead to the blessing, which raises what they show', () => {
  const game = goShopping('btn_cz', { account: 'stage600' });
  game.tapText('一键领取').wait(0.5).tap('btn_gojiaz').wait(0.5);
  // Counted before the blessing is bought, so that the raise below is seen to come from the
  // purchase.
  expect(game.findAll('liang')).toHaveLength(2);
  game.tap('taJiaZ/btn_buy').wait(0.3).tap('btnOK');
  shows(game, '祈福收益永久提升10%');
  expect(game.sees('0.06元提升')).toBe(true);
});

test.each(['WeChat', 'ByteDance'] as const)(
  'a new player who is launched by a share on %s counts for its sender',
  (name) => {
    const host = doubles[name]();
    // Built without being opened, because the launch data below needs the sender's id and must be
    // in place before the page opens.
    const game = new Game({ host, account: 'new', storage: { TTgame: '2' } });
    const sender = { login: '77', serverIndex: 4 };
    // A function rather than a value, so that the later checks read the sender's account as it is
    // by then.
    const senderAccount = () => game.server.edit(({ account }) => account, sender);
    host.launch = { scene: 1007, query: { serverID: '4', userID: String(senderAccount().id) } };
    game.openPage().enter().reload();
    game.edit((context) => context.bump('fenPaid', 6));
    // One entry, although the new player has loaded the game twice.
    expect(senderAccount().production.inviteList).toHaveLength(1);
    expect(senderAccount().invites.reached[inviteTypes.paid]).toHaveLength(1);
  },
);

test('WeChat pays once for saving the game, also when that is done while the window is open', () => {
  const host = Object.assign(new WeChatDouble(), { isInMyGames: false });
  const game = goShopping('btn_Collect', { host });
  // The button stays locked until the host reports that the game is saved.
  expect(game.get('btnOK').require(Clickable).interactable).toBe(false);
  host.isInMyGames = true;
  // The player saves the game outside and comes back; the open window has to notice that on the
  // return.
  stayAway(game, 3);
  game.tap('btnOK').acceptReward().reload().wait(1);
  expect(game.account.perks.collected).toBe(true);
  expect(game.find('btn_Collect')).toBeUndefined();
});

test('who wants to invite somebody where that is impossible is told so', () => {
  // This game runs on the default host, which has no way to invite.
  const game = goShopping('btn_sharelb', { account: 'stage60' });
  shows(game.tapNth('UIsharelb/btn_qw', 0), '当前平台暂不能邀请好友');
});

test('the offers open one after another as the game starts', () => {
  const game = startGame({ account: 'stage30', offers: true });
  // Closing one offer brings up the next, so the list gives both the names and their order. The
  // entry tapped afterwards shows that the main screen is free again.
  expect(closeOffers(game)).toEqual([
    'UIsplb',
    'UIxsfl',
    'UImxfl',
    'UILimitedTime',
    'UISevenDay',
    'UIsign',
  ]);
  expect(tapEntry(game, 'btn_splb').sees('每日限购1次')).toBe(true);
});
