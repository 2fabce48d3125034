/** The ground of a floor. Places are those within the field, whose door stands at `DOOR`. */
import { vv } from '#core/vv';
import { type Node, type Point, tween } from '#engine';
import { Bar, Note } from '#kit';
import type { RelicTile } from '#protocol/messages/events/dig';
import { TILES_ACROSS, tileStatus } from '#rules/dig';
import type { AwardPair } from '#rules/items';
import { bareIconOf } from '#core/display/itemLook';

export const DOOR: Point = { x: 0, y: 150 };
export const FIELD_Y = 224;
const WIDTH = 118;
const HEIGHT = 110;
const ROWS = 5;

/** Shrinks the field towards its door when a floor has more tiles than there is room for. */
export function fitField(field: Node, tiles: number): void {
  const depthOf = (rows: number) => 84 + (rows - 0.5) * HEIGHT;
  field.scale = Math.min(1, depthOf(ROWS) / depthOf(Math.ceil(tiles / TILES_ACROSS)));
  field.y = FIELD_Y + DOOR.y * (1 - field.scale);
}

export function boxPicture(quality: number, isOpen: boolean): string {
  return isOpen ? `dig/opened${quality}` : bareIconOf(vv.gameMgr.relic.relicBox[quality - 1].id);
}

/** A slab, or once it is dug the pit `ykq`, in which a box may stand. `eff` marks what a compass has found. */
export function Tile({ index }: { index: number }): Node {
  const column = index % TILES_ACROSS;
  const row = Math.floor(index / TILES_ACROSS);
  const marker = <sprite name="eff" frame="dig/marker" y={8} />;
  tween(marker).to(0.5, { y: 20 }, 'sineInOut').to(0.5, { y: 8 }, 'sineInOut').repeatForever().start();
  return (
    <node
      name="tile"
      x={(column - (TILES_ACROSS - 1) / 2) * WIDTH}
      y={DOOR.y - 84 - row * HEIGHT}
      width={WIDTH}
      height={HEIGHT}
      button={0.94}
    >
      <sprite name="slab" frame={`dig/slab${(index * 7 + row * row) % 5}`} />
      <sprite name="ykq" frame="dig/pit" />
      <sprite name="box" width={92} height={92} sizing="contain" y={8} />
      <node name="life" y={-48}>
        <Bar name="hpBar" colour="red" width={104} height={18} />
        <Note name="hp" tone="cream" y={18} />
      </node>
      {marker}
    </node>
  );
}

export function setTile(node: Node, { status, isBox, quality, hp }: RelicTile): void {
  const { slab, ykq, box, life, hpBar, hp: words, eff } = node.nameMap();
  ykq.active = status === tileStatus.standing || status === tileStatus.finished;
  slab.active = !ykq.active;
  eff.active = status === tileStatus.marked;
  box.active = isBox && ykq.active;
  life.active = box.active && hp > 0;
  if (!box.active) return;
  box.setSpriteFrame(boxPicture(quality, hp <= 0));
  const full = vv.gameMgr.relic.relicBox[quality - 1].hp;
  hpBar.setProgress(hp / full);
  words.setString(`HP:${hp}/${full}`);
  // Words that are wider than the tile reach over the one before, since the next one would cover them.
  words.x = Math.min(0, (WIDTH - words.width) / 2);
}

export function shake(tile: Node): void {
  tween(tile).to(0.05, { scaleX: 1.1, scaleY: 0.86 }).to(0.25, { scaleX: 1, scaleY: 1 }, 'backOut').start();
}

/** Lets a find pop out of its tile. */
export function raiseFind(layer: Node, { x, y }: Point, [type, count]: AwardPair, done: () => void): void {
  const find = (
    <sprite name="prop" frame={bareIconOf(type)} x={x} y={y} scale={0}>
      <Note tone="cream" size="headline" x={44} y={-36}>{`x${count}`}</Note>
    </sprite>
  );
  tween(layer.addChild(find)).to(0.5, { y: y + 50, scale: 0.8 }, 'elasticOut').call(done).destroyNode()
    .start();
}
