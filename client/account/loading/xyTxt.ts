/*
 * Drives the page that shows either a legal document or the feedback form. The opener calls one of
 * the init methods once the page exists. The document ones set the title and load a JSON file
 * whose sections become nodes, while initGM hides the document and shows the form. The form
 * remembers the index of the chosen kind, which decides the title and status sent with the text.
 */
import type { LegalDocument, LegalDocumentName } from '#content/texts/legal';
import { g_DataMgr } from '#core/g_DataMgr';
import { ResourceMgr } from '#core/ResourceMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { vv } from '#core/vv';
import { setChecked, setChildren } from '#kit';
import { request } from '#net/request';
import { feedbackKinds, Section, viewerPrefab } from './xyTxt.prefab.tsx';

/** Shows one of the four legal documents, or the feedback form. Whoever opens it picks the page. */
export class xyTxt extends BaseUI {
  readonly prefab = viewerPrefab;
  protected override readonly pausesBattle = true;
  private kind = 0;

  protected override onCreated(): void {
    this.onButtons({ btn_no: this.hide, btn_yes: this.hide, btn_fs: this.fasong });
    feedbackKinds.forEach(({ button }, kind) => this.nodes[button].on('toggle', () => this.chooseKind(kind)));
    this.chooseKind(0);
  }

  inityh(): void {
    // The prefab starts this line hidden, and the other documents leave it so.
    this.nodes.heading.active = true;
    this.showDocument('yhxy', '用户服务协议');
  }

  initys(): void {
    this.showDocument('yszc', '隐私协议');
  }

  initrt(): void {
    this.showDocument('etbh', '儿童隐私保护指引');
  }

  initdsf(): void {
    this.showDocument('dsf', '第三方信息共享清单');
  }

  /** Shows the feedback form. */
  initGM(): void {
    this.nodes.title.setString('联系客服');
    this.nodes.document.active = false;
    this.nodes.GMNode.active = true;
  }

  private showDocument(name: LegalDocumentName, title: string): void {
    this.nodes.title.setString(title);
    ResourceMgr.loadRes(
      name,
      'json',
      this.whileOpen((file) => {
        setChildren(this.nodes.sections, (file as LegalDocument).sections.map(Section));
      }),
    );
  }

  private chooseKind(kind: number): void {
    this.kind = kind;
    // Sets all boxes anew, so that exactly one is checked. Toggling the chosen box comes back here
    // with the same kind and checks it again.
    feedbackKinds.forEach(({ button }, other) => setChecked(this.nodes[button], other === kind));
  }

  /** Sends the feedback. */
  private fasong(): void {
    const { inputNode } = this.nodes;
    const content = inputNode.getString();
    if (!content.trim()) return vv.configMgr.addTips('您未编辑建议');
    const { title } = feedbackKinds[this.kind];
    const addressor = g_DataMgr.pinfo.playerId;
    // The status counts from 1: the second kind has index 1 and is sent as 2. The field is cleared
    // in the reply's callback, so the text stays in place until the server has answered.
    request(
      'SendFeedback',
      { title, content, status: this.kind + 1, addressor },
      this.whileOpen(() => inputNode.setString('')),
    );
  }
}
