/** A random name takes each of its three parts from another row. */
export interface NameRow {
  id: number;
  prefix: string;
  middle: string;
  suffix: string;
}

const prefixes = `赵 钱 孙 李 周 吴 郑 王 冯 陈 卫 蒋 沈 韩 杨 朱 秦 许 何 吕 张 孔 曹 严 华 金 魏 陶 姜 谢
  邹 柏 云 苏 潘 葛 范 彭 鲁 韦 马 方 袁 柳 唐 薛 雷 贺 罗 傅 齐 顾 孟 黄 穆 萧 姚 邵 祁 宋 庞 纪 舒 项 祝 董
  梁 杜 蓝 季 江 颜 郭 梅 林 钟 徐 高 夏 凌 诸葛 司马 夏侯 公孙 太史 皇甫 上官 欧阳 东方 慕容 令狐 长孙 宇文
  司徒 南宫 西门 轩辕 独孤 百里 淳于`.split(/\s+/);

const middles = '子文伯仲叔季元公孟玄云天长飞凌青清明景承思怀安定守正弘广修远若如慕听望问知无不小'
  + '一千九惊逐破镇擎御乘踏追揽映傲寒秋春星月晨昭晓紫丹墨玉锦书剑凤麟鸿鹤松竹兰梦灵逸悠静嘉永世俊英浩博启行从少亦之雨雪江海山';

const suffixes = '龙虎鹏麟风云雷霆岳川江河海涛峰林松柏竹梅兰荷霜雪月星辰阳光辉明华英杰豪雄威武勇毅'
  + '德仁义礼智信忠达通远翔羽翼飞扬腾然之安宁平和康泰瑾瑜琳瑶珂璇歌弦琴书墨砚卿君侯郎生舟帆尘烟霞岚溪泉渊锋戈策略谋缨骁昂轩逍';

export const nameGroup = prefixes.map((prefix, index): NameRow => ({
  id: index + 1,
  prefix,
  middle: middles[index],
  suffix: suffixes[index],
}));
