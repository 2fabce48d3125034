/** The qualities 1 to 5 of mounts. The sixth has no name, and does not run wild. */
export const mountQualities = [
  { name: '草驹', colour: '#76cd34' },
  { name: '良驹', colour: '#3cfdff' },
  { name: '百里', colour: '#ff19e7' },
  { name: '千里', colour: '#ffd200' },
  { name: '神驹', colour: '#ff0202' },
];
