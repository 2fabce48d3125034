/** JSX builds nodes at once: `<row gap={8}>…</row>` is a `Node`. A function of props is a component. */
import { Puppet } from './puppet/Puppet.ts';
import { Label, type TextStyle } from './text/Label.ts';
import type { Component } from './tree/Component.ts';
import { Node } from './tree/Node.ts';
import { type Fill, type Picture, type Sizing, Sprite } from './views/Sprite.ts';
import { Clickable, InputBlocker } from './widgets/Clickable.ts';
import { Layout, type LayoutOptions } from './widgets/Layout.ts';
import { type Axis, ScrollView } from './widgets/ScrollView.ts';
import { ALL_EDGES, type Edges, Stretch } from './widgets/Stretch.ts';

export type Children = Node | false | null | undefined | readonly Children[];

const fields = [
  'name',
  'x',
  'y',
  'scale',
  'scaleX',
  'scaleY',
  'angle',
  'opacity',
  'color',
  'gray',
  'zIndex',
  'active',
  'clips',
  'grow',
  'floating',
] as const;

/** What every element takes. */
export interface NodeProps extends Partial<Pick<Node, typeof fields[number] | 'width' | 'height'>> {
  anchor?: readonly [x: number, y: number];
  /** Holds the node at its parent's edges; `true` fills the parent. */
  stretch?: Edges | boolean;
  /** Makes the node a button; a number is its scale while it is pressed. */
  button?: boolean | number;
  /** Keeps touches from all that lies below. */
  blocks?: boolean;
  /** Further components. */
  use?: Component | readonly Component[];
  children?: Children;
}

export interface SpriteProps extends NodeProps {
  frame?: Picture;
  /** By default "stretch" when the node is given a size in any way, else "natural". */
  sizing?: Sizing;
  fill?: Fill;
  progress?: number;
}

export interface LabelProps extends NodeProps, Partial<TextStyle> {
  text?: string | number;
}

export interface LayoutProps extends NodeProps, Omit<LayoutOptions, 'direction'> {}

export interface PuppetProps extends NodeProps {
  path?: string;
  skin?: string;
  /** The clip that the puppet plays, in a loop. */
  clip?: string;
}

export interface ScrollProps extends NodeProps {
  axis?: Axis;
  /** The content, usually a column or row. */
  children: Node;
}

const textStyles = [
  'font',
  'size',
  'colour',
  'outline',
  'fitColour',
  'fitOutline',
  'align',
  'lineHeight',
  'rich',
  'width',
  'maxWidth',
  'lines',
  'mayCut',
] as const;

function given<T, Key extends keyof T>(props: T, keys: readonly Key[]): Partial<Pick<T, Key>> {
  const picked: Partial<Pick<T, Key>> = {};
  for (const key of keys) if (props[key] !== undefined) picked[key] = props[key];
  return picked;
}

function addChildren(node: Node, children: Children): void {
  if (children instanceof Node) node.addChild(children);
  else if (children) { for (const child of children) addChildren(node, child); }
}

function make(props: NodeProps, own?: Component): Node {
  const { anchor, stretch, button, blocks, use, width, height } = props;
  const node = Object.assign(new Node(), given(props, fields));
  if (anchor) [node.anchorX, node.anchorY] = anchor;
  node.setSize(width ?? 0, height ?? 0);
  addChildren(node, props.children);
  if (own) node.addComponent(own);
  if (stretch) node.addComponent(new Stretch(stretch === true ? ALL_EDGES : stretch));
  if (button) node.addComponent(new Clickable(button === true ? undefined : button));
  if (blocks) node.addComponent(new InputBlocker());
  if (use) { for (const component of [use].flat()) node.addComponent(component); }
  return node;
}

function arranged(direction: LayoutOptions['direction'], props: LayoutProps): Node {
  const options = given(props, ['gap', 'padding', 'align', 'justify', 'wrap', 'lineGap']);
  const layout = new Layout({ direction, ...options });
  const node = make(props, layout);
  // The layout is arranged at once, so that whoever builds around the node knows its size.
  layout.arrange();
  return node;
}

const elements = {
  node: (props: NodeProps) => make(props),
  row: (props: LayoutProps) => arranged('row', props),
  column: (props: LayoutProps) => arranged('column', props),
  scroll: ({ children, axis, ...props }: ScrollProps) => make(props, new ScrollView(children, axis)),
  label: (props: LabelProps) => make(props, new Label(String(props.text ?? ''), given(props, textStyles))),

  sprite(props: SpriteProps) {
    const { width, height, stretch, grow } = props;
    const sized = width !== undefined || height !== undefined || stretch || grow;
    const sprite = new Sprite(props.frame, props.sizing ?? (sized ? 'stretch' : 'natural'));
    const { frame } = sprite;
    Object.assign(sprite, given(props, ['fill', 'progress']));
    return make({ ...props, width: width ?? frame?.width, height: height ?? frame?.height }, sprite);
  },

  puppet({ path, skin, clip, ...props }: PuppetProps) {
    const puppet = new Puppet();
    const node = make(props, puppet);
    if (!path) return node;
    puppet.load(path, () => {
      if (skin) puppet.setSkin(skin);
      if (clip) puppet.setAnimation(0, clip, true);
    });
    return node;
  },
};

export function jsx<Props>(type: keyof typeof elements | ((props: Props) => Node), props: Props): Node {
  return typeof type === 'function' ? type(props) : elements[type](props as never);
}

export { jsx as jsxDEV, jsx as jsxs };

export declare namespace JSX {
  type Element = Node;
  type IntrinsicElements = { [Tag in keyof typeof elements]: Parameters<typeof elements[Tag]>[0] };
  interface ElementChildrenAttribute {
    children: unknown;
  }
}
