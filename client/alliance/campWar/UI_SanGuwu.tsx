/*
 * Sells a bonus on a camp's attack for coins or jade, up to a limit for each currency. The table
 * `ways` drives it: an entry names the price, the gain and the counters of one currency, and the
 * node names of its button and count are built from its `type`. A tap goes to `ask`, which checks
 * the limit and the purse before the player confirms. The new numbers arrive through `record.ts`,
 * whose `campWar_change` makes the window redraw; the window itself changes no count.
 */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab, tween } from '#engine';
import { Board, Button, Centre, Line, Note, Page, Prose, Row, Showcase } from '#kit';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { war } from './record.ts';

/** The two ways to inspire, with their columns of the table `encourage` and their fields of the record. */
const ways = [
  {
    type: 1,
    currency: '金币',
    item: itemType.coin,
    price: 'species',
    gain: 'attackA',
    count: 'goldInspireNum',
    most: 'hegemonyGoldInspireMax',
  },
  {
    type: 2,
    currency: '妖鸡玉',
    item: itemType.yxCoin,
    price: 'diamond',
    gain: 'attackB',
    count: 'diamondInspireNum',
    most: 'hegemonyDiamondInspireMax',
  },
] as const;
type Way = typeof ways[number];

const Offer = ({ way: { type, currency, item, price, gain } }: { way: Way }) => (
  <Board column grow={1} width={290} padding={[20, 16]}>
    <Prose align="center">{`${currency}鼓舞\n每次提升阵营攻击力`}</Prose>
    <Line size="title" tone="good" align="center">{`${G.gc.encourage[gain]}%`}</Line>
    <Centre>
      <Button
        name={`btn_inspire${type}`}
        colour={type === 1 ? 'jade' : 'amber'}
        price={[item, G.gc.encourage[price]]}
      >
        鼓舞
      </Button>
    </Centre>
    <Note name={`count${type}`} align="center" />
  </Board>
);

const prefab = definePrefab(
  'prefab/ui/sanguo/UISanGuwu',
  ['drum', 'effect', 'btn_inspire1', 'btn_inspire2', 'count1', 'count2'],
  () => (
    <Page title="擂鼓助威" height="fit" purse={ways.map(({ item }) => item)}>
      <Showcase colour="red">
        <sprite name="drum" frame="image/sanguo/drum" y={28} />
        <Line name="effect" size="headline" tone="cream" rich y={-156} />
      </Showcase>
      <Row>{ways.map((way) => <Offer way={way} />)}</Row>
      <Note align="center">一人擂鼓，全军打鸡血。</Note>
    </Page>
  ),
);

/**
 * Without a camp nothing counts as used, so the full limit is left. With a limit of 10 and 3
 * bought, 7 remain.
 */
const leftOf = ({ count, most }: Way) => war.overview[most] - (war.ownCamp?.[count] ?? 0);

/** The window in which a player buys attack for his whole camp. */
export class UI_SanGuwu extends UIController {
  readonly prefab = prefab;

  protected override onCreated(): void {
    this.follow(['campWar_change'], this.draw);
    for (const way of ways) this.onButtonEvent(this.nodes[`btn_inspire${way.type}`], () => this.ask(way));
  }

  private draw(): void {
    const { nodes } = this;
    // The opening of a war sets `nation` to 0, so `ownCamp` looks up index -1 and gets undefined.
    const camp = war.ownCamp;
    // Without a camp, a new war has begun.
    if (!camp) return this.hide();
    const { name, color2 } = G.remoteConf.sanguo.zhenying[camp.id];
    nodes.effect.setString(`<color=${color2}>${name}阵营</color><color=#5aff00>+${camp.attack}%攻击</color>`);
    for (const way of ways) {
      nodes[`count${way.type}`].setString(`鼓舞次数：（${camp[way.count]}/${war.overview[way.most]}）`);
      nodes[`btn_inspire${way.type}`].setInteractable(leftOf(way) > 0);
    }
  }

  private ask(way: Way): void {
    const { type, currency, item } = way;
    const price = G.gc.encourage[way.price];
    const left = leftOf(way);
    // `draw` already disables the button at 0; this check goes by the record as it is at the tap.
    if (left <= 0) return vv.configMgr.addTips('鼓舞次数不足');
    if (!Tool.isEnough([item, price], true)) return;
    UI_Alert.show({
      title: '购买',
      content:
        `<b>是否花费<outline color=#62200b width=2><color=#12ff00>${price}</c></o>${currency}进行1次鼓舞`
        + `<br/><br/>剩余鼓舞次数：${left}</b>`,
      showCancel: true,
      // The request carries only the way, not the price shown. The counts are redrawn by the
      // event, so the callback has nothing to do but beat the drum.
      cbClick: (ok) => ok && request('InspireCamp', { type }, this.whileOpen(() => this.beatDrum())),
    });
  }

  private beatDrum(): void {
    vv.gameMgr.playEffect('sound/campDrum');
    const beats = tween(this.nodes.drum);
    // `to` extends the same tween, so the loop strings the beats one after another: four of 0.05 +
    // 0.11 seconds, 0.64 in all, each stronger than the last.
    for (const scale of [1.06, 1.1, 1.14, 1.3]) beats.to(0.05, { scale }).to(0.11, { scale: 1 });
    beats.start();
  }
}
