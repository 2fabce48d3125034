/*
 * Draws the lord's assist tab: a grid of slots, and under it the sum of what the assisting
 * generals lend. Slots and sums are both derived from `generalCheer` in the store, and `setList`
 * rebuilds them whenever 'updateHeroSx' arrives. A tap on an empty slot opens the picker with the
 * slot's number; a tap on a filled one asks the server to take the general off. Neither tap
 * redraws anything itself, so what the player sees follows the store.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import { definePrefab, type Node, tween } from '#engine';
import { Art, Board, Column, Grid, Heading, ItemCell, Line, Note, setChildren } from '#kit';
import { request } from '#net/request';
import { generalType } from '#rules/items';
import { assistSlot } from '#rules/lord/assists';
import { lordStats } from '#rules/lord/sheet';
import { assistTotals, linesOf, lineText } from './record.ts';
import { wjselect } from './wjselect.tsx';

const lesson = guideSteps({ openSlot: 310 });

/**
 * Shared by the locked, the empty and the filled slot, so that the grid keeps its shape when a
 * slot changes its state.
 */
const slotSize = { width: 298, height: 146 };

const prefab = definePrefab('prefab/ui/zhugong/wjAssist', ['slots', 'sxlist', 'nobody'], () => (
  <Column gap="small" width={608} stretch>
    <Grid name="slots" across={2} />
    <Heading>助阵加成</Heading>
    <Board kind="chosen" column justify="center" grow={1}>
      <Grid name="sxlist" across={3} gap="hair" />
      <Note name="nobody" align="center">主公出门单挑，总得有人在后面喊两嗓子。</Note>
    </Board>
  </Column>
));

const LockedSlot = ({ level }: { level: number }) => (
  <Board kind="done" justify="center" {...slotSize}>
    <Art of="lock" size={48} />
    <Line tone="soft">{`${level}级解锁`}</Line>
  </Board>
);

function EmptySlot(): Node {
  const plus = (
    <Art of="round_jade" size={68}>
      <Art of="sign_plus" y={2} />
    </Art>
  );
  // One pulse lasts 1.4 seconds, 0.7 up and 0.7 back; it ends at the scale where it began, so the
  // repeat shows no jump.
  tween(plus).to(0.7, { scale: 1.12 }, 'sineInOut').to(0.7, { scale: 1 }, 'sineInOut').repeatForever()
    .start();
  // `emptySlot` finds this board by the name `dsz`; under another name the lesson would have no
  // target.
  return (
    <Board name="dsz" kind="deep" justify="center" button={0.96} {...slotSize}>
      {plus}
      <Line size="headline">待上阵</Line>
    </Board>
  );
}

/** Whoever assists can be taken off, also one whom only a newer client knows. */
const FilledSlot = ({ id }: { id: number }) => (
  <Board name="ysz" padding={14} button={0.96} {...slotSize}>
    {id in G.gc.hero && <ItemCell size="small" item={[generalType(id), 0]} clickable={false} />}
    <Column gap="none" grow={1}>
      <Line tone="strong">{G.gc.hero[id]?.name ?? ''}</Line>
      {linesOf(id).slice(0, 2).map((line) => <Note tone="good">{line}</Note>)}
    </Column>
    <Art of="round_red" size={34} stretch={{ right: 6, top: 6 }}>
      <Art of="sign_cross" size={20} y={1} />
    </Art>
  </Board>
);

/** The slots, and what all who assist add up to. */
export class wjAssist extends UIController {
  readonly prefab = prefab;
  override readonly isView = true;

  protected override onCreated(): void {
    this.follow(['updateHeroSx'], this.setList);
    // The lesson gets a function and not the node, because `setList` replaces the slots and a node
    // kept from here would soon be stale.
    if (this.emptySlot()) lesson.openSlot.offer(() => this.emptySlot());
    else lesson.openSlot.giveUp();
  }

  /**
   * Reads the drawn nodes and not the store, so it finds a slot only after `setList` has built it.
   * Destroyed nodes are passed over.
   */
  private emptySlot(): Node | undefined {
    return this.node?.nameMap().slots.children.find(({ name, isDestroyed }) =>
      name === 'dsz' && !isDestroyed
    );
  }

  private setList(): void {
    const { nodes } = this;
    const totals = assistTotals();
    const lent = lordStats.filter((stat) => totals[stat] > 0);
    setChildren(
      nodes.slots,
      vv.gameMgr.zgList.assistRestrict.map(({ chains }, index) => this.slotAt(index + 1, chains)),
    );
    // Only stats above 0 get a line; if there are none, the note takes the place of the grid.
    setChildren(
      nodes.sxlist,
      lent.map((stat) => <Line size="body" tone="good" width={184}>{lineText([stat, totals[stat]])}</Line>),
    );
    nodes.sxlist.active = lent.length > 0;
    nodes.nobody.active = lent.length === 0;
  }

  /** `id` counts the slots from 1. */
  private slotAt(id: number, level: number): Node {
    // A slot beyond the end of the list counts as locked. `id` must start at 1, since 0 would make
    // `at(-1)` read the last slot.
    const generalId = g_DataMgr.zhugData.generalCheer.at(id - 1) ?? assistSlot.locked;
    // This test has to come before the next one: a negative id is truthy and would be drawn as a
    // filled slot. A locked slot also returns here without a tap handler.
    if (generalId <= assistSlot.locked) return <LockedSlot level={level} />;
    const slot = generalId ? <FilledSlot id={generalId} /> : <EmptySlot />;
    this.onButtonEvent(slot, () => {
      if (generalId) request('DownGeneralCheer', { id, generalId });
      else UIManager.showView(wjselect, { owner: this }, id);
    });
    return slot;
  }
}
