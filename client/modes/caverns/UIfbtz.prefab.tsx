/*
 * Lays out the caverns window: a tab for each cavern, its boss in the scene, the arrows that
 * change the difficulty, and the award with the tries below. `pages` ties each tab to the id,
 * picture and words of its cavern, and `UIfbtz` uses the same table to turn pages. The layout
 * itself holds no state.
 */
import { definePrefab } from '#engine';
import {
  Awards,
  Board,
  Button,
  Centre,
  Column,
  Figure,
  Line,
  Note,
  RoundButton,
  Row,
  ScenePage,
  Spring,
  Stars,
  Tab,
  Tabs,
  Tag,
} from '#kit';

/** The pages of the caverns, in the order of the tabs, which is not that of the caverns' ids. */
export const pages = [
  {
    id: 2,
    button: 'btn_gjsg',
    title: '黄金矿洞',
    picture: 'image/UIfbtz/hjbg',
    words: '金子都在，只是有鸡看着。',
  },
  {
    id: 1,
    button: 'btn_yjkd',
    title: '妖鸡矿洞',
    picture: 'image/UIfbtz/kdbg',
    words: '强化石很硬，鸡的嘴更硬。',
  },
  {
    id: 3,
    button: 'btn_ygzc',
    title: '远古战场',
    picture: 'image/UIfbtz/ygbg',
    words: '前人栽的跟头，都是经验。',
  },
] as const;

/**
 * `zz` is missing here because every tab has a tag of that name. `UIfbtz.draw` finds each one
 * through the name map of its own tab.
 */
const names = [
  'bgicon',
  'btn_gjsg',
  'btn_yjkd',
  'btn_ygzc',
  'keeper',
  'monster',
  'bossName',
  'lvLb',
  'grade',
  'btn_left',
  'btn_right',
  'btnleftred',
  'btnrightred',
  'kdaward',
  'kdNum',
  'words',
  'btn_tzfb',
] as const;

/**
 * The figure is raised by half its scaled height, 320 * 1.3 / 2 = 208, so its lower edge lies at
 * the origin of `keeper`. Squeezing `keeper` upright therefore keeps the boss on the ground;
 * another size or scale needs another `y`.
 */
const Scene = () => (
  <node>
    <sprite name="bgicon" />
    <node name="keeper" y={-172}>
      <Figure name="monster" width={320} height={320} y={208} scale={1.3} />
    </node>
  </node>
);

/** `zz` says what opens a page, `lvLb` names the difficulty, and `kdNum` counts its tries. */
export const cavernPrefab = definePrefab('prefab/uipre/UIfbtz', names, () => (
  <ScenePage scene={<Scene />} title="副本挑战">
    <Tabs>
      {pages.map(({ button, title }) => {
        const tab = <Tab name={button}>{title}</Tab>;
        // Added to the tab itself, so that the tag is found among that tab's nodes.
        tab.addChild(<Tag name="zz" colour="plum" y={-52} />);
        return tab;
      })}
    </Tabs>
    <node height={200} />
    <Line name="bossName" size="title" tone="cream" align="center" />
    <Spring />
    <Centre gap="large">
      <RoundButton name="btn_left" sign="back" dot="btnleftred" />
      <Board column gap="none" width={240}>
        <Line name="lvLb" size="title" align="center" />
        <Stars name="grade" />
      </Board>
      <RoundButton name="btn_right" sign="next" dot="btnrightred" />
    </Centre>
    <Board column gap="medium" padding={28}>
      <Row gap="medium">
        <Awards name="kdaward" size="large" />
        <Column gap="hair" grow={1}>
          <Line size="headline" tone="strong">通关奖励</Line>
          <Note name="words" />
        </Column>
      </Row>
      <Row>
        <Line>今日剩余次数</Line>
        <Line name="kdNum" tone="strong" grow={1} />
        <Button name="btn_tzfb" size="large" colour="red">挑战</Button>
      </Row>
    </Board>
  </ScenePage>
));
