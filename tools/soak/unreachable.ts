const NO_WAY = 'No button and no jump leads there';

/** The windows that no run can reach, by their prefabs' names, and why. */
export const unreachable: Readonly<Record<string, string | undefined>> = {
  UIFriendGeneral: NO_WAY,
  awardTip: NO_WAY,
  getBuyAward: NO_WAY,
  jiasu: NO_WAY,
  UIPrivacy: 'Asks for consent on hosts that want it: OPPO, vivo, Huawei and others',
  iosPay: 'Opens in ByteDance on an iPhone',
  selectPay: 'Opens in the channel TapTap',
};
