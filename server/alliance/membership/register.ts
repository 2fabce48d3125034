/** The alliances of a server. Those of its computer players are made when somebody first looks. */
import { FLAG_PARTS, joinRule, post } from '#rules/alliance/membership';
import { localIdOf, serverOfId } from '#rules/globalIds';
import { type Scope, type ServerContext, serversIn, SharedTable } from '../../core/index.ts';
import { type Player, playersOf } from '../../shared/index.ts';
import { type Alliance, gainExp, nameOf } from './alliance.ts';

const alliances = new SharedTable<Alliance>('alliances', 'server');
const counters = new SharedTable<{ lastId: number }>('allianceIds', 'server');

/** The names of the computer players' alliances. They are enough that four servers of a group share none. */
// dprint-ignore
const computerNames = [
  '五虎上将', '江东子弟', '卧龙岗', '铜雀台', '西凉铁骑', '闻鸡起舞', '青梅煮酒', '草船借箭', '白马义从', '陷阵营',
  '竹林七闲', '虎豹骑', '锦帆水寨', '鸡肋研究会', '南中藤甲', '许都夜宵团', '赤壁烧烤摊', '无当飞军', '隆中茶馆', '空城琴社',
];
const computerNotices = [
  '每日签到，按时打鸡。来了就是兄弟！',
  '不求同年同月生，但求同锅吃炸鸡。',
  '本盟佛系，想起来就签个到。',
  'BOSS不等人，免费次数别浪费。',
  '广招贤士，管饭，鸡腿管够。',
];
const COMPUTER_ALLIANCES = computerNotices.length;
/** Of every seven computer players, one is in each of a server's five computer alliances, and two look for one. */
const SHARE_OUT_BY = 7;
/** The experience of such an alliance on its server's first day, so that it is ready for the war within a few more. */
const FIRST_EXP = 2000;
/** The experience that such an alliance is credited with for each day before somebody first looked. */
const DAILY_EXP = 1200;

/** The power that an applicant needs for those of these alliances that are not open to all. */
const LEAST_POWER = 50_000;

type Charter = Pick<Alliance, 'name' | 'notice'> & Partial<Alliance>;

function register(server: ServerContext, founder: Player, charter: Charter): Alliance {
  const alliance: Alliance = {
    id: ++counters.open(server, 'ids', () => ({ lastId: 100 })).lastId,
    serverIndex: server.serverIndex,
    flag: '1-1',
    level: 1,
    exp: 0,
    joinRule: joinRule.approval,
    minPower: 0,
    posts: { [founder.globalId]: post.president },
    applicants: [],
    founder: nameOf(founder),
    foundedAt: server.now,
    history: [],
    ...charter,
  };
  alliances.set(server, alliance.id, alliance);
  return alliance;
}

function populate(server: ServerContext): void {
  if (counters.get(server, 'ids')) return;
  const computers = playersOf(server, 'server').filter(({ computer }) => computer);
  computerNotices.forEach((notice, index) => {
    const members = computers.filter((_, place) => place % SHARE_OUT_BY === index);
    const number = server.serverIndex * COMPUTER_ALLIANCES + index;
    const isOpen = index % 2 === 0;
    const alliance = register(server, members[0], {
      name: computerNames[number % computerNames.length],
      notice,
      flag: `${number * 5 % FLAG_PARTS + 1}-${number * 7 % FLAG_PARTS + 1}`,
      joinRule: isOpen ? joinRule.open : joinRule.approval,
      minPower: isOpen ? 0 : LEAST_POWER,
      foundedAt: server.calendar.openingTime,
    });
    for (const [place, { globalId }] of members.entries())
      alliance.posts[globalId] ??= place === 1 ? post.vice : post.member;
    const gathered = Math.round((server.calendar.serverDay - 1) * DAILY_EXP * (1 - index / 12));
    gainExp(server, alliance, Math.max(FIRST_EXP, gathered));
  });
}

/** Makes an alliance whose only member is its president. The caller has to write it into his account. */
export function foundAlliance(server: ServerContext, founder: Player, charter: Charter): Alliance {
  populate(server);
  return register(server, founder, charter);
}

export const strikeOff = (server: ServerContext, { id }: Alliance): void => alliances.delete(server, id);

/** The alliances that somebody has looked at so far: none on a server where nobody has come as far. */
export const knownAlliances = (server: ServerContext): Alliance[] => alliances.all(server);

export function alliancesOf(context: ServerContext, scope: Scope): Alliance[] {
  return serversIn(scope, context.serverIndex).flatMap((serverIndex) => {
    const server = context.onServer(serverIndex);
    populate(server);
    return alliances.all(server);
  });
}

/** Finds an alliance by its global id, or by its id on the context's server. */
export function allianceWithId(context: ServerContext, id: number): Alliance | undefined {
  const serverIndex = serverOfId(id) || context.serverIndex;
  if (!serversIn('group', context.serverIndex).includes(serverIndex)) return undefined;
  const server = context.onServer(serverIndex);
  populate(server);
  return alliances.get(server, localIdOf(id));
}

/** The computer players who are in no alliance, the keenest first. */
export function freeComputers(server: ServerContext): Player[] {
  const all = alliancesOf(server, 'server');
  return playersOf(server, 'server').filter(({ computer, globalId }) =>
    computer && !all.some(({ posts }) => globalId in posts)
  );
}
