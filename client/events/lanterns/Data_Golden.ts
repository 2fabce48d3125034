import { clientOnly, defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { JinLongData } from '#protocol/messages/events/lanterns';
import { activityPlans } from '#rules/activities';
import { itemType } from '#rules/items';
import { Activity, connectActivity } from '#shared/activity/index';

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
  record = JinLongData.reply.create({});
}

export const golden = defineFeature('Golden', () => new Data_Golden());

connectActivity(golden);
// The purse holds these two; the record only has them as they were when it came.
clientOnly(golden, 'record.longZhu', 'record.firecrackers');
book('JinLongData', ({ longZhu, firecrackers }) => ({ balance: { longZhu, firecrackers } }));
book('LightLanterns', (_reply, { id: shot }) => ({ cost: [[FIRECRACKER, shot]] }));
onLogin(({ jinLong }) => golden.update(jinLong));
G_onMessage.on('JinLongData', (record) => golden.update(record));
G_onMessage.on('LightLanterns', ({ opened }) => golden.update({ opened }));
