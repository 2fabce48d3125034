import { G } from '#core/G';
import { type ButtonBubble, isEntryShown, type MainEntry } from '#core/mainEntries';
import { type ButtonPlace, mainButtons } from '#core/navigation/mainButtons';
import { doesWait, isRed } from '#core/redDots';
import { Tool } from '#core/Tool';
import { countDown } from '#core/util/countdown';
import { X } from '#core/X';
import { Component, type Node, type NodesOf, Prefab, Puppet, tween } from '#engine';
import {
  Art,
  backing,
  Centre,
  Icon,
  type IconName,
  Line,
  Note,
  picture,
  RedDot,
  rim,
  setColour,
  setQuiet,
  tones,
} from '#kit';
import { unlocks } from '#rules/unlocks';

/** Wide enough for four characters. */
export const SIDE_BUTTON = { width: 100, height: 98 };

const names = [
  'plate',
  'icon',
  'still',
  'moving',
  'words',
  'label',
  'time',
  'red',
  'frame_unlock',
  'label_unlock',
] as const;

/** Says when a locked button opens. It takes the place of the button's own word, so that the picture stays free. */
const LockFrame = () => (
  <node name="frame_unlock" active={false}>
    <label name="label_unlock" size={19} outline={{ colour: rim, width: 2 }} lineHeight={1.1} y={-25} />
  </node>
);

/** The feature's icon, or in its place what its `picture` says. */
const Emblem = ({ icon, size, y }: { icon: IconName; size: number; y: number }) => (
  <node name="icon" y={y}>
    <Icon name="still" of={icon} size={size} />
    <puppet name="moving" active={false} />
  </node>
);

const shelfButton = ({ name, icon, label }: MainEntry) => (
  <node width={104} height={102} button={0.9}>
    <Art name="plate" of={name === 'btn_zm' ? 'console_amber' : 'console_jade'} stretch />
    <Emblem icon={icon} size={64} y={19} />
    <node name="words">
      <Line name="label" tone="cream" align="center" y={-27} width={92}>{label}</Line>
      <Note name="time" active={false} />
    </node>
    <LockFrame />
    <RedDot name="red" stretch={{ right: -6, top: -10 }} />
  </node>
);

const sideButton = ({ icon, label, note }: MainEntry) => (
  <node {...SIDE_BUTTON} button={0.9}>
    <node {...SIDE_BUTTON} stretch={{ top: 0 }}>
      <Art name="plate" of="sidePlate" y={8} />
      <Emblem icon={icon} size={56} y={10} />
      <node name="words">
        <Line name="label" size="body" tone="cream" align="center" y={-31} width={SIDE_BUTTON.width}>
          {label}
        </Line>
        <Note
          name="time"
          tone="gold"
          align="center"
          anchor={[0.5, 1]}
          y={-45}
          maxWidth={122}
          lineHeight={1}
          lines={note ? 2 : 1}
          active={false}
        />
      </node>
      <LockFrame />
    </node>
    <RedDot name="red" stretch={{ right: 6, top: -2 }} />
  </node>
);

/** How far the outline of the note below a button reaches beyond the text's own width. */
const OUTLINE = 3;
/** The direction from a column to the middle of the view. */
const inwardsOf: Partial<Record<ButtonPlace, number>> = { left: 1, right: -1 };

interface ButtonListener {
  tapped(): void;
  /** Called when the button's countdown has run out. */
  changed: () => void;
}

/** A feature's button, with its red dot, lock, countdown and bubbles. */
export class EntryButton extends Component {
  private readonly nodes: NodesOf<Prefab<typeof names[number]>>;
  private readonly plainHeight: number;
  private readonly bubbles: { bubble: ButtonBubble; node: Node }[] = [];
  private countsTo = 0;
  /** The puppet and clip that the button shows, so that drawing it anew doesn't restart them. */
  private playing = '';

  constructor(readonly entry: MainEntry, private readonly listener: ButtonListener) {
    super();
    const { place } = mainButtons[entry.name];
    const prefab = new Prefab(
      names,
      () => place === 'shelf' ? shelfButton(entry) : sideButton(entry),
    );
    const node = prefab.instantiate();
    node.name = entry.name;
    node.addComponent(this);
    this.nodes = prefab.bind(node);
    this.plainHeight = node.height;
    Tool.setClickEvent(node, () => {
      listener.tapped();
      this.open();
    });
  }

  get isRed(): boolean {
    return this.node.active && this.nodes.red.active;
  }

  get isCalling(): boolean {
    return this.isRed && doesWait(this.entry);
  }

  /** Shows or hides the words and bubbles. Without them, only the picture is left. */
  showWords(shown: boolean): void {
    this.nodes.words.active = shown;
  }

  draw(mayBeRed: boolean): void {
    const { entry, nodes } = this;
    this.node.active = isEntryShown(entry);
    if (!this.node.active) return;
    const { lockedUntil } = mainButtons[entry.name];
    const locked = lockedUntil !== undefined && !X.isUnlockModel(lockedUntil);
    nodes.frame_unlock.active = nodes.icon.gray = nodes.plate.gray = locked;
    nodes.label.active = !locked;
    if (locked) nodes.label_unlock.setString(`通关\n${unlocks[lockedUntil].gkNum}关解锁`);
    nodes.red.active = mayBeRed && !locked && isRed(entry);
    setQuiet(nodes.red, !this.isCalling);
    this.drawPicture();
    this.drawNote();
  }

  setBubbleTip(): void {
    this.stopBubbles();
    const side = mainButtons[this.entry.name].place === 'left' ? 1 : -1;
    const { label } = this.nodes;
    for (const bubble of this.entry.bubbles?.() ?? []) {
      const { remember } = bubble;
      if (remember && X.getLocalStorage(remember.key) === remember.value) continue;
      this.bubbles.push({ bubble, node: this.nodes.words.addChild(poppingBubble(bubble, side, label)) });
    }
  }

  private open(): void {
    const { lockedUntil } = mainButtons[this.entry.name];
    if (lockedUntil && !X.isUnlockModel(lockedUntil, true)) return;
    for (const { bubble: { remember } } of this.bubbles) {
      if (remember) X.setLocalStorage(remember.key, remember.value);
    }
    this.stopBubbles();
    this.entry.open();
  }

  private stopBubbles(): void {
    for (const { node } of this.bubbles.splice(0)) node.destroy();
    this.nodes.label.opacity = 255;
  }

  private drawPicture(): void {
    const shown = this.entry.picture?.();
    const { still, moving } = this.nodes;
    moving.active = typeof shown === 'object';
    still.active = !moving.active;
    if (typeof shown !== 'object') return still.setSpriteFrame(shown ?? picture(`icon_${this.entry.icon}`));
    const { puppet, clip } = shown;
    if (this.playing === `${puppet} ${clip}`) return;
    this.playing = `${puppet} ${clip}`;
    moving.require(Puppet).load(puppet, (loaded) => loaded.setAnimation(0, clip, true));
  }

  private drawNote(): void {
    const { entry } = this;
    const { time } = this.nodes;
    const note = entry.note?.();
    const end = entry.event?.().endTime ?? entry.readyAt?.() ?? 0;
    time.active = note !== undefined || end > G.time;
    if (note) {
      time.setString(note.text);
      setColour(time, note.good ? '#00ff00' : tones.cream);
    } else if (time.active && end !== this.countsTo) {
      this.countsTo = end;
      countDown(time, { until: end, ended: this.listener.changed });
    }
    // A note that is wider than the button leans away from the edge of the view, just so far that it isn't cut.
    const { place } = mainButtons[entry.name];
    time.x = (inwardsOf[place] ?? 0) * Math.max(0, time.width + 2 * OUTLINE - SIDE_BUTTON.width) / 2;
    this.node.height = this.plainHeight + (time.active ? time.height : 0);
  }
}

/**
 * A bubble that pops up now and then, in place of the button's own word, since a general stands beside the column.
 */
function poppingBubble({ text, every, first = 0 }: ButtonBubble, side: number, word: Node): Node {
  const node = (
    <Centre
      name="bubble"
      x={side * (4 - SIDE_BUTTON.width / 2)}
      y={-36}
      anchor={[side > 0 ? 0 : 1, 0.5]}
      padding={[5, 9]}
      opacity={0}
      use={backing('board_chosen')}
    >
      <Line size="note" tone="strong">{text}</Line>
    </Centre>
  );
  const bob = tween().by(0.5, { y: 10 }, 'sineOut').by(0.5, { y: -10 }, 'sineOut').repeat(3);
  const swap = (share: number) => {
    node.opacity = 255 * share;
    word.opacity = 255 - node.opacity;
  };
  const fade = tween().during(0.2, swap).delay(2.6).during(0.2, (share) => swap(1 - share));
  tween(node).delay(first).append(tween().parallel(bob, fade).delay(every - 3).repeatForever()).start();
  return node;
}
