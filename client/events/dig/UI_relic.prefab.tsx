/*
 * Builds the node tree of the relic: the vault with its field of tiles, the pickaxes and the
 * compass, the week's boxes, the side buttons, and two covers that lie over the whole page. What
 * depends on the floor starts out empty and is filled by the screen, such as the tiles in
 * `tableView` and the chances in `gl`. The covers start inactive, one for explaining a week's
 * reward and one for the change of floor.
 */
import { g_heroRes } from '#core/resPath';
import { definePrefab } from '#engine';
import {
  Art,
  Awards,
  Board,
  Button,
  Column,
  Line,
  night,
  Note,
  Row,
  ScenePage,
  SideButton,
  Spring,
} from '#kit';
import { itemType } from '#rules/items';
import { bareIconOf } from '#core/display/itemLook';
import { COMPASS, OLD_COIN, pickaxes } from './record.ts';
import { DOOR, FIELD_Y } from './tiles.tsx';
import { WeekBoxes } from './WeekBoxes.tsx';

/**
 * The screen lists all of these as its resources. The lord and the door stand in the tree below,
 * while the chips and the find are played on a tile when it is struck.
 */
export const puppets = {
  lord: g_heroRes[0].spinePath,
  door: 'skeleton_data/relicDoor',
  chips: 'skeleton_data/relicChips',
  uncovered: 'skeleton_data/relicFind',
};

/** `gl` lists the boxes' chances, and `leida` is the sweep of the compass. */
const Vault = () => (
  <sprite frame="image/dig/vault">
    <Board name="gl" kind="glass" column gap="none" padding={[8, 12]} width={214} x={-250} y={490} />
    <Column gap="small" width={230} x={246} y={486}>
      <Board kind="glass" padding={[10, 6]}>
        <Note name="boxNum" tone="gold" align="center" grow={1} />
      </Board>
      <Button name="btn_next" size="small" colour="jade">下一层</Button>
    </Column>
    <node name="field" y={FIELD_Y}>
      <puppet name="open" path={puppets.door} {...DOOR} />
      <node name="tableView" />
      <puppet name="role" path={puppets.lord} {...DOOR} />
      <sprite name="leida" frame="dig/radar" y={-154} scale={2} active={false} />
    </node>
  </sprite>
);

/**
 * Serves both the pickaxes and the compass. A note makes the button narrower, 130 instead of 176,
 * and fills the lowest line; a pickaxe has none, so its line starts empty. The halo starts hidden,
 * since nothing is chosen while the tree is built.
 */
const ToolButton = ({ name, type, note }: { name: string; type: number; note?: string }) => (
  <Board name={name} height={156} width={note ? 130 : 176} button>
    <node stretch>
      <sprite frame={bareIconOf(type)} width={78} height={78} sizing="contain" y={34} />
      <Line name="num" size="body" align="center" y={-19} stretch={{ left: 4, right: 4 }} />
      <Note name="durable" tone="ink" align="center" y={-50} stretch={{ left: 4, right: 4 }}>{note}</Note>
      <Art name="pitch_on" of="halo" stretch active={false} />
    </node>
  </Board>
);

// dprint-ignore
const names = [
  'titleLb', 'gl', 'boxNum', 'field', 'open', 'tableView', 'role', 'leida', 'pick', 'weektime', 'weekBox', 'proBg',
  'red', 'tips', 'awardtips', 'weekAwards', 'jumpSkin', 'btn_back', 'btn_exp', 'btn_next', 'btn_tanbao', 'btn_task',
  'btn_buy', 'btn_shop', 'btn_autoTrue', 'btn_autoFalse',
] as const;

export const relicPrefab = definePrefab('prefab/ui/relic/UIrelic', names, () => {
  // The pickaxe buttons all bear the same name, so the screen tells them apart by their order,
  // which must remain that of `pickaxes`.
  const page = (
    <ScenePage
      title="遗迹"
      titleName="titleLb"
      scene={<Vault />}
      purse={[itemType.yxCoin, OLD_COIN]}
      help="btn_exp"
      gap="small"
    >
      <Spring />
      <Row gap="hair">
        <Row name="pick" gap="hair">{pickaxes.map((type) => <ToolButton name="btn_pick" type={type} />)}</Row>
        <Spring />
        <ToolButton name="btn_tanbao" type={COMPASS} note="探宝" />
      </Row>
      <WeekBoxes />
      <Row gap="large" padding={[0, 8]}>
        <SideButton name="btn_task" icon="task" red="red">任务</SideButton>
        <SideButton name="btn_buy" icon="gift">礼包</SideButton>
        <SideButton name="btn_shop" icon="shop">宝库</SideButton>
        <Spring />
        <Button name="btn_autoTrue">自动挖宝</Button>
        <Button name="btn_autoFalse" colour="red">关闭自动</Button>
      </Row>
    </ScenePage>
  );
  // Added after the page's own parts, so that it lies over them. It fills the page and is itself
  // the button that closes it, so a tap beside the small board is enough.
  page.addChild(
    <node name="tips" stretch button={1} active={false}>
      <Board name="awardtips" kind="glass">
        <Awards name="weekAwards" clickable={false} />
      </Board>
    </node>,
  );
  // Darkens the page while the floor changes: the screen fades it in, asks for the next floor and
  // fades it out again. It comes last, to cover the explanation as well.
  page.addChild(<Art name="jumpSkin" of="blank" color={night} stretch button={1} active={false} />);
  return page;
});
