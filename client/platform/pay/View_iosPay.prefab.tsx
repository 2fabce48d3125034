/*
 * Lays out a dialog with a price line, a framed picture with an hourglass in the same frame, and a
 * save button.
 */
import { definePrefab } from '#engine';
import { Art, Button, Buttons, Centre, Dialog, Hourglass, Line, Prose } from '#kit';

/**
 * The controller takes its nodes by these names, so a rename has to be made there too.
 */
export const iosPayPrefab = definePrefab(
  'prefab/ui/hallUI/iosPay',
  ['load2', 'payImg', 'price', 'btn_save', 'btn_back'],
  () => (
    <Dialog title="扫码支付">
      <Line name="price" size="headline" tone="strong" align="center" />
      <Centre>
        <Art of="board_deep" width={380} height={380}>
          <Hourglass name="load2" />
          <sprite name="payImg" width={340} height={340} />
        </Art>
      </Centre>
      <Prose align="center">保存图片后扫码付款，回到游戏即可到账。</Prose>
      <Buttons>
        <Button name="btn_save">保存图片</Button>
      </Buttons>
    </Dialog>
  ),
);
