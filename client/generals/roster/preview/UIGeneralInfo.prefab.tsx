/*
 * Lays out the preview of one general: a portrait beside his name, badges and power, then his
 * attributes, then a row of skill buttons. The dialog for a single skill sits beside the page and
 * starts hidden, so that showing it moves nothing on the page.
 */
import { definePrefab, VIEW } from '#engine';
import { Board, Centre, Column, Dialog, Heading, Line, Note, Page, Prose, Row } from '#kit';
import { Badge, Portrait, StatBoard } from '../pieces.tsx';

/**
 * The controller reaches the icon as child 0 of the button, so the sprite must stay first.
 */
const Skill = () => (
  <column gap={8} width={160} button>
    <sprite width={112} height={112} />
    <Line name="label" size="body" align="center" />
  </column>
);

/**
 * `mask` belongs to `skillDetail` and spans the whole view, which lets a tap anywhere close the
 * dialog, as its note promises. Hiding `skillDetail` therefore takes the mask away too, and the
 * skill buttons can be reached again.
 */
export const previewPrefab = definePrefab('prefab/ui/general/UIGeneralInfo', [
  'plate',
  'likeness',
  'stars',
  'name',
  'job',
  'quality',
  'power',
  'stats',
  'panel_skill',
  'skillDetail',
  'mask',
  'skillKind',
  'skillIcon',
  'skillText',
  'btn_back',
], () => (
  <node>
    <Page title="武将预览" height="fit">
      <Row gap="medium" padding={[0, 0, 12, 0]}>
        <Portrait />
        <Column grow={1}>
          <Line name="name" size="title" tone="strong" align="center" />
          <Centre>
            <Badge name="job" />
            <sprite name="quality" width={90} height={50} />
          </Centre>
          <Board kind="chosen" height={72}>
            <Line name="power" size="headline" align="center" grow={1} />
          </Board>
          <Note align="center">30阶、3100级时的风采</Note>
        </Column>
      </Row>
      <StatBoard name="stats" />
      <Heading>技能</Heading>
      <Centre name="panel_skill">
        <Skill />
        <Skill />
        <Skill />
      </Centre>
    </Page>
    <node name="skillDetail" active={false}>
      <Dialog title="" titleName="skillKind" close={false}>
        <Row gap="medium">
          <sprite name="skillIcon" width={112} height={112} />
          <Prose name="skillText" tone="ink" rich grow={1} />
        </Row>
        <Note align="center">点击任意位置关闭</Note>
      </Dialog>
      <node name="mask" {...VIEW} button={1} />
    </node>
  </node>
));
