/*
 * Plays a shot of firecrackers from the tap to the finished board. A tap checks the purse and
 * sends the call; the reply starts a reveal in which rockets fly and the new lanterns catch light
 * in turn. It ends with the board at rest or, when all are lit, with the lanterns going out column
 * by column first. One flag spans this stretch, and meanwhile further shots and the back button do
 * nothing. Both endings must reach the method that redraws the board from the record, since only
 * there is the flag dropped.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Puppet } from '#engine';
import { request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { bestSuit, hasRoomFor, isAllLit } from '#rules/lanterns';
import { EventScreen, playToy, toTheSecond } from '#shared/activity/index';
import { FIRECRACKER, golden } from './record.ts';
import { ACROSS, isLit, kindle, LANTERN_PUPPET, putOut, setLantern } from './Lantern.tsx';
import { UI_FirecrackerCarnival, UI_GoldenCeremony, UI_GoldenRank } from './sideWindows.ts';
import { FIREWORK_PUPPET, goldenDragonPrefab } from './UI_GoldenDragon.prefab.tsx';

const RULES_PAGE = 7;
/** In seconds: before and after the lanterns catch light, between two of them, and between columns that go out. */
const PAUSE = 0.5;
const NEXT_LANTERN = 0.3;
const NEXT_COLUMN = 0.2;

/** The board of lanterns under the golden dragon. */
export class UI_GoldenDragon extends EventScreen {
  readonly prefab = goldenDragonPrefab;
  protected readonly event = golden;
  protected readonly coin = FIRECRACKER;
  protected override readonly music = 'sound/newyear';
  /** True from a shot's reply until its popup has closed and a full board has been cleared. */
  private isAnimating = false;

  protected override getRes(): string[] {
    return [LANTERN_PUPPET, FIREWORK_PUPPET];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    Tool.setLordSpain(nodes.lord, bestSuit.skin, bestSuit.weapon, bestSuit.mount, 1.25);
    this.follow([golden.change], () => {
      nodes.btn_five.setInteractable(hasRoomFor(golden.record.opened, 5));
      nodes.btn_ten.setInteractable(hasRoomFor(golden.record.opened, 10));
      nodes.taskRed.active = golden.hasTaskReady();
    });
    // The lanterns don't follow the record, which has a shot's prizes before they may be seen.
    this.follow([], () => this.isAnimating || this.rest());
    this.bindSkip(nodes.btn_jump);
    this.onButtons({
      btn_five: () => this.shoot(5),
      btn_ten: () => this.shoot(10),
      btn_back: () => this.isAnimating || this.hide(),
      btn_task: () => UI_FirecrackerCarnival.show(),
      btn_buy: () => UI_GoldenCeremony.show(),
      btn_rank: () => UI_GoldenRank.open(this),
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
    });
    this.countDown(nodes.timeLb, toTheSecond);
  }

  private setBoard(board: readonly number[]): void {
    // An entry the board lacks counts as 0, a dark lantern, which is how an empty array darkens
    // the whole board.
    this.nodes.lanterns.children.forEach((lantern, index) => setLantern(lantern, board[index] ?? 0));
  }

  /** Shows the board as the record has it. A finished one is dark, ready for the next shot. */
  private rest(): void {
    const { opened } = golden.record;
    this.isAnimating = false;
    this.setBoard(isAllLit(opened) ? [] : opened);
  }

  private shoot(shot: number): void {
    // The flag is tested before the purse, so a tap during the show brings up no message about
    // missing firecrackers.
    if (this.isAnimating || !Tool.isEnough([FIRECRACKER, shot], true)) return;
    request('LightLanterns', { id: shot }, (reply) => this.celebrate(shot, reply));
  }

  private celebrate(shot: number, { opened, award }: ReplyOf<'LightLanterns'>): void {
    this.isAnimating = true;
    // With the skip on, the lanterns are set at once. Should kindleAll still run after this, it
    // finds them lit and schedules none.
    if (this.isOpen && golden.isjump) this.setBoard(opened);
    this.reveal(award, (done) => {
      this.fireRockets(shot);
      this.kindleAll(opened, done);
    }, () => isAllLit(opened) ? this.clear() : this.rest());
  }

  private fireRockets(shot: number): void {
    const { firework } = this.nodes;
    vv.gameMgr.playEffect('sound/yanhua');
    firework.active = true;
    firework.require(Puppet).setSkin(shot === 5 ? 't1' : 't2');
    playToy(firework, 'animation', undefined, () => firework.active = false);
  }

  private kindleAll(board: readonly number[], done: () => void): void {
    // Five new lanterns light at 0.5, 0.8, 1.1, 1.4 and 1.7 seconds, and done follows at 2.5.
    let delay = PAUSE;
    this.nodes.lanterns.children.forEach((lantern, index) => {
      if (!board[index] || isLit(lantern)) return;
      this.scheduleOnce(() => {
        kindle(lantern, board[index]);
        vv.gameMgr.playEffect('sound/lanternLit');
      }, delay);
      // Grows only for a lantern that is about to light, so dark and already lit ones leave no gap
      // in the rhythm.
      delay += NEXT_LANTERN;
    });
    this.scheduleOnce(done, delay + PAUSE);
  }

  private clear(): void {
    // Column 0 goes out after 0.3 seconds, column 1 after 0.5, column 2 after 0.7. The board comes
    // to rest one step after the last column, at the delay that a column numbered ACROSS would
    // have.
    const delayOf = (column: number) => NEXT_LANTERN + column * NEXT_COLUMN;
    this.nodes.lanterns.children.forEach((lantern, index) =>
      this.scheduleOnce(() => putOut(lantern), delayOf(index % ACROSS))
    );
    this.scheduleOnce(() => vv.gameMgr.playEffect('sound/lanternsOut'), delayOf(0));
    this.scheduleOnce(this.rest, delayOf(ACROSS));
  }
}
