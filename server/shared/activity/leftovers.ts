import type { Context, Items } from '../../core/index.ts';

/**
 * Sends by letter what a player had earned and not claimed when an event ended. The mail list has room for five
 * characters of `event`; the letter itself can name more exactly what has `ended`.
 */
export function mailLeftovers(context: Context, event: string, items: Items, ended = event): void {
  const counts = new Map<number, number>();
  for (const [type, count] of items) counts.set(type, (counts.get(type) ?? 0) + count);
  if (counts.size === 0) return;
  context.sendMail({
    title: `${event}未领奖励`,
    content: `${ended}已经结束，主公还有奖励没领。怕被鸡叼走，军师连夜装箱送来了。`,
    items: [...counts],
  });
}
