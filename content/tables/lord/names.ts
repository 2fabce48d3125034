/** A random name takes each of its three parts from another row. */
export interface NameRow {
  id: number;
  prefix: string;
  middle: string;
  suffix: string;
}

/**
 * Places and epithets of the Three Kingdoms, and double surnames. With surnames of one character, many a name would be
 * a real person's, politicians among them.
 */
const prefixes = `
  常山 江东 西凉 荆州 幽州 冀州 青州 南阳 襄阳 洛阳 渔阳 当阳 江陵 武陵 广陵 汉中 隆中 关中
  蜀中 中原 天水 渭水 洛水 祁山 泰山 颍川 汝南 淮南 琅琊 陇西 河东 巴蜀 涿郡 谯郡 真定 巨鹿
  清河 北海 东莱 五原 雁门 武威 敦煌 扶风 长安 邺城 新野 赤壁 柴桑 剑阁 官渡 建业 白帝
  白袍 铁骑 虎贲 虎豹 龙骧 鹰扬 骁骑 折冲 伏波 锦帆 青囊 铜雀 桃园 茅庐
  羽扇 七星 八阵 偃月 金戈 龙胆 游侠 军师 都督 校尉 神算 国士 飞将
  诸葛 司马 夏侯 公孙 太史 皇甫 上官 欧阳 东方 慕容 令狐 长孙 宇文 司徒 南宫 西门 轩辕 独孤 百里 淳于
`.trim().split(/\s+/);

/** Chosen so that no middle and suffix together are a well-known politician's given name, or a taunt. */
const middles = '子文伯仲叔季元彦孟玄皓天朗飞凌苍澄明景承思怀安定守啸弘广修致栖如慕听望问知倚牧跃'
  + '一千九惊逐破镇擎御乘踏追揽映傲寒秋晴星月晨皎晓赤丹墨玉绣书鸣凤麟鸿鹤松竹兰梦灵逸悠静嘉永世俊英浩博启行从绍亦之雨雪渡海山';

const suffixes = '龙虎鹏麟风云雷霆岳川江河海涛峰林松柏竹梅兰荷霜雪月星辰阳光辉明华英杰豪魁威武勇毅'
  + '德霄义礼雁桓诚衡通远骏羽翼飞扬腾然之安宁鼎晏岑泰樽瑜琳瑶珂璇歌弦琴书墨砚卿君侯郎生舟帆尘烟霞岚溪汀渊钧戈策略谋缨骁昂轩逍';

export const nameGroup = prefixes.map((prefix, index): NameRow => ({
  id: index + 1,
  prefix,
  middle: middles[index],
  suffix: suffixes[index],
}));
