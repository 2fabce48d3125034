/** A year on a server without a client, for a player who takes part in whatever is open when he looks in. */
import { developmentSignWord, signResult } from '#protocol/signature';
import { Chance } from '#rules/chance';
import { type CounterKey, itemType } from '#rules/items';
import { secondsADay, secondsAnHour } from '#server/core/calendar';
import { Refusal } from '#server/core/refusal';
import type { GameServer, Who } from '#server/game';
import { board as kingRoad } from '#server/pvp/kingRoad/matches';
import { Ladder } from '#server/pvp/ladder/Ladder';
import { loggedIn, type TestPlayer } from '#server/testPlayer';

const YEAR = 365 * secondsADay;

/** The stakes of the events' draws, which the player must hold. */
const stakes = (['luckyEggCoin', 'firecrackers', 'luckCion', 'coupon'] satisfies CounterKey[])
  .map((counter) => [itemType[counter], 1_000_000]);

const battleOf = (level: number) => (
  { killNum: 0, maxHarm: 1, check: signResult([level, 0, 1], developmentSignWord) }
);

const repeat = (times: number, callback: () => void) => {
  for (let done = 0; done < times; done++) callback();
};

/**
 * What earns a letter when its season or event ends, by the letter's title. The server refuses it while the season or
 * event isn't open.
 */
const contests: Record<string, (player: TestPlayer, who: Who) => unknown> = {
  竞技场赛季奖励: (player) => player.ask('GetZgPkData', {}),
  // A match may be lost, and then earns nothing, so the score is simply given.
  王者之路排行奖励: ({ game }, who) => game.edit((context) => kingRoad.add(context, 20), who),
  欢乐钵钵鸡排行奖励: (player) => repeat(10, () => player.ask('EatSkewers', { times: 10 })),
  幸运扭蛋排行奖励: (player) => repeat(10, () => player.ask('TurnCapsules', { times: 10 })),
  砸金蛋排行奖励: (player) => repeat(10, () => player.ask('HitEgg', { times: 10 })),
  金龙送福排行奖励: (player) => repeat(10, () => player.ask('LightLanterns', { id: 5 })),

  跨服竞技赛季奖励(player, who) {
    const { userID, serverId } = player.ask('LadderOpponents', {}).gameZgPkTopBasicData[3];
    player.ask('LadderChallenge', { targetUserId: userID, targetServerIndex: serverId });
    // This challenge, too, may have been lost.
    player.game.edit((context) => new Ladder(context).climb(context.globalId, 400), who);
  },

  // With two friends the player wins the easiest raid.
  真龙宝藏排行奖励(player) {
    const { treasure } = player.ask('DragonTreasure', {});
    const { friendList } = player.ask('FriendList', {});
    const [{ cfgId: id }] = treasure.toSorted((one, other) => one.power - other.power);
    player.ask('RaidTreasure', { id, friendIds: friendList.slice(0, 2).map((friend) => friend.id) });
  },

  世界BOSS排行奖励(player) {
    const { bossId, bossHp } = player.ask('StartWorldBoss', {});
    player.ask('WorldBossResult', { bossId, allHarm: bossHp, ...battleOf(bossId) });
  },

  三国争霸奖励(player) {
    if (!player.ask('CampWar', {}).hegemonyUserData.nation) player.ask('JoinCamp', { id: 1 });
    const wave = player.ask('CampWar', {}).hegemonyUserData.combatHistory + 1;
    player.ask('StartWarWave', { combatHistory: wave });
    player.ask('WarWaveWon', { combatHistory: wave, ...battleOf(wave) });
  },

  联盟积分榜排行奖励: (player) => player.ask('LeagueWarApply', {}),
};

export const contestLetters = Object.keys(contests);

/** Logs in and enters every open contest. Returns the titles of the letters that this has earned. */
export function takePart(game: GameServer, who: Who): string[] {
  const player = loggedIn(game, who);
  game.edit((context) => context.grant(stakes), who);
  return contestLetters.filter((title) => {
    try {
      contests[title](player, who);
      return true;
    } catch (error) {
      if (error instanceof Refusal) return false;
      throw error;
    }
  });
}

/** Seconds that add up to a year: from a few seconds to months, and some from one evening's world boss to another's. */
export function unevenJumps(): number[] {
  const chance = new Chance(1);
  const jumps = [8 * secondsAnHour];
  for (let visit = 0; visit < 12; visit++) jumps.push(chance.int(1, 3) * secondsADay);
  for (const most of [60, secondsAnHour, secondsADay, 9 * secondsADay, 45 * secondsADay])
    jumps.push(chance.int(1, most), chance.int(1, most), most);
  return [...jumps, YEAR - jumps.reduce((sum, jump) => sum + jump)];
}
