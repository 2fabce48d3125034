import { g_DataMgr } from '#core/g_DataMgr';
import { type DailyPopupName, dailyPopups, selfOpeningOffers } from '#core/mainEntries';
import { isNewcomer } from '#core/navigation/mainButtons';
import { type Condition, unmetPart } from '#core/navigation/unlocks';
import { X } from '#core/X';

interface Link extends Condition {
  name: DailyPopupName;
  when?(): boolean;
}

/** The popups that offer themselves, in their order: the first that is due opens. */
const chain: readonly Link[] = [
  { name: 'spcj', when: () => g_DataMgr.pinfo.gkNum === 8 },
  { name: 'mrfl', gkNum: 13, offBuy: true },
  { name: 'scfl', gkNum: 5, offBuy: true, when: () => g_DataMgr.signData.xsflNum > 0 },
  { name: 'mxlb', gkNum: 10, offBuy: true, when: isNewcomer },
  { name: 'xsfl', when: () => X.isUnlockModel('LimitedTime') },
  { name: 'sevenDay', when: () => X.isUnlockModel('sevenDay') },
  { name: 'sign', when: () => X.isUnlockModel('SignIn') },
];

/** Whether the device remembers that the popup was shown. The others are offered again after every login. */
const isKeptOnDevice = (name: DailyPopupName) => name === 'spcj' || name === 'sevenDay' || name === 'sign';

const wasShown = (name: DailyPopupName) =>
  isKeptOnDevice(name) ? g_DataMgr.getUITC()[name] : g_DataMgr.pinfo.dayUItc[name];

function noteShown(name: DailyPopupName): void {
  if (isKeptOnDevice(name)) g_DataMgr.saveUITC(name);
  else g_DataMgr.pinfo.dayUItc[name] = true;
}

function isDue(link: Link): boolean {
  const popup = dailyPopups.get(link.name);
  if (!popup || wasShown(link.name) || unmetPart(link)) return false;
  return (link.when?.() ?? true) && (popup.due?.() ?? true);
}

/** The offers that open by themselves, one at a time. */
export class PopupChain {
  private showing = false;

  /** `closed` runs when the next offer may follow. */
  constructor(private readonly closed: () => void) {}

  offerNext(): void {
    if (this.showing || !selfOpeningOffers.allowed || X.getServerData('UITC') === undefined) return;
    const link = chain.find(isDue);
    if (!link) return;
    dailyPopups.get(link.name)?.open(() => {
      this.showing = true;
      noteShown(link.name);
    }, () => {
      this.showing = false;
      this.closed();
    });
  }
}
