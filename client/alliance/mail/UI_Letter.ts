import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { ageText } from '#core/util/timeText';
import { X } from '#core/X';
import { setAwards } from '#kit';
import { request } from '#net/request';
import type { NoticeData } from '#protocol/messages/alliance/mail';
import { attachmentsOf } from './mailbox.ts';
import { letterPrefab } from './UI_Letter.prefab.tsx';

/** One mail or notice, to be read. */
export class UI_Letter extends UIController<{ mailId: number } | { notice: NoticeData }> {
  readonly prefab = letterPrefab;

  protected override onCreated(): void {
    const { data, nodes } = this;
    if ('notice' in data) {
      this.write('游戏公告', data.notice);
      nodes.attachments.active = nodes.buttons.active = false;
      return;
    }
    const id = data.mailId;
    this.onButtons({
      btn_get: () => request('GetMailAward', { id }, ({ award }) => Tool.showAward(award)),
      btn_del: () => request('DelMail', { id }),
    });
    this.follow(['mail_change'], () => this.drawMail(id));
  }

  private drawMail(id: number): void {
    const mail = g_DataMgr.emailData.find((one) => one.id === id);
    if (!mail) return this.hide();
    const { attachments, items, btn_get, btn_del } = this.nodes;
    this.write('系统邮件', mail);
    attachments.active = mail.Items.length > 0;
    setAwards(items, attachmentsOf(mail), { state: mail.status ? 'taken' : undefined });
    btn_get.active = !mail.status;
    btn_del.active = mail.status;
  }

  private write(header: string, { title, content, createdAt }: NoticeData): void {
    const { nodes } = this;
    nodes.header.setString(header);
    nodes.title.setString(title);
    nodes.text.setString(content);
    nodes.date.setString(X.timeToStr(createdAt, 'y年m月d日'));
    nodes.age.setString(ageText(X.time() - createdAt));
  }
}
