import { trayErrand } from '../../errand.ts';

/** Turns the wheel while there are draws and ad skips. */
export const wheel = trayErrand('btn_spcj', 30, (robot) => {
  const mayDraw = () =>
    !robot.read('UIchouj/times').includes(':0/') && !robot.read('UIchouj/skips').includes('用完');
  const draws = robot.tapAll(
    () => mayDraw() ? 'btn_videocj' : undefined,
    () => robot.accept(),
  );
  robot.tap('UIchouj/btn_back').diary.note('chore', `turned the wheel ${draws} times`);
});
