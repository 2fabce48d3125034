/*
 * Starts the server with settings from the environment and keeps it running until a signal ends
 * it. Failures that the user can mend, such as a bad port or a database in use, become advice in
 * one sentence; others are passed on as they are.
 */
import { DatabaseUnavailable } from '#server/core/database';
import { listen } from '#server/listen';
import { buildFolder, clientFolder } from './folders.ts';
import { Advice } from './run.ts';

const another = 'PORT set to 3001 and DATABASE to data/second.db';

/** Runs the development server until Ctrl-C. Returns the function that announces that the game can be opened. */
export async function serve(): Promise<() => void> {
  const { PORT = '3000', DATABASE = 'data/game.db', ORIGINS, SIGN_WORD, ANALYTICS_SECRET } = process.env;
  const port = Number(PORT);
  // The text is tested as well as the number, since `Number` would turn an empty PORT into 0 and
  // `1e3` into 1000.
  if (!/^\d+$/.test(PORT) || port > 65535)
    throw new Advice(`PORT is "${PORT}": set it to a number up to 65535.`);
  const options = {
    port,
    database: DATABASE,
    origins: ORIGINS?.split(','),
    signWord: SIGN_WORD,
    analyticsSecret: ANALYTICS_SECRET,
    staticDirs: [clientFolder, buildFolder],
  };
  const server = await listen(options).catch((error: NodeJS.ErrnoException) => {
    if (error instanceof DatabaseUnavailable)
      throw new Advice(
        error.isTaken
          ? `${DATABASE} is in use, most likely by another server: stop that, or start a second with ${another}.`
          : `The database ${error.message}, or name another file in DATABASE.`,
      );
    if (error.code !== 'EADDRINUSE' && error.code !== 'EACCES') throw error;
    throw new Advice(
      `Port ${port} is in use or not allowed: stop what uses it, or start with ${another}.`,
    );
  });
  // The process waits for the server to close, and exits with 0 even if closing fails.
  for (const signal of ['SIGINT', 'SIGTERM'])
    process.on(signal, () => server.close().finally(() => process.exit(0)));
  return () => console.log(`Ready: ${server.url}`);
}
