import { Component, type Node, type NodeProps, Sprite } from '#engine';
import { backing, type BoxProps, Row } from './boxes.tsx';
import { dotOf, type Dotted } from './buttons.tsx';
import { Line, setColour, type Words } from './texts.tsx';
import { type KitPicture, picture, tones } from './theme.ts';

/**
 * The height in which a tab or segment can be tapped. It is drawn lower, because the list that mostly follows reaches
 * into the gap.
 */
const HEIGHT = 84;

type Look = [plate: KitPicture | undefined, words: string];

const looks: Record<'tab' | 'segment', { on: Look; off: Look }> = {
  tab: { on: ['tab_on', '#fff710'], off: ['tab_off', '#ffffff'] },
  segment: { on: ['grooveKey', tones.strong], off: [undefined, tones.cream] },
};

class TabLook extends Component {
  constructor(private readonly kind: keyof typeof looks) {
    super();
  }

  show(chosen: boolean): void {
    const [plate, colour] = looks[this.kind][chosen ? 'on' : 'off'];
    const [back, words] = this.node.children;
    back.require(Sprite).show(plate && picture(plate));
    setColour(words, colour);
  }
}

/** Marks a tab or segment as the chosen one among its neighbours. */
export function chooseTab(tab: Node): void {
  for (const other of tab.parent?.children ?? []) other.getComponent(TabLook)?.show(other === tab);
}

export interface TabProps extends Omit<NodeProps, 'children'>, Dotted {
  children?: Words;
}

export const Tab = ({ red, dot, children, ...props }: TabProps) => (
  <node height={HEIGHT} grow={1} button={1} use={new TabLook('tab')} {...props}>
    <sprite height={64} stretch={{ left: 0, right: 0 }} />
    <Line name="label" tone="cream" align="center" stretch={{ left: 8, right: 8 }}>{children}</Line>
    {dotOf({ red, dot }, { right: 2, top: 0 })}
  </node>
);

export const Segment = ({ red, dot, children, ...props }: TabProps) => (
  <node height={HEIGHT} grow={1} button={1} use={new TabLook('segment')} {...props}>
    <sprite stretch={{ left: 0, right: 0, top: 12, bottom: 12 }} />
    <Line name="label" align="center" stretch={{ left: 8, right: 8 }}>{children}</Line>
    {dotOf({ red, dot }, { right: -6, top: -2 })}
  </node>
);

function withFirstChosen(row: Node): Node {
  if (row.children.length) chooseTab(row.children[0]);
  return row;
}

/** The pages of a window: `Tab`s that stand on one line. */
export const Tabs = (props: BoxProps) => withFirstChosen(<Row gap="hair" {...props} />);

/** A filter within a page: `Segment`s in one groove. */
export const Segments = (props: BoxProps) =>
  withFirstChosen(<Row gap="none" padding={[0, 6]} use={backing('groove')} {...props} />);
