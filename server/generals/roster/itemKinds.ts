import { generalOfType, isGeneral, isGeneralSkin } from '#rules/items';
import { type ItemKind, itemType } from '../../core/index.ts';
import { grantSkin } from '../../shared/skins.ts';
import { addGeneral, rowOf, skinListFor } from './roster.ts';

const cards: ItemKind = {
  matches: isGeneral,
  grant(context, type, count, award) {
    const wjId = generalOfType(type);
    const owned = context.account.generals.owned[wjId];
    const general = owned ?? addGeneral(context, wjId);
    const spare = owned ? count : count - 1;
    // The client makes this exchange of cards for coins itself, so the award lists the cards.
    if (general.isDuiHuan) context.grant([[itemType.jjCoin, spare * rowOf(wjId).dhnum]]);
    else general.chipNum += spare;
    // Each copy gets an entry of its own, because the client keeps no spare cards from one that brings a new general.
    (award.generalList ??= []).push(...Array.from({ length: count }, () => ({ wjId, chipNum: 1 })));
  },
};

const skins: ItemKind = {
  matches: isGeneralSkin,
  grant(context, type, count, award) {
    grantSkin(context, type, count, award, () => {
      skinListFor(context.account, type).push(type);
      (award.SkinList ??= []).push(type);
    });
  },
};

export const itemKinds = [cards, skins];
