/** Fans, staffs and other things that work by magic. */
import { bar, blob, box, curve, form, ink, join, lightOf, oval, palette, patch, place, type Point, shadeOf,
  soft, star, strand, stroke } from '../../board/index.ts';
import { household } from './household.ts';
import { collar, pole } from './kit.ts';

const feather = (angle: number, length: number, colour: string, tip: string) =>
  place(
    join(
      form(strand([[0, 0], [0, -length * 0.5], [0, -length]], [9, 21, 9]), colour, 3),
      patch(oval(0, -length + 5, 5, 9), tip),
      stroke(`M0 -8L0 ${-length + 12}`, 2, shadeOf(colour)),
    ),
    0,
    -12,
    angle,
  );

const magic = {
  fan: (colour: string) =>
    join(
      ...[-52, 52, -34, 34, -17, 17, 0].map((angle) =>
        feather(angle, 62 - Math.abs(angle) * 0.14, colour, colour === palette.white ? '#8fb6c9' : '#a77bd0')
      ),
      bar('M0 22L0 -10', 7, '#b8653a'),
      form(oval(0, -14, 10), '#4fbf92', 3),
    ),
  moonfan: (colour: string) =>
    join(
      bar('M0 30L0 -16', 6, palette.gold),
      form(oval(0, -46, 35), colour),
      patch(oval(0, -46, 27), '#fff3d8', 0.75),
      stroke(curve([-16, -30], [-4, -46], [12, -60]), 3.2, '#9a5a44'),
      ...[[-6, -50], [8, -44], [13, -62]].map(([x, y]) => patch(oval(x, y, 5.5), '#f0627c')),
      form(strand([[0, 30], [6, 44], [0, 58]], [6, 8, 3]), '#e2433f', 2.6),
    ),
  bigfan: (colour: string) =>
    join(
      bar('M0 38L0 -20', 8, '#b8653a'),
      form(oval(0, -80, 66, 64), colour),
      patch(oval(0, -80, 54, 52), '#fff6e0', 0.85),
      stroke(curve([-36, -48], [-12, -72], [28, -102]), 4.5, '#8a5a44'),
      ...[[-20, -72], [6, -92], [30, -106], [14, -66], [-10, -104]].map(([x, y], i) =>
        join(
          patch(oval(x, y, 10), i % 2 ? '#ff9db5' : '#f0627c'),
          patch(oval(x, y, 3.6), palette.gold),
        )
      ),
      form(strand([[0, 38], [8, 52], [0, 68]], [7, 10, 3]), '#58b678', 2.6),
    ),
  lotusfan: (colour: string) =>
    join(
      bar('M0 38L0 -20', 8, '#5fa060'),
      ...[-74, 74, -50, 50, -26, 26, 0].map((turn) =>
        place(
          form(
            soft([[0, 0], [-22, -44], [0, -92], [22, -44]], 12),
            Math.abs(turn) % 50 ? lightOf(colour) : colour,
          ),
          0,
          -24,
          turn,
        )
      ),
      form(oval(0, -36, 20, 14), '#e8d04a'),
      ...[-8, 0, 8].map((x) => patch(oval(x, -37, 2.6), '#8a7a2a')),
    ),
  charmstaff: (colour: string) =>
    join(
      pole(-116, 52, '#7a4a2c'),
      stroke(curve([0, -112], [-24, -134], [-8, -170], [30, -166], [38, -138]), 15),
      stroke(curve([0, -112], [-24, -134], [-8, -170], [30, -166], [38, -138]), 8.5, '#8a5a36'),
      ...([[38, -132, 4], [10, -156, -6], [-20, -126, 8]] as [number, number, number][]).map(([x, y, turn]) =>
        place(
          join(
            stroke('M0 -8V4', 3),
            form(box(-12, 2, 24, 46, 3), colour, 3),
            stroke('M-5 11H5M0 11V22L-5 28H5L0 40', 3, '#d8331f'),
          ),
          x,
          y,
          turn,
        )
      ),
    ),
  torchstaff: (colour: string) =>
    join(
      ...([[-6, -188, 11], [-22, -208, 14], [-8, -232, 12], [-26, -250, 9]] as [number, number, number][])
        .map(([x, y, size]) => form(oval(x, y, size * 1.2, size), '#a99aa6', 2.6)),
      pole(-108, 52, '#f1e6d4'),
      form(
        blob([[-19, -112], [-30, -142], [-14, -154], [-10, -172], [6, -196], [14, -164], [30, -148], [20,
          -114], [0, -104]]),
        colour,
      ),
      patch(blob([[-9, -114], [-12, -134], [3, -160], [14, -134], [9, -112]]), palette.gold),
      form(soft([[-17, -112], [17, -112], [10, -94], [-10, -94]], 4), '#59606e'),
    ),
  firepot: (colour: string) =>
    join(
      form(
        blob([[-16, -58], [-24, -78], [-8, -88], [0, -108], [12, -88], [24, -74], [14, -56]]),
        '#ff8a2c',
        3,
      ),
      patch(blob([[-7, -58], [-8, -72], [2, -88], [10, -70], [7, -56]]), palette.gold),
      form(
        blob([[-14, -54], [-40, -34], [-38, -4], [-16, 10], [16, 10], [38, -4], [40, -34], [14, -54]]),
        colour,
      ),
      form(box(-21, -62, 42, 12, 5), lightOf(colour), 3),
      stroke(curve([-36, -24], [0, -16], [36, -24]), 5, '#8e2433'),
    ),
  crystal: (colour: string) =>
    join(
      form(soft([[0, -118], [26, -84], [20, -38], [0, -20], [-20, -38], [-26, -84]], 3), colour),
      patch(soft([[0, -112], [19, -84], [0, -74], [-19, -84]], 1), '#ffffff', 0.85),
      stroke('M0 -74V-28M-22 -82L0 -74L22 -82', 2.8, '#5f9fd8'),
      place(form(soft([[0, -18], [10, 0], [0, 18], [-10, 0]], 2), colour, 3), -38, -88, 16),
      place(form(soft([[0, -15], [8, 0], [0, 15], [-8, 0]], 2), colour, 3), 38, -62, -14),
    ),
  thunder: () =>
    join(
      ...([[-46, -84, -40, 0.9], [48, -94, 42, 0.9], [4, -134, 4, 1]] as number[][]).map((
        [x, y, turn, size],
      ) =>
        place(
          form(
            soft([[4, -26], [-13, 2], [-2, 2], [-8, 26], [14, -6], [3, -6], [10, -26]], 1.5),
            '#ffe25a',
            3,
          ),
          x,
          y,
          turn,
          size,
        )
      ),
      form(oval(0, -68, 32), '#5fd0e0'),
      patch(oval(0, -68, 21), '#dffcff'),
      patch(soft(star(0, -68, 17, 6, 6), 1), '#ffffff'),
    ),
  mirror: (colour: string) =>
    join(
      pole(-88, 52, '#7a5a3a'),
      form(oval(0, -136, 58), '#d8a84a'),
      ...[0, 45, 90, 135, 180, 225, 270, 315].map((turn, i) =>
        place(join(stroke(i % 2 ? 'M-10 -49H10' : 'M-10 -49H-3M3 -49H10', 4, '#6a4a2a')), 0, -136, turn)
      ),
      form(oval(0, -136, 40), colour),
      patch(soft([[-22, -152], [6, -168], [16, -162], [-18, -138]], 4), '#ffffff', 0.9),
      patch(soft([[-8, -122], [24, -142], [26, -134], [-2, -116]], 4), '#ffffff', 0.7),
      form(soft([[-14, -84], [14, -84], [8, -68], [-8, -68]], 4), '#d8a84a', 3),
      form(strand([[10, -74], [26, -54], [20, -30]], [6, 11, 3]), '#2fa7a0', 2.8),
    ),
  raven: (colour: string) =>
    join(
      form(soft([[-18, -22], [-56, -2], [-30, -38]], 4), colour),
      form(blob([[-24, -18], [-26, -52], [-4, -72], [20, -56], [18, -22], [0, -8]]), colour),
      form(soft([[-10, -50], [-26, -66], [-34, -46], [-28, -26], [-8, -24]], 6), lightOf(colour), 3),
      form(oval(14, -70, 20, 18), colour),
      form(soft([[28, -78], [58, -66], [28, -60]], 2), '#f2a23a', 2.8),
      patch(oval(18, -74, 5.5), '#d9a0ff'),
      patch(oval(19, -74, 2.4), ink),
      stroke('M-6 -12V2M6 -12V2', 4, '#f2a23a'),
    ),
  /** Big enough to sweep the yard with a poem. */
  hugebrush: (colour: string) =>
    join(
      bar('M0 56V-112', 14, colour),
      stroke('M-5 -30H5M-5 -10H5M-5 -20H5', 3, '#c9433f'),
      form(soft([[-20, -112], [20, -112], [24, -92], [-24, -92]], 5), palette.gold),
      form(
        blob([[-22, -112], [-40, -146], [-32, -180], [-8, -208], [16, -236], [18, -204], [38, -176], [38,
          -144], [22, -112]]),
        '#fff6e6',
      ),
      patch(
        blob([[-33, -150], [-30, -180], [-7, -207], [15, -232], [17, -203], [36, -176], [36, -150], [20,
          -158], [6, -146], [-10, -160], [-22, -148]]),
        '#3b3440',
      ),
      form(oval(44, -196, 8, 10), '#3b3440', 2.4),
      form(oval(-40, -206, 5, 6), '#3b3440', 2),
    ),
  dragoncane: (colour: string) =>
    join(
      pole(-70, 54, '#a8703f'),
      form(
        soft([[10, -150], [-22, -152], [-8, -138], [-38, -132], [-16, -120], [-44, -106], [-18, -100], [-34,
          -82], [-8, -80]], 4),
        '#e2433f',
        3,
      ),
      ...([[[2, -138], [-12, -168], [-42, -178]], [[16, -142], [8, -174], [-16, -194]]] satisfies Point[][])
        .map(
          (horn) => form(strand(horn, [14, 11, 3]), palette.gold, 3),
        ),
      form(
        blob([[-12, -66], [-18, -96], [-12, -130], [14, -148], [40, -140], [56, -130], [78, -136], [90, -120],
          [80, -108], [50, -106], [30, -98], [16, -66]]),
        colour,
      ),
      form(soft([[30, -98], [52, -98], [76, -92], [62, -80], [34, -78], [18, -84]], 6), colour, 3),
      ...[44, 58, 72].map((x) => form(soft([[x - 5, -107], [x + 5, -107], [x, -95]], 1), '#ffffff', 2)),
      patch(oval(80, -124, 3), ink),
      form(oval(32, -126, 9), '#fff6e6', 2.6),
      patch(oval(34, -125, 4.5), ink),
      stroke(curve([20, -140], [32, -139], [44, -132]), 5),
      stroke(curve([84, -112], [98, -98], [90, -78]), 3.4, '#e2433f'),
      collar(-62),
    ),
};

export const wonders = { ...household, ...magic };
