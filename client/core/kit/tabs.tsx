import { Component, Label, type Node, type NodeProps, Sprite } from '#engine';
import { Art, backing, type BoxProps, Row } from './boxes.tsx';
import { RedDot } from './buttons.tsx';
import { Line, type Words } from './texts.tsx';
import { FINGER, type KitPicture, picture, rim } from './theme.ts';

type Look = [plate: KitPicture | undefined, words: string, edge?: string];

const looks: Record<'tab' | 'segment', { on: Look; off: Look }> = {
  tab: { on: ['tab_on', '#fff710', '#7a1a28'], off: ['tab_off', '#ffffff', rim] },
  segment: { on: ['grooveKey', '#8e2433'], off: [undefined, '#ffe6c0'] },
};

class TabLook extends Component {
  constructor(private readonly kind: keyof typeof looks) {
    super();
  }

  show(chosen: boolean): void {
    const [plate, colour, edge] = looks[this.kind][chosen ? 'on' : 'off'], [back, words] = this.node.children;
    back.require(Sprite).show(plate && picture(plate));
    words.require(Label).restyle({ colour, outline: edge ? { colour: edge, width: 2.6 } : undefined });
  }
}

/** Marks a tab or segment as the chosen one among its neighbours. */
export function chooseTab(tab: Node): void {
  for (const other of tab.parent?.children ?? []) other.getComponent(TabLook)?.show(other === tab);
}

export interface TabProps extends Omit<NodeProps, 'children'> {
  /** The name of its red dot, if it has one. */
  red?: string;
  children?: Words;
}

export const Tab = ({ red, children, ...props }: TabProps) => (
  <node height={FINGER} grow={1} button={1} use={new TabLook('tab')} {...props}>
    <sprite height={56} stretch={{ left: 0, right: 0, bottom: 4 }} />
    <Line name="label" align="center" y={-4} stretch={{ left: 12, right: 12 }}>{children}</Line>
    {red !== undefined && <RedDot name={red} stretch={{ right: 2, top: 2 }} />}
  </node>
);

export const Segment = ({ red, children, ...props }: TabProps) => (
  <node height={FINGER} grow={1} button={1} use={new TabLook('segment')} {...props}>
    <sprite stretch={{ left: 0, right: 0, top: 6, bottom: 6 }} />
    <Line name="label" align="center" stretch={{ left: 8, right: 8 }}>{children}</Line>
    {red !== undefined && <RedDot name={red} />}
  </node>
);

function withFirstChosen(row: Node): Node {
  if (row.children.length) chooseTab(row.children[0]);
  return row;
}

/** The pages of a window: `Tab`s that stand on one line. */
export function Tabs(props: BoxProps): Node {
  const row = withFirstChosen(<Row gap="hair" {...props} />);
  row.addChild(<Art of="rounded" color="#8a4b2d" height={6} stretch={{ left: -4, right: -4, bottom: 0 }} />);
  return row;
}

/** A filter within a page: `Segment`s in one groove. */
export const Segments = (props: BoxProps) =>
  withFirstChosen(<Row gap="none" padding={[0, 6]} use={backing('groove')} {...props} />);
