/** Words. A text that is too long for its room shrinks by a fifth, then ends in dots. */
import { Label, type LabelProps, type Node, type NodeProps, type TextStyle } from '#engine';
import { WaitsForGuide } from '../guide.ts';
import { Art, backing, Centre, Row } from './boxes.tsx';
import { fitted } from './outlines.ts';
import { gaps, rim, type Tone, tones, type TypeSize, typeSizes, type Variant } from './theme.ts';

export type Words = string | number;

export interface TextProps extends Omit<LabelProps, 'size' | 'children' | 'text'> {
  size?: TypeSize;
  tone?: Tone;
  children?: Words;
}

/**
 * The colour and outline of a tone. The light tones are for dark grounds, so they have a dark outline, which also suits
 * any other colour that a text takes there.
 */
function toned(tone: Tone, size: number): Pick<TextStyle, 'colour' | 'outline'> {
  const light = tone === 'cream' || tone === 'gold';
  return { colour: tones[tone], outline: light ? { colour: rim, width: size / 10 } : undefined };
}

/**
 * One line in the bold display face, for names and numbers. Every colour but the inks gets an outline that suits it.
 */
export const Line = ({ size = 'label', tone = 'ink', children, ...props }: TextProps) => (
  <label
    text={children}
    font="display"
    size={typeSizes[size]}
    align="left"
    {...toned(tone, typeSizes[size])}
    {...fitted}
    {...props}
  />
);

/** One small line in the plain face, for explanations. */
export const Note = (props: TextProps) => <Line font="plain" size="note" tone="soft" {...props} />;

/** Markup in which the words between *stars* are red. */
export const emphasised = (text: string) => text.replace(/\*([^*]+)\*/g, `<color=${tones.strong}>$1</color>`);

/** Sentences, as high as they need. With `rich` they are markup, and words between *stars* are red. */
export const Prose = ({ children = '', ...props }: TextProps) => (
  <Note lines={Infinity} lineHeight={1.42} {...props}>
    {props.rich ? emphasised(String(children)) : children}
  </Note>
);

const labelOf = (text: Node) => (text.getChildByName('label') ?? text).require(Label);

/** Gives a text, or a piece that has a "label", a colour that is not the theme's, such as a quality's. */
export function setColour(text: Node, colour: string): void {
  labelOf(text).restyle({ colour, ...fitted });
}

export function setTone(text: Node, tone: Tone): void {
  const label = labelOf(text);
  label.restyle(toned(tone, label.style.size));
}

/** A caption that lies on a picture. On paper a name needs no plate, whatever its colour. */
export const NamePlate = ({ size = 'body', children, ...props }: Omit<TextProps, 'align'>) => (
  <Centre padding={[2, gaps.hair]} color={tones.ink} use={backing('rounded')} {...props}>
    <Line name="label" size={size} tone="cream" align="center" grow={1}>{children}</Line>
  </Centre>
);

/** The points of a text whose lines begin with "1：", "2：" …, for a column: each hangs beside its number. */
export const points = (text: string): Node[] =>
  text.split(/\n(?=\d+：)/).map((point) => {
    const [, number, words = point] = /^(\d+)：(.*)/s.exec(point) ?? [];
    return (
      <Row align="start" gap="hair">
        {number !== undefined && (
          <Line tone="strong" align="center" width={32} lineHeight={1.2}>{number}</Line>
        )}
        <Prose rich grow={1}>{words}</Prose>
      </Row>
    );
  });

const Rule = () => <Art of="blank" color="#d9ab6c" height={2.4} grow={1} />;

export const Divider = (props: NodeProps) => (
  <Row gap="hair" {...props}>
    <Rule />
    <Art of="diamond" />
    <Rule />
  </Row>
);

/** The title of a group, between two rules. `setString` changes it. */
export const Heading = ({ children, ...props }: Omit<NodeProps, 'children'> & { children?: Words }) => (
  <Row gap="hair" {...props}>
    <Rule />
    <Art of="diamond" />
    <Line name="label" size="headline" tone="strong" maxWidth={420}>{children}</Line>
    <Art of="diamond" />
    <Rule />
  </Row>
);

export interface FactProps extends Omit<NodeProps, 'children'> {
  of: string;
  tone?: Tone;
  children?: Words;
}

/** What a value is, and the value, at the two ends of a line. `setString` changes the value. */
export const Fact = ({ of, tone = 'strong', children, ...props }: FactProps) => (
  <Row {...props}>
    <Note>{of}</Note>
    <Line name="label" tone={tone} align="right" grow={1}>{children}</Line>
  </Row>
);

export interface ChangeProps extends Omit<NodeProps, 'children'> {
  of: string;
  from?: Words;
  to?: Words;
  /** The tone of the new value: `strong` for a loss. */
  tone?: Tone;
}

/** A value before and after a step. `setChange` fills it. */
export function Change({ of, from = '', to, tone = 'good', ...props }: ChangeProps): Node {
  const row = (
    <Row {...props}>
      <Note grow={1}>{of}</Note>
      <Line align="right" />
      <Art of="arrow" size={28} />
      <Line tone={tone} width={140} />
    </Row>
  );
  setChange(row, from, to);
  return row;
}

/** Shows a value before and after a step. Without `to`, as at the top level, the value stands alone. */
export function setChange(row: Node, from: Words, to?: Words): void {
  const [, before, arrow, after] = row.children;
  before.setString(from);
  after.setString(to ?? '');
  arrow.active = after.active = to !== undefined;
}

interface MarkProps extends Omit<NodeProps, 'children'> {
  colour?: Variant<'tag'>;
  children?: Words;
}

/** A short word on a coloured plate. */
export const Tag = ({ colour = 'red', children, ...props }: MarkProps) => (
  <Centre height={38} padding={[0, gaps.small]} use={backing(`tag_${colour}`)} {...props}>
    <Line name="label" size="note" tone="cream">{children}</Line>
  </Centre>
);

/** A word on a flag over the upper left corner of its parent: a discount, a recommendation. */
export const Flag = ({ colour = 'red', children, ...props }: MarkProps) => (
  <Row
    height={38}
    padding={[0, 22, 0, 12]}
    stretch={{ left: -8, top: -8 }}
    use={backing(`flag_${colour}`)}
    {...props}
  >
    <Line name="label" size="note" tone="cream">{children}</Line>
  </Row>
);

/** A word that is stamped across a thing that is over or done. */
export const Stamp = ({ tone = 'good', children, ...props }: Omit<FactProps, 'of'>) => (
  <Centre
    height={52}
    padding={[0, 16]}
    angle={9}
    opacity={225}
    color={tones[tone]}
    use={backing('stamp')}
    {...props}
  >
    <Line name="label" tone={tone}>{children}</Line>
  </Centre>
);

export interface BubbleProps extends Omit<NodeProps, 'children'> {
  /** The side on which the speaker stands, and to which the bubble's tail points. */
  tail?: Variant<'bubble'>;
  children?: Words;
}

/** What somebody says; give it a width, or let it grow. `setString` changes the words, which are markup. */
export const Bubble = ({ tail = 'left', children, ...props }: BubbleProps) => (
  <Row padding={[16, 18]} use={[backing(`bubble_${tail}`), new WaitsForGuide()]} {...props}>
    <Prose name="label" tone="ink" rich grow={1}>{children}</Prose>
  </Row>
);
