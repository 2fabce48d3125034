/** The custom packs and the weekly rebates. */
import { defineMainEntry } from '#core/mainEntries';
import { refresh } from '#net/request';
import { customBox } from './record.ts';
import { UI_customBox } from './UI_customBox.tsx';

defineMainEntry({
  name: 'btn_customBox',
  label: '定制礼包',
  icon: 'edit',
  open: () => refresh('CustomPacks', {}, () => UI_customBox.show()),
  red: () => customBox.hasFreePack() || customBox.setTaskRed(),
  waits: true,
  events: ['customBox_change'],
});
