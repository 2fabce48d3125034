import { definePrefab } from '#engine';
import { Column, Dialog, gaps, Key, Keys, Prose } from '#kit';

export const alertPrefab = definePrefab(
  'prefab/hall/alert',
  ['sname', 'txt_ms', 'btn_go', 'btn_back'],
  () => (
    <Dialog title="系统提示" titleName="sname" close={false}>
      <Column padding={[gaps.large, 0]}>
        <Prose name="txt_ms" size="label" tone="ink" align="center" lines={24} />
      </Column>
      <Keys>
        <Key name="btn_back" colour="blue">返回</Key>
        <Key name="btn_go">确定</Key>
      </Keys>
    </Dialog>
  ),
);
