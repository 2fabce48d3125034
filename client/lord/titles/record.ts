import { G } from '#core/G';
import { lordLook } from '#core/lordLook';
import { clientOnly, defineFeature } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { announceGear } from '#shared/lord/gear';

/** `PDA.Titles`, as the message `Titles` explains it. */
class TitleData {
  titleIng = 0;
  titleOwn: Record<number, number | undefined> = {};
  titleProcess: Record<number, number | undefined> = {};
  titleRewardTaken: number[] = [];

  owns(id: number): boolean {
    return this.titleOwn[id] !== undefined;
  }

  /** Whether the reward of a title waits to be claimed; without an id, that of any title. */
  titleRed(id?: number): boolean {
    const ids = id === undefined ? Object.keys(this.titleOwn).map(Number) : [id];
    return ids.some((one) => this.owns(one) && !this.titleRewardTaken.includes(one));
  }
}

declare module '#core/PDA' {
  interface Features {
    Titles: TitleData;
  }
}

export const titles = defineFeature('Titles', () => new TitleData());
clientOnly(titles, 'titleProcess');

function change(fields: Partial<TitleData>): void {
  const wornBefore = titles.titleIng;
  Object.assign(titles, fields);
  G.event.emit('titles_change');
  if (titles.titleIng !== wornBefore) announceGear({ generals: true });
}

onLogin(() => {
  lordLook.titles = {
    worn: () => titles.titleIng,
    expiry: (id) => titles.titleOwn[id] ?? 0,
    titleRed: () => titles.titleRed(),
    takeOff: () => request('WearTitle', { id: 0 }),
  };
  request('Titles', {});
});

G_onMessage.on('Titles', change);
G_onMessage.on('WearTitle', ({ id }) => change({ titleIng: id }));
G_onMessage.on(
  'ClaimTitleReward',
  ({ id }) => change({ titleRewardTaken: [...titles.titleRewardTaken, id] }),
);
