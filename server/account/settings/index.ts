import { computerMark, isNamed, longestName, renamePrice, visiblePartOf } from '#rules/names';
import { type Feature, type Items, itemType, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    settings: {
      usedCodes: string[];
      feedback: { time: number; title: string; content: string }[];
    };
  }
}

const longestFeedback = 500;
const keptFeedback = 20;

const giftCodes = new Map<string, Items>([
  ['DAJI666', [[itemType.yxCoin, 666], [itemType.coin, 6666]]],
  ['TAOYUAN', [[itemType.zmCoin, 10]]],
]);

export const settings: Feature = {
  start: () => ({ settings: { usedCodes: [], feedback: [] } }),

  handlers: {
    /** Changes the name and the picture. The first name is free, and so is every picture. */
    SetUserInfo(context, { Name, HeadIcon }) {
      const { account } = context;
      const name = Name.trim();
      const visible = visiblePartOf(name);
      if (!visible || [...name].length > longestName) refuse(`名字须为1至${longestName}个字`);
      if (visible.startsWith(computerMark)) refuse('这个名字留给电脑玩家了');
      // Other players' clients show names as rich text and load the picture.
      if (/[<>\p{Cc}]/u.test(name)) refuse('名字含有不能使用的字符');
      if (!/^(https:\/\/\S{1,500})?$/.test(HeadIcon)) refuse('头像地址有误');
      const price = isNamed(account.name) && account.name !== name ? renamePrice : 0;
      context.spend([[itemType.yxCoin, price]]);
      account.name = name;
      account.headIcon = HeadIcon;
      return { Name: name, HeadIcon, YxCoin: price };
    },

    GetCdkAward(context, { cdk }) {
      const code = cdk.trim().toUpperCase();
      const gift = giftCodes.get(code) ?? refuse('兑换码不存在');
      const { usedCodes } = context.account.settings;
      if (usedCodes.includes(code)) refuse('该兑换码已经使用过了');
      usedCodes.push(code);
      return { award: context.grant(gift) };
    },

    SendFeedback({ account, now }, { title, content }) {
      if (!content.trim()) refuse('您未编辑建议');
      if ([...title + content].length > longestFeedback) refuse('内容太长了，请精简后再发送');
      account.settings.feedback = [...account.settings.feedback, { time: now, title, content }].slice(
        -keptFeedback,
      );
      return {};
    },

    DeleteAccount(context) {
      context.erased = true;
      return { success: true };
    },
  },
};
