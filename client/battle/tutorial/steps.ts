/** Every step of the tutorial. Showing a step moves `guideNum` on to the next, which then waits for its window. */
import type { OwnTarget } from './targets.ts';

/** What follows when a step has been done, or cannot be. */
export interface Transition {
  /** The step whose end analytics hear of. */
  ends?: number;
  /** A jump to this step. */
  to?: number;
  /** The step that the server is to store. */
  reports?: number;
  /** `wait` hides the overlay until a window offers the next target; `lead` begins the next lesson if it is due. */
  overlay: 'close' | 'wait' | 'lead';
  /** The popups that offer themselves, which waited for the lesson, follow. */
  offers?: true;
}

export interface Step extends Pick<Transition, 'ends' | 'reports'> {
  /** The step that follows; by default the next whole number. */
  next?: number;
  /** A row of `guideStr`, or the words themselves; and the height at which they stand if that hides nothing. */
  says?: [words: number | string, y: number];
  /** The step whose start analytics hear of; by default this one. */
  starts?: number | false;
  /** Where the finger points. If this is left out, a window offers the target. */
  at?: OwnTarget;
  /** The finger shows a drag to this seat. */
  dragsTo?: [row: number, column: number];
  /** Open windows stay, although the finger points at the main screen. */
  keepsWindows?: true;
  /** The step pauses the battle, even the idle one. */
  stops?: true;
  /** A light shade: the window shows what has just been learnt, and the finger waits at its way out. */
  light?: true;
  done?: Transition;
  otherwise?: Transition;
}

const LOW = -310;
const MIDDLE = 0;
const FOOT = -655;
const stops = true;
const light = true;
const close = { overlay: 'close' } as const;
const wait = { overlay: 'wait' } as const;
const lead = { overlay: 'lead' } as const;

// dprint-ignore
export const steps: Record<number, Step | undefined> = {
  // The first general
  0: { at: { seat: [3, 1] }, says: [0, LOW], stops, keepsWindows: true },
  1: { says: [1, LOW], ends: 0, done: { ends: 1, ...close } },
  // The first draw
  2: { at: { button: 'btn_zm' }, says: [2, LOW], stops, keepsWindows: true },
  3: { says: [3, MIDDLE], ends: 2, done: { ends: 3, ...wait }, otherwise: { ends: 3, to: 5, ...wait } },
  4: { done: lead },
  5: { at: { seat: [5, 3] }, says: [4, LOW], ends: 4 },
  6: { says: [5, LOW], ends: 5, done: { ends: 6, ...lead }, otherwise: lead },
  // A level for a general
  7: { at: { general: 3 }, says: [6, LOW], reports: 7 },
  8: { ends: 7 },
  9: { ends: 8, reports: 10, light, done: { ends: 9, ...lead } },
  10: { at: { button: 'btn_levelStart' }, done: { ends: 10, ...close } },
  // The lord's skill
  11: { at: { slot: 0 }, says: [7, LOW], stops },
  12: { says: [8, LOW], ends: 11, done: { ends: 12, ...close }, otherwise: { to: 13, ...close } },
  // An achievement, and the general that it brings
  13: { at: { button: 'btn_taskjump' }, says: [9, LOW], stops },
  14: { ends: 13, otherwise: { to: 16, ...lead } },
  15: { ends: 14, starts: false, reports: 16, done: lead },
  16: { at: { seat: [3, 3] }, says: [10, LOW], starts: 15, stops },
  17: { next: 24, says: [11, LOW], ends: 15, starts: 16, done: { ends: 16, ...lead }, otherwise: lead },
  24: { at: { general: 3 }, dragsTo: [3, 5], says: [12, LOW], reports: 24, stops, done: { reports: 25, ...close } },
  // The floors
  25: { at: { button: 'btn_cz' }, says: [13, MIDDLE], stops },
  26: { says: [14, MIDDLE], ends: 25 },
  27: { ends: 26 },
  28: { ends: 27, reports: 29, light, done: lead },
  // Novice tasks, bonds
  29: { at: { button: 'xsTask' }, says: [15, LOW], stops, done: { ends: 29, to: 33, reports: 33, ...lead } },
  33: { next: 35, at: { button: 'btn_jban' }, says: [16, MIDDLE], stops },
  35: { ends: 33, starts: false, reports: 36, light, done: close },
  // The lord's window
  36: { at: { button: 'btn_zg' }, says: [17, MIDDLE], stops },
  37: { says: [18, LOW], ends: 36 },
  38: { next: 40, ends: 37, reports: 40, light, done: { ends: 38, ...close } },
  // The trial, the bosses, the caverns
  40: { at: { button: 'btn_zt' }, says: [19, LOW], stops },
  41: { says: [20, LOW], ends: 40 },
  42: { next: 44, ends: 41, starts: false, reports: 44, done: close },
  44: { at: { button: 'btn_zt' }, says: [21, LOW], stops },
  45: { says: [22, LOW], ends: 44 },
  46: { ends: 45, starts: false, done: { reports: 47, ...close } },
  47: { at: { button: 'btn_zt' }, says: [23, LOW], stops },
  48: { says: [24, LOW], ends: 47 },
  49: { ends: 48, starts: false, done: { to: 300, reports: 300, ...close } },
  // A divine weapon, and the arena
  300: { at: { button: 'btn_zg' }, says: [25, MIDDLE], stops },
  301: { says: [26, LOW], ends: 300 },
  302: { says: [27, MIDDLE], ends: 301 },
  303: { says: [28, MIDDLE], ends: 302, otherwise: { to: 306, reports: 304, ...lead } },
  304: { ends: 303, starts: false, reports: 304 },
  305: { starts: false, done: lead },
  306: { at: { button: 'btn_zt' }, says: [29, MIDDLE], stops },
  307: { says: [29, MIDDLE], ends: 306, done: { ends: 307, reports: 308, ...close } },
  // Assists
  308: { at: { button: 'btn_zg' }, says: [30, MIDDLE], stops },
  309: { says: [31, LOW], ends: 308 },
  310: { says: [32, 100], ends: 309, otherwise: { to: 312, reports: 312, ...close } },
  311: { ends: 310, done: { ends: 311, reports: 312, ...close } },
  // The ranch, and the first mount
  312: { next: 312.1, at: { button: 'btn_manor' }, says: [33, MIDDLE], stops },
  312.1: { next: 313, ends: 312, starts: 313 },
  313: { says: [34, LOW], ends: 312 },
  314: { says: [35, LOW], ends: 313, done: { reports: 315, ...wait }, otherwise: { to: 316, reports: 315, ...wait } },
  315: { says: [36, 300], ends: 314 },
  316: { ends: 315, done: lead },
  317: { at: { button: 'btn_zg' }, says: [37, MIDDLE], ends: 316, stops },
  318: { says: [38, LOW], ends: 317 },
  319: { says: [39, MIDDLE], ends: 318 },
  320: {
    says: [40, MIDDLE], ends: 319, done: { ends: 321, to: 322, reports: 322, offers: true, ...close },
    otherwise: { to: 322, reports: 322, ...close },
  },
  // The relic dig
  322: { at: { button: 'btn_manor' }, says: ['主公，遗迹功能开启，可以前往庄园查看哦', MIDDLE], stops },
  323: { says: ['传说这里埋藏着上古宝藏，可以挖出神奇的宝物', MIDDLE], ends: 322 },
  324: {
    says: ['点击地面可以进行挖掘，挖掘会消耗镐头持久，越高级的镐头耐久越高', FOOT],
    ends: 323, done: wait, otherwise: { reports: 327, ...close },
  },
  325: { says: ['哇，真幸运，你挖到了宝箱，打开它', FOOT], ends: 324, reports: 327, done: close },
  // Astrology
  400: { at: { button: 'btn_zm' }, says: [41, MIDDLE], stops },
  401: { ends: 400 },
  402: { says: [42, MIDDLE], ends: 401, done: { reports: 403, ...wait }, otherwise: { reports: 403, ...close } },
  403: { says: [43, MIDDLE], ends: 402, done: close },
};

export const nextOf = (step: number): number => steps[step]?.next ?? step + 1;
