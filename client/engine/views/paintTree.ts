import { rgb, WHITE } from '../colour.ts';
import { Matrix, overlapOf, type Rect, VIEW } from '../geometry.ts';
import type { Node } from '../tree/Node.ts';
import { pathToCover } from './Cover.ts';
import type { Painter } from './View.ts';

/** A painter with the state that the walk through the tree sets. */
export interface ScenePainter extends Painter {
  matrix: Matrix;
  gray: boolean;
  /** The number of the flat collage whose pieces are being drawn, or 0. */
  flat?: number;
  /** What lies outside, in the world, is not drawn. */
  clip: Rect;
}

export const WHOLE_VIEW: Rect = { x: 0, y: 0, ...VIEW };

/** One matrix for each depth of the tree, so that a frame makes no garbage. */
const matrices = [new Matrix()];

/** The nodes that hold a cover, by their depth. All that they would draw before it is hidden. */
const coverPath: (Node | undefined)[] = [];

function paintNode(
  node: Node,
  painter: ScenePainter,
  depth: number,
  alpha: number,
  gray: boolean,
  clip: Rect,
) {
  if (node.opacity <= 0 || node.awaitsPictures) return;
  const children = node.shownChildren;
  const matrix = node.placeWithin(matrices[depth], matrices[depth + 1] ??= new Matrix());
  alpha *= Math.min(1, node.opacity / 255);
  gray ||= node.gray;
  const covering = coverPath[depth] === node ? coverPath[depth + 1] : undefined;
  if (node.view && !covering) {
    painter.matrix = matrix;
    painter.alpha = alpha;
    painter.tint = node.color === '#ffffff' ? WHITE : rgb(node.color);
    painter.gray = gray;
    painter.clip = clip;
    node.view.paint(painter);
  }
  if (node.clips) {
    clip = overlapOf(clip, matrix.around(node.box));
    if (!clip.width || !clip.height) return;
  }
  const first = covering ? Math.max(0, children.indexOf(covering)) : 0;
  for (let i = first; i < children.length; i++) paintNode(children[i], painter, depth + 1, alpha, gray, clip);
}

/** Lets all that is shown paint itself, back to front. */
export function paintTree(root: Node, painter: ScenePainter): void {
  coverPath.splice(0, Infinity, ...pathToCover(root));
  paintNode(root, painter, 0, 1, false, WHOLE_VIEW);
  coverPath.length = 0;
}
