import type { SkillRules } from './moments.ts';

/** Special rules by id. Files add theirs as they load; whoever has none gets the plain ones. */
export class Registry<Rules> {
  private readonly rules = new Map<number, Rules>();

  constructor(private readonly plain: Rules) {}

  define(byId: Record<number, Rules>): void {
    for (const [id, rules] of Object.entries(byId)) {
      if (this.rules.has(Number(id))) throw new Error(`The rules of ${id} are defined twice.`);
      this.rules.set(Number(id), rules);
    }
  }

  of(id: number): Rules {
    return this.rules.get(id) ?? this.plain;
  }
}

/** The rules of generals' and enemies' skills, by skill id. */
export const skillRules = new Registry<SkillRules>({});

/**
 * State that one rule keeps for each unit that it has met (a combo, a count of marks), or for each field. It goes with
 * its owner.
 */
export function perUnit<State, Owner extends object = object>(
  create: (owner: Owner) => State,
): (owner: Owner) => State {
  const states = new WeakMap<object, State>();
  return (owner) => {
    let state = states.get(owner);
    if (state === undefined) states.set(owner, state = create(owner));
    return state;
  };
}
