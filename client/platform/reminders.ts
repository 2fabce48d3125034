/** Messages with which WeChat reminds a player of the game. */
import { X } from '#core/X';
import { getLocalStorage, setLocalStorage } from '#core/util/storage';
import { G_httpMsg } from '#net/G_httpMsg';
import { answer } from './answer.ts';
import { current } from './Build.ts';
import { setting } from './settings.ts';

const WAS_ASKED = 'IsNotFirstClickSign3';
const SIGN_IN_MESSAGE = '1';

/**
 * Asks the player whether WeChat may remind him to sign in, each time until he has said yes or no once. Nothing waits
 * for the answer.
 */
export function askForSignInReminder(): void {
  if (['true', '1'].includes(getLocalStorage(WAS_ASKED) ?? '')) return;
  const answered = (accepted: boolean) => {
    setLocalStorage(WAS_ASKED, true);
    const fields = { openid: X.getToken('openid') ?? '', msgId: SIGN_IN_MESSAGE };
    if (accepted) G_httpMsg.sendRequest('subscribe', fields, undefined, 'POST');
  };
  current.runtime.wx?.requestSubscribeMessage(setting('signInTemplateId'), answer('subscribing', answered));
}
