/** The activity points of a day or a week: a bar along which their chests stand. */
import { Tool } from '#core/Tool';
import { Component, type Node, tween } from '#engine';
import { Art, Bar, Board, Column, CONTROL, ItemCell, Line, RedDot, setCell, setTone } from '#kit';
import { type Period, tasks } from './Task.ts';

/**
 * The chests are placed by x from the middle of a node of this same width, so the bar and its
 * chests must go on sharing it.
 */
const BAR_WIDTH = 460;
/** The share of the bar at which the last chest stands. */
const LAST_CHEST = 0.94;
/**
 * The ids of the chest rows for which the track builds nodes. `draw` finds its nodes by row id, so
 * a table row with another id would have no node to fill.
 */
const CHESTS = [1, 2, 3, 4, 5];

/**
 * The names by which `ChestTrack` builds its nodes and `Chests` finds them again. `chest` and
 * `mark` are prefixes that the chest's id completes, as in `todayProp_1`.
 */
const looks = {
  today: {
    title: '今日',
    bar: 'todayPro',
    points: 'labelTodayActive',
    chest: 'todayProp_',
    mark: 'dailyIntegral',
  },
  week: {
    title: '本周',
    bar: 'weekPro',
    points: 'labelWeeklyActivity',
    chest: 'weekProp_',
    mark: 'weekIntegral',
  },
};

/** A light that breathes behind a chest that can be opened. */
function Glow(): Node {
  const glow = <Art name="kl" of="glow" size={150} color="#ffb52e" />;
  tween(glow).to(0.6, { scale: 0.8 }, 'sineInOut').to(0.6, { scale: 1 }, 'sineInOut').repeatForever().start();
  return glow;
}

export class Chests extends Component {
  constructor(private readonly period: Period) {
    super();
  }

  draw(): void {
    const { points, chests } = tasks.activity(this.period);
    const look = looks[this.period];
    const nodes = this.node.nameMap();
    // Assumes that the last row asks for the most points. If that is 100, a chest at 50 has the
    // share 0.94 * 50 / 100 = 0.47 and stands at x = 460 * (0.47 - 0.5) = -13.8.
    const shareOf = (value: number) => LAST_CHEST * value / chests[chests.length - 1].row.integral;
    nodes[look.points].setString(points);
    // Points beyond the last chest go on filling the bar until its end, where the share is capped.
    nodes[look.bar].setProgress(Math.min(1, shareOf(points)));
    for (const { row, status } of chests) {
      const cell = nodes[look.chest + row.id];
      const mark = nodes[look.mark + row.id];
      const stand = cell.parent ?? cell;
      // Looked up within the one stand, since every stand has a `kl` and a `red` of its own.
      const { kl, red } = stand.nameMap();
      const claimable = status === 'claimable';
      stand.x = BAR_WIDTH * (shareOf(row.integral) - 0.5);
      kl.active = red.active = claimable;
      mark.setString(row.integral);
      setTone(mark, status === 'open' ? 'soft' : 'good');
      setCell(cell, row.brisk, { state: status === 'claimed' ? 'taken' : undefined });
      if (claimable) Tool.setClickEvent(cell, () => this.claim(row.id));
    }
  }

  /**
   * Only shows the award. The new chest states come through the message handlers in `Task.ts`,
   * whose `DailyTaskChange` event makes the open window draw again.
   */
  private claim(id: number): void {
    const claim = this.period === 'today' ? 'toGetDayActiveAward' : 'toGetWeekActiveAward';
    tasks[claim](id, ({ award }) => Tool.showAwardTips(award));
  }
}

export function ChestTrack({ name, period }: { name: string; period: Period }): Node {
  const look = looks[period];
  const track = (
    <Board name={name} kind="deep" height={172} padding={[12, 16]}>
      <Column gap="none" width={88} align="center">
        <sprite frame={`tasks/points_${period}`} width={52} height={52} />
        <Line name={look.points} size="headline" tone="strong" align="center" />
        <Line size="note" tone="soft">{`${look.title}活跃`}</Line>
      </Column>
      <node width={BAR_WIDTH} height={140}>
        <Bar name={look.bar} colour="amber" width={BAR_WIDTH} height={22} y={-24} />
        {CHESTS.map((id) => (
          <node width={CONTROL} height={CONTROL} y={36}>
            <Glow />
            <ItemCell name={look.chest + id} size="tiny" />
            <Art of="diamond" y={-60} />
            <Line name={look.mark + id} size="body" align="center" y={-90} />
            <RedDot name="red" />
          </node>
        ))}
      </node>
    </Board>
  );
  // Sits on the outermost node, so that its name map reaches the points, the bar and the chests,
  // and the window can get it from the track by its class.
  track.addComponent(new Chests(period));
  return track;
}
