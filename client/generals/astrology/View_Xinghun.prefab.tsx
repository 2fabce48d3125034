/*
 * Lays out the astrology page: the terrace with sphere, stargazer and sky, the reward board, the
 * currencies, the two promised levels and the draw buttons. The draws and tokens of the reward and
 * the promises are read from the rules when the page is built, while the progress, the free draw
 * and its countdown are left for the controller to fill. `TOKEN` is exported so that page and
 * controller price the draws in the same item.
 */
import { definePrefab, VIEW } from '#engine';
import {
  Bar,
  Board,
  Centre,
  Check,
  Column,
  Currency,
  ItemCell,
  Note,
  RoundButton,
  Row,
  SideButton,
  Tag,
} from '#kit';
import { astrologyOdds, astrologyReward } from '#rules/generals/starSouls';
import { itemType } from '#rules/items';
import { ABOVE_THE_TABS, DrawButton, Guarantee } from '#shared/generals/recruitHall';
import { colourOfLevel } from './meteors.tsx';

export const TOKEN = itemType.astrologyCoin;
/**
 * Relies on the order of `astrologyOdds`: its first two entries are the ones promised on the page,
 * and both must carry a `within`. Reordering the odds changes the promises shown.
 */
const [best, second] = astrologyOdds;

/**
 * Takes an entry of the odds spread into its properties, so level, colour, icon and the number of
 * draws all come from the same entry.
 */
const Promised = ({ level, within }: { level: number; within: number }) => (
  <Guarantee within={within} words={`${level}级星魂`} colour={colourOfLevel(level)}>
    <sprite frame={`image/mingwen/lv3_${level}`} />
  </Guarantee>
);

/**
 * The whole node around the reward's cell is the button, so the cell itself is not clickable and
 * does not take the tap. `kelingq` lies inside that node and is switched by the controller.
 */
const Reward = () => (
  <Board kind="glass" width={440} x={112} y={-282} padding={[8, 12, 8, 20]}>
    <Column gap="hair" grow={1}>
      <Note tone="cream">{`每占星${astrologyReward.draws}次送占星令`}</Note>
      <Bar name="pro_jiangli" colour="amber" />
    </Column>
    <node name="btn_getSuipian" width={88} height={88} button>
      <ItemCell size="tiny" item={[TOKEN, astrologyReward.tokens]} clickable={false} />
      <Tag name="kelingq" y={58}>可领取</Tag>
    </node>
  </Board>
);

// dprint-ignore
const names = [
  'sphere', 'sky', 'stargazer', 'btn_glv', 'btn_addAstrologyCoin', 'btn_addYxCoin', 'btn_duihuan', 'pro_jiangli',
  'btn_getSuipian', 'kelingq', 'btn_once', 'btn_ten', 'red_once', 'free', 'timeCount_free', 'jump',
] as const;

/**
 * Several listed names are not nodes written out below but are passed to a component: the two add
 * buttons through `plus` and `red_once` through `red`. The currency counters are named in the tree
 * but not in the list.
 */
export const astrologyPrefab = definePrefab('prefab/ui/zhaomu/ViewXinghun', names, () => (
  <node {...VIEW}>
    <sprite frame="image/astrology/terrace" {...VIEW} />
    <puppet name="sphere" y={200} />
    <puppet name="stargazer" x={-250} y={-290} scale={1.8} />
    <node name="sky" y={200} zIndex={1} />
    <Reward />

    <RoundButton name="btn_glv" sign="help" stretch={{ left: 20, top: 20 }} />
    <Centre gap="large" height={72} stretch={{ top: 20 }}>
      <Currency name="num_astrologyCoin" of={TOKEN} plus="btn_addAstrologyCoin" />
      <Currency name="num_yxCoin" of={itemType.yxCoin} plus="btn_addYxCoin" />
    </Centre>
    <SideButton name="btn_duihuan" icon="starShard" stretch={{ right: 16, top: 124 }}>兑换</SideButton>

    <Column width={672} gap="small" stretch={{ bottom: ABOVE_THE_TABS }}>
      <Row justify="center" gap="large">
        <Promised {...second} />
        <Promised {...best} />
      </Row>
      <Row justify="center" gap="large" align="start">
        <Column gap="small">
          <DrawButton name="btn_once" colour="jade" of={TOKEN} tokens={1} red="red_once">来一发</DrawButton>
          <Note name="free" size="body" tone="gold" align="center">本次免费</Note>
          <Note name="timeCount_free" size="body" tone="gold" align="center" />
        </Column>
        <Column gap="small">
          <DrawButton name="btn_ten" of={TOKEN} tokens={10}>来十发</DrawButton>
          <Note size="body" tone="cream" align="center">夜观天象，今晚宜出金</Note>
        </Column>
      </Row>
      <Centre>
        <Check name="jump" mark="duigou" tone="cream">跳过动画</Check>
      </Centre>
    </Column>
  </node>
));
