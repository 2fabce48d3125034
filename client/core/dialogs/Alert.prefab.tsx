/*
 * Lays out the alert without a close button in its frame, so the two buttons are the way out.
 * `Alert.init` hides whichever of them has no callback.
 */
import { definePrefab } from '#engine';
import { Button, Buttons, Column, Dialog, gaps, Prose } from '#kit';

export const alertPrefab = definePrefab(
  'prefab/hall/alert',
  ['sname', 'txt_ms', 'btn_go', 'btn_back'],
  () => (
    <Dialog title="系统提示" titleName="sname" close={false}>
      <Column padding={[gaps.large, 0]}>
        <Prose name="txt_ms" size="label" tone="ink" align="center" lines={24} />
      </Column>
      <Buttons>
        <Button name="btn_back" colour="blue">返回</Button>
        <Button name="btn_go">确定</Button>
      </Buttons>
    </Dialog>
  ),
);
