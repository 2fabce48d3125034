/*
 * Lays out the lord's window: identity at the top, the figure in its hall beside the stat sheet,
 * then tabs and the page of skills. Part of the tree depends on other features, since side buttons
 * and tabs are made from doorPlaces and tabPlaces. The stat rows, their node names and the values
 * that the window writes all come from `statLines`. The tree starts on the skills, with
 * `otherPages` inactive until a tab of another feature is entered.
 */
import { g_prefabPath } from '#core/resPath';
import { definePrefab } from '#engine';
import {
  Art,
  Avatar,
  Bar,
  Board,
  Button,
  Column,
  CONTROL,
  Fact,
  Heading,
  Icon,
  levelText,
  Line,
  NamePlate,
  Note,
  Page,
  Purse,
  RedDot,
  RoundButton,
  Row,
  Scroll,
  SideButton,
  Spring,
  Tab,
  Tabs,
  Tag,
} from '#kit';
import { itemType } from '#rules/items';
import type { LordStat } from '#rules/lord/sheet';
import { slotLevels } from '#rules/lord/skills';
import { lordArt, LordIcon } from '#shared/lord/index';
import { doorPlaces, tabPlaces } from './places.ts';

/**
 * The size of a lord on foot. The window multiplies it by 0.7 when he rides, which gives 1.085.
 */
export const FIGURE_SCALE = 1.55;

/** The lines of the sheet, from the top. */
export const statLines = [
  ['hp', 'hpnum', '生命值:'],
  ['atk', 'attnum', '攻击力:'],
  ['armor', 'defnum', '护甲:'],
  ['crit', 'crinum', '暴击率:'],
  ['critdmg', 'criattnum', '暴击伤害:'],
  ['aspd', 'speeknum', '速度:'],
  ['penetrate', 'pojianum', '破甲:'],
] as const satisfies [LordStat, node: string, caption: string][];

const Identity = () => (
  <Row>
    <Avatar name="head" rim="gold" />
    <Column gap="none" grow={1}>
      <Row gap="hair">
        <Line name="playerName" size="headline" tone="strong" grow={1} />
        <Row gap="none">
          <Note>ID:</Note>
          <Note name="id" />
        </Row>
      </Row>
      <Row height={40}>
        <Line name="label_lv" />
        <Bar name="pro_jingyan" height={32} grow={1} />
      </Row>
    </Column>
    <node name="btn_name" width={CONTROL} height={CONTROL} button={0.9}>
      <Art of="round_blue" />
      <Icon of="edit" size={42} y={2} />
    </node>
  </Row>
);

/**
 * The figure is clipped to the hall, while the power plate and the side buttons stand outside the
 * clipped node, as the buttons reach over its left and top edges. Title and prompt have a higher
 * zIndex than the figure and so are drawn over it. The dot of a door is named after it with `Red`
 * added, and bindPlaces looks it up by that rule.
 */
const Hall = () => (
  <node width={292} height={384}>
    <sprite frame={lordArt('hall')} stretch />
    <node stretch={{ left: 6, right: 6, top: 6, bottom: 6 }} clips>
      <node x={34} y={-104}>
        <puppet name="figure" zIndex={1} />
        <node name="title" zIndex={3} />
        <node name="chadd" width={150} height={44} y={236} zIndex={3} button>
          <Tag colour="jade">+ 称号</Tag>
          <RedDot name="chaddRed" />
        </node>
      </node>
    </node>
    <NamePlate name="zlnum" size="label" height={42} stretch={{ left: 70, right: 2, bottom: 12 }} />
    <Column gap="none" stretch={{ left: -8, top: -6 }}>
      {doorPlaces().map(({ name, label, feature }) => (
        <SideButton name={name} icon={feature.icon} dot={`${name}Red`}>{label}</SideButton>
      ))}
      <SideButton name="btn_bj" icon="armour">宝甲</SideButton>
    </Column>
  </node>
);

/**
 * A row takes its icon from the stat and its node name from the second entry: 'crit' uses
 * `stat_crit` and is filled through `crinum`. A new entry in `statLines` therefore adds the row,
 * the declared name and the value at once, but it needs an icon of that name.
 */
const Sheet = () => (
  <Board name="pksx" column gap="none" padding={[6, 14, 12, 14]} grow={1}>
    <Row>
      <Line size="headline" tone="strong" grow={1}>PK属性</Line>
      <RoundButton name="btn_sxAll" sign="look" />
    </Row>
    {statLines.map(([stat, name, caption]) => (
      <Row gap="hair" height={40}>
        <LordIcon of={`stat_${stat}`} size={32} />
        <Fact name={name} of={caption} grow={1} />
      </Row>
    ))}
  </Board>
);

/** One of the battle's skill slots in small. */
const Slot = ({ level }: { level: number }) => (
  <Art of="sidePlate" width={68} height={68}>
    <sprite name="held" width={56} height={56} />
    <Line name="empty" tone="cream" align="center">空</Line>
    <Art name="locked" of="lock" size={30} y={6}>
      <Line size="note" tone="cream" align="center" y={-26}>{levelText(level)}</Line>
    </Art>
  </Art>
);

/**
 * There is one slot for each entry of `slotLevels`, and drawSlots matches them to the equipped
 * skills by position, so `slots` must hold nothing else. The names inside a slot repeat, which is
 * why they are read slot by slot and are not declared for the whole prefab. `jnContent` is empty
 * here and gets its items from the window.
 */
const Skills = () => (
  <Column name="skillsPage" grow={1}>
    <Row>
      <Row name="slots">{slotLevels.map((level) => <Slot level={level} />)}</Row>
      <Spring />
      <Purse name="goldLabel" width={196} />
      <Button name="btn_jndcz" size="small" colour="red" width={118}>重置</Button>
    </Row>
    <Scroll>
      <Column name="jnContent" gap="small" />
    </Scroll>
  </Column>
);

/** The tabs of the lord's pages. A single page needs none, and gets a heading. */
function Pages() {
  // Without tabs there is no `btn_jn` in the tree at all; bindPlaces returns early in the same
  // case.
  const tabs = tabPlaces();
  if (tabs.length === 0) return <Heading name="jiemianName">技能</Heading>;
  return (
    <Tabs name="btnNode">
      <Tab name="btn_jn" dot="btn_jnRed">技能</Tab>
      {tabs.map(({ name, label }) => <Tab name={name} dot={`${name}Red`}>{label}</Tab>)}
    </Tabs>
  );
}

/**
 * Doors, tabs and their dots are left out of this list because they exist only with their
 * features; the window finds them by nameMap. The names of the stat rows are added from
 * `statLines`.
 */
export const lordPrefab = definePrefab(
  g_prefabPath.UIzhug,
  [
    'btn_back',
    'btn_wh',
    'head',
    'playerName',
    'id',
    'btn_name',
    'label_lv',
    'pro_jingyan',
    'figure',
    'title',
    'chadd',
    'chaddRed',
    'btn_bj',
    'zlnum',
    'btn_sxAll',
    'skillsPage',
    'otherPages',
    'slots',
    'goldLabel',
    'btn_jndcz',
    'jnContent',
    ...statLines.map(([, name]) => name),
  ],
  () => (
    <Page title="主公" help="btn_wh" purse={[itemType.coin, itemType.yxCoin]} gap="small">
      <Identity />
      <Row align="stretch">
        <Hall />
        <Sheet />
      </Row>
      <Pages />
      <Skills />
      <node name="otherPages" grow={1} active={false} />
    </Page>
  ),
);
