/*
 * Draws the card page of the shop: a strip for the free welfare card and, below it, a plate for
 * each entry of `looks`. Colour, figure, joke and perk texts are fixed here, while title, text,
 * awards, amounts and days are named nodes that `View_PrivilegeGold` fills from the tables. A
 * plate's stamp and its two buttons are all built at once, and the page then decides which of them
 * are active.
 */
import { definePrefab } from '#engine';
import {
  Amount,
  Art,
  Awards,
  Board,
  Button,
  Column,
  Figure,
  Icon,
  Line,
  Note,
  Rays,
  Row,
  Spring,
  Stamp,
  type Variant,
} from '#kit';

interface CardLook {
  /**
   * Completes the name of the art, so `red` needs a `plate_red`.
   */
  colour: Variant<'plate'>;
  /** Who holds such a card, and what he says of it. */
  holder: number;
  joke: string;
  /**
   * Plain text with its numbers written out. The page does not fill these from the rules, so a
   * change of a card's length, say of the 7 days of the blue one, has to be made here too.
   */
  perks: string[];
  /** The perk `kangg`, which the builds without videos leave out. */
  adFree?: string;
}

/**
 * The order must be that of `cards` in the rules, because the page pairs the two by index: the
 * second plate gets the title, price and buttons of the second card.
 */
const looks: CardLook[] = [
  {
    colour: 'red',
    holder: 52,
    joke: '袁家祖传同款',
    perks: ['2.5倍加速(永久)', '自动推图(永久)', '永久激活锦鲤招募'],
    adFree: '永久免看广告',
  },
  {
    colour: 'plum',
    holder: 11,
    joke: '闭月不闭卡',
    perks: ['2倍加速(30天)', '每天免看30条广告(30天)', '自动推图(30天)', '30天激活锦鲤招募'],
  },
  {
    colour: 'blue',
    holder: 1,
    joke: '比潘凤撑得久',
    perks: ['2倍加速(7天)', '自动推图(7天)', '每天免看10条广告(7天)'],
  },
];

/**
 * The name is passed for `kangg` alone, which the page has to find in order to hide it.
 */
const Perk = ({ name, children }: { name?: string; children: string }) => (
  <Row name={name} gap="hair" height={30}>
    <Art of="star" size={22} />
    <Note tone="cream">{children}</Note>
  </Row>
);

/** `btn_ygm` claims the day's gift, and `ylq` says that it is taken. */
const Card = ({ colour, holder, joke, perks, adFree }: CardLook) => (
  <Art name="card" of={`plate_${colour}`} height={332}>
    <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
      <Rays x={-200} y={50} size={700} color="#fff1c4" opacity={150} />
      <Figure general={holder} width={170} height={156} x={-204} y={68} />
      <Note tone="gold" align="center" x={-204} y={-32}>{joke}</Note>
    </node>
    <Column gap="none" stretch={{ left: 192, right: 16, top: 14 }}>
      <Line name="title" size="title" tone="gold" />
      <Note name="text" tone="gold" height={34} />
      {perks.map((perk) => <Perk>{perk}</Perk>)}
      {adFree !== undefined && <Perk name="kangg">{adFree}</Perk>}
    </Column>
    <Awards name="reward" size="tiny" stretch={{ right: 18, top: 18 }} />
    <Board height={98} gap="hair" padding={[0, 10, 0, 16]} stretch={{ left: 12, right: 12, bottom: 12 }}>
      <Column gap="none" width={230}>
        <Row>
          <Note>每日可领:</Note>
          <Note name="days" tone="strong" />
        </Row>
        <Row name="daily">
          <Amount />
          <Amount />
        </Row>
      </Column>
      <Spring />
      <Stamp name="ylq" button={1}>已领取</Stamp>
      <Button name="btn_ygm" size="small" colour="jade">领取</Button>
      <Button name="btn_buy" size="small" width={170} height={86} price="free" />
    </Board>
  </Art>
);

/** `zxk` is the free welfare card. */
export const cardsPrefab = definePrefab(
  'prefab/ui/shop/ViewPrivilegeGold',
  ['cards', 'welfare', 'btn_zxk', 'btn_ylq'],
  () => (
    <Column width={608} gap="small" stretch>
      <Board name="zxk" grow={1}>
        <Icon of="bun" size={72} />
        <Column gap="none" grow={1}>
          <Line>福利卡</Line>
          <Note>进店就送</Note>
        </Column>
        <Awards name="welfare" size="tiny" />
        <node width={130} height={88}>
          <Button name="btn_zxk" size="small" colour="jade" width={130}>领取</Button>
          <Stamp name="btn_ylq">已领取</Stamp>
        </node>
      </Board>
      <Column name="cards" gap="small">{looks.map((look) => <Card {...look} />)}</Column>
    </Column>
  ),
);
