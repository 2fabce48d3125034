import { notices, welcomeLetter } from '#content/tables/alliance/mail';
import type { MailData } from '#protocol/messages/alliance/mail';
import { type Context, dayOf, type Feature, fromPairs, refuse, secondsADay } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The mails in the box, the oldest first. */
    mail: { box: MailData[]; lastId: number };
  }
}

/** For how many days a mail is kept. It expires at midnight, when a page that is open can be told. */
const keptDays = 30;
/** Beyond so many, the oldest mails make room, but never one with something to claim. */
const capacity = 50;

/** The mails that have not expired. */
function mailbox({ account: { mail }, now }: Context): MailData[] {
  return mail.box = mail.box.filter(({ createdAt }) => dayOf(now) - dayOf(createdAt) < keptDays);
}

function discard(context: Context, mails: MailData[]): void {
  context.account.mail.box = mailbox(context).filter((mail) => !mails.includes(mail));
}

const mailOf = (context: Context, id: number) =>
  mailbox(context).find((mail) => mail.id === id) ?? refuse('邮件不存在或已过期');

function claim(context: Context, mails: MailData[]) {
  const items = mails.flatMap((mail) => mail.status ? [] : fromPairs(mail.Items));
  for (const mail of mails) mail.status = mail.read = true;
  return context.grant(items);
}

export const mail: Feature = {
  start: () => ({ mail: { box: [], lastId: 0 } }),

  prepare: (context) => context.sendMail(welcomeLetter),

  login: (context) => ({
    mailData: mailbox(context),
    noticeData: notices.map(({ daysOld, ...notice }) => ({
      ...notice,
      createdAt: context.account.createTime - daysOld * secondsADay,
    })),
  }),

  newDay(context) {
    const { length } = context.account.mail.box;
    if (mailbox(context).length < length) context.push('NewMail', {});
  },

  onMail(context, { title, content, items = [] }) {
    const box = mailbox(context);
    const surplus = box.filter(({ status }) => status).slice(0, Math.max(0, box.length + 1 - capacity));
    box.push({
      id: ++context.account.mail.lastId,
      title,
      content,
      createdAt: context.now,
      read: false,
      // A mail with nothing to claim counts as claimed, so that reading it is enough to put out the red dot.
      status: items.length === 0,
      Items: items.map(([key, value]) => ({ key, value })),
    });
    discard(context, surplus);
    context.push('NewMail', {});
  },

  handlers: {
    GetAllMail: (context) => ({ mailData: mailbox(context) }),

    ReadMail(context, { id }) {
      mailOf(context, id).read = true;
      return { id };
    },

    GetMailAward(context, { id }) {
      const mail = mailOf(context, id);
      if (mail.status) refuse('附件已经领取过了');
      return { id, award: claim(context, [mail]) };
    },

    GetAllMailAward(context) {
      const waiting = mailbox(context).filter(({ status, read }) => !status || !read);
      if (!waiting.length) refuse('没有可领取的邮件');
      return { getList: waiting.map(({ id }) => id), award: claim(context, waiting) };
    },

    DelMail(context, { id }) {
      const mail = mailOf(context, id);
      if (!mail.status) refuse('请先领取附件');
      discard(context, [mail]);
      return { id };
    },

    DelAllMail(context) {
      discard(context, mailbox(context).filter(({ status, read }) => status && read));
      return { mailData: mailbox(context).toReversed() };
    },
  },
};
