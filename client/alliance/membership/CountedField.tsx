import { type Node } from '#engine';
import { Column, Field, type FieldProps, Note } from '#kit';

/** A box with the count of its characters below it. `name` is the box's. */
export function CountedField(props: FieldProps & { maxLength: number }): Node {
  const field = <Field {...props} />;
  const counter = <Note align="right" />;
  const count = () => counter.setString(`${[...field.getString()].length}/${props.maxLength}`);
  field.on('textchange', count);
  count();
  return <Column gap="hair">{field}{counter}</Column>;
}
