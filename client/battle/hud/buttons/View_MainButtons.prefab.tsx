import { definePrefab, type Edges, VIEW } from '#engine';
import { Art, backing, Line, Note, RedDot } from '#kit';
import { SIDE_BUTTON } from './EntryButton.tsx';

/** The middle of the two columns, and their upper end. */
const SIDE = 319;
const TOP = 692;

/** The buttons on the console share its width within the margins, but a few of them stay together. */
export const SHELF = { width: 704, gap: 8, widestButton: 166 };

interface TrayProps {
  side: -1 | 1;
  label: string;
  names: Record<'slider' | 'tray' | 'handle' | 'arrow' | 'word' | 'red', string>;
}

/** The handle stands at the head of its column; the tray lies just beyond the edge of the view. */
const TrayWithHandle = ({ side, label, names }: TrayProps) => (
  <node name={names.slider} x={side * 310} y={220}>
    <row
      name={names.tray}
      x={side * 56}
      y={TOP - 220 + 4}
      anchor={[side < 0 ? 1 : 0, 1]}
      width={324}
      wrap={2}
      gap={24}
      lineGap={8}
      align="start"
      padding={side < 0 ? [18, 14, 16, 84] : [18, 84, 16, 14]}
      use={backing('woodPlate')}
      blocks
    />
    <node name={names.handle} x={side * (SIDE - 310)} y={TOP - 220 - 48} {...SIDE_BUTTON} button={0.9}>
      <Art of="woodPlate" y={8} width={68} height={64} />
      <Art name={names.arrow} of="sign_next" y={9} />
      <Line name={names.word} size="body" tone="cream" align="center" y={-31}>{label}</Line>
      <RedDot name={names.red} stretch={{ right: 6, top: -2 }} />
    </node>
  </node>
);

const SideColumn = ({ name, gap, side }: { name: string; gap: string; side: number }) => (
  <column name={name} x={side * SIDE} y={TOP} anchor={[0.5, 1]} gap={6}>
    <node name={gap} {...SIDE_BUTTON} />
  </column>
);

/** The chat's newest line hangs on the wall at the lord's left, clear of his title; a long one grows upwards. */
const CHAT_LINE = { x: -226, y: -440, width: 272, anchor: [0.5, 0] as [number, number] };

const foot: Edges = { left: 0, right: 0, bottom: 0 };

// dprint-ignore
const names = [
  'shelf', 'leftBtn', 'leftGap', 'rightBtn', 'rightGap', 'chat_content',
  'retractionscroll', 'retractions', 'btn_retraction', 'jiantou', 'foldWord', 'retractionsred', 'retractionmask',
  'panel_pulldown', 'lay_down', 'btn_dropArrow', 'dropArrow', 'dropWord', 'dropRed', 'dropMask',
] as const;

export const mainButtonsPrefab = definePrefab('prefab/ui/game/ViewMainButtons', names, () => (
  <node {...VIEW}>
    <row
      name="shelf"
      height={148}
      gap={SHELF.gap}
      padding={[36, 0, 10, 0]}
      justify="center"
      stretch={foot}
      use={backing('console')}
    />
    <Note name="chat_content" tone="cream" rich lines={3} {...CHAT_LINE} active={false} />
    <SideColumn name="leftBtn" gap="leftGap" side={-1} />
    <SideColumn name="rightBtn" gap="rightGap" side={1} />
    <node name="retractionmask" zIndex={1} {...VIEW} />
    <node name="dropMask" zIndex={1} {...VIEW} />
    <TrayWithHandle
      side={-1}
      label="更多"
      names={{
        slider: 'retractionscroll',
        tray: 'retractions',
        handle: 'btn_retraction',
        arrow: 'jiantou',
        word: 'foldWord',
        red: 'retractionsred',
      }}
    />
    <TrayWithHandle
      side={1}
      label="活动"
      names={{
        slider: 'panel_pulldown',
        tray: 'lay_down',
        handle: 'btn_dropArrow',
        arrow: 'dropArrow',
        word: 'dropWord',
        red: 'dropRed',
      }}
    />
  </node>
));
