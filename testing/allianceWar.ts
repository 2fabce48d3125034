/** The ways into the alliance war, in each of its phases. */
import { openSeason } from '#server/alliance/war/computers';
import { memberIdsOf, ownAlliance } from '#server/alliance/membership/index';
import { armyOf, raiseArmy, usualTeams } from '#server/alliance/war/season';
import type { Context } from '#server/core/index';
import { openHall } from './alliance.ts';
import type { Game, GameOptions } from './game.ts';

/** Days on which the device's calendar and the server's agree on the phase, in every time zone. */
export const warDays = {
  signUp: Date.UTC(2026, 2, 2, 4),
  challenge: Date.UTC(2026, 2, 6, 4),
  rest: Date.UTC(2026, 2, 12, 16),
};

/** Signs the whole alliance up, whatever the phase, and fields it. */
export function goToWar(context: Context): void {
  const alliance = ownAlliance(context);
  const season = openSeason(context);
  const army = armyOf(season, alliance) ?? raiseArmy(season, alliance, []);
  army.members = memberIdsOf(alliance);
  army.teams = usualTeams(context, army);
}

export function openWar(phase: keyof typeof warDays, options?: GameOptions): Game {
  const game = openHall({ now: warDays[phase], ...options });
  return game.tap('btn_war').until(() => game.find('UILianmengBattle')).wait(0.3);
}
