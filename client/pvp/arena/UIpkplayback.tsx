import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { timeToStr } from '#core/util/timeText';
import { definePrefab, type Node, Prefab } from '#engine';
import { Avatar, backing, Board, Button, Column, Line, Note, Page, Poster, Row, setBoard, Tag } from '#kit';
import { request } from '#net/request';
import type { ReplyZgCombat } from '#protocol/messages/combatLog';
import type { ZgPkHistory, ZgPkHistoryUserData } from '#protocol/messages/pvp/arena';
import { changeColours } from '#shared/duels/index';
import { factList } from '../../shared/factList.tsx';

const Side = ({ name }: { name: string }) => (
  <Column name={name} gap="hair" width={196} align="center">
    <node width={88} height={88}>
      <Avatar name="head" />
      <Tag name="loser" x={42} y={30} angle={-12}>败</Tag>
    </node>
    <Line name="nickname" size="body" align="center" width={196} mayCut />
    <Row padding={[2, 16]} height={40} use={backing('pill')}>
      <Line name="score" size="body" tone="cream" align="center" rich />
    </Row>
  </Column>
);

const row = new Prefab(['own', 'foe', 'day', 'clock', 'btn_play'], () => (
  <Board name="fightRow" height={208} gap="none" padding={[8, 12]}>
    <Side name="own" />
    <Column gap="hair" grow={1} align="center">
      <Note name="day" align="center" />
      <Note name="clock" align="center" />
      <Button name="btn_play" size="small" colour="blue">回放</Button>
    </Column>
    <Side name="foe" />
  </Board>
));

function drawSide(side: Node, player: ZgPkHistoryUserData, hasWon: boolean): void {
  const { head, loser, nickname, score } = side.nameMap(), { userScore, userChangeScore } = player;
  const change = hasWon
    ? `<color=${changeColours.gain}>(+${userChangeScore})</color>`
    : `<color=${changeColours.loss}>(${userChangeScore})</color>`;
  Tool.setHeadIcon(head, player.userIcon);
  loser.active = !hasWon;
  nickname.setString(player.userName || '主公');
  score.setString(`<color=#FFBF00>${userScore}</color>${change}`);
}

const list = factList(row, (nodes, { fight, play }: { fight: ZgPkHistory; play(): void }) => {
  const { playerId } = g_DataMgr.pinfo, hasWon = fight.winUser === playerId;
  const [day, clock] = timeToStr(fight.createTime).split(' ');
  setBoard(nodes.cell, hasWon ? 'chosen' : 'plain');
  for (const player of fight.userList) {
    const isOwn = player.id === playerId;
    drawSide(isOwn ? nodes.own : nodes.foe, player, isOwn === hasWon);
  }
  nodes.day.setString(day.split('-').map(Number).join('.'));
  nodes.clock.setString(clock);
  Tool.setClickEvent(nodes.btn_play, play);
}, { empty: { title: '还没有交过手', words: '打上一场，输赢都记在这里。' } });

const prefab = definePrefab('prefab/pk/UIpkplayback', ['fights'], () => (
  <Page title="战斗记录" gap="small">
    <Poster colour="red" general={48} title="胜负簿" words={'赢了裱起来，\n输了翻过去。'} />
    <list.Piece name="fights" />
    <Note align="center">保留最近20场，被挑战的战斗也在其中</Note>
  </Page>
));

/** The player's latest fights. */
export class UIpkplayback extends BaseUI<{ history: ZgPkHistory[]; watch(log: ReplyZgCombat): void }> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    list.fill(
      this.nodes.fights,
      this.data.history.map((fight) => ({ fight, play: () => this.play(fight.id) })),
    );
  }

  private play(id: number): void {
    request(
      'GetZgPkHistoryVideo',
      { id },
      this.whileOpen(({ history }) => {
        this.hide();
        this.data.watch(history);
      }),
    );
  }
}
