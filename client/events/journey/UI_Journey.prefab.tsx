import { numToChinese } from '#core/util/text';
import { definePrefab } from '#engine';
import { Art, Centre, Line, RedDot, ScenePage, Tab, Tabs, Timer } from '#kit';
import { itemType } from '#rules/items';
import { JOURNEY_DAYS } from '#rules/journey';
import { Milestones, PackList, TaskList } from '#shared/activity/index';

/** Where the days stand on the road of the backdrop, from the middle of the node "road". */
export const stations = Array.from({ length: JOURNEY_DAYS }, (_, index) => ({
  x: (index - 3) * 98,
  y: index % 2 ? -28 : -96,
}));

const Station = ({ day }: { day: number }) => (
  <node name={`btn_day${day}`} width={96} height={88} button={0.92} {...stations[day - 1]}>
    <sprite name="plate" frame="journey/number2" />
    <Line name="label" size="note" tone="cream" align="center" y={2}>{`第${numToChinese(day)}天`}</Line>
    <Art name="lock" of="lock" size={40} y={42} />
    <RedDot name="red" stretch={{ right: -4, top: 2 }} />
  </node>
);

export const journeyPrefab = definePrefab(
  'prefab/ui/journey/UIJourney',
  [
    'timeLb',
    'road',
    'traveller',
    'points',
    'btn_daily',
    'btn_theme',
    'btn_packs',
    'dailyRed',
    'themeRed',
    'tasks',
    'packs',
    'btn_back',
  ],
  () => (
    <ScenePage
      title="妖鸡征途"
      scene="image/journey/road"
      purse={[itemType.yxCoin, itemType.coin]}
      gap="small"
    >
      <Centre>
        <Timer name="timeLb" />
      </Centre>
      <node name="road" height={290}>
        <sprite name="traveller" frame="journey/traveller" anchor={[0.5, 0]} />
        {stations.map((_, index) => <Station day={index + 1} />)}
      </node>
      <Milestones name="points" unit="妖鸡积分" />
      <Tabs>
        <Tab name="btn_daily" red="dailyRed">每日任务</Tab>
        <Tab name="btn_theme" red="themeRed">主线闯关</Tab>
        <Tab name="btn_packs">每日礼包</Tab>
      </Tabs>
      <TaskList name="tasks" />
      <PackList name="packs" />
    </ScenePage>
  ),
);
