import { controllers } from '#core/controllers';
import { prefetchGeneral } from '#core/display/figures';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_getBigNumAbb } from '#core/GameConst';
import { guideSteps } from '#core/guide';
import { PDA } from '#core/PDA';
import { BaseUI } from '#core/screens/BaseUI';
import { TableView } from '#core/screens/TableView';
import { setCard } from '#kit';
import { request } from '#net/request';
import { defaultSkinOf } from '#rules/items';
import type { StoredGeneral } from '../record.ts';
import { nationTabs, passesFilter } from '../NationFilter.tsx';
import { powerOf } from '../facts.ts';
import { benchCard, pickerPrefab } from './UI_wjsz.prefab.tsx';

export interface Seat {
  _row: number;
  _col: number;
}

const steps = guideSteps({ warrior: 1, strategist: 6, archer: 17 });

/** The generals whom the tutorial seats. Up to the step `until`, two of them go to the `seat` where it needs them. */
const lessons = [
  { general: 1, step: steps.warrior, until: 2 },
  { general: 3, step: steps.strategist, until: 7, seat: { _row: 5, _col: 3 } },
  { general: 2, step: steps.archer, until: 24, seat: { _row: 3, _col: 3 } },
];

const isFree = ({ _row, _col }: Seat) =>
  !g_DataMgr.pinfo.curSZArr.some(({ posx, posy }) => posx === _row && posy === _col);

const bestFirst = (a: StoredGeneral, b: StoredGeneral) =>
  b.pzLevel - a.pzLevel || b.level - a.level || b.jjLevel - a.jjLevel || a.wjId - b.wjId;

const benchOf = (nation: number): StoredGeneral[] =>
  Object.values(PDA.General.generalData)
    .flatMap((record) =>
      record?.getType && !record.szState && passesFilter(record.wjId, nation) ? record : []
    )
    .sort(bestFirst);

/** Picks a general for the free seat with which it is opened. */
export class UI_wjsz extends BaseUI<Seat> {
  readonly prefab = pickerPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const table = new TableView(this.nodes.bench, {
      cellPrefab: benchCard,
      setItemFun: ({ cell, card, power }, { wjId: id, level }: StoredGeneral) => {
        setCard(card, { id, level, nation: true, job: true });
        power.setString(g_getBigNumAbb(powerOf(id)));
        this.onButtonEvent(cell, () => this.seat(id));
      },
    });
    let bench: StoredGeneral[] = [];
    this.onTabs(nationTabs((nation) => table.setData(bench = benchOf(nation)).reload()));
    this.onButtons({ btn_close: this.hide });
    const placeOf = (general: number) => bench.findIndex(({ wjId }) => wjId === general);
    // The finger must find its general in view, however many better ones the beginner has drawn.
    const taught = lessons.find(({ general, until }) =>
      g_DataMgr.pinfo.guideNum <= until && placeOf(general) >= 0
    );
    if (taught) table.ScrollToCell(placeOf(taught.general), 0);
    for (const { general, step } of lessons) step.offer(() => table.cellAt(placeOf(general))?.cell);
  }

  private seat(id: number): void {
    const lesson = lessons.find(({ general, until }) => general === id && g_DataMgr.pinfo.guideNum <= until);
    const { _row, _col } = lesson?.seat && isFree(lesson.seat) ? lesson.seat : this.data;
    // Loads his figure beforehand, so that it doesn't appear on the field later than his level.
    prefetchGeneral(g_DataMgr.generalRecord(id)?.curSkinId ?? defaultSkinOf(id));
    request('GeneralIntoBattle', { id, posx: _row, posy: _col }, () => {
      controllers.g_gameContol?.setWjPos(id);
      this.hide();
      lesson?.step.done();
    }, (why) => {
      // The server may have seated him though its reply was lost, so the seat may be taken by now.
      if (why === 'lost') this.hide();
    });
  }
}
