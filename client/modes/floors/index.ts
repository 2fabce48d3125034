/** The floors building: a tower of workshops that fill their boxes as time passes. */
import { defineMainEntry } from '#core/mainEntries';
import { clientOnly } from '#core/PDA';
import { store } from '#core/store/records';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { cbsUp } from './cbsUp.ts';
import { TCkuoj } from './TCkuoj.ts';
import { TCyjlq } from './TCyjlq.ts';
import { checkJubaoTowerRed } from './tower.ts';
import { UIchuz } from './UIchuz.ts';

declare module '#core/screens/popups' {
  interface Popups extends ByPath<UIchuz | TCkuoj | cbsUp | TCyjlq> {}
}

// The floors' times run with the clock, and the tower asks for them as it opens.
clientOnly(store, 'chuZData.czTimeData', 'chuZData.awardNum');

registerPopups(UIchuz, TCkuoj, cbsUp, TCyjlq);

defineMainEntry({
  name: 'btn_cz',
  label: '聚宝塔',
  icon: 'ingot',
  open: () => UIchuz.show(),
  red: checkJubaoTowerRed,
  events: ['loucID_change', 'floors_change'],
});
