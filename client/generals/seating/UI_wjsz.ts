/*
 * Lists the generals who are not seated, by nation, and asks the server to seat the one tapped.
 * The seat arrives as the popup's data, and the bench is read afresh from the client's records at
 * each change of tab. A tap sends the request, and its reply places the general and closes the
 * picker. The tutorial runs alongside: it points at a card, may overrule the seat, and moves its
 * pointer on when the picker closes.
 */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_getBigNumAbb } from '#core/GameConst';
import { guidedAt, hidePointerAt, pointAt, POINTING_DELAY } from '#core/guide';
import { PDA } from '#core/PDA';
import { BaseUI } from '#core/screens/BaseUI';
import { TableView } from '#core/screens/TableView';
import { setCard } from '#kit';
import { hostGlue } from '#net/hostGlue';
import { request } from '#net/request';
import type { StoredGeneral } from '../Data_General.ts';
import { nationTabs, passesFilter } from '../NationFilter.tsx';
import { powerOf } from '../records.ts';
import { benchCard, pickerPrefab } from './UI_wjsz.prefab.tsx';

export interface Seat {
  _row: number;
  _col: number;
}

/** The tutorial seats three generals: the step at which it points at the card, the one after it, and the seat it wants. */
const lessons = [
  { general: 1, pick: 1, seated: 2, report: 1, seat: undefined },
  { general: 3, pick: 6, seated: 7, report: 6, seat: { _row: 5, _col: 3 } },
  { general: 2, pick: 17, seated: 24, report: 16, seat: { _row: 3, _col: 3 } },
];

/**
 * Quality decides first, then level, then rank. The lower id settles full ties, so the order stays
 * the same between reloads.
 */
const bestFirst = (a: StoredGeneral, b: StoredGeneral) =>
  b.pzLevel - a.pzLevel || b.level - a.level || b.jjLevel - a.jjLevel || a.wjId - b.wjId;

/**
 * Empty records and those with a szState other than 0 drop out. The flatMap builds a new array, so
 * sorting does not disturb the stored records.
 */
const benchOf = (nation: number): StoredGeneral[] =>
  Object.values(PDA.General.generalData)
    .flatMap((record) => record?.getType && !record.szState && passesFilter(record.wjId, nation) ? record : [])
    .sort(bestFirst);

/** Picks a general for the free seat with which it is opened. */
export class UI_wjsz extends BaseUI<Seat> {
  readonly prefab = pickerPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const table = new TableView(this.nodes.bench, {
      cellPrefab: benchCard,
      setItemFun: ({ cell, card, power }, { wjId: id, level }: StoredGeneral) => {
        setCard(card, { id, level, nation: true });
        power.setString(g_getBigNumAbb(powerOf(id)));
        this.onButtonEvent(cell, () => this.seat(id));
        // A card is pointed at only if the tutorial stands at the step for this very general, so
        // at step 6 only general 3 qualifies.
        const lesson = lessons.find(({ general, pick }) => general === id && guidedAt(pick));
        if (lesson) this.scheduleOnce(() => pointAt(lesson.pick, cell), POINTING_DELAY);
      },
    });
    this.onTabs(nationTabs((nation) => table.setData(benchOf(nation)).reload()));
    this.onButtons({ btn_close: this.hide });
  }

  /**
   * This runs however the picker closes. If the tutorial has not reached a step that follows a
   * seating, nothing is reported and the pointer stays as it is.
   */
  protected override onDispose(): void {
    const lesson = lessons.find(({ seated }) => guidedAt(seated));
    if (!lesson) return;
    hostGlue.report('guide', { cid: `guide_${lesson.report}`, type: 2 });
    // After the first, the battle teaches for a while.
    if (lesson.seat) pointAt(lesson.seated);
    else hidePointerAt(lesson.seated);
  }

  private seat(id: number): void {
    // Up to and including the step after the seating, the lesson's seat wins over the opened one.
    // General 1 has no seat in his lesson and so takes the opened one.
    const lesson = lessons.find(({ general, seated }) => general === id && g_DataMgr.pinfo.guideNum <= seated);
    const { _row, _col } = lesson?.seat ?? this.data;
    // The picker closes only in the reply, so a refusal leaves it open for another choice. The
    // battle may have ended by then, hence the optional call.
    request('GeneralIntoBattle', { id, posx: _row, posy: _col }, () => {
      controllers.g_gameContol?.setWjPos(id);
      this.hide();
    });
  }
}
