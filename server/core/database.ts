import { existsSync, mkdirSync, renameSync } from 'node:fs';
import { dirname } from 'node:path';
import Sqlite from 'libsql';
import { globalIdOf } from '#rules/globalIds';
import type { Account } from './account.ts';

/**
 * The version of the file's format. Raise it with any change after which an older file would be misread: the server
 * then puts the older one aside and begins a new one.
 */
const version = 2;

/**
 * Sets up the file whenever it is opened. The server locks it for itself, since a lock that another program took later
 * would make every request fail.
 */
const tables = `
  PRAGMA locking_mode = EXCLUSIVE;
  PRAGMA user_version = ${version};
  PRAGMA journal_mode = WAL;
  PRAGMA synchronous = NORMAL;
  CREATE TABLE IF NOT EXISTS facts (name TEXT PRIMARY KEY, value TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS accounts (
    globalId INTEGER PRIMARY KEY,
    server INTEGER NOT NULL,
    login TEXT NOT NULL,
    document TEXT NOT NULL,
    UNIQUE (server, login)
  );
  CREATE TABLE IF NOT EXISTS shared (
    shelf TEXT NOT NULL,
    key TEXT NOT NULL,
    document TEXT NOT NULL,
    UNIQUE (shelf, key)
  );`;

/** What identifies an account: who logs in, and on which server. */
export interface AccountKey {
  login: string;
  serverIndex: number;
}

/** Thrown when the database file can neither be used nor replaced by a new one. */
export class DatabaseUnavailable extends Error {
  /** Whether another program has locked the file, most likely another server. */
  readonly isTaken: boolean;

  constructor(file: string, advice: string, cause: unknown) {
    super(`${file} ${advice}`, { cause });
    this.isTaken = (cause as { code?: string }).code === 'SQLITE_BUSY';
  }
}

/**
 * Closes a database while it has a prepared statement. Without one the driver closes it twice, which on Windows can end
 * the process; with one it closes it once, as soon as it tidies up its memory.
 */
function closeOnce(sqlite: Sqlite.Database): void {
  if (sqlite.open) sqlite.prepare('SELECT 1');
  sqlite.close();
}

/**
 * What is wrong with a file that is to be put aside. Windows renames no open file, and after `closeOnce` the driver
 * keeps a file open for a while. So this one is attached to an empty database: detaching closes it at once.
 */
function faultIn(file: string): 'outdated' | 'damaged' | undefined {
  const reader = new Sqlite(':memory:');
  const read = (pragma: string): unknown => reader.prepare(`PRAGMA file.${pragma}`).pluck().all()[0];
  try {
    reader.prepare('ATTACH ? AS file').run(file);
    try {
      if (read('quick_check') !== 'ok') return 'damaged';
      return read('schema_version') !== 0 && read('user_version') !== version ? 'outdated' : undefined;
    } finally {
      reader.exec('DETACH file');
    }
  } catch (error) {
    if (/^SQLITE_(CORRUPT|NOTADB)/.test(String((error as { code?: string }).code))) return 'damaged';
    throw error;
  } finally {
    closeOnce(reader);
  }
}

function openFile(file: string): Sqlite.Database {
  const sqlite = new Sqlite(file);
  try {
    sqlite.exec(tables);
    return sqlite;
  } catch (error) {
    closeOnce(sqlite);
    throw error;
  }
}

/** Renames the database with its journal, or leaves all as it was: neither is whole without the other. */
function rename(file: string, newName: string): void {
  const renamed: string[] = [];
  try {
    for (const ending of ['-wal', '-shm', ''].filter((ending) => existsSync(file + ending))) {
      renameSync(file + ending, newName + ending);
      renamed.push(ending);
    }
  } catch (error) {
    for (const ending of renamed) renameSync(newName + ending, file + ending);
    throw error;
  }
}

function openOrReplace(file: string, log: (line: string) => void): Sqlite.Database {
  if (file !== ':memory:') mkdirSync(dirname(file), { recursive: true });
  const fault = faultIn(file);
  if (fault) {
    let aside = `${file}.${fault}`;
    for (let copy = 2; existsSync(aside); copy++) aside = `${file}.${fault}-${copy}`;
    try {
      rename(file, aside);
    } catch (cause) {
      const advice = `is ${fault}, and can't be renamed: close what uses it, and rename or delete it`;
      throw new DatabaseUnavailable(file, advice, cause);
    }
    log(
      `The database was ${fault} and is kept as ${aside}; play on with a new one, or put a backup at ${file}.`,
    );
  }
  return openFile(file);
}

/** Closes the databases that tests have left open, since the driver would close them twice. */
const leftOpen = new FinalizationRegistry(closeOnce);

/** The one SQLite file that holds everything. */
export class Database {
  private readonly sqlite: Sqlite.Database;
  private readonly statements = new Map<string, Sqlite.Statement>();

  constructor(file: string, log: (line: string) => void) {
    try {
      this.sqlite = openOrReplace(file, log);
    } catch (error) {
      if (error instanceof DatabaseUnavailable) throw error;
      throw new DatabaseUnavailable(file, "can't be opened: let it be written", error);
    }
    leftOpen.register(this, this.sqlite);
  }

  /** Keeps all that `work` wrote, or nothing if it throws. One transaction may lie within another. */
  transaction<T>(work: () => T): T {
    this.sqlite.exec('SAVEPOINT work');
    try {
      const result = work();
      this.sqlite.exec('RELEASE work');
      return result;
    } catch (error) {
      if (this.sqlite.inTransaction) this.sqlite.exec('ROLLBACK TO work; RELEASE work');
      throw error;
    }
  }

  /** A value that belongs to the whole server; the first call stores `initial`. */
  fact(name: string, initial: string): string {
    this.statement('INSERT OR IGNORE INTO facts VALUES (?, ?)').run(name, initial);
    return this.column('SELECT value FROM facts WHERE name = ?', name)[0];
  }

  setFact(name: string, value: string): void {
    this.statement('INSERT OR REPLACE INTO facts VALUES (?, ?)').run(name, value);
  }

  account({ login, serverIndex }: AccountKey): Account | undefined {
    return this.documents('login = ? AND server = ?', login, serverIndex).at(0);
  }

  accountsOf(login: string): Account[] {
    return this.documents('login = ?', login);
  }

  accountWithId(globalId: number): Account | undefined {
    return this.documents('globalId = ?', globalId).at(0);
  }

  globalIdOf({ login, serverIndex }: AccountKey): number | undefined {
    const ids = this.column(
      'SELECT globalId FROM accounts WHERE login = ? AND server = ?',
      login,
      serverIndex,
    );
    return ids.map(Number).at(0);
  }

  /** The global ids of a server's accounts, the oldest first. */
  accountIds(serverIndex: number): number[] {
    return this.column('SELECT globalId FROM accounts WHERE server = ? ORDER BY 1', serverIndex).map(Number);
  }

  serversWithAccounts(): number[] {
    return this.column('SELECT DISTINCT server FROM accounts').map(Number);
  }

  save(account: Account): void {
    this.statement('INSERT OR REPLACE INTO accounts VALUES (?, ?, ?, ?)')
      .run(globalIdOf(account), account.serverIndex, account.login, JSON.stringify(account));
  }

  erase({ login, serverIndex }: AccountKey): void {
    this.run('DELETE FROM accounts WHERE login = ? AND server = ?', login, serverIndex);
    this.setFact(`erased on ${serverIndex}`, String(this.countErased(serverIndex) + 1));
  }

  /** The id for the next new account. That of a deleted account is never given again. */
  nextId(serverIndex: number): number {
    return this.accountIds(serverIndex).length + this.countErased(serverIndex) + 1;
  }

  sharedDocument(shelf: string, key: string): string | undefined {
    return this.column('SELECT document FROM shared WHERE shelf = ? AND key = ?', shelf, key).at(0);
  }

  sharedKeys(shelf: string): string[] {
    return this.column('SELECT key FROM shared WHERE shelf = ? ORDER BY rowid', shelf);
  }

  /** Stores a shared document, or without `document` deletes the stored one. */
  saveShared(shelf: string, key: string, document?: string): void {
    if (document === undefined) return this.run('DELETE FROM shared WHERE shelf = ? AND key = ?', shelf, key);
    const upsert =
      'INSERT INTO shared VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET document = excluded.document';
    this.run(upsert, shelf, key, document);
  }

  /** `makeTables`, `run` and `rows` serve the tables that features keep for themselves. */
  makeTables(sql: string): void {
    this.sqlite.exec(sql);
  }

  run(sql: string, ...values: (string | number)[]): void {
    this.statement(sql).run(values);
  }

  rows<Row>(sql: string, ...values: (string | number)[]): Row[] {
    return this.statement(sql).all(values) as Row[];
  }

  close(): void {
    // Without its journal, the one file holds everything, and can be copied or deleted by itself. The lock is given up
    // by hand, because the driver would keep it until its memory is tidied up, and a server that starts again in this
    // process would find the file taken.
    if (this.sqlite.open) {
      this.sqlite.exec('PRAGMA journal_mode = DELETE; PRAGMA locking_mode = NORMAL; SELECT 1 FROM facts');
    }
    closeOnce(this.sqlite);
  }

  private countErased(serverIndex: number): number {
    return Number(this.fact(`erased on ${serverIndex}`, '0'));
  }

  private documents(where: string, ...values: (string | number)[]): Account[] {
    return this.column(`SELECT document FROM accounts WHERE ${where}`, ...values).map((text) =>
      JSON.parse(text)
    );
  }

  private column(sql: string, ...values: (string | number)[]): string[] {
    return this.statement(sql).pluck().all(...values).map(String);
  }

  private statement(sql: string): Sqlite.Statement {
    const prepared = this.statements.get(sql) ?? this.sqlite.prepare(sql);
    this.statements.set(sql, prepared);
    return prepared;
  }
}
