/** The boss invasion, with its bounty pass and its essence shop. */
import { defineScreenJump } from '#core/navigation/windows';
import { refresh } from '#net/request';
import { defineExpedition } from '#shared/expedition/index';
import { invasion } from './record.ts';
import { UI_shenShop } from './UI_shenShop.ts';
import { UI_Yjrq } from './UI_Yjrq.ts';

defineExpedition('invasion', {
  open: (whileOpen) => refresh('DailyBoss', {}, whileOpen(() => UI_Yjrq.show())),
  // Either boss with health left keeps the expedition running, so a daily boss at 0 doesn't close
  // it while the world boss lives.
  isRunning: () => invasion.daily.bossHp > 0 || invasion.world.bossHp > 0,
  events: ['invasion_change', 'worldBossHp_change'],
});

defineScreenJump('UI_shenShop', UI_shenShop);
