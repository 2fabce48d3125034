/*
 * Draws the present score above an empty list, which `UIjfpro` fills through a `TableView` with
 * one `milestoneRow` for each milestone.
 */
import { definePrefab, Prefab } from '#engine';
import { Art, Awards, Bar, Board, Centre, Column, Line, List, Note, Page, Row } from '#kit';

export const milestonesPrefab = definePrefab('prefab/uipre/UIjfpro', ['scoreIcon', 'snum', 'rows'], () => (
  <Page title="积分奖励">
    <Centre gap="hair">
      <Note size="body">当前积分</Note>
      <Art name="scoreIcon" of="star" size={40} />
      <Line name="snum" size="title" tone="strong" />
    </Centre>
    <List name="rows" />
  </Page>
));

/**
 * Has no path because `UIjfpro` passes it straight to the table as `cellPrefab`. The lock `suo`
 * shows until the score reaches the milestone; `verdict` tells whether the reward was claimed.
 */
export const milestoneRow = new Prefab(['pointIcon', 'jfNum', 'suo', 'verdict', 'bar', 'items'], () => (
  <Board height={124} gap="medium">
    <Column gap="hair" grow={1}>
      <Row gap="hair">
        <Art name="pointIcon" of="star" size={36} />
        <Line name="jfNum" size="headline" tone="strong" />
        <Art name="suo" of="lock" size={32} />
        <Note name="verdict" align="right" grow={1} />
      </Row>
      <Bar name="bar" colour="amber" height={22} />
    </Column>
    <Awards name="items" width={204} justify="end" />
  </Board>
));
