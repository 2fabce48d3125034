/** How core reaches the layers above it, which fill this as they load. Between features: `shared/featureServices.ts`. */
import { Emitter, type Node, type Rect } from '#engine';
import type { ReplyOf, RequestOf } from '#protocol/calls';
import type { PushDailyUpdate } from '#protocol/messages/login';
import type { DocumentName } from '#rules/tables';
import type { AwardEntry } from './awards/entry.ts';
import type { Award } from './awards/format.ts';
import type { GeneralPatch } from './store/records.ts';

/** The requests that core makes itself. */
type CoreCall = 'GeneralLeaveBattle' | 'CancelOrder' | 'CheckUserInfo' | 'GetZgPkData';

export interface RewardShow {
  entries: AwardEntry[];
  /** The award that the entries show. When the popup has closed, a tip names what its cards were exchanged for. */
  award?: Award;
  /** The skin of the banner. */
  banner?: string;
  /** The popup closes by itself after a second. */
  autoClose?: boolean;
  onClose?: () => void;
}

export interface WingPlacing {
  lord: Node;
  wingId: number;
  scale: number;
  mounted: boolean;
  kind: number;
}

export interface Services {
  request<Call extends CoreCall>(
    call: Call,
    body: RequestOf<Call>,
    replied?: (reply: ReplyOf<Call>) => void,
  ): void;
  /** Like `request`, for what only fetches. */
  refresh: Services['request'];
  /** Sends the request of that name with an empty body. */
  sendRequest(name: string): void;
  /** Plays a rewarded video of the host. */
  createVideo(label: string, done: (result: { completed: boolean }) => void): void;
  /** Tells the server of a video that was watched. */
  countVideo(double: boolean): void;
  /** Reports a video to the host: step 1 watched, step 2 broken off. */
  gameVideo(record: string, step: 1 | 2): void;
  /** The voucher route of a purchase, which asks first unless the goods are free. */
  buyWithVouchers(goodsType: number, goodsId?: number, isFree?: boolean): void;
  showReward(show: RewardShow): void;
  showItemTips(tip: { itemRect: Rect; itemId: number }): void;
  showPlayerCard(player: ReplyOf<'CheckUserInfo'> & { id: number }): void;
  /** Dresses and places an instance of the wing's prefab. */
  initWing(wing: Node, placing: WingPlacing): void;
}

export const services: Partial<Services> = {};

export interface Hooks {
  /** The store has taken its part of the daily push; the features take theirs. */
  dailyUpdate: PushDailyUpdate;
  /** `G_gameEvent` belongs to a new scene, and has lost its listeners. */
  sceneBusBound: void;
  /** A game document has loaded, and `vv.gameMgr` and `G.gc` hold its rows. */
  documentFiled: DocumentName;
  /** A general's record is about to change: the store still holds the old values. */
  generalSaved: GeneralPatch;
  /** The player's generals have changed: one of them could take a free seat. */
  seatsChanged: void;
}

/** Moments of core at which features do their part. Unlike on a bus, a feature listens once, as it loads. */
export const hooks = new Emitter<Hooks>();
