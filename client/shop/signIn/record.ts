/** Keeps the sign-in's record at the server's values, and answers what the button and the window ask about it. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import type { ReplyOf } from '#protocol/calls';
import { dayState } from '#rules/signIn';

declare module '#core/events' {
  interface GameEvents {
    signIn_change: void;
  }
}

function take({ signOneArr, signDay, signTime }: Omit<ReplyOf<'SignIn'>, 'award'>): void {
  Object.assign(g_DataMgr.signData, { signOneArr, signDay, signTime });
  G.event.emit('signIn_change');
}

onLogin(({ signData }) => take(signData));
G_onMessage.on('DailyUpdate', take);
G_onMessage.on('SignIn', take);

export const isDue = (): boolean => g_DataMgr.signData.signOneArr.includes(dayState.due);
