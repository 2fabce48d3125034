import { expect, test } from 'vitest';
import { TestPlayer } from '../../testPlayer.ts';

test('a gift code pays once, a second name costs jade, and both are kept', () => {
  const player = new TestPlayer();
  player.login();
  expect(player.ask('SetUserInfo', { Name: '阿斗' }).YxCoin).toBe(0);
  expect(() => player.ask('SetUserInfo', { Name: '玄德' })).toThrow('妖鸡玉不足');
  expect(player.ask('GetCdkAward', { cdk: ' daji666' }).award.yxCoin).toBe(666);
  expect(() => player.ask('GetCdkAward', { cdk: 'DAJI666' })).toThrow('已经使用');
  expect(() => player.ask('SetUserInfo', { Name: '<b>玄德' })).toThrow('字符');
  player.ask('SetUserInfo', { Name: '玄德🐔' });
  expect(player.login()).toMatchObject({ nikeName: '玄德🐔', yxCoin: 566 });
});

test('a deleted account is gone, and its id is not given again', () => {
  const player = new TestPlayer();
  const { id } = player.login();
  player.ask('SetUserInfo', { Name: '阿斗' });
  expect(player.ask('DeleteAccount', {}).success).toBe(true);
  expect(() => player.ask('GetCoin', {})).toThrow('请先登录');
  expect(player.login()).toMatchObject({ id: id + 1, nikeName: '' });
});

test('each perk pays once, and only when it is due', () => {
  const player = new TestPlayer();
  player.login();
  expect(() => player.ask('ClubAward', { id: 1 })).toThrow('尚未完成');
  expect(() => player.ask('ReviewAward', {})).toThrow('暂未开启');
  expect(player.ask('ClubData', { data: 'nonsense' }).code).toBe(1);
  player.ask('ClubData', { data: btoa(JSON.stringify({ dataList: [{ dataType: { type: 1 }, value: 1 }] })) });
  player.ask('ReviewAsked', {});
  for (const call of ['SideAward', 'ClubAward', 'ReviewAward'] as const) {
    expect(player.ask(call, { id: 1 }).award).not.toEqual({});
    expect(() => player.ask(call, { id: 1 })).toThrow('已领取');
  }
});
