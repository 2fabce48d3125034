/** What the server's replies do to the lord's record. */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { transformation } from '#core/GameConst';
import { learntLevel } from '#core/lordSkills';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';
import { hostGlue } from '#net/hostGlue';
import { onLogin } from '#net/login';
import type { CommonData } from '#protocol/messages/common';
import { isAura } from '#rules/lord/skills';
import { skillResetPrice } from '#rules/scriptTables';

declare module '#core/events' {
  interface GameEvents {
    /** The lord's level, skills, slots or skill points changed. */
    lord_change: void;
  }
}

/** A push may come before the tables have. */
const capped = (level: number) => Math.min(level, vv.gameMgr.zgList?.zgList.length ?? Infinity);

const auraLevels = () => vv.gameMgr.zSkillList?.filter(isAura).map(learntLevel).join();

function setSkills(skillLvMap: CommonData[], pointsGained: number): void {
  const lord = g_DataMgr.zhugData, auras = auraLevels();
  lord.skillLvMap = transformation(skillLvMap);
  lord.skillPoint += pointsGained;
  // The auras are part of the generals' stats; computing those anew ends what a running skill has set in them.
  if (auraLevels() !== auras) controllers.g_gameContol?.updataWJJban();
  G.event.emit('lord_change');
}

function setSlots(szSkill: number[]): void {
  g_DataMgr.zhugData.szSkill = szSkill;
  controllers.g_UIControl?.setSkillBtn();
}

G_onMessage.on('GetZgData', ({ level, expNum, talent, szSkill, skillLvMap, generalCheer, zgPower }) => {
  const lord = g_DataMgr.zhugData;
  lord.jjcData.zgPower = zgPower;
  lord.level = capped(level);
  lord.generalCheer = generalCheer;
  g_DataMgr.setPinfoTo({ expNum });
  setSlots(szSkill);
  setSkills(skillLvMap, talent - lord.skillPoint);
});

G_onMessage.on('PlayerUpgrade', ({ level, talent, szSkill, skillLvMap }) => {
  const lord = g_DataMgr.zhugData;
  lord.level = capped(lord.level + level);
  hostGlue.reportLordLevel(lord.level);
  // The battle shows a slot that has opened when the end screen has gone.
  lord.szSkill = szSkill;
  setSkills(skillLvMap, talent);
});

// A reconnect during the battle leaves the store as it is, and a level or a reset may have been lost with the line.
onLogin(({ level, talent, talentResetNum, zgData }) => {
  const lord = g_DataMgr.zhugData;
  if (capped(level) <= lord.level && talentResetNum <= lord.pointCZNum) return;
  if (capped(level) > lord.level) hostGlue.reportLordLevel(capped(level));
  lord.level = capped(level);
  lord.pointCZNum = talentResetNum;
  setSlots(zgData.szSkill);
  setSkills(zgData.skillLvMap, talent - lord.skillPoint);
});

G_onMessage.on('UpSkill', ({ skillLvMap, talent }) => setSkills(skillLvMap, -talent));

G_onMessage.on('PutOnSkill', ({ szSkill }) => {
  setSlots(szSkill);
  G.event.emit('lord_change');
});

G_onMessage.on('ResetSkill', ({ skillLvMap, talent }) => {
  g_DataMgr.setPinfoBy({ yxCoin: -skillResetPrice(g_DataMgr.zhugData.pointCZNum++) });
  setSkills(skillLvMap, talent);
});
