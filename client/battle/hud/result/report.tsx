/** What the end screen tells of the battle. */
import { GameMode, modeFeatures } from '#core/battleModes';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_getBigNumAbb } from '#core/GameConst';
import type { AwardEntry } from '#core/Tool';
import { X } from '#core/X';
import { cosmeticChance, type Node, tween } from '#engine';
import { ItemCell, Line, nameOfItem, popIn, setCard, setChildren, type Tone } from '#kit';
import { hasBox } from '#rules/stages';
import type { RunningBattle } from '../../RunningBattle.ts';
import { modeLayouts } from '../modeLayouts.ts';
import { drawWarFacts } from '../warFacts.tsx';
import type { ResultNodes } from './gameOver.prefab.tsx';
import { remedyFor } from './remedies.ts';

const words = {
  won: {
    praise: '主力',
    tales: [
      '{1}拍了拍手：就这？',
      '{1}说今晚加菜，管够。',
      '{1}的兵器上粘满了鸡毛。',
      '妖鸡们记住了{1}的长相。',
      '{1}还没热完身，就打完了。',
      '{1}捡到一个蛋，还是热的。',
    ],
    asides: ['主公一口鸡腿都没掉。', '主公表示一切尽在掌握。', '鸡毛已经扫好，可以做掸子了。'],
  },
  lost: {
    praise: '尽力了',
    tales: [
      '{1}说是风太大，迷了眼。',
      '{1}坚称那只鸡犯规。',
      '{1}只是去系了个鞋带。',
      '{1}想先升几级再来算账。',
    ],
    asides: ['别难过，鸡腿还剩半只。', '胜败乃兵家常事，输给鸡除外。', '换个位置站，也许就挡住了。'],
  },
};

const anyOf = (texts: readonly string[]) => texts[cosmeticChance.int(0, texts.length - 1)];

function countUp(fact: Node, total: number, text: (value: number) => string): void {
  fact.setString(text(0));
  tween(fact).during(0.6, (share) => fact.setString(text(Math.round(total * share))), 'quadOut').start();
}

/**
 * The remark at the foot. A lost stage names a remedy, and the last stages before a box say how far it is. In the war
 * it goes by what the run has won, as that always ends on the victory panel.
 */
function asideOf(battle: RunningBattle, hasWon: boolean): string {
  const win = battle.mode === GameMode.war ? modeFeatures.war?.standing?.().hasWonWave : hasWon;
  const { gkNum } = g_DataMgr.pinfo;
  if (battle.mode !== GameMode.stage) return anyOf(win ? words.won.asides : words.lost.asides);
  if (!win) return remedyFor(battle);
  if (hasBox(gkNum)) return '妖鸡逃跑时落下了一个宝箱！';
  const toBox = [1, 2, 3].find((more) => hasBox(gkNum + more));
  return toBox ? `再过${toBox}关就有宝箱。` : anyOf(words.won.asides);
}

export function drawReport(nodes: ResultNodes, battle: RunningBattle, win: boolean): void {
  const inWar = battle.mode === GameMode.war;
  nodes.title.setString(inWar ? '妖鸡浪潮' : modeLayouts[battle.mode].title?.(battle) ?? '');
  nodes.aside.setString(asideOf(battle, win));
  nodes.panel_tongji.active = inWar;
  if (inWar) drawWarFacts(nodes.panel_tongji, (rank) => rank > 0 ? `第${rank}名` : '未上榜');

  const [fighter] = battle._szwjArr.toSorted((one, other) => other.harmDone - one.harmDone);
  const best = fighter && g_DataMgr.generalRecord(fighter._ID);
  nodes.report.active = !inWar && best !== undefined;
  if (inWar || !best) return;
  const { praise, tales } = win ? words.won : words.lost;
  const { killNum = 0, maxHarm = 0 } = battle.outcome?.result ?? {};
  setCard(nodes.card, { id: best.id, level: best.level + 1 });
  nodes.praise.setString(praise);
  nodes.tale.setString(X.STR(anyOf(tales), G.gc.hero[best.id].name));
  countUp(nodes.kills, killNum, (kills) => `${kills}只`);
  // A battle won by true damage and lasting harms alone has no heaviest blow.
  nodes.hardestHit.active = maxHarm > 0;
  countUp(nodes.hardestHit, maxHarm, g_getBigNumAbb);
}

/** Fills a row with prizes, which pop up one after another. */
export function showPropAward(row: Node, entries: readonly AwardEntry[], tone: Tone): void {
  const prizes = entries.map(({ propType, getNum }, index) =>
    popIn(
      <column width={entries.length > 4 ? 120 : 136} gap={4}>
        <ItemCell size={entries.length > 4 ? 'small' : 'medium'} item={[propType, getNum]} />
        <Line size="note" tone={tone} align="center" width={118}>{nameOfItem(propType)}</Line>
      </column>,
      0.08 * index,
    )
  );
  setChildren(row, prizes);
}
