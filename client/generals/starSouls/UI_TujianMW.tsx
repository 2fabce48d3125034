/*
 * Shows the star souls of the game's table, whether owned or not, with what each yields when
 * melted. Colour tabs and a level choice narrow the list together. Both feed one shared filter,
 * and each change of it selects, sorts and reloads the rows. The button below leads on to the
 * melting window.
 */
import type { StarSoulRow } from '#content/tables/generals/starSouls';
import { G } from '#core/G';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { definePrefab, Prefab } from '#engine';
import {
  Amount,
  Button,
  Buttons,
  Column,
  List,
  Note,
  Page,
  Poster,
  Row,
  Segment,
  Segments,
  setPrice,
} from '#kit';
import { itemType } from '#rules/items';
import { bindLevelFilter, byLevel, FilterButton, LevelChoice, setSoulRow, SoulRow } from './pieces.tsx';
import { UI_FenjieMW } from './UI_FenjieMW.ts';

/** The filter's buttons, by the number of the colour that each shows; 0 is all. */
const typeButtons = ['btn_type0', 'btn_type1', 'btn_type2', 'btn_type3'] as const;

/**
 * The tab words stand in the order of typeButtons, so the position of a word is also the number of
 * the colour it filters by.
 */
const codexPrefab = definePrefab('prefab/ui/general/UITujianMW', [
  ...typeButtons,
  'btn_shaxuan',
  'bg_btn',
  'list',
  'btn_fenjie',
], () => (
  <Page title="星魂图鉴" gap="small">
    <Poster colour="plum" general={46} title="二十七宿" words={'本该有二十八颗，\n昴日鸡下凡闹事去了。'} />
    <Row>
      <Segments grow={1}>
        {['全部', '红', '绿', '蓝'].map((words, type) => <Segment name={typeButtons[type]}>{words}</Segment>)}
      </Segments>
      <FilterButton />
    </Row>
    <LevelChoice />
    <List name="list" />
    <Buttons>
      <Button name="btn_fenjie">分解</Button>
    </Buttons>
  </Page>
));

/**
 * The shared row draws the soul itself, and only the yield on its right side belongs to the codex.
 */
const cellPrefab = new Prefab(['worth'], () => (
  <SoulRow>
    <Column gap="none">
      <Note tone="cream" align="center">分解可得</Note>
      <Amount name="worth" tone="cream" />
    </Column>
  </SoulRow>
));

/** The codex of all star souls that there are. */
export class UI_TujianMW extends UIController {
  readonly prefab = codexPrefab;

  protected override onCreated(): void {
    const table = new TableView(this.nodes.list, {
      cellPrefab,
      setItemFun({ cell, worth }, soul: StarSoulRow) {
        setSoulRow(cell, soul, { outline: '#360e00', levelSign: 'Lv:' });
        // The yield is the same decompose value from which the melting window adds up its sum.
        setPrice(worth, [itemType.starSoulCoin, soul.decompose]);
      },
    });
    // The first view shows colour 1 at level 1. The opening tab and the level choice below must
    // start from the same values, or the buttons would not match the list.
    const filter = { type: 1, level: 1 };
    const show = (change: Partial<typeof filter>) => {
      // The change is merged into the kept filter, so the other half survives: choosing colour 2
      // while level 3 is set shows colour 2 at level 3.
      const { type, level } = Object.assign(filter, change);
      // A 0 in either half lets everything through, so type 0 with level 3 gives level 3 in all
      // colours.
      const souls = Object.values(G.gc.davids).filter(({ types, lv }) =>
        (!type || types === type) && (!level || lv === level)
      );
      // The filtered array is new, so sorting it leaves the game's table in its own order.
      table.setData(souls.sort(byLevel)).reload();
    };
    const tab = (type: number) => () => show({ type });
    this.onTabs({ btn_type0: tab(0), btn_type1: tab(1), btn_type2: tab(2), btn_type3: tab(3) }, 'btn_type1');
    // The level choice passes on only its own half and leaves the colour to the filter.
    bindLevelFilter(this.nodes, filter.level, (level) => show({ level }));
    this.onButtons({ btn_fenjie: () => UI_FenjieMW.show() });
  }
}
