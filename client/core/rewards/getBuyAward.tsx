import { definePrefab, tween } from '#engine';
import { Art, Button, Buttons, Column, Feast, GeneralCard, Line, popIn, setColour } from '#kit';
import { generalOfType } from '#rules/items';
import type { AwardEntry } from '../awards/entry.ts';
import { G } from '../G.ts';
import { g_prefabPath } from '../resPath.ts';
import { BaseUI } from '../screens/BaseUI.ts';
import { hasPopup } from '../screens/popups.ts';
import { UIManager } from '../screens/UIManager.ts';
import { PZ_ColorArr, PZ_NameArr } from '../util/constants.ts';
import { gridPlace, PITCH, Prize } from './pieces.tsx';
import { vv } from '../vv.ts';

const CHEST = 'skeleton_data/baoxiang';
const OPENING_SECONDS = 2.1;

const threeCards = [[0, 180], [-180, -80], [180, -80]];
const fiveCards = [[-180, 240], [180, 240], [0, 60], [-180, -120], [180, -120]];

/** The height that five cards take. */
const CARDS_HEIGHT = 700;

const cardsPrefab = definePrefab(
  'prefab/hall/getBuyAward',
  ['bgAni', 'panel', 'awardNode', 'btn_true', 'block'],
  () => (
    <Feast title="恭喜获得" anywhere="block">
      <node name="bgAni" height={520} active={false}>
        <puppet path={CHEST} scale={1.3} y={-70} />
      </node>
      <Column name="panel" gap="large">
        <node name="awardNode" />
        <Buttons>
          <Button name="btn_true" colour="jade">确定</Button>
        </Buttons>
      </Column>
    </Feast>
  ),
);

/** The size of a card: just so large that the columns don't touch. */
const CARD_SCALE = 1.25;

/** A general's card on a glow of his quality's colour, with the word for it below. */
function Card({ id }: { id: number }) {
  // The words begin at the quality 2 of generals, so that they agree with the recruit hall's.
  const grade = Math.min(G.gc.hero[id].quality - 2, PZ_NameArr.length - 1);
  const word = <Line tone="cream" y={-118}>{PZ_NameArr[grade]}</Line>;
  const colour = `#${PZ_ColorArr[grade].slice(-6)}`;
  setColour(word, colour);
  return (
    <node y={-320} opacity={0} scale={CARD_SCALE}>
      <Art of="glow" size={330} color={colour} opacity={110} />
      <GeneralCard of={{ id }} />
      {word}
    </node>
  );
}

function introduce([id]: readonly number[]): void {
  if (id && hasPopup(g_prefabPath.getCard))
    UIManager.showPrefab(g_prefabPath.getCard, (reveal) => reveal.showGetNewCard(id));
}

/** Shows an award as a grid, or generals dealt as cards. `newGenerals` comes from the booking. */
export class getBuyAward extends BaseUI {
  readonly prefab = cardsPrefab;

  protected override getRes(): string[] {
    return [CHEST];
  }

  protected override onCreated(): void {
    vv.gameMgr.playEffect('sound/congratulations');
    this.onButtons({ block: this.hide, btn_true: this.hide });
  }

  /** Shows the items three in a row, and introduces the first new general among them. No screen uses it. */
  initAward(entries: AwardEntry[], multiplier = 1, newGenerals: readonly number[] = []): void {
    introduce(newGenerals);
    this.showGrid(entries, multiplier, 3);
  }

  /** Shows the items five in a row, for two seconds. */
  initAwardBy(entries: AwardEntry[], multiplier = 1): void {
    this.showGrid(entries, multiplier, 5);
    this.scheduleOnce(this.hide, 2);
  }

  /** Opens a silver (3) or a golden (4) chest, and deals three or five generals. */
  initGetCard(entries: AwardEntry[], banner: 3 | 4, newGenerals: readonly number[] = []): void {
    const { bgAni, panel } = this.nodes;
    const [chest] = bgAni.children;
    bgAni.active = true;
    panel.active = false;
    chest.setSkin(banner === 3 ? 't1' : 't2');
    chest.setAnimation(0, 'appear', false);
    this.scheduleOnce(() => chest.setAnimation(0, 'open', false), OPENING_SECONDS / 2);
    this.scheduleOnce(() => this.deal(entries, newGenerals), OPENING_SECONDS);
  }

  private showGrid(entries: AwardEntry[], multiplier: number, across: number): void {
    const { awardNode } = this.nodes;
    awardNode.height = Math.ceil(entries.length / across) * PITCH;
    entries.forEach(({ propType, getNum }, index) =>
      awardNode.addChild(
        <Prize item={[propType, getNum * multiplier]} {...gridPlace(index, entries.length, across)} />,
      )
    );
    popIn(awardNode, 0.2);
  }

  private deal(entries: AwardEntry[], newGenerals: readonly number[]): void {
    const { bgAni, panel, awardNode } = this.nodes;
    const places = entries.length === 3 ? threeCards : fiveCards;
    const dealt = entries.slice(0, places.length);
    const delayOf = (n: number) => 0.1 * n * (n + 1) / 2;
    bgAni.active = false;
    panel.active = true;
    awardNode.height = CARDS_HEIGHT;
    dealt.forEach(({ propType }, n) => {
      const [x, y] = places[n];
      const card = awardNode.addChild(<Card id={generalOfType(propType)} />);
      tween(card).delay(delayOf(n)).to(0.2, { x, y: y - 40, opacity: 255 }).start();
    });
    this.scheduleOnce(() => introduce(newGenerals), delayOf(dealt.length - 1) + 0.3);
  }
}
