import { UI_Alert } from '#core/dialogs/UI_Alert';
import type { Screen } from '#core/screens/Screen';
import { vv } from '#core/vv';
import type { MainNodes } from './UI_LianmengMain.prefab.tsx';

/** What a page needs of the window that holds it. */
export type MainWindow = Pick<Screen, 'follow' | 'onRedEvent' | 'onButtonEvent' | 'whileOpen'> & {
  readonly nodes: MainNodes;
};

export const tip = (text: string): void => vv.configMgr.addTips(text);

/** Asks the player whether he really means it. `question` is markup. */
export function confirm(question: string, confirmed: () => void): void {
  UI_Alert.show({
    title: '提示',
    content: `<b>${question}</b>`,
    showCancel: true,
    cbClick: (ok) => ok && confirmed(),
  });
}

/** Binds buttons whose actions need a right, which the player may have lost since they were drawn. */
export function bindRestricted(
  window: MainWindow,
  handlers: { [Name in keyof MainNodes]?: () => void },
  mayAct = () => true,
): void {
  for (const [name, handler] of Object.entries(handlers))
    window.onButtonEvent(
      window.nodes[name as keyof MainNodes],
      () => mayAct() ? handler() : tip('您没有权限'),
    );
}
