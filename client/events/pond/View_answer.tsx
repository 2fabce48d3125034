/*
 * Asks the question of a drift bottle against a clock. A tap or, when the time is up, a random
 * pick leads to `send`, which marks the question as answered and shows the result from the reply.
 * `tick` runs each second: before the answer it counts down, afterwards it brings back the way
 * out, or closes the window in the automatic mode. Closing then tells the pond to cast again.
 */
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { chance, definePrefab, host, tween } from '#engine';
import { Art, Board, Button, Dialog, Line, Note, Prose, Rays } from '#kit';
import { request } from '#net/request';

const THINKING_SECONDS = 6;
/** Seconds past the deadline at which a tap comes too late, and at which the bottle is gone. */
const TOO_LATE = 3;
const GONE = 4;
const banners = { right: 't18', wrong: 't19' };
const sides = ['A', 'B'] as const;
type Side = (typeof sides)[number];

const deviceSecond = () => Math.floor(host.now() / 1000);

function Bottle() {
  const bottle = <sprite frame="pond/bottle" angle={-6} />;
  tween(bottle).to(0.9, { angle: 6, y: 6 }, 'sineInOut').to(0.9, { angle: -6, y: 0 }, 'sineInOut')
    .repeatForever().start();
  return (
    <node height={170}>
      <Rays size={260} />
      {bottle}
    </node>
  );
}

/**
 * Both marks lie hidden over the button's right end. Their names end in the side's letter, by
 * which `send` shows the one that fits.
 */
const Choice = (side: Side) => (
  <node height={90}>
    <Button name={`btn_problem${side}`} colour="blue" width={440} />
    <Art name={`duigou${side}`} of="tick" size={64} x={200} active={false} />
    <Art name={`chacha${side}`} of="round_red" size={60} x={200} active={false}>
      <Art of="sign_cross" scale={0.8} />
    </Art>
  </node>
);

const prefab = definePrefab(
  'prefab/ui/fishpond/Viewanswer',
  ['answer', 'time', 'btn_back', 'btn_problemA', 'btn_problemB', 'duigouA', 'duigouB', 'chachaA', 'chachaB'],
  () => (
    <Dialog title="漂流瓶">
      <Bottle />
      <Note align="center">恭喜钓到一个漂流瓶</Note>
      <Board kind="deep" height={130}>
        <Prose name="answer" size="label" tone="ink" align="center" grow={1} />
      </Board>
      {sides.map(Choice)}
      <Line name="time" tone="strong" align="center" />
    </Dialog>
  ),
);

/** The question in a drift bottle. It answers itself when the time is up, by the device's clock. */
export class View_answer extends UIController<{ bottleId: number; isAuto: boolean }> {
  readonly prefab = prefab;
  private deadline = 0;
  private secondsLeft = THINKING_SECONDS;
  private isAnswered = false;

  protected override onCreated(): void {
    const { nodes } = this;
    const { topic, answer, mistake } = G.gc.currentBottle[this.data.bottleId];
    this.deadline = deviceSecond() + THINKING_SECONDS;
    // Hidden until the first tick after an answer, so this button can't be used to skip the
    // question.
    nodes.btn_back.active = false;
    nodes.answer.setString(topic);
    // Shuffled on the device, so the side says nothing about which words are right.
    chance.shuffle([answer, mistake]).forEach((words, index) => {
      const side = sides[index];
      const button = nodes[`btn_problem${side}`];
      button.setString(words);
      this.onButtonEvent(button, () => this.choose(side));
    });
    this.drawTime();
    this.schedule(this.tick, 1);
  }

  protected override onDispose(): void {
    // Runs however the window closes, including when the bottle drifts away. The pond doesn't cast
    // after a bottle by itself, so the automatic mode would stall without this event.
    if (this.data.isAuto) G.event.emit('autoFishNext');
  }

  private drawTime(): void {
    this.nodes.time.setString(`${Math.max(0, this.secondsLeft)}秒后随机作答`);
  }

  private tick(): void {
    // The flag is set on sending, so the window may close here before the reply has come.
    if (this.isAnswered) {
      this.nodes.btn_back.active = true;
      if (this.data.isAuto) this.hide();
      return;
    }
    // Taken from the clock and not counted down, so late or missed ticks don't lengthen the time.
    this.secondsLeft = this.deadline - deviceSecond();
    this.drawTime();
    // Must be tested before the next branch, whose condition holds here too. Opened at second 100,
    // the deadline is 106 and the random answer normally goes out then; the bottle is lost only if
    // no tick came until 110.
    if (this.secondsLeft <= -GONE) {
      vv.configMgr.addTips('漂流瓶已飘走');
      this.hide();
    } else if (this.secondsLeft <= 0) this.send(chance.pick(sides));
  }

  private choose(side: Side): void {
    if (this.isAnswered) return;
    if (this.deadline - deviceSecond() <= -TOO_LATE) vv.configMgr.addTips('漂流瓶已飘走');
    else this.send(side);
  }

  private send(side: Side): void {
    // Set before the request, so neither another tap nor the next tick sends a second answer while
    // the reply is on its way.
    this.isAnswered = true;
    request(
      'AnswerBottle',
      { answer: this.nodes[`btn_problem${side}`].getString() },
      ({ success, award }) => {
        // The automatic mode gets tips instead of a popup, so the run isn't held up; a closed
        // window gets them as well.
        if (this.data.isAuto || !this.isOpen) Tool.showAwardTips(award);
        else Tool.showAward(award, undefined, success ? banners.right : banners.wrong);
        if (!this.isOpen) return;
        this.nodes.time.setString(success ? '回答正确！' : '回答错误！');
        this.nodes[success ? `duigou${side}` as const : `chacha${side}` as const].active = true;
      },
    );
  }
}
