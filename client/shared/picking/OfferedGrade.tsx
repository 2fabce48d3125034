import { type BoxProps, Line, Note, Row } from '#kit';

/** Names the grade of a `PickTray` that one tap would pick. Its `setString` and `setColour` change the name. */
export const OfferedGrade = (props: BoxProps) => (
  <Row gap="hair" {...props}>
    <Note size="body">全选</Note>
    <Line name="label" />
  </Row>
);
