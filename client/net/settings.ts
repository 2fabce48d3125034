/** What an operator sets for the connection, in config.js beside the page. */
import { host } from '#engine';
import { session } from '#core/session';
import { developmentSignWord } from '#protocol/signature';

export const signWord = (): string => host.settings.signWord ?? developmentSignWord;

/** The account of a browser, which has no host to log in with. The page's address may name it: `/#2`. */
export const autoLoginId = (): string => host.settings.addressFragment || host.settings.autoLoginId || '1';

/** The address of the server-list service, which ends in "/". Each build may have its own, such as `serverList_wx`. */
export const serverListUrl = (): string =>
  host.settings[`serverList_${session.platformName}`] ?? host.settings.serverList ?? '/list/';

/**
 * The address to connect to. A browser logs in without a secret, so an operator can keep it to the development
 * servers.
 */
export function permittedGameUrl(url: string): string {
  const permitted = session.platformName === '' ? host.settings.developmentServers?.split(',') : undefined;
  return !permitted?.[0] || permitted.includes(url) ? url : permitted[0];
}
