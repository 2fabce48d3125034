import { clamp, lerp } from '../geometry.ts';
import { easings } from '../time/easing.ts';
import { STEP } from '../time/timers.ts';
import { touch } from '../touch.ts';
import { Component } from '../tree/Component.ts';
import type { Node, Touch } from '../tree/Node.ts';
import { queues } from '../tree/queues.ts';

declare module '../tree/Node.ts' {
  interface NodeEvents {
    /** A scroll view moved to this offset. */
    scrolling: number;
    /** A page view turned to this page. */
    pageturn: number;
  }
}

export type Axis = 'vertical' | 'horizontal';

/** A finger that moves less than this is still tapping. */
const DRAG_THRESHOLD = 14;
/** Shares that remain after a step: of a fling's speed, and of the way back from beyond an end. */
const GLIDE = 0.955;
const SPRING = 0.8;
/** Beyond an end, the content follows the finger by this share. */
const RESISTANCE = 0.4;

/** Shows a part of `content`, which becomes its node's child; with inertia and elastic ends. */
export class ScrollView extends Component {
  /** How fast the content moves, in view units a step. */
  protected speed = 0;
  private position = 0;
  private dragging = false;
  /** The finger's way within this step. */
  private dragged = 0;
  private journey: { from: number; to: number; seconds: number; elapsed: number; eased: boolean } | undefined;

  constructor(readonly content: Node, readonly axis: Axis = 'vertical') {
    super();
  }

  override onAttach(): void {
    const { node } = this;
    node.clips = true;
    node.layout = this;
    node.addChild(this.content);
    node.on('touchstart', () => {}, this);
    node.on('dragstart', this.catchHold, this);
    node.on('dragmove', this.drag, this);
    node.on('dragend', this.letGo, this);
    node.on('wheel', this.turnWheel, this);
  }

  /** How far the content has moved from its start: its top, or its left end. */
  get offset(): number {
    return this.position;
  }

  set offset(offset: number) {
    if (offset === this.position) return;
    this.position = offset;
    this.arrange();
    this.node.emit('scrolling', offset);
  }

  get viewLength(): number {
    return this.axis === 'vertical' ? this.node.height : this.node.width;
  }

  get maxOffset(): number {
    return Math.max(
      0,
      (this.axis === 'vertical' ? this.content.height : this.content.width) - this.viewLength,
    );
  }

  scrollTo(offset: number, seconds = 0, eased = true): void {
    queues.settle();
    this.stop();
    const to = clamp(offset, 0, this.maxOffset);
    if (seconds > 0) this.journey = { from: this.position, to, seconds, elapsed: 0, eased };
    else this.offset = to;
  }

  stop(): void {
    this.speed = 0;
    this.journey = undefined;
  }

  /** Places the content; across the axis it lies in the middle. */
  arrange(): void {
    const { node, content, position } = this;
    const vertical = this.axis === 'vertical';
    const fromLeft = vertical ? (node.width - content.width) / 2 : -position;
    const fromTop = vertical ? -position : (node.height - content.height) / 2;
    content.x = node.left + fromLeft - content.left;
    content.y = node.bottom + node.height - fromTop - (content.bottom + content.height);
  }

  override update(): void {
    const { journey, position } = this;
    if (this.dragging) {
      this.speed = lerp(this.speed, this.dragged, 0.5);
      this.dragged = 0;
    } else if (journey) {
      const share = Math.min(1, (journey.elapsed += STEP) / journey.seconds);
      if (share === 1) this.journey = undefined;
      this.offset = lerp(journey.from, journey.to, journey.eased ? easings.cubicOut(share) : share);
    } else {
      const within = clamp(position, 0, this.maxOffset);
      const beyond = position - within;
      this.speed = Math.abs(this.speed) < 0.2 ? 0 : this.speed * (beyond ? 0.55 : GLIDE);
      this.offset = within + (Math.abs(beyond) < 0.5 ? 0 : beyond * SPRING) + this.speed;
    }
  }

  protected released(): void {}

  protected turnWheel(amount: number): void {
    this.scrollTo((this.journey?.to ?? this.position) + amount, 0.15);
  }

  private catchHold(): void {
    // A finger that stops a flying list doesn't mean the row that happens to be under it.
    if (Math.abs(this.speed) > 4) this.takeTouch();
  }

  private drag({ x, y, start, delta }: Touch): void {
    const vertical = this.axis === 'vertical';
    if (
      !this.dragging && this.maxOffset > 0 && Math.abs(vertical ? y - start.y : x - start.x) > DRAG_THRESHOLD
    ) {
      this.takeTouch();
    }
    if (!this.dragging) return;
    const beyond = this.position < 0 || this.position > this.maxOffset;
    const way = (vertical ? delta.y : -delta.x) * (beyond ? RESISTANCE : 1);
    this.dragged += way;
    this.offset += way;
  }

  private takeTouch(): void {
    this.stop();
    this.dragging = true;
    this.dragged = 0;
    touch.claim(this.node);
  }

  private letGo(): void {
    if (!this.dragging) return;
    this.dragging = false;
    this.released();
  }
}

/** A scroll view that comes to rest on whole pages, each as long as the view. */
export class PageView extends ScrollView {
  page = 0;

  constructor(content: Node, axis: Axis = 'horizontal') {
    super(content, axis);
  }

  get pageCount(): number {
    return Math.round(this.maxOffset / this.viewLength) + 1;
  }

  scrollToPage(page: number, seconds = 0.3): void {
    queues.settle();
    const before = this.page;
    this.page = clamp(page, 0, this.pageCount - 1);
    this.scrollTo(this.page * this.viewLength, seconds);
    if (this.page !== before) this.node.emit('pageturn', this.page);
  }

  protected override released(): void {
    // The page to which the fling would carry the view, though it turns only one at a time.
    const aimedAt = Math.round((this.offset + this.speed * 20) / this.viewLength);
    this.scrollToPage(clamp(aimedAt, this.page - 1, this.page + 1));
  }

  protected override turnWheel(amount: number): void {
    if (this.offset === this.page * this.viewLength) this.scrollToPage(this.page + Math.sign(amount));
  }
}
