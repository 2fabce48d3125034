/** The faces of the emotes, in a box of 100 around 0, 0: the lord's and the chicken's. */
import { blob, box, form, ink, join, mirrored, mix, oval, patch, place, soft, strand,
  stroke } from '../../board/index.ts';
import { raised } from '../../icons/index.ts';
import { bothSides } from '../../icons/pieces.ts';

// ---- Eyes: the same for man and bird, at ±15, 0

const bead = (x: number, size = 1, look = 0) =>
  join(
    patch(oval(x, 0, 7.6 * size, 10 * size), '#3b1a24'),
    patch(oval(x + 2.6 + look, -4 * size, 3 * size, 3.8 * size), '#ffffff'),
    patch(oval(x - 2.6 + look, 4.6 * size, 1.6 * size), '#ffffff'),
  );
/**
 * A smaller y is higher, so brow(-5, -15) falls towards the nose for anger, while brow(-16, -10)
 * lifts the inner ends for a pleading look.
 */
const brow = (inner: number, outer: number) =>
  bothSides((side) => stroke(`M${side * 6} ${inner}L${side * 24} ${outer}`, 5));
/**
 * The height is the control point of the curve, not its top: the line gets halfway there from its
 * ends at y 3. So -10 peaks at -3.5 and gives a laughing eye, while 9 sags to 6 and gives a closed
 * lid.
 */
const arch = (side: number, height = -10) =>
  stroke(`M${side * 15 - 9} 3Q${side * 15} ${height} ${side * 15 + 9} 3`, 5);
const stream = (side: number) =>
  patch(soft([[side * 10, 3], [side * 21, 3], [side * 27, 36], [side * 13, 38]], 4), '#8fdcf6');

/**
 * The entries are functions, so an eye is drawn when a face asks for it. Their keys are the names
 * that an emote may use, and the types check them.
 */
export const eyes = {
  open: () => bothSides((side) => bead(side * 15)),
  happy: () => bothSides((side) => arch(side)),
  shut: () => bothSides((side) => arch(side, 9)),
  wink: () => join(bead(-15), arch(1)),
  hearts: () => bothSides((side) => place(raised('heart', '#f0485a', { size: 24 }), side * 15, 0)),
  dots: () =>
    bothSides((side) =>
      join(form(oval(side * 15, 0, 11, 12), '#ffffff', 3), patch(oval(side * 15, 0, 3.2), ink))
    ),
  cross: () =>
    bothSides((side) =>
      stroke(`M${side * 15 - 7} -7L${side * 15 + 7} 7M${side * 15 + 7} -7L${side * 15 - 7} 7`, 5)
    ),
  angry: () => join(bothSides((side) => bead(side * 15, 0.94)), brow(-5, -15)),
  flat: () => bothSides((side) =>
    join(
      form(oval(side * 15, 1, 10), '#ffffff', 3),
      patch(oval(side * 15, 4, 4.6), ink),
      patch(`M${side * 15 - 13} -12H${side * 15 + 13}V0H${side * 15 - 13}Z`, '#ffffff', 0),
      stroke(`M${side * 15 - 11} -1H${side * 15 + 11}`, 5),
    )
  ),
  // The pupil and its glint are shifted by +5 and +6.6 without the factor side, so both eyes look
  // the same way. Multiplied by side, they would look apart.
  side: () => bothSides((side) =>
    join(
      form(oval(side * 15, 0, 10.5, 10), '#ffffff', 3),
      patch(oval(side * 15 + 5, 1, 4.8, 6), ink),
      patch(oval(side * 15 + 6.6, -1.6, 1.7), '#ffffff'),
    )
  ),
  // Drawn eye by eye, because mirroring would make them equal: the left has a radius of 12, the
  // right 8 with a single brow above it.
  odd: () =>
    join(
      form(oval(-15, 0, 12), '#ffffff', 3),
      patch(oval(-14, 0, 4), ink),
      form(oval(15, 1, 8), '#ffffff', 3),
      patch(oval(15, 1, 3), ink),
      stroke('M6 -13L24 -17', 5),
    ),
  // At 1.2 the bead reaches down to y 12, and the pale blue line, which sags from 11 to 13, lies
  // along that lower edge like a tear about to fall.
  wet: () =>
    join(
      bothSides((side) =>
        join(
          bead(side * 15, 1.2),
          stroke(
            `M${side * 15 - 7} 11Q${side * 15} 15 ${side * 15 + 7} 11`,
            4,
            '#a9e6ff',
          ),
        )
      ),
      brow(-16, -10),
    ),
  aiming: () => join(bead(-15), stroke('M24 -5L8 1L24 6', 5), brow(-10, -16)),
  // The oval is drawn around 0, 0 and moved afterwards, so it turns about its own middle. The
  // opposite signs of the turn keep the pair mirrored.
  glowing: () => bothSides((side) => place(form(oval(0, 0, 13, 9), '#fff7a8', 3), side * 16, 0, side * -22)),
  // The bar comes first so that the lenses cover it. The glints run the same way on both lenses,
  // as light from one direction would.
  shades: () =>
    join(
      stroke('M-36 -6H36', 5),
      bothSides((side) =>
        join(
          form(soft([[side * 3, -8], [side * 31, -8], [side * 27, 9], [side * 7, 9]], 4), '#2f2440', 3),
          stroke(`M${side * 17 - 3} 3l6 -6`, 3, '#8fdcf6'),
        )
      ),
    ),
  smug: () => join(bothSides((side) => arch(side, -5)), brow(-11, -18)),
  // The streams come last, so they run over the lower edge of the closed lids.
  tears: () => join(bothSides((side) => arch(side, 7)), brow(-15, -8), bothSides(stream)),
  joy: () =>
    join(
      bothSides((side) => arch(side, -12)),
      bothSides((side) =>
        form(
          blob([
            [side * 29, -5],
            [side * 38, 4],
            [side * 34, 12],
            [side * 26, 7],
          ]),
          '#8fdcf6',
          2.8,
        )
      ),
    ),
};

// ---- Mouths, each for both faces

const beakGold = '#f79a2b';
/**
 * The beak reaches from y - 5 to y + 14. Closed mouths put it at 12, and gaping lifts it to 10 to
 * make room for the opening below.
 */
const upper = (y: number) =>
  form(
    blob([
      [-13, y + 5],
      [-6, y - 3],
      [0, y - 5],
      [6, y - 3],
      [13, y + 5],
      [4, y + 9],
      [0, y + 14],
      [-4, y + 9],
    ]),
    beakGold,
    3,
  );
/**
 * Painted from the back: throat, tongue, lower beak, and the upper beak last to hide where they
 * meet. A depth of 12 puts the floor of the throat at 30 and the lower beak from 26 to 33. Without
 * a tongue, join is handed false in its place.
 */
const gaping = (depth: number, tongue = true) =>
  join(
    form(soft([[-13, 16], [13, 16], [9, 18 + depth], [-9, 18 + depth]], 6), '#8e2433', 3),
    tongue && patch(oval(0, 14 + depth, 6, 5), '#f0798a'),
    form(
      soft([[-9, 14 + depth], [9, 14 + depth], [4, 21 + depth], [-4, 21 + depth]], 3),
      mix(beakGold, '#8a3a2a', 0.25),
      3,
    ),
    upper(10),
  );
/**
 * Teeth and tongue are measured from the opening, so they grow with it. For 16 by 17 the teeth are
 * 22.4 wide and the tongue lies at y 28; they start at 15.4, a little below the upper edge at 14,
 * to leave its outline showing.
 */
const laughing = (wide: number, deep: number) =>
  join(
    form(
      soft([[-wide, 14], [wide, 14], [wide * 0.72, 14 + deep], [-wide * 0.72, 14 + deep]], 8),
      '#8e2433',
      3.4,
    ),
    patch(box(-wide * 0.7, 15.4, wide * 1.4, 5, 2), '#ffffff'),
    patch(oval(0, 11 + deep, wide * 0.42, 4), '#f0798a'),
  );
/**
 * Both faces are required in an entry, so a mouth can be paired with either head. Smile, cat and
 * chatter give the chicken the same closed beak, and there the eyes and the thing beside the head
 * must tell the emotes apart.
 */
export const mouths = {
  smile: { lord: () => stroke('M-10 16Q0 26 10 16', 4.4), chicken: () => upper(12) },
  laugh: { lord: () => laughing(16, 17), chicken: () => gaping(12) },
  roar: { lord: () => laughing(19, 22), chicken: () => gaping(17) },
  sad: {
    lord: () => stroke('M-10 24Q0 13 10 24', 4.6),
    // The beak keeps its shape, so two short strokes that drop away from its corners carry the
    // sadness.
    chicken: () => join(upper(12), stroke('M-15 26Q-12 21 -9 21M15 26Q12 21 9 21', 3)),
  },
  cry: {
    lord: () => form(blob([[-14, 27], [-8, 16], [8, 16], [14, 27], [0, 24]]), '#8e2433', 3.4),
    chicken: () => gaping(10),
  },
  oh: { lord: () => form(oval(0, 21, 7, 9), '#8e2433', 3.4), chicken: () => gaping(8, false) },
  flat: { lord: () => stroke('M-8 20H8', 4.6), chicken: () => join(upper(12), stroke('M-9 17H9', 3)) },
  smirk: {
    lord: () => stroke('M-8 20Q5 22 13 13', 4.6),
    chicken: () => join(upper(12), stroke('M11 16Q17 14 18 9', 3.4)),
  },
  cat: { lord: () => stroke('M-11 16Q-5 24 0 17Q5 24 11 16', 4.2), chicken: () => upper(12) },
  chatter: {
    lord: () =>
      join(
        form(box(-14, 14, 28, 12, 5), '#ffffff', 3.4),
        stroke('M-7 15V25M0 15V25M7 15V25M-13 20H13', 2.2),
      ),
    chicken: () => upper(12),
  },
  none: { lord: () => join(), chicken: () => join() },
};

// ---- The two heads

export const skin = '#ffd9ae';
const feathers = '#fff1d6';
/**
 * Both heads start at y -51 and end near 40, which lets them share the places of eyes, mouths and
 * blush. A tint changes the skin or the plumage; hair, crown and comb keep their own colours.
 */
export const heads = {
  // The ears come first so that the face covers their inner halves, then the hair over the
  // forehead and the crown over the hair. The ears are mixed from the tinted tone and so follow
  // the tint.
  lord: (tint?: string) => {
    const tone = tint ? mix(skin, tint, 0.75) : skin;
    return join(
      bothSides((side) =>
        join(
          form(oval(side * 39, 8, 9, 15), mix(tone, '#d9805f', 0.2)),
          stroke(`M${side * 38} 1Q${side * 42} 8 ${side * 38} 14`, 2.8, '#c9805f'),
        )
      ),
      form(blob(mirrored([[0, -33], [26, -28], [38, -6], [37, 18], [22, 36], [0, 40]])), tone),
      form(
        blob([
          [-37, 0],
          [-36, -20],
          [-22, -35],
          [0, -39],
          [22, -35],
          [36, -20],
          [37, 0],
          [28, -15],
          [12, -21],
          [0, -16],
          [-12, -21],
          [-28, -15],
        ]),
        '#4a3036',
      ),
      form(
        soft([[-15, -31], [-20, -47], [-8, -40], [0, -51], [8, -40], [20, -47], [15, -31]], 3),
        '#ffc93f',
        3,
      ),
      patch(oval(0, -38, 3.6), '#e2483a'),
    );
  },
  // The comb is painted before the head, which hides its foot: the comb goes down to y -28 and the
  // head begins at -36. The wattles come last, over the chin.
  chicken: (tint?: string) => {
    const tone = tint ? mix(feathers, tint, 0.5) : feathers;
    return join(
      bothSides((side) =>
        form(strand([[side * 22, -26], [side * 33, -33], [side * 35, -46]], [13, 11, 2]), '#9a62c0', 3)
      ),
      form(soft([[-15, -28], [-19, -43], [-8, -38], [0, -51], [8, -39], [18, -44], [15, -28]], 4), '#e2433f'),
      form(blob(mirrored([[0, -36], [24, -29], [37, -4], [38, 20], [24, 38], [0, 42]])), tone),
      form(blob([[-7, 27], [-8, 37], [-2, 41], [0, 35], [2, 41], [8, 37], [7, 27]]), '#e2433f', 3),
    );
  },
};
/**
 * The strength is the opacity of the cheeks, so the tone of a tinted head shows through them.
 */
export const blush = (strength: number) =>
  bothSides((side) => patch(oval(side * 27, 12, 7, 4.6), '#f2604e', strength));
