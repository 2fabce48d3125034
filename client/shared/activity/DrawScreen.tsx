/** The main screen of an event whose toy gives one prize or ten. The event brings the scene, the toy and its clips. */
import type { Award } from '#core/Tool';
import { type Children, type Node, Puppet } from '#engine';
import { Button, Buttons, Centre, Check, heldOf, ScenePage, type ScenePageProps, Spring, Timer } from '#kit';
import { EventScreen, playToy } from './EventScreen.ts';

export type DrawTimes = 1 | 10;
export type Drawn = (reply: { award: Award }) => void;

interface DrawKey {
  name: string;
  words: string;
}

interface DrawPageProps extends ScenePageProps {
  /** The item type that pays for a draw. */
  coin: number;
  one: DrawKey;
  ten: DrawKey;
  /** The name of the countdown's node. */
  timer?: string;
  /** What stands between the toy and the buttons. */
  children?: Children;
}

/** The view of a `DrawScreen`. The tick that skips the animation is "btn_jump". */
export const DrawPage = ({ coin, one, ten, timer = 'timeLb', children, ...page }: DrawPageProps) => (
  <ScenePage purse={[coin]} gap="small" {...page}>
    <Centre>
      <Timer name={timer} />
    </Centre>
    <Spring />
    {children}
    <Centre>
      <Check name="btn_jump" mark="duigou" tone="cream">跳过动画</Check>
    </Centre>
    <Buttons>
      <Button name={one.name} size="large" colour="jade" price={[coin, 1]}>{one.words}</Button>
      <Button name={ten.name} size="large" price={[coin, 10]}>{ten.words}</Button>
    </Buttons>
  </ScenePage>
);

export abstract class DrawScreen extends EventScreen {
  private toy!: Node;
  private rest = '';

  /** Asks the server for one prize or ten. */
  protected abstract request(times: DrawTimes, drawn: Drawn): void;
  /** Says that the player has too few coins. */
  protected abstract refuse(): void;

  /**
   * Takes the screen's toy, which plays "appear", then `rest`, and "click" for a draw, in the skin "t1" for one prize
   * or "t2" for ten.
   */
  protected setToy(toy: Node, rest = 'loop'): void {
    this.toy = toy;
    this.rest = rest;
    playToy(toy, 'appear', rest);
    this.onButtonEvent('btn_back', () => this.isPlaying || this.hide());
  }

  protected draw(times: DrawTimes): void {
    if (this.isPlaying) return;
    if (heldOf(this.coin) < times) return this.refuse();
    this.request(times, ({ award }) =>
      this.reveal(award, (done) => {
        this.toy.require(Puppet).setSkin(times === 1 ? 't1' : 't2');
        playToy(this.toy, 'click', this.rest, done);
      }));
  }
}
