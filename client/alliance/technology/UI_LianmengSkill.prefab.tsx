/*
 * Lays out the technology window and the row that its list repeats. Both hold only structure and
 * fixed words; `UI_LianmengSkill` finds the nodes by the listed names and fills them. Parts that
 * exclude each other are all built here, and the controller switches them on and off.
 */
import { definePrefab, Prefab } from '#engine';
import {
  Art,
  Bar,
  Board,
  Button,
  Column,
  Line,
  List,
  Note,
  Page,
  Poster,
  Price,
  Prose,
  Row,
  Spring,
  Tab,
  Tabs,
  Toggle,
} from '#kit';
import { OPENING_LEVEL } from '#rules/alliance/technology';
import { itemType } from '#rules/items';

const ZHUGE_LIANG = 26;

/**
 * The numbers in `tab_1` to `tab_3` and `red_1` to `red_3` are job numbers. The controller builds
 * the name of a dot from its job, so renaming one breaks that lookup.
 */
export const skillPrefab = definePrefab(
  'prefab/ui/lianmeng/UILianmengSkill',
  ['tab_1', 'tab_2', 'tab_3', 'red_1', 'red_2', 'red_3', 'technologies', 'oneClick', 'btn_reset'],
  () => (
    <Page title="联盟科技" purse={[itemType.leagueCoin, itemType.coin]} gap="small">
      <Poster colour="blue" general={ZHUGE_LIANG} title="天工坊" words="联盟技能和自己的武将绑定" />
      <Tabs>
        <Tab name="tab_1" dot="red_1">战士</Tab>
        <Tab name="tab_2" dot="red_2">射手</Tab>
        <Tab name="tab_3" dot="red_3">策士</Tab>
      </Tabs>
      <List name="technologies" gap="medium" />
      <Row height={88}>
        <Button name="btn_reset" size="small" colour="red">一键重置</Button>
        <Spring />
        <Line>一键升级</Line>
        <Toggle name="oneClick" />
      </Row>
    </Page>
  ),
);

/**
 * `costs` and `locked` share the right column and are never shown together. The `next` arrow hangs
 * 20 below the board, bridging the gap to the following row. Its middle lies at 41 + 46 / 2 = 64,
 * which is also the middle of the picture: 14 of padding and half of 100.
 */
export const technologyRow = new Prefab(
  [
    'picture',
    'level',
    'title',
    'stat',
    'bonus',
    'nextBonus',
    'progress',
    'costs',
    'gold',
    'medals',
    'locked',
    'btn_raise',
    'next',
  ],
  () => (
    <Board name="technology" height={186} padding={[8, 14]}>
      <Column gap="none" width={100}>
        <sprite name="picture" height={100} />
        <Note name="level" align="center" />
      </Column>
      <Column gap="hair" grow={1}>
        <Line name="title" />
        <Row gap="hair">
          <Note name="stat" grow={1} />
          <Line name="bonus" size="note" />
          <Art of="arrow" size={22} />
          <Line name="nextBonus" size="note" tone="good" />
        </Row>
        <Bar name="progress" />
      </Column>
      <Column gap="hair" width={140}>
        <Column name="costs" gap="none">
          <Price name="medals" size="note" />
          <Price name="gold" size="note" />
        </Column>
        <Button name="btn_raise" size="small" colour="jade" />
        <Column name="locked" gap="hair">
          <Art of="lock" size={48} />
          <Prose align="center">{`上个技能达到${OPENING_LEVEL}级解锁`}</Prose>
        </Column>
      </Column>
      <sprite name="next" width={46} height={36} stretch={{ left: 41, bottom: -20 }} />
    </Board>
  ),
);
