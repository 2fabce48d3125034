/** What the two displays of a success share: a banner that plays once, above what has changed. */
import { type Node, type NodeProps, Puppet, tween, VIEW } from '#engine';
import { Art, backing, Column, Line, rim, Row, setChildren } from '#kit';
import { prefetchSkins } from '../display/figures.ts';
import { L } from '../G.ts';
import { STR, toFixed } from '../util/text.ts';

export interface Delta {
  /** The stat, whose label is `L[key]`. */
  key: string;
  old: number | string;
  new: number | string;
  /** Whether the values are shown as they are, without rounding and format. */
  notSTR?: boolean;
  /** The format of a value, such as "+{1}%". */
  showStr?: string;
}

export const bannerPaths = { result: 'skeleton_data/UI_UpdateSuccess', growth: 'skeleton_data/jjcg' };

/**
 * Fetches the pictures of all banners. A banner is over in a moment, so a window that shows one calls this as it opens.
 */
export function prefetchBanners(): void {
  Object.values(bannerPaths).forEach(prefetchSkins);
}

export const bannerNames = ['ani', 'content'] as const;

const Trim = ({ edges }: { edges: NodeProps['stretch'] }) => (
  <Art of="blank" color="#ffc62e" height={5} stretch={edges} />
);

/** A band across the middle of the view. It takes no touches, so that one can go on tapping the button below it. */
export const Banner = () => (
  <Column width={VIEW.width} gap="none" y={20} color={rim} use={backing('blank')} clips floating>
    <node height={300}>
      <puppet name="ani" y={-24} />
    </node>
    <Column name="content" gap="hair" padding={[0, 24, 28, 24]} />
    <Trim edges={{ left: 0, right: 0, top: 0 }} />
    <Trim edges={{ left: 0, right: 0, bottom: 0 }} />
  </Column>
);

/** Only numbers can fall: what an upgrade says in words has no order. */
const falls = ({ old, new: now }: Delta) => typeof old === 'number' && typeof now === 'number' && now < old;

export function deltaRow(delta: Delta): Node {
  const { key, notSTR, showStr = '{1}' } = delta;
  const label = L[key] ?? key;
  const shown = (value: number | string) => notSTR ? value : STR(showStr, toFixed(Number(value), 2));
  return (
    <Row height={40}>
      <Line name="old" size="headline" tone="gold" rich align="right" grow={1}>
        {`${label}：<color=#ffffff>${shown(delta.old)}</color>`}
      </Line>
      <Art of="arrow" size={32} />
      <Line
        name="new"
        size="headline"
        tone="cream"
        colour={falls(delta) ? '#FF0000' : '#42FF00'}
        grow={1}
      >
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
  // Hides the banners that still run: only the newest can be read.
  for (const other of root.parent?.children ?? [])
    if (other !== root && other.name === root.name) other.opacity = 0;
  setChildren(content, rows);
  root.scaleY = 0.2;
  tween(root).to(0.16, { scaleY: 1 }, 'backOut').start();
  ani.require(Puppet).load(puppet, (banner) => {
    banner.setSkin(`t${skin}`);
    banner.onComplete = ended;
    banner.setAnimation(0, 'animation');
  });
}
