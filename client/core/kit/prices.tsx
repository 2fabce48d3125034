/** What things cost. A price knows the purse: it is red while the player has too little. */
import { Component, type Node, type NodeProps } from '#engine';
import { type AwardPair, counterOf } from '#rules/items';
import { bareIconOf } from '../display/itemLook.ts';
import { G } from '../G.ts';
import { g_getBigNumAbb } from '../util/text.ts';
import { heldOf } from './items.tsx';
import { Line, setColour, type TextProps } from './texts.tsx';
import { picture, type Tone, tones, tooDear, typeSizes } from './theme.ts';
import { moneyText } from './wording.ts';

/** An amount of something that needs more words than a pair has. */
export interface CountedPrice {
  /** An item type, or the picture of a feature's own currency. */
  of: number | string;
  amount: number;
  /** How much the player has. For an item type with a counter the purse says so by itself. */
  held?: number;
  /** A text in place of the amount, such as "x3". */
  text?: string;
}

/** `money` is in hundredths of a yuan, or the words of a table's row. */
export type PriceTerms = Readonly<AwardPair> | CountedPrice | { money: number | string } | 'free' | 'video';

interface PriceLook {
  icon?: string;
  text: string;
  isTooDear?(): boolean;
}

function lookOf(terms: PriceTerms, nothing: string): PriceLook {
  if (terms === 'free') return { text: nothing };
  if (terms === 'video') return { icon: picture('icon_video'), text: nothing };
  if ('money' in terms)
    return { text: typeof terms.money === 'number' ? moneyText(terms.money) : terms.money };
  const { of, amount, held, text }: CountedPrice = 'of' in terms ? terms : { of: terms[0], amount: terms[1] };
  if (!amount && text === undefined) return { text: nothing };
  const inPurse = () => typeof of === 'number' && counterOf(of) ? heldOf(of) : Infinity;
  return {
    icon: typeof of === 'number' ? bareIconOf(of) : of,
    text: text ?? g_getBigNumAbb(amount),
    isTooDear: () => (held ?? inPurse()) < amount,
  };
}

class PriceTag extends Component {
  private look: PriceLook | undefined = undefined;

  constructor(private readonly tone: Tone, private readonly isPaid: boolean) {
    super();
  }

  override onEnable(): void {
    if (this.isPaid) G.event.on('PinfoChange', this.tint, this);
    this.tint();
  }

  override onDisable(): void {
    G.event.offOwner(this);
  }

  show(look: PriceLook): void {
    const [icon, amount] = this.node.children;
    this.look = look;
    icon.active = look.icon !== undefined;
    icon.setSpriteFrame(look.icon);
    amount.setString(look.text);
    this.tint();
  }

  private tint(): void {
    setColour(this.node.children[1], this.isPaid && this.look?.isTooDear?.() ? tooDear : tones[this.tone]);
  }
}

type PriceProps = Omit<NodeProps, 'children'> & Pick<TextProps, 'size' | 'tone'> & { of?: PriceTerms };

function tag({ of, size = 'label', tone = 'ink', ...props }: PriceProps, isPaid: boolean): Node {
  const side = 1.3 * typeSizes[size];
  const price = (
    <row gap={4} justify="center" use={new PriceTag(tone, isPaid)} {...props}>
      <sprite name="prop" width={side} height={side} sizing="contain" />
      <Line name="num" size={size} tone={tone} />
    </row>
  );
  if (of) setPrice(price, of);
  return price;
}

/** An icon and what is to be paid. Fill it with `of` or `setPrice`. */
export const Price = (props: PriceProps) => tag(props, true);

/** Like a `Price`, for what the player gets: it is never red. */
export const Amount = (props: PriceProps) => tag(props, false);

/**
 * Fills a `Price`, an `Amount`, or the price of a `Button`. No terms hide the price; an amount of 0 reads `nothing`.
 */
export function setPrice(node: Node, terms: PriceTerms | undefined, nothing = '免费'): void {
  const price = node.getComponent(PriceTag) ? node : node.nameMap().price;
  price.active = terms !== undefined;
  if (terms) price.require(PriceTag).show(lookOf(terms, nothing));
}
