import { existsSync, mkdirSync, renameSync } from 'node:fs';
import { dirname } from 'node:path';
import Sqlite from 'libsql';
import type { Account } from './account.ts';

const tables = `
  PRAGMA journal_mode = WAL;
  PRAGMA synchronous = NORMAL;
  CREATE TABLE IF NOT EXISTS facts (name TEXT PRIMARY KEY, value TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS accounts (
    server INTEGER NOT NULL,
    login TEXT NOT NULL,
    document TEXT NOT NULL,
    PRIMARY KEY (login, server)
  );`;

/** Names an account. */
export interface AccountKey {
  login: string;
  serverIndex: number;
}

/** The file can neither be used nor replaced. */
export class DatabaseUnavailable extends Error {}

const isDamage = (error: unknown) =>
  error instanceof Error && /malformed|not a database|corrupt/i.test(error.message);

function openChecked(file: string): Sqlite.Database {
  const sqlite = new Sqlite(file);
  try {
    const [verdict] = sqlite.prepare('PRAGMA quick_check').pluck().all();
    if (verdict !== 'ok') throw new Error(`The database is corrupt: ${String(verdict)}`);
    sqlite.exec(tables);
    return sqlite;
  } catch (error) {
    sqlite.close();
    throw error;
  }
}

function openOrReplace(file: string, log: (line: string) => void): Sqlite.Database {
  if (file !== ':memory:') mkdirSync(dirname(file), { recursive: true });
  try {
    return openChecked(file);
  } catch (error) {
    if (!isDamage(error)) throw error;
    let aside = `${file}.damaged`;
    for (let copy = 2; existsSync(aside); copy++) aside = `${file}.damaged-${copy}`;
    for (const ending of ['', '-wal', '-shm']) {
      if (existsSync(file + ending)) renameSync(file + ending, aside + ending);
    }
    log(
      `The database was damaged and is kept as ${aside}; play on with a new one, or put a backup at ${file}.`,
    );
    return openChecked(file);
  }
}

/** The one SQLite file that holds everything. */
export class Database {
  private readonly sqlite: Sqlite.Database;
  private readonly statements = new Map<string, Sqlite.Statement>();

  constructor(file: string, log: (line: string) => void) {
    try {
      this.sqlite = openOrReplace(file, log);
    } catch (cause) {
      throw new DatabaseUnavailable(`${file} can't be opened`, { cause });
    }
  }

  /** Keeps all that `work` wrote, or nothing if it throws. */
  transaction<T>(work: () => T): T {
    this.sqlite.exec('BEGIN IMMEDIATE');
    try {
      const result = work();
      this.sqlite.exec('COMMIT');
      return result;
    } catch (error) {
      if (this.sqlite.inTransaction) this.sqlite.exec('ROLLBACK');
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

  countAccounts(serverIndex: number): number {
    return Number(this.column('SELECT count(*) FROM accounts WHERE server = ?', serverIndex)[0]);
  }

  save(account: Account): void {
    this.statement('INSERT OR REPLACE INTO accounts VALUES (?, ?, ?)')
      .run(account.serverIndex, account.login, JSON.stringify(account));
  }

  erase({ login, serverIndex }: AccountKey): void {
    this.run('DELETE FROM accounts WHERE login = ? AND server = ?', login, serverIndex);
    this.setFact(`erased on ${serverIndex}`, String(this.countErased(serverIndex) + 1));
  }

  /** The id of a deleted account is never given again. */
  nextId(serverIndex: number): number {
    return this.countAccounts(serverIndex) + this.countErased(serverIndex) + 1;
  }

  /** These three serve the tables that features keep for themselves. */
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
    // So that the one file holds everything, and can be copied or deleted by itself.
    if (this.sqlite.open) this.sqlite.exec('PRAGMA wal_checkpoint(TRUNCATE)');
    this.sqlite.close();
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
