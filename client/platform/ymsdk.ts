const recordNames = [
  'app_loading',
  'app_loading_compelet',
  'guide_main',
  'gk_enter',
  'gk_result',
  'gk_win',
  'gk_fail',
  'shopFreshVideo',
  'yjzlVideo',
  'xsflVideo',
  'xslbVideo',
  'doubleVideo',
  'flboxVideo',
  'signVideo',
  'cjVideo',
  'overDoubleVideo',
  'bossAgainVideo',
  'gameJiasVideo',
  'bosstzVideo',
  'jbbjVideo',
  'yjybjVideo',
  'heisFreshVideo',
  'gk_awardGet',
  'sign',
  'jbtkj',
  'jbtLq',
  'jbtyjLq',
  'wjup',
  'wjjjie',
  'wjjs',
  'wjzmOne',
  'wjzmTen',
  'zgup',
] as const;
export type RecordName = typeof recordNames[number];

/** The names under which screens call the hooks. @public */
export const g_RecordCount = Object.fromEntries(recordNames.map((name) => [name, name])) as {
  [Name in RecordName]: Name;
};

/** Hooks for one more reporting service. None is connected, so they do nothing. */
export const G_ymsdkMgr = {
  gameClick(_record: RecordName): void {},
  gameClickBy(_record: RecordName, _value: number): void {},
  guideStep(_record: RecordName, _step: number): void {},
  gameGK(_record: RecordName, _stage: number): void {},
  /** `step`: 0 offered, 1 watched, 2 not watched. */
  gameVideo(_record: string, _step: 0 | 1 | 2): void {},
  gameWJAct(_record: RecordName): void {},
};
