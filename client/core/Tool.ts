import { fmtAwardData } from './awards/format.ts';
import { gameOverAward, showAward, showAwardTips } from './awards/show.ts';
import { setClickEvent } from './display/clicks.ts';
import {
  dressLord,
  playEffectWithTrackEvent,
  setLordSpain,
  setMonsterSpain,
  setWjSkin,
  setWjSpain,
  setzgWing,
} from './display/figures.ts';
import { getKeyByPtype } from './display/itemLook.ts';
import { createItem, setCost, setItem, setItemIcon, setMingwenIcon } from './display/items.ts';
import { autoRenderUI, getSpriteFrameFromAtlas, setBreathingAnim } from './display/nodes.ts';
import { linkToPlayerCard, setHeadIcon } from './display/remotePictures.ts';
import { jumpTo } from './navigation/jumps.ts';
import { isEnough } from './store/counters.ts';
import { changeBinNumber } from './util/collections.ts';
import { getAttrStr } from './util/text.ts';

export type { AwardEntry } from './awards/entry.ts';
export type { Award } from './awards/format.ts';
export { defineJumpTarget } from './navigation/jumps.ts';

/** What windows use to show the things of the game. */
export const Tool = {
  // Awards and costs
  showAward,
  gameOverAward,
  showAwardTips,
  fmtAwardData,
  isEnough,
  // Items
  setItem,
  createItem,
  setItemIcon,
  setCost,
  setMingwenIcon,
  getKeyByPtype,
  getAttrStr,
  // Figures
  setHeadIcon,
  linkToPlayerCard,
  setWjSkin,
  setWjSpain,
  setMonsterSpain,
  setLordSpain,
  dressLord,
  setzgWing,
  playEffectWithTrackEvent,
  // Nodes
  setClickEvent,
  setBreathingAnim,
  autoRenderUI,
  getSpriteFrameFromAtlas,
  // Others
  jumpTo,
  changeBinNumber,
};
