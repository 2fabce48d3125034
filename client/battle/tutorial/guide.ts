import type { GuideTarget } from '#core/guide';
import { openWindows } from '#core/screens/openWindows';
import { Tool } from '#core/Tool';
import { centreOf, Component, lerp, type Node, type Rect, touch, tween, VIEW } from '#engine';
import type { game } from '../game.ts';
import { guidePrefab } from './guide.prefab.tsx';
import { handAt, holeFor, shadesAround, skipButtonAt, talkHeight } from './placing.ts';

const SLIDE = { from: -810, seconds: 0.3 };
const DRAG = { moves: 0.5, rests: 1.5 };
const SHADE = { usual: 160, light: 80 };
const SKIP_AFTER = 3;
/** How far the ring reaches beyond the target, so that its rim lies around it. */
const RIM = 12;

export interface Pointing {
  target: GuideTarget;
  words?: { strMs: string; isRich: boolean; y: number };
  /** The finger shows a drag to this node. */
  goal?: Node;
  /** The shades are light, so that what they cover can be read. */
  light?: boolean;
  /** After so many seconds the battle stands still; if absent, it runs on. */
  holdsAfter?: number;
  skip?(): void;
}

const isWithin = (node: Node | undefined, above: Node): boolean =>
  !!node && (node === above || isWithin(node.parent, above));

function ring(node: Node, around: Rect): void {
  node.position = centreOf(around);
  node.setSize(around.width + 2 * RIM, around.height + 2 * RIM);
}

/**
 * The overlay: shade, finger and speaker. It follows its target, and steps aside while a popup lies over that, so
 * that a reward can be taken in the middle of a lesson.
 */
export class guide extends Component {
  /** For how many seconds there has been nothing to point at. */
  lostFor = 0;
  private readonly root = guidePrefab.instantiate();
  private readonly nodes = guidePrefab.bind(this.root);
  private pointing: Pointing | undefined = undefined;
  private age = 0;
  private holds = false;

  constructor(private readonly battle: game) {
    super();
    battle.guide.addChild(this.root).addComponent(this);
    Tool.setClickEvent(this.nodes.btnjump, () => this.pointing?.skip?.());
    for (const shade of this.nodes.blockBg.children) shade.on('touchend', this.wave, this);
  }

  get isWaiting(): boolean {
    return !this.pointing;
  }

  initGuide(pointing: Pointing): void {
    this.pointing = pointing;
    this.age = this.lostFor = 0;
    if (pointing.holdsAfter === undefined) this.letGo();
    for (const shade of this.nodes.blockBg.children)
      shade.opacity = SHADE[pointing.light ? 'light' : 'usual'];
    this.setStrPos(pointing);
    this.update(0);
  }

  /** Hides the overlay, which keeps its hold on the battle. */
  wait(): void {
    this.pointing = undefined;
    this.update(0);
  }

  override update(seconds: number): void {
    const { pointing, battle, nodes } = this;
    this.age += seconds;
    // The pause is set at every step, since windows that close and battles that start lift it.
    this.holds ||= this.age >= (pointing?.holdsAfter ?? Infinity);
    if (this.holds) battle.setPause(true);

    const target = typeof pointing?.target === 'function' ? pointing.target() : pointing?.target;
    const found = pointing !== undefined && target !== undefined && target.activeInHierarchy;
    this.lostFor = found || (!pointing && battle.layerNode.children.length > 0) ? 0 : this.lostFor + seconds;
    if (found) this.setPos(target.getWorldBox(), pointing);
    nodes.face.active = found && !battle.swapLayerOpen && !this.isCovered(target);
  }

  override onDisable(): void {
    this.letGo();
  }

  /** Answers a tap beside the target: the finger waves, to say "look here". */
  private wave(): void {
    const { finger, spot } = this.nodes;
    for (const node of [finger, spot]) node.stopAllActions();
    tween(finger).to(0.08, { angle: 24 }).to(0.16, { angle: -24 }).to(0.08, { angle: 0 }).repeat(2).start();
    tween(spot).set({ scale: 1.5 }).to(0.4, { scale: 1 }, 'backOut').start();
  }

  private letGo(): void {
    if (this.holds) this.battle.setPause(false);
    this.holds = false;
  }

  private isCovered(target: Node): boolean {
    // A popup that is still loading will cover the target in a moment.
    for (const popup of openWindows.popups.values()) if (!popup.isOpen) return true;
    const reached = touch.targetAt(centreOf(target.getWorldBox()));
    // A window can't be seen before its pictures have arrived, nor can the target in it.
    if (reached?.awaitsPictures) return true;
    const { layerNode, resultNode } = this.battle.nodes;
    const window = [...layerNode.children, ...resultNode.children].find((root) => isWithin(reached, root));
    return window !== undefined && !isWithin(target, window);
  }

  private setStrPos({ words, goal }: Pointing): void {
    const { btntalk, lb, lbGuider, how } = this.nodes;
    btntalk.active = words !== undefined;
    if (!words) return;
    lb.active = !words.isRich;
    lbGuider.active = words.isRich;
    (words.isRich ? lbGuider : lb).setString(words.strMs);
    how.setString(goal ? '按住武将，拖到另一个亮框里' : '点击高亮处继续');
    btntalk.stopAllActions();
    btntalk.x = VIEW.width / 2 + SLIDE.from;
    tween(btntalk).to(SLIDE.seconds, { x: VIEW.width / 2 }, 'backOut').start();
  }

  private setPos(box: Rect, { words, goal, skip }: Pointing): void {
    const { blockBg, spot, finger, btntalk } = this.nodes;
    shadesAround(holeFor(box)).forEach(({ width, height, ...corner }, index) => {
      blockBg.children[index].position = corner;
      blockBg.children[index].setSize(width, height);
    });
    ring(spot, box);
    Object.assign(finger, handAt(box));

    const goalBox = goal?.getWorldBox();
    this.nodes.goal.active = goalBox !== undefined;
    if (goalBox) {
      ring(this.nodes.goal, goalBox);
      const end = centreOf(goalBox);
      const share = Math.min(1, this.age % (DRAG.moves + DRAG.rests) / DRAG.moves);
      finger.setPosition(lerp(spot.x, end.x, share), lerp(spot.y, end.y, share));
    }
    btntalk.y = talkHeight(VIEW.height / 2 + (words?.y ?? 0), goalBox ? [box, goalBox] : [box]);
    this.nodes.skip.active = skip !== undefined && this.age >= SKIP_AFTER;
    this.nodes.skip.position = skipButtonAt(box, btntalk.y);
  }
}
