/*
 * Lays out the window of one pair of wings: the figure, two panels to compare levels, and the
 * controls for feeding and wearing. The controls sit together in `owned`, so that one switch hides
 * them for wings the player lacks. `view_wingUP` reaches the nodes by the names listed with the
 * prefab and fills both panels through `setLevelPanel`.
 */
import { definePrefab, type Node } from '#engine';
import { Art, Bar, Board, Button, Buttons, Column, Line, Page, Prose, Row, Showcase } from '#kit';
import { itemType } from '#rules/items';
import { levelsOf } from './record.ts';
import { setWingIcon, setWingName, WingIcon } from './wingCell.tsx';

/**
 * `view_wingUP` gives this to `bounce` too, so layout and animation share one scale.
 */
export const WINGS_SCALE = 0.82;

/**
 * Both panels use the same inner names, so the prefab lists just the panels, and `setLevelPanel`
 * looks the names up within one of them.
 */
const LevelPanel = ({ name, kind }: { name: string; kind: 'plain' | 'chosen' }) => (
  <Board name={name} kind={kind} column padding={14} width={280}>
    <Row>
      <WingIcon name="picture" size={84} />
      <Column gap="none" grow={1}>
        <Line name="wingName" />
        <Line name="level" tone="soft" />
      </Column>
    </Row>
    <Prose name="des" tone={kind === 'chosen' ? 'good' : 'ink'} />
  </Board>
);

/**
 * `shownLevel` counts from 1 and must have a row: level 3 reads index 2, and a level past the rows
 * would throw at `des`. This relies on the rows lying in the order of their levels.
 */
export function setLevelPanel(panel: Node, id: number, shownLevel: number): void {
  const { picture, wingName, level, des } = panel.nameMap();
  setWingIcon(picture, id);
  setWingName(wingName, id);
  level.setString(`lv:${shownLevel}`);
  des.setString(levelsOf(id)[shownLevel - 1].des.join('\n'));
}

export const wingPrefab = definePrefab(
  'prefab/ui/wing/viewwingUP',
  [
    'figure',
    'name',
    'current',
    'next',
    'owned',
    'bar',
    'btn_tjcl',
    'btn_yjtj',
    'btn_sz',
    'btn_xz',
    'btn_qh',
    'btn_back',
  ],
  () => (
    <Page title="翅膀详情" purse={[itemType.coin]} height="fit">
      <Showcase colour="blue" picture="gear/sky">
        <puppet name="figure" y={-52} scale={WINGS_SCALE} />
        <Line name="name" size="title" align="center" y={-158} />
      </Showcase>
      <Row gap="hair">
        <LevelPanel name="current" kind="plain" />
        <Art of="arrow" size={32} />
        <LevelPanel name="next" kind="chosen" />
      </Row>
      <Column name="owned">
        <Bar name="bar" height={36} />
        <Buttons>
          <Button name="btn_tjcl" size="small" width={256} colour="blue">添加材料</Button>
          <Button name="btn_yjtj" size="small" width={256} colour="blue">一键添加</Button>
        </Buttons>
        <Buttons>
          <Button name="btn_sz" colour="jade">佩戴</Button>
          <Button name="btn_xz" colour="blue">卸下</Button>
          <Button name="btn_qh" price="free">吞噬</Button>
        </Buttons>
      </Column>
    </Page>
  ),
);
