/** Some skills are nothing but the face somebody makes. */
import { type Art, form, join, oval, patch, place, soft, star, stroke } from '../../board/index.ts';

/**
 * Paints from back to front: what surrounds the head, the skin, eyes and brows, the mouth, then
 * whatever lies over the face. The side factor mirrors eyes and brows; a brow drops from -30
 * outside to -22 at the nose, which makes the look angry.
 */
const shouting = (skin: string, mouth: Art, around: Art, over?: Art) =>
  place(
    join(
      around,
      form(oval(0, -5, 27, 26), skin),
      ...[-1, 1].map((side) =>
        join(
          form(oval(side * 11, -13, 9, 9.6), '#ffffff', 3),
          patch(oval(side * 9, -11, 3.8, 4.8), '#3b1a24'),
          stroke(`M${side * 4} ${-22}L${side * 22} -30`, 6),
        )
      ),
      mouth,
      over,
    ),
    0,
    2,
    0,
    0.98,
  );
/**
 * Built once and used by two faces. The teeth and the tongue must follow the dark mouth, or it
 * would hide them.
 */
const roar = join(
  form(soft([[-18, 0], [18, 0], [15, 22], [0, 28], [-15, 22]], 8), '#8e2433', 3.4),
  patch(soft([[-13, 2], [13, 2], [11, 8], [-11, 8]], 2), '#ffffff'),
  patch(oval(0, 21, 9, 5), '#f0798a'),
);
/**
 * The keys are the values a SkillLook may give as its face. They are functions, so a face is drawn
 * only when an icon asks for it.
 */
export const faces = {
  // The beard is a star of 13 points behind the head, so only its tips and outer ring show; the
  // headband goes over the forehead.
  beard: () =>
    shouting(
      '#c9825a',
      roar,
      form(soft(star(0, 2, 47, 33, 13), 3), '#3d2a33'),
      form(soft([[-28, -24], [0, -30], [28, -24], [28, -34], [0, -40], [-28, -34]], 5), '#e2483a', 3),
    ),
  // The strap comes before the patch, which hides the strap's upper part and lies over the left
  // eye that shouting has already drawn.
  eyepatch: () =>
    shouting(
      '#eeb27d',
      roar,
      form(
        soft([[-32, 12], [-34, -20], [-16, -40], [16, -40], [34, -20], [32, 12], [20, 34], [-20, 34]], 9),
        '#35406f',
      ),
      join(
        stroke('M-28 -26L28 -2', 4.6),
        form(soft([[-21, -25], [-1, -21], [-3, -4], [-13, 0], [-22, -8]], 5), '#4a3040', 3),
      ),
    ),
  // Has its own mouth: the outer teeth point down to 16, the inner ones up to 9. Yellow eyes are
  // painted over the white ones, and as they would cut into the first brows, heavier brows follow
  // them.
  fangs: () =>
    join(
      shouting(
        '#d9604a',
        join(
          form(soft([[-19, 1], [19, 1], [16, 20], [-16, 20]], 6), '#4a1020', 3.4),
          ...[-13, 13].map((x) => patch(soft([[x - 5, 2], [x + 5, 2], [x, 16]], 1), '#ffffff')),
          ...[-7, 7].map((x) => patch(soft([[x - 4, 20], [x + 4, 20], [x, 9]], 1), '#ffffff')),
        ),
        form(soft(star(0, -6, 46, 34, 9), 4), '#3a2a48'),
        join(
          ...[-1, 1].map((side) =>
            join(
              form(oval(side * 11, -13, 9, 8), '#ffe04a', 3),
              patch(oval(side * 10, -12, 2.4, 5), '#c9202f'),
              stroke(`M${side * 3} -17L${side * 23} -27`, 6.4),
            )
          ),
        ),
      ),
    ),
};
