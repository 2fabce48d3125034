/** Light has no outline. */
import { type Art, gradient, patch } from '../board/index.ts';

/**
 * A flat patch with no gradient. The beam and rays below build their own gradients instead,
 * because they have to fade along their length, which one opacity for the whole shape cannot do.
 */
export const light = (path: string, colour: string, opacity = 1): Art => patch(path, colour, opacity);

/** A column of light that fades towards the sky. */
export const beam = (half: number, high: number, colour: string): Art => ({
  rim: '',
  paint: gradient(
    'linear',
    `beam${colour.slice(1)}`,
    'x1="0" y1="1" x2="0" y2="0"',
    [0, colour, 0.95],
    [0.55, colour, 0.55],
    [1, colour, 0],
  )
    + `<path d="M${-half} 0L${-half * 1.1} ${-high}H${half * 1.1}L${half} 0Q0 ${
      half * 0.42
    } ${-half} 0Z" fill="url(#beam${colour.slice(1)})"/>`,
});

/** Rays that lose themselves in the distance. */
export const rays = (colour: string, pale: string, reach: number, count = 12): Art => {
  // The gradient is measured in the drawing's own units around 0, 0, so a ray dims by its distance
  // from the centre, and turning it about that point changes nothing. Tone and reach are both in
  // the id: '#ffffff' with reach 200 gives rayffffff200, so the same tone at another reach gets
  // its own gradient.
  const fading = (tone: string) =>
    gradient(
      'radial',
      `ray${tone.slice(1)}${reach}`,
      `gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${reach}"`,
      [0, tone, 0.95],
      [0.5, tone, 0.7],
      [1, tone, 0],
    );
  // Even rays are pale and odd ones coloured, so an odd count puts two pale rays side by side
  // where the circle closes. With 12, ray 3 is turned 90 degrees and takes the colour. Each ray
  // spans about 17 degrees, which leaves gaps at a spacing of 30. The fill has to repeat the id
  // made in fading exactly.
  const ray = (i: number) => {
    const tone = i % 2 ? colour : pale;
    return `<path transform="rotate(${i * 360 / count})" d="M0 0L${reach} ${-reach * 0.15}V${
      reach * 0.15
    }Z" fill="url(#ray${tone.slice(1)}${reach})"/>`;
  };
  // Both gradients go in whatever the count, since the rays refer to them by id. Equal tones would
  // write the same definition twice under one id.
  return {
    rim: '',
    paint: fading(colour) + fading(pale) + Array.from({ length: count }, (_, i) => ray(i)).join(''),
  };
};
