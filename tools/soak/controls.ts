/** What a finger can reach on the screen, found by looking at the node tree. */
import {
  allPrefabs,
  centreOf,
  type Node,
  type Point,
  ScrollView,
  settleLayout,
  stage,
  touch,
  VIEW,
} from '#engine';
import { lineageOf, shownBelow, textOf } from '#testing/Player';

export interface Control {
  node: Node;
  point: Point;
  use: 'tap' | 'drag' | 'scroll';
  /** The control's window and name, such as "UIEmail/btn_back". The cells of a list share one kind. */
  kind: string;
  /** The control's words without their digits, which tell tabs and cells of one kind apart. */
  words: string;
}

export interface Sight {
  controls: Control[];
  /** The paths of the prefabs that are shown. */
  prefabs: Set<string>;
}

const isInView = ({ x, y }: Point) => x > 0 && x < VIEW.width && y > 0 && y < VIEW.height;

function useOf(node: Node): Control['use'] | undefined {
  if (node.getComponent(ScrollView)) return 'scroll';
  return node.hasListener('touchmove') ? 'drag' : node.hasListener('touchend') ? 'tap' : undefined;
}

/**
 * Where a finger reaches a node: at its middle, or else near its top or foot, since a window covers the middle of the
 * backdrop that closes it.
 */
function pointOn(node: Node, use: Control['use']): Point | undefined {
  const box = node.getWorldBox();
  const middle = centreOf(box);
  const reaches = (point: Point) => {
    const target = isInView(point) ? touch.targetAt(point) : undefined;
    return use === 'scroll' ? lineageOf(target).includes(node) : target === node;
  };
  const others = box.height > VIEW.height / 2
    ? [0.05, 0.95].map((share) => ({ ...middle, y: share * VIEW.height }))
    : [];
  return [middle, ...others].find(reaches);
}

export function look(): Sight {
  settleLayout();
  const pathsByName = new Map(allPrefabs().map(({ name, path }) => [name, path]));
  const shown = shownBelow(stage.scene);
  const controls = shown.flatMap((node): Control | [] => {
    const use = useOf(node);
    const point = use && pointOn(node, use);
    if (!use || !point) return [];
    const names = lineageOf(node).map(({ name }) => name).filter(Boolean);
    const window = names.find((name) => pathsByName.has(name)) ?? stage.scene.name;
    const words = use === 'tap'
      ? shownBelow(node).map(textOf).join('').replace(/[\d.\s]/g, '').slice(0, 8)
      : '';
    return { node, point, use, kind: `${window}/${names[0]}`, words };
  });
  return { controls, prefabs: new Set(shown.flatMap(({ name }) => pathsByName.get(name) ?? [])) };
}
