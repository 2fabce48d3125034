/*
 * Sells the levels of a lasting production bonus and shows who has been invited to help. Level and
 * helpers come from the record, and every `production_change` redraws the bonus, the button, the
 * sticks and the seats. A purchase asks for the level after the present one; its receipt updates
 * the record, which brings the redraw, while the window adds the sound and the effect.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { jjcg } from '#core/growth/jjcg';
import { mainButtons } from '#core/navigation/mainButtons';
import { BaseUI } from '#core/screens/BaseUI';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab, type Node, tween } from '#engine';
import {
  Art,
  Avatar,
  Board,
  Bubble,
  Button,
  Buttons,
  Centre,
  Change,
  Column,
  emphasised,
  Heading,
  Keeper,
  Note,
  Page,
  setChange,
  setChildren,
  Showcase,
} from '#kit';
import { g_platformConfig } from '#platform/glue';
import { purchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { INVITE_PERCENT } from '#rules/welfare';
import { taJiaZ } from './record.ts';

/**
 * The highest level, and also the number of sticks, which are placed and tilted around the third.
 */
const LEVELS = 5;
/**
 * The number of seats drawn, however many have been invited.
 */
const SLOTS = 4;

/** `wjzl` holds the seats of the invited, `headArr`: an empty one is `an`, a taken one `liang`. */
const prefab = definePrefab(
  'prefab/ui/hallUI/taJiaZ',
  ['sticks', 'bonus', 'btn_buy', 'wjzl', 'headArr'],
  () => (
    <Page title="祈福" height="fit">
      <Showcase colour="amber" picture="image/welfare/shrine">
        <Keeper frame="production/idol" x={-150} y={-150} />
        <node name="sticks" x={140} y={-104}>
          {Array.from({ length: LEVELS }, (_, index) => (
            <sprite anchor={[0.5, 0]} x={24 * (index - 2)} angle={7 * (2 - index)} />
          ))}
        </node>
        <sprite frame="production/censer" x={140} y={-124} />
        <Bubble width={280} x={120} y={128}>{emphasised('一炷香管*一辈子*。\n心诚则灵，鸡也保佑。')}</Bubble>
      </Showcase>
      <Board>
        <Change name="bonus" of="聚宝塔产量永久提升" grow={1} />
      </Board>
      <Buttons>
        <Button name="btn_buy" size="large" />
      </Buttons>
      <Column name="wjzl" gap="small">
        <Heading>玩家助力提升收益</Heading>
        <Centre name="headArr" height={136} />
        <Note align="center">每邀请一名新玩家，下一次收取就多一成</Note>
      </Column>
    </Page>
  ),
);

/** A shrine with a stick of incense for each level of the blessing, and the seats of the invited helpers. */
export class UI_taJiaZ extends BaseUI {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { platformName } = session;
    // ByteDance has no invite tasks, but its players help here.
    this.nodes.wjzl.active = platformName === 'tt' || !mainButtons.btn_sharelb.never?.includes(platformName);
    this.onButtons({ btn_buy: this.pray });
    this.follow(['production_change'], this.draw);
  }

  private draw(): void {
    const { nodes } = this;
    const { yieldIndex: level, inviteList } = taJiaZ;
    // Before the first purchase the level is 0, and a level without a row counts as 0%.
    const now = G.gc.addclock[level]?.production ?? 0;
    // At level 5 there is no next one: the bonus shows no target, the button is hidden and its
    // label emptied.
    const next = level < LEVELS ? G.gc.addclock[level + 1] : undefined;
    setChange(nodes.bonus, `${now}%`, next && `${next.production}%`);
    // The button also needs `offBuy`, so where that is not set the window only informs.
    nodes.btn_buy.active = next !== undefined && !!g_DataMgr.pinfo.offBuy;
    nodes.btn_buy.setString(next?.name ?? '');
    // At level 2 the first two sticks burn and the other three do not.
    nodes.sticks.children.forEach((stick, index) =>
      stick.setSpriteFrame('production', index < level ? 'lit' : 'unlit')
    );
    // The seats are built anew at each draw. `at` gives undefined past the end of the list, which
    // makes an empty seat, and helpers after the fourth are not drawn.
    setChildren(nodes.headArr, Array.from({ length: SLOTS }, (_, slot) => this.seat(inviteList.at(slot))));
  }

  private seat(picture: string | undefined): Node {
    const isTaken = picture !== undefined;
    return (
      <column width={140} gap={8}>
        {isTaken ? helper(picture) : this.emptySeat()}
        <Note tone={isTaken ? 'good' : 'soft'} align="center">{`+${INVITE_PERCENT}%产量`}</Note>
      </column>
    );
  }

  private emptySeat(): Node {
    const plus = <Art name="btn_add" of="sign_plus" />;
    const seat = <Art name="an" of="board_deep" width={96} height={96} button>{plus}</Art>;
    // Only the plus sign swells and shrinks, in a cycle of two seconds; the seat keeps its size.
    tween(plus).to(1, { scale: 1.2 }).to(1, { scale: 1 }).repeatForever().start();
    // Bound here and not in `onCreated`, because each draw makes new seats.
    this.onButtonEvent(seat, () => g_platformConfig.inviteFriends());
    return seat;
  }

  private pray(): void {
    // The goods id is the level to be reached. The button is hidden at the top level, so no level
    // above it is asked for.
    purchase(goodsTypes.blessing, taJiaZ.yieldIndex + 1, ({ NumChange }) => {
      vv.gameMgr.playEffect('sound/templeBell');
      // The receipt may come after the window has closed, and then there is no node to show the
      // effect on. `NumChange` is the new level, whose row holds the percentage.
      if (this.node) new jjcg(this.node).showQiFu(G.gc.addclock[NumChange].production);
    });
  }
}

function helper(picture: string): Node {
  const avatar = <Avatar name="liang" size={96} rim="gold" />;
  // The picture belongs on the node named `liang`, which is looked up by name within the avatar.
  Tool.setHeadIcon(avatar.nameMap().liang, picture);
  return avatar;
}
