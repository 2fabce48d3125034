import type { FontName, Frame } from '../assets/format.ts';
import type { Matrix } from '../geometry.ts';
import { Component } from '../tree/Component.ts';

/** The look of one character's fill, or of its outline when `stroke` is above 0. */
export interface GlyphShape {
  font: FontName;
  size: number;
  stroke: number;
}

/** Whole frames that are drawn together, such as a puppet's pose. */
export interface Collage {
  /** The frames that the pieces are chosen from. Many collages share one such list, which never changes. */
  readonly frames: readonly Frame[];
  /** `COLLAGE_STRIDE` numbers a piece: its frame's index, the matrix that places its unit square, its opacity. */
  readonly values: readonly number[];
}

export const COLLAGE_STRIDE = 8;

/**
 * The pieces of a collage in the order for drawing it flat, without those that are glass by themselves, since they
 * would hide what lies below them.
 */
export function frontToBack({ frames, values }: Collage): Collage {
  const reversed: number[] = [];
  for (let from = values.length - COLLAGE_STRIDE; from >= 0; from -= COLLAGE_STRIDE) {
    if (values[from + 7] < 1) continue;
    // One by one, since this runs for each piece of every frame.
    for (let index = from; index < from + COLLAGE_STRIDE; index++) reversed.push(values[index]);
  }
  return { frames, values: reversed };
}

/** What views draw with. It is set to the node's place, opacity and mask before each `paint`. */
export interface Painter {
  /** The map from the node's space to the world. */
  readonly matrix: Matrix;
  /** The opacity from 0 to 1; a view may lower it for a piece. */
  alpha: number;
  /** The colour as 0xrrggbb; a view may change it for a piece. */
  tint: number;
  /** Whether the pixels are there; asking fetches them. What isn't there yet is not drawn. */
  has(frame: Frame): boolean;
  /**
   * Draws the part of a frame between the shares `u0`, `v0` (top left) and `u1`, `v1`. `place` takes the
   * unit square, with 0, 0 at the part's top left, to the world. `sweep` below 1 keeps only that share of a
   * turn, clockwise from the top; a negative one counts the other way.
   */
  picture(
    frame: Frame,
    place: Matrix,
    u0?: number,
    v0?: number,
    u1?: number,
    v1?: number,
    sweep?: number,
  ): void;
  /**
   * Draws a collage. `place` takes its space to the world. Below full opacity, only the ground shines through a `flat`
   * collage; otherwise each piece shows those below it.
   */
  collage(collage: Collage, place: Matrix, flat?: boolean): void;
  /** Draws a character with its middle at `x` and the middle of its em box at `y`, in the node's space. */
  glyph(character: string, shape: GlyphShape, x: number, y: number): void;
  /** Hears that a view has nothing to draw until the asset at this path is loaded. */
  awaits?(path: string): void;
}

/** The component that draws a node. A node has at most one. */
export abstract class View extends Component {
  override onAttach(): void {
    this.showInNode(true);
  }

  override get enabled(): boolean {
    return super.enabled;
  }

  /** A disabled view leaves its node, so that painting needn't ask each one. */
  override set enabled(enabled: boolean) {
    super.enabled = enabled;
    this.showInNode(enabled);
  }

  /** The node's size has changed. */
  resized?(): void;

  abstract paint(painter: Painter): void;

  private showInNode(shown: boolean): void {
    this.node.view = shown ? this : undefined;
    this.node.parent?.reshow();
  }
}
