/** Two sides slide in, and two blades meet between them. */
import { vv } from '#core/vv';
import { type Node, type NodeProps, tween } from '#engine';
import { Board, Line, Veil } from '#kit';

const OUTSIDE = 570;
/** How long both sides are shown: longer than the blades' clip, so that the plates can be read. */
const SHOWN_SECONDS = 1.8;

/** The two sides before a fight: `own` and `foe`, each about 330 wide. The line `pipei` shows until they come. */
export const Versus = ({ own, foe, ...props }: NodeProps & { own: Node; foe: Node }) => (
  <Veil shade={0.6} blocks={false} {...props}>
    <node name="bule" x={-OUTSIDE} y={200}>{own}</node>
    <node name="red" x={OUTSIDE} y={115}>{foe}</node>
    <Board name="pipei" kind="glass" y={160} padding={[24, 48]}>
      <Line name="label" size="title" tone="gold">寻找对手…</Line>
    </Board>
    <puppet name="vs" path="skeleton_data/vs" y={-230} scale={1.2} active={false} />
  </Veil>
);

/** Plays a `Versus`. The sides come after `delay` seconds, and `done` hides it at the end. */
export function playVersus(versus: Node, delay: number, done: () => void): void {
  const { bule, red, pipei, vs } = versus.nameMap();
  versus.active = true;
  tween(pipei).to(0.4, { scale: 1.08 }, 'sineInOut').to(0.4, { scale: 1 }, 'sineInOut').repeatForever()
    .start();
  tween(versus).delay(delay).call(() => {
    pipei.active = false;
    vs.active = true;
    vs.setAnimation(0, 'animation');
    vv.gameMgr.playEffect('sound/versus');
    tween(bule).to(0.3, { x: -175 }, 'elasticOut').start();
    tween(red).to(0.3, { x: 175 }, 'elasticOut').start();
  }).delay(SHOWN_SECONDS).call(done).start();
}
