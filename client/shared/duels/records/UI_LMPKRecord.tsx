import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Page, Poster } from '#kit';
import { type TeamReplay, UI_LianmengPk } from '../team/UI_LianmengPk.ts';
import { FightRecords, rankLine, type RecordSide, setFightRecords, withChange } from './FightRecords.tsx';

export interface TeamRecordSide extends Pick<RecordSide, 'name' | 'picture'> {
  /** What the record's `winner` says when this side has won. */
  id: number;
  serverIndex: number;
  /** 0 before a side's first fight. */
  rankBefore: number;
  rankAfter: number;
  scoreBefore: number;
  scoreAfter: number;
}

export interface TeamRecord {
  /** In seconds. */
  time: number;
  /** 0 for a draw. */
  winner: number;
  sides: TeamRecordSide[];
  /** Asks the server for the fight. */
  fetch(done: (replay: TeamReplay) => void): void;
}

function sideOf(side: TeamRecordSide, winner: number): RecordSide {
  const { rankBefore, rankAfter, scoreBefore, scoreAfter } = side;
  return {
    ...side,
    server: `${side.serverIndex - 2}服`,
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

/** The past team fights of the alliance war or of the king's road, which fetch them and open it. */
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
