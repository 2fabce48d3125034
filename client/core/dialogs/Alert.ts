import { BaseUI } from '../screens/BaseUI.ts';
import { alertPrefab } from './Alert.prefab.tsx';

export interface AlertOptions {
  title?: string;
  /** Plain text, so that the server's words can be shown as they come. */
  text?: string;
  /** What the confirming button does. Without this, the button is hidden. */
  okcall?: () => void;
  /** What the button that returns does. Without this, the button is hidden. */
  cancelcall?: () => void;
  /** Whether the confirming button closes the alert; true by default. */
  autoclose?: boolean;
}

/** The plain alert of `UIManager.alert`: notices and errors. */
export class Alert extends BaseUI<AlertOptions> {
  readonly prefab = alertPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    this.init(this.data);
  }

  init(options: AlertOptions): void {
    const { title, text = '', okcall, cancelcall, autoclose = true } = this.data = options;
    const { sname, txt_ms, btn_go, btn_back } = this.nodes;
    sname.setString(title || '系统提示');
    txt_ms.setString(text);
    btn_go.active = okcall !== undefined;
    btn_back.active = cancelcall !== undefined;
    const answer = (call: (() => void) | undefined, closes: boolean) => () => {
      call?.();
      // An answer that raised a further alert has given this popup new words, which must stay to be read.
      if (closes && this.data === options) this.hide();
    };
    this.onButtonEvent(btn_go, answer(okcall, autoclose));
    this.onButtonEvent(btn_back, answer(cancelcall, true));
  }
}
