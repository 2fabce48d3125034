import type { SignRow } from '#content/tables/shop/signIn';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { type CellNodes, TableView } from '#core/screens/TableView';
import { vv } from '#core/vv';
import { setCell, slamIn } from '#kit';
import { request } from '#net/request';
import { askForSignInReminder } from '#platform/reminders';
import { dayState, SIGN_IN_DAYS } from '#rules/signIn';
import { setDawn, SUNRISE_SECONDS } from './Dawn.tsx';
import { isDue } from './record.ts';
import { dayLeaf, type LeafName, signPrefab } from './UIsign.prefab.tsx';

const RULES_PAGE = 20;

const leafFrames: Record<number, string> = {
  [dayState.ahead]: 'leaf',
  [dayState.due]: 'leaf_due',
  [dayState.signed]: 'leaf_signed',
};

export class UIsign extends BaseUI {
  readonly prefab = signPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { nodes } = this;
    const { signList } = vv.gameMgr;
    const days = new TableView(nodes.days, { cellPrefab: dayLeaf, setItemFun: drawLeaf });

    this.follow(['signIn_change'], () => {
      nodes.time.setString(`签到天数：${g_DataMgr.signData.signDay}/${SIGN_IN_DAYS}`);
      nodes.btn_lingq.active = isDue();
      nodes.btn_ylq.active = !isDue();
      setDawn(nodes.dawn, { awake: !isDue() });
      days.show(signList);
    });
    if (g_DataMgr.signData.signDay >= SIGN_IN_DAYS / 2) days.ScrollToCell(SIGN_IN_DAYS - 1, 0);

    this.onButtons({
      btn_lingq: () => this.signIn(days),
      btn_ylq: () => vv.configMgr.addTips('没有可领取签到奖励'),
      sm: () => UI_Wanfa.show(RULES_PAGE),
    });
  }

  private signIn(days: TableView<SignRow, LeafName>): void {
    askForSignInReminder();
    // The reply has been booked and drawn when this callback runs: it only celebrates.
    request('SignIn', { isVideo: false }, ({ signDay, award }) =>
      this.reveal(award, (done) => {
        const leaf = days.cellAt(signDay - 1);
        if (leaf) slamIn(leaf.ylq);
        vv.gameMgr.playEffect('sound/signIn');
        this.scheduleOnce(done, SUNRISE_SECONDS);
      }));
  }
}

function drawLeaf({ cell, day, item, itemName, ylqbg, ylq }: CellNodes<LeafName>, row: SignRow): void {
  const state = g_DataMgr.signData.signOneArr[row.id - 1];
  cell.setSpriteFrame('signIn', leafFrames[state]);
  day.setString(`第${row.id}天`);
  setCell(item, [row.propType, row.getNum]);
  item.opacity = state === dayState.signed ? 130 : 255;
  itemName.setString(row.neme);
  ylqbg.active = state === dayState.due;
  ylq.active = state === dayState.signed;
}
