import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { ageText } from '#core/util/timeText';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { setAwards, setBoard, setQuiet, setTone } from '#kit';
import { refresh, request } from '#net/request';
import type { MailData, NoticeData } from '#protocol/messages/alliance/mail';
import {
  attachmentsOf,
  hasGift,
  hasMailRed,
  hasNoticeRed,
  holdsGift,
  isNoticeRead,
  readNotice,
} from './mailbox.ts';
import { UI_Letter } from './UI_Letter.ts';
import { letterRow, mailPrefab } from './UIEmail.prefab.tsx';

const NEARLY_FULL = 40;

/** In a list, a notice is a mail with nothing attached. */
const asMail = (notice: NoticeData): MailData => ({
  ...notice,
  read: isNoticeRead(notice.id),
  status: true,
  Items: [],
});

export class UIEmail extends BaseUI {
  readonly prefab = mailPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { nodes } = this;
    const mails = this.listOf('mails', this.openMail);
    const notices = this.listOf('yxgg', this.openNotice);
    this.onTabs({ btn_xtyj: nodes.xtyj, btn_yxgg: nodes.yxgg });
    this.follow(['mail_change'], () => {
      nodes.buttons.active = g_DataMgr.emailData.length > 0;
      mails.show(g_DataMgr.emailData);
      notices.show(g_DataMgr.noticeData.map(asMail).sort((a, b) => b.createdAt - a.createdAt));
    });
    // A login brings the oldest first, and the unread among the rest.
    this.on('loggedIn', () => refresh('GetAllMail'));
    this.onRedEvent(nodes.mailRed, hasMailRed, ['mail_change'], hasGift);
    this.onRedEvent(nodes.noticeRed, hasNoticeRed, ['mail_change']);
    this.onButtons({
      btn_getAll: () => request('GetAllMailAward', {}, ({ award }) => Tool.showAward(award)),
      btn_delAll: () => request('DelAllMail', {}),
    });
    if (g_DataMgr.emailData.length >= NEARLY_FULL) vv.configMgr.addTips('您的邮件即将存满，请及时清理 ');
  }

  private listOf(name: 'mails' | 'yxgg', open: (mail: MailData) => void) {
    return new TableView(this.nodes[name], {
      cellPrefab: letterRow,
      setItemFun: ({ cell, sealed, sealedRed, opened, title, age, items }, mail: MailData) => {
        const done = mail.read && mail.status;
        setBoard(cell, done ? 'done' : 'plain');
        sealed.active = !mail.read;
        opened.active = mail.read;
        setQuiet(sealedRed, !holdsGift(mail));
        title.setString(mail.title);
        setTone(title, done ? 'soft' : 'ink');
        age.setString(ageText(X.time() - mail.createdAt));
        setAwards(items, attachmentsOf(mail), { state: mail.status ? 'taken' : undefined, clickable: false });
        this.onButtonEvent(cell, () => open.call(this, mail));
      },
    });
  }

  private openMail({ id, read }: MailData): void {
    if (read) UI_Letter.show({ mailId: id });
    else request('ReadMail', { id }, this.whileOpen(() => UI_Letter.show({ mailId: id })));
  }

  private openNotice(notice: NoticeData): void {
    readNotice(notice.id);
    UI_Letter.show({ notice });
  }
}
