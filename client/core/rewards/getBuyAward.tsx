import { definePrefab, tween } from '#engine';
import { Feast, GeneralCard, Key, Keys, popIn } from '#kit';
import { generalOfType, isGeneral } from '#rules/items';
import type { AwardEntry } from '../awards/format.ts';
import { gameMgr } from '../managers/GameMgr.ts';
import { BaseUI } from '../screens/BaseUI.ts';
import { UIManager } from '../screens/UIManager.ts';
import { generalRecord } from '../store/generals.ts';
import { gridPlace, PITCH, Prize } from './pieces.tsx';
import { credit } from './showReward.ts';

const threeCards = [[0, 180], [-180, -80], [180, -80]];
const fiveCards = [[-180, 240], [180, 240], [0, 60], [-180, -120], [180, -120]];

const cardsPrefab = definePrefab('prefab/hall/getBuyAward', ['awardNode', 'btn_true', 'block'], () => (
  <Feast title="恭喜获得" anywhere="block">
    <node name="awardNode" />
    <Keys>
      <Key name="btn_true" colour="jade">确定</Key>
    </Keys>
  </Feast>
));

/** Introduces the first general among the entries whom the player does not own yet. */
function introduceNewcomer(entries: AwardEntry[]): void {
  const id = entries.filter(({ propType }) => isGeneral(propType)).map(({ propType }) =>
    generalOfType(propType)
  )
    .find((general) => !generalRecord(general)?.getType);
  if (id) UIManager.showPrefab('prefab/hall/getCard', (reveal) => reveal.showGetNewCard(id));
}

/** An award as a grid, or generals dealt as cards. It credits what it is given. */
export class getBuyAward extends BaseUI {
  readonly prefab = cardsPrefab;

  protected override onCreated(): void {
    gameMgr.playEffect('sound/congratulations');
    this.onButtons({ block: this.hide, btn_true: this.hide });
  }

  initAward(entries: AwardEntry[], multiplier = 1, across = 3): void {
    const { awardNode } = this.nodes;
    introduceNewcomer(entries);
    credit(entries, multiplier);
    awardNode.height = Math.ceil(entries.length / across) * PITCH;
    entries.forEach(({ propType, getNum }, index) =>
      awardNode.addChild(
        <Prize item={[propType, getNum * multiplier]} {...gridPlace(index, entries.length, across)} />,
      )
    );
    popIn(awardNode, 0.2);
  }

  /** Five in a row, for two seconds. */
  initAwardBy(entries: AwardEntry[], multiplier = 1): void {
    this.initAward(entries, multiplier, 5);
    this.scheduleOnce(this.hide, 2);
  }

  /** Deals three or five generals, who are credited when it closes. */
  initGetCard(entries: AwardEntry[]): void {
    const { awardNode } = this.nodes, places = entries.length === 3 ? threeCards : fiveCards;
    awardNode.height = 600;
    entries.slice(0, places.length).forEach(({ propType }, n) => {
      const card = <GeneralCard of={{ id: generalOfType(propType) }} y={-320} opacity={0} />;
      const [x, y] = places[n];
      tween(awardNode.addChild(card)).delay(0.1 * n * (n + 1) / 2).to(0.2, { x, y: y - 60, opacity: 255 })
        .start();
    });
    this.scheduleOnce(
      () => introduceNewcomer(entries),
      0.1 * entries.length * (entries.length - 1) / 2 + 0.3,
    );
    this.node?.once('close', () => credit(entries));
  }
}
