/** What the ends of duels and of team fights share. */
import { controllers } from '#core/controllers';
import { vv } from '#core/vv';
import { Component, type Node, type NodeProps, Puppet, tween } from '#engine';
import { Art, Button, Centre, Line, night, popIn } from '#kit';
import { featureServices } from '../featureServices.ts';
import type { LordTabName } from '../lord/lordWindow.ts';

/** The skins of the banner `ani`. */
export const bannerSkin = { duelLost: 't9', won: 't10', lost: 't11', draw: 't16' } as const;

/** For so many seconds the last lord's fall is still seen behind the result. */
export const FALL_SECONDS = 0.9;

class Nightfall extends Component {
  override onLoad(): void {
    tween(this.node).to(FALL_SECONDS, { opacity: 214 }).start();
  }
}

/** The dark behind a result. It falls slowly when the result opens. */
export const Dusk = () => <Art of="blank" color={night} opacity={0} stretch use={new Nightfall()} />;

export const Banner = () => (
  <node height={400}>
    <puppet name="ani" path="skeleton_data/ani" y={20} scale={1.15} />
  </node>
);

/** Seconds until a result's sheet comes. It lies over the lords, of whom the last blow is still to be seen. */
export const SHEET_AFTER = 0.4;

/** Shows the banner of a result, with a fanfare, a lament, or the sound of a draw, and then the sheet below it. */
export function playResult({ ani, sheet }: Record<'ani' | 'sheet', Node>, skin: string): void {
  popIn(sheet, SHEET_AFTER);
  const outcome = skin === bannerSkin.won ? 'win' : skin === bannerSkin.draw ? 'draw' : 'lose';
  vv.gameMgr.playEffect(`sound/${outcome}`);
  ani.setSkin(skin);
  ani.setAnimation(0, 'appear');
  ani.require(Puppet).addAnimation(0, 'loop', true);
}

function Pulsing(props: NodeProps): Node {
  const node = <node width={300} height={86} {...props} />;
  tween(node).to(1, { scale: 1.1 }).to(1, { scale: 1 }).repeatForever().start();
  return node;
}

/** Two buttons that lead to a stronger lord: to his skins, and to his weapons. */
export const Advice = (props: NodeProps) => (
  <Centre gap="large" {...props}>
    <Pulsing name="btnpf">
      <Button name="btn_pf" colour="blue" width={300}>获取更高级皮肤</Button>
    </Pulsing>
    <Pulsing name="btnsb">
      <Button name="btn_sb" colour="blue" width={300}>神兵进阶升级</Button>
    </Pulsing>
  </Centre>
);

/** Opens the lord's window, which belongs to the main screen. The arena leads back there first. */
export function openLord(tab?: LordTabName): void {
  const open = () => featureServices.openLord?.(tab);
  if (controllers.g_pk) controllers.g_pk.leave(open);
  else open();
}

export const CloseHint = (props: Omit<NodeProps, 'children'>) => (
  <Line size="body" tone="cream" align="center" {...props}>点击空白区域关闭</Line>
);
