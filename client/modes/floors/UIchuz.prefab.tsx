/*
 * Sets out the tower's screen and the two cells that close its list, the roof above and the ground
 * below. The heights are exported because UIchuz.ts needs them twice, as sizes of the cells and to
 * work out the height of the whole list.
 */
import { g_prefabPath } from '#core/resPath';
import { definePrefab, Prefab, VIEW } from '#engine';
import { Bubble, Button, Centre, Currency, Ribbon, RoundButton, Veil } from '#kit';
import { AttrMap } from '#rules/items';

/**
 * Shared by the ribbon, the purses and the back button, which keeps them in one line.
 */
const HEAD_Y = 752;
/** The most room for the tower, which stands on the wall at the foot of the view and may reach the view's top. */
export const TALLEST_LIST = 1400;
export const ROOF_HEIGHT = 530;
export const GROUND_HEIGHT = 230;

/**
 * The list is anchored at its foot, so it grows upwards when UIchuz.ts sets its height, and at
 * TALLEST_LIST its top meets the view's top. What follows it here is drawn over it.
 */
export const towerPrefab = definePrefab(g_prefabPath.UIchuz, ['list', 'btn_back', 'btn_lq', 'lqRed'], () => (
  <Veil shade={1} clips>
    <sprite frame="image/floors/sky" />
    <node name="list" width={VIEW.width} anchor={[0.5, 0]} y={VIEW.height / 2 - TALLEST_LIST} />
    <sprite frame="image/floors/garden" anchor={[0.5, 0]} y={-VIEW.height / 2} />
    <Button name="btn_lq" size="large" red="lqRed" y={-712}>一键领取</Button>
    <sprite frame="floors/beam" anchor={[0.5, 1]} y={VIEW.height / 2} blocks />
    <Ribbon x={-240} y={HEAD_Y} scale={0.78}>聚宝塔</Ribbon>
    <Centre x={84} y={HEAD_Y} gap="medium" height={88} blocks>
      <Currency of={AttrMap.ztCoin.ptype} width={170} />
      <Currency of={AttrMap.mcCoin.ptype} width={170} />
    </Centre>
    <RoundButton name="btn_back" sign="cross" colour="red" x={318} y={HEAD_Y} />
  </Veil>
));

/** The tower's roof, with free sky above it for the title. */
export const roofPrefab = new Prefab(['kuoj', 'hint'], () => (
  <node width={VIEW.width} height={ROOF_HEIGHT}>
    <sprite frame="floors/roof" anchor={[0.5, 0]} y={-ROOF_HEIGHT / 2} />
    <Button name="kuoj" colour="jade" width={220} price={[AttrMap.ztCoin.ptype, 0]} y={-200}>扩建</Button>
    <puppet name="hint" path="skeleton_data/kuojian" clip="a1" x={150} y={-190} />
  </node>
));

/**
 * The advice starts hidden; setItem in UIchuz.ts shows it as long as the tower has no floors.
 */
export const groundPrefab = new Prefab(['advice'], () => (
  <node width={VIEW.width} height={GROUND_HEIGHT}>
    <sprite frame="floors/ground" />
    <Bubble name="advice" tail="below" width={380} x={130} y={590} active={false}>
      塔里还空着呢。用*石材*扩建一层，将军们就开工啦！
    </Bubble>
  </node>
));
