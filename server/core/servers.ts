/** The game servers that the development server pretends to be. */

export interface ServerRow {
  id: number;
  region: number;
  name: string;
  state?: 'full' | 'closed' | 'opensTomorrow';
  /** Days that it had been open when the database was made. */
  age: number;
  /** A new account here starts with this many stages cleared. */
  stage: number;
}

export const regions = [{ id: 2, name: '群雄并起' }, { id: 3, name: '体验存档' }];

/** The servers of the prepared accounts, by what a test or a picture wants to show. */
export const preparedServers = {
  new: 11,
  afterTutorial: 12,
  stage60: 13,
  stage300: 14,
  stage1000: 15,
  stage2000: 16,
  stage8600: 17,
} as const;

export const newestServer: ServerRow = { id: 4, region: 2, name: '4服 桃园结义', age: 0, stage: 0 };

export const servers: readonly ServerRow[] = [
  { id: 1, region: 2, name: '1服 黄巾之乱', state: 'full', age: 90, stage: 0 },
  { id: 2, region: 2, name: '2服 虎牢雄关', age: 45, stage: 0 },
  { id: 3, region: 2, name: '3服 官渡之战', state: 'closed', age: 14, stage: 0 },
  newestServer,
  { id: 5, region: 2, name: '5服 赤壁鏖兵', state: 'opensTomorrow', age: 0, stage: 0 },
  { id: preparedServers.new, region: 3, name: '全新账号', age: 0, stage: 0 },
  { id: preparedServers.afterTutorial, region: 3, name: '教程之后', age: 0, stage: 10 },
  { id: preparedServers.stage60, region: 3, name: '通关60关', age: 1, stage: 60 },
  { id: preparedServers.stage300, region: 3, name: '通关300关', age: 5, stage: 300 },
  { id: preparedServers.stage1000, region: 3, name: '通关1000关', age: 20, stage: 1000 },
  { id: preparedServers.stage2000, region: 3, name: '通关2000关', age: 50, stage: 2000 },
  { id: preparedServers.stage8600, region: 3, name: '通关8600关', age: 300, stage: 8600 },
];

export const serverOf = (id: number): ServerRow | undefined => servers.find((server) => server.id === id);

/** Why nobody may enter this server, if that is so. */
export function noticeOf(server: ServerRow): string | undefined {
  if (server.state === 'closed') return '服务器正在维护，请主公先去别的服务器打鸡';
  return server.state === 'opensTomorrow' ? '新服尚未开启，敬请期待' : undefined;
}
