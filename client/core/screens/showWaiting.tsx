import { type Node, stage, timers } from '#engine';
import { Board } from '../kit/boxes.tsx';
import { Hourglass } from '../kit/meters.tsx';

/** Seconds before the hourglass comes up. Most windows have their pictures sooner, and show none. */
const UNNOTICED = 0.25;
const OVER_WINDOWS = 1000;

/** Turns an hourglass while a window waits for its pictures, so that a tap never seems lost on a slow device. */
export function showWaiting(window: Node): void {
  const isOver = () => window.isDestroyed || !window.awaitsPictures;
  if (isOver()) return;
  timers.scheduleOnce(window, () => {
    if (isOver() || !stage.canvas) return;
    const glass = stage.canvas.addChild(
      <Board name="waiting" kind="glass" width={160} height={160} justify="center" zIndex={OVER_WINDOWS}>
        <Hourglass />
      </Board>,
    );
    const look = () => {
      if (!isOver()) return;
      timers.unschedule(glass, look);
      glass.destroy();
    };
    timers.schedule(glass, look);
  }, UNNOTICED);
}
