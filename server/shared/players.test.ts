import { describe, expect, test } from 'vitest';
import { mount } from '#content/tables/lord/mounts';
import { lordSkins } from '#content/tables/lord/skins';
import { zgEquipList } from '#content/tables/lord/weapons';
import { longestName } from '#rules/names';
import { secondsADay } from '../core/index.ts';
import { newestServer, preparedServers } from '../game.ts';
import { loggedIn, testServer } from '../testPlayer.ts';
import { ownPlayer, playersOf } from './index.ts';

const computersOf = (...args: Parameters<typeof playersOf>) =>
  playersOf(...args).filter(({ computer }) => computer);

describe('the computer players', () => {
  test.each(Object.entries(preparedServers).slice(1))(
    'are near rivals of the account %s',
    (_, serverIndex) => {
      testServer().edit((context) => {
        const own = ownPlayer(context);
        const rivals = computersOf(context, 'server');
        for (const measure of ['stage', 'power', 'lordPower'] as const) {
          const shares = rivals.map((rival) => rival[measure] / own[measure]);
          expect(shares.filter((share) => share > 0.75 && share < 1.25).length, measure)
            .toBeGreaterThanOrEqual(3);
          expect(Math.max(...shares), measure).toBeGreaterThan(0.95);
        }
      }, { serverIndex });
    },
  );

  test('leave no stage of an old server without a neighbour, and never fall back', () => {
    const game = testServer();
    const stagesNow = () => game.edit((context) => computersOf(context, 'server').map(({ stage }) => stage));
    const early = stagesNow();
    game.moveClock(45 * secondsADay);
    const late = stagesNow();
    expect(late.every((stage, place) => stage >= early[place])).toBe(true);
    for (let stage = 1; stage <= 2000; stage++) {
      expect(late.some((other) => Math.abs(other - stage) <= 5 + 0.2 * stage), `stage ${stage}`).toBe(true);
    }
    expect(Math.max(...late)).toBeLessThan(3600);
  });

  test.each([newestServer.id, preparedServers.stage8600])(
    'have names of their own and real gear (%i)',
    (serverIndex) => {
      testServer().edit((context) => {
        const rivals = computersOf(context, 'group');
        const names = new Set(rivals.map(({ name }) => name));
        expect(names.size).toBe(rivals.length);
        expect(
          [...names].filter((name) => !/^电脑·\p{Script=Han}+$/u.test(name) || name.length > longestName),
        ).toEqual([]);
        const known = (rows: readonly { id: number }[], id: number) => rows.some((row) => row.id === id);
        expect(
          rivals.filter(({ lord: { look: { skinId, weaponryId, horseId } } }) =>
            !known(lordSkins, skinId) || (weaponryId && !known(zgEquipList, weaponryId))
            || (horseId && !known(mount, horseId))
          ),
        ).toEqual([]);
      }, { serverIndex });
    },
  );

  test('wear different skins on a podium', () => {
    testServer().edit((context) => {
      const strongest = computersOf(context, 'server').sort((one, other) => other.power - one.power);
      const skins = strongest.slice(0, 3).map(({ lord }) => lord.look.skinId);
      expect(new Set(skins).size, skins.join()).toBe(3);
    }, { serverIndex: preparedServers.stage2000 });
  });

  test.each(['电脑·赵子龙', '\u200b电脑·赵子龙', '电\u200d脑·赵子龙'])(
    'cannot be impersonated by %j',
    (Name) => {
      expect(() => loggedIn().ask('SetUserInfo', { Name })).toThrow('电脑玩家');
    },
  );

  test.each(['\u200b', '\u3164', '\u2800 \u2800', '\u0301'])(
    'are told from %j, which nobody could see',
    (Name) => {
      expect(() => loggedIn().ask('SetUserInfo', { Name })).toThrow('名字须为');
    },
  );
});

describe('the player card', () => {
  const serverIndex = preparedServers.stage300;

  test('shows an account of the group, by either of its ids', () => {
    const asker = loggedIn(testServer(), { serverIndex });
    const other = loggedIn(asker.game, { serverIndex: serverIndex + 1 });
    other.ask('SetUserInfo', { Name: '阿斗' });
    const { id, power, level, curSZArr } = other.login();
    const card = asker.ask('CheckUserInfo', { id, serverIndex: serverIndex + 1 });
    expect(card).toMatchObject({ nikeName: '阿斗', Power: power, gkNum: 300, level });
    expect(card.generalList.map(({ wjId }) => wjId).sort()).toEqual(curSZArr.map(({ id }) => id).sort());
    expect(asker.ask('CheckUserInfo', { id: card.id })).toEqual(card);
  });

  test.each([
    [0, 0],
    [2, 0],
    [-1, 0],
    [90_081, 0],
    [90_001, 999],
    [90_001, newestServer.id],
    [2 ** 53 - 1, 0],
  ])(
    'of the id %i on the server %i is refused',
    (id, server) => {
      const asker = loggedIn(testServer(), { serverIndex });
      expect(() => asker.ask('CheckUserInfo', { id, serverIndex: server })).toThrow('该玩家不存在');
    },
  );
});
