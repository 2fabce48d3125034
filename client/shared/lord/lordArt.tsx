/*
 * Turns a picture's name into its path under `lord/` and draws it as a square, unless later props
 * override the size.
 */
import type { LordPicture } from '#content/art/lord/window';
import type { NodeProps } from '#engine';

export const lordArt = (name: LordPicture) => `lord/${name}`;

export const LordIcon = ({ of, size, ...props }: NodeProps & { of: LordPicture; size: number }) => (
  <sprite frame={lordArt(of)} width={size} height={size} {...props} />
);
