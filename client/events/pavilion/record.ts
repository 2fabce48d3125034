import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { heldOf } from '#kit';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { Pavilion } from '#protocol/messages/events/pavilion';
import { activityPlans } from '#rules/activities';
import { itemType } from '#rules/items';
import { cellStatus, type Ultimate, ultimateRowId, ultimatesOf } from '#rules/pavilion';
import { Activity, connectActivity, newRecord } from '#shared/activity/index';

export const { xhKeys: KEY, cbOrder: TOKEN } = itemType;

declare module '#core/PDA' {
  interface Features {
    hiddenArtifact: Data_hiddenArtifact;
  }
}

declare module '#core/events' {
  interface GameEvents {
    hiddenArtifact: void;
  }
}

class Data_hiddenArtifact extends Activity {
  readonly plan = activityPlans.pavilion;
  readonly calls = { record: 'Pavilion', exchange: 'PavilionExchange' } as const;
  readonly change = 'hiddenArtifact';
  record = newRecord(Pavilion.reply.create({}));
  /** The cells that were opened, or left behind, since the record came, which still calls them closed. */
  readonly justOpened = new Set<number>();

  /** The positions of the cells that can be opened. */
  closedCells(): number[] {
    return this.record.treasure.flatMap(({ status }, position) =>
      status === cellStatus.opened || this.justOpened.has(position) ? [] : [position]
    );
  }

  /** The ultimate treasures of the floor that the player is on. */
  ultimates(): Ultimate[] {
    const { floor } = this.record;
    return ultimatesOf(G.gc.treasury[ultimateRowId(floor)], floor);
  }

  hasRulerReady(): boolean {
    return !this.record.rulerUsed && this.record.ruler > 0;
  }

  hasRed(): boolean {
    return heldOf(KEY) > 0 || this.hasTaskReady() || this.hasRulerReady();
  }
}

export const pavilion = defineFeature('hiddenArtifact', () => new Data_hiddenArtifact());

connectActivity(pavilion);
// The player's counters hold the first two; the record only has their numbers as they were when it came.
clientOnly(pavilion, 'record.cbOrder', 'record.key', 'justOpened');
book('Pavilion', ({ cbOrder, key }) => ({ balance: { cbOrder, xhKeys: key } }));
book('OpenPavilionCell', () => ({ cost: [[KEY, 1]] }));
// What was in an opened cell, the tokens and the next floor come with the record, which the server says has changed.
G_onMessage.on('Pavilion', () => pavilion.justOpened.clear());
// After the ultimate treasure the player is on the next floor, so the cells of this one can't be opened any more.
G_onMessage.on('OpenPavilionCell', ({ finalTreasure }, { position }) => {
  const gone = finalTreasure ? pavilion.record.treasure.keys() : [position];
  for (const cell of gone) pavilion.justOpened.add(cell);
});
G_onMessage.on('ChooseUltimate', ({ rewardId }) => pavilion.update({ finalTreasure: rewardId }));
G_onMessage.on(
  'UseRuler',
  ({ treasure }) =>
    pavilion.update({ treasure, rulerUsed: 1, ruler: Math.max(0, pavilion.record.ruler - 1) }),
);
