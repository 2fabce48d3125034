/** Mail and notices. */
import { bool, int, list, message, text, type Value } from '../../schema.ts';
import { CommonAward, CommonData } from '../common.ts';

/** `status` says whether the attachments are claimed: `Items`, by item type and count. */
export const MailData = message({
  id: int,
  title: text,
  content: text,
  createdAt: int,
  read: bool,
  status: bool,
  Items: list(CommonData),
});
export type MailData = Value<typeof MailData>;

export const NoticeData = message({ id: int, title: text, content: text, createdAt: int });
export type NoticeData = Value<typeof NoticeData>;

export const ApplyGetAllMail = message({});
export const ReplyGetAllMail = message({ mailData: list(MailData) });

export const PushNewMail = message({});

export const ApplyReadMail = message({ id: int });
export const ReplyReadMail = message({ id: int });

export const ApplyDelMail = message({ id: int });
export const ReplyDelMail = message({ id: int });

export const ApplyGetMailAward = message({ id: int });
export const ReplyGetMailAward = message({ id: int, award: CommonAward });

export const ApplyGetAllMailAward = message({});
export const ReplyGetAllMailAward = message({ getList: list(int), award: CommonAward });

export const ApplyDelAllMail = message({});
export const ReplyDelAllMail = message({ mailData: list(MailData) });
