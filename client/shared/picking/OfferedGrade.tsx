import type { Node } from '#engine';
import { type BoxProps, Line, Note, Row, setColour } from '#kit';

/** Names the grade of a `PickTray` that one tap would pick. */
export const OfferedGrade = (props: BoxProps) => (
  <Row gap="hair" {...props}>
    <Note size="body">全选</Note>
    <Line name="label" />
  </Row>
);

/** Fills an `OfferedGrade`, which hides while there is no such grade. */
export function setOfferedGrade(offer: Node, grade: { name: string; colour: string } | undefined): void {
  offer.active = grade !== undefined;
  if (!grade) return;
  offer.setString(grade.name);
  setColour(offer, grade.colour);
}
