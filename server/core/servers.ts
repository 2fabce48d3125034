/** The game servers that the development server pretends to be. */

export interface ServerRow {
  id: number;
  /** The region under which the server list shows this server; 0 for one that is not listed. */
  region: number;
  name: string;
  state?: 'full' | 'closed' | 'opensTomorrow';
  /**
   * The id of the first server in this one's group. A group opened on one day, and its players meet in cross-server
   * features.
   */
  group: number;
  /** For how many days the server had been open when the database was made. */
  age: number;
  /** A new account here starts with this many stages cleared. */
  stage: number;
}

/** Who shares something: the players of one server, or those of all servers of its group. */
export type Scope = 'server' | 'group';

const [publicRegion, preparedRegion] = [2, 3];

export const regions = [{ id: publicRegion, name: '群雄并起' }, { id: preparedRegion, name: '体验存档' }];

/** The client tags a player with his server's id minus 2, so the names count that way too. */
const nameOf = (id: number, title: string) => `${id - 2}服 ${title}`;

function publicServer(id: number, title: string, state?: ServerRow['state']): ServerRow {
  const group = state === 'opensTomorrow' ? id : 3;
  return { id, region: publicRegion, name: nameOf(id, title), state, group, age: 0, stage: 0 };
}

export const newestServer = publicServer(6, '桃园结义');

/** The prepared accounts, by the names under which tests and pictures ask for them. */
const prepared = {
  new: { id: 13, title: '全新账号', age: 0, stage: 0 },
  afterTutorial: { id: 16, title: '教程之后', age: 0, stage: 10 },
  stage30: { id: 19, title: '通关30关', age: 0, stage: 30 },
  stage60: { id: 22, title: '通关60关', age: 1, stage: 60 },
  stage150: { id: 25, title: '通关150关', age: 3, stage: 150 },
  stage300: { id: 28, title: '通关300关', age: 5, stage: 300 },
  stage600: { id: 31, title: '通关600关', age: 12, stage: 600 },
  stage1000: { id: 34, title: '通关1000关', age: 17, stage: 1000 },
  stage2000: { id: 37, title: '通关2000关', age: 50, stage: 2000 },
  stage8600: { id: 40, title: '通关8600关', age: 295, stage: 8600 },
};

/** The server of each prepared account. The next two ids are its neighbours, which the list does not show. */
export const preparedServers = Object.fromEntries(
  Object.entries(prepared).map(([name, { id }]) => [name, id]),
) as Record<keyof typeof prepared, number>;

export const servers: readonly ServerRow[] = [
  // A client that a test service leads past the server list logs in here.
  { id: 2, region: 0, name: nameOf(2, '测试'), group: 2, age: 0, stage: 0 },
  publicServer(3, '黄巾之乱', 'full'),
  publicServer(4, '虎牢雄关'),
  publicServer(5, '官渡之战', 'closed'),
  newestServer,
  publicServer(7, '赤壁鏖兵', 'opensTomorrow'),
  ...Object.values(prepared).flatMap(({ id: group, title, age, stage }) =>
    [title, '荆州', '益州'].map((name, place) => ({
      id: group + place,
      region: place === 0 ? preparedRegion : 0,
      name: nameOf(group + place, name),
      group,
      age,
      stage,
    }))
  ),
];

const serversById = new Map(servers.map((server) => [server.id, server]));

export const serverOf = (id: number): ServerRow | undefined => serversById.get(id);

/** The ids of the servers that share the scope with this one, the group's first in front. */
export function serversIn(scope: Scope, serverIndex: number): number[] {
  if (scope === 'server') return [serverIndex];
  return servers.filter(({ group }) => group === serverOf(serverIndex)?.group).map(({ id }) => id);
}

/** Why nobody may enter this server, if that is so. */
export function noticeOf(server: ServerRow): string | undefined {
  if (server.state === 'closed') return '服务器正在维护，请主公先去别的服务器打鸡';
  return server.state === 'opensTomorrow' ? '新服尚未开启，敬请期待' : undefined;
}
