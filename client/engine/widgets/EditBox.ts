/*
 * Shows the text in a label on a child node and lends it to the host for typing. A touch leads to
 * `focus`, which hides that child and passes on the value and the box in world coordinates. Each
 * change comes back through the `text` setter, so label, placeholder and length limit stay in
 * step, and the end of editing shows the child again.
 */
import { host, type TextEditing } from '../host.ts';
import { Label, type TextStyle } from '../text/Label.ts';
import { Component } from '../tree/Component.ts';
import { Node } from '../tree/Node.ts';
import { Stretch } from './Stretch.ts';

declare module '../tree/Node.ts' {
  interface NodeEvents {
    /** The player is about to type in an edit box. */
    editstart: void;
    /** The player changed the text of an edit box. */
    textchange: string;
    /** The player left an edit box. */
    editend: string;
  }
}

export interface EditBoxOptions extends Partial<Pick<TextStyle, 'size' | 'colour' | 'align'>> {
  kind?: TextEditing['kind'];
  maxLength?: number;
  placeholder?: string;
  /** Room between the node's box and the text. */
  padding?: number;
}

/** Text that the player types, within its node's box. The host does the typing. */
export class EditBox extends Component {
  private readonly options: Required<EditBoxOptions>;
  private readonly line = new Node();
  private readonly label: Label;
  private value = '';
  /**
   * Set from `focus` until `onEnd`; while it is there, a further `focus` does nothing.
   */
  private stopEditing: (() => void) | undefined = undefined;

  constructor(options: EditBoxOptions = {}) {
    super();
    const usual = { kind: 'line', maxLength: 100, placeholder: '', padding: 16 } as const;
    const { size, colour, align } = this.options = {
      ...usual,
      size: 26,
      colour: '#43201a',
      align: 'left',
      ...options,
    };
    this.label = this.line.addComponent(new Label('', { size, colour, align, mayCut: true }));
  }

  override onAttach(): void {
    const { kind, padding, size } = this.options;
    const sides = { left: padding, right: padding };
    // Waits for the node, whose height it needs. A height of 200 with padding 16 and size 26 gives
    // 168 / 26 / 1.3, about 4.97, so 4 lines.
    if (kind === 'lines')
      this.label.restyle({ lines: Math.max(1, Math.floor((this.node.height - 2 * padding) / size / 1.3)) });
    this.line.addComponent(new Stretch(kind === 'lines' ? { ...sides, top: padding } : sides));
    this.node.addChild(this.line);
    this.node.on('touchend', this.focus, this);
    // Runs the setter for its effects: an empty box gets its placeholder, dimmed to opacity 150.
    this.text = this.value;
  }

  get text(): string {
    return this.value;
  }

  set text(text: string) {
    // Spreading cuts between code points, so a surrogate pair counts as one and is never split.
    this.value = [...text].slice(0, this.options.maxLength).join('');
    this.label.text = this.value || this.options.placeholder;
    this.line.opacity = this.value ? 255 : 150;
  }

  /** The text that the box shows while it is empty. */
  set placeholder(placeholder: string) {
    this.options.placeholder = placeholder;
    this.text = this.value;
  }

  focus(): void {
    if (this.stopEditing) return;
    this.node.emit('editstart');
    const { kind, maxLength, padding, size, colour, align } = this.options;
    const box = this.node.getWorldBox();
    // A single line gives the host the box's full height; several lines keep the padding above and
    // below.
    const above = kind === 'lines' ? padding : 0;
    this.line.active = false;
    this.stopEditing = host.editText({
      value: this.value,
      box: {
        x: box.x + padding,
        y: box.y + above,
        width: box.width - 2 * padding,
        height: box.height - 2 * above,
      },
      ...{ kind, maxLength, size, colour, align },
      onChange: (text) => {
        this.text = text;
        // Sends the stored value, which may be shorter than what the host reported.
        this.node.emit('textchange', this.value);
      },
      onEnd: () => {
        // Cleared before the event, so that a listener to "editend" can call `focus` again.
        this.stopEditing = undefined;
        this.line.active = true;
        this.node.emit('editend', this.value);
      },
    });
  }

  override onDisable(): void {
    this.stopEditing?.();
  }
}
