/** What rises over a lord: numbers, and the words of his states. */
import { g_skinAtlas } from '#core/resPath';
import { type Node, tween } from '#engine';
import { Line } from '#kit';

const numberLooks = {
  plain: { colour: '#fff6df', scale: 1.3, sign: '-' },
  skill: { colour: '#ffd84a', scale: 1.6, sign: '-' },
  critical: { colour: '#ff6a4a', scale: 1.5, sign: '暴击' },
  heal: { colour: '#9bf078', scale: 1.2, sign: '+' },
};
export type NumberLook = keyof typeof numberLooks;

/** Of several numbers or words that one blow raises, each waits `gap` seconds for the one before to make room. */
function rise(
  holder: Node,
  node: Node,
  { from, to, seconds, gap }: { from: number; to: number; seconds: number; gap: number },
): void {
  const { scale } = node;
  const delay = gap * holder.children.filter(({ y }) => y < (from + to) / 2).length;
  node.y = from;
  node.scale = 0;
  tween(holder.addChild(node))
    .delay(delay)
    .parallel(tween().to(0.2, { scale }, 'backOut'), tween().to(seconds, { y: to }, 'sineOut'))
    .to(0.2, { opacity: 0 })
    .destroyNode()
    .start();
}

export function floatNumber(holder: Node, value: number, look: NumberLook): void {
  const { colour, scale, sign } = numberLooks[look];
  const number = (
    <Line size="title" tone="cream" align="center" colour={colour} scale={scale}>{sign + value}</Line>
  );
  rise(holder, number, { from: 0, to: 50, seconds: 0.7, gap: 0.4 });
}

export function floatWords(holder: Node, words: number | string): void {
  const picture = (
    <sprite name={`piaozi_${words}`} frame={`${g_skinAtlas.pkBuff}/piaozi_${words}`} scale={1.4} />
  );
  rise(holder, picture, { from: 70, to: 170, seconds: 0.6, gap: 0.2 });
}
