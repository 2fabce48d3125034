import { expect, test } from 'vitest';
import { TestPlayer } from '../core/testPlayer.ts';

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
