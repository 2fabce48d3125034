import { notify } from '#net/request';

/** Tells the server the step. The connection drops a request while the same one is unanswered, so the newest waits. */
export class StepReports {
  private unsent: number | undefined = undefined;
  private underWay = false;

  send(step: number): void {
    this.unsent = step;
    this.flush();
  }

  /** Sends the newest step that waits. After a new login, that may be one that the old connection has lost. */
  flush(): void {
    const guideNum = this.unsent;
    if (guideNum === undefined || this.underWay) return;
    this.unsent = undefined;
    this.underWay = true;
    notify('NoviceGuide', { guideNum }, () => {
      this.underWay = false;
      this.flush();
    }, (why) => {
      this.underWay = false;
      if (why === 'lost') this.unsent ??= guideNum;
    });
  }
}
