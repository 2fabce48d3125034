/** What can be pressed. */
import { Clickable, Component, Label, type Node, type NodeProps, Sprite } from '#engine';
import type { AwardPair } from '#rules/items';
import { Art, type BoxProps, Centre, Icon, type IconName } from './boxes.tsx';
import { Price } from './items.tsx';
import { Line, type Words } from './texts.tsx';
import { FINGER, picture, tones, type Variant } from './theme.ts';

/** amber: the main deed, one a window · jade: take, improve · red: fight, lose · blue: look, go, not now */
export type ButtonColour = Variant<'key'>;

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
  small: { width: 150, height: FINGER, type: 29 },
};

/** Darkens a key while it is down, and turns it grey while it is not interactable. */
class ButtonLook extends Component {
  constructor(private readonly shape: 'key' | 'round', public colour: ButtonColour) {
    super();
  }

  override onAttach(): void {
    this.node.on('interactable', this.paint, this);
    this.node.on('pressed', (down) => this.node.color = down ? '#dcc8c4' : '#ffffff');
    this.paint();
  }

  paint(): void {
    const { node } = this, colour = node.require(Clickable).interactable ? this.colour : 'grey';
    node.require(Sprite).show(picture(`${this.shape}_${colour}`));
    node.walk(({ view }) => {
      if (view instanceof Label)
        view.restyle({ outline: { colour: edges[colour], width: view.style.size / 10 } });
    });
  }
}

/** A red dot over the upper right corner of its parent; hidden until `onRedEvent` shows it. */
export const RedDot = ({ quiet, ...props }: NodeProps & { quiet?: boolean }) => (
  <Art
    of={quiet ? 'dot' : 'call'}
    stretch={{ right: -6, top: -8 }}
    sizing="natural"
    active={false}
    {...props}
  />
);

interface PressedProps extends Omit<NodeProps, 'children'> {
  colour?: ButtonColour;
  /** The name of its red dot, if it has one. */
  red?: string;
}

export interface ButtonProps extends PressedProps {
  size?: keyof typeof sizes;
  /** Shown below its words; `setPrice` changes it. */
  price?: AwardPair;
  children?: Words;
}

/** `setString` changes its words; `setInteractable(false)` makes it grey. */
export function Button(
  { colour = 'amber', size = 'medium', price, red, children, ...props }: ButtonProps,
): Node {
  const { width, height, type } = sizes[size];
  return (
    <sprite width={width} height={height} button use={new ButtonLook('key', colour)} {...props}>
      <label
        name="label"
        text={children}
        font="display"
        size={price ? type * 0.82 : type}
        colour={tones.cream}
        y={price ? height * 0.21 : 5}
        stretch={{ left: 14, right: 14 }}
      />
      {price && (
        <Price
          name="price"
          of={price}
          tone="cream"
          size={size === 'large' ? 'label' : 'body'}
          y={-height * 0.17}
        />
      )}
      {red !== undefined && <RedDot name={red} />}
    </sprite>
  );
}

/** A key that is grey by its colour still answers, so that it can say what is missing. */
export function setButtonColour(key: Node, colour: ButtonColour): void {
  const look = key.require(ButtonLook);
  look.colour = colour;
  look.paint();
}

/** The keys at the foot of a window; the main deed is the last, at the thumb. More than two share the width. */
export function Buttons(props: BoxProps): Node {
  const row = <Centre gap="medium" {...props} />;
  if (row.children.length > 2) { for (const key of row.children) key.grow = 1; }
  return row;
}

export const RoundButton = (
  { sign, colour = 'blue', red, ...props }: PressedProps & { sign: Variant<'sign'> },
) => (
  <sprite width={FINGER} height={FINGER} button={0.9} use={new ButtonLook('round', colour)} {...props}>
    <Art of={`sign_${sign}`} y={2} />
    {red !== undefined && <RedDot name={red} />}
  </sprite>
);

export interface SideButtonProps extends Omit<PressedProps, 'colour'> {
  icon: IconName;
  children?: Words;
}

/** An icon on a lacquered plate with its word below: the way into a feature. */
export const SideButton = ({ icon, red, children, ...props }: SideButtonProps) => (
  <node width={88} height={96} button={0.9} {...props}>
    <Art of="sidePlate" y={8} />
    <Icon of={icon} y={10} />
    <Line name="label" size="body" tone="cream" align="center" y={-31} width={96}>{children}</Line>
    {red !== undefined && <RedDot name={red} stretch={{ right: 0, top: -2 }} />}
  </node>
);

/** A named place over a key, for the tutorial's finger. Taps go through it. */
export const markOver = (key: Node, name: string): Node =>
  key.getChildByName(name) ?? key.addChild(<node name={name} stretch />);
