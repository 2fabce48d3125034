/** The faces of the invading bosses, for the round plate beside their health bar. */
import { centred, type Drawing, picture, type Recipe } from '#content/recipes';
import { g_yjrq, g_yjrqSj, type InvaderRow } from '#rules/invasion';
import { atRest, drawn } from '../board/index.ts';
import { fittedInto } from '../board/measure.ts';
import { type Chicken, demonChicken } from '../chickens/figure.ts';
import { flock } from '../chickens/flock/index.ts';

/** A chicken's face lies on its trunk, so that comes along; limbs and weapons would only make it smaller. */
function face(chicken: Chicken): Drawing {
  const parts = demonChicken(chicken).parts
    .filter(({ name, parent }) => name === 'body' || name === 'head' || parent === 'head');
  return centred(drawn(fittedInto(atRest({ parts }), 98)), 100);
}

const faces = (prefix: string, invaders: readonly InvaderRow[]): Recipe[] =>
  invaders.flatMap(({ id, skin }) =>
    flock.filter((chicken) => chicken.id === skin)
      .map((chicken) => picture('resources', `image/yjrq/${prefix}${id}`, () => face(chicken)))
  );

export const recipes: Recipe[] = [...faces('boss_', g_yjrq), ...faces('sjboss_', g_yjrqSj)];
