/** Small things that are done to nodes. */
import { assets, type Atlas, type Frame, Label, log, Node, type Point, tween } from '#engine';

export type WithNodes<Field extends string> = Node & Record<Field, Record<string, Node>>;

/** Stores the nodes of a tree by name in a field of its root. `Prefab.bind` gives the same map with types. */
export function autoInitUI<Field extends string = 'nodes'>(
  root: Node | undefined,
  field?: Field,
): WithNodes<Field> | undefined {
  if (root?.isValid) return Object.assign(root, { [field ?? 'nodes']: root.nameMap() }) as WithNodes<Field>;
  log.warn('root is null when X.autoInitUI');
  return undefined;
}

export const autoRenderUI = (node: Node): WithNodes<'nodes'> =>
  Object.assign(node, { nodes: node.nameMap() });

const resized = new WeakSet<Label>();

/** Sets a text. The offset changes the label's size only the first time that one is given. */
export function g_setString(target: Label | Node, text: string | number, sizeOffset = 0): void {
  const label = target instanceof Node ? target.require(Label) : target;
  label.text = String(text);
  if (!sizeOffset || resized.has(label)) return;
  resized.add(label);
  label.restyle({ size: label.style.size + sizeOffset });
}

/** Sorts the list and its drawing order so that what stands lower is drawn in front. */
export function G_refreshZindex(nodes: Node[]): void {
  nodes.sort((a, b) => b.y - a.y).forEach((node, index) => node.zIndex = index + 1);
}

export const g_wjMovecheckLen = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

/** The distance for attacks, which aim at the body and not at the feet. */
export const g_checkLen = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y - 30);

/** Moves a node. Then a node given as `after` is shown; with 1 the moved one is destroyed. */
export function g_moveAct(
  seconds: number,
  { x, y }: Point,
  node: Node,
  after?: Node | number,
  ease?: number,
): void {
  tween(node).to(seconds, { x, y }, ease === 1 ? 'cubicOut' : 'sineInOut').call(() => {
    if (after instanceof Node) after.active = true;
    else if (after === 1) node.destroy();
  }).start();
}

/** Lets a node swell, or nudge to the left, for ever. */
export function setBreathingAnim(node: Node, scale = 1, mode: 'scale' | 'position' = 'scale'): void {
  const breath = mode === 'scale'
    ? tween(node).to(0.5, { scale: 1.1 * scale }, 'sineIn').to(0.5, { scale }, 'sineOut')
    : tween(node).by(0.5, { x: -10 * scale }, 'sineIn').by(0.5, { x: 10 * scale }, 'sineOut');
  breath.repeatForever().start();
}

export const g_getAtlas = (path: string): Atlas | undefined => assets.get('atlas', 'preBundle', path);

export const getSpriteFrameFromAtlas = (path: string, name: string): Frame | undefined =>
  g_getAtlas(path)?.[name];
