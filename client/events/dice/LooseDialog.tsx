import type { Node } from '#engine';
import { Dialog, type FrameProps, Line } from '#kit';

/** A dialog without a cross. The blank area around it is the button "block". */
export function LooseDialog(props: FrameProps): Node {
  const dialog = <Dialog close={false} {...props} />, { bg } = dialog.nameMap();
  bg.removeFromParent();
  dialog.addChild(
    <node name="block" stretch button={1}>
      <Line tone="cream" align="center" y={-440}>点击空白区域关闭</Line>
    </node>,
  );
  dialog.addChild(bg).addChild(<node floating stretch blocks zIndex={-1} />);
  return dialog;
}
