/*
 * Plays a combat log as a duel: a matching screen first, unless `backPlay` skips it, then the two
 * lords with their assist generals, then the result. `onCreated` builds the lords and the playback
 * and times its first step; `enter` uncovers the stage. The handlers given in `newPlayback` draw
 * each bout and, at the end, open the result. Closing the result hides the replay and then runs
 * the caller's `endcall`.
 */
import { BaseUI } from '#core/screens/BaseUI';
import { prefetchGeneral } from '#core/display/figures';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab, type Node } from '#engine';
import type { ReplyZgCombat, ZgUserData } from '#protocol/messages/combatLog';
import { mostBouts } from '#rules/duels';
import { defaultSkinOf } from '#rules/items';
import { type FighterStyle, heroPk } from '../fighter/heroPk.ts';
import { fightAssets } from '../fighter/looks.ts';
import { prefetchFight } from '../fighter/prefetch.tsx';
import { Playback } from '../Playback.ts';
import { ownFirst } from '../sides.ts';
import { announceAction, announceBlow, calmDown, setchapterNum, Stadium, stadiumNames } from '../Stadium.tsx';
import { playVersus, Versus } from '../Versus.tsx';
import { Plate, setSide, TopSide } from './plates.tsx';
import { UI_PKGameOver } from './UI_PKGameOver.tsx';

export interface DuelReplay {
  fightData: ReplyZgCombat;
  /** Given for a fight of the cross-server ladder, which shows ranks in place of points. */
  fightType?: 'crosssuit';
  /** Seconds of looking for the opponent; 2 unless given. */
  matchTime?: number;
  /** Whether the replay begins without the matching, as the arena's stored fights do. */
  backPlay?: boolean;
  /** Runs when the player has closed the result. */
  endcall?(): void;
}

const style: FighterStyle = { scale: 1, bodyScale: 1.25, grownScale: 1.2, wingPlace: 5, unshown: [] };
const pace = { pause: 1, mostBouts: mostBouts.duel };
const firstStepSeconds = { matched: 5, backPlay: 3 };
const PLACE = { x: 205, y: -290 };
/** An assist below this is a general's id, from it on a skin's code. */
const FIRST_SKIN_CODE = 100_000;

const prefab = definePrefab('prefab/pk/zgpk', [...stadiumNames, 'myWj', 'enemyWj', 'top', 'matching'], () => (
  <Stadium behind={[<node name="myWj" />, <node name="enemyWj" scaleX={-1} />]}>
    <node name="top" y={690} active={false}>
      <TopSide isOwn />
      <TopSide />
    </node>
    <Versus name="matching" own={<Plate isOwn />} foe={<Plate />} active={false} />
  </Stadium>
));

/**
 * Codes of 0 are dropped before the rest are mapped, so no gap is left in the row. Of 0, 1203 and
 * 100000 two remain: the default skin of 1203, and 100000 itself, which already counts as a skin.
 */
const assistSkins = ({ generalCheer }: ZgUserData): number[] =>
  generalCheer.filter((code) => code > 0).map((code) => code < FIRST_SKIN_CODE ? defaultSkinOf(code) : code);

/** Shows a lord's assist generals, who sit on the wall behind him. */
function showAssists(row: Node, lord: ZgUserData): void {
  // The figures go outwards in a zigzag: (-75, 112), then (-131, 98), then (-187, 112). `enemyWj`
  // is mirrored in the prefab, so the same places serve both sides.
  assistSkins(lord).forEach((skin, slot) => {
    const figure = row.addChild(
      <puppet name="wj" x={-75 - 56 * slot} y={112 - slot % 2 * 14} scale={0.72} />,
    );
    Tool.setWjSkin(figure, skin, 'idle2');
  });
}

/** The replay of a duel. */
export class zgpk extends BaseUI<DuelReplay> {
  readonly prefab = prefab;
  /** The player's lord, then the other. */
  fighters: heroPk[] = [];
  playback!: Playback;

  protected override getRes(): string[] {
    return fightAssets;
  }

  protected override onCreated(): void {
    const { nodes, data: { fightData, fightType, matchTime, backPlay } } = this;
    // This covers the lords, their blows and marks and the prizes, but not the assist generals,
    // whom the next line fetches.
    prefetchFight(fightData);
    fightData.zgUserData.flatMap(assistSkins).forEach(prefetchGeneral);
    const entries = ownFirst(fightData.zgUserData);
    // Health is looked up by id, so it doesn't depend on the order of `entries`. The entry at
    // place 0 is taken as the player's side.
    this.fighters = entries.map((entry, side) =>
      new heroPk(entry, fightData.gameStart.find(({ id }) => id === entry.id)?.hp ?? 0, side === 0, style)
    );
    // `newPlayback` keeps hold of the array in `fighters`, so the lords must be assigned before
    // this call; earlier it would get the empty array.
    const playback = this.playback = nodes.pkNode.addComponent(this.newPlayback());
    this.fighters.forEach((fighter, side) => {
      fighter.standOn(nodes.pkNode, { x: side ? PLACE.x : -PLACE.x, y: PLACE.y }).node.active = false;
      for (const panel of [nodes.top.children[side], nodes.matching.nameMap()[side ? 'red' : 'bule']])
        setSide(panel, fighter.entry, fightType === 'crosssuit');
    });
    this.onButtons({ btnback: () => playback.end('exhausted') });

    // The wait is set before the matching begins, not in `enter`, so the 5 seconds take in the
    // matching too. A longer `matchTime` doesn't lengthen them.
    playback.stepIn(backPlay ? firstStepSeconds.backPlay : firstStepSeconds.matched);
    if (backPlay) return this.enter();
    vv.gameMgr.playPassingMusic('sound/jjc');
    playVersus(nodes.matching, matchTime || 2, () => this.enter());
  }

  private enter(): void {
    const { nodes, fighters } = this;
    nodes.matching.active = false;
    nodes.top.active = true;
    setchapterNum(nodes, 0);
    fighters.forEach(({ node, entry }, side) => {
      node.active = true;
      showAssists(side ? nodes.enemyWj : nodes.myWj, entry);
    });
  }

  private newPlayback(): Playback {
    const { nodes, fighters } = this;
    const playback = new Playback(this.data.fightData, fighters, pace, {
      action(bout, actor, effect) {
        // Bouts count from 0, so bout 0 shows as 1; `enter` has set the number to 0 before.
        setchapterNum(nodes, bout + 1);
        for (const fighter of fighters) fighter.markTurn(fighter === actor);
        announceAction(nodes, actor, effect);
      },
      blow: (effects) => announceBlow(nodes, effects),
      // The handler uses `playback`, so it can run only once the constructor has returned and the
      // constant is assigned.
      end: (ending) => {
        this.showResult();
        if (ending !== 'fallen') playback.jumpToEnd();
      },
    });
    return playback;
  }

  private showResult(): void {
    const { nodes, data: { fightData, fightType, endcall } } = this;
    calmDown(nodes);
    nodes.btnback.active = nodes.matching.active = false;
    UI_PKGameOver.show({
      fightData,
      isLadder: fightType === 'crosssuit',
      endcall: () => {
        this.hide();
        endcall?.();
      },
    });
  }

  protected override onDispose(): void {
    vv.gameMgr.playBGMusic(1);
  }
}
