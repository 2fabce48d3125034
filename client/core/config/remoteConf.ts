export interface Camp {
  name: string;
  color1: string;
  color2: string;
  /** By how many percent the camp raises each attribute. */
  buff: Record<string, number>;
}

export interface RemoteConf {
  gameTopNotice: string[];
  /** How fast a notice moves, in view units a second. */
  noticeSpeed: number;
  /** Seconds between two notices. */
  noticeInterval: number;
  /** The entries of the expedition hub by their place, each with the stages that open it. */
  zhengzhan: Record<number, { name: string; unlockLimit: number }>;
  sanguo: {
    openTip: string;
    /** When the camp war is open, in seconds from Monday 00:00 in UTC+8; the start lies inside, the end outside. */
    openTimes: { startTime: number; endTime: number }[];
    zhenying: Record<number, Camp>;
  };
}

export const builtInSettings = (): RemoteConf => ({
  gameTopNotice: [
    'Morvaska6服火爆开启中，新服活动多多，福利满满。',
    '本游戏绿色健康，坚决抵制外挂和一切破坏游戏平衡的行为，欢迎玩家举报和反馈建议',
  ],
  noticeSpeed: 120,
  noticeInterval: 300,
  zhengzhan: {
    1: { name: '妖鸡试炼', unlockLimit: 30 },
    2: { name: 'Boss挑战', unlockLimit: 60 },
    3: { name: '副本挑战', unlockLimit: 100 },
    4: { name: '三国争霸', unlockLimit: 0 },
    5: { name: '妖鸡入侵', unlockLimit: 500 },
    6: { name: '竞技场', unlockLimit: 200 },
    8: { name: '真龙宝藏', unlockLimit: 1700 },
    9: { name: '闯天关', unlockLimit: 1800 },
    10: { name: '王者之路', unlockLimit: 2000 },
  },
  sanguo: {
    openTip: '每周五00:00-周六24:00',
    openTimes: [{ startTime: 345600, endTime: 518400 }],
    zhenying: {
      1: { name: '魏国', color1: '#06c7ff', color2: '#00deff', buff: { atk: 10 } },
      2: { name: '蜀国', color1: '#ffc000', color2: '#ffd200', buff: { atk: 10 } },
      3: { name: '吴国', color1: '#30ff00', color2: '#2aff00', buff: { atk: 10 } },
    },
  },
});
