/** A chest with its button, a strip of the preview, and the chickens who carry the chests off. */
import { G } from '#core/G';
import { type Node, tween } from '#engine';
import { Art, Button, Flag, ItemCell, nameOfItem, Note, popIn, setCell } from '#kit';
import type { BonusPreview } from '#protocol/messages/events/treasureBoxes';
import { prizeGrade } from '#rules/treasureBoxes';
import { prizeOf } from './record.ts';

/**
 * Chests stand in two rows of four around the middle of the cave. Index 5 is column 1 of the lower
 * row: x = (1 − 1.5) × 172 = −86, y = −136.
 */
export function Chest({ index }: { index: number }): Node {
  const glow = <Art name="glow" of="glow" size={230} color="#ffd45c" opacity={90} />;
  // The start is put off by the index, so the glows swell one after another instead of together.
  tween(glow).delay(index * 0.13).to(0.9, { opacity: 200 }, 'sineInOut').to(0.9, { opacity: 90 }, 'sineInOut')
    .repeatForever().start();
  return (
    <node name="chest" x={(index % 4 - 1.5) * 172} y={index < 4 ? 136 : -136}>
      {glow}
      <sprite name="btn_box" frame="precious/closed" button={0.95} />
      <ItemCell name="prize" size="small" y={58} />
      <Button name="btn_open" size="small" colour="jade" y={-122}>开启</Button>
    </node>
  );
}

/** Opens or closes a chest. `prizeId` is a row of `flop`, or 0 for a closed one. */
export function setChest(chest: Node, prizeId: number): void {
  const { glow, btn_box, prize, btn_open } = chest.nameMap();
  const isClosed = prizeId === 0;
  // An open chest whose prize this client does not know has no cell to fill; it still shows as
  // open.
  const won = prizeOf(prizeId);
  glow.active = isClosed;
  prize.active = won !== undefined;
  if (won) setCell(prize, won);
  btn_box.setSpriteFrame('precious', isClosed ? 'closed' : 'open');
  btn_box.setInteractable(isClosed);
  btn_open.setInteractable(isClosed);
  btn_open.setString(isClosed ? '开启' : '已开启');
}

export const RATTLE_SECONDS = 0.32;

/** A chest rattles, and bursts open with its prize and a spray of coins. */
export function burstOpen(chest: Node, prizeId: number, delay: number): void {
  const { btn_box, prize } = chest.nameMap();
  // This sets the final state at once, with prize and dead buttons; the next line puts the lid
  // back on for the rattle.
  setChest(chest, prizeId);
  btn_box.setSpriteFrame('precious', 'closed');
  // The prize begins to grow 0.15 seconds before the lid opens. With a delay of 0.12 that is at
  // 0.29, and the lid opens at 0.44.
  popIn(prize, delay + RATTLE_SECONDS - 0.15);
  const rattle = tween(btn_box).delay(delay);
  // Four turns of 0.08 seconds each; the last angle is 0, so the chest ends upright.
  for (const angle of [9, -9, 7, 0]) rattle.to(RATTLE_SECONDS / 4, { angle });
  rattle.call(() => {
    btn_box.setSpriteFrame('precious', 'open');
    // Coins near the middle jump higher: 175 at x = −15, but 100 at either edge. Each removes
    // itself when it lands.
    for (const x of [-90, -50, -15, 20, 55, 90]) {
      tween(chest.addChild(<Art of="icon_coin" size={34} />))
        .jumpTo(0.55, { x, y: -50 }, 190 - Math.abs(x)).destroyNode().start();
    }
  }).set({ scale: 1.25 }).to(0.3, { scale: 1 }, 'backOut').start();
}

export const Strip = () => (
  <sprite name="strip" frame="image/precious/reward">
    <ItemCell name="item" size="tiny" x={-124} />
    <Note name="words" tone="cream" rich width={236} x={40} />
    <node name="top" width={72} height={36} x={128} y={30}>
      <Flag>大奖</Flag>
    </node>
  </sprite>
);

const gradeColours = {
  [prizeGrade.top]: '#ff1500',
  [prizeGrade.middle]: '#ff09e5',
  [prizeGrade.common]: '#44d5ff',
};
const RECEIVED_COLOUR = '#12ff00';

export function setStrip(strip: Node, { id, received }: BonusPreview): void {
  const { item, words, top } = strip.nameMap();
  // The id must be a row of `flop`, or this throws; the screen filters the preview through
  // `prizeOf` beforehand.
  const { r_Type, rewardId, rewardNum } = G.gc.flop[id];
  strip.setSpriteFrame(received ? 'image/precious/reward1' : 'image/precious/reward');
  setCell(item, [rewardId, 0], { state: received ? 'taken' : undefined });
  // A received prize loses its grade's colour, and below also its top-prize flag.
  const colour = received ? RECEIVED_COLOUR : gradeColours[r_Type];
  words.setString(`<color=${colour}>${nameOfItem(rewardId)}：</color>×${rewardNum}`);
  top.active = r_Type === prizeGrade.top && !received;
}

const STAMPEDE_SECONDS = 0.9;

/** Two files of chickens run across the ledges with the old chests on their backs. */
export function stampede(cave: Node): void {
  // Runners 0 to 3 start at the upper chests and go right, 4 to 7 at the lower ones and go left,
  // mirrored by `scaleX`. Runner 5 starts at x = −86, y = −112. Neighbours make 5 or 6 hops, so
  // they do not bounce in step.
  for (let runner = 0; runner < 8; runner++) {
    const way = runner < 4 ? 1 : -1;
    const x = (runner % 4 - 1.5) * 172;
    const y = way * 136 + 24;
    tween(cave.addChild(<sprite frame="precious/porter" x={x} y={y} scaleX={way} />))
      .jumpBy(STAMPEDE_SECONDS, { x: way * 760, y: 0 }, 26, 5 + runner % 2).destroyNode().start();
  }
}
