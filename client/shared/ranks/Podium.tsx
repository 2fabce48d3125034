/** The lords of the first three places in all that they wear, or their portraits where the ranking doesn't tell that. */
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import type { Node } from '#engine';
import { Avatar, Column, Line, Medal, Showcase, type ShowcaseProps } from '#kit';
import { metals, nameOf, type Ranked, serverTag } from './ranked.ts';

const STEP_WIDTH = 192;
const FIGURE_HEIGHT = 170;
const steps = [{ x: 0, height: 144 }, { x: -196, height: 122 }, { x: 196, height: 108 }];

const Step = ({ index, x, height }: { index: number; x: number; height: number }) => (
  <node x={x} stretch={{ bottom: 12 }}>
    <sprite frame={`activity/step_${metals[index]}`} width={STEP_WIDTH} height={height} y={height / 2} />
    <node name={`vacant${index}`}>
      <sprite frame={`activity/occupant_${metals[index]}`} anchor={[0.5, 0]} y={height - 8} />
      <Column gap="none" width={STEP_WIDTH - 14} y={height / 2}>
        <Line size="note" tone="cream" align="center">暂无玩家</Line>
        <Line name="nothing" size="note" align="center" />
      </Column>
    </node>
    <node name={`player${index}`} width={STEP_WIDTH} height={height + FIGURE_HEIGHT} anchor={[0.5, 0]}>
      <node name="figure">
        <node y={height - 4}>
          <puppet name="lord" />
        </node>
        <Avatar name="head" size={56} x={66} y={height + 18} />
      </node>
      <node name="bust">
        <Avatar name="portrait" size={124} y={height + 78} />
      </node>
      <Column gap="none" width={STEP_WIDTH - 14} y={height / 2}>
        <Line name="nickname" size="note" tone="cream" align="center" lines={2} lineHeight={1.1} />
        <Line name="score" size="note" align="center" />
      </Column>
    </node>
    <Medal place={index + 1} x={-68} y={height + 16} scale={0.85} />
  </node>
);

export const Podium = (props: Pick<ShowcaseProps, 'name' | 'colour'>) => (
  <Showcase height={360} {...props}>
    <node clips stretch={{ left: 8, right: 8, top: 0, bottom: 0 }}>
      {steps.map((step, index) => <Step index={index} {...step} />).reverse()}
    </node>
  </Showcase>
);

/** Shows the first three players. A chicken sits on each place that has none. */
export function setPodium(podium: Node, players: readonly Ranked[], unit: string): void {
  const places = podium.nameMap();
  for (const index of steps.keys()) {
    const place = places[`player${index}`];
    const vacant = places[`vacant${index}`];
    const player = players.at(index);
    place.active = player !== undefined;
    vacant.active = !place.active;
    vacant.nameMap().nothing.setString(`${unit}：0`);
    if (!player) continue;
    const { figure, lord, head, bust, portrait, nickname, score } = place.nameMap();
    figure.active = player.skinId !== undefined || player.general !== undefined;
    bust.active = !figure.active;
    if (bust.active) Tool.setHeadIcon(portrait, player.headIcon);
    else if (player.general) Tool.setWjSkin(lord, player.general);
    else Tool.setLordSpain(lord, player.skinId, player.weaponryId, player.horseId, 1, player.wing);
    Tool.setHeadIcon(head, player.headIcon);
    nickname.setString(player.nikeName || nameOf(player) + serverTag(player));
    score.setString(`${unit}: ${player.scoreText ?? g_getBigNumAbb(player.score ?? 0)}`);
  }
}
