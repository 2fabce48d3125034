/** What the tour does inside the page. These functions travel as text, so they can use nothing outside themselves. */
import type { Node, Point } from '#engine';

declare global {
  /** The codes of the page's requests. */
  var requests: { waiting: number[]; answered: number[] };
}

/**
 * Notes the codes of the page's requests. The server answers in order, with the request's own code, or with 0 to
 * refuse.
 */
export function noteRequests(): void {
  const { waiting, answered } = globalThis.requests = { waiting: [] as number[], answered: [] as number[] };
  globalThis.WebSocket = class extends WebSocket {
    constructor(url: string | URL) {
      super(url);
      waiting.length = 0;
      this.addEventListener('message', ({ data }) => {
        const code = new DataView(data).getUint32(0);
        if (code === waiting[0]) answered.push(code);
        if (code === waiting[0] || code === 0) waiting.shift();
      });
    }

    override send(frame: Uint8Array<ArrayBuffer>): void {
      waiting.push(new DataView(frame.buffer).getUint32(0));
      super.send(frame);
    }
  };
}

/** Sets the device's clock, from which it runs on. */
export function setClock(time: number): void {
  const { now } = Date;
  const shift = time - now();
  Date.now = () => now() + shift;
}

/** Where a tap reaches what a stop names. What a list hides is scrolled towards its middle, for the next look. */
export function placeToTap(target: string): Point | undefined {
  const { stage, touch } = globalThis.inspected!;
  const below = (node: Node): Node[] =>
    node.activeInHierarchy && node.opacity > 0 ? [node, ...node.children.flatMap(below)] : [];
  const lineage = (node?: Node): Node[] => node ? [node, ...lineage(node.parent)] : [];
  const textOf = (node: Node) => node.view && Reflect.get(node.view, 'plainText');
  const middle = (node: Node) => {
    const { x, y, width, height } = node.getWorldBox();
    return { x: x + width / 2, y: y + height / 2 };
  };
  const isReached = (node: Node) => {
    const reached = touch.targetAt(middle(node));
    return reached === node
      || reached?.hasListener('touchend')
        && (lineage(node).includes(reached) || lineage(reached).includes(node));
  };

  const matches = target.split('/').reduce(
    (roots, name) =>
      [...new Set(roots.flatMap(below))].filter((node) => node.name === name || textOf(node) === name),
    [stage.scene],
  ).sort((one, other) => middle(other).y - middle(one).y || middle(one).x - middle(other).x);
  const reached = matches.find(isReached);
  if (reached) return middle(reached);

  const list = lineage(matches[0]).find((node) => node.hasListener('wheel'));
  if (list) touch.wheel(middle(list), (middle(list).y - middle(matches[0]).y) / 2);
  return undefined;
}

/** The open windows, and the last texts that are shown. */
export function describeScreen(): string {
  const { stage, windows } = globalThis.inspected!;
  const texts: string[] = [];
  stage.scene.walk((node) => {
    const text = node.activeInHierarchy && node.view && Reflect.get(node.view, 'plainText');
    if (text) texts.push(text);
  });
  return `${windows.getLayerNode()?.children.map(({ name }) => name)}: ${texts.slice(-30).join(' | ')}`;
}
