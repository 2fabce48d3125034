/*
 * Lists the mid bosses of the stages and the bosses of the invasions as short lines, which
 * `enemyRows` expands into full rows. Values are laid down in three layers: the defaults of
 * `enemyRows`, then what the group has in common, then the line's own traits, where the later
 * layer wins. Skills are named by id and must exist in the skill tables.
 */
import { enemyRows } from './row.ts';
import type { Bulk } from './types.ts';

/**
 * Both groups start from this, and single lines depart from it: 119 crosses fences with
 * `attackType` 2, and 139 to 141 are drawn as generals with `kind` 5.
 */
const boss = { kind: 2, attackType: 3, lordatk: 10 };

/**
 * Base health and the gain for each further level: `heavy` below has 6000 at level 1 and 6000 + 9
 * * 325 = 8925 at level 10.
 */
const light: Bulk = [900, 190];
const medium: Bulk = [4000, 250];
const heavy: Bulk = [6000, 325];
const huge: Bulk = [8500, 420];

/**
 * A line's `skills` follow the plain attack, so 100 ends up with the slots 1001 and 1004, while
 * 110, which names none, gets 1001 and the empty slot -1.
 */
export const midBosses = enemyRows(boss, [
  [100, 2005, '铁甲鸡', 130, heavy, 1, { skills: [1004] }],
  [101, 2006, '铁锅炖鸡', 130, heavy, 0.8, { skills: [1002] }],
  [102, 2007, '闻鸡起舞', 150, medium, 0.6, { skills: [1005] }],
  [103, 2008, '咸鱼翻身', 150, medium, 0.6, { skills: [1006] }],
  [104, 2011, '浪里白鸡', 150, medium, 0.6, { skills: [1007] }],
  [105, 2013, '半夜鸡叫', 150, medium, 0.6, { skills: [1008] }],
  [106, 2015, '铜墙铁鸡', 120, heavy, 1, { skills: [1009] }],
  [107, 2016, '汽锅鸡', 140, medium, 0.7, { skills: [1010] }],
  [108, 2017, '炸鸡', 150, medium, 0.5, { skills: [1011] }],
  [109, 2018, '大盘鸡', 130, heavy, 0.7, { skills: [1012] }],
  [110, 2009, '老母鸡', 110, [900, 420], 0.6],
  [111, 2019, '心灵鸡汤', 150, medium, 0.5, { skills: [1013] }],
  [112, 2020, '坏蛋鸡', 150, medium, 0.6, { skills: [1014] }],
  [113, 2021, '呆若木鸡', 120, heavy, 1, { skills: [1015] }],
  [114, 2022, '大锤八十', 130, heavy, 0.8, { skills: [1016], roadatk: 1000 }],
  [115, 2023, '手撕鸡', 140, heavy, 0.8, { skills: [1017] }],
  [116, 2025, '鸡毛令箭', 150, [3500, 215], 0.6, { skills: [1018] }],
  [117, 2026, '铁公鸡', 160, heavy, 0.6, { skills: [1019], AuraSkill: [1019] }],
  [118, 2027, '一线生鸡', 140, huge, 0.6, { skills: [1021] }],
  [119, 2031, '轰炸鸡', 140, [5500, 240], 0.5, { skills: [1011], attackType: 2 }],
  [120, 2032, '焉用牛刀', 140, [7500, 370], 0.8, { skills: [1025], AuraSkill: [1024] }],
  [121, 2033, '辣子鸡', 140, huge, 0.8, { skills: [1026], buffid: [1027] }],
  [122, 2036, '叫花鸡', 120, huge, 0.8, { skills: [1029] }],
  [123, 2037, '伏地鸡', 130, heavy, 0.6, { skills: [1030] }],
  [124, 2038, '搅拌鸡', 120, huge, 1.2, { skills: [1025], buffid: [1031] }],
  [136, 2001, '小鸡精', 190, light, 0.4],
  [137, 2002, '落汤鸡', 180, light, 0.6],
  [138, 2003, '三杯鸡', 170, medium, 0.6],
  [139, 18, '天籁弦音:蔡文姬', 130, medium, 0.8, { kind: 5 }],
  [140, 19, '千伤战神:周泰', 120, huge, 0.8, { kind: 5 }],
  [141, 24, '冢虎鬼才:司马懿', 130, heavy, 0.8, { kind: 5, skills: [5023] }],
  [142, 2033, '辣子鸡', 140, huge, 0.6, { skills: [1026] }],
]);

// In a fight the invading bosses' health comes from the server; these figures only measure their shields and heals.
const daily: Bulk = [50_000_000_000, 0];
const weekly: Bulk = [950_000_000_000, 0];
/**
 * Values for `ysBuff`. Here -1 stands for big skills, not for an empty slot.
 */
const [warriors, archers, strategists, bigSkills] = [1, 2, 3, -1];

/**
 * `type: 1` marks the whole group as invasion bosses. The daily ones name a job in `ysBuff`, or
 * big skills; the weekly ones name a nation in `zyys`.
 */
export const invaders = enemyRows({ ...boss, type: 1 }, [
  [125, 2039, '巨石毁灭者', 110, daily, 1, { skills: [1033, 1034], buffid: [1035], ysBuff: strategists }],
  [126, 2040, '金矿霸主', 130, daily, 1, { skills: [1037, 1038], AuraSkill: [1036], ysBuff: archers }],
  [127, 2041, '远古卫士', 100, daily, 1, { skills: [1040], buffid: [1039], ysBuff: bigSkills }],
  [128, 2042, '恶龙火鸡', 130, daily, 1, { skills: [1026, 1041], ysBuff: warriors }],
  [129, 2043, '骷髅鸡王', 120, daily, 1, { skills: [1043, 1044], AuraSkill: [1045], ysBuff: archers }],
  [130, 2044, '复仇幽魂', 130, daily, 1, { skills: [1046, 1047], AuraSkill: [1048], ysBuff: warriors }],
  [131, 2045, '熔岩巨兽', 110, daily, 1, { skills: [1049], ysBuff: warriors }],
  [132, 2046, '战争领主', 140, weekly, 1, { skills: [1051, 1052, 1053], zyys: 2 }],
  [133, 2047, '火焰领主', 140, weekly, 1, { skills: [1054, 1056, 1057], zyys: 3 }],
  [134, 2048, '暗影领主', 140, weekly, 1, { skills: [1058, 1059, 1060], zyys: 1 }],
  [135, 2049, '天灾领主', 140, weekly, 1, {
    skills: [1061, 1064],
    buffid: [1063],
    AuraSkill: [1062],
    zyys: 4,
  }],
]);
