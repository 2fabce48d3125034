/** A list of past fights: two sides, what the fight did to each, and the way to its replay. */
import { Tool } from '#core/Tool';
import { timeToStr } from '#core/util/timeText';
import { type Node, Prefab } from '#engine';
import { Avatar, backing, Board, Button, Column, Line, Note, Row, setBoard, Tag } from '#kit';
import { AllianceFlag, setAllianceFlag } from '../../alliance/AllianceFlag.tsx';
import { factList } from '../../factList.tsx';

export interface RecordSide {
  name: string;
  /** The side's server, such as "3服"; empty for a side without one. */
  server: string;
  /** A player's head, or an alliance's flag. */
  picture: { head: string } | { flag: string };
  /** What the fight did to the side: two lines of markup. */
  lines: [string, string];
  /** How the fight ended for the side; neither has an outcome after a draw. */
  outcome?: 'won' | 'lost';
}

export interface FightRecord {
  /** When the fight took place, in seconds since 1970. */
  time: number;
  sides: RecordSide[];
  /** Whether the row stands out. */
  isMarked?: boolean;
  play(): void;
}

/** The colours of a gain and a loss. They are light, as they stand on dark grounds. */
export const changeColours = { gain: '#b9f2a6', loss: '#ff9d8a' };

/** Writes a value with its change in green or red, such as "排名: 3(+2)". */
export function withChange(caption: string, value: number, change: number): string {
  const [colour, sign] = change < 0 ? [changeColours.loss, '-'] : [changeColours.gain, '+'];
  return `${caption}: ${value}<color=${colour}>(${sign}${Math.abs(change)})</color>`;
}

/** Writes a rank with the places gained. Who had none before has gained his whole rank. */
export const rankLine = (shown: number, before: number, after: number): string =>
  before && !after
    ? `排名: <color=${changeColours.loss}>落榜</color>`
    : withChange('排名', shown, before ? before - after : after);

const SIDE_WIDTH = 208;

const Side = ({ name }: { name: string }) => (
  <Column name={name} gap="none" width={SIDE_WIDTH} align="center">
    <node width={SIDE_WIDTH} height={92}>
      <node name="player">
        <Avatar name="head" />
      </node>
      <AllianceFlag name="flag" />
      <Note name="server" width={58} x={-76} y={-24} align="right" />
      <Tag name="won" colour="red" x={62} y={24} angle={-12}>胜</Tag>
      <Tag name="lost" colour="blue" x={62} y={24} angle={-12}>败</Tag>
    </node>
    <Line name="nickname" size="body" align="center" width={SIDE_WIDTH} mayCut />
    <Column gap="none" width={SIDE_WIDTH} padding={[6, 8]} use={backing('glass')}>
      <Line name="first" size="note" tone="cream" align="center" rich />
      <Line name="second" size="note" tone="cream" align="center" rich />
    </Column>
  </Column>
);

function drawSide(side: Node, { name, server, picture, lines, outcome }: RecordSide): void {
  const nodes = side.nameMap();
  nodes.player.active = 'head' in picture;
  nodes.flag.active = 'flag' in picture;
  if ('head' in picture) Tool.setHeadIcon(nodes.head, picture.head);
  else setAllianceFlag(nodes.flag, picture.flag);
  nodes.won.active = outcome === 'won';
  nodes.lost.active = outcome === 'lost';
  nodes.server.setString(server);
  nodes.nickname.setString(name || '主公');
  nodes.first.setString(lines[0]);
  nodes.second.setString(lines[1]);
}

const row = new Prefab(['left', 'right', 'day', 'clock', 'btn_play'], () => (
  <Board name="fightRow" height={244} gap="none" padding={[8, 12]}>
    <Side name="left" />
    <Column gap="hair" grow={1} align="center">
      <Row>
        <Line size="title" tone="strong">VS</Line>
      </Row>
      <Note name="day" align="center" />
      <Note name="clock" align="center" />
      <Button name="btn_play" size="small" colour="blue">回放</Button>
    </Column>
    <Side name="right" />
  </Board>
));

export const { Piece: FightRecords, fill: setFightRecords } = factList(row, (nodes, record: FightRecord) => {
  const [day, clock] = timeToStr(record.time, 'y.m.d h:mm:s').split(' ');
  setBoard(nodes.cell, record.isMarked ? 'chosen' : 'plain');
  drawSide(nodes.left, record.sides[0]);
  drawSide(nodes.right, record.sides[1]);
  nodes.day.setString(day);
  nodes.clock.setString(clock);
  Tool.setClickEvent(nodes.btn_play, record.play);
}, { empty: { title: '暂时没有记录', words: '打上一场，输赢都记在这里。' } });
