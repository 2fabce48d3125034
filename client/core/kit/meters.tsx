/** What fills, counts and ranks. */
import { Gauge, type Node, type NodeProps, tween } from '#engine';
import { secondsADay } from '#rules/time';
import { countDown } from '../util/countdown.ts';
import { Art, backing, Centre, Icon, setChildren } from './boxes.tsx';
import { Line, Note, type Words } from './texts.tsx';
import { gaps, rim, type Variant } from './theme.ts';

type Leaf = Omit<NodeProps, 'children'>;

export interface BarProps extends Leaf {
  colour?: Variant<'bar'>;
  progress?: number;
  children?: Words;
}

/** The outline of the words on a bar. It is thinner than the strokes of the digits, or they drown in it. */
const captionEdge = { colour: rim, width: 2.3 };

/** A gauge: `setProgress` fills it, `setString` writes on it. */
export function Bar({ colour = 'jade', progress = 0, children, ...props }: BarProps): Node {
  const filling = <Art of={`bar_${colour}`} fill="left" stretch={{ left: 3, right: 3, top: 3, bottom: 3 }} />;
  const gauge = new Gauge((share) => filling.setProgress(share));
  gauge.progress = progress;
  return (
    <Art of="bar" width={280} height={32} use={gauge} {...props}>
      {filling}
      <Note
        name="label"
        tone="cream"
        outline={captionEdge}
        align="center"
        y={1}
        stretch={{ left: 8, right: 8 }}
      >
        {children}
      </Note>
    </Art>
  );
}

/** Shows "3/10" and fills the bar to match. */
export function setCount(bar: Node, done: number, of: number): void {
  bar.setProgress(done / of);
  bar.setString(`${done}/${of}`);
}

/** `lit` stars out of `of`, each as large as the row is high. */
export function Stars(
  { lit = 0, of = lit, height = 30, ...props }: Leaf & { lit?: number; of?: number },
): Node {
  const stars = <row height={height} gap={-height / 10} justify="center" {...props} />;
  setStars(stars, lit, of);
  return stars;
}

export function setStars(stars: Node, lit: number, of = lit): void {
  const star = (_: unknown, i: number) => <Art of={i < lit ? 'star' : 'starMissing'} size={stars.height} />;
  setChildren(stars, Array.from({ length: of }, star));
}

/** The time that is left. `runTimer` keeps it counting; `setString` writes anything else, which is markup. */
export const Timer = ({ children, ...props }: Leaf & { children?: Words }) => (
  <Centre gap="hair" height={40} padding={[0, gaps.medium, 0, gaps.hair]} use={backing('pill')} {...props}>
    <Icon of="hourglass" size={36} />
    <Note name="label" tone="cream" rich>{children}</Note>
  </Centre>
);

/** Counts down to `end`, in seconds of the game's clock: "2天06时" while days are left, then "5:59:07". */
export function runTimer(timer: Node, end: number, ended?: () => void): void {
  countDown(timer.getChildByName('label') ?? timer, {
    until: end,
    format: (left) => left >= secondsADay ? 'd天h时' : 'h:mm:s',
    ended,
  });
}

/** An hourglass that turns over and over, while something is on its way. */
export function Hourglass(props: Leaf): Node {
  const glass = <Icon of="hourglass" size={96} />;
  tween(glass).delay(0.5).by(0.5, { angle: -180 }, 'backOut').repeatForever().start();
  return <node width={96} height={120} {...props}>{glass}</node>;
}

/** A place in a ranking: the first three have a medal. */
export function Medal({ place = 1, ...props }: Leaf & { place?: number }): Node {
  const medal = <node width={64} height={74} {...props} />;
  setPlace(medal, place);
  return medal;
}

export function setPlace(medal: Node, place: number): void {
  const metal = (['medal_1', 'medal_2', 'medal_3'] as const).find((_, index) => index + 1 === place);
  const number = (
    <Line size="headline" tone={metal ? 'cream' : 'soft'} y={metal ? 9 : 0} maxWidth={64}>{place}</Line>
  );
  setChildren(medal, metal ? [<Art of={metal} />, number] : [number]);
}
