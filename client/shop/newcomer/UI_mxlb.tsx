/*
 * Shows the newcomer's pack on offer, its prizes and price, and a row of eggs that tells how far
 * the player has come. Everything is drawn from the id in the record, and drawn again at each
 * `mengxinlb`. A purchase hatches its egg within the reveal of the award, while the record moves
 * on to the next pack. The window closes itself when no pack is left or the time is up.
 */
import { G } from '#core/G';
import { BaseUI } from '#core/screens/BaseUI';
import { closeOnBackground } from '#core/screens/closeOnBackground';
import { countDown } from '#core/util/countdown';
import { vv } from '#core/vv';
import { definePrefab, type Node, tween } from '#engine';
import {
  Bubble,
  Button,
  Buttons,
  Centre,
  emphasised,
  Keeper,
  Line,
  Page,
  popIn,
  Showcase,
  Timer,
} from '#kit';
import { purchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { Prizes, setPrizes } from '#shared/welfare/index';
import { hasOffer, mxlb, offerEnd } from './record.ts';

/**
 * One egg for each pack. The sprites are placed around the fourth, so another number would also
 * need another offset.
 */
const EGGS = 7;

const prefab = definePrefab(
  'prefab/ui/hallUI/UImxfl',
  ['time', 'eggs', 'prizes', 'btn_buy', 'bg'],
  () => (
    <Page title="萌新福袋" lively height="fit">
      <Showcase colour="jade" picture="image/welfare/meadow">
        <Keeper frame="newcomer/hen" x={-160} y={-84} />
        <Bubble width={290} x={120} y={96}>
          {emphasised('一袋一只，*只孵三天*。\n过时就成茶叶蛋了。')}
        </Bubble>
        <node name="eggs" y={-168}>
          {Array.from({ length: EGGS }, (_, index) => <sprite anchor={[0.5, 0]} x={80 * (index - 3)} />)}
        </node>
      </Showcase>
      <Prizes name="prizes" />
      <Centre>
        <Timer name="time" />
      </Centre>
      <Buttons>
        <Button name="btn_buy" size="large" />
      </Buttons>
      <Line size="body" tone="cream" align="center" floating stretch={{ bottom: -64 }}>点击空白区域关闭</Line>
    </Page>
  ),
);

/** A hen with seven eggs, of which each pack hatches one. */
export class UI_mxlb extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    this.onButtons({ btn_buy: this.buy });
    closeOnBackground(this, this.nodes.bg);
    this.follow(['mengxinlb'], this.draw);
    // Drawing may already have hidden the window for want of an offer, and then no countdown must
    // start.
    if (this.isOpen)
      countDown(this.nodes.time, { until: offerEnd(), text: '购买倒计时:{1}', ended: () => this.hide() });
  }

  private draw(): void {
    // This has to come first: without an offer the table has no row, and taking the fields from it
    // would throw.
    if (!hasOffer()) return this.hide();
    const { id, article, PriceShows } = G.gc.mxGiftPack[mxlb.newPeoPleBox];
    setPrizes(this.nodes.prizes, article);
    this.nodes.btn_buy.setString(PriceShows);
    // With pack 3 on offer the eggs get -2, -1, 0, 1 and so on: two chicks, the rocking egg, and
    // four still whole.
    this.nodes.eggs.children.forEach((egg, index) => drawEgg(egg, index + 1 - id));
  }

  private buy(): void {
    purchase(
      goodsTypes.newcomerPack,
      mxlb.newPeoPleBox,
      ({ goodsId, award }) =>
        this.reveal(award, (done) => {
          // Pack ids start at 1 and children at 0. The id comes from the receipt, as the record
          // may already hold the next pack.
          popIn(this.nodes.eggs.children[goodsId - 1]);
          vv.gameMgr.playEffect('sound/eggCrack');
          // The award waits for `done`, so that the chick is seen first.
          this.scheduleOnce(done, 0.7);
        }),
    );
  }
}

/** Draws an egg. `ahead` is 0 for that of the pack on offer, which rocks. */
function drawEgg(egg: Node, ahead: number): void {
  egg.setSpriteFrame('newcomer', ahead < 0 ? 'chick' : ahead === 0 ? 'cracked' : 'egg');
  // Eggs are drawn again and again. The endless rocking would otherwise go on in a hatched egg, or
  // run twice in the same one.
  egg.stopAllActions();
  // An egg stopped in mid-swing would stay tilted.
  Object.assign(egg, { angle: 0, scale: 1 });
  if (ahead === 0)
    tween(egg).to(0.1, { angle: 12 }).to(0.2, { angle: -12 }).to(0.1, { angle: 0 }).delay(0.8).repeatForever()
      .start();
}
