/** The player's standing in the war, over the field and on the end screen. */
import { modeFeatures } from '#core/battleModes';
import type { Node } from '#engine';
import { Column, Line, Note, Row } from '#kit';

/**
 * The name belongs to the value and not to the caption, so drawWarFacts can find the value by it
 * and leave the caption alone.
 */
const Figure = ({ name, of }: { name: string; of: string }) => (
  <Row gap="none" grow={1}>
    <Note tone="cream">{of}</Note>
    <Line name={name} size="note" tone="gold" grow={1} />
  </Row>
);

export const WarFacts = () => (
  <Column gap="hair">
    <Row>
      <Figure name="label_jifen" of="积分：" />
      <Figure name="label_zhenyingRank" of="阵营排行：" />
      <Figure name="label_zongRank" of="总排行：" />
    </Row>
    <Row>
      <Figure name="label_louluo" of="喽啰：" />
      <Figure name="label_jingying" of="精英：" />
      <Figure name="label_boss" of="boss：" />
    </Row>
  </Column>
);

/** Fills the labels that `panel` has. */
export function drawWarFacts(panel: Node, rankText = (rank: number) => String(rank)): void {
  // Without the war feature or a standing, the labels keep the text they had.
  const standing = modeFeatures.war?.standing?.();
  if (!standing) return;
  // Kills come in the order small, elite, boss; a missing count shows as 0.
  const [small = 0, elite = 0, bosses = 0] = standing.monsterKillData;
  const texts = {
    label_jindu: `第${standing.combatHistory}波`,
    label_jifen: standing.score,
    label_zhenyingRank: rankText(standing.selfRanking),
    label_zongRank: rankText(standing.SelfAllRanking),
    label_louluo: small,
    label_jingying: elite,
    label_boss: bosses,
  };
  const labels = panel.nameMap();
  // A label that the panel lacks is passed over, so one table serves panels of different make:
  // WarFacts, for instance, has no label_jindu.
  for (const [name, text] of Object.entries(texts)) labels[name]?.setString(text);
}
