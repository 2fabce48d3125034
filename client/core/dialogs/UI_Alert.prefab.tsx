/*
 * Lays out the question with all its optional parts in place; `UI_Alert` then hides the title,
 * picture, price, cancel button or tick box that a question does without. `content` is rich text,
 * so a raw string is read as markup.
 */
import { definePrefab } from '#engine';
import { Button, Buttons, Check, Column, Dialog, gaps, Price, Prose } from '#kit';

export const questionPrefab = definePrefab(
  'prefab/ui/public/UIAlert',
  ['title', 'titleImg', 'content', 'cost', 'jump', 'btnOK', 'btnCancel', 'btn_back'],
  () => (
    <Dialog title="提示" titleName="title">
      <Column padding={[gaps.medium, 0]}>
        <sprite name="titleImg" height={60} sizing="contain" />
        <Prose name="content" size="label" tone="ink" align="center" lines={24} rich />
        <Price name="cost" size="headline" tone="strong" />
      </Column>
      <Buttons>
        <Button name="btnCancel" colour="blue">取消</Button>
        <Button name="btnOK">确定</Button>
      </Buttons>
      <Check name="jump" mark="duigou">今日不再提示</Check>
    </Dialog>
  ),
);
