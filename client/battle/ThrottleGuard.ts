import { GameMode } from '#core/battleModes';
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { session } from '#core/session';
import { Component } from '#engine';
import { g_platformConfig } from '#platform/glue';
import type { Field } from '../units/field.ts';

/** The desktop WeChat doesn't hide a game that has left the front: it lets it crawl on. */
const isThrottledHost = () =>
  session.platformName === 'wx'
  && ['devtools', 'windows'].includes(g_platformConfig.windowResize()?.platform ?? '');

/** Stops a battle that crawls, until the player is back. */
class ThrottleGuard extends Component {
  constructor(private readonly field: Field) {
    super();
    this.schedule(() => this.crawls && this.scheduleOnce(this.halt, 1), 3);
  }

  private get crawls(): boolean {
    return this.field.running && this.field.mode !== GameMode.idle && this.field._fpsNot;
  }

  private halt(): void {
    if (!this.crawls) return;
    this.field.setPause(true);
    UI_Alert.show({
      title: '提示',
      content: '<size=24>游戏已暂停 点击确定继续游戏</size>',
      showCancel: false,
      cbClick: () => this.field.setPause(false),
    });
  }
}

/** Adds the automatic pause, on the hosts that need it. */
export function setGameHide(field: Field): void {
  if (isThrottledHost()) field.node.addComponent(new ThrottleGuard(field));
}
