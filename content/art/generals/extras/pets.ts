/** Company: it stands on the ground at 0, 0. */
import { bar, blob, curve, form, ink, join, oval, patch, soft, stroke } from '../../board/index.ts';
import { drawer } from '../kit.ts';

/**
 * Small animals, and one inkpot, each drawn from a single main colour; beaks, combs and eyes keep
 * fixed colours of their own. The y values run upwards as negatives from the ground, so feet and
 * bases end near 0. Within each `join` the order is from back to front.
 */
export const pets = drawer()({
  // The tail is first so that its root disappears behind the body, and the head comes after the
  // body to cover the neck.
  tigercub: (colour) =>
    join(
      bar(curve([-18, -14], [-34, -22], [-32, -40]), 7, colour),
      form(blob([[-22, 0], [-20, -26], [6, -30], [20, -16], [20, 0]]), colour),
      form(oval(12, -38, 21, 18), colour),
      form(oval(-1, -54, 7), colour, 2.8),
      form(oval(26, -54, 7), colour, 2.8),
      patch(oval(7, -39, 3, 4), ink),
      patch(oval(20, -39, 3, 4), ink),
      stroke('M12 -55V-48M6 -54V-50M18 -54V-50', 3),
      patch(oval(14, -32, 4, 3), '#e0627c'),
    ),
  // The legs start at y -26, inside the body that is drawn over them.
  crane: (colour) =>
    join(
      stroke('M-4 -2V-26M6 -2V-26', 4, '#e8902e'),
      form(blob([[-26, -34], [-4, -46], [18, -36], [10, -20], [-14, -20]]), colour),
      form(soft([[-26, -34], [-42, -24], [-22, -20], [-14, -24]], 3), '#3f4a5c', 2.6),
      bar(curve([14, -36], [24, -56], [16, -74]), 8, colour),
      form(oval(18, -78, 9, 8), colour, 2.8),
      patch(oval(17, -84, 6, 3), '#e2433f'),
      form(soft([[25, -80], [46, -74], [25, -74]], 1), '#f2a23a', 2.4),
      patch(oval(20, -79, 2), ink),
    ),
  // The pupil must follow the violet eye, or it would be hidden.
  raven: (colour) =>
    join(
      form(soft([[-22, -12], [-46, 2], [-20, 2]], 3), colour),
      form(blob([[-24, -6], [-16, -32], [4, -38], [18, -24], [10, -4], [-8, 0]]), colour),
      form(oval(12, -38, 14, 13), colour),
      form(soft([[22, -42], [44, -34], [22, -30]], 2), '#f2a23a', 2.6),
      patch(oval(15, -41, 4), '#d9a0ff'),
      patch(oval(16, -41, 1.8), ink),
    ),
  rooster: (colour) =>
    join(
      form(oval(0, -18, 18, 17), colour),
      patch(oval(-4, -22, 2.6), ink),
      patch(oval(8, -22, 2.6), ink),
      form(soft([[0, -18], [8, -18], [4, -10]], 1), '#f28a2e', 2.2),
      form(soft([[-6, -34], [-4, -44], [1, -38], [6, -45], [8, -33]], 2), '#e2433f', 2.4),
      stroke('M-6 -2V2M6 -2V2', 3.5, '#e8902e'),
    ),
  inkpot: (colour) =>
    join(
      form(soft([[-20, -26], [20, -26], [24, 0], [-24, 0]], 7), colour),
      form(oval(0, -26, 18, 6), '#2f2833', 2.6),
      patch(oval(5, -27, 5, 2), '#ffffff', 0.7),
    ),
});

export type Pet = keyof typeof pets;
