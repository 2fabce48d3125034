/*
 * Lays out the gates window: a card for each gate in a grid of two columns, and below it the board
 * with the current bonus and the way to the pass. A card holds both the open and the shut picture,
 * and `UI_ctg` switches between them as it draws.
 */
import { definePrefab, type Node, tween } from '#engine';
import { Board, Button, Centre, Column, Grid, Line, Note, Rays, ScenePage, SideButton, Spring } from '#kit';
import { gateNames } from '#rules/gates';

/** `gk_k` is the look of an open gate, `gk_g` that of a shut one, and `jindu` the progress. */
function GateCard({ type }: { type: number }): Node {
  // Made ahead of the card because the tween needs the node itself. It sways 8 units up and back
  // in 3.2 seconds, without end.
  const open = <sprite frame={`gates/open_${type}`} />;
  tween(open).to(1.6, { y: 8 }, 'sineInOut').to(1.6, { y: 0 }, 'sineInOut').repeatForever().start();
  return (
    <Column name={`gate${type}`} gap="hair" width={340}>
      <node height={336}>
        <node name="gk_k">
          <Rays size={520} opacity={255} color="#fff3b0" />
          {open}
        </node>
        <sprite name="gk_g" frame={`gates/shut_${type}`} color="#b4b8d4" />
      </node>
      <Board column gap="hair" padding={[16, 12]}>
        <Line size="title" tone="strong" align="center">{gateNames[type - 1]}</Line>
        <Note name="jindu" tone="ink" align="center" />
        <Note name="endTime" align="center" />
        <Centre>
          <Button name="btn_starTZ" size="small" width={220}>闯关</Button>
        </Centre>
      </Board>
    </Column>
  );
}

/**
 * The names inside a card repeat from card to card, so they aren't listed here; `UI_ctg` looks
 * them up card by card. The children of `gk` must stay in the order of the gates' types, because
 * `UI_ctg` finds a card's gate by its index plus 1.
 */
export const gatesPrefab = definePrefab('prefab/ui/ctg/UIctg', [
  'gk',
  'jiacheng',
  'btn_tgbz',
  'tkred',
  'btn_wf',
], () => (
  <ScenePage scene="image/gates/heaven" title="闯天关" help="btn_wf">
    <Spring />
    <Grid name="gk" across={2}>{gateNames.map((_, index) => <GateCard type={index + 1} />)}</Grid>
    <Spring />
    <Board kind="glass" gap="medium" padding={[24, 36]}>
      <Column gap="hair" grow={1}>
        <Line size="headline" tone="gold">本期阵营加成</Line>
        <Line name="jiacheng" tone="cream" />
        <Note tone="cream">守关的都是鸡，神兽只挂名。</Note>
      </Column>
      <SideButton name="btn_tgbz" icon="chest" red="tkred" scale={1.25}>天关宝藏</SideButton>
    </Board>
  </ScenePage>
));
