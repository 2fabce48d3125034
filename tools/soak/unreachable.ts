const NO_DOOR = 'No button and no jump leads there';

/** The windows that no run can reach, by their prefabs' names, and why. */
export const unreachable: Readonly<Record<string, string | undefined>> = {
  UIFriendGeneral: NO_DOOR,
  awardTip: NO_DOOR,
  getBuyAward: NO_DOOR,
  jiasu: NO_DOOR,
  UIPrivacy: 'Asks for consent on hosts that want it: OPPO, vivo, Huawei and others',
  iosPay: 'Opens in ByteDance on an iPhone',
  selectPay: 'Opens in the channel TapTap',
};
