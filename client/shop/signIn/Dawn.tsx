/** The picture at the head of the sign-in: the rooster sleeps until the player has signed, and then the sun rises. */
import { type Node, type NodeProps, tween } from '#engine';
import { Bubble, emphasised } from '#kit';

export const SUNRISE_SECONDS = 0.9;

const moods = {
  asleep: { sunY: -70, night: 255, words: '主公不来点卯，\n本鸡*绝不打鸣*。' },
  awake: { sunY: 22, night: 0, words: '喔喔喔！天亮了，\n*明天*还等主公。' },
};

export function Dawn(props: NodeProps): Node {
  const sun = <sprite name="sun" frame="signIn/sun" x={-40} />;
  const rooster = <sprite name="rooster" anchor={[0.5, 0]} x={-192} y={-92} />;
  tween(sun).by(40, { angle: -360 }).repeatForever().start();
  tween(rooster).to(1, { scaleY: 1.04 }, 'sineInOut').to(1, { scaleY: 1 }, 'sineInOut').repeatForever()
    .start();
  return (
    <node width={608} height={220} {...props}>
      <node stretch={{ left: 4, right: 4, top: 4, bottom: 4 }} clips>
        <sprite frame="signIn/sky" />
        <sprite name="night" frame="signIn/night" />
        {sun}
        <sprite frame="signIn/roofs" />
        {rooster}
      </node>
      <sprite frame="signIn/frame" />
      <Bubble name="words" width={236} x={164} y={24} />
    </node>
  );
}

/** Shows the mood that fits: the first one at once, and every later one by gliding to it. */
export function setDawn(dawn: Node, { awake }: { awake: boolean }): void {
  const { sun, night, rooster, words } = dawn.nameMap();
  const mood = awake ? 'awake' : 'asleep';
  const seconds = words.getString() ? SUNRISE_SECONDS : 0;
  rooster.setSpriteFrame('signIn', `rooster_${mood}`);
  words.setString(emphasised(moods[mood].words));
  tween(sun).to(seconds, { y: moods[mood].sunY }, 'backOut').start();
  tween(night).to(seconds, { opacity: moods[mood].night }).start();
}
