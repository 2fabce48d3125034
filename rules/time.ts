/** The game counts time in seconds. */
export const secondsAnHour = 3600;
export const secondsADay = 24 * secondsAnHour;
export const secondsAWeek = 7 * secondsADay;
