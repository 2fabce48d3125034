/*
 * Builds the node tree of the end screen, with two panels under one veil: the result, and the box,
 * which starts hidden. Code elsewhere fills the panels by node name, and `StageBox` swaps them by
 * turning `result` off and `box` on. The puppets in the tree carry no skeleton of their own; that
 * is loaded by path later, and `prefetchResult` can fetch it ahead. The tuple `names` ties tree
 * and code together, since the type `ResultNodes` follows from it.
 */
import { assets, definePrefab, type NodeProps, type NodesOf } from '#engine';
import {
  backing,
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  Confetti,
  Fact,
  GeneralCard,
  Heading,
  Icon,
  type IconName,
  Line,
  Note,
  Prose,
  Rays,
  Ribbon,
  Row,
  Veil,
} from '#kit';

/**
 * The prefetch and the later load have to ask for the same path, or the prefetch gains nothing, so
 * both take it from these constants.
 */
export const BANNER = 'skeleton_data/ani';
export const BOX_RAYS = 'skeleton_data/bossBoxani';
export const BOX = 'skeleton_data/baoxiang';

/**
 * Starts three loads and returns without waiting for them. Each puppet is handed on to
 * `prefetchPuppet` when its own load calls back.
 */
export function prefetchResult(): void {
  for (const path of [BANNER, BOX_RAYS, BOX]) {
    assets.load('puppet', 'resources', path, (puppet) => assets.prefetchPuppet(puppet));
  }
}

/** The strongest general on the field, and what the whole team came to. */
const Report = () => (
  <Row name="report" gap="medium">
    <GeneralCard name="card" />
    <Column gap="small" grow={1}>
      <Line name="praise" size="headline" tone="strong" />
      <Prose name="tale" size="note" />
      <Fact name="kills" of="全场击退" />
      <Fact name="hardestHit" of="全场最重一击" />
    </Column>
  </Row>
);

/**
 * Shares the sheet with `Report` and starts hidden. Its facts hold just their labels here, and
 * their names aren't in `names`, so `ResultNodes` has no field for them.
 */
const WarReport = () => (
  <Column name="panel_tongji" gap="small" active={false}>
    <Fact name="label_jindu" of="当前进度：" />
    <Fact name="label_jifen" of="当前积分：" />
    <Fact name="label_zhenyingRank" of="阵营排行：" />
    <Fact name="label_zongRank" of="总排行：" />
    <Fact name="label_boss" of="boss击杀：" />
    <Fact name="label_jingying" of="精英击杀：" />
    <Fact name="label_louluo" of="喽啰击杀：" />
  </Column>
);

/**
 * The whole column is the button, not the icon or the words. The caller's props are spread last,
 * so a name given to `Advice` lands on the column and can be tapped.
 */
const Advice = ({ icon, words, ...props }: NodeProps & { icon: IconName; words: string }) => (
  <column gap={8} padding={[14, 8]} grow={1} use={backing('board_deep')} button {...props}>
    <Icon name="hint" of={icon} size={88} />
    <Line size="body" tone="strong" align="center" width={172}>{words}</Line>
  </column>
);

/**
 * Holds the buttons of all outcomes at once, in a row that starts hidden inside a node of fixed
 * height, which keeps its room. Two of them read 再次挑战, so tell them apart by name.
 */
const ResultPanel = () => (
  <Column name="result" width={660} y={30}>
    <node height={300}>
      <puppet name="ani" y={10} scale={1.15} />
    </node>
    <Line name="title" size="headline" tone="cream" align="center" />
    <Board name="sheet" column gap="medium" padding={20}>
      <Report />
      <WarReport />
      <Column name="loot">
        <Heading>战利品</Heading>
        <Centre name="awardNode" gap="none" wrap={5} />
      </Column>
      <Column name="zi">
        <Heading>怎样变强</Heading>
        <Row>
          <Advice name="btn_wj" icon="helmet" words="武将升级升阶" />
          <Advice name="btn_zg" icon="crown" words="提升主公技能" />
          <Advice name="btn_zm" icon="recruit" words="获取更高级武将" />
        </Row>
      </Column>
    </Board>
    <Note name="aside" size="body" tone="cream" align="center" />
    <node height={110}>
      <Centre name="buttons" gap="medium" active={false}>
        <Button name="btn_true" size="large" colour="blue" width={300}>确定</Button>
        <Button name="btn_back" size="large" colour="blue">返回</Button>
        <Button name="btn_next" size="large">下一关</Button>
        <Button name="btn_box" size="large">继续</Button>
        <Button name="btn_tzagain" size="large" width={300}>再次挑战</Button>
        <Button name="btn_slvideo" size="large" width={300}>下一层</Button>
        <Button name="btn_retry" size="large" width={300}>再次挑战</Button>
      </Centre>
    </node>
  </Column>
);

/**
 * The icon has a name of its own, so that `StageBox` can hide it on a host without videos while
 * the button stays.
 */
function VideoButton() {
  const button = <Button name="btn_video" size="large" width={300}>免费领取</Button>;
  button.addChild(<Icon name="video" of="video" size={60} x={-132} y={38} />);
  return button;
}

/**
 * Has to start inactive: `setBossBox` takes an active box for one already set up and returns at
 * once, which would leave the awards and the label empty.
 */
const BoxPanel = () => (
  <Column name="box" width={660} y={30} gap="large" active={false}>
    <puppet name="bossBoxani" y={120} floating />
    <Centre>
      <Ribbon colour="gold">战利品再领一份</Ribbon>
    </Centre>
    <node height={420}>
      <puppet name="baoxiang" scale={1.25} />
    </node>
    <Centre name="boxAwards" gap="none" wrap={5} />
    <Line name="boxLb" tone="cream" align="center" />
    <Buttons>
      <Button name="btn_xyc" size="large" colour="blue" width={300}>取消</Button>
      <VideoButton />
    </Buttons>
  </Column>
);

// dprint-ignore
const names = [
  'guang', 'gloom', 'result', 'ani', 'title', 'sheet', 'report', 'card', 'praise', 'tale', 'kills', 'hardestHit',
  'panel_tongji', 'loot', 'awardNode', 'zi', 'btn_wj', 'btn_zg', 'btn_zm', 'aside', 'buttons', 'btn_true', 'btn_back',
  'btn_next', 'btn_box', 'btn_tzagain', 'btn_slvideo', 'btn_retry',
  'box', 'bossBoxani', 'baoxiang', 'boxAwards', 'boxLb', 'btn_xyc', 'btn_video', 'video',
] as const;

/**
 * A node that code reaches through `ResultNodes` needs its name both in the tree and in `names`.
 */
export const gameOverPrefab = definePrefab('prefab/game/gameOver', names, () => (
  <Veil shade={0.84} clips>
    <node name="guang">
      <Rays y={380} />
      <Confetti />
    </node>
    <Rays name="gloom" y={380} color="#8f86c9" />
    <ResultPanel />
    <BoxPanel />
  </Veil>
));

export type ResultNodes = NodesOf<typeof gameOverPrefab>;
