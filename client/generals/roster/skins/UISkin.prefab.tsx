/*
 * Lays out the window for a general's skins and, apart from it, the card for one skin. The states
 * stand side by side in the layout, and the controller switches them: `plain` stands in when `sxA`
 * and `sxB` have no bonus to show, and one of the three nodes in the button row is visible at a
 * time. `skincontent` is empty here because the controller adds one card for each skin.
 */
import { definePrefab, Prefab } from '#engine';
import {
  Art,
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  Line,
  night,
  Note,
  Page,
  Row,
  Showcase,
  Stamp,
} from '#kit';

/**
 * The controller tints the first child as the icon and colours all the others as text, so `Art`
 * must stay first and only text may follow it.
 */
const SuitLine = ({ name, caption }: { name: string; caption: string }) => (
  <Row name={name} gap="hair">
    <Art of="spark" size={26} />
    <Line size="body" tone="cream">{caption}</Line>
    <Line name="label" size="body" tone="cream" />
  </Row>
);

/**
 * The captions for 2 and 4 pieces are fixed text and must agree with the thresholds in the
 * controller's `drawSuit`. `btn_skinOpen` has no caption because the controller writes into it why
 * the skin can't be worn.
 */
export const skinPrefab = definePrefab('prefab/ui/general/UISkin', [
  'stage',
  'badge',
  'likeness',
  'skinname',
  'skinwjname',
  'sxA',
  'sxB',
  'plain',
  'Suitdi',
  'sxSuitNode',
  'sxSuitA',
  'sxSuitB',
  'skincontent',
  'skinycd',
  'btn_skincd',
  'btn_skinOpen',
  'btn_backskin',
], () => (
  <Page title="武将皮肤" close="btn_backskin">
    <Showcase name="stage" grow={1}>
      <sprite name="badge" width={110} height={110} stretch={{ left: 14, top: 120 }} />
      <puppet name="likeness" x={-16} y={-200} scale={2.5} />
      <Column gap="none" width={280} stretch={{ left: 24, top: 20 }}>
        <Line name="skinname" size="title" tone="cream" />
        <Line name="skinwjname" tone="cream" />
      </Column>
      <Board name="sxSuitNode" kind="glass" column gap="hair" stretch={{ left: 16, right: 16, bottom: 16 }}>
        <Line name="Suitdi" tone="cream" rich align="center" outline={{ colour: '#000000', width: 2 }} />
        <Centre gap="huge">
          <SuitLine name="sxSuitA" caption="2件套:" />
          <SuitLine name="sxSuitB" caption="4件套:" />
        </Centre>
      </Board>
    </Showcase>
    <Board height={72} justify="center" gap="huge">
      <Line name="sxA" tone="good" />
      <Line name="sxB" tone="good" />
      <Note name="plain" size="body">没有加成，但是耐看</Note>
    </Board>
    <Centre name="skincontent" gap="large" height={280} />
    <Buttons height={98}>
      <Row>
        <Stamp name="skinycd">穿戴中</Stamp>
        <Button name="btn_skincd" size="large">穿戴</Button>
        <Button name="btn_skinOpen" size="large" colour="grey" />
      </Row>
    </Buttons>
  </Page>
));

/**
 * The root is a sprite because the controller puts the frame of the skin's quality on the card
 * itself. The lock's shade leaves the title readable: its lower edge is 62 above the card's
 * bottom, at -116 + 62 = -54 from the centre, which is where the strip begins (-80 + 26).
 */
export const wjSkinItem = new Prefab(['head', 'strip', 'wjname', 'title', 'suo', 'xz'], () => (
  <sprite name="wjSkinItem" width={172} height={232} button={1}>
    <sprite name="head" width={160} height={160} y={28} />
    <sprite name="strip" width={172} height={52} y={-80} />
    <Line name="title" align="center" width={140} y={-80} />
    <node name="suo" stretch={{ left: 4, right: 4, top: 4, bottom: 62 }}>
      <Art of="rounded" color={night} opacity={130} stretch />
      <Art of="lock" size={52} y={4} />
      <Line size="body" tone="cream" align="center" y={-48}>未获得</Line>
    </node>
    <Line name="wjname" size="note" tone="cream" stretch={{ left: 12, top: 8 }} />
    <Art name="xz" of="halo" stretch />
  </sprite>
));
