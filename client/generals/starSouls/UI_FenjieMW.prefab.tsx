/*
 * Lays out the melting window from top to bottom: the furnace with the fragments to be gained, the
 * tray, the bag, the offered grade and the buttons. The controller fills both lists with the same
 * tile.
 */
import { definePrefab, Prefab } from '#engine';
import { Amount, Board, Centre, Column, Heading, ItemCell, Line, List, Note, Page } from '#kit';
import { itemType } from '#rules/items';
import { OfferedGrade, PickButtons } from '#shared/picking/index';

const names = [
  'furnace',
  'fjLabel',
  'fjcontent',
  'trayHint',
  'listContent',
  'pzzi',
  'btn_all',
  'btn_fj',
] as const;

/**
 * The hint floats over the tray's list, so showing or hiding it does not shift the tiles.
 */
export const decomposePrefab = definePrefab('prefab/ui/general/UIFenjieMW', names, () => (
  <Page title="星魂分解" purse={[itemType.starSoulCoin]} gap="small">
    <sprite frame="image/mingwen/hearth">
      <sprite name="furnace" frame="image/mingwen/furnace" x={-120} y={-8} />
      <Column gap="hair" width={240} x={150}>
        <Line size="headline" tone="cream" align="center">可得碎片</Line>
        <Amount name="fjLabel" size="title" tone="gold" />
      </Column>
    </sprite>
    <Board kind="deep" column height={250} padding={[16, 12]}>
      <List name="fjcontent" across={5} />
      <Note name="trayHint" align="center" floating>点击下方的星魂，投入炉中</Note>
    </Board>
    <Heading>背包</Heading>
    <List name="listContent" across={5} empty={{ title: '一颗不剩' }} />
    <Centre>
      <OfferedGrade name="pzzi" />
    </Centre>
    <PickButtons all="一键兑换" melt="兑换" />
  </Page>
));

/**
 * The whole tile is the button, and the item cell inside is only a picture. Taps must therefore be
 * bound to the tile.
 */
export const tilePrefab = new Prefab(['soul'], () => (
  <node name="tile" width={104} height={104} button>
    <ItemCell name="soul" size="small" />
  </node>
));
