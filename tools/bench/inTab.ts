/*
 * Runs one piece of work against a server and a browser of its own, and fails if the tab has noted
 * errors by its end.
 */
import { launchBrowser, serveBuild, Tab, type TabOptions } from '#testing/browser';

/** Opens a blank tab for `work`, and closes everything after it. */
export async function inTab<T>(
  account: TabOptions['account'],
  work: (tab: Tab, url: string) => Promise<T>,
  options?: TabOptions,
): Promise<T> {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  try {
    // An account among the options would override the argument.
    const tab = await Tab.open(browser, undefined, { account, ...options });
    const result = await work(tab, server.url);
    if (tab.errors.length) throw new Error(tab.errors.join('\n'));
    return result;
  } finally {
    await Promise.all([browser.close(), server.close()]);
  }
}
