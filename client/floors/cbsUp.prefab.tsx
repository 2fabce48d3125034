/*
 * Lays out a dialog: a workshop scene on top, a board for one item with its output, bar and claim
 * key, a board with a rule and two keys that move the floor down or up, and a board that sets two
 * levels beside an upgrade key. It holds no behaviour; the output and level lines carry no text
 * and the upgrade price stands at 0.
 */
import { g_gameLoadPrefab } from '#core/resPath';
import { definePrefab } from '#engine';
import { Bar, Board, Column, Dialog, Key, Keys, Line, Note, Row, Tag } from '#kit';
import { AttrMap } from '#rules/items';
import { Workshop } from './Workshop.tsx';

/**
 * The list repeats names given in the tree below, so renaming a node means changing both places.
 * `title` comes from the dialog's `titleName` and `sjRed` from the `red` of `btn_sj`.
 */
export const floorPrefab = definePrefab(
  g_gameLoadPrefab.cbsUp,
  [
    'title',
    'cbj',
    'place',
    'item',
    'output',
    'bar',
    'btn_lq',
    'rule',
    'yes',
    'no',
    'btn_down',
    'btn_up',
    'levelNow',
    'levelNext',
    'btn_sj',
    'sjRed',
  ],
  () => (
    <Dialog title="" titleName="title">
      <Workshop name="cbj" clips>
        <Tag name="place" colour="blue" stretch={{ right: 12, top: 12 }} />
      </Workshop>
      <Board kind="chosen">
        <sprite name="item" width={64} height={64} sizing="contain" />
        <Column gap="hair" grow={1}>
          <Line name="output" size="headline" tone="strong" />
          <Bar name="bar" colour="amber" />
        </Column>
        <Key name="btn_lq" size="small">领取</Key>
      </Board>
      <Board column>
        <Row>
          <Note name="rule" size="body" grow={1} />
          <Line name="yes" tone="good">已激活</Line>
          <Line name="no" tone="soft">未激活</Line>
        </Row>
        <Keys>
          <Key name="btn_down" size="small" colour="blue" grow={1}>下移一层</Key>
          <Key name="btn_up" size="small" colour="blue" grow={1}>上移一层</Key>
        </Keys>
      </Board>
      <Board kind="deep">
        <Column gap="hair" grow={1}>
          <Line name="levelNow" size="body" rich />
          <Line name="levelNext" size="body" rich />
        </Column>
        <Key name="btn_sj" colour="jade" width={160} red="sjRed" price={[AttrMap.mcCoin.ptype, 0]}>升级</Key>
      </Board>
    </Dialog>
  ),
);
