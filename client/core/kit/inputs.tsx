/** What the player switches, drags and types. */
import { CheckBox, EditBox, type EditBoxOptions, type Node, type NodeProps, Slider } from '#engine';
import { CheckBtn } from '../screens/CheckBtn.ts';
import { Art, type BoxProps, Centre, Icon, Row } from './boxes.tsx';
import { RoundButton } from './buttons.tsx';
import { Bar } from './meters.tsx';
import { Note, type Words } from './texts.tsx';
import { CONTROL, FINGER, picture, type Tone } from './theme.ts';

type Leaf = Omit<NodeProps, 'children'>;

export interface CheckProps extends Leaf, Pick<BoxProps, 'padding'> {
  /** The name of the box's node. */
  box?: string;
  /** The name of the tick's node. */
  mark?: string;
  checked?: boolean;
  tone?: Tone;
  children?: Words;
}

/** A check box with words beside it. It emits "toggle". */
export function Check({ box, mark, checked, tone = 'soft', children, ...props }: CheckProps): Node {
  const tick = <Art name={mark} of="tick" size={34} x={2} y={2} />;
  return (
    <Centre height={CONTROL} padding={[0, 14]} use={new CheckBtn(tick, checked)} {...props}>
      <Art name={box} of="check">{tick}</Art>
      {children !== undefined && <Note name="label" tone={tone}>{children}</Note>}
    </Centre>
  );
}

/** A switch: an egg that is awake or asleep. It emits "toggle". */
export function Toggle({ checked, ...props }: Leaf & { checked?: boolean }): Node {
  const egg = <sprite />;
  const toggle = new CheckBox(checked, (on) => egg.setSpriteFrame(picture(on ? 'toggle_on' : 'toggle_off')));
  return <node width={112} height={CONTROL} use={toggle} {...props}>{egg}</node>;
}

export function setChecked(checkOrToggle: Node, checked: boolean): void {
  checkOrToggle.require(CheckBox).checked = checked;
}

/** A slider: a bun on a bar. It emits "slide"; `setProgress` moves it. */
export function Slide({ width = 320, ...props }: Leaf): Node {
  const bar = <Bar colour="amber" width={width} height={22} />;
  const bun = <Icon of="bun" size={58} x={-width / 2} y={4} />;
  const slider = new Slider((share) => {
    bar.setProgress(share);
    bun.x = (share - 0.5) * width;
  });
  return <node width={width} height={FINGER} use={slider} {...props}>{bar}{bun}</node>;
}

export interface FieldProps
  extends Leaf, Pick<EditBoxOptions, 'kind' | 'maxLength' | 'placeholder' | 'align' | 'size'>
{}

/** A field to type in. It emits "textchange" and "editend"; `getString` reads it. */
export function Field(
  { kind, maxLength = 100, placeholder = '', align = 'left', size = 26, ...props }: FieldProps,
) {
  const editBox = new EditBox({ kind: kind ?? 'line', maxLength, placeholder, align, size, padding: 22 });
  return <Art of="field" width={320} height={CONTROL} use={editBox} {...props} />;
}

/** An amount between the buttons "btn_sub" and "btn_add". `field` names its edit box. */
export const Stepper = ({ field, placeholder, ...props }: Leaf & { field: string; placeholder?: string }) => (
  <Row width={400} {...props}>
    <RoundButton name="btn_sub" sign="minus" />
    <Field
      name={field}
      kind="number"
      placeholder={placeholder}
      maxLength={6}
      align="center"
      size={30}
      grow={1}
    />
    <RoundButton name="btn_add" sign="plus" colour="jade" />
  </Row>
);
