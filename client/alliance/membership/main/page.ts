import { UI_Alert } from '#core/dialogs/UI_Alert';
import type { Screen } from '#core/screens/Screen';
import { vv } from '#core/vv';
import type { MainNodes } from './UI_LianmengMain.prefab.tsx';

/** What a page needs of the window that holds it. */
export type MainWindow = Pick<Screen, 'follow' | 'onRedEvent' | 'onButtonEvent' | 'whileOpen'> & {
  readonly nodes: MainNodes;
};

export const tip = (text: string): void => vv.configMgr.addTips(text);

/** `question` is markup. */
export function confirm(question: string, deed: () => void): void {
  UI_Alert.show({
    title: '提示',
    content: `<b>${question}</b>`,
    showCancel: true,
    cbClick: (ok) => ok && deed(),
  });
}

/** Binds buttons whose deeds need a right, which the player may have lost since they were drawn. */
export function bindDeeds(
  window: MainWindow,
  deeds: { [Name in keyof MainNodes]?: () => void },
  mayAct = () => true,
): void {
  for (const [name, deed] of Object.entries(deeds))
    window.onButtonEvent(window.nodes[name as keyof MainNodes], () => mayAct() ? deed() : tip('您没有权限'));
}
