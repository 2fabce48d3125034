/*
 * Keeps how far each of the five elements has been raised, and answers which rows that covers and
 * what they give together. The server's messages write the record: the full map at login and on
 * request, a single element after a raise or a reset. Each write is followed by `announceGear`,
 * which must come last so that listeners read the new state.
 */
import type { ElementRow } from '#content/tables/lord/elements';
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import { attributesOf, elementTypes, reachedRows } from '#rules/lord/elements';
import { announceGear } from '#shared/lord/gear';

/**
 * `Object.values` gives integer keys in ascending order; the callers that cut tiers or look for an
 * earlier row count on it.
 */
export const rowsOf = (type: number): ElementRow[] =>
  Object.values(G.gc.wxTray).filter((row) => row.type === type);

/** `PDA.Elements` */
class ElementData {
  /** The row of `wxTray` that each element has reached; 0 for one that was never raised. */
  typeIdMap: Record<number, number> = Object.fromEntries(elementTypes.map((type) => [type, 0]));

  reachedOf(type: number): ElementRow[] {
    // An element at 0 has no rows at all, not even its free first one.
    return this.typeIdMap[type] ? reachedRows(rowsOf(type), this.typeIdMap[type]) : [];
  }

  /** What all five give together, by attribute. */
  getWxTrayData(): Record<number, number> {
    return attributesOf(elementTypes.flatMap((type) => this.reachedOf(type)));
  }
}

declare module '#core/PDA' {
  interface Features {
    Elements: ElementData;
  }
}

export const elements = defineFeature('Elements', () => new ElementData());

function reach(type: number, id: number): void {
  elements.typeIdMap[type] = id;
  announceGear();
}

onLogin(() => refresh('FiveElements'));

// Here `stone` is booked as the balance, but in the reply to 'RaiseElement' below as a cost.
book('FiveElements', ({ stone }) => ({ balance: { wxStone: stone } }));
G_onMessage.on('FiveElements', ({ typeIdMap }) => {
  // A type that the message leaves out is set to 0, so no old value survives.
  for (const type of elementTypes) elements.typeIdMap[type] = typeIdMap[type] ?? 0;
  announceGear();
});

book('RaiseElement', ({ stone, yxCoin: gold }) => ({ cost: { wxStone: stone, coin: gold } }));
G_onMessage.on('RaiseElement', ({ type, nextId }) => reach(type, nextId));

G_onMessage.on('ResetElement', ({ type }) => reach(type, 0));
