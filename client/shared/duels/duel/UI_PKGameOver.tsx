/*
 * Builds the result sheet of a duel and fills it once, as it is created, from the fight's log. A
 * ladder fight shows what became of the player's rank, any other fight the points of both sides.
 * The player leaves by a tap on the backdrop or by one of the advice buttons, which also open the
 * lord's window. Both ways hide the sheet and then run the caller's `endcall`.
 */
import { pairsOf } from '#core/awards/format';
import { controllers } from '#core/controllers';
import { AudioMgr } from '#core/managers/audio';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { definePrefab, type Node, type NodeProps } from '#engine';
import {
  Art,
  Avatar,
  Awards,
  Board,
  Centre,
  Column,
  Confetti,
  Line,
  Row,
  setAwards,
  setTone,
  Veil,
} from '#kit';
import type { ReplyZgCombat, ZgUserData } from '#protocol/messages/combatLog';
import type { LordTabName } from '../../lord/lordWindow.ts';
import { nameOf } from '../../ranks/ranked.ts';
import { Advice, Banner, bannerSkin, CloseHint, Dusk, openLord, playResult } from '../results.tsx';
import { isOwnId, ownFirst } from '../sides.ts';

const CLOSABLE_AFTER = 1.5;

const Head = (props: NodeProps & { kind?: 'chosen' }) => (
  <Board column width={300} align="center" padding={[20, 14]} {...props}>
    <Avatar name="icon" size={104} rim="gold" />
    <Line name="nickname" align="center" width={272} mayCut />
    <Row name="points" gap="hair">
      <Line tone="soft">胜点:</Line>
      <Line name="num" size="headline" />
    </Row>
  </Board>
);

const names = [
  'win',
  'ani',
  'sheet',
  'myhead',
  'enemyhead',
  'lay_award',
  'panel_rank',
  'label1',
  'label_rank',
  'rankUp',
  'lose',
  'btn_pf',
  'btn_sb',
  'cut',
  'block',
] as const;

const prefab = definePrefab('prefab/pk/pkGameOver', names, () => (
  <Veil shade={0} clips>
    <Dusk />
    <node name="win">
      <Confetti />
    </node>
    <node name="block" stretch button={1} />
    <Column width={660} gap="large" y={40}>
      <Banner />
      <Column name="sheet" gap="large">
        <Centre gap="large">
          <Head name="myhead" kind="chosen" />
          <Head name="enemyhead" />
        </Centre>
        <Centre name="panel_rank">
          <Line name="label1" size="headline" tone="cream" />
          <Line name="label_rank" size="title" tone="gold" />
          <Art name="rankUp" of="arrow" size={44} angle={90} />
        </Centre>
        <Awards name="lay_award" size="medium" most={5} />
        <Advice name="lose" />
      </Column>
    </Column>
    <CloseHint name="cut" y={-620} active={false} />
  </Veil>
));

/** The result of a duel, over its replay. */
export class UI_PKGameOver
  extends UIController<{ fightData: ReplyZgCombat; isLadder: boolean; endcall(): void }>
{
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes, data: { fightData: { winUser, zgUserData, award }, isLadder } } = this;
    const isWin = isOwnId(winUser);
    const [own, foe] = ownFirst(zgUserData);
    const items = pairsOf(award);
    AudioMgr.stop();
    // A log without a winner is a draw, which has its own banner but shows the advice below as a
    // defeat does.
    playResult(nodes, isWin ? bannerSkin.won : winUser ? bannerSkin.duelLost : bannerSkin.draw);
    nodes.win.active = isWin;
    nodes.lose.active = !isWin;
    this.drawHead(nodes.myhead, own, isWin);
    this.drawHead(nodes.enemyhead, foe, !isWin);
    nodes.lay_award.active = items.length > 0;
    setAwards(nodes.lay_award, items, { clickable: false });

    // A win that takes the player from rank 12 to 8 reads “跨服竞技排名提升至: 8”, with the arrow. When the
    // rank is unchanged the sentence is complete by itself, so the number and the arrow are
    // hidden.
    const hasMoved = own.rankBefore !== own.rankAfter;
    nodes.panel_rank.active = isLadder;
    nodes.label1.setString(hasMoved ? `跨服竞技排名${isWin ? '提升' : '下降'}至: ` : '跨服竞技排名保持不变');
    // Who loses his rank to a challenger without one drops off the ladder.
    nodes.label_rank.setString(own.rankAfter || '榜外');
    nodes.label_rank.active = hasMoved;
    nodes.rankUp.active = hasMoved && isWin;

    // `cut` is the closing hint and the lock in one: the backdrop ignores taps until it appears,
    // 1.5 seconds in. The advice buttons don't wait for it.
    this.scheduleOnce(() => nodes.cut.active = true, CLOSABLE_AFTER);
    this.onButtons({
      block: () => nodes.cut.active && this.close(),
      btn_pf: () => this.advise('btn_pf'),
      btn_sb: () => this.advise('btn_god'),
    });
  }

  private drawHead(head: Node, fighter: ZgUserData, gains: boolean): void {
    // Both heads use the same node names, so the parts are looked up under `head` and not among
    // the prefab's own names.
    const { icon, nickname, points, num } = head.nameMap();
    // Outside the arena's scene a duel is a friendly one.
    const change = controllers.g_gameContol ? 0 : fighter.score;
    Tool.setHeadIcon(icon, fighter.headIcon);
    nickname.setString(nameOf(fighter));
    points.active = !this.data.isLadder;
    // A score of 12 reads “+12” for the side that gains; the other side's is written as the log
    // gives it.
    num.setString(gains ? `+${change}` : change);
    setTone(num, gains ? 'good' : 'strong');
  }

  private advise(tab: LordTabName): void {
    this.close();
    openLord(tab);
  }

  private close(): void {
    this.hide();
    // Runs once the sheet is hidden and, when `advise` closes it, before the lord's window opens,
    // so that window comes after whatever `endcall` does.
    this.data.endcall();
  }
}
