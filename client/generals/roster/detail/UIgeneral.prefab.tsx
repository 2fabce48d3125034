/*
 * Lays out the window of one general: a header with portrait and figures, a bar of tabs, the five
 * pages under it, and the purses. It holds structure and fixed labels, while numbers, pictures and
 * visibility are set at run time through the named nodes. The name lists at the end, joined with
 * those of the page modules, tell definePrefab which nodes the window and its tabs reach as
 * nodes.x. A node that is renamed in the layout must be renamed in its list and in the code that
 * uses it.
 */
import { g_prefabPath } from '#core/resPath';
import { definePrefab, type Node } from '#engine';
import {
  Bar,
  Button,
  Column,
  Currency,
  Fact,
  Note,
  Page,
  Purse,
  PurseBar,
  Row,
  Spring,
  Tab,
  Tabs,
} from '#kit';
import { COIN, EQUIP_COIN, SOUL_COIN } from '#rules/generals/growth';
import { Badge, Portrait } from '../pieces.tsx';
import { attributeNames, AttributesPage } from './attributes.prefab.tsx';
import { equipmentNames, EquipmentPage } from './equipment.prefab.tsx';
import { exchangeNames, ExchangePage, resetNames, ResetPage, SkillsPage } from './pages.prefab.tsx';

/** The widths of the purses: gold runs to the longest numbers, and a general's cards to the shortest. */
const PURSE = 171;
const GOLD_PURSE = 194;
const CARD_PURSE = 148;

/**
 * The four widths come to 194 + 171 + 148 + 171 = 684, before gaps and padding, so widening one
 * purse takes room from the others. The cards purse has no fixed currency: the window gives it the
 * icon and count of the general on show.
 */
const Purses = () => (
  <PurseBar name="purses" gap="hair" padding={[0, 6, 0, 0]}>
    <Currency of={COIN} plus="btn_adcoin" width={GOLD_PURSE} />
    <Currency of={SOUL_COIN} plus="btn_adjx" width={PURSE} />
    <Purse name="cards" plus="btn_adcard" width={CARD_PURSE} />
    <Currency of={EQUIP_COIN} plus="btn_adequipcoin" width={PURSE} />
  </PurseBar>
);

/**
 * The entries column is left empty here. The window fills it with one side button for each entry
 * that applies to the general.
 */
const Header = () => (
  <Row gap="medium" align="stretch" padding={[0, 0, 8, 0]}>
    <Portrait lane>
      <Column name="entries" gap="none" stretch={{ left: 2, top: 10 }} />
    </Portrait>
    <Column gap="hair" grow={1}>
      <Row gap="hair">
        <Badge name="nation" />
        <Badge name="job" />
        <Spring />
        <sprite name="quality" width={90} height={50} />
      </Row>
      <Fact name="power" of="战力" />
      <Fact name="attack" of="攻击力" />
      <Fact name="rank" of="段位" />
      <Fact name="level" of="等级" />
      <Bar name="levelBar" height={22} />
      <Note name="source" align="center" />
      <Spring />
      <Row gap="hair">
        <Button name="btn_xz" size="small" colour="red" grow={1}>下阵</Button>
        <Button name="btn_pf" size="small" colour="blue" grow={1}>皮肤</Button>
      </Row>
    </Column>
  </Row>
);

function build(): Node {
  const page = (
    <Page title="武将" titleName="name" gap="small">
      <Header />
      <Tabs>
        <Tab name="btn_sx">属性</Tab>
        <Tab name="btn_jn">技能</Tab>
        <Tab name="btn_equip" dot="equipRed">装备</Tab>
        <Tab name="btn_cz">重置</Tab>
        <Tab name="btn_dh">分解</Tab>
      </Tabs>
      <AttributesPage />
      <SkillsPage />
      <EquipmentPage />
      <ResetPage />
      <ExchangePage />
    </Page>
  );
  // Added to the finished page node itself, not passed to Page among its children.
  page.addChild(<Purses />);
  return page;
}

const purseNames = ['btn_adcoin', 'btn_adjx', 'btn_adcard', 'btn_adequipcoin', 'cards'] as const;
/**
 * Apart from entries, these are filled once when the window opens, since raising the general
 * doesn't change them; the likeness can still change its skin later.
 */
const portraitNames = [
  'name',
  'plate',
  'likeness',
  'stars',
  'entries',
  'nation',
  'job',
  'quality',
  'source',
] as const;
/**
 * These are written again on each update of the general.
 */
const figureNames = ['power', 'attack', 'rank', 'level', 'levelBar'] as const;
const buttonNames = [
  'btn_sx',
  'btn_jn',
  'btn_equip',
  'btn_cz',
  'btn_dh',
  'btn_xz',
  'btn_pf',
  'btn_back',
] as const;

/**
 * The last three names are listed by hand, because SkillsPage comes without a list of its own and
 * equipRed is the dot on a tab declared above.
 */
export const generalPrefab = definePrefab(g_prefabPath.UIgeneral, [
  ...purseNames,
  ...portraitNames,
  ...figureNames,
  ...buttonNames,
  ...attributeNames,
  ...equipmentNames,
  ...resetNames,
  ...exchangeNames,
  'skillsPage',
  'skills',
  'equipRed',
], build);
