/*
 * Builds the picture of the alliance hall: a garden with its doors, the boss and falling petals,
 * and over it a board with the alliance's figures and one for chat. Nothing here reads the game's
 * state. The controller fills the nodes through the keys listed in `names`, so a key that it uses
 * must stand both in that list and in the tree. A door derives its node names from its `of`, which
 * ties that word to the controller's button and dot keys.
 */
import { definePrefab, type Node, type NodeProps, tween, VIEW } from '#engine';
import {
  Bar,
  Board,
  Column,
  Figure,
  Icon,
  Line,
  NamePlate,
  Note,
  RedDot,
  Row,
  ScenePage,
  Spring,
} from '#kit';
import { AllianceFlag } from '#shared/alliance/index';

/**
 * Shared with the controller, which fills as many labels as are built here.
 */
export const CHAT_LINES = 3;

/** Turns a point of the garden's picture into a point of the view. */
const inGarden = (x: number, y: number) => ({ x: x - VIEW.width / 2, y: VIEW.height / 2 - y });

interface DoorProps extends NodeProps {
  /** The key after which its picture, its button "btn_…" and its dot "red_…" are named. */
  of: string;
  title: string;
}

/** A door of the hall. Its name hangs half below the picture, and answers taps too. */
const Door = ({ of, title, ...props }: DoorProps) => (
  <column name={`btn_${of}`} gap={-22} button={0.95} {...props}>
    <sprite frame={`alliance/door_${of}`} />
    <NamePlate name={`plate_${of}`} size="label" width={136}>
      {title}
    </NamePlate>
    <RedDot name={`red_${of}`} x={68} stretch={{ bottom: 20 }} />
  </column>
);

function Petal({ number }: { number: number }): Node {
  // Spreads the petals without chance: number 0 starts at x -280, number 1 at -183, number 7 at
  // 399.
  const petal = <sprite frame="alliance/petal" x={number * 97 % 700 - 280} y={820} />;
  // A later petal waits longer, number 7 for 9.1 seconds. The fall takes y from 820 to -820 while
  // x drifts 160 to the left.
  const fall = tween(petal).delay(number * 1.3).by(11, { x: -160, y: -1640, angle: 700 });
  // A step of no duration undoes the shift, so that the next round starts from the same place.
  // Without it the petal would sink further with each round.
  fall.by(0, { x: 160, y: 1640 }).repeatForever().start();
  return petal;
}

const Garden = () => (
  <sprite frame="image/alliance/garden" {...VIEW}>
    <Door of="overview" title="联盟总览" {...inGarden(370, 501)} />
    <Door of="history" title="联盟记录" {...inGarden(100, 711)} />
    <Door of="war" title="联盟战" {...inGarden(630, 701)} />
    <Column name="btn_boss" width={340} gap="hair" button={0.95} {...inGarden(370, 935)}>
      <Figure name="boss" height={250} />
      <node height={44} />
      <NamePlate name="bossName" size="label" />
      <Bar name="bossHp" colour="red" />
      <RedDot name="red_boss" stretch={{ right: -10, bottom: 60 }} />
    </Column>
    <Door of="technology" title="联盟科技" {...inGarden(140, 1236)} />
    <Door of="shop" title="联盟商店" {...inGarden(604, 1236)} />
    {Array.from({ length: 8 }, (_, number) => <Petal number={number} />)}
  </sprite>
);

// dprint-ignore
const names = [
  'flag', 'leagueName', 'level', 'power', 'boss', 'bossName', 'bossHp', 'chatLines', 'noChat', 'btn_overview',
  'btn_history', 'btn_war', 'btn_boss', 'btn_technology', 'btn_shop', 'btn_chat', 'plate_war', 'red_overview',
  'red_war', 'red_boss', 'red_technology',
] as const;

/**
 * The chat labels must stay the first children of `chatLines`, before `noChat`, because the
 * controller picks them by position.
 */
export const hallPrefab = definePrefab(
  'prefab/ui/lianmeng/UILianmengHall',
  names,
  () => (
    <ScenePage scene={<Garden />} title="联盟">
      <Board kind="glass" gap="medium">
        <AllianceFlag name="flag" height={126} />
        <Column gap="hair" grow={1}>
          <Line name="leagueName" size="title" tone="gold" />
          <Row>
            <Line name="power" tone="cream" grow={1} />
            <Line name="level" tone="cream" />
          </Row>
        </Column>
      </Board>
      <Spring />
      <Board name="btn_chat" kind="glass" height={136} gap="medium" button={0.98}>
        <Icon of="chat" size={64} />
        <Column name="chatLines" gap="none" grow={1}>
          {Array.from({ length: CHAT_LINES }, () => <Note tone="cream" mayCut />)}
          <Note name="noChat" tone="cream">还没有人说话，去和盟友打个招呼吧</Note>
        </Column>
      </Board>
    </ScenePage>
  ),
);
