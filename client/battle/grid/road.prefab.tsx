import { Prefab } from '#engine';

/** The box reaches up to where shots aim, and far enough down for the blades to meet whoever passes below. */
export const roadPre = new Prefab(
  ['icon5', 'seatFrame', 'icon7', 'zlicon', 'attackZl', 'dartPar', 'isHave', 'roadselect'],
  () => (
    <node name="road" width={78} height={140} anchor={[0.5, 60 / 140]}>
      <node name="roadselect" y={-30} active={false} />
      <node name="icon5" width={88} height={96} anchor={[0.5, 0.3]} button={0.92} active={false}>
        <sprite name="seatFrame" frame="textrue/pzk/r0" />
        <sprite name="isHave" frame="textrue/pzk/isHave" y={44} active={false} />
      </node>
      <sprite name="icon7" frame="textrue/pzk/icon7" active={false} />
      <puppet name="zlicon" active={false} />
      <puppet name="attackZl" active={false}>
        <node name="dartPar" y={20} />
      </puppet>
    </node>
  ),
);
