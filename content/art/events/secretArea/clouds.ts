/** The secret area: isles that float above a sea of clouds, under a full moon. */
import { blob, group, oval, soft } from '../../board/index.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, cloud, hills, pagoda, prop, starfield, wash } from '../../modes/scenery.ts';
import { faded, glow } from '../../places/brush.ts';

/** A rock that hangs in the air, with its lawn at 0, 0. */
export const isle = (onTop = '') =>
  outlined(soft([[-96, 0], [96, 0], [70, 48], [36, 60], [8, 112], [-26, 66], [-66, 50]], 10), '#7d72b0')
  + line('M-40 18l12 30M30 20l-8 34', 2.4, '#5a4f8c')
  + outlined(blob([[-104, 0], [-60, -18], [60, -18], [104, 0], [56, 16], [0, 12], [-56, 18]]), '#7fd0a8')
  + onTop;

/**
 * The band starts at -40 and ends at 780, outside the width of 740, so the ends of its stroke stay
 * out of sight. For 520 it rises towards 370, dips towards 640 and leaves at 430. Its width of 90
 * is made faint by an opacity of 0.12.
 */
const aurora = (y: number, colour: string) =>
  faded(line(`M-40 ${y}C140 ${y - 150} 420 ${y + 120} 780 ${y - 90}`, 90, colour), 0.12);

/**
 * The order gives the depth. The two lower isles come after the hills at 1130 and before those at
 * 1190, so the nearer clouds can cover the rock that hangs below them: at 0.8 the left isle
 * reaches down to 1130 + 112 * 0.8, about 1220. The moon's glow and disc share the centre 640,
 * 420, and its spots have to follow if it moves.
 */
export const clouds = () =>
  backdrop(
    wash(740, 1600, '#1d1a52', '#33308a', '#3f6fb0', '#7fc4cf', '#4a4a9a', '#241a4a'),
    starfield(740, 900, 70),
    aurora(520, '#9be0b8'),
    aurora(620, '#ffa8e0'),
    glow(640, 420, 190, 190, '#fff3c9', 0.5),
    fill(oval(640, 420, 54), '#fff3c9'),
    fill(oval(624, 408, 11) + oval(656, 438, 8) + oval(660, 398, 5), '#f0dca8'),
    group(isle(group(pagoda(2, '#3fae9f'), 0, -4, 0.8)), 96, 470, 0.72),
    cloud(170, 540, 0.5, '#cfd4ff'),
    glow(370, 780, 360, 360, '#d9f6ff', 0.35),
    hills(1130, 26, 70, '#c9d8f6'),
    group(isle(prop('peachTree', 0, 0, 0.7)), 70, 1130, 0.8),
    group(isle(prop('crane', 0, 0, 0.9)), 676, 1120, 0.7),
    hills(1190, 24, 84, '#8f9ade'),
    cloud(10, 1250, 0.8, '#dfe4ff'),
    cloud(740, 1240, 0.8, '#dfe4ff'),
    hills(1290, 22, 96, '#5a56a8'),
    hills(1400, 20, 110, '#37307a'),
  );
