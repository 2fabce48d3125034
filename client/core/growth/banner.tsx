/** What the two displays of a success share: a banner that plays once, above what has changed. */
import { type Node, Puppet, tween } from '#engine';
import { Art, Board, Line, night, Row, setChildren } from '#kit';
import { L } from '../G.ts';
import { STR, toFixed } from '../util/text.ts';

export interface Delta {
  /** Its label is `L[key]`. */
  key: string;
  old: number | string;
  new: number | string;
  /** The values are shown as they are. */
  notSTR?: boolean;
  /** The format of a value, such as "+{1}%". */
  showStr?: string;
}

export const bannerNames = ['ani', 'content'] as const;

/** It takes no touches and lies high in the view, so that one can go on tapping the key below it. */
export const Banner = () => (
  <node y={420}>
    <Art of="glow" size={760} color={night} opacity={235} />
    <puppet name="ani" y={50} />
    <Board name="content" kind="glass" column gap="hair" width={620} anchor={[0.5, 1]} y={-70} />
  </node>
);

export function deltaRow(delta: Delta): Node {
  const { key, notSTR, showStr = '{1}' } = delta, label = L[key] ?? key;
  const shown = (value: number | string) => notSTR ? value : STR(showStr, toFixed(Number(value), 2));
  return (
    <Row height={40}>
      <Line name="old" tone="gold" rich align="right" grow={1}>
        {`${label}：<color=#ffffff>${shown(delta.old)}</color>`}
      </Line>
      <Art of="arrow" size={32} />
      <Line name="new" tone="cream" colour={delta.new >= delta.old ? '#42FF00' : '#FF0000'} grow={1}>
        {`${label}：${shown(delta.new)}`}
      </Line>
    </Row>
  );
}

export const wordsRow = (words: string) => <Line tone="gold" align="center">{words}</Line>;

export interface BannerShow {
  puppet: string;
  skin: number;
  rows: Node[];
  ended(): void;
}

export function playBanner(root: Node, { puppet, skin, rows, ended }: BannerShow): void {
  const { ani, content } = root.nameMap();
  // Of several that run at once, only the newest can be read.
  for (const other of root.parent?.children ?? [])
    if (other !== root && other.name === root.name) other.opacity = 0;
  setChildren(content, rows);
  content.active = rows.length > 0;
  content.scale = 0.6;
  tween(content).to(0.2, { scale: 1 }, 'backOut').start();
  ani.require(Puppet).load(puppet, (banner) => {
    banner.setSkin(`t${skin}`);
    banner.onComplete = ended;
    banner.setAnimation(0, 'animation');
  });
}
