/*
 * Collects free gifts and event rewards from windows that open from buttons on the main screen.
 * Most errands here come from one factory, which makes them due by a button's red dot, opens the
 * window, runs the given steps and notes the deed. Those steps claim what is ready and then close
 * the window. The blind box is built by hand, because it goes by the text of a label instead of a
 * dot.
 */
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { isGrey } from '../../sight.ts';

/** An errand for a button in a side column, which is due while the button shows its red dot. */
function whenRed(button: string, deed: string, run: (robot: Robot) => void): Errand {
  return {
    rest: 10,
    isDue: (robot) => isFree(robot) && robot.find(`${button}/red`),
    run(robot) {
      run(robot.visit(button));
      robot.diary.note('chore', deed);
    },
  };
}

/**
 * Does nothing if the window is already gone, so it can end an errand in either case.
 */
const leave = (robot: Robot, window: string) => robot.find(window) && robot.tap(`${window}/btn_back`);

/** Even a free pack asks whether vouchers may be spent. */
const takeAward = (robot: Robot) => (robot.wait(0.3).find('btnOK') ? robot.tap('btnOK') : robot).accept();

export const sevenDays = whenRed('btn_sevenDay', 'signed one of the seven days', (robot) => {
  robot.tapAll(() => robot.find('kelingqu'), () => robot.accept());
  if (robot.find('kelingqu7')) robot.open('kelingqu7').tap('btn_lingqu').accept();
  leave(robot, 'UISevenDay');
});

export const videoGift = whenRed('btn_videoLb', 'took the video gift', (robot) => {
  leave(robot.tap('UIvideoLb/btn_lq').accept(), 'UIvideoLb');
});

export const freeCustomPack = whenRed('btn_customBox', 'took the free custom pack', (robot) => {
  if (robot.find('buyRed')) {
    // Falls back to the bare name if no such node within a pack can be reached.
    const inFirstRow = (name: string) => robot.reachable(`UIcustomBox/pack/${name}`) ?? name;
    // Both slots get their choice before the buy button is tapped.
    for (const slot of ['btnB', 'btnC']) robot.open(inFirstRow(slot)).tap('btn_xz').tap('btn_lingqu');
    takeAward(robot.tap(inFirstRow('btn_buy')));
  }
  leave(robot, 'UIcustomBox');
});

export const newServerEvents = whenRed(
  'btn_Activity',
  'claimed the rewards of the new-server events',
  (robot) => {
    // Gives the node that bears the dot, which is the one to tap, or undefined without a dot. That
    // lets it serve as a filter for the tabs too.
    const dotted = (path: string) => robot.find(`${path}/red`)?.parent;
    const ready = () =>
      robot.findAll('UIactivity/btn_lq').find((button) => !isGrey(button)) ?? dotted('packs/btn_buy');
    // The tabs are chosen once, before the first is opened. Within a tab the outer loop opens one
    // dotted event after another, and the inner one empties it.
    for (const tab of ['btn_kf', 'btn_week', 'btn_month'].filter(dotted)) {
      robot.tap(tab).tapAll(
        () => dotted('UIactivity/events'),
        () => robot.tapAll(ready, () => takeAward(robot)),
      );
    }
    leave(robot, 'UIactivity');
  },
);

/** Opens the free box, and takes it. */
export const blindBoxes: Errand = {
  rest: 5,
  // The label has to read exactly 可领取, ready to claim.
  isDue: (robot) =>
    isFree(robot) && robot.find('btn_manghe/time') && robot.read('btn_manghe/time') === '可领取',
  run(robot) {
    // Without a claim button the box has to be opened first, and the preview that this brings up
    // closed.
    if (!robot.visit('btn_manghe').find('btn_lingqu'))
      robot.open('item0/btn_open').tap('UIManghePreview/btn_back');
    robot.tap('UIManghe/btn_lingqu').accept().diary.note('chore', 'took a blind box');
    leave(robot, 'UIManghe');
  },
};
