import { definePrefab, VIEW } from '#engine';
import {
  Bar,
  Board,
  Button,
  Centre,
  Column,
  Fact,
  Figure,
  Line,
  Note,
  Prose,
  RoundButton,
  Row,
  ScenePage,
  SideButton,
  Spring,
  Tab,
  Tabs,
  Tag,
} from '#kit';
import { milestones, WorldBox } from './boxes.tsx';

export const skillNumbers = [1, 2, 3, 4] as const;

/** A skill of the boss. The odd ones hang over him at his left, and the even ones at his right. */
const Skill = ({ number }: { number: number }) => (
  <sprite
    name={`skill${number}`}
    width={96}
    height={96}
    x={number % 2 ? -292 : 292}
    stretch={{ top: number <= 2 ? 28 : 140 }}
    button={0.9}
  />
);

const Tomorrow = () => (
  <Board name="preview" kind="glass" padding={[8, 20, 8, 12]}>
    <sprite name="nextFace" width={80} height={80} />
    <Column gap="none" width={150}>
      <Note name="nextWhen" tone="cream" />
      <Line name="nextName" tone="gold" />
    </Column>
  </Board>
);

const SkillTip = () => (
  <node name="tips" {...VIEW} floating y={42} button={1} active={false}>
    <Board name="skillTips" kind="chosen" width={460} padding={20}>
      <sprite name="tipIcon" width={88} height={88} />
      <Column gap="hair" width={320}>
        <Line name="tipName" tone="strong" />
        <Prose name="tipWords" />
      </Column>
    </Board>
  </node>
);

// dprint-ignore
export const invasionPrefab = definePrefab('prefab/ui/xs/UIyjrq', [
  'scene', 'btn_rules', 'btn_daily', 'btn_world', 'preview', 'nextFace', 'nextWhen', 'nextName', 'btn_rank',
  'btn_pass', 'passRed', 'btn_rankAward', 'btn_shop', 'arena', 'boss', 'defeated', 'skill1', 'skill2', 'skill3', 'skill4',
  'bossName', 'bossHp', 'weakness', 'ownHarm', 'ownRank', 'dayHarm', 'milestones', 'worldBoxPanel', 'worldBoxes', 'btn_lastHit',
  'fatiguePanel', 'fatigue', 'btn_fatigue', 'triesPanel', 'tries', 'btn_fight', 'passLevel',
  'tips', 'skillTips', 'tipIcon', 'tipName', 'tipWords',
], () => (
  <ScenePage scene={<sprite name="scene" {...VIEW} />} title="妖鸡入侵" help="btn_rules" gap="small">
    <Tabs>
      <Tab name="btn_daily">每日BOSS</Tab>
      <Tab name="btn_world">世界BOSS</Tab>
    </Tabs>
    <Row gap="medium">
      <Tomorrow />
      <Spring />
      <SideButton name="btn_shop" icon="ingot">商店</SideButton>
      <SideButton name="btn_rankAward" icon="gift">奖励</SideButton>
      <node name="btn_pass" width={88} height={96} button={0.9}>
        <SideButton icon="task" red="passRed" button={undefined}>悬赏令</SideButton>
        <Tag name="passLevel" colour="red" x={-44} y={44} />
      </node>
      <SideButton name="btn_rank" icon="rank">排行</SideButton>
    </Row>
    <node name="arena" grow={1}>
      <node stretch={{ bottom: 16 }} scale={1.4}>
        <Figure name="boss" width={440} height={360} y={180} />
      </node>
      <sprite name="defeated" frame="image/yjrq/defeated" stretch={{ bottom: 0 }} />
      {skillNumbers.map((number) => <Skill number={number} />)}
    </node>
    <Line name="bossName" size="title" tone="gold" align="center" />
    <Bar name="bossHp" colour="red" height={40} />
    <Note name="weakness" tone="cream" align="center" />
    <Board column padding={[20, 24]}>
      <Row>
        <Board kind="deep" grow={1} padding={[4, 16]}>
          <Fact name="ownHarm" of="我的伤害" grow={1} />
        </Board>
        <Board kind="deep" grow={1} padding={[4, 16]}>
          <Fact name="ownRank" of="我的排名" grow={1} />
        </Board>
      </Row>
      <Line name="dayHarm" tone="strong" align="center" />
      <milestones.Piece name="milestones" height={176} fadeTo="#f5deb2" />
      <Centre name="worldBoxPanel">
        <Row name="worldBoxes" />
        <WorldBox name="btn_lastHit" picture="lastHit" words="最后一击" />
      </Centre>
    </Board>
    <Row gap="medium">
      <Row name="fatiguePanel" grow={1} gap="hair">
        <sprite frame="image/yjrq/drumstick" width={56} height={56} />
        <Bar name="fatigue" height={40} width={200} grow={1} />
        <RoundButton name="btn_fatigue" sign="plus" colour="jade" />
      </Row>
      <Column name="triesPanel" gap="none" grow={1}>
        <Row gap="none">
          <Line tone="cream">剩余挑战次数</Line>
          <Line name="tries" tone="gold" />
        </Row>
        <Note tone="cream">每日20:00—21:00开启</Note>
      </Column>
      <Button name="btn_fight" size="large" colour="red">挑战</Button>
    </Row>
    <SkillTip />
  </ScenePage>
));
