/** The koi pond: its line on the recruit page, and the popup in which the koi general is picked. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';
import { NO_KOI } from '#rules/generals/koiPond';
import { recruitPanels } from '#shared/generals/recruitHall';
import { View_KoiLine } from './View_KoiLine.tsx';

recruitPanels.push({ view: View_KoiLine });

G_onMessage.on('SetXycWjData', (_reply, { id, disXyc: chooses }) => {
  g_DataMgr.pinfo.xycWj = chooses ? id : NO_KOI;
  G.event.emit('JinlichiUpdate');
});
