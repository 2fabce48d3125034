/*
 * Lays out the rename dialog, whose texts and buttons `view_editName` reaches by node name.
 * `terms` is empty here because the controller writes the length limit into it. The button's price
 * is the same `renamePrice` that `confirm` checks, so the two cannot disagree.
 */
import { definePrefab } from '#engine';
import { Button, Buttons, Dialog, Field, Note, Prose, RoundButton, Row } from '#kit';
import { itemType } from '#rules/items';
import { longestName, renamePrice } from '#rules/names';

export const renamePrefab = definePrefab(
  'prefab/ui/zhugong/vieweditName',
  ['inputNode', 'terms', 'btn_random', 'btn_edit', 'btn_close'],
  () => (
    <Dialog title="改名" close="btn_close">
      <Prose align="center">好名字能吓退三里外的鸡。</Prose>
      <Row>
        <Field name="inputNode" placeholder="请输入新名字" maxLength={longestName} grow={1} />
        <RoundButton name="btn_random" sign="again" />
      </Row>
      <Note name="terms" align="center" />
      <Buttons>
        <Button name="btn_edit" colour="jade" size="large" price={[itemType.yxCoin, renamePrice]}>
          就叫这个
        </Button>
      </Buttons>
    </Dialog>
  ),
);
