/*
 * Lays out the egg fair on the shared draw page: the puppet as its scene, buttons for one and ten
 * draws, side buttons and the points milestones. The screen class finds these parts by their node
 * names, so the names here and there have to agree.
 */
import { definePrefab } from '#engine';
import { Centre, Rays, SideButton } from '#kit';
import { DrawPage, Milestones } from '#shared/activity/index';
import { GOLD_STAR, HAMMER } from './record.ts';

/**
 * Shared with the screen class, which lists it among its resources, so that the puppet loaded is
 * the puppet shown.
 */
export const EGG_PUPPET = 'skeleton_data/zadan';

const Fair = () => (
  <sprite frame="image/eggs/fair">
    <Rays y={110} size={760} />
    <puppet name="zadan" path={EGG_PUPPET} y={-50} />
  </sprite>
);

/**
 * A node the screen reads from `nodes` or binds a button to must be in this list and keep its name
 * in the layout.
 */
export const smasheggsPrefab = definePrefab(
  'prefab/ui/Smasheggs/UIsmasheggs',
  [
    'zadan',
    'timeLb',
    'points',
    'taskRed',
    'btn_back',
    'btn_wanfa',
    'btn_dailyTask',
    'btn_buy',
    'btn_shop',
    'btn_rank',
    'btn_jump',
    'btn_one',
    'btn_ten',
  ],
  () => (
    <DrawPage
      title="砸金蛋"
      scene={<Fair />}
      purse={[HAMMER, GOLD_STAR]}
      help="btn_wanfa"
      coin={HAMMER}
      one={{ name: 'btn_one', words: '砸一次' }}
      ten={{ name: 'btn_ten', words: '砸十次' }}
    >
      <Centre gap="huge">
        <SideButton name="btn_dailyTask" icon="task" red="taskRed">任务</SideButton>
        <SideButton name="btn_buy" icon="gift">礼包</SideButton>
        <SideButton name="btn_shop" icon="shop">商城</SideButton>
        <SideButton name="btn_rank" icon="rank">排行</SideButton>
      </Centre>
      <Milestones name="points" unit="积分" />
    </DrawPage>
  ),
);
