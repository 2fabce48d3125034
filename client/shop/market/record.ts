/** The market's records: the weapons lie here, and the specials, generals and skins in the store's `signData`. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly, defineFeature } from '#core/PDA';
import { session } from '#core/session';
import { vv } from '#core/vv';
import { chance } from '#engine';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import { type AwardPair, generalOfType } from '#rules/items';
import { DAILY_REFRESHES, drawGoods, freshStates } from '#rules/market';
import { videoCost } from '#rules/videos';
import { onVipUp } from '#shared/privileges';

declare module '#core/PDA' {
  interface Features {
    Heishi: Data_Heishi;
  }
}

declare module '#core/events' {
  interface GameEvents {
    market_change: void;
  }
}

class Data_Heishi {
  /** The weapons on offer: the id of a row of `exchanges`, and the purchases left. */
  sbBuyStata: { key: number; value: number }[] = [];
  /** The refreshes of the weapons: left today, and allowed a day. */
  sbUpdateNum = 0;
  maxUpdateNum = DAILY_REFRESHES;

  init({ sbBuyStata, sbUpdateNum }: Pick<Data_Heishi, 'sbBuyStata' | 'sbUpdateNum'>): void {
    this.sbBuyStata = sbBuyStata.map((entry) => ({ ...entry }));
    this.sbUpdateNum = sbUpdateNum;
  }
}

export const heishi = defineFeature('Heishi', () => new Data_Heishi());

// These fields come with a page of the market, not with the login.
clientOnly(heishi, 'maxUpdateNum');
clientOnly(g_DataMgr, 'signData.maxhsUpdateNum', 'signData.maxmrjxUpdateNum', 'chuZData.shopTime');

/** Draws up to six of the owned generals, for a server that sends no list of them. */
function drawGenerals() {
  const owned = vv.gameMgr.hsList.filter(({ propType }) =>
    g_DataMgr.generalRecord(generalOfType(propType))?.getType === 1
  );
  return drawGoods(chance, owned, 6);
}

const pairOf = ({ propType, getNum }: { propType: number; getNum: number }): AwardPair => [propType, getNum];

// The replies of the first two pages name no award: the row at the position is what was bought.
book('BuyShopData', ({ id, yxCoin }) => ({
  gain: [pairOf(g_DataMgr.signData.jxGoodList[id - 1])],
  // The first good is free, whatever the reply says of its price.
  cost: id === 1 ? {} : { yxCoin },
}));
book('BuyHsShopData', ({ id, jjCoin }) => ({
  gain: [pairOf(g_DataMgr.signData.hsGoodList[id - 1])],
  cost: { jjCoin },
}));
book('BuyGeneralSkin', ({ yxCoin }) => ({ cost: { yxCoin } }));
book('BuySbShopData', ({ adamaCoin }) => ({ cost: { adamaCoin } }));
book(['UpdateShopData', 'UpdateHsShopData', 'UpdateSbShopData'], () => ({
  cost: videoCost(session.platformName),
}));

/** Follows a reply like `G_onMessage.on`, and then announces the change. */
const keep: typeof G_onMessage.on = (name, write) =>
  G_onMessage.on(name, (reply, asked) => {
    write(reply, asked);
    G.event.emit('market_change');
  });

const writeSign = (fields: Partial<typeof g_DataMgr.signData>) => Object.assign(g_DataMgr.signData, fields);

/** Asks for the page of generals after a message without their list. If the page has none either, it is drawn. */
function requireGenerals({ hsGoodList }: Pick<typeof g_DataMgr.signData, 'hsGoodList'>): void {
  if (hsGoodList.length === 0) refresh('GetCurHsShopData');
}

onLogin(({ signData }, isReconnect) => {
  heishi.init(signData);
  // The first login comes before the tables, and the page is fetched whenever the market opens.
  if (isReconnect) requireGenerals(signData);
});
keep('DailyUpdate', (push) => {
  heishi.init(push);
  requireGenerals(push);
});
onVipUp(({ marketRefreshes }) => {
  const { signData } = g_DataMgr;
  signData.shopUpdateNum += marketRefreshes;
  signData.maxmrjxUpdateNum += marketRefreshes;
  signData.hsUpdateNum += marketRefreshes;
  signData.maxhsUpdateNum += marketRefreshes;
  heishi.sbUpdateNum += marketRefreshes;
  heishi.maxUpdateNum += marketRefreshes;
  G.event.emit('market_change');
});

keep('GetCurShopData', ({ jxGoodList, jxBuyStata, shopTime, updateNum, maxUpdateNum }) => {
  writeSign({ jxGoodList, jxBuyStata, shopUpdateNum: updateNum, maxmrjxUpdateNum: maxUpdateNum });
  g_DataMgr.chuZData.shopTime = shopTime;
});
keep('UpdateShopData', ({ jxGoodList, shopTime }) => {
  writeSign({ jxGoodList, jxBuyStata: freshStates(), shopUpdateNum: g_DataMgr.signData.shopUpdateNum - 1 });
  g_DataMgr.chuZData.shopTime = shopTime;
});
keep('BuyShopData', ({ id }) => g_DataMgr.signData.jxBuyStata[id - 1] = 1);

keep('GetCurHsShopData', ({ hsGoodList, hsBuyStata, updateNum, maxUpdateNum }) => {
  writeSign({ hsGoodList, hsBuyStata, hsUpdateNum: updateNum, maxhsUpdateNum: maxUpdateNum });
  if (hsGoodList.length === 0) writeSign({ hsGoodList: drawGenerals(), hsBuyStata: freshStates() });
});
keep('UpdateHsShopData', (reply) => {
  const { hsGoodList } = reply;
  writeSign({ hsGoodList, hsBuyStata: freshStates(), hsUpdateNum: g_DataMgr.signData.hsUpdateNum - 1 });
  requireGenerals(reply);
});
keep('BuyHsShopData', ({ id }) => g_DataMgr.signData.hsBuyStata[id - 1] = 1);

keep('BuyGeneralSkin', ({ id }) => g_DataMgr.signData.skinBuyStata[id - 1] = 0);

keep('GetCurSbShopData', (page) => {
  heishi.init(page);
  heishi.maxUpdateNum = page.maxUpdateNum;
});
keep(
  'UpdateSbShopData',
  ({ sbBuyStata }) => heishi.init({ sbBuyStata, sbUpdateNum: heishi.sbUpdateNum - 1 }),
);
keep('BuySbShopData', ({ id }) => heishi.sbBuyStata[id - 1].value--);
