/*
 * Lays out the tutorial overlay as a tree of named nodes, which guide.ts binds and then moves,
 * resizes and switches on or off. The face is shifted by half the view, so its children are placed
 * from the view's corner, with VIEW.width / 2 as the middle. Order matters in the tree: the finger
 * comes after the shades, rings and bubble, and so lies over them.
 */
import { definePrefab, type NodeProps, VIEW } from '#engine';
import { Art, backing, Button, Centre, Column, NamePlate, night, Prose } from '#kit';
import { rolePath } from '#rules/roles';

/** 诸葛亮 does the talking. */
export const SPEAKER = rolePath(26);
export const FINGER = 'skeleton_data/finger';
/** How far the speaker and his words reach above and below their middle. */
export const TALK_REACH = 150;

/**
 * The size is a start value, as ring() fits it to the target's box.
 */
const Ring = (props: NodeProps) => <sprite frame="tutorial/ring" width={100} height={100} {...props} />;

/**
 * Hidden until a step has words; then either lb or lbGuider shows them, depending on isRich.
 */
const Talk = () => (
  <node name="btntalk" active={false}>
    <puppet path={SPEAKER} clip="idle" x={-252} y={-136} scale={1.6} />
    <Column x={104} y={-20} width={476} gap="hair">
      <Column padding={[18, 22]} use={backing('bubble_left')} blocks>
        <Prose name="lb" size="label" tone="ink" />
        <Prose name="lbGuider" size="label" tone="ink" rich />
      </Column>
      <Centre>
        <NamePlate name="how" width={360} blocks />
      </Centre>
    </Column>
  </node>
);

/** Four shades leave the target free, for the eye and for the finger. */
export const guidePrefab = definePrefab(
  'prefab/global/guide',
  ['face', 'blockBg', 'spot', 'goal', 'finger', 'btntalk', 'lb', 'lbGuider', 'how', 'skip', 'btnjump'],
  () => (
    <node {...VIEW}>
      <node name="face" x={-VIEW.width / 2} y={-VIEW.height / 2}>
        <node name="blockBg">
          {[0, 1, 2, 3].map(() => <Art of="blank" color={night} anchor={[0, 0]} {...VIEW} blocks />)}
        </node>
        <Ring name="spot" />
        <Ring name="goal" />
        <Talk />
        <puppet name="finger" path={FINGER} clip="animation" />
        <node name="skip" width={150} height={72} blocks>
          <Button name="btnjump" size="small" colour="blue">跳过</Button>
        </node>
      </node>
    </node>
  ),
);
