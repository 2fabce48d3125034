/** What only an alliance war shows: its two alliances, the rounds that each has won, and the change of its standing. */
import { type Node, type NodesOf, tween } from '#engine';
import { setColour } from '#kit';
import type { TeamFight } from '#protocol/messages/combatLog';
import { setAllianceFlag } from '../../alliance/index.ts';
import { bannerSkin } from '../results.tsx';
import type { teamReplayPrefab } from './UI_LianmengPk.prefab.tsx';

/**
 * `leagueData` may be absent from a record, so NonNullable comes off before the element type is
 * taken.
 */
type League = NonNullable<TeamFight['leagueData']>[number];
type Side = League & { wins: number; losses: number };

const BANNER = { outside: 560, inside: 170, slide: 0.3, stay: 1 };
const WON = '#FFFA00';
const LOST = '#FF0000';

/**
 * Writes one alliance into any card that has the nodes `flag`, `leagueName` and `detail`.
 * `verdict` is needed only by callers that pass a verdict; without one the function returns before
 * it touches that node, and `colour` has no effect.
 */
function drawLeague(card: Node, league: League, detail: string, verdict?: string, colour = WON): void {
  const nodes = card.nameMap();
  setAllianceFlag(nodes.flag, league.headIcon);
  nodes.leagueName.setString(league.name);
  nodes.detail.setString(detail);
  if (!verdict) return;
  nodes.verdict.active = true;
  nodes.verdict.setString(verdict);
  setColour(nodes.verdict, colour);
}

const powerText = ({ power }: League) => `战力:${power || ''}`;

/**
 * The constructor fills the cards of the match-up, and the rounds then go through `countRound` and
 * `showRound`. The banners print the tallies as they are at that moment, so a round must be
 * counted before it is shown if its result is to be included. `drawEnd` uses no tallies, only the
 * record's ranks and points.
 */
export class War {
  private readonly own: Side;
  private readonly foe: Side;

  constructor(private readonly nodes: NodesOf<typeof teamReplayPrefab>, record: TeamFight) {
    const [own, foe] = [record.myLeagueId, record.targetLeagueId].map((id): Side => {
      const league = record.leagueData?.find(({ leagueId }) => leagueId === id);
      if (!league) throw new Error(`The war's record lacks the alliance ${id}.`);
      // The spread makes a copy, so counting rounds never writes into the record.
      return { ...league, wins: 0, losses: 0 };
    });
    [this.own, this.foe] = [own, foe];
    drawLeague(nodes.ownMatch, own, powerText(own));
    drawLeague(nodes.foeMatch, foe, powerText(foe));
  }

  drawTop(): void {
    const { top, ownTop, foeTop } = this.nodes;
    top.active = true;
    for (const [bar, side] of [[ownTop, this.own], [foeTop, this.foe]] as const) {
      const { level, lamps } = bar.nameMap();
      drawLeague(bar, side, powerText(side));
      level.setString(`等级:${side.level || 1}`);
      // Lamps light from the first child on: with 2 wins, those at index 0 and 1 are on. Wins
      // beyond the number of lamps change nothing more.
      lamps.children.forEach((lamp, index) =>
        lamp.setSpriteFrame(index < side.wins ? 'duel/lampOn' : 'duel/lampOff')
      );
    }
  }

  /** A round counts for the side that alone still stands. */
  countRound(stands: { own: boolean; foe: boolean }, winUser: number): void {
    // If both sides stand or both have fallen, neither tally moves and the top bar isn't redrawn.
    if (stands.own === stands.foe) return;
    const [winner, loser] = stands.own ? [this.own, this.foe] : [this.foe, this.own];
    winner.wins++;
    // With `winUser` 0 the side left standing still gains its win, but the other is given no loss.
    if (winUser) loser.losses++;
    this.drawTop();
  }

  showRound(winUser: number, done: () => void): void {
    const { over, leftBanner, rightBanner } = this.nodes;
    const sides = winUser === this.own.leagueId ? [this.own, this.foe] : [this.foe, this.own];
    over.active = true;
    [leftBanner, rightBanner].forEach((banner, index) => {
      const side = sides[index];
      const direction = index ? 1 : -1;
      // The winner was put first, so index 1 is the loser, except at a draw, when neither side is.
      const hasLost = winUser !== 0 && index === 1;
      const verdict = winUser === 0 ? '平' : hasLost ? '败方' : '胜方';
      drawLeague(banner, side, `${side.wins}胜${side.losses}败`, verdict, hasLost ? LOST : WON);
      // The left banner starts at -560, slides in to -170 and leaves again; the right one mirrors
      // it.
      banner.x = direction * BANNER.outside;
      tween(banner).to(BANNER.slide, { x: direction * BANNER.inside }, 'elasticOut').delay(BANNER.stay)
        .to(BANNER.slide, { x: direction * BANNER.outside }).start();
    });
    // Two slides and the stay take 0.3 + 1 + 0.3 = 1.6 seconds, so `done` is called when the
    // banners are out again.
    tween(over).delay(2 * BANNER.slide + BANNER.stay).call(() => {
      over.active = false;
      done();
    }).start();
  }

  /** Shows how the war has ended, and returns the skin of the banner. */
  drawEnd(winUser: number): string {
    const { nodes, own, foe } = this;
    for (const [card, side] of [[nodes.ownEnd, own], [nodes.foeEnd, foe]] as const) {
      const hasLost = winUser !== 0 && winUser !== side.leagueId;
      const verdict = winUser === 0 ? '平' : hasLost ? '败' : '胜';
      drawLeague(card, side, `排名:${side.scoreRankAfter || '无排名'}`, verdict, hasLost ? LOST : WON);
    }
    // A smaller rank is better, so going from 5 to 3 gives a rise of 2. Without an earlier rank,
    // the new rank itself is the number.
    const rise = own.scoreRankBefore ? own.scoreRankBefore - own.scoreRankAfter : own.scoreRankAfter;
    const gain = own.scoreAfter - (own.scoreBefore || 0);
    nodes.rankChange.setString(`联盟排名${rise >= 0 ? '上升' : '下降'}:${rise}`);
    // A negative gain brings its own minus sign, so only the plus is added.
    nodes.scoreChange.setString(`联盟积分${gain >= 0 ? '+' : ''}${gain}`);
    return winUser === 0 ? bannerSkin.draw : winUser === own.leagueId ? bannerSkin.won : bannerSkin.lost;
  }
}
