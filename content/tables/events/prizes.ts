/** Names for the prizes of events that have no counter. */
import { generalType } from '#rules/items';

/** Bags and cards are opened as they are granted. */
export const bag = { jade: 15, largeJade: 16, gold: 19, mythicCard: 28, randomCard: 29 };

export const token = { bronze: 3001, tiger: 3002, phoenix: 3003, tortoise: 3004, dragon: 3005 };

/** The generals and skins that no recruiting gives. */
export const rare = {
  zuoCi: generalType(56),
  zuoCiSkin: 156002,
  jiangWei: generalType(57),
  liuShan: generalType(58),
  liuShanSkin: 158002,
  maDai: generalType(59),
  maDaiSkin: 159002,
  caoZhi: generalType(60),
};

/** Events and the fish pond are the only sources of wings. */
export const wing = {
  fiveColours: 401101,
  roc: 401201,
  phoenix: 401301,
  silk: 401401,
  leviathan: 401501,
  blueBird: 401601,
  cicada: 401701,
  butterfly: 401801,
  sunCrow: 401901,
  clockwork: 402001,
  white: 402101,
  kite: 402201,
  bat: 402301,
  dragon: 402401,
};
