/** The new-server events of the week and of the month. */
import { defineMainEntry } from '#core/mainEntries';
import { refresh } from '#net/request';
import { endsSoon, nextLocalMonday } from '#shared/activity/index';
import { monthRed, weekRed } from './record.ts';
import { UI_Activity } from './UI_Activity.tsx';

/** Whether the week's events are about to end, by the device's week, not by the server's. */
const isEnding = () => endsSoon(nextLocalMonday());

defineMainEntry({
  name: 'btn_Activity',
  label: '限时活动',
  icon: 'drum',
  open: () => refresh('NewServerState', {}, () => UI_Activity.show()),
  red: () => weekRed() || monthRed(),
  waits: true,
  bubbles: () => [{ text: isEnding() ? '活动即将结束' : '新活动开启', every: 15 }],
  events: ['newMonthEventData_change'],
});
