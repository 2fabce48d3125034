/*
 * Plays fight logs in the windows for duels and for team fights, and checks what the player sees
 * and where the lords' health ends. The logs come from the server's own fight code or are pieced
 * together with `bout` for a single effect. `watch` opens a duel and `open` a team fight, and both
 * return the window's controller, through which a test reaches the playback and the fighters. Each
 * test starts its own game, whose clock moves only as the test steps, waits or taps.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { session } from '#core/session';
import { centreOf } from '#engine';
import type { CombatData, EventTouch, ReplyZgCombat } from '#protocol/messages/combatLog';
import { Chance } from '#rules/chance';
import { buffKind } from '#rules/duels';
import { fightDuel } from '#server/shared/duels/index';
import { type Game, startGame } from '#testing';
import { anyLord, lordWith, teamFight } from '#testing/duels';
import { describe, expect, test, vi } from 'vitest';
import { openWindows } from '#core/screens/openWindows';
import type { heroPk } from './fighter/heroPk.ts';
import { type DuelReplay, teamFightKind, UI_LianmengPk, zgpk } from './index.ts';

/**
 * The handmade bouts name the foe by this id as well, so it must match the lord that `plainDuel`
 * sends against the player.
 */
const FOE = 8;

function start(): [Game, ownId: number] {
  const game = startGame({ account: 'stage30' });
  return [game, game.edit(({ globalId }) => globalId)];
}

/**
 * Waits for the window before it looks up the popup, as the controller is needed once its nodes
 * exist. A test that wants the matching first passes `backPlay: false`.
 */
function watch(game: Game, fightData: ReplyZgCombat, options: Partial<DuelReplay> = {}): zgpk {
  zgpk.show({ fightData, backPlay: true, ...options });
  game.until(() => game.find('zgpk'));
  return openWindows.popups.get('prefab/pk/zgpk') as zgpk;
}

/**
 * A tap before `cut` is there leaves the result open, so this waits for it first.
 */
const closeResult = (game: Game) => game.until(() => game.find('pkGameOver/cut')).tapAt({ x: 370, y: 100 });

/**
 * Keyed by id, so that the order of the fighters and that of `gameEnd` need not agree.
 */
const healthOf = (fighters: readonly heroPk[]) =>
  Object.fromEntries(fighters.map(({ entry, hp }) => [entry.id, hp]));
const lastHealthOf = ({ gameEnd }: ReplyZgCombat) =>
  Object.fromEntries(gameEnd.map(({ id, hp }) => [id, hp]));

/**
 * One bout of `actionUser`, with the effects in a single action, in the order given. Fields that
 * an effect leaves out are 0 or empty. `boutEnd` is new for each call, so a test may fill it in
 * without changing another bout.
 */
const bout = (actionUser: number, ...effects: Partial<EventTouch>[]): CombatData => ({
  actionUser,
  attack: {
    useSkill: false,
    actionList: [{
      actionList: effects.map((effect) => ({
        key: '',
        id: 0,
        targetId: 0,
        touchId: 0,
        value: 0,
        value2: 0,
        ...effect,
      })),
    }],
  },
  boutEnd: { passive: [], buff: [], weaponry: [] },
});

/** In seconds. */
const LONGEST_FIGHT = 600;

describe('a duel', () => {
  // Without `power` the two lords differ only by their ids. Tests that need a clear winner pass
  // 90,000.
  const plainDuel = (ownId: number, power?: number) =>
    fightDuel({ chance: new Chance(1) }, lordWith(ownId, {}, power), lordWith(FOE));

  test('played to its end leaves both lords at the health of the log, whatever they wear', () => {
    const [game, ownId] = start();
    // One source of chance runs through all 24 fights, so they differ from each other but repeat
    // from run to run.
    const chance = new Chance(5);
    for (let fight = 0; fight < 24; fight++) {
      const log = fightDuel({ chance }, anyLord(ownId, chance), anyLord(FOE, chance));
      const replay = watch(game, log);
      // The spy proves that the replay came to its health by playing the bouts. A jump to the end
      // could set the right health and hide a bout that was played wrongly.
      const jump = vi.spyOn(replay.playback, 'jumpToEnd');
      game.until(() => replay.playback.isOver, LONGEST_FIGHT);
      expect(healthOf(replay.fighters)).toEqual(lastHealthOf(log));
      expect(jump).not.toHaveBeenCalled();
      // The next `watch` would otherwise find this window and not wait for its own.
      replay.hide();
    }
  });

  // Histories that the replay must get through without stopping: nothing to play, effects that
  // lack the deed, weapon or target they refer to, and 300 bouts, which must come to the result
  // within 60 seconds.
  test.each<[string, (ownId: number) => CombatData[]]>([
    ['no bouts', () => []],
    ['an action without a deed', (id) => [bout(id, { key: 'add_hp', id, value: 5 })]],
    ['a skill without a weapon', (id) => [bout(id, { key: 'use_skill', id, targetId: FOE })]],
    ['an unknown target', (id) => [bout(id, { key: 'attack', id, targetId: 99 })]],
    ['more bouts than are shown', (id) => Array.from({ length: 300 }, () => bout(id, { key: 'dizzy', id }))],
  ])('with %s comes to its result', (_, history) => {
    const [game, ownId] = start();
    // Only the history is replaced. `gameEnd` stays that of the full duel, so the final health has
    // to be taken from there and can't be the sum of the effects played.
    const log = { ...plainDuel(ownId), history: history(ownId) };
    const replay = watch(game, log);
    game.until(() => game.find('pkGameOver'), 60);
    expect(healthOf(replay.fighters)).toEqual(lastHealthOf(log));
  });

  test('is shown though this client knows nothing of what the lords wear', () => {
    const [game, ownId] = start();
    const log = plainDuel(ownId);
    // Ids for each part of the look, for the title and for the cheering generals. The matching is
    // shown too, as it also draws the lords.
    const unknown = { skinId: 99, weaponryId: 399901, horseId: 99, wingId: 499901, title: 99 };
    for (const lord of log.zgUserData) Object.assign(lord, unknown, { generalCheer: [99, 199_001] });
    watch(game, log, { backPlay: false });
    game.until(() => game.find('pkGameOver'), 90);
  });

  test('shows a state from its blow until its bearer’s bout ends it, and the herald tells why a turn is lost', () => {
    const [game, id] = start();
    const lostTurn = bout(FOE, { key: 'frozen', id: FOE });
    const freeze = bout(
      id,
      { key: 'attack', id, targetId: FOE },
      { key: 'add_buff', id: FOE, touchId: buffKind.frozen },
    );
    // The state ends with the bout of the lord who bears it, not with that of the lord who caused
    // it.
    lostTurn.boutEnd.buff = [{ touchId: buffKind.frozen, value: 0 }];
    watch(game, {
      ...plainDuel(id),
      history: [freeze, lostTurn, bout(id, { key: 'attack', id, targetId: FOE })],
    });
    // The herald speaks in the second bout, while the foe is still frozen, so the counter reads 2
    // and the icon is there. Once the counter reads 3, the foe's bout has ended and the icon must
    // be gone.
    game.until(() => game.sees('被冻住了'));
    expect([game.sees('2/99'), game.find('buff_3') !== undefined]).toEqual([true, true]);
    game.until(() => game.sees('3/99')).step();
    expect(game.find('buff_3')).toBeUndefined();
  });

  test('shows what a blow has taken above the bar of the lord whom it struck', () => {
    const [game, id] = start();
    const blow = bout(id, { key: 'attack', id, targetId: FOE }, { key: 'injured', id: FOE, value: 7 });
    const { fighters: [, foe] } = watch(game, { ...plainDuel(id), history: [blow] });
    const { piaozi, hp } = foe.node.nameMap();
    game.until(() => game.sees('-7', piaozi));
    // Height grows upwards here, so the bar's `y` plus its height is its upper edge, and the
    // number has to start above that.
    expect(piaozi.children[0].toWorld().y).toBeGreaterThan(hp.getWorldBox().y + hp.height);
  });

  test('shows no number of a blow over another', () => {
    const [game, id] = start();
    const injuries = [7, 8].map((value) => ({ key: 'injured', id: FOE, value }));
    const blow = bout(id, { key: 'attack', id, targetId: FOE }, ...injuries);
    const { fighters: [, foe] } = watch(game, { ...plainDuel(id), history: [blow] });
    const { piaozi } = foe.node.nameMap();
    // The second number exists and has begun to swell, which is the moment when the two would
    // overlap. By then the first must have risen more than 30 above it.
    game.until(() => piaozi.children[1]?.scale > 1);
    const [first, second] = piaozi.children;
    expect(first.y - second.y).toBeGreaterThan(30);
  });

  test('comes to its result as soon as a lord dies', () => {
    const [game, ownId] = start();
    const { fighters } = watch(game, plainDuel(ownId, 90_000));
    // Steps on until one lord is dead. The result must be there in that very step, so nothing
    // waits for it. Should neither lord die, this loop would not end, hence the lopsided power.
    while (fighters.every(({ isAlive }) => isAlive)) game.step();
    expect(game.find('pkGameOver')).toBeDefined();
  });

  test('skipped during the matching shows its award without crediting it, and closes only after the hint', () => {
    const [game, ownId] = start();
    const endcall = vi.fn();
    const jade = g_DataMgr.pinfo.yxCoin;
    const log = { ...plainDuel(ownId, 90_000), award: { yxCoin: 7 } };
    // A rank of 0 means unranked, which the matching shows as 无排名. Going from 0 to 12 is therefore
    // a rise, though the number grows.
    Object.assign(log.zgUserData[0], { rankBefore: 0, rankAfter: 12 });
    watch(game, log, { backPlay: false, fightType: 'crosssuit', endcall });
    expect(game.sees('排名:无排名')).toBe(true);
    // The first tap skips to the result. The second comes before the hint and must leave the
    // result open, as the texts read next show.
    game.tap('btnback').tapAt({ x: 370, y: 100 });
    expect(game.texts('pkGameOver')).toEqual(expect.arrayContaining(['跨服竞技排名提升至: ', '12', '×7']));
    closeResult(game);
    expect([game.find('zgpk'), game.find('pkGameOver')]).toEqual([undefined, undefined]);
    expect(endcall).toHaveBeenCalledOnce();
    // The 7 of the award is shown as ×7, but the player's own count stays as it was before the
    // replay.
    expect(g_DataMgr.pinfo.yxCoin).toBe(jade);
  });

  test('that puts the defending player off the ladder says so', () => {
    const [game, ownId] = start();
    const log = fightDuel({ chance: new Chance(1) }, lordWith(2, {}, 90_000), lordWith(ownId));
    // The player is the second lord of this log. Falling from 480 to 0 is a loss, though 0 is the
    // smaller number, and is worded 榜外.
    Object.assign(log.zgUserData[1], { rankBefore: 480, rankAfter: 0 });
    watch(game, log, { fightType: 'crosssuit' });
    expect(game.tap('btnback').texts('pkGameOver')).toEqual(
      expect.arrayContaining(['跨服竞技排名下降至: ', '榜外']),
    );
  });

  test('is won by the player whose server has another id in the list, as after a merger', () => {
    const [game, ownId] = start();
    // Ownership is worked out from the server's index, which stays the same here, so a changed
    // server id must not make the player a stranger in his own duel.
    session.gameServerId += 5;
    watch(game, plainDuel(ownId, 90_000));
    expect(game.tap('btnback').find('pkGameOver/win')).toBeDefined();
  });

  test('against a namesake of another server is lost, and its advice opens the lord’s window', () => {
    const [game, ownId] = start();
    // The offset gives the attacker another global id. He comes first in the log and wins, yet the
    // player must still stand at `myhead`.
    const namesake = lordWith(ownId + 100_000, {}, 90_000);
    watch(game, fightDuel({ chance: new Chance(1) }, namesake, lordWith(ownId)));
    game.tap('btnback');
    expect([game.sees(lordWith(ownId).name, 'myhead'), game.sees(namesake.name, 'enemyhead')]).toEqual([
      true,
      true,
    ]);
    game.tap('btn_sb').until(() => game.find('UIzhug'));
    expect(game.find('zgpk')).toBeUndefined();
  });
});

describe('a team fight', () => {
  // In a war `fighters` appear only after the matching, so the tests begin with the first round on
  // stage and a playback at hand.
  function open(game: Game, data: Parameters<typeof UI_LianmengPk.show<UI_LianmengPk>>[0]) {
    UI_LianmengPk.show(data);
    game.until(() => game.find('fighters'));
    return UIManager.getUI(UI_LianmengPk);
  }

  test.each([[1, 6], [2, 6], [3, 4], [4, 2]])(
    'of seed %i leaves all of %i a side at the health of the log',
    (seed, size) => {
      // A raid starts its first round without the matching, so the playback is there at once and
      // the first log holds the health to compare.
      const [game, ownId] = start();
      const pkdata = teamFight(ownId, { size, seed });
      const playback = open(game, { pkdata, pkType: teamFightKind.raid })?.playback;
      game.until(() => playback?.isOver, LONGEST_FIGHT);
      expect(healthOf(playback?.fighters ?? [])).toEqual(lastHealthOf(pkdata.replyZgCombat[0]));
    },
  );

  test('of a war counts its rounds, and ends with the change of the standing', () => {
    const [game, ownId] = start();
    const endCall = vi.fn();
    // Three powers make three rounds: one win, then two losses.
    open(game, { pkdata: teamFight(ownId, { powers: [90_000, 2000, 2000] }), endCall });
    game.tap('btnback').until(() => game.find('over'));
    expect(game.texts('leftBanner')).toEqual(['桃园结义', '胜方', '1胜0败']);
    game.until(() => game.find('fighters')).tap('btnback').until(() => game.find('over'));
    // The left banner belongs to the winner of the round, so the same alliance moves to the right
    // after its loss.
    expect(game.texts('rightBanner')).toEqual(['桃园结义', '败方', '1胜1败']);
    game.until(() => game.find('fighters')).tap('btnback').until(() => game.find('final'));
    expect(game.texts('final')).toEqual(expect.arrayContaining(['联盟排名下降:-3', '联盟积分-20']));
    game.until(() => game.find('closeHint')).tapAt({ x: 370, y: 100 });
    expect([endCall.mock.calls.length, game.find('UILianmengPk')]).toEqual([1, undefined]);
  });

  test('of a war counts no round twice and skips no later one when 跳过 is tapped again at once', () => {
    const [game, ownId] = start();
    const replay = open(game, { pkdata: teamFight(ownId, { powers: [90_000, 2000, 90_000] }) });
    const skip = centreOf(game.get('btnback').getWorldBox());
    // The first tap ends the round and the second falls while no playback is set. The next round
    // must still be running a second later, and the count after it must be one win and one loss,
    // not two wins.
    game.tapAt(skip).tapAt(skip).until(() => game.find('over'));
    game.until(() => replay?.playback && !game.find('over')).wait(1);
    expect(replay?.playback?.isOver).toBe(false);
    expect(game.tap('btnback').until(() => game.find('over')).texts('rightBanner')).toContain('1胜1败');
  });

  test('is not closed unseen by a second tap on 跳过', () => {
    const [game, ownId] = start();
    open(game, { pkdata: teamFight(ownId), pkType: teamFightKind.raid });
    const skip = centreOf(game.get('btnback').getWorldBox());
    // The first tap brings up the end, and the second lands on it before the hint is shown. After
    // a second the hint is there, and a tap on the same spot closes the window.
    game.tapAt(skip).tapAt(skip);
    expect(game.wait(1).sees('点击空白区域关闭')).toBe(true);
    expect(game.tapAt(skip).find('UILianmengPk')).toBeUndefined();
  });

  test.each([
    ['a raid is won by any winner', teamFightKind.raid, 1, true],
    ['the king’s road is not won by a team mate', teamFightKind.kingRoad, 1, false],
    ['the king’s road is won by the player', teamFightKind.kingRoad, 0, true],
  ])('%s', (_, pkType, mate, showsAward) => {
    const [game, ownId] = start();
    // `mate` is added to the player's id: 0 makes him the winner, 1 somebody else. The award's
    // ×120 is seen only when the end counts as won.
    open(game, { pkdata: { ...teamFight(ownId), winUser: ownId + mate }, pkType });
    game.tap('btnback').until(() => game.find('final'));
    expect(game.sees('×120', 'final')).toBe(showsAward);
  });
});
