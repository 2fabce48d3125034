/** The engine and the client's core with all tables, without features, a connection or a server. */
import { loadDocument, loadTable } from '#core/config/load';
import { g_DataMgr } from '#core/g_DataMgr';
import { session } from '#core/session';
import { ReplyLogin } from '#protocol/messages/login';
import { documentNames, tableNames } from '#rules/tables';
import { startEngine } from './engine.ts';
import type { Player } from './Player.ts';

type Login = Parameters<typeof ReplyLogin.create>[0];

/** Fills the store as a login with these fields does. */
export function logIn(login: Login = {}): void {
  session.gameLoadData = ReplyLogin.create(login);
  g_DataMgr.initSaveData();
}

export function startCore(login: Login = {}): Player {
  const player = startEngine();
  logIn(login);
  for (const name of documentNames) loadDocument(name);
  for (const name of tableNames) loadTable(name);
  return player.step();
}
