/*
 * Replays a team fight from its logs, one log for each round. A war opens with the matching and
 * shows a panel between its rounds, while a raid and the king's road go straight to the first
 * round. `startRound` puts the lords in the ring and hands them to a `Playback`, whose end leads
 * to `endRound`, and from there to the next round or to `showEnd`. `war` is set only for a war,
 * before the first round, and the later steps tell the kinds apart by it.
 */
import { pairsOf } from '#core/awards/format';
import { UIController } from '#core/screens/UIController';
import { Node, type Point, tween } from '#engine';
import { picture, setAwards, setColour } from '#kit';
import type { ReplyZgCombat, TeamFight, ZgUserData } from '#protocol/messages/combatLog';
import { buffKind, mostBouts } from '#rules/duels';
import { type FighterStyle, heroPk } from '../fighter/heroPk.ts';
import { fightAssets } from '../fighter/looks.ts';
import { prefetchFight } from '../fighter/prefetch.tsx';
import { Playback } from '../Playback.ts';
import { changeColours } from '../records/FightRecords.tsx';
import { bannerSkin, FALL_SECONDS, openLord, playResult, SHEET_AFTER } from '../results.tsx';
import { isOwnId } from '../sides.ts';
import { announceAction, announceBlow, calmDown, setchapterNum } from '../Stadium.tsx';
import { playVersus } from '../Versus.tsx';
import { teamReplayPrefab } from './UI_LianmengPk.prefab.tsx';
import { War } from './war.ts';

/**
 * Other numbers, and none at all, are treated as a war.
 */
export const teamFightKind = { war: 1, raid: 2, kingRoad: 3 } as const;

export interface TeamReplay {
  pkdata: TeamFight;
  /** A `teamFightKind`; the war unless given. */
  pkType?: number;
  /** Runs when the player closes the last panel with a tap. */
  endCall?(): void;
}

const style: FighterStyle = {
  scale: 0.7,
  bodyScale: 1.1,
  grownScale: 1,
  wingPlace: 0,
  unshown: [buffKind.cowed, buffKind.missed],
};
const pace = { pause: 0.5, mostBouts: mostBouts.team };
const FIRST_STEP_SECONDS = 1.5;

/** A team of three has the ring to itself, and stands in a bow, so that no health bar covers the lord above. */
const bow: Point[] = [{ x: 130, y: -90 }, { x: 265, y: -270 }, { x: 130, y: -450 }];

/**
 * Where a lord stands: in the bow, or, if any team is larger than that, in two columns of three, the front one first.
 */
function placeOf(position: number, isOwn: boolean, hasBackColumn: boolean): Point {
  // Positions count from 1, and one outside 1 to 6 is put at the origin. In the bow, the player's
  // side is the mirror image of the other: position 2 stands at x -265 on his side and at 265 on
  // the other.
  if (position < 1 || position > 6) return { x: 0, y: 0 };
  if (!hasBackColumn) return { x: (isOwn ? -1 : 1) * bow[position - 1].x, y: bow[position - 1].y };
  const x = position > 3 ? 282 : 116;
  // Position 5 is in the back column, in row (5 - 1) % 3 = 1, so it stands 282 from the middle at
  // a height of -10 - 205 = -215.
  const row = (position - 1) % 3;
  return { x: isOwn ? -x : x, y: (position > 3 ? -10 : -50) - 205 * row };
}

/** The replay of a team fight, round by round. */
export class UI_LianmengPk extends UIController<TeamReplay> {
  readonly prefab = teamReplayPrefab;
  /** The playback of the round that is shown. */
  playback: Playback | undefined = undefined;
  private round = 0;
  private war: War | undefined = undefined;

  protected override getRes(): string[] {
    return fightAssets;
  }

  protected override onCreated(): void {
    const { nodes, data: { pkdata, pkType, endCall } } = this;
    for (const round of pkdata.replyZgCombat) prefetchFight(round, pkdata.award);
    const toLord = () => {
      this.hide();
      openLord();
    };
    this.onButtons({
      // Between rounds there is no playback, and the tap does nothing.
      btnback: () => this.playback?.jumpToEnd(),
      btn_pf: toLord,
      btn_sb: toLord,
      Overblock: () => {
        // `endCall` runs only from here, after the hint has come. Leaving through one of the two
        // advice buttons doesn't run it.
        if (!nodes.closeHint.active) return;
        endCall?.();
        this.hide();
      },
    });
    if (pkType === teamFightKind.raid || pkType === teamFightKind.kingRoad) return this.startRound(0);
    // Must be set before the first round, as `isOwnSide` and the end of a round depend on it.
    const war = this.war = new War(nodes, pkdata);
    playVersus(nodes.matching, 0, () => {
      nodes.matching.active = false;
      war.drawTop();
      this.startRound(0);
    });
  }

  /**
   * In a war the alliance decides, so the player need not be among the lords of the round.
   * Otherwise his own entry in the log tells which team is his.
   */
  private isOwnSide({ zgUserData }: ReplyZgCombat, { team, leagueId }: ZgUserData): boolean {
    if (this.war) return leagueId === this.data.pkdata.myLeagueId;
    return team === zgUserData.find(({ id }) => isOwnId(id))?.team;
  }

  private startRound(round: number): void {
    const { nodes } = this;
    const log = this.data.pkdata.replyZgCombat.at(round);
    // A fight without rounds comes straight to its end.
    if (!log) return this.showEnd();
    this.round = round;
    const stage = nodes.pkNode.addChild(new Node('fighters'));
    // One lord beyond position 3 on either side moves both sides into columns.
    const hasBackColumn = log.zgUserData.some(({ position }) => position > bow.length);
    const fighters = log.zgUserData.map((entry) => {
      const isOwn = this.isOwnSide(log, entry);
      const hp = log.gameStart.find(({ id }) => id === entry.id)?.hp ?? 0;
      const fighter = new heroPk(entry, hp, isOwn, style);
      if (isOwnId(entry.id)) fighter.nameOwn();
      return fighter.standOn(stage, placeOf(entry.position, isOwn, hasBackColumn));
    });
    // `end` refers to `playback`, which is assigned only after the constructor returns. It must
    // not be called before that, and playing begins only with `stepIn`.
    const playback = this.playback = stage.addComponent(new Playback(log, fighters, pace, {
      action(bout, actor, effect) {
        // A round of the counter is one bout for each lord. With six lords, `bout` 0 to 5 gives 1,
        // and 6 gives 2.
        setchapterNum(nodes, Math.ceil((bout + 1) / fighters.length));
        announceAction(nodes, actor, effect);
      },
      blow: (effects) => announceBlow(nodes, effects),
      end: () => this.endRound(playback),
    }));
    setchapterNum(nodes, 0);
    playback.stepIn(FIRST_STEP_SECONDS);
  }

  private endRound(playback: Playback): void {
    const { nodes, war, round, data: { pkdata } } = this;
    const { fighters } = playback;
    const isLast = round + 1 >= pkdata.replyZgCombat.length;
    const stands = (own: boolean) => fighters.some(({ isOwn, isAlive }) => isOwn === own && isAlive);
    // The last round takes the winner of the whole fight, the earlier ones that of their own log.
    const { winUser } = isLast ? pkdata : pkdata.replyZgCombat[round];
    // From here until the next round a tap on 跳过 finds nothing to skip, so a second tap can't end
    // a round twice.
    this.playback = undefined;
    calmDown(nodes);
    // The old lords fade on a node of their own, so a new round can put its lords on another.
    tween(playback.node).to(FALL_SECONDS, { opacity: 0 }).destroyNode().start();
    // The round is counted before its panel is shown, as the panel names the wins and losses so
    // far.
    war?.countRound({ own: stands(true), foe: stands(false) }, winUser);
    if (war && !isLast) war.showRound(winUser, () => this.startRound(round + 1));
    else this.showEnd();
  }

  private showEnd(): void {
    const { nodes, war, data: { pkdata: { winUser, award = {}, scoreChane = 0 }, pkType } } = this;
    const isKingRoad = pkType === teamFightKind.kingRoad;
    // On the king's road only the player himself can win. In a raid any winner will do, and 0
    // means that nobody won.
    const hasWon = isKingRoad ? isOwnId(winUser) : winUser !== 0;
    const skin = war?.drawEnd(winUser) ?? (hasWon ? bannerSkin.won : bannerSkin.lost);
    nodes.final.active = true;
    nodes.btnback.active = nodes.round.active = nodes.top.active = false;
    playResult(nodes, skin);
    // A hasty second tap on 跳过 must not close what nobody has seen.
    this.scheduleOnce(() => nodes.closeHint.active = true, SHEET_AFTER);
    nodes.leagues.active = war !== undefined;
    nodes.advice.active = !war;
    nodes.awards.active = !war && hasWon;
    setAwards(nodes.awards, pairsOf(award), { clickable: false });
    nodes.kingScore.active = isKingRoad;
    nodes.kingPoints.setString(scoreChane);
    // A change of 0 has the colour of a gain.
    setColour(nodes.kingPoints, changeColours[scoreChane < 0 ? 'loss' : 'gain']);
    nodes.kingArrow.setSpriteFrame(picture(hasWon ? 'arrow' : 'arrowLost'));
    nodes.kingArrow.angle = hasWon ? 90 : -90;
  }
}
