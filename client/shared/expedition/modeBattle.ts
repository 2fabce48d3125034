import type { BattleSettings } from '#core/battleModes';
import { controllers } from '#core/controllers';
import type { Screen } from '#core/screens/Screen';
import { UIManager } from '#core/screens/UIManager';
import { perRun } from '#engine';

/** The expedition hub, which puts itself here as it opens. */
export const hub = perRun((): { screen?: Screen } => ({}));

/**
 * Starts a mode's battle, once the server has let it start. The mode's screen and the hub wait unseen, and are back
 * as soon as the player leaves the battle's end. `endcall` then only asks for the mode's record, which the screen
 * follows, so that no lost reply can keep it hidden.
 */
export function startModeBattle(screen: Screen<unknown>, { endcall, ...settings }: BattleSettings): void {
  const battle = controllers.g_gameContol;
  const waiting = [hub.screen, screen];
  if (!battle) return;
  for (const window of waiting) window?.stepAside();
  UIManager.hideAll();
  const comeBack = () => {
    for (const window of waiting) window?.comeBack();
    endcall?.();
  };
  battle.data({ ...settings, endcall: comeBack }).startGameBy();
}
