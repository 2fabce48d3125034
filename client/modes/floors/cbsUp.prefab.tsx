/*
 * Lays out the dialog about one floor, from top to bottom: the workshop, the box with its output
 * and bar, the rule with the buttons that move the floor, and the upgrade. Texts are left empty
 * and the price is 0, to be set through the listed names.
 */
import { g_gameLoadPrefab } from '#core/resPath';
import { definePrefab } from '#engine';
import { Bar, Board, Button, Buttons, Column, Dialog, Line, Note, Row, Tag } from '#kit';
import { AttrMap } from '#rules/items';
import { Workshop } from './Workshop.tsx';

/**
 * Not each name belongs to an element with a name attribute: title comes from the dialog's
 * titleName, and sjRed from the dot on btn_sj. The labels yes and no state opposite things and
 * both start visible, so the one that does not apply has to be switched off.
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
        <Button name="btn_lq" size="small">领取</Button>
      </Board>
      <Board column>
        <Row>
          <Note name="rule" size="body" grow={1} />
          <Line name="yes" tone="good">已激活</Line>
          <Line name="no" tone="soft">未激活</Line>
        </Row>
        <Buttons>
          <Button name="btn_down" size="small" colour="blue" grow={1}>下移一层</Button>
          <Button name="btn_up" size="small" colour="blue" grow={1}>上移一层</Button>
        </Buttons>
      </Board>
      <Board kind="glass">
        <Column gap="hair" grow={1}>
          <Line name="levelNow" size="body" rich />
          <Line name="levelNext" size="body" rich />
        </Column>
        <Button name="btn_sj" colour="jade" width={160} dot="sjRed" price={[AttrMap.mcCoin.ptype, 0]}>
          升级
        </Button>
      </Board>
    </Dialog>
  ),
);
