import type { GeneralRow } from '#content/tables/generals/types';
import { tellExchange } from '#core/awards/show';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_prefabPath } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { UIManager } from '#core/screens/UIManager';
import { type Node, tween } from '#engine';
import type { AwardPair } from '#rules/items';
import { recruitOdds, RecruitType } from '#rules/recruiting';
import { flash, lightOf } from '../Deck.tsx';
import { generalOf, type Hand, requireTokens } from '../draws.ts';
import { DrawnCard } from './DrawnCard.tsx';
import { margins, revealPrefab, tenSlots } from './getCard.prefab.tsx';
import { Newcomer, Saying } from './Newcomer.tsx';

/** The recruiting page, which draws again when the reveal's buttons ask for it. */
interface RecruitPage {
  setZMOne(): void;
  setZMTen(): void;
}

/** Seconds: between two cards that are dealt, of a card's flight, between two turns, and until taps count. */
const paces = {
  one: { deal: 0, flight: 0, turn: 0, taps: 0.5 },
  ten: { deal: 0.1, flight: 0.2, turn: 0.2, taps: 2 },
  skipped: { deal: 0, flight: 0.01, turn: 0, taps: 1 },
};

/** The reveal: deals the cards of a draw face down, introduces each new general, and then turns them over. */
export class getCard extends BaseUI {
  readonly prefab = revealPrefab;
  private _callZM: RecruitPage | undefined = undefined;
  private cards: DrawnCard[] = [];
  /** The cards of all draws that the reveal has shown. */
  private readonly drawn: AwardPair[] = [];
  /** The new generals who are still to be introduced. */
  private _roleNum: number[] = [];
  private flying = 0;
  private pace = paces.one;

  /** Where the light of a further draw gathers. */
  get deck(): Node {
    return this.nodes.deck;
  }

  /** The buttons and the hint are shown exactly while taps count. */
  private get takesTaps(): boolean {
    return this.nodes.btn_true.active;
  }

  protected override onCreated(): void {
    this.onButtons({
      hbg: () => this.takesTaps && this.hide(),
      btn_once: () => this.drawAgain(RecruitType.one),
      btn_ten: () => this.drawAgain(RecruitType.ten),
    });
  }

  protected override onDispose(): void {
    UIManager.closeUI(g_prefabPath.getNCard);
    tellExchange(this.drawn);
  }

  initGetCard(hand: Hand, page?: RecruitPage): void {
    this.pace = paces.one;
    this.deal(hand, page);
  }

  initTen(hand: Hand, page?: RecruitPage): void {
    this.pace = g_DataMgr.pinfo.zhaomuJunmp ? paces.skipped : paces.ten;
    this.deal(hand, page);
  }

  private deal({ cards, newGenerals }: Hand, page: RecruitPage | undefined): void {
    const { flashes, deck, title, btn_true } = this.nodes;
    const generals = cards.map(generalOf);
    const isOne = this.pace === paces.one;
    this._callZM = page;
    this.drawn.push(...cards.map(({ propType, getNum }): AwardPair => [propType, getNum]));
    this._roleNum = [...new Set(generals.map(({ id }) => id))].filter((id) => newGenerals.includes(id));

    deck.active = false;
    title.setString(isOne ? '喜得良将' : '群英到齐');
    title.y = margins[isOne ? 'one' : 'ten'].title;
    btn_true.y = margins[isOne ? 'one' : 'ten'].buttons;
    flash(flashes);
    this.cards = generals.slice(0, tenSlots.length).map((general, index) => {
      const isNew = this._roleNum.includes(general.id) && generals.indexOf(general) === index;
      return new DrawnCard(general, isNew, isOne ? 'huge' : 'large', this.nodes.lights);
    });
    this.flying = this.cards.length;
    this.cards.forEach((card, index) => this.fly(card, index, isOne));
    this.heroNewWj();
  }

  /** Introduces a general who came another way than by a draw, and then closes by itself. */
  showGetNewCard(id: number): void {
    const { bg, ngeneral } = this.nodes;
    bg.active = false;
    ngeneral.addChild(Newcomer({ id }));
    ngeneral.scale = 0;
    tween(ngeneral).to(0.25, { scale: 1.1 }).to(0.05, { scale: 1 }).delay(2).call(() => this.hide()).start();
  }

  private fly(card: DrawnCard, index: number, isOne: boolean): void {
    const node = this.nodes.cards.addChild(card.node);
    const { deal, flight } = this.pace;
    if (!isOne) Object.assign(node, { y: this.nodes.btn_true.y, scale: 0.5, angle: 4 * (index - 4.5) });
    tween(node).delay(deal * index).to(
      flight,
      { ...!isOne && tenSlots[index], scale: 1, angle: 0 },
      'quadInOut',
    )
      .call(() => {
        card.stir();
        this.flying--;
        this.showFcardAni();
      }).start();
  }

  /**
   * Introduces the next new general, and after the last one turns the cards. Taps count only some time later, lest
   * the one too many closes the cards unseen.
   */
  private heroNewWj(): void {
    if (this._roleNum.length === 0) {
      this.scheduleOnce(() => this.nodes.btn_true.active = true, this.pace.taps);
      return this.showFcardAni();
    }
    UIManager.showPrefab(g_prefabPath.getNCard, (intro) => {
      intro.closeCallback = this.whileOpen(() => {
        this._roleNum.shift();
        this.heroNewWj();
      });
    }, this._roleNum[0]);
  }

  /** Turns the cards, once all have landed and all new generals have been met. */
  private showFcardAni(): void {
    if (this.flying > 0 || this._roleNum.length > 0) return;
    const { title } = this.nodes;
    title.active = true;
    title.scale = 0;
    tween(title).to(0.3, { scale: 1 }, 'backOut').start();
    this.cards.forEach((card, index) => card.turn(this.pace.turn * index, () => this.cheer(card.general)));
  }

  private cheer({ id, quality }: GeneralRow): void {
    const { flashes, bg, confetti, lights } = this.nodes;
    if (this.pace === paces.one) lights.addChild(Saying({ id, y: margins.one.saying, delay: 0.25 }));
    if (quality >= recruitOdds.legend.quality) confetti.active = true;
    if (quality < recruitOdds.mythic.quality) return;
    flash(flashes, lightOf(quality), 80);
    tween(bg).to(0.04, { x: 12 }).to(0.04, { x: -12 }).repeat(3).to(0.04, { x: 0 }).start();
  }

  private drawAgain(type: RecruitType): void {
    if (!this.takesTaps || !requireTokens(type)) return;
    const { btn_true, title, confetti, cards, lights, deck } = this.nodes;
    btn_true.active = title.active = confetti.active = false;
    cards.destroyAllChildren();
    lights.destroyAllChildren();
    deck.active = true;
    if (type === RecruitType.one) this._callZM?.setZMOne();
    else this._callZM?.setZMTen();
  }
}
