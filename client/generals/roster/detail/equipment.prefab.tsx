/*
 * Lays out the equipment page: a grid of four slots that stays on top, and under it two columns,
 * overview for the suits and details for a single piece. Both columns grow into the same remaining
 * height, so they are built as alternatives. The ladder, suits, gems and pieceSuit containers
 * start empty and need their children added at run time.
 */
import type { NodeProps } from '#engine';
import {
  Bar,
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  Grid,
  Heading,
  Line,
  Note,
  Prose,
  RedDot,
  Row,
  Segment,
  Segments,
} from '#kit';
import { TabPage } from '../pieces.tsx';

/**
 * Serves twice: as names for the prefab and as the source of the grid, so a slot added here
 * appears in both.
 */
export const slotNames = ['equip_1', 'equip_2', 'equip_3', 'equip_4'] as const;

/**
 * The nodes inside a slot are left out on purpose of lookup: slotPiece, slotName and the rest
 * occur once in every slot, so a flat name wouldn't tell which slot is meant.
 */
export const equipmentNames = [
  ...slotNames,
  'equipmentPage',
  'overview',
  'ladder',
  'suits',
  'btn_equipyjcz',
  'btn_equipyjsj',
  'details',
  'piece',
  'pieceName',
  'pieceFacts',
  'pieceBar',
  'pieceSuit',
  'equipOptions',
  'btn_equipyj_1',
  'btn_equipyj_5',
  'btn_equipyj_10',
  'btn_equiptips',
  'btn_equipsj',
  'btn_equipjj',
  'btn_equipsz',
] as const;

/** A piece in the frame of its tier; the icon is its only child. */
export const Piece = ({ size, ...props }: NodeProps & { size: number }) => (
  <sprite width={size} height={size} {...props}>
    <sprite width={size * 0.8} height={size * 0.8} sizing="contain" />
  </sprite>
);

/**
 * The inner names repeat in all four slots and have to be looked up within one slot's own node.
 * The height of 140 less 12 of padding on both sides leaves 116, enough for the piece of 104,
 * whose icon is drawn at 0.8 of that, about 83.
 */
const Slot = ({ name }: { name: string }) => (
  <Board name={name} width={298} height={140} padding={12} button={0.97}>
    <Piece name="slotPiece" size={104} />
    <Column gap="none" grow={1}>
      <Line name="slotName" size="body" tone="strong" />
      <Line name="slotLevel" size="body" />
      <Note name="sx_A" tone="good" />
      <Note name="sx" tone="good" />
      <row name="gems" height={24} />
    </Column>
    <RedDot name="slotRed" quiet />
  </Board>
);

/**
 * Two slots of 298 make each row 596 wide. The buttons in overview act on the whole outfit, those
 * in details on one piece, with btn_equiptips as the way back.
 */
export const EquipmentPage = () => (
  <TabPage name="equipmentPage" gap="small">
    <Grid across={2}>{slotNames.map((name) => <Slot name={name} />)}</Grid>
    <Column name="overview" gap="small" grow={1}>
      <Heading>套装</Heading>
      <Board kind="deep" column grow={1} justify="center" gap="large" padding={[12, 8]}>
        <Centre name="ladder" gap="hair" />
        <Centre name="suits" gap="large" />
      </Board>
      <Note align="center">装备满级之后可开启装备神铸</Note>
      <Buttons>
        <Button name="btn_equipyjcz" colour="red" size="large" width={294}>一键重置</Button>
        <Button name="btn_equipyjsj" size="large" width={294}>一键升级</Button>
      </Buttons>
    </Column>
    <Column name="details" gap="small" grow={1}>
      <Board kind="deep" column grow={1} justify="center">
        <Row gap="medium">
          <Piece name="piece" size={120} />
          <Column gap="hair" grow={1}>
            <Line name="pieceName" size="headline" tone="strong" />
            <Prose name="pieceFacts" tone="ink" />
          </Column>
        </Row>
        <Bar name="pieceBar" colour="amber" />
        <Row name="pieceSuit" justify="center" gap="medium" />
      </Board>
      <Segments name="equipOptions">
        <Segment name="btn_equipyj_1">升1级</Segment>
        <Segment name="btn_equipyj_5">升10级</Segment>
        <Segment name="btn_equipyj_10">升50级</Segment>
      </Segments>
      <Buttons>
        <Button name="btn_equiptips" colour="blue" size="large" width={294}>返回</Button>
        <Row>
          <Button name="btn_equipsj" size="large" width={294} price="free">升级</Button>
          <Button name="btn_equipjj" size="large" width={294} price="free">突破</Button>
          <Button name="btn_equipsz" size="large" width={294} price="free">神铸</Button>
        </Row>
      </Buttons>
    </Column>
  </TabPage>
);
