/** What can be pressed. */
import { Clickable, Component, Label, type Node, type NodeProps, Sprite } from '#engine';
import { Art, type BoxProps, Centre, Icon, type IconName } from './boxes.tsx';
import { fitted } from './outlines.ts';
import { Price, type PriceTerms } from './prices.tsx';
import { Line, type Words } from './texts.tsx';
import { CONTROL, picture, tones, typeSizes, type Variant } from './theme.ts';

/**
 * What a button's colour says. amber: the main deed, one a window · jade: take, improve · red: fight, lose · blue:
 * look, go, not now
 */
export type ButtonColour = Variant<'button'>;

const edges: Record<ButtonColour, string> = {
  amber: '#8d4925',
  jade: '#27614a',
  red: '#862b29',
  blue: '#325582',
  grey: '#74685f',
};

const sizes = {
  large: { width: 320, height: 98, type: 40 },
  medium: { width: 256, height: 86, type: 35 },
  small: { width: 150, height: CONTROL, type: 29 },
};

/** Darkens a button while it is down, and turns it grey while it is not interactable. */
class ButtonLook extends Component {
  constructor(private readonly shape: 'button' | 'round', public colour: ButtonColour) {
    super();
  }

  override onAttach(): void {
    this.node.on('interactable', this.paint, this);
    this.node.on('pressed', (down) => this.node.color = down ? '#dcc8c4' : '#ffffff');
    this.paint();
  }

  paint(): void {
    const { node } = this;
    const colour = node.require(Clickable).interactable ? this.colour : 'grey';
    node.require(Sprite).show(picture(`${this.shape}_${colour}`));
    node.walk(({ view }) => {
      if (view instanceof Label)
        view.restyle({ outline: { colour: edges[colour], width: view.style.size / 10 } });
    });
  }
}

/**
 * A red dot over the upper right corner of its parent; hidden until `onRedEvent` shows it. It calls with a "!" when
 * something waits to be taken; a `quiet` one, small and plain, says that something could be done or raised.
 */
export const RedDot = ({ quiet, ...props }: NodeProps & { quiet?: boolean }) => (
  <Art
    of={quiet ? 'dot' : 'call'}
    stretch={{ right: -6, top: -8 }}
    sizing="natural"
    active={false}
    {...props}
  />
);

export const setQuiet = (dot: Node, quiet: boolean): void =>
  dot.require(Sprite).show(picture(quiet ? 'dot' : 'call'));

export interface Dotted {
  /** The name of the piece's red dot, if something can wait there to be taken. */
  red?: string;
  /** The name of the piece's quiet red dot, if something there can be done or raised. */
  dot?: string;
}

export const dotOf = ({ red, dot }: Dotted, stretch?: NodeProps['stretch']): Node | undefined =>
  (red ?? dot) === undefined
    ? undefined
    : <RedDot name={red ?? dot} quiet={red === undefined} {...stretch && { stretch }} />;

interface PressedProps extends Omit<NodeProps, 'children'>, Dotted {
  colour?: ButtonColour;
}

export interface ButtonProps extends PressedProps {
  size?: keyof typeof sizes;
  /**
   * The price, below the button's words or alone; `setPrice` changes it. If it is too dear, it is red, and the button
   * still answers.
   */
  price?: PriceTerms;
  children?: Words;
}

/** Words and price share a button's face; either has all of it while the other is missing. */
class PricedFace extends Component {
  private shown = '';

  constructor(private readonly type: number) {
    super();
  }

  override onEnable(): void {
    this.update();
  }

  override update(): void {
    const { node, type } = this;
    const [words, price] = node.children;
    const shown = !price.active ? 'words' : words.getString() ? 'both' : 'price';
    const both = shown === 'both';
    if (shown === this.shown) return;
    this.shown = shown;
    words.require(Label).restyle({ size: both ? Math.max(typeSizes.body, type * 0.8) : type });
    words.y = both ? node.height * 0.23 : 5;
    price.y = both ? -node.height * 0.15 : 5;
    price.scale = both ? 1 : 1.2;
  }
}

/** A button with words, a price, or both. `setString` changes the words; `setInteractable(false)` makes it grey. */
export function Button(
  { colour = 'amber', size = 'medium', price, red, dot, children, ...props }: ButtonProps,
): Node {
  const { width, height, type } = sizes[size];
  return (
    <sprite
      width={width}
      height={price && children ? Math.max(height, sizes.medium.height) : height}
      button
      use={[new ButtonLook('button', colour), ...price ? [new PricedFace(type)] : []]}
      {...props}
    >
      <label
        name="label"
        text={children}
        font="display"
        size={type}
        colour={tones.cream}
        {...fitted}
        y={5}
        stretch={{ left: 12, right: 12 }}
      />
      {price && <Price name="price" of={price} tone="cream" size={size === 'large' ? 'body' : 'note'} />}
      {dotOf({ red, dot })}
    </sprite>
  );
}

/** Hangs a padlock on a button, which still answers. Not for a price that is too dear: that is red by itself. */
export function setLocked(button: Node, locked: boolean): void {
  const lock = button.getChildByName('lock')
    ?? button.addChild(<Art name="lock" of="lock" size={44} stretch={{ left: -10, top: -12 }} />);
  lock.active = locked;
}

/** Changes a button's colour. A button that is grey by its colour still answers, so that it can say what is missing. */
export function setButtonColour(button: Node, colour: ButtonColour): void {
  const look = button.require(ButtonLook);
  look.colour = colour;
  look.paint();
}

/** The buttons at the foot of a window; the main deed is the last, at the thumb. More than two share the width. */
export function Buttons(props: BoxProps): Node {
  const row = <Centre gap="medium" {...props} />;
  if (row.children.length > 2) { for (const button of row.children) button.grow = 1; }
  return row;
}

export const RoundButton = (
  { sign, colour = 'blue', red, dot, ...props }: PressedProps & { sign: Variant<'sign'> },
) => (
  <sprite width={CONTROL} height={CONTROL} button={0.9} use={new ButtonLook('round', colour)} {...props}>
    <Art of={`sign_${sign}`} y={2} />
    {dotOf({ red, dot })}
  </sprite>
);

export interface SideButtonProps extends Omit<PressedProps, 'colour'> {
  icon: IconName;
  children?: Words;
}

/** An icon on a lacquered plate with its word below: the way into a feature. */
export const SideButton = ({ icon, red, dot, children, ...props }: SideButtonProps) => (
  <node width={88} height={96} button={0.9} {...props}>
    <Art of="sidePlate" y={8} />
    <Icon of={icon} y={10} />
    <Line name="label" size="note" tone="cream" align="center" y={-31} width={100}>{children}</Line>
    {dotOf({ red, dot }, { right: 0, top: -2 })}
  </node>
);

/** A named place over a button, for the tutorial's finger. Taps go through it. */
export const markOver = (button: Node, name: string): Node =>
  button.getChildByName(name) ?? button.addChild(<node name={name} stretch />);
