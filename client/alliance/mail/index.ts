/** Mail and notices. */
import { controllers } from '#core/controllers';
import { defineMainEntry } from '#core/mainEntries';
import { registerPopup } from '#core/screens/popups';
import { UIManager } from '#core/screens/UIManager';
import { request } from '#net/request';
import { hasMailRed, hasNoticeRed } from './mailbox.ts';
import { UIEmail } from './UIEmail.ts';

const path = 'prefab/uipre/UIEmail';

declare module '#core/screens/popups' {
  interface Popups {
    [path]: UIEmail;
  }
}

registerPopup(path, UIEmail);

export const mailEntry = defineMainEntry({
  name: 'btn_email',
  label: '邮件',
  icon: 'mail',
  // The reply may find the player gone to the arena.
  open: () => request('GetAllMail', {}, () => controllers.g_gameContol && UIManager.showPrefab(path)),
  red: () => hasMailRed() || hasNoticeRed(),
  events: ['mail_change'],
});
