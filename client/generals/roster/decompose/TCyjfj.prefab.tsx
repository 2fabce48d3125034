/*
 * Lays out the page where spare cards are moved from the upper list into a tray and melted. The
 * names `num`, `btn_all` and `btn_fj` are on no node written here, so the components in the tree
 * have to supply them. `quality` has no frame and `trayHint` no condition of its own: `refresh` in
 * `TCyjfj` sets both after a change.
 */
import { g_prefabPath } from '#core/resPath';
import { definePrefab, Prefab } from '#engine';
import { Amount, Board, Heading, ItemCell, List, Note, Page, Poster, Row, Spring } from '#kit';
import { SOUL_COIN } from '#rules/generals/growth';
import { PickButtons } from '#shared/picking/index';

const HUA_TUO = 47;

export const decomposePrefab = definePrefab(
  g_prefabPath.TCyjfj,
  ['listContent', 'fjcontent', 'trayHint', 'quality', 'num', 'btn_all', 'btn_fj', 'btn_back'],
  () => (
    <Page title="武将分解" purse={[SOUL_COIN]} gap="small">
      <Poster
        colour="amber"
        general={HUA_TUO}
        title="妙手回魂"
        words={'多出来的武将卡，\n熬得出一锅鸡魂币。'}
      />
      <List
        name="listContent"
        across={5}
        empty={{ title: '没有多余的武将卡', words: '重复招募到的武将会变成卡片。' }}
      />
      <Heading>待分解</Heading>
      <Board kind="deep" column>
        <List name="fjcontent" across={5} height={236} />
        <Note name="trayHint" size="body" floating y={30}>点一下上面的卡片，放进来一张</Note>
        <Row>
          <Note size="body">全选</Note>
          <sprite name="quality" width={90} height={50} />
          <Spring />
          <Note size="body">可获得</Note>
          <Amount of={[SOUL_COIN, 1]} tone="good" />
        </Row>
      </Board>
      <PickButtons all="一键全选" melt="分解" />
    </Page>
  ),
);

/**
 * Both cells are filled by `setCell`, which finds the card by this name.
 */
export const candidateCell = new Prefab([], () => <ItemCell name="card" button />);
export const chosenCell = new Prefab([], () => <ItemCell name="card" size="small" button />);
