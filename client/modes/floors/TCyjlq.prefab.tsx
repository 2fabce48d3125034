/*
 * Gives the dialog for collecting from all floors at once, and the row that shows one item's
 * yield. The yields column starts empty, and TCyjlq.ts adds rows to it as needed.
 */
import { g_gameLoadPrefab } from '#core/resPath';
import { definePrefab, Prefab } from '#engine';
import { Board, Button, Buttons, Column, Dialog, ItemCell, Line, Note, Row } from '#kit';

export const collectPrefab = definePrefab(g_gameLoadPrefab.TCyjlq, ['yields', 'btn_gojiaz', 'btn_lq'], () => (
  <Dialog title="一键领取">
    <Column name="yields" gap="small" />
    <Note align="center">主公不在也照常开工，工钱是一只鸡腿。</Note>
    <Buttons>
      <Button name="btn_gojiaz" colour="blue">去祈福</Button>
      <Button name="btn_lq">领取</Button>
    </Buttons>
  </Dialog>
));

/**
 * Makes two names out of one: 'vip' gives the nodes vip and vipPercent. TCyjlq.ts builds its keys
 * in the same way, so the ending must stay the same in both, and in the name list of yieldRow.
 */
const Share = ({ of, name }: { of: string; name: string }) => (
  <Row gap="hair">
    <Note>{of}</Note>
    <Note name={`${name}Percent`} />
    <Line name={name} size="body" align="right" grow={1} />
  </Row>
);

export const yieldRow = new Prefab(
  ['item', 'itemName', 'base', 'vip', 'vipPercent', 'production', 'productionPercent'],
  () => (
    <Board height={96}>
      <ItemCell name="item" size="tiny" />
      <Column gap="none" grow={1}>
        <Note name="itemName" />
        <Line name="base" size="headline" tone="strong" />
      </Column>
      <Column gap="none" width={290}>
        <Share name="vip" of="VIP加成" />
        <Share name="production" of="祈福加成" />
      </Column>
    </Board>
  ),
);
