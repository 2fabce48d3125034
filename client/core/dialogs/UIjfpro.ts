import { picture, setAwards, setBoard } from '#kit';
import type { AwardPair } from '#rules/items';
import { BaseUI } from '../screens/BaseUI.ts';
import { TableView } from '../screens/TableView.ts';
import { milestoneRow, milestonesPrefab } from './UIjfpro.prefab.tsx';

export interface Milestone {
  id: number;
  /** The score at which `achieve` can be claimed. */
  integral: number;
  achieve: AwardPair[];
}

export interface MilestoneTrack {
  /** The milestones, the lowest first. */
  rows: readonly Milestone[];
  score: number;
  /** The id of the first row that is not claimed yet. */
  nextId: number;
  /** The picture of a point; a star by default. */
  icon?: string;
}

/** Lists the milestones of any score, the highest at the top. Claiming is left to its opener. */
export class UIjfpro extends BaseUI<MilestoneTrack> {
  readonly prefab = milestonesPrefab;

  protected override onCreated(): void {
    const { score, nextId, icon = picture('star') } = this.data;
    const rows = this.data.rows.toReversed();
    this.nodes.scoreIcon.setSpriteFrame(icon);
    this.nodes.snum.setString(score);
    const table = new TableView(this.nodes.rows, {
      cellPrefab: milestoneRow,
      setItemFun(
        { cell, pointIcon, jfNum, suo, verdict, bar, items },
        { id, integral, achieve }: Milestone,
        index,
      ) {
        const from = rows.at(index + 1)?.integral ?? 0;
        const claimed = id < nextId;
        const reached = score >= integral;
        setBoard(cell, claimed ? 'done' : reached ? 'chosen' : 'plain');
        pointIcon.setSpriteFrame(icon);
        jfNum.setString(integral);
        suo.active = !reached;
        verdict.setString(claimed ? '奖励已获得' : '未获得奖励');
        bar.setProgress((Math.min(Math.max(score, from), integral) - from) / (integral - from));
        setAwards(items, achieve, { state: claimed ? 'taken' : undefined });
      },
    });
    table.show(rows);
    // Scrolls to the present goal, leaving a few coming ones in view above it.
    table.ScrollToCell(Math.max(0, rows.findLastIndex(({ id }) => id >= nextId) - 3), 0.1);
  }
}
