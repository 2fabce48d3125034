/*
 * Lays out the trial screen: tier and box progress above, three floors in the middle, ranking,
 * tickets and the challenge button below. The floors are children of `tower`, lowest first, and
 * the controller fills them by that index. Their clipping parent stays put while `tower` slides,
 * so a climb never draws over the bars.
 */
import { definePrefab } from '#engine';
import { Bar, Board, Button, Currency, Icon, Line, Row, ScenePage, SideButton, Spring, Tag } from '#kit';
import { itemType } from '#rules/items';
import { Storey, STOREY_HEIGHT } from './Storey.tsx';

/**
 * The nodes that the controller reaches through `nodes`; `as const` keeps them as literal names
 * for the type checker.
 */
const names = ['tower', 'titleLb', 'prodi', 'klq', 'btn_wf', 'btn_rank', 'btn_adzm', 'btn_tiaoz'] as const;

/** `prodi` shows the way to the next box, and `klq` that one is ready. */
export const trialPrefab = definePrefab('prefab/uipre/UIyjsl', names, () => (
  <ScenePage scene="image/trial/night" title="妖鸡试炼" ribbon="plum" help="btn_wf">
    <Board height={84} padding={[0, 28]}>
      <Line name="titleLb" size="title" grow={1} />
      <Bar name="prodi" colour="amber" width={300} />
      <Icon name="btn_box" of="chest" size={68}>
        <Tag name="klq" y={-30}>可领取</Tag>
      </Icon>
    </Board>
    <node grow={1}>
      <node stretch={{ left: -24, right: -24, top: -12, bottom: -12 }} clips>
        <node name="tower">{[-1, 0, 1].map((place) => <Storey y={place * STOREY_HEIGHT} />)}</node>
      </node>
    </node>
    <Row gap="large">
      <SideButton name="btn_rank" icon="rank">排行</SideButton>
      <Currency of={itemType.slCoin} plus="btn_adzm" />
      <Spring />
      <Button name="btn_tiaoz" size="large" width={280} price="free">挑战</Button>
    </Row>
  </ScenePage>
));
