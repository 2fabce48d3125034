import { refuse, type ServerContext, SharedTable } from '../../core/index.ts';

/** Keeps the latest fights of each owner, a player or an alliance, to be listed by their `Summary` and watched again. */
export class FightArchive<Summary extends object, Fight extends object> {
  private readonly counter: SharedTable<{ lastId: number }>;
  private readonly lists: SharedTable<(Summary & { id: number })[]>;
  private readonly fights: SharedTable<Fight>;

  constructor(name: string, private readonly most = 20) {
    this.counter = new SharedTable(`${name} fight ids`, 'group');
    this.lists = new SharedTable(`${name} fight lists`, 'group');
    this.fights = new SharedTable(`${name} fights`, 'group');
  }

  /** `owners` are global ids; leave computer players out, who never look. Returns the fight's id. */
  add(context: ServerContext, owners: readonly number[], summary: Summary, fight: Fight): number {
    const id = ++this.counter.open(context, 0, () => ({ lastId: 0 })).lastId;
    for (const owner of owners) {
      const list = this.lists.open(context, owner, () => []);
      list.unshift({ ...summary, id });
      this.fights.set(context, `${owner} ${id}`, fight);
      for (const old of list.splice(this.most)) this.fights.delete(context, `${owner} ${old.id}`);
    }
    return id;
  }

  /** The summaries of the owner's fights, the newest first. */
  list(context: ServerContext, owner: number): (Summary & { id: number })[] {
    return this.lists.get(context, owner) ?? [];
  }

  /** Refuses a fight that isn't the owner's, or is no longer kept. */
  fight(context: ServerContext, owner: number, id: number): Fight {
    return this.fights.get(context, `${owner} ${id}`) ?? refuse('这场战斗的记录已过期');
  }
}
