/** The parts of the dig's screen that only show the record. */
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { heldOf, Note, setBoard, setChildren } from '#kit';
import { relic } from './record.ts';

export function setChances(board: Node): void {
  const { relicBox, relicLev } = vv.gameMgr.relic;
  // Levels count from 1, so level 1 reads row 0. Its chances stand in the order of `relicBox`, and
  // boxes with a chance of 0 are left out.
  const { showProbability } = relicLev[relic.record.level - 1];
  setChildren(
    board,
    relicBox.flatMap(({ name }, index) =>
      showProbability[index] > 0 ? [<Note tone="cream">{`${name}:${showProbability[index]}%`}</Note>] : []
    ),
  );
}

export function setPickaxes(row: Node, chosen: number | undefined): void {
  vv.gameMgr.relic.relicPickaxe.forEach(({ id, durable: full }, index) => {
    // The row's buttons must stand in the order of the pickaxe table, since they are matched by
    // place.
    const button = row.children[index];
    const { num, durable, pitch_on } = button.nameMap();
    const inUse = relic.record.Hoe[id];
    num.setString(`x${heldOf(id)}`);
    durable.setString(inUse ? `耐久：${inUse.Durable}/${full}` : '');
    pitch_on.active = id === chosen;
    // Being chosen goes before being out of stock, so a chosen kind with none left still looks
    // chosen.
    setBoard(button, id === chosen ? 'chosen' : heldOf(id) > 0 ? 'plain' : 'done');
  });
}
