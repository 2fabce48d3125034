import type { Run } from '../time/actions.ts';
import { tween } from '../time/tween.ts';
import { Component } from '../tree/Component.ts';

declare module '../tree/Node.ts' {
  interface NodeEvents {
    /** A button went down (true) or came up. */
    pressed: boolean;
    /** A button was enabled (true) or disabled. */
    interactable: boolean;
    /** The player changed a check box. */
    toggle: boolean;
  }
}

/** Keeps touches on its box from all that lies below. */
export class InputBlocker extends Component {
  override onEnable(): void {
    this.node.on('touchstart', this.swallow, this);
  }

  override onDisable(): void {
    this.node.offOwner(this);
  }

  private swallow(): void {}
}

/** Makes its node emit "click". While it is not interactable it still swallows touches. */
export class Clickable extends Component {
  private usable = true;
  private down = false;
  private restScale: [x: number, y: number] = [1, 1];
  private zooming: Run | undefined = undefined;

  /** `zoom` is the button's scale while it is pressed. */
  constructor(public zoom = 0.94) {
    super();
  }

  get interactable(): boolean {
    return this.usable;
  }

  set interactable(usable: boolean) {
    if (usable === this.usable) return;
    this.usable = usable;
    this.node.emit('interactable', usable);
  }

  override onEnable(): void {
    this.node.on('touchstart', () => this.press(this.usable), this);
    this.node.on('touchcancel', () => this.press(false), this);
    this.node.on('touchend', this.release, this);
  }

  override onDisable(): void {
    this.press(false);
    this.node.offOwner(this);
  }

  protected clicked(): void {
    this.node.emit('click', this.node);
  }

  private release(): void {
    const wasDown = this.down;
    this.press(false);
    if (wasDown && this.usable) this.clicked();
  }

  private press(down: boolean): void {
    if (down === this.down) return;
    const { node } = this;
    this.down = down;
    node.emit('pressed', down);
    if (this.zoom === 1) return;
    if (down && (this.zooming?.ended ?? true)) {
      // A node that is being animated, such as one that breathes, has no scale at rest to return to.
      if (node.runs.length) return void (this.zooming = undefined);
      this.restScale = [node.scaleX, node.scaleY];
    } else if (!this.zooming) return;
    this.zooming?.stop();
    const zoom = down ? this.zoom : 1;
    const [x, y] = this.restScale;
    this.zooming = tween(node).to(down ? 0.05 : 0.14, { scaleX: x * zoom, scaleY: y * zoom }, 'quadOut')
      .start();
  }
}

/** A button that is on or off. `show` draws the state, now and at every change. */
export class CheckBox extends Clickable {
  constructor(private on = false, private readonly show?: (checked: boolean) => void) {
    super();
    show?.(on);
  }

  get checked(): boolean {
    return this.on;
  }

  set checked(checked: boolean) {
    this.on = checked;
    this.show?.(checked);
  }

  protected override clicked(): void {
    this.checked = !this.on;
    this.node.emit('toggle', this.on);
    super.clicked();
  }
}
