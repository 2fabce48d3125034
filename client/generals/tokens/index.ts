/** The tokens that generals wear: their bag, refining and merging. */
import { PDA } from '#core/PDA';
import { vv } from '#core/vv';
import { unlocks } from '#rules/unlocks';
import { generalEntries } from '#shared/generals/generalEntries';
import { areTokensOpen, heroToken } from './record.ts';
import { showWornToken } from './pieces.tsx';
import { UI_heroToken } from './UI_heroToken.tsx';

const mayWear = (id: number) => areTokensOpen() && PDA.General.isHaveThisGeneral(id);

generalEntries.push({
  name: 'btn_token',
  label: '令牌',
  icon: 'tokenIron',
  locked: () => !areTokensOpen(),
  open(id, whileOpen) {
    if (!areTokensOpen()) return vv.configMgr.addTips(`通关主线${unlocks.tokens.gkNum}关开启`);
    if (!mayWear(id)) return vv.configMgr.addTips('未获得武将');
    heroToken.getHeroToken(whileOpen(() => {
      heroToken.onClickWj = id;
      UI_heroToken.show();
    }));
  },
  draw: (button, id) => showWornToken(button, mayWear(id) ? heroToken.getWjToken(id)?.cfgId : undefined),
  red: (id) => mayWear(id) && heroToken.getTokenRed(id),
  events: () => [],
});
