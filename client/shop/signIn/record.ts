/** Keeps the sign-in's record at the server's values, and answers what the button and the window ask about it. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { dayState } from '#rules/signIn';

declare module '#core/events' {
  interface GameEvents {
    signIn_change: void;
  }
}

// A login brings the server's `signTime`, and a claim sets the client's.
clientOnly(g_DataMgr, 'signData.signTime');

function write(fields: Partial<typeof g_DataMgr.signData>): void {
  Object.assign(g_DataMgr.signData, fields);
  G.event.emit('signIn_change');
}

const signedIn = (states: readonly number[]) => states.filter((state) => state === dayState.signed).length;

onLogin(({ signData: { signOneArr, signDay, signTime } }) => write({ signOneArr, signDay, signTime }));
G_onMessage.on('SignIn', ({ signOneArr, signDay }) => write({ signOneArr, signDay, signTime: G.time }));
// The day after the last begins the list anew, and the push has only the list.
G_onMessage.on('DailyUpdate', ({ signOneArr }) => write({ signOneArr, signDay: signedIn(signOneArr) }));

export const isDue = (): boolean => g_DataMgr.signData.signOneArr.includes(dayState.due);
