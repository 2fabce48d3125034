/** The lord: his record, his window and his skills. */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { defineMainEntry } from '#core/mainEntries';
import { defineFeature } from '#core/PDA';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { vv } from '#core/vv';
import { refresh } from '#net/request';
import { suitStats } from '#rules/lord/suits';
import { featureServices } from '#shared/featureServices';
import { wornPieces } from '#shared/lord/gear';
import { lordWindow } from '#shared/lord/lordWindow';
import { LordData } from './sheet.ts';
import { doorPlaces, tabPlaces } from './places.ts';
import './record.ts';
import { hasSkillRed } from './skills.ts';
import { TCspym } from './TCspym.tsx';
import { UIzhug } from './UIzhug.tsx';

/**
 * Gives `PDA.zhug` its type. The key has to match the name passed to defineFeature below.
 */
declare module '#core/PDA' {
  interface Features {
    zhug: LordData;
  }
}

declare module '#core/screens/popups' {
  interface Popups extends ByPath<UIzhug | TCspym> {}
}

defineFeature('zhug', () => new LordData());
registerPopups(UIzhug, TCspym);

// Registers a function, so the suit bonus is worked out from the pieces worn at the time of asking
// and not from those worn at loading.
lordWindow.sources.add((base) => ({
  stats: suitStats(vv.gameMgr.zgList.zgsuit, wornPieces(), (uid) => G.gc.zqskill[uid], base),
}));

// The reply may find the player gone to the arena.
featureServices.openLord = (tab) =>
  refresh('GetZgData', {}, () => controllers.g_gameContol && UIzhug.show(tab));

/**
 * A function too, so open states and red dots are read afresh on each question.
 */
const places = () => [...tabPlaces(), ...doorPlaces()];

defineMainEntry({
  name: 'btn_zg',
  label: '主公',
  icon: 'crown',
  open: () => featureServices.openLord?.(),
  // The entry lights up for a skill or for a single red place, so a dot inside the window can be
  // noticed from outside.
  red: () => hasSkillRed() || places().some(({ isRed }) => isRed),
  waits: () => places().some(({ isWaiting }) => isWaiting),
  // A getter, since the main screen asks only as it loads, when all places are known.
  get events() {
    const ofPlaces = places().flatMap(({ feature }) => feature.events ?? []);
    // Several features may name the same event, or one of the three given here; the set keeps each
    // name once.
    return [...new Set(['lord_change', 'updateHeroSx', 'gkNum_change', ...ofPlaces] as const)];
  },
});
