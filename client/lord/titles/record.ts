import { GameMode } from '#core/battleModes';
import { G } from '#core/G';
import { lordLook } from '#core/lordLook';
import { clientOnly, defineFeature } from '#core/PDA';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { noteChange } from '#net/recordChanges';
import { refresh, request } from '#net/request';
import { announceGear } from '#shared/lord/gear';

/** `PDA.Titles`, as the message `Titles` explains it. */
class TitleData {
  titleIng = 0;
  titleOwn: Record<number, number | undefined> = {};
  titleProcess: Record<number, number | undefined> = {};
  titleRewardTaken: number[] = [];

  /** Titles of a newer server don't count: no window could show them, or claim their rewards. */
  owns(id: number): boolean {
    return id in G.gc.title && (this.titleOwn[id] ?? -1) >= 0;
  }

  get owned(): number[] {
    return Object.keys(this.titleOwn).map(Number).filter((id) => this.owns(id));
  }

  /** Whether the reward of a title waits to be claimed; without an id, that of any title. */
  titleRed(id?: number): boolean {
    return this.owned.some((own) => (id === undefined || own === id) && !this.titleRewardTaken.includes(own));
  }
}

declare module '#core/PDA' {
  interface Features {
    Titles: TitleData;
  }
}

export const titles = defineFeature('Titles', () => new TitleData());
// No message says that a title was won. The record is fetched after a battle, and when the lord's window opens.
clientOnly(titles, 'titleOwn', 'titleProcess');

function change(fields: Partial<TitleData>): void {
  const wornBefore = titles.titleIng;
  Object.assign(titles, fields);
  G.event.emit('titles_change');
  if (titles.titleIng !== wornBefore) announceGear({ generals: true });
}

/** Asks for the titles when a battle is over, since most are won in battle. */
function noticeWon(): void {
  if (vv.gameMgr.gameModel === GameMode.idle) noteChange('Titles');
}

onLogin(() => {
  lordLook.titles = {
    worn: () => titles.titleIng,
    expiry: (id) => titles.titleOwn[id] ?? 0,
    titleRed: () => titles.titleRed(),
    takeOff: () => request('WearTitle', { id: 0 }),
  };
  refresh('Titles');
  G.event.hold('gameModel_change', noticeWon, titles);
});

G_onMessage.on('Titles', change);
G_onMessage.on('WearTitle', ({ id }) => change({ titleIng: id }));
G_onMessage.on(
  'ClaimTitleReward',
  ({ id }) => change({ titleRewardTaken: [...titles.titleRewardTaken, id] }),
);
