/**
 * The kinds of windows. Each is the root of a prefab: it darkens and blocks what lies below, pops in, and
 * stacks its children in a column. The frame itself is the node "bg".
 */
import {
  type Children,
  Component,
  Cover,
  type Node,
  type NodeProps,
  stage,
  tween,
  type TweenValues,
  VIEW,
} from '#engine';
import { Art, backing, type BoxProps, Centre, Column } from './boxes.tsx';
import { Currency } from './items.tsx';
import { RoundButton } from './buttons.tsx';
import { Confetti, Rays } from './lights.tsx';
import { Line, type Words } from './texts.tsx';
import { type Gap, night, type Variant } from './theme.ts';

/** Moves its node from the values `from` to the values `to` when it first shows, so that a window pops in. */
export class Entrance extends Component {
  constructor(private readonly from: TweenValues, private readonly to: TweenValues) {
    super();
  }

  override onLoad(): void {
    // While the game is stopped, the motion would end half way.
    if (stage.paused) return void Object.assign(this.node, this.to);
    Object.assign(this.node, this.from);
    tween(this.node).to(0.22, this.to, 'backOut').start();
  }
}

const pop = () => new Entrance({ scale: 0.86 }, { scale: 1 });

/** The whole view, darkened by `shade` (0 to 1); no touch gets through. For windows that no frame fits. */
export const Veil = ({ shade = 0.66, children, ...props }: NodeProps & { shade?: number }) => (
  <node {...VIEW} blocks {...props}>
    {shade > 0 && (
      <Art
        of="blank"
        color={night}
        opacity={255 * shade}
        stretch
        use={shade === 1 ? new Cover() : undefined}
      />
    )}
    {children}
  </node>
);

const ribbonEdges = { red: '#7a1a28', gold: '#8a3a14', jade: '#14523f', plum: '#33284a' };
export type RibbonColour = Variant<'ribbon'>;

export interface RibbonProps extends Omit<NodeProps, 'children'> {
  /** What the ribbon's colour says. red: a window · gold: good news · jade: an improvement · plum: a defeat */
  colour?: RibbonColour;
  children?: Words;
}

/** A title on a ribbon that is as wide as its words. `setString` changes them. */
export const Ribbon = ({ colour = 'red', children, ...props }: RibbonProps) => (
  <Centre height={76} padding={[0, 64, 7, 64]} use={backing(`ribbon_${colour}`)} {...props}>
    <Line
      name="label"
      size="title"
      tone="cream"
      outline={{ colour: ribbonEdges[colour], width: 4.5 }}
      maxWidth={320}
    >
      {children}
    </Line>
  </Centre>
);

export interface FrameProps {
  title?: string;
  /** The name of the title's node, for a screen that changes it. */
  titleName?: string;
  ribbon?: RibbonColour;
  /** Whether the title unfurls and then sways, as an offer's does. */
  lively?: boolean;
  /** The name of the close button, or `false` for none. One named "btn_back" closes the window by itself. */
  close?: string | false;
  /** The name of a help button at the upper left corner. */
  help?: string;
  /** The distance between the frame's children. */
  gap?: Gap;
  /** By default a frame is as high as its children. */
  height?: number;
  /** The name of the frame's root, for a frame that is a part of another window. */
  name?: string;
  active?: boolean;
  children?: Children;
}

function unfurl(ribbon: Node): Node {
  const sway = tween().to(0.9, { angle: 2 }, 'sineInOut').to(0.9, { angle: -2 }, 'sineInOut').repeatForever();
  ribbon.scaleX = 0.3;
  tween(ribbon).to(0.4, { scaleX: 1 }, 'backOut').append(sway).start();
  return ribbon;
}

/** The title and the corner buttons: they sit on the edge, half outside, and never cover content. */
function trimmings(
  { title, titleName, ribbon, lively, close = 'btn_back', help }: FrameProps,
  inset = 0,
): Children {
  const heading = title !== undefined && (
    <Ribbon name={titleName} colour={ribbon} stretch={{ top: inset - 36 }}>{title}</Ribbon>
  );
  return [
    heading && lively ? unfurl(heading) : heading,
    help !== undefined && <RoundButton name={help} sign="help" stretch={{ left: -12, top: inset - 18 }} />,
    close !== false && (
      <RoundButton name={close} sign="cross" colour="red" stretch={{ right: -12, top: inset - 18 }} />
    ),
  ];
}

function Sheet({ frame, ...props }: BoxProps & { frame: FrameProps }): Node {
  return <Column name="bg" gap={frame.gap} height={frame.height} padding={[62, 42, 44, 42]} {...props} />;
}

interface PurseProps {
  /** Item types whose amounts stand above the window and keep themselves up to date. */
  purse?: readonly number[];
  /** The name of a plus button on the last purse. */
  plus?: string;
}

export interface PageProps extends PurseProps, Omit<FrameProps, 'height'> {
  /** A page fills the view unless told otherwise; "fit" makes it as high as its children. */
  height?: number | 'fit';
}

/** The purses above a window, on a strip that hides those of the main screen. */
export const PurseBar = (props: BoxProps) => (
  <Centre
    name="purses"
    gap="medium"
    height={88}
    color={night}
    use={backing('blank')}
    stretch={{ left: 0, right: 0, top: 0 }}
    {...props}
  />
);

const purses = ({ purse, plus }: PurseProps): Children =>
  purse && (
    <PurseBar>
      {purse.map((type) => <Currency of={type} plus={type === purse.at(-1) ? plus : undefined} />)}
    </PurseBar>
  );

/** The large window; its content is 608 wide. */
export function Page({ purse, plus, height = 1400, ...frame }: PageProps): Node {
  return (
    <Veil name={frame.name} active={frame.active}>
      {purses({ purse, plus })}
      <Sheet
        frame={{ ...frame, height: height === 'fit' ? undefined : height }}
        width={692}
        y={-30}
        use={[backing('panel'), pop()]}
      >
        {frame.children}
        {trimmings(frame, 4)}
      </Sheet>
    </Veil>
  );
}

export interface ScenePageProps extends Omit<PageProps, 'height' | 'plus' | 'lively'> {
  /** The path of a picture of 740 × 1600, or nodes around the middle of the view. */
  scene: string | Node;
}

/** A place of its own, without a frame: its children stand on the scene, 692 wide, from the title to the foot. */
export function ScenePage({ scene, purse, close = 'btn_back', ...frame }: ScenePageProps): Node {
  const top = purse ? 104 : 28;
  return (
    <Veil name={frame.name} active={frame.active} shade={1} clips>
      {typeof scene === 'string' ? <sprite frame={scene} {...VIEW} /> : scene}
      <Column name="bg" gap={frame.gap} padding={[top + 96, 24, 40, 24]} stretch>{frame.children}</Column>
      {purses({ purse })}
      {frame.title !== undefined && (
        <Ribbon name={frame.titleName} colour={frame.ribbon} stretch={{ top }}>{frame.title}</Ribbon>
      )}
      {frame.help !== undefined && <RoundButton name={frame.help} sign="help" stretch={{ left: 20, top }} />}
      {close !== false && <RoundButton name={close} sign="cross" colour="red" stretch={{ right: 20, top }} />}
    </Veil>
  );
}

/** A small frame for one question or one thing; its content is 536 wide. */
export const Dialog = ({ purse, plus, ...frame }: FrameProps & PurseProps) => (
  <Veil name={frame.name} active={frame.active}>
    {purses({ purse, plus })}
    <Sheet frame={frame} width={620} y={30} use={[backing('dialog'), pop()]}>
      {frame.children}
      {trimmings(frame)}
    </Sheet>
  </Veil>
);

/** A scroll, for something to read; its content is 544 wide. */
export const Letter = (frame: FrameProps) => (
  <Veil name={frame.name} active={frame.active}>
    <Sheet frame={frame} width={652} padding={[88, 54, 82, 54]} use={[backing('scroll'), pop()]}>
      {frame.children}
      {trimmings(frame, 8)}
    </Sheet>
  </Veil>
);

/** A frame that rises from below, for a choice that belongs to what one still sees above; its content is 656 wide. */
export function Drawer(
  { title, titleName, close = 'btn_back', ...frame }: Omit<FrameProps, 'ribbon' | 'lively' | 'help'>,
): Node {
  const foot = -VIEW.height / 2;
  const rise = new Entrance({ y: foot - 300 }, { y: foot - 30 });
  return (
    <Veil name={frame.name} active={frame.active} shade={0.5}>
      <Sheet
        frame={frame}
        width={VIEW.width}
        anchor={[0.5, 0]}
        padding={[50, 42, 74, 42]}
        use={[backing('drawer'), rise]}
      >
        <Line name={titleName} size="title" tone="strong" align="center">{title}</Line>
        {frame.children}
        {close !== false && (
          <RoundButton name={close} sign="cross" colour="red" stretch={{ right: 12, top: -8 }} />
        )}
      </Sheet>
    </Veil>
  );
}

export interface FeastProps extends Omit<FrameProps, 'help' | 'lively' | 'close'> {
  /** The name of an area behind the content that covers the view and can be tapped. */
  anywhere?: string;
  /** False where the content brings its own `Rays`. */
  rays?: boolean;
}

/** A celebration without a frame: gold with confetti, or plum for a defeat. Its content is 660 wide. */
export function Feast(
  { title, titleName, ribbon = 'gold', anywhere, rays = true, gap = 'large', ...frame }: FeastProps,
): Node {
  const glad = ribbon !== 'plum';
  return (
    <Veil name={frame.name} active={frame.active} shade={0.92} clips>
      {rays && <Rays y={90} color={glad ? '#ffd45c' : '#8f86c9'} />}
      {glad && <Confetti />}
      {anywhere !== undefined && <node name={anywhere} stretch button={1} />}
      <Column name="bg" width={660} height={frame.height} y={20} gap={gap} use={pop()}>
        {title !== undefined && (
          <Centre>
            <Ribbon name={titleName} colour={ribbon} width={400}>{title}</Ribbon>
          </Centre>
        )}
        {frame.children}
      </Column>
    </Veil>
  );
}

/** The quiet line below a feast that closes at a tap. */
export function TapHint(props: Omit<NodeProps, 'children'>): Node {
  const words = <Line size="body" tone="cream" align="center">点击任意位置继续</Line>;
  tween(words).to(0.9, { opacity: 120 }, 'sineInOut').to(0.9, { opacity: 255 }, 'sineInOut').repeatForever()
    .start();
  return <node width={400} height={32} floating stretch={{ bottom: -72 }} {...props}>{words}</node>;
}
