/** What the server's replies do to the mails in the store, and what is asked about them. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';
import { noteChange } from '#net/recordChanges';
import type { MailData } from '#protocol/messages/alliance/mail';
import type { AwardPair } from '#rules/items';

declare module '#core/events' {
  interface GameEvents {
    /** A mail came, went or changed, or a notice was read. */
    mail_change: void;
  }
}

function setMails(mails: MailData[]): void {
  g_DataMgr.emailData = mails;
  G.event.emit('mail_change');
}

function mark(ids: number[], marks: Partial<MailData>): void {
  setMails(g_DataMgr.emailData.map((mail) => ids.includes(mail.id) ? { ...mail, ...marks } : mail));
}

const unreadThenNewest = (a: MailData, b: MailData) =>
  Number(a.read) - Number(b.read) || b.createdAt - a.createdAt || b.id - a.id;

G_onMessage.on('GetAllMail', ({ mailData }) => setMails(mailData.toSorted(unreadThenNewest)));
G_onMessage.on('NewMail', () => noteChange('GetAllMail'));
G_onMessage.on('ReadMail', ({ id }) => mark([id], { read: true }));
G_onMessage.on('GetMailAward', ({ id }) => mark([id], { status: true }));
G_onMessage.on('GetAllMailAward', ({ getList }) => mark(getList, { status: true, read: true }));
G_onMessage.on('DelMail', ({ id }) => setMails(g_DataMgr.emailData.filter((mail) => mail.id !== id)));
G_onMessage.on('DelAllMail', ({ mailData }) => setMails(mailData));

export const isNoticeRead = (id: number) => g_DataMgr.noticeDataRead.includes(id);

export function readNotice(id: number): void {
  g_DataMgr.saveNoticeData(id);
  G.event.emit('mail_change');
}

export const hasMailRed = () => g_DataMgr.emailData.some(({ status, read }) => !status || !read);

/** Whether something in a mail waits to be claimed. */
export const holdsGift = ({ status, Items }: MailData): boolean => !status && Items.length > 0;
export const hasGift = (): boolean => g_DataMgr.emailData.some(holdsGift);

/** The first notice is shown at the start, in a popup of its own; after that, the dot calls for the second. */
export function hasNoticeRed(): boolean {
  const second = g_DataMgr.noticeData.at(1);
  return g_DataMgr.noticeDataRead.length > 0 && second !== undefined && !isNoticeRead(second.id);
}

export const attachmentsOf = ({ Items }: MailData) => Items.map(({ key, value }): AwardPair => [key, value]);
