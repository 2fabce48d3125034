import { DatabaseUnavailable } from '#server/core/database';
import { listen } from '#server/listen';
import { buildFolder, clientFolder } from './folders.ts';
import { Advice } from './run.ts';

/** Runs the development server until Ctrl-C. */
export async function serve(): Promise<void> {
  const { PORT = '3000', DATABASE = 'data/game.db', ORIGINS, SIGN_WORD, ANALYTICS_SECRET } = process.env,
    port = Number(PORT);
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
      throw new Advice(`The database ${error.message}: let it be written, or name another file in DATABASE.`);
    if (error.code !== 'EADDRINUSE' && error.code !== 'EACCES') throw error;
    throw new Advice(
      `Port ${port} is in use or not allowed: stop what uses it, or take another with PORT=3001 npm start.`,
    );
  });
  for (const signal of ['SIGINT', 'SIGTERM'])
    process.on(signal, () => server.close().finally(() => process.exit(0)));
  console.log(`Ready: ${server.url}`);
}
