/** Tells the server of the videos that were watched or skipped, which count for tasks and gifts. */
import { perRun } from '#engine';
import { g_DataMgr } from '#core/g_DataMgr';
import { claim } from '#net/claims';
import { onLogin } from '#net/login';

/** Videos look alike to the server, so they are told one after the other: its count then says which has arrived. */
class VideoReports {
  /** Of each video that the server hasn't confirmed: whether it doubled a reward. */
  private untold: boolean[] = [];

  add(double: boolean): void {
    if (this.untold.push(double) === 1) this.tellNext();
  }

  loggedIn(isSamePlayer: boolean): void {
    if (!isSamePlayer) this.untold = [];
    g_DataMgr.starSaverData.videoCount += this.untold.length;
  }

  /** The videos that the server has counted, as far as it has said so. */
  private get told(): number {
    return g_DataMgr.starSaverData.videoCount - this.untold.length;
  }

  private tellNext(): void {
    if (this.untold.length === 0) return;
    const { told } = this;
    const confirmed = () => {
      this.untold.shift();
      this.tellNext();
    };
    claim(
      'VideoCommonData',
      { share: false, video: true, double: this.untold[0] },
      () => this.told > told,
      confirmed,
      // Either the login has brought a count with this video, or the server won't count it.
      () => {
        g_DataMgr.starSaverData.videoCount--;
        confirmed();
      },
    );
  }
}

const reports = perRun(() => new VideoReports());
onLogin((_login, _isReconnect, isSamePlayer) => reports.loggedIn(isSamePlayer));

export const countVideo = (double: boolean): void => reports.add(double);
