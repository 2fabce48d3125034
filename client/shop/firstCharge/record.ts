/** The record of the first-charge box; `rules/firstCharge.ts` explains its code. */
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { onPurchase, purchase } from '#platform/purchase';
import type { ReplyOf } from '#protocol/calls';
import {
  afterClaim,
  afterPurchase,
  type BoxRecord,
  isBoxDue,
  LAST_BOX,
  NO_BOX,
  tierOf,
} from '#rules/firstCharge';
import { goodsTypes } from '#rules/goods';

declare module '#core/PDA' {
  interface Features {
    Newbie: Data_Newbie;
  }
}

declare module '#core/events' {
  interface GameEvents {
    NewbieChange: void;
  }
}

class Data_Newbie implements BoxRecord {
  newbieBox = NO_BOX;
  getNewbieAward = false;

  init({ newbieBox, getNewbieAward }: BoxRecord): void {
    this.newbieBox = newbieBox <= LAST_BOX ? newbieBox : NO_BOX;
    this.getNewbieAward = getNewbieAward;
    G.event.emit('NewbieChange');
  }

  buyFirstCharge(bought: () => void): void {
    purchase(goodsTypes.firstCharge, tierOf(this.newbieBox), bought);
  }

  toGetNewbieBox(got: (reply: ReplyOf<'GetNewbieBox'>) => void): void {
    request('GetNewbieBox', {}, got);
  }

  checkRed(): boolean {
    return isBoxDue(this);
  }
}

export const newbie = defineFeature('Newbie', () => new Data_Newbie());

onLogin(({ privilegeCard }) => newbie.init(privilegeCard));
G_onMessage.on('DailyUpdate', (push) => newbie.init(push));
G_onMessage.on('GetNewbieBox', () => newbie.init(afterClaim(newbie)));
onPurchase(goodsTypes.firstCharge, () => newbie.init(afterPurchase(newbie)));
