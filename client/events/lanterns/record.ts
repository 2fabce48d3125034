import { clientOnly, defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { activityPlans } from '#rules/activities';
import { itemType } from '#rules/items';
import { Activity, connectActivity, newRecord } from '#shared/activity/index';

export const { firecrackers: FIRECRACKER, longZhu: PEARL } = itemType;

declare module '#core/PDA' {
  interface Features {
    Golden: Data_Golden;
  }
}

declare module '#core/events' {
  interface GameEvents {
    golden_change: void;
  }
}

class Data_Golden extends Activity {
  readonly plan = activityPlans.lanterns;
  readonly calls = {};
  readonly change = 'golden_change';
  /** `opened` has the prize of each lit lantern, else 0. */
  record = newRecord({ opened: new Array<number>() });
}

export const golden = defineFeature('Golden', () => new Data_Golden());

connectActivity(golden);
// Only a login tells when the event runs next. So the client can't know whether the day's login counts for task 1:
// the server counts it once the event has begun.
clientOnly(golden, 'record.startTime', 'record.endTime', 'record.taskProcesses.1');
G_onMessage.on('DailyUpdate', () => {
  if (!golden.isRunning) golden.update({ opened: [], payBox: {} });
});
book('JinLongData', ({ longZhu, firecrackers }) => ({ balance: { longZhu, firecrackers } }));
book('LightLanterns', (_reply, { id: shot }) => ({ cost: [[FIRECRACKER, shot]] }));
onLogin(({ jinLong: { startTime, endTime, payBox, opened, taskProcesses } }) =>
  golden.update({ startTime, endTime, payBox, opened, taskProcesses })
);
G_onMessage.on('JinLongData', ({ taskProcesses }) => golden.update({ taskProcesses }));
G_onMessage.on('LightLanterns', ({ opened }) => golden.update({ opened }));
