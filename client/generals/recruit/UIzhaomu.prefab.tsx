/*
 * Lays out the page of draws: two figures and a speech bubble, the balances at the top, and the
 * promised odds, the draw buttons and the skip check at the bottom. It holds looks only. The
 * controller reaches the nodes through the list of names, fills in the changing texts and binds
 * the presses, so a name has to agree in both places. Some names, such as the red dots and the
 * plus buttons, are handed to a kit component as a prop.
 */
import { definePrefab, VIEW } from '#engine';
import { Art, Bubble, Centre, Check, Column, Currency, Note, RoundButton, Row } from '#kit';
import { itemType } from '#rules/items';
import { RECRUIT_TOKEN, recruitOdds } from '#rules/recruiting';
import { ABOVE_THE_TABS, DrawButton, Guarantee } from '#shared/generals/recruitHall';
import { Deck, lightOf } from './Deck.tsx';

/** The promise of a card of that quality within so many draws, with a card of its colour. */
const Promised = ({ of, words }: { of: { quality: number; within: number }; words: string }) => (
  <Guarantee within={of.within} words={words} colour={lightOf(of.quality)}>
    <sprite frame={`textrue/pzk/tj${of.quality}`} width={36} height={48} angle={8}>
      <Art of="sign_help" size={26} />
    </sprite>
  </Guarantee>
);

// dprint-ignore
const names = [
  'kaAni', 'host', 'adviser', 'shuohua', 'btn_once', 'btn_ten', 'oneRed', 'tenRed', 'oneLa', 'jump', 'btn_glv', 'btn_ad',
  'btn_adzm', 'panels',
] as const;

/**
 * The bubble starts at scale 0 and stays unseen until the controller speaks its first line.
 * btn_once and oneLa have no text here because theirs depends on whether the free draw is left,
 * while btn_ten keeps a fixed label. The adviser's negative scaleX mirrors the figure.
 */
export const recruitPagePrefab = definePrefab('prefab/uipre/UIzhaomu', names, () => (
  <node {...VIEW}>
    <sprite frame="image/recruit/hall" {...VIEW} />
    <puppet name="host" x={-240} y={-215} scale={2} />
    <puppet name="adviser" x={245} y={-215} scaleX={-2} scaleY={2} />
    <Deck name="kaAni" y={250} zIndex={1} />
    <Bubble name="shuohua" x={-130} y={-70} width={232} anchor={[0, 0.5]} scale={0} />

    <node name="panels" />
    <RoundButton name="btn_glv" sign="help" stretch={{ left: 20, top: 20 }} />
    <Centre gap="large" height={72} stretch={{ top: 20 }}>
      <Currency of={RECRUIT_TOKEN} plus="btn_adzm" />
      <Currency of={itemType.yxCoin} plus="btn_ad" />
    </Centre>

    <Column width={672} gap="small" stretch={{ bottom: ABOVE_THE_TABS }}>
      <Row justify="center" gap="large">
        <Promised of={recruitOdds.legend} words="橙将" />
        <Promised of={recruitOdds.mythic} words="红将" />
      </Row>
      <Row justify="center" gap="large" align="start">
        <Column gap="small">
          <DrawButton name="btn_once" colour="jade" tokens={1} red="oneRed" />
          <Note name="oneLa" size="body" tone="gold" align="center" />
        </Column>
        <Column gap="small">
          <DrawButton name="btn_ten" tokens={10} dot="tenRed">来十发</DrawButton>
          <Note size="body" tone="cream" align="center">招募令不足可用妖鸡玉补齐</Note>
        </Column>
      </Row>
      <Centre>
        <Check name="jump" tone="cream">跳过动画</Check>
      </Centre>
    </Column>
  </node>
));
