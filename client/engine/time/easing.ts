/**
 * Turns the share of time passed into the share of the way covered; `timed` picks a curve by name,
 * and the out and in-out forms are derived from the in curves.
 */
type Ease = (share: number) => number;

const reversed = (ease: Ease): Ease => (share) => 1 - ease(1 - share);
const both = (ease: Ease): Ease => (share) => share < 0.5 ? ease(share * 2) / 2 : 1 - ease(2 - share * 2) / 2;

const quad: Ease = (share) => share * share;
const cubic: Ease = (share) => share ** 3;
const sine: Ease = (share) => 1 - Math.cos(share * Math.PI / 2);
/**
 * Negative until the share is about 0.63, so a movement first backs away from its goal.
 */
const back: Ease = (share) => share * share * (2.70158 * share - 1.70158);
/**
 * Without the guard, a share of 0 would give about 0.0006 instead of 0.
 */
const elastic: Ease = (share) =>
  share <= 0 ? 0 : 2 ** (10 * (share - 1)) * Math.cos((share - 1) * 2 * Math.PI / 0.35);

export const easings = {
  linear: (share) => share,
  quadIn: quad,
  quadOut: reversed(quad),
  quadInOut: both(quad),
  cubicIn: cubic,
  cubicOut: reversed(cubic),
  cubicInOut: both(cubic),
  sineIn: sine,
  sineOut: reversed(sine),
  sineInOut: both(sine),
  backIn: back,
  backOut: reversed(back),
  backInOut: both(back),
  elasticIn: elastic,
  elasticOut: reversed(elastic),
  elasticInOut: both(elastic),
} satisfies Record<string, Ease>;

export type Easing = keyof typeof easings;
