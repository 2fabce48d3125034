/** The floors building: a tower of workshops that fill their boxes as time passes. */
import { g_DataMgr } from '#core/g_DataMgr';
import { defineMainEntry } from '#core/mainEntries';
import { clientOnly } from '#core/PDA';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { rolePath } from '#rules/roles';
import { cbsUp } from './cbsUp.ts';
import { TCkuoj } from './TCkuoj.ts';
import { TCyjlq } from './TCyjlq.ts';
import { builtFloors, checkJubaoTowerRed, hasFullBox } from './tower.ts';
import { UIchuz } from './UIchuz.ts';
import { workerOf } from './Workshop.tsx';

declare module '#core/screens/popups' {
  interface Popups extends ByPath<UIchuz | TCkuoj | cbsUp | TCyjlq> {}
}

// The floors' stored times run with the clock, and the tower asks for them as it opens.
clientOnly(g_DataMgr, 'chuZData.czTimeData', 'chuZData.awardNum');

registerPopups(UIchuz, TCkuoj, cbsUp, TCyjlq);

defineMainEntry({
  name: 'btn_cz',
  label: '聚宝塔',
  icon: 'ingot',
  open: () => UIchuz.show(),
  windowPictures: () => builtFloors().map((floor) => rolePath(workerOf(floor))),
  red: checkJubaoTowerRed,
  waits: hasFullBox,
  events: ['loucID_change', 'floors_change'],
});
