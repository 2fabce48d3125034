/** The two teams of a match meet before its replay. */
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { type Node, tween } from '#engine';
import { Avatar, Board, Column, Line, Note, Row } from '#kit';
import type { ZgUserData } from '#protocol/messages/combatLog';
import { playVersus, Versus } from '#shared/duels/index';

/**
 * This is passed to playVersus as the length of its opening part; the callback that starts the
 * clean-up and the replay comes from the same call.
 */
const SEARCH_SECONDS = 1.5;
/** The teams stay in sight until the replay has its pictures and lies over them. */
const COVERED_AFTER = 1.5;

function Member({ headIcon, nikeName, Power }: ZgUserData): Node {
  const head = <Avatar name="head" size={76} />;
  Tool.setHeadIcon(head.nameMap().head, headIcon);
  return (
    <Row>
      {head}
      <Column gap="none" grow={1}>
        <Line size="body" mayCut>{nikeName || '主公'}</Line>
        <Note>{`战力：${g_getBigNumAbb(Power)}`}</Note>
      </Column>
    </Row>
  );
}

/**
 * The caller need not remove the screen. When playVersus calls back, done runs at once, while the
 * versus node stays for another 1.5 seconds and then destroys itself.
 */
export function playMatching(parent: Node, fighters: readonly ZgUserData[], done: () => void): void {
  // Team 1 goes to the player's board and every other team number to the opposing one, so each
  // fighter lands on exactly one of the two.
  const [own, foe] = [true, false].map((isOwn) => (
    <Board column kind={isOwn ? 'chosen' : 'plain'} width={336}>
      <Line size="headline" tone={isOwn ? 'good' : 'strong'} align="center">{isOwn ? '我方' : '对方'}</Line>
      {fighters.filter(({ team }) => (team === 1) === isOwn).map(Member)}
    </Board>
  ));
  const versus = parent.addChild(<Versus name="matching" own={own} foe={foe} blocks />);
  vv.gameMgr.playEffect('sound/kingGong');
  playVersus(versus, SEARCH_SECONDS, () => {
    tween(versus).delay(COVERED_AFTER).destroyNode().start();
    done();
  });
}
