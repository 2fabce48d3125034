/*
 * Lays out the pond's page: the lake scene with its angler, a row of side buttons, one button for
 * each bait and the two fishing buttons. It holds no behaviour; the controller reaches the parts
 * through the listed names. The bait buttons are the exception, for they share one name and are
 * reached as children of `btnBait`.
 */
import { definePrefab } from '#engine';
import {
  Art,
  Board,
  Button,
  Buttons,
  Centre,
  Line,
  nameOfItem,
  Note,
  ScenePage,
  SideButton,
  Spring,
} from '#kit';
import { bareIconOf } from '#core/display/itemLook';
import { baits, FISH_COIN } from './record.ts';

/**
 * Kept apart from the layout because the controller needs the same paths, to list them as
 * resources and to play the splash.
 */
export const puppets = { angler: 'skeleton_data/diaoyu', splash: 'skeleton_data/pondSplash' };

/**
 * `float` is an empty node that marks where the line meets the water; the splash and the leaping
 * catch are added to it.
 */
const Pond = () => (
  <sprite frame="image/pond/lake">
    <puppet name="diaoyuAni" path={puppets.angler} x={-200} y={10} />
    <node name="float" x={170} y={-130} />
  </sprite>
);

/**
 * Made once for each entry of `baits`, in that order, which the controller relies on when it pairs
 * a button with its bait by index.
 */
const BaitButton = (type: number) => (
  <Board name="btn_bait" width={200} height={150} button>
    <node stretch>
      <sprite frame={bareIconOf(type)} width={88} height={88} sizing="contain" x={-44} y={18} />
      <Line name="num" align="center" x={46} y={14} width={88} />
      <Note tone="ink" align="center" y={-48}>{nameOfItem(type)}</Note>
      <Art name="xz" of="halo" stretch />
    </node>
  </Board>
);

// dprint-ignore
const names = [
  'diaoyuAni', 'float', 'btnBait', 'mapred', 'taskred', 'btn_back', 'btn_exp', 'btn_map', 'btn_task', 'btn_pay',
  'btn_shop', 'btn_autoTrue', 'btn_diaoyu',
] as const;

export const fishpondPrefab = definePrefab(
  'prefab/ui/fishpond/UIfishpond',
  names,
  () => (
    <ScenePage title="鱼塘" scene={<Pond />} purse={[FISH_COIN]} help="btn_exp" gap="medium">
      <Spring />
      <Centre gap="huge">
        <SideButton name="btn_map" icon="fishCoin" red="mapred">图鉴</SideButton>
        <SideButton name="btn_task" icon="task" red="taskred">任务</SideButton>
        <SideButton name="btn_pay" icon="gift">礼包</SideButton>
        <SideButton name="btn_shop" icon="shop">商店</SideButton>
      </Centre>
      <Centre name="btnBait" gap="medium">{baits.map(BaitButton)}</Centre>
      <Buttons>
        <Button name="btn_autoTrue" size="large" colour="blue">自动钓鱼</Button>
        <Button name="btn_diaoyu" size="large">钓鱼</Button>
      </Buttons>
    </ScenePage>
  ),
);
