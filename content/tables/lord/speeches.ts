/** What the lord says on the field. The battle asks for the rows by their ids. */
const speeches = [
  ['金币见底了，\n打几关再说！'],
  ['今天的鸡有点难啃……', '胜败乃兵家常事，升级去！', '我不是输了，\n是饿了。', '换个站位，\n再来一次！'],
  ['别让鸡过来！'],
  ['还有武将闲着呢，快上阵！'],
  ['我的技能可以升级了！'],
  ['妖鸡玉不多了，做做任务吧。'],
  ['有新技能可以学了！'],
  ['我这身衣裳可以升级了！'],
  ['该看看我的神兵了！'],
  ['拖动武将，\n可以换位置哦。'],
  ['同阵营的武将一起上阵更厉害。'],
  ['今晚吃鸡，\n明晚也吃鸡。'],
  ['别让鸡过来！\n我只有一条命！'],
  ['点一下妖鸡，\n大家就一起打它。'],
  ['战士守拐角，\n射手站中间。'],
];

export const zgSpeekStr = speeches.map((speekArr, index) => ({ id: index + 1, speekArr }));
