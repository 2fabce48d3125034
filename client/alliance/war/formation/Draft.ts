import type { FormationSlot } from '#protocol/messages/alliance/war';
import type { Formation } from '../record.ts';

export type Position = readonly [team: number, place: number];

/** A formation while it is being edited. */
export class Draft {
  readonly teams: Formation;
  /**
   * Whether the editor asks before it throws the draft away: after a placement from the member list, but not after
   * mere dragging.
   */
  isChangeCamp = false;

  constructor(formation: Formation) {
    this.teams = formation.map((team) => [...team]);
  }

  get positions(): Position[] {
    return this.teams.flatMap((slots, team) => slots.map((_, place): Position => [team, place]));
  }

  /** The formation as it is saved, with 0 for an empty slot. */
  get ids(): number[][] {
    return this.teams.map((team) => team.map(({ userId = 0 }) => userId));
  }

  at([team, place]: Position): FormationSlot {
    return this.teams[team][place];
  }

  positionOf({ userId }: FormationSlot): Position | undefined {
    return this.positions.find((position) => this.at(position).userId === userId);
  }

  /** Seats a member from the list. He leaves his former slot, and whoever held this one leaves the formation. */
  goIntoCamp(position: Position, member: FormationSlot): void {
    const former = this.positionOf(member);
    if (former) this.put(former, {});
    this.put(position, member);
    this.isChangeCamp = true;
  }

  /** Two slots exchange their members. A member who is dropped on his own slot, or on none, leaves the formation. */
  drop(from: Position, onto: Position = from): void {
    const [dragged, other] = [this.at(from), this.at(onto)];
    this.put(onto, dragged);
    this.put(from, dragged === other ? {} : other);
  }

  private put([team, place]: Position, slot: FormationSlot): void {
    this.teams[team][place] = slot;
  }
}
