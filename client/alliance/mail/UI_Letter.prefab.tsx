import { definePrefab } from '#engine';
import {
  Awards,
  Board,
  Button,
  Buttons,
  Divider,
  Letter,
  Line,
  Note,
  Prose,
  Row,
  Scroll,
  Spring,
} from '#kit';

export const letterPrefab = definePrefab(
  'prefab/uipre/UILetter',
  ['header', 'title', 'age', 'date', 'text', 'attachments', 'items', 'buttons', 'btn_get', 'btn_del'],
  () => (
    <Letter title="" titleName="header">
      <Line name="title" size="headline" tone="strong" align="center" lines={2} mayCut />
      <Divider />
      <Scroll upTo={480} gap="large">
        <Prose name="text" tone="ink" />
        <Row>
          <Spring />
          <Note name="date" />
          <Note name="age" />
        </Row>
      </Scroll>
      <Board name="attachments" kind="deep" column padding={16}>
        <Note size="body">附件：</Note>
        <Scroll upTo={360}>
          <Awards name="items" across={5} gap="hair" justify="start" />
        </Scroll>
      </Board>
      <Buttons name="buttons">
        <Button name="btn_get" colour="jade">领取</Button>
        <Button name="btn_del" colour="red">删除</Button>
      </Buttons>
    </Letter>
  ),
);
