import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { delimiter, resolve } from 'node:path';

/** A failure that one sentence explains: it is printed without a stack. */
export class Advice extends Error {
  override name = 'Advice';
}

/** Runs a command line with the packages' programs on the path; tells whether it succeeded. */
export async function run(commandLine: string): Promise<boolean> {
  const PATH = resolve('node_modules/.bin') + delimiter + process.env.PATH;
  const [code] = await once(
    spawn(commandLine, { stdio: 'inherit', shell: true, env: { ...process.env, PATH } }),
    'exit',
  );
  return code === 0;
}
