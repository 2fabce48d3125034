/** The rows of the chat. The player's own lines stand at the right. */
import type { TableOptions } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { type Node, Prefab } from '#engine';
import { Avatar, backing, Column, Note, Prose, Row, setChildren } from '#kit';
import type { ChatRecord } from '#protocol/messages/alliance/chat';
import { emoteOf, emotePath } from '#rules/alliance/chat';
import { serverTag } from '#shared/ranks/index';
import { isOwnLine } from './record.ts';

/**
 * Used for the height of a row and for the width at which its text wraps: 26 * 15 + 4 = 394.
 */
const CHARACTERS_A_LINE = 15;
const TEXT_SIZE = 26;
/**
 * The size at which an emote has scale 1. A side of 88, as in the emotes' panel, gives 88 / 150,
 * about 0.59.
 */
const EMOTE_SIDE = 150;
const OWN_TINT = '#d6f7cf';

/** An emote. One that doesn't exist leaves its place empty. */
export const Emote = ({ of, side = EMOTE_SIDE }: { of: number; side?: number }) => (
  <node width={side} height={side}>
    {of > 0 && <puppet name="emote" path={emotePath(of)} clip="animation" scale={side / EMOTE_SIDE} />}
  </node>
);

/**
 * Reckons a row's height from the text alone, before the row is built. Spreading the string counts
 * a character outside the basic plane once, not twice. 15 characters make one line and 200, 16
 * make two and 230. An emote that doesn't exist has the height of any other.
 */
function heightOf({ historyData }: ChatRecord): number {
  if (emoteOf(historyData) !== undefined) return 270;
  return 170 + 30 * Math.ceil([...historyData].length / CHARACTERS_A_LINE);
}

function speech(line: ChatRecord): Node {
  const { historyData, id, nikeName, serverName } = line;
  // Compared with undefined below, not tested for truth: 0 is still an emote line and gets an
  // emote's bubble with nothing in it.
  const emote = emoteOf(historyData);
  const isOwn = isOwnLine(line);
  const side = isOwn ? 'end' : 'start';
  const head = <Avatar name="head" rim={isOwn ? 'gold' : 'wood'} />;
  Tool.setHeadIcon(head.nameMap().head, line.headIcon);
  const words = (
    <Column gap="hair" align={side} grow={1}>
      <Note mayCut maxWidth={460}>{(nikeName || `主公${id}`) + (serverName ? serverTag(line) : '')}</Note>
      <Row
        name="bubble"
        padding={emote === undefined ? [18, 20] : [6, 20]}
        color={isOwn ? OWN_TINT : '#ffffff'}
        use={backing(isOwn ? 'bubble_right' : 'bubble_left')}
      >
        {emote === undefined
          ? (
            <Prose size="body" tone="ink" lineHeight={1.3} maxWidth={TEXT_SIZE * CHARACTERS_A_LINE + 4}>
              {historyData}
            </Prose>
          )
          : <Emote of={emote} />}
      </Row>
    </Column>
  );
  return <Row gap="medium" align="start">{isOwn ? [words, head] : [head, words]}</Row>;
}

export const chatRows: TableOptions<ChatRecord, 'time' | 'said'> = {
  cellPrefab: new Prefab(['time', 'said'], () => (
    <Column name="line" gap="hair" justify="center" height={200}>
      <Note name="time" align="center" />
      <Column name="said" />
    </Column>
  )),
  getCellSize: heightOf,
  // Sets the cell to the same heightOf that getCellSize reports, so the two agree. The speech is
  // built anew for the line, since its side, bubble and content depend on it.
  setItemFun({ cell, time, said }, line) {
    cell.height = heightOf(line);
    time.setString(X.timeToStr(line.createTime, 'y年m月d日 h:mm'));
    setChildren(said, [speech(line)]);
  },
};
