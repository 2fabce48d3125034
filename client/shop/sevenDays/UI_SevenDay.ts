/*
 * Shows the seven days of signing in and claims their rewards. Each day's state comes from the
 * record, and `sevenDaySign_change` redraws the boards, the count of days and the captive's words.
 * The first six days are claimed with one tap, while the seventh goes through the drawer, where a
 * general is chosen first.
 */
import { G } from '#core/G';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { emphasised, setBoard, setCard, setCell, setNamedCell, slamIn } from '#kit';
import { refresh, request } from '#net/request';
import { generalOfType } from '#rules/items';
import { dayState } from '#rules/signIn';
import { SEVEN_DAYS, SEVEN_DAYS_TYPE } from '#rules/welfare';
import { sevenDay } from './record.ts';
import { sevenDayPrefab } from './UI_SevenDay.prefab.tsx';

/** What the captive says after each claim. Once the seventh day has come he gives in, whatever is claimed. */
const excuses = [
  '想让我服？\n有本事*来满七天*！',
  '山路太滑，不算！\n*明天*再比！',
  '没吃早饭，不算！',
  '大象迷路了，不算！',
  '夫人喊我回家，不算！',
  '藤甲缩水了，不算！',
  '再来一天，\n我就*送你个红将*！',
  '服了，服了。',
];

/**
 * Days count from 1. For the first six days the reward is a pair of item type and count, but for
 * the seventh it is a list of item types, one for each general on offer.
 */
const rewardOf = (day: number) => G.gc.sevendays[SEVEN_DAYS_TYPE][day].reward;
const boardOf = (state: number) =>
  state === dayState.due ? 'chosen' : state === dayState.signed ? 'done' : 'plain';

export class UI_SevenDay extends BaseUI {
  readonly prefab = sevenDayPrefab;
  protected override readonly pausesBattle = true;
  /** The item type of the general who was chosen for the last day. */
  private chosen = 0;
  /** Whether the generals are shown to be claimed, not only to be looked at. */
  private claims = false;

  protected override onCreated(): void {
    const { nodes } = this;
    const generals = rewardOf(SEVEN_DAYS);
    // The seventh day's list has no counts, so a 0 is passed in place of one.
    nodes.faces.children.forEach((face, index) => setCell(face, [generals[index], 0], { clickable: false }));
    nodes.generals.children.forEach((card, index) =>
      this.onButtonEvent(card, () => this.choose(generals[index]))
    );
    // Chooses the first general from the start, so that a claim has a valid type even if no card
    // is tapped.
    this.choose(generals[0]);
    for (const day of nodes.days.children) this.onButtonEvent(day.nameMap().kelingqu, () => this.claimDay());

    // Makes the handlers for both ways into the drawer. It must redraw, because whether the claim
    // button works depends on `claims`, which no event announces.
    const showChoice = (claims: boolean) => () => {
      this.claims = claims;
      nodes.choice.active = true;
      this.draw();
    };
    const hideChoice = () => nodes.choice.active = false;
    this.onButtons({
      kelingqu7: showChoice(true),
      item_day7: showChoice(false),
      backdrop: hideChoice,
      btn_close: hideChoice,
      btn_lingqu: this.claimGeneral,
    });
    this.follow(['sevenDaySign_change'], this.draw);
    // A new day changes the states on the server, so they are fetched again.
    this.follow(['dayChange'], () => refresh('SevenDays'));
  }

  private draw(): void {
    const { nodes } = this;
    const states = sevenDay.sevenDaySign;
    const last = states[SEVEN_DAYS - 1];
    nodes.days.children.forEach((day, index) => drawDay(day, states[index], rewardOf(index + 1)));
    setBoard(nodes.item_day7, boardOf(last));
    nodes.kelingqu7.active = last === dayState.due;
    nodes.ylq7.active = last === dayState.signed;
    nodes.btn_lingqu.setInteractable(this.claims && last === dayState.due);
    // Counts the days that have come, claimed or not.
    const visits = states.filter((state) => state !== dayState.ahead).length;
    const claims = states.filter((state) => state === dayState.signed).length;
    nodes.label_day.setString(`已登入天数：${visits}/${SEVEN_DAYS}`);
    // With three days come and two claimed, the line is `excuses[2]`. From the seventh day on it
    // is `excuses[7]`, however many are claimed.
    nodes.words.setString(emphasised(excuses[visits < SEVEN_DAYS ? claims : SEVEN_DAYS]));
  }

  private choose(type: number): void {
    this.chosen = type;
    // Redraws every card, which also takes the mark off the one chosen before.
    this.nodes.generals.children.forEach((card, index) => {
      const offered = rewardOf(SEVEN_DAYS)[index];
      setCard(card, {
        id: generalOfType(offered),
        nation: true,
        state: offered === type ? 'chosen' : undefined,
      });
    });
  }

  private claimDay(): void {
    // Found before the request, since by the time of the reply the day may no longer be due. It is
    // the earliest due day, whichever button was tapped; the request names no day either.
    const day = this.nodes.days.children[sevenDay.sevenDaySign.indexOf(dayState.due)];
    request('SevenDaysAward', { id: 0 }, ({ award }) =>
      this.reveal(award, (done) => {
        slamIn(day.nameMap().ylq);
        vv.gameMgr.playEffect('sound/captured');
        // Half a second for the stamp to land before the reveal goes on.
        this.scheduleOnce(done, 0.5);
      }));
  }

  private claimGeneral(): void {
    // Sends the item type of the general, not the id that `generalOfType` gives for the card.
    request('SevenDaysAward', { id: this.chosen }, ({ award }) => {
      Tool.showAward(award);
      this.hide();
    });
  }
}

function drawDay(day: Node, state: number, [type, count]: number[]): void {
  const { reward, kelingqu, ylq, ahead } = day.nameMap();
  setBoard(day, boardOf(state));
  // On a due day the reward does not react to taps, which leaves the claim button as the one thing
  // to press.
  setNamedCell(reward, [type, count], { clickable: state !== dayState.due });
  // Button, stamp and words share one place on the board, so each is tied to a different state and
  // no two show together.
  kelingqu.active = state === dayState.due;
  ylq.active = state === dayState.signed;
  ahead.active = state === dayState.ahead;
}
