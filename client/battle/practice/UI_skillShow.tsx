/*
 * Builds a full-screen show of one general: a card with his name and text at the top, a practice
 * field in the middle and a button at the foot. The general's id arrives as the controller's data.
 * onCreated fills the card from it and hands the view's own nodes to a PracticeField as its
 * layers. After that, timers drive the show by sending waves of dummies and updating the field.
 */
import { G } from '#core/G';
import { g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { definePrefab, VIEW } from '#engine';
import {
  backing,
  Button,
  Centre,
  Column,
  ItemCell,
  Line,
  Note,
  Prose,
  Ribbon,
  Row,
  setCell,
  Veil,
} from '#kit';
import { generalType } from '#rules/items';
import { prefetchEffects } from '../../units/effects/index.ts';
import { PracticeField } from './PracticeField.ts';

/**
 * A wave sends its dummies at 0, 0.2, 0.4 and 0.6 after its start, alternating between the two
 * lanes, so the last is out 0.9 before the next wave begins at 1.5.
 */
const waves = { every: 1.5, lanes: [0, 1, 0, 1], apart: 0.2 };

/**
 * Keyed by the general's id. Not every general has an entry, so the lookup needs its fallback.
 */
const descriptions: Record<number, string | undefined> = {
  7: '吕布:群雄阵营高爆发武将，大招可控制且无视防御。',
  10: '赵云:蜀国阵营强力群攻武将，攻击可刷新无双CD，大招伤害爆炸。',
  23: '曹操:魏国阵营高爆发武将，一秒10刀，输出爆炸，BOSS克星。',
  33: '太史慈:吴国阵营强力输出武将，群攻优秀，破甲属性强悍，中后期强势。',
  53: '孙尚香:蜀国阵营绝世武将，额外真实伤害，超高攻速，全能型C位',
  54: '夏侯渊:魏国阵营绝世武将，最强穿透机制，一秒4箭，杀戮机器。',
  55: '孙坚:吴国阵营绝世武将，输出强力，控制优秀，吴国终极C位。',
  56: '左慈：群雄阵营绝世武将，精通雷电之力的半仙存在，超大范围攻击，控制强力。',
};

// dprint-ignore
const names = [
  'field', 'roadNode', 'groundNode', 'monsterNode', 'gameNode', 'numberNode', 'face', 'badge', 'name', 'wjString', 'btn_back',
] as const;

/** The dummies come out from under the board at the top, and leave under the button at the foot. */
const practicePrefab = definePrefab('prefab/ui/hallUI/skillShow', names, () => (
  <Veil shade={1} clips>
    <sprite frame="textrue/map/map_sg" {...VIEW} />
    <node name="field" x={2} y={-40}>
      <node name="roadNode" />
      <node name="groundNode" />
      <node name="monsterNode" />
      <node name="gameNode" />
      <node name="numberNode" />
    </node>
    <Row width={660} height={290} y={535} gap="medium" padding={[56, 42, 36, 42]} use={backing('dialog')}>
      <ItemCell name="face" size="large" />
      <Column gap="hair" grow={1}>
        <Row>
          <sprite name="badge" />
          <Line name="name" size="title" tone="strong" />
        </Row>
        <Prose name="wjString" />
      </Column>
      <Ribbon stretch={{ top: -36 }}>技能演示</Ribbon>
    </Row>
    <Column y={-575} width={600}>
      <Centre>
        <Button name="btn_back" size="large" colour="blue">返回</Button>
      </Centre>
      <Note tone="cream" align="center">专业陪练，请勿担心：演完都有米吃。</Note>
    </Column>
  </Veil>
));

/** Lets the general with that id show his skills at full strength, while the real battle waits. */
export class UI_skillShow extends UIController<number> {
  readonly prefab = practicePrefab;
  /**
   * This holds the real battle only: the practice field clears its own _isGamePause when it is
   * built.
   */
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { nodes } = this;
    // The id must exist in the table, since destructuring a missing row would throw.
    const { id, name, quality } = G.gc.hero[this.data];
    setCell(nodes.face, [generalType(id), 0], { clickable: false });
    nodes.badge.setSpriteFrame(g_skinAtlas.pzk, `z${quality}`);
    nodes.name.setString(name);
    nodes.wjString.setString(descriptions[id] ?? '');
    prefetchEffects();

    const field = new PracticeField(nodes.field, nodes, id);
    const sendWave = () =>
      waves.lanes.forEach((lane, place) =>
        this.scheduleOnce(() => field.sendDummy(lane), place * waves.apart)
      );
    // Sent directly, so that the first wave doesn't depend on the repeating timer.
    sendWave();
    this.schedule(sendWave, waves.every);
    this.schedule(() => field.update());
  }
}
