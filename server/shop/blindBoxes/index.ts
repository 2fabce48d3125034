/** The blind boxes: of three, the player may open all and keep one, once he has reached their stage. */
import { generalNpc } from '#content/tables/generals/cast';
import { Blindbox } from '#content/tables/shop/blindBoxes';
import { generalType } from '#rules/items';
import { recruitOdds } from '#rules/recruiting';
import { BLIND_BOXES } from '#rules/welfare';
import { type Account, checkUnlocked, type Context, type Feature, refuse, zeros } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    blindBoxes: { blindBoxIndex: number; blindBoxData: number[][] };
  }
}

const { mythic, legend, epic, rare } = recruitOdds;
const COMPANIONS = 9;

const closedBoxes = (blindBoxIndex: number) => ({
  blindBoxIndex,
  blindBoxData: zeros(BLIND_BOXES).map(() => []),
});

/** What a box holds: a red general whom no other box shows, and his companions, drawn by the odds of recruiting. */
function fillBox({ account, chance }: Context): number[] {
  const ofQuality = ({ quality }: { quality: number }) =>
    generalNpc.filter((row) => row.quality === quality).map(({ id }) => generalType(id));
  const shown = account.blindBoxes.blindBoxData.map(([first]) => first);
  const companion = () =>
    chance.pick(ofQuality(chance.weighted([legend, epic, rare], ({ percent }) => percent)));
  return [
    chance.pick(ofQuality(mythic).filter((type) => !shown.includes(type))),
    ...zeros(COMPANIONS).map(companion),
  ];
}

function boxOf(account: Account, id: number) {
  checkUnlocked(account, 'manghe');
  const { blindBoxIndex, blindBoxData } = account.blindBoxes;
  const { level } = Blindbox[blindBoxIndex - 1] ?? refuse('盲盒已全部领取');
  return { level, box: blindBoxData[id - 1] ?? refuse('盲盒不存在') };
}

export const blindBoxes: Feature = {
  start: () => ({ blindBoxes: closedBoxes(1) }),
  prepare({ account }, stage) {
    account.blindBoxes = closedBoxes(1 + Blindbox.filter(({ level }) => level < stage).length);
  },
  login: ({ account: { blindBoxes: { blindBoxIndex, blindBoxData } } }) => ({
    commonManageData: { blindBoxIndex, blindBoxData: blindBoxData.map((value) => ({ value })) },
  }),

  handlers: {
    BlindBoxes: ({ account }) => account.blindBoxes,

    OpenBlindBox(context, { id }) {
      const { box } = boxOf(context.account, id);
      if (box.length) refuse('这个盲盒已经打开了');
      box.push(...fillBox(context));
      return context.account.blindBoxes;
    },

    BlindBoxAward(context, { id }) {
      const { account } = context;
      const { level, box } = boxOf(account, id);
      if (!box.length) refuse('请先打开盲盒');
      if (account.gkNum < level) refuse(`通关${level}关可领取`);
      account.blindBoxes = closedBoxes(account.blindBoxes.blindBoxIndex + 1);
      return { ...account.blindBoxes, award: context.grant(box.map((type) => [type, 1])) };
    },
  },
};
