/*
 * Builds a table from names to functions, which open a window or tooltip when they are called.
 * `after`, `tooltip` and `modeRules` put the call of `startCore` inside the returned function and
 * ahead of the opening, so building the table opens nothing. The entries at the end are made from
 * `rulesPrefabs`, so a page added there gets its entry here too.
 */
import { ItemCell } from '#kit';
import { type Gallery, show, startCore } from '#testing';
import { UIManager } from '../screens/UIManager.ts';
import { vv } from '../vv.ts';
import { rulesPrefabs } from './rules.prefab.tsx';
import type { TCwf } from './TCwf.ts';
import { UI_Alert } from './UI_Alert.ts';
import { UI_Wanfa } from './UI_Wanfa.ts';

const after = (open: () => void) => () => {
  startCore();
  open();
};

const tooltip = (type: number, x: number, y: number) => () =>
  startCore().tap(show(<ItemCell item={[type, 1]} x={x} y={y} zIndex={-1} />));

const modeRules = (fill: (rules: TCwf) => void) =>
  after(() => UIManager.showPrefab('prefab/hall/TCwf', fill));

const nothing = () => {};

/**
 * The spread at the end turns indices, which start at 0, into the types of `UI_Wanfa`, which start
 * at 1: index 13 becomes "rules-14" and opens type 14.
 */
export const gallery: Gallery = {
  'dialog-alert': after(() => UIManager.alert({ text: '服务器正在维护，请稍后再来。', okcall: nothing })),
  'dialog-alert-long': after(() =>
    UIManager.alert({
      title: '停服更新与补偿公告',
      text: '妖鸡啃断了网线，工匠正在抢修。'.repeat(12),
      okcall: nothing,
      cancelcall: nothing,
    })
  ),
  'dialog-question': after(() =>
    UI_Alert.show({
      title: '提示',
      content: '<b>是否花费代金券购买<color=#b5322d>每日特惠礼包</c>？</b>',
      showCancel: true,
      cost: [49, 64_800],
      jump: 1,
    })
  ),
  'dialog-question-free': after(() => UI_Alert.show({ content: '是否重置全部技能？', cost: [2, 0] })),
  'dialog-rules-bosses': modeRules((rules) => rules.setShow(0)),
  'dialog-rules-trial': modeRules((rules) => rules.setShow(1)),
  'dialog-rules-caverns': modeRules((rules) => rules.setShow(3)),
  'dialog-rules-long': modeRules((rules) => rules.setShow(2)),
  'dialog-tooltip-left': tooltip(2, -300, 0),
  'dialog-tooltip-top': tooltip(20003, 300, 720),
  'dialog-tips': after(() => {
    // A plain text and one with a colour tag are raised without a pause between them, so the two
    // tips have to share the screen.
    for (const text of ['妖鸡玉不足', '恭喜获得：<color=#fd44e9>招募令×10</color>'])
      vv.configMgr.addTips(text);
  }),
  ...Object.fromEntries(
    rulesPrefabs.map((_, index) => [`rules-${index + 1}`, after(() => UI_Wanfa.show(index + 1))]),
  ),
};
