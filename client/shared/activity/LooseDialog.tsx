import type { Node } from '#engine';
import { Dialog, type FrameProps, Line } from '#kit';

/** A dialog without a cross. The blank area around it is the button "block". */
export function LooseDialog(props: FrameProps): Node {
  const dialog = <Dialog close={false} {...props} />;
  const { bg } = dialog.nameMap();
  bg.removeFromParent();
  dialog.addChild(
    <node name="block" stretch button={1} />,
  );
  dialog.addChild(bg).addChild(<node floating stretch blocks zIndex={-1} />);
  bg.addChild(
    <Line tone="cream" align="center" floating stretch={{ left: 0, right: 0, bottom: -56 }}>
      点击空白区域关闭
    </Line>,
  );
  return dialog;
}
