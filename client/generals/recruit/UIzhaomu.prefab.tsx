import { definePrefab, VIEW } from '#engine';
import { Art, Board, Bubble, Centre, Check, Column, Currency, Line, Note, RoundButton, Row } from '#kit';
import { RECRUIT_TOKEN, recruitOdds } from '#rules/recruiting';
import { Deck, lightOf } from './Deck.tsx';
import { DrawButton } from './DrawButton.tsx';

const JADE = 2;

/** One of the two promises, with a card of its colour. */
const Guarantee = ({ of, words }: { of: { quality: number; within: number }; words: string }) => (
  <Board kind="glass" gap="hair" width={320} justify="center">
    <sprite frame={`textrue/pzk/tj${of.quality}`} width={36} height={48} angle={8}>
      <Art of="sign_help" size={26} />
    </sprite>
    <Line tone="cream">{`招募${of.within}次必得`}</Line>
    <Line size="headline" tone="cream" colour={lightOf(of.quality)}>{words}</Line>
  </Board>
);

// dprint-ignore
const names = [
  'kaAni', 'host', 'adviser', 'shuohua', 'btn_once', 'btn_ten', 'oneRed', 'tenRed', 'oneLa', 'jump', 'btn_glv', 'btn_ad',
  'btn_adzm',
] as const;

export const recruitPagePrefab = definePrefab('prefab/uipre/UIzhaomu', names, () => (
  <node {...VIEW}>
    <sprite frame="image/recruit/hall" {...VIEW} />
    <puppet name="host" x={-240} y={-215} scale={2} />
    <puppet name="adviser" x={245} y={-215} scaleX={-2} scaleY={2} />
    <Deck name="kaAni" y={250} zIndex={1} />
    <Bubble name="shuohua" x={-120} y={-70} width={222} anchor={[0, 0.5]} scale={0} />

    <RoundButton name="btn_glv" sign="help" stretch={{ left: 20, top: 20 }} />
    <Centre gap="large" height={72} stretch={{ top: 20 }}>
      <Currency of={RECRUIT_TOKEN} plus="btn_adzm" />
      <Currency of={JADE} plus="btn_ad" />
    </Centre>

    <Column width={672} stretch={{ bottom: 70 }}>
      <Row justify="center" gap="large">
        <Guarantee of={recruitOdds.legend} words="橙将" />
        <Guarantee of={recruitOdds.mythic} words="红将" />
      </Row>
      <Row justify="center" gap="large" align="start">
        <Column gap="medium">
          <DrawButton name="btn_once" colour="jade" tokens={1} red="oneRed" />
          <Note name="oneLa" size="body" tone="gold" align="center" />
        </Column>
        <Column gap="medium">
          <DrawButton name="btn_ten" tokens={10} red="tenRed">来十发</DrawButton>
          <Note size="body" tone="cream" align="center">招募令不足可用妖鸡玉补齐</Note>
        </Column>
      </Row>
      <Centre>
        <Check name="jump" tone="cream">跳过动画</Check>
      </Centre>
    </Column>
  </node>
));
