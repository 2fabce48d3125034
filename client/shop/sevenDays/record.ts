import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { dayState } from '#rules/signIn';
import { SEVEN_DAYS } from '#rules/welfare';

declare module '#core/PDA' {
  interface Features {
    SevenDay: SevenDay;
  }
}
declare module '#core/events' {
  interface GameEvents {
    sevenDaySign_change: void;
  }
}

class SevenDay {
  /** A `dayState` for each day. */
  sevenDaySign: number[] = [];

  isGetAllAward(): boolean {
    return this.sevenDaySign.filter((state) => state === dayState.signed).length === SEVEN_DAYS;
  }

  checkMainRed(): boolean {
    return this.sevenDaySign.includes(dayState.due);
  }
}

export const sevenDay = defineFeature('SevenDay', () => new SevenDay());

function take({ sevenDaySign }: { sevenDaySign: number[] }): void {
  sevenDay.sevenDaySign = sevenDaySign;
  G.event.emit('sevenDaySign_change');
}

onLogin(({ commonManageData }) => take(commonManageData));
G_onMessage.on('DailyUpdate', take);
G_onMessage.on('SevenDays', take);
G_onMessage.on('SevenDaysAward', take);
