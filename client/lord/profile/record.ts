/** What the server's replies do to the lord's record. */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { transformation } from '#core/GameConst';
import { learntLevel } from '#shared/lord/lordSkills';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { hostGlue } from '#net/hostGlue';
import { onLogin } from '#net/login';
import type { CommonData } from '#protocol/messages/common';
import { isAura } from '#rules/lord/skills';
import { skillResetPrice } from '#rules/scriptTables';

/** A level, but no higher than the table goes. A push may come before the tables have. */
const capped = (level: number) => Math.min(level, vv.gameMgr.zgList?.zgList.length ?? Infinity);

const auraLevels = () => vv.gameMgr.zSkillList?.filter(isAura).map(learntLevel).join();

function setSkills(skillLvMap: CommonData[], pointsGained: number): void {
  const lord = g_DataMgr.zhugData;
  const auras = auraLevels();
  lord.skillLvMap = transformation(skillLvMap);
  lord.skillPoint += pointsGained;
  // The auras are part of the generals' stats; computing those anew ends what a running skill has set in them.
  if (auraLevels() !== auras) controllers.g_gameContol?.updataWJJban();
  G.event.emit('lord_change');
}

function setLevel(level: number): void {
  g_DataMgr.zhugData.level = capped(level);
  g_DataMgr.setPinfoTo({ level: capped(level) });
}

function setSlots(szSkill: number[]): void {
  g_DataMgr.zhugData.szSkill = szSkill;
  controllers.g_UIControl?.setSkillBtn();
}

book('GetZgData', ({ expNum }) => ({ balance: { expNum } }));
G_onMessage.on('GetZgData', ({ level, talent, szSkill, skillLvMap, generalCheer, zgPower }) => {
  const lord = g_DataMgr.zhugData;
  lord.jjcData.zgPower = zgPower;
  setLevel(level);
  lord.generalCheer = generalCheer;
  setSlots(szSkill);
  setSkills(skillLvMap, talent - lord.skillPoint);
});

// The award has already booked all of the experience won; the levels that it gave use up their part of it.
book('PlayerUpgrade', ({ level: gained }) => {
  const from = g_DataMgr.zhugData.level - 1;
  const rows = vv.gameMgr.zgList?.zgList.slice(from, from + gained) ?? [];
  return { cost: { expNum: rows.reduce((sum, { experience }) => sum + experience, 0) } };
});
G_onMessage.on('PlayerUpgrade', ({ level, talent, szSkill, skillLvMap }) => {
  const lord = g_DataMgr.zhugData;
  setLevel(lord.level + level);
  // Not by `setSlots`: the battle shows a slot that has opened once the end screen has gone.
  lord.szSkill = szSkill;
  setSkills(skillLvMap, talent);
});

const reportLevel = () => hostGlue.reportLordLevel(g_DataMgr.zhugData.level);

// The level also rises with a reconnect, when the push was lost.
onLogin(() => G.event.hold('level_change', reportLevel, g_DataMgr));

G_onMessage.on('UpSkill', ({ skillLvMap, talent }) => setSkills(skillLvMap, -talent));

G_onMessage.on('PutOnSkill', ({ szSkill }) => {
  setSlots(szSkill);
  G.event.emit('lord_change');
});

book('ResetSkill', () => ({ cost: { yxCoin: skillResetPrice(g_DataMgr.zhugData.pointCZNum) } }));
G_onMessage.on('ResetSkill', ({ skillLvMap, talent }) => {
  g_DataMgr.zhugData.pointCZNum++;
  setSkills(skillLvMap, talent);
});
