/** Two builds show no videos. There a draw of the wheel or a refresh of the market costs jade instead. */
export const hasNoVideos = (build: string): boolean => build === 'x7' || build === 'Brind';

export const JADE_FOR_VIDEO = 30;
