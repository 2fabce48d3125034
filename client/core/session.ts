import { perRun } from '#engine';
import type { ReplyLogin } from '#protocol/messages/login';

/** The key of the build; empty in a browser. */
export type PlatformName = '' | 'wx' | 'tt' | 'qg' | 'HUAWEI_Runtime' | 'OPPO' | 'Brind' | 'x7' | 'tapTap';

class Session {
  /** The latest login reply, whole. */
  gameLoadData: ReplyLogin | undefined = undefined;
  /** The chosen game server; 0 for none. */
  gameServerId = 0;
  platformName: PlatformName = '';
  /** Whether the game runs inside a mini-game host. */
  G_isMobile = false;

  /** The index of the server that the player's ids belong to. Where servers were merged, it isn't the chosen one's. */
  get serverIndex(): number {
    return this.gameLoadData?.serverIndex || this.gameServerId;
  }
}

/** The player's platform and server. The login and the loading scene write it. */
export const session = perRun(() => new Session());
