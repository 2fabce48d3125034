/** Mail and notices. */
import { controllers } from '#core/controllers';
import { defineMainEntry } from '#core/mainEntries';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { refresh } from '#net/request';
import { hasGift, hasMailRed, hasNoticeRed } from './mailbox.ts';
import { UIEmail } from './UIEmail.ts';

declare module '#core/screens/popups' {
  interface Popups extends ByPath<UIEmail> {}
}

registerPopups(UIEmail);

export const mailEntry = defineMainEntry({
  name: 'btn_email',
  label: '邮件',
  icon: 'mail',
  // The reply may find the player gone to the arena.
  open: () => refresh('GetAllMail', {}, () => controllers.g_gameContol && UIEmail.show()),
  red: () => hasMailRed() || hasNoticeRed(),
  waits: hasGift,
  events: ['mail_change'],
});
