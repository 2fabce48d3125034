import { Component, type Node, type NodeProps, tween } from '#engine';
import { Art, Note } from '#kit';

const ENTERS_AT = 590;
const LEAVES_AT = -320;
/** The speed of the news, in view units a second. */
const SPEED = 150;

/** Scrolls the war's news by, one after another, and hides while there are none. */
export class News extends Component {
  private readonly queue: string[] = [];

  add(notice: string): void {
    this.queue.push(notice);
    if (!this.node.active) this.playNext();
  }

  private playNext(): void {
    const notice = this.queue.shift();
    const { words } = this.node.nameMap();
    this.node.active = notice !== undefined;
    if (notice === undefined) return;
    words.setString(notice);
    words.x = ENTERS_AT;
    const x = LEAVES_AT - words.width;
    tween(words).to((ENTERS_AT - x) / SPEED, { x }).call(() => this.playNext()).start();
  }
}

export const Ticker = (props: NodeProps): Node => (
  <Art of="glass" width={660} height={44} active={false} use={new News()} {...props}>
    <node width={640} height={44} clips>
      <Note name="words" tone="cream" rich anchor={[0, 0.5]} />
    </node>
  </Art>
);
