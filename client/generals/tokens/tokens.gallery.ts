import { featureServices } from '#shared/featureServices';
import type { Context } from '#server/core/index';
import { type Gallery, startGame } from '#testing';
import { heroToken } from './record.ts';
import { UI_tokenDetails } from './UI_tokenDetails.tsx';
import { UI_TokenMerge } from './UI_TokenMerge.ts';
import { UI_wearToken } from './UI_wearToken.tsx';

function wearTheBest({ account: { generals } }: Context): void {
  const [first, second] = generals.seats.map(({ id }) => generals.owned[id] ?? {});
  Object.assign(first, { token: { id: 901, cfgId: 3006, skillGroup: [4003, 4040, 4008] } });
  Object.assign(second, { token: { id: 902, cfgId: 3003, skillGroup: [4020] } });
}

function general(prepare = wearTheBest) {
  const game = startGame({ account: 'stage2000', prepare });
  featureServices.openGeneral?.(game.account.generals.seats[0].id);
  return game.wait(0.5);
}

const bag = (prepare?: typeof wearTheBest) => general(prepare).tap('btn_token').wait(0.3);

function details(kind: number) {
  const game = bag();
  for (const token of heroToken.all.filter(({ cfgId }) => cfgId === kind).slice(0, 1))
    UI_tokenDetails.show(token);
  return game.wait(0.3);
}

function refineSome(context: Context): void {
  context.grant([[3002, 5]]);
  const free = Object.values(context.account.tokens.free).filter(({ cfgId }) => cfgId === 3002);
  for (const token of free.slice(0, 3)) token.skillGroup = [4008];
}

function forge() {
  const game = bag(refineSome);
  UI_TokenMerge.show(heroToken.free(3002)[0]);
  return game.wait(0.3);
}

export const gallery: Gallery = {
  'tokens-general': () => general(),
  'tokens-bag': () => bag(),
  'tokens-bag-empty': () => bag(({ account }) => account.tokens.free = {}),
  'tokens-details': () => details(3006),
  'tokens-details-worn': () => details(3003),
  'tokens-refine': () => details(3006).tap('btn_xilian').tap('btn_lock'),
  'tokens-refine-fresh': () => details(3004).tap('btn_xilian').wait(0.3),
  'tokens-merge': () => forge().tap('btn_yjtj'),
  'tokens-merge-strike': () => forge().tap('btn_yjtj').tap('btn_hc').wait(0.1),
  'tokens-merge-all': () => forge().tap('btn_yjhc').wait(0.3),
  'tokens-change'() {
    bag();
    UI_wearToken.show({});
  },
};
