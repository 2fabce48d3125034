/*
 * Lays out one page with two bodies: a scrolled document with its buttons, and a feedback form
 * that starts hidden. The screen class sets the title, fills the empty "sections" column and swaps
 * the bodies through their active flags.
 */
import type { LegalDocument } from '#content/texts/legal';
import { definePrefab, type Node } from '#engine';
import { Button, Buttons, Check, Column, Field, Line, Note, Page, Prose, Row, Scroll } from '#kit';

/**
 * The order matters: xyTxt takes the index as the chosen kind and sends index + 1 as the status,
 * so the third entry goes out as 3. A button named here must also stand in the prefab's list of
 * names below.
 */
export const feedbackKinds = [
  { button: 'btn_BUG', title: '1.游戏BUG' },
  { button: 'btn_TS', title: '2.投诉反馈' },
  { button: 'brn_JY', title: '3.游戏建议' },
] as const;

export const viewerPrefab = definePrefab(
  'prefab/hall/xyTxt',
  [
    'title',
    'document',
    'heading',
    'sections',
    'btn_no',
    'btn_yes',
    'GMNode',
    'btn_BUG',
    'btn_TS',
    'brn_JY',
    'inputNode',
    'btn_fs',
  ],
  () => (
    <Page title="" titleName="title" height="fit">
      <Column name="document">
        <Prose name="heading" size="label" tone="strong" align="center" active={false}>
          《用户服务协议》
        </Prose>
        <Scroll height={1000}>
          <Column name="sections" />
        </Scroll>
        <Buttons>
          <Button name="btn_no" colour="blue">拒绝</Button>
          <Button name="btn_yes">同意</Button>
        </Buttons>
      </Column>
      <Column name="GMNode" active={false}>
        <Note size="body">主公有何吩咐？请先选一个类别。</Note>
        <Row gap="none" justify="center">
          {feedbackKinds.map(({ button, title }) => <Check name={button} grow={1}>{title}</Check>)}
        </Row>
        <Field
          name="inputNode"
          kind="lines"
          height={340}
          maxLength={200}
          placeholder="请写下您遇到的问题或建议（200字以内）"
        />
        <Buttons>
          <Button name="btn_fs">发送</Button>
        </Buttons>
      </Column>
    </Page>
  ),
);

/**
 * Turns one section of a loaded document into nodes; xyTxt maps the whole list through it.
 */
export const Section = ({ heading, text }: LegalDocument['sections'][number]): Node => (
  <Column gap="hair">
    <Line tone="strong">{heading}</Line>
    <Prose>{text}</Prose>
  </Column>
);
