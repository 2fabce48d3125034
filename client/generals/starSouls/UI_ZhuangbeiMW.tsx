import { G } from '#core/G';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { definePrefab, Prefab } from '#engine';
import { Button, Column, Drawer, List, Note, Row } from '#kit';
import type { StarSoulData } from '#protocol/messages/common';
import { Mingwen } from './record.ts';
import { bindLevelFilter, FilterButton, LevelChoice, setSoulRow, SoulRow } from './pieces.tsx';
import { equipStarSoul, getWearMinwenId } from './slots.ts';

const pickerPrefab = definePrefab(
  'prefab/ui/general/UIZhuangbeiMW',
  ['list', 'btn_shaxuan', 'bg_btn'],
  () => (
    <Drawer title="选择星魂" height={1040}>
      <Row>
        <Note grow={1}>槽位只能装备同色的星魂</Note>
        <FilterButton />
      </Row>
      <LevelChoice />
      <List name="list" empty={{ title: '当前槽位无可用星魂', words: '去占星碰碰运气，或用碎片兑换。' }} />
    </Drawer>
  ),
);

const cellPrefab = new Prefab(['count', 'btn_wear'], () => (
  <SoulRow>
    <Column gap="hair" width={150}>
      <Note name="count" tone="cream" align="center" />
      <Button name="btn_wear" size="small" colour="jade">装备</Button>
    </Column>
  </SoulRow>
));

/** Picks the star soul for one slot. `caoId` is the slot's key. */
export class UI_ZhuangbeiMW extends UIController<{ caoId: number; wjId: number; okcall(): void }> {
  readonly prefab = pickerPrefab;
  private level = 0;

  protected override onCreated(): void {
    const table = new TableView(this.nodes.list, {
      cellPrefab,
      setItemFun: ({ cell, count, btn_wear }, { sID, sNum }: StarSoulData) => {
        setSoulRow(cell, G.gc.davids[sID], { outline: '#4d0000' });
        count.setString(`数量：${sNum}`);
        this.onButtonEvent(btn_wear, () => this.wear(sID));
      },
    });
    const fitting = () =>
      Mingwen.getListByTypeAndLv(G.gc.xhunlock[this.data.caoId].typs, this.level).sort((one, other) =>
        other.sLv - one.sLv
      );
    bindLevelFilter(this.nodes, 0, (level) => {
      this.level = level;
      table.setData(fitting()).reload();
    });
    this.follow(['starSoulData_change'], () => table.show(fitting()));
  }

  private wear(id: number): void {
    const { caoId, wjId, okcall } = this.data;
    if (id === getWearMinwenId(wjId, caoId)) return this.hide();
    equipStarSoul(caoId, id, wjId, () => {
      okcall();
      this.hide();
    });
  }
}
