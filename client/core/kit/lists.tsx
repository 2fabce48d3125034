/**
 * Pieces whose content scrolls. They take the spare height of their column; in a frame that hugs its content, give them
 * a `height`.
 */
import {
  type Axis,
  Component,
  type Node,
  type NodeProps,
  PageView,
  RecycledList,
  ScrollView,
  tween,
} from '#engine';
import { pageView } from '../screens/pageView.ts';
import { RoundButton } from './buttons.tsx';
import { Art, Centre, Column } from './boxes.tsx';
import { Line, Prose } from './texts.tsx';
import { type Gap, gaps } from './theme.ts';

/** The colour of a page's ground. */
const PAPER = '#fbeccb';

/** Red dots, halos and shadows reach this far beyond their pieces, and must not be cut off. */
const OVERHANG = 10;
const beyond = { left: -OVERHANG, right: -OVERHANG, top: -OVERHANG, bottom: -OVERHANG };

/** Shows that there is more before or behind what is seen, while there is. */
class MoreHints extends Component {
  constructor(
    private readonly view: ScrollView,
    private readonly before: Node,
    private readonly behind: Node,
  ) {
    super();
  }

  override update(): void {
    const { offset, maxOffset } = this.view;
    this.before.active = offset > gaps.small;
    this.behind.active = offset < maxOffset - gaps.large;
  }
}

interface ScrollerProps extends NodeProps {
  /** The colour of the ground, where that is no paper: both ends of the view fade into it. */
  fadeTo?: string;
  /**
   * The ground's colour at the top, where it differs. False on a picture, which no single colour matches: there an
   * arrow says that the list goes on.
   */
  fadeAbove?: string | false;
}

/** What lies over the beginning and the end of a view. */
const endsOf: Record<Axis, (colour: string, above: string | false) => [Node, Node]> = {
  vertical: (colour, above) => [
    <node height={36} stretch={{ ...beyond, bottom: undefined }} scaleY={-1} active={false}>
      {above === false ? <Art of="more" /> : <Art of="fade" color={above} stretch />}
    </node>,
    <node height={60} stretch={{ ...beyond, top: undefined }} active={false}>
      <Art of="fade" color={colour} stretch />
      <Art of="more" y={-12} />
    </node>,
  ],
  horizontal: (color) => [
    <node width={44} stretch={{ ...beyond, right: undefined }} scaleX={-1} active={false}>
      <Art of="fadeSideways" color={color} stretch />
    </node>,
    <node width={44} stretch={{ ...beyond, left: undefined }} active={false}>
      <Art of="fadeSideways" color={color} stretch />
    </node>,
  ],
};

function Scroller(
  { view, fadeTo = PAPER, fadeAbove = fadeTo, children, ...props }: ScrollerProps & { view: ScrollView },
): Node {
  const ends = endsOf[view.axis](fadeTo, fadeAbove);
  return (
    <node height={560} grow={props.height ? 0 : 1} use={new MoreHints(view, ...ends)} {...props}>
      <node name="scroller" stretch={beyond} use={view} />
      {ends}
      {children}
    </node>
  );
}

export interface EmptyProps extends Omit<NodeProps, 'children'> {
  title: string;
  /** Why the list is empty, and what to do about it. */
  words?: string;
}

/** What an empty list shows: a sleeping chicken and a few words. */
export function Empty({ title, words, ...props }: EmptyProps): Node {
  const sleeper = <Art of="sleeper" anchor={[0.5, 0.1]} />;
  tween(sleeper).to(1.4, { scaleY: 1.04 }, 'sineInOut').to(1.4, { scaleY: 1 }, 'sineInOut').repeatForever()
    .start();
  return (
    <Column gap="small" justify="center" padding={[0, gaps.huge]} {...props}>
      <Centre>{sleeper}</Centre>
      <Line size="headline" tone="strong" align="center">{title}</Line>
      {words !== undefined && <Prose align="center">{words}</Prose>}
    </Column>
  );
}

export interface ListProps extends Omit<ScrollerProps, 'children'> {
  /** How many cells stand in a row. */
  across?: number;
  gap?: Gap;
  axis?: Axis;
  /** Items that don't fill the list lie at its end. */
  fromEnd?: boolean;
  /** Shown while the list has no items. */
  empty?: Pick<EmptyProps, 'title' | 'words'>;
}

/** The size of the picture "meadow". */
const MEADOW = { width: 560, height: 250 };

/** Paints the paper that a short list leaves bare. */
class BarePaper extends Component {
  private painting: Node | undefined = undefined;

  constructor(private readonly list: RecycledList) {
    super();
  }

  override update(): void {
    const { rowsEnd, viewLength, node: { width } } = this.list;
    const isBare = rowsEnd > 0 && viewLength - rowsEnd > MEADOW.height && width > MEADOW.width;
    if (isBare)
      this.painting ??= this.node.addChild(
        <Art name="meadow" of="meadow" stretch={{ bottom: 0 }} zIndex={-1} />,
      );
    if (this.painting) this.painting.active = isBare;
  }
}

/** A list or grid of any length; a `TableView` fills it. */
export function List(
  { across = 1, gap = 'small', axis = 'vertical', fromEnd, empty, ...props }: ListProps,
): Node {
  const nothingYet = { count: () => 0, create: () => <node />, fill() {}, sizeOf: () => 0 };
  const view = new RecycledList(nothingYet, {
    axis,
    perRow: across,
    fromEnd,
    gap: gaps[gap],
    cellGap: gaps[gap],
    head: OVERHANG,
    foot: OVERHANG,
    side: across === 1 && axis === 'vertical' ? OVERHANG : undefined,
  });
  const nothing = empty && <Empty {...empty} stretch active={false} />;
  const list = <Scroller view={view} {...props}>{nothing}</Scroller>;
  if (axis === 'vertical' && !fromEnd && !props.fadeTo) list.addComponent(new BarePaper(view));
  if (nothing) {
    list.on('reloaded', (count) => {
      nothing.active = count === 0;
      // A low list has room for the words alone.
      const [sleeper, ...words] = nothing.children;
      sleeper.active =
        words.reduce((sum, { height }) => sum + gaps.small + height, sleeper.height) <= list.height;
    });
  }
  return list;
}

/** Makes a scroller as high as its content, up to a limit. */
class HuggingView extends ScrollView {
  constructor(content: Node, private readonly limit: number) {
    super(content);
  }

  override arrange(): void {
    const { parent } = this.node;
    if (parent) parent.height = Math.min(this.limit, this.content.height - 2 * OVERHANG);
    super.arrange();
  }
}

/** A column that may be longer than its room. With `upTo` it is as high as what it holds, but no higher than that. */
export function Scroll(
  { gap, upTo, children, ...props }: ScrollerProps & { gap?: Gap; upTo?: number },
): Node {
  const content = <Column gap={gap} padding={OVERHANG} stretch={{ left: 0, right: 0 }}>{children}</Column>;
  if (upTo === undefined) return <Scroller view={new ScrollView(content)} {...props} />;
  return <Scroller view={new HuggingView(content, upTo)} grow={0} {...props} />;
}

/** Scrolls a `Scroll` back to its beginning, for new content. */
export function rewind(scroll: Node): void {
  scroll.find('scroller')?.scrollToTop();
}

/** Pages side by side, each as wide as the pager, with arrows that turn them; see `pageView`. */
export const Pager = ({ children, ...props }: NodeProps & { width: number; height: number }) => (
  <node use={[new PageView(<row>{children}</row>), new pageView()]} {...props}>
    <RoundButton name="btn_left" sign="back" zIndex={1} stretch={{ left: gaps.hair }} />
    <RoundButton name="btn_right" sign="next" zIndex={1} stretch={{ right: gaps.hair }} />
  </node>
);
