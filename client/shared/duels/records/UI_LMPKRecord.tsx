import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Page, Poster } from '#kit';
import { serverLabel } from '../../ranks/ranked.ts';
import { type TeamReplay, UI_LianmengPk } from '../team/UI_LianmengPk.ts';
import { FightRecords, rankLine, type RecordSide, setFightRecords, withChange } from './FightRecords.tsx';

export interface TeamRecordSide extends Pick<RecordSide, 'name' | 'picture'> {
  /** What the record's `winner` says when this side has won. */
  id: number;
  serverIndex: number;
  /** The side's rank before this fight; 0 if it was the side's first. */
  rankBefore: number;
  rankAfter: number;
  scoreBefore: number;
  scoreAfter: number;
}

export interface TeamRecord {
  /** When the fight took place, in seconds since 1970. */
  time: number;
  /** The `id` of the side that won; 0 for a draw. */
  winner: number;
  sides: TeamRecordSide[];
  /** Asks the server for the fight's replay. */
  fetch(done: (replay: TeamReplay) => void): void;
}

function sideOf(side: TeamRecordSide, winner: number): RecordSide {
  const { rankBefore, rankAfter, scoreBefore, scoreAfter } = side;
  return {
    ...side,
    server: serverLabel(side.serverIndex),
    lines: [
      rankLine(rankAfter, rankBefore, rankAfter),
      withChange('分数', scoreAfter, rankBefore ? scoreAfter - scoreBefore : scoreAfter),
    ],
    outcome: winner === 0 ? undefined : winner === side.id ? 'won' : 'lost',
  };
}

const prefab = definePrefab('prefab/ui/lianmeng/UILMPKRecord', ['fights'], () => (
  <Page title="战斗记录" gap="small">
    <Poster colour="plum" general={18} title="战事成曲" words={'输赢都好听，\n再来一遍。'} />
    <FightRecords name="fights" />
  </Page>
));

/** The window of past team fights. The alliance war and the king's road fetch their records before they open it. */
export class UI_LMPKRecord extends UIController<readonly TeamRecord[]> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const watch = this.whileOpen((replay: TeamReplay) => {
      this.hide();
      UI_LianmengPk.show(replay);
    });
    setFightRecords(
      this.nodes.fights,
      this.data.map(({ time, winner, sides, fetch }) => ({
        time,
        sides: sides.map((side) => sideOf(side, winner)),
        play: () => fetch(watch),
      })),
    );
  }
}
