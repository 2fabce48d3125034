/** What raises generals and the lord. */
import { mountup } from '#content/tables/lord/mounts';
import { lordSkins } from '#content/tables/lord/skins';
import { forgeCost, wornPieces } from '#rules/generals/growth';
import { FIRST_MOUNT } from '#rules/lord/mounts';
import { FIRST_WEAPON } from '#rules/lord/weapons';
import type { Context } from '#server/core/context';
import { type OwnedGeneral, raisedOf } from '#server/generals/roster/roster';
import { tables } from '#server/generals/roster/tables';
import { ask, type Openings } from './opening.ts';

const PLENTY = 1000;

/**
 * The general in the first seat. This is the account's own object, so whatever is assigned to it
 * changes the account.
 */
const seatedGeneral = ({ account: { generals: { owned, seats } } }: Context) => owned[seats[0].id]!;

/**
 * Takes the change when the table of openings is built and the context when the opening runs. The
 * change is written into the seated general, and only the general's id goes into the request.
 * Openings that need more fields call the inner function themselves and spread its result.
 */
const withGeneral = (change: Partial<OwnedGeneral>) => (context: Context): { id: number } => {
  const general = Object.assign(seatedGeneral(context), change);
  return { id: general.wjId };
};

/** The ids of new tokens of one kind. */
function newTokens(context: Context, kind: number, count: number): number[] {
  // Has to be read before the grant, as the new tokens are expected to get the ids that follow it.
  // With a lastId of 40 and a count of 5, the result is 41 to 45.
  const { lastId } = context.account.tokens;
  context.grant([[kind, count]]);
  return Array.from({ length: count }, (_, index) => lastId + 1 + index);
}

const IRON_TOKEN = 3000;
const EMPEROR_TOKEN = 3006;

/**
 * Sets the first weapon to the given level, with chips to spare and a lord of high level. The
 * weapon must already be in the lord's weaponry, or the assignment throws. Resetting starts from
 * level 5, so that there is something to undo.
 */
const weaponAt = (Level: number) => ({ account: { lord } }: Context): { id: number } => {
  const weapon = lord.weaponry.find(({ WeaponryId }) => WeaponryId === FIRST_WEAPON)!;
  Object.assign(weapon, { Level, JjLevel: 1, ChipNum: PLENTY });
  lord.level = PLENTY;
  return { id: FIRST_WEAPON };
};

/**
 * Besides raising the mount, this puts the lord on it, which Dismount relies on. AdvanceMount
 * passes the level of the first row of mountup with isup: a row at index 9 gives level 10.
 */
const mountAt = (sLv: number) => ({ account: { lord } }: Context): { id: number } => {
  Object.assign(lord.horses.find(({ sID }) => sID === FIRST_MOUNT)!, { sLv, sNum: PLENTY });
  Object.assign(lord, { level: PLENTY, equipHorse: FIRST_MOUNT });
  return { id: FIRST_MOUNT };
};

/**
 * Works on the last skin in the knapsack, whichever that is, and throws if the knapsack is empty.
 */
const skinAt = (glv: number) => ({ account: { lord } }: Context): { id: number } => {
  const skin = lord.knapsack.at(-1)!;
  Object.assign(skin, { glv });
  lord.level = PLENTY;
  return { id: skin.gID };
};

const SOUL = 20001;
const slot = { xhType: 1, xhIndex: 1 };

/**
 * Grants one soul and asks for it to be worn by the general in the first seat. TakeOffStarSoul
 * sends the very same request twice, first to wear the soul and then to take it off.
 */
function wearableSoul(context: Context) {
  context.grant([[SOUL, 1]]);
  return { generalId: seatedGeneral(context).wjId, ...slot, xhId: SOUL };
}

export const growthOpenings: Openings = {
  UpQuality: withGeneral({ jjLevel: 1, chipNum: PLENTY }),
  ResolveGeneral: (context) => ({ generalList: [{ ...withGeneral({ chipNum: PLENTY })(context), num: 3 }] }),
  AllUpGeneralEquip: (context) => ({
    ...withGeneral({ level: 300, jjLevel: 3, equipList: [1, 1, 1, 1] })(context),
    lv: 5,
  }),
  UpGeneralEquip: (context) => ({
    ...withGeneral({ level: 300, jjLevel: 3, equipList: [1, 1, 1, 1] })(context),
    index: 1,
    lv: 1,
  }),
  AllResetGeneralEquip: withGeneral({ level: 300, jjLevel: 3, equipList: [20, 20, 20, 20] }),
  ResetGeneral: withGeneral({ level: 300, jjLevel: 3 }),
  // Asks for the skin that the general wears already, so nothing has to be unlocked.
  UseGeneralSkin(context) {
    const { wjId, curSkinId } = seatedGeneral(context);
    return { generalId: wjId, skinId: curSkinId };
  },
  ForgeEquip(context) {
    // The general is raised first, because the worn pieces are worked out from the raised state.
    const general = Object.assign(seatedGeneral(context), {
      level: 700,
      jjLevel: 7,
      equipList: [640, 640, 640, 640],
      foundryDeplete: [0, 0, 0, 0],
    });
    const [piece] = wornPieces(tables, general.wjId, raisedOf(general));
    const [material, count] = forgeCost(piece)!;
    // Grants three times the cost of the first piece, the one that equipIndex 0 names: a cost of
    // 20 gives 60 of the material.
    context.grant([[material, 3 * count]]);
    return { generalId: general.wjId, equipIndex: 0 };
  },

  // The request holds a list of groups, here a single group of five tokens.
  MergeTokens: (context) => ({ ids: [newTokens(context, IRON_TOKEN, 5)] }),
  RefineToken: (context) => ({ id: newTokens(context, EMPEROR_TOKEN, 1)[0], lockSkill: [] }),

  WearStarSoul: wearableSoul,
  TakeOffStarSoul(context) {
    const request = wearableSoul(context);
    ask(context, 'WearStarSoul', request);
    return request;
  },
  ResolveStarSouls(context) {
    // More than the request uses up: five are granted and two resolved.
    context.grant([[SOUL, 5]]);
    return { starSoulList: [{ id: SOUL, num: 2 }] };
  },
  BuyStarSoul(context) {
    // Asked for what it does to the account; the reply isn't used.
    ask(context, 'StarSoulShop', {});
    return { id: 1 };
  },

  UpSkill({ account: { lord } }) {
    Object.assign(lord, { level: PLENTY, talent: PLENTY });
    return { id: 1 };
  },
  DownGeneralCheer({ account }) {
    const slots = account.lord.generalCheer;
    // Finds the first filled place. The request counts places from 1: slots of 0, 0, 7 give id 3
    // and generalId 7. With all places empty, it would name id 0 and no general.
    const place = slots.findIndex((general) => general > 0);
    return { id: place + 1, generalId: slots[place] };
  },

  PutOnWeaponry: (context) => ({ ...weaponAt(1)(context), isPutOn: true }),
  UpWeaponry: weaponAt(1),
  ResetWeaponry: weaponAt(5),
  ResolveWeaponry: (context) => ({ weaponry: [{ key: weaponAt(1)(context).id, value: 3 }] }),

  RideMount: mountAt(1),
  Dismount: mountAt(1),
  LevelUpMount: (context) => ({ ...mountAt(1)(context), lv: 1 }),
  AdvanceMount: mountAt(1 + mountup.findIndex(({ isup }) => isup)),
  ResetMount: mountAt(5),
  DecomposeMounts: (context) => ({ horses: [[mountAt(1)(context).id, 3]] }),

  PutOnSkin: (context) => ({ ...skinAt(1)(context), isPutOn: true }),
  ExchangeSkin({ account: { lord } }) {
    lord.level = PLENTY;
    // Takes the first skin in the table that the lord lacks and whose unlock isn't negative. Once
    // all of those are owned, the id is undefined.
    const isOwned = (id: number) => lord.knapsack.some(({ gID }) => gID === id);
    return { id: lordSkins.find(({ id, unlock }) => unlock >= 0 && !isOwned(id))?.id };
  },
  UpSkin: skinAt(1),
  ResetSkin: skinAt(5),

  DevourWings({ account: { wings } }) {
    // Any wing with chips left will do as food, and one of its chips is offered. If there is none,
    // this throws.
    const food = Object.values(wings.owned).find(({ chip }) => chip > 0)!.cfgId;
    // Puts the worn wing, the one that is fed, at a low level, so that it has room to grow.
    wings.owned[wings.worn].level = 1;
    return { wingId: wings.worn, wingList: [], wingChipMap: { [food]: 1 } };
  },
};
