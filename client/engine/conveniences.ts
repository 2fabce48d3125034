/** Short ways from a node to its components. They are installed on all nodes; `#engine` imports this file. */
import { type CueListener, type EntryListener, Puppet, type TrackEntry } from './puppet/Puppet.ts';
import { Label } from './text/Label.ts';
import { Node } from './tree/Node.ts';
import { type Picture, Sprite } from './views/Sprite.ts';
import { Clickable } from './widgets/Clickable.ts';
import { EditBox } from './widgets/EditBox.ts';
import { ScrollView } from './widgets/ScrollView.ts';
import { Gauge } from './widgets/Slider.ts';

interface Conveniences {
  /** Sets the text of the node's label or edit box; if it has none, that of its child "label". */
  setString(text: string | number): void;
  getString(): string;
  /** Shows a picture, or a frame of an atlas. */
  setSpriteFrame(picture: Picture | undefined, frameName?: string | number): void;
  setInteractable(interactable: boolean): void;
  setGray(gray: boolean): void;
  /** Shows a share from 0 to 1 in the node's gauge or filled sprite. */
  setProgress(share: number): void;
  setPercent(share: number): void;
  setAnimation(track: number, name: string, loop?: boolean): TrackEntry | undefined;
  setSkin(name: string): void;
  setCompleteListener(listener: EntryListener | undefined): void;
  setStartListener(listener: EntryListener | undefined): void;
  setTrackEventListener(entry: TrackEntry | undefined, listener: CueListener): void;
  clearTracks(): void;
  scrollToTop(seconds?: number): void;
}

declare module './tree/Node.ts' {
  interface Node extends Conveniences {}
}

function textOf(node: Node): { text: string } {
  const inner = node.view instanceof Label ? undefined : node.getChildByName('label');
  return node.getComponent(EditBox) ?? (inner ? textOf(inner) : node.require(Label));
}

const conveniences: Conveniences & ThisType<Node> = {
  setString(text) {
    textOf(this).text = String(text);
  },
  getString() {
    return textOf(this).text;
  },
  setSpriteFrame(picture, frameName) {
    this.require(Sprite).show(
      typeof picture === 'string' && frameName !== undefined ? `${picture}/${frameName}` : picture,
    );
  },
  setInteractable(interactable) {
    this.require(Clickable).interactable = interactable;
  },
  setGray(gray) {
    this.gray = gray;
  },
  setProgress(share) {
    (this.getComponent(Gauge) ?? this.require(Sprite)).progress = share;
  },
  setPercent(share) {
    this.setProgress(share);
  },
  setAnimation(track, name, loop) {
    return this.require(Puppet).setAnimation(track, name, loop);
  },
  setSkin(name) {
    this.require(Puppet).setSkin(name);
  },
  setCompleteListener(listener) {
    this.require(Puppet).onComplete = listener;
  },
  setStartListener(listener) {
    this.require(Puppet).onStart = listener;
  },
  setTrackEventListener(entry, listener) {
    if (entry) entry.onEvent = listener;
  },
  clearTracks() {
    this.require(Puppet).clearTracks();
  },
  scrollToTop(seconds) {
    this.require(ScrollView).scrollTo(0, seconds);
  },
};

Object.assign(Node.prototype, conveniences);
