import { type Errand, isFree } from '../../errand.ts';

/** Turns the wheel while there are draws and ad skips. */
export const wheel: Errand = {
  rest: 30,
  isDue: (robot) => isFree(robot) && robot.find('retractionsred'),
  run(robot) {
    if (!robot.peeksRed('btn_spcj')) return;
    const mayDraw = () =>
      !robot.read('UIchouj/times').includes(':0/') && !robot.read('UIchouj/skips').includes('用完');
    const draws = robot.visit('btn_spcj').tapAll(
      () => mayDraw() ? 'btn_videocj' : undefined,
      () => robot.accept(),
    );
    robot.tap('UIchouj/btn_back').diary.note('chore', `turned the wheel ${draws} times`);
  },
};
