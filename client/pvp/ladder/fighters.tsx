/** The ladder's fighters: the first three on their terraces, and the list of those in reach. */
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { type Node, Prefab } from '#engine';
import { Board, Button, Column, Icon, Line, Medal, Note, setBoard, Tag } from '#kit';
import type { LadderRow } from '#protocol/messages/pvp/ladder';
import { factList } from '#shared/activity/index';
import { serverTag } from '#shared/ranks/index';
import { isOwnRow } from './record.ts';

/** On a terrace, names of up to so many characters have a line to themselves. Longer ones begin beside their server. */
const LONGEST_ON_A_LINE = 7;

function nameOf({ name, serverName, serverId }: LadderRow, onTerrace: boolean): string {
  const shown = name || '主公';
  if (!serverName) return shown;
  const gap = onTerrace && shown.length <= LONGEST_ON_A_LINE ? '\n' : '';
  return serverTag({ serverIndex: serverId }) + gap + shown;
}

export function drawFighter(
  { lord, nickname, power }: Record<string, Node>,
  row: LadderRow,
  onTerrace = false,
): void {
  Tool.setLordSpain(lord, row.skinId, row.weaponryId, row.horseId, 1, row.wing);
  nickname.setString(nameOf(row, onTerrace));
  power.setString(`战力：${g_getBigNumAbb(row.power)}`);
}

/** The floors of the backdrop's terraces, from the middle of the view. */
const floors = [{ x: 0, y: 314 }, { x: -238, y: 254 }, { x: 238, y: 254 }];

export const Terraces = ({ name }: { name: string }) => (
  <node name={name}>
    {floors.map((floor, index) => (
      <node {...floor}>
        <node scale={1.1}>
          <puppet name="lord" />
        </node>
        <Medal place={index + 1} x={-92} y={24} />
        <Board kind="glass" column gap="none" width={228} padding={[6, 8]} y={-80}>
          <Line name="nickname" size="note" tone="cream" align="center" lines={2} lineHeight={1.1} mayCut />
          <Line name="power" size="note" tone="gold" align="center" />
        </Board>
        <Button name="btn_fight" size="small" colour="red" y={-172}>挑战</Button>
        <node name="like" y={-172}>
          <Button name="btn_like" size="small" colour="jade">点赞</Button>
          <Icon name="heart" of="heart" size={48} x={-76} y={20} />
        </node>
      </node>
    ))}
  </node>
);

/** The height of an opponent's row: four of them fill the list, so that none is cut at its upper edge. */
const ROW_HEIGHT = 160;

const row = new Prefab(['figure', 'lord', 'nickname', 'power', 'rank', 'btn_fight', 'own'], () => (
  <Board name="opponent" height={ROW_HEIGHT} padding={[6, 20, 6, 12]}>
    <node width={150} height={144}>
      <node name="figure" y={-68}>
        <puppet name="lord" />
      </node>
    </node>
    <Column gap="none" grow={1}>
      <Line name="rank" tone="strong" />
      <Line name="nickname" size="body" mayCut />
      <Note name="power" />
    </Column>
    <Button name="btn_fight" size="small" colour="red">挑战</Button>
    <Tag name="own" colour="blue">我在这里</Tag>
  </Board>
));

export const opponents = factList(row, (nodes, { row, challenge }: { row: LadderRow; challenge(): void }) => {
  const isOwn = isOwnRow(row);
  drawFighter(nodes, row);
  nodes.figure.scale = row.horseId || row.wing ? 0.7 : 0.95;
  setBoard(nodes.cell, isOwn ? 'chosen' : 'plain');
  nodes.rank.setString(`排名：${row.ranking || '无排名'}`);
  nodes.own.active = isOwn;
  nodes.btn_fight.active = !isOwn;
  Tool.setClickEvent(nodes.btn_fight, challenge);
}, { fadeTo: '#2c4488', fadeAbove: false });
