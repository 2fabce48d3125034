/** One view of a player, whether an account or the computer stands behind it. */
import { mylord } from '#content/tables/lord/levels';
import { globalIdOf, localIdOf, serverOfId } from '#rules/globalIds';
import { generalHead, lastPortrait } from '#rules/heads';
import {
  baseSheet,
  bonusPower,
  type LordBonus,
  lordPower,
  type LordSheet,
  lordSheet,
} from '#rules/lord/sheet';
import {
  type Account,
  type Context,
  refuse,
  type Scope,
  type ServerContext,
  serversIn,
} from '../core/index.ts';
import { computerIdsOn, type ComputerPlayer, computerWithId } from './computerPlayers.ts';

/** What the lord's figure shows; 0 for what he has not. */
export interface LordLook {
  skinId: number;
  weaponryId: number;
  horseId: number;
  wing: number;
  title: number;
}

/** A lord as others see and fight him. A gear feature adds optional members by declaration merging. */
export interface Lord {
  level: number;
  look: LordLook;
  /** What his gear gives him. */
  bonuses: LordBonus[];
  /** The rank of the worn weapon, 1 to 8, on which its skill depends. */
  weaponRank?: number;
  /** Who stands behind him in a duel, by slot: a general's id or skin code, or 0 and less for nobody. */
  assists?: number[];
}

/** A seated general. `level` counts from 0. */
export interface LineUpEntry {
  wjId: number;
  level: number;
  jjLevel: number;
  curSkinId: number;
}

/** The part of a player that features fill in. */
export interface Profile {
  lord: Lord;
  /** The seated generals, the strongest first. */
  lineUp: LineUpEntry[];
}

/** A feature's share in one part of the profile, for both kinds of player. */
export interface ProfileSource<Part> {
  ofAccount(part: Part, account: Readonly<Account>): void;
  ofComputer(part: Part, computer: ComputerPlayer): void;
}

declare module '../core/context.ts' {
  interface Provider {
    /** What the feature adds to every player's profile. The features run in the order of their list. */
    profile?: { [Part in keyof Profile]?: ProfileSource<Profile[Part]> };
  }
}

/** Lord and line-up are worked out when they are first read, so a list of hundreds of players is cheap. */
export class Player {
  readonly account?: Readonly<Account>;
  readonly computer?: ComputerPlayer;
  readonly globalId: number;
  private readonly parts: Partial<Profile> = {};

  constructor(
    private readonly context: ServerContext,
    private readonly who: Readonly<Account> | ComputerPlayer,
  ) {
    if ('login' in who) [this.account, this.globalId] = [who, globalIdOf(who)];
    else [this.computer, this.globalId] = [who, who.globalId];
  }

  /** The player's id on his own server. */
  get id(): number {
    return localIdOf(this.globalId);
  }

  get serverIndex(): number {
    return serverOfId(this.globalId);
  }

  /** The player's name, which is empty while he has not chosen one. */
  get name(): string {
    return this.who.name;
  }

  get headIcon(): string {
    return 'login' in this.who
      ? this.who.headIcon
      : generalHead(this.who.chance('head').int(1, lastPortrait));
  }

  /** Main stages cleared. */
  get stage(): number {
    return 'login' in this.who ? this.who.gkNum : this.who.stage;
  }

  get power(): number {
    return this.who.power;
  }

  get lord(): Lord {
    const look = { skinId: 0, weaponryId: 0, horseId: 0, wing: 0, title: 0 };
    return this.parts.lord ??= this.fill('lord', { level: 1, look, bonuses: [] });
  }

  /** The lord's stats in a duel. */
  get sheet(): LordSheet {
    return lordSheet(baseSheet(mylord[0], this.lord.level), this.lord.bonuses);
  }

  get lordPower(): number {
    if (this.account) return this.account.zgPower;
    const base = baseSheet(mylord[0], this.lord.level);
    return this.lord.bonuses.reduce((power, bonus) => power + bonusPower(base, bonus), lordPower(base));
  }

  get lineUp(): LineUpEntry[] {
    return this.parts.lineUp ??= this.fill('lineUp', []);
  }

  private fill<Part extends keyof Profile>(name: Part, part: Profile[Part]): Profile[Part] {
    for (const { profile } of this.context.features) {
      if ('login' in this.who) profile?.[name]?.ofAccount(part, this.who);
      else profile?.[name]?.ofComputer(part, this.who);
    }
    return part;
  }
}

export function playerOf(context: ServerContext, globalId: number): Player | undefined {
  const who = computerWithId(context, globalId) ?? context.accountWithId(globalId);
  return who && new Player(context, who);
}

export const ownPlayer = (context: Context): Player => new Player(context, context.account);

/** The player whom a request names, by a global id or by an id and its server, where 0 is the own. Refuses others. */
export function namedPlayer(context: ServerContext, id: number, serverIndex = 0): Player {
  const globalId = globalIdOf({ id, serverIndex: serverIndex || context.serverIndex });
  const isInGroup = id > 0 && serversIn('group', context.serverIndex).includes(serverOfId(globalId));
  return (isInGroup ? playerOf(context, globalId) : undefined) ?? refuse('该玩家不存在');
}

/** All players of the scope: the accounts, then the computer players. */
export function playersOf(context: ServerContext, scope: Scope): Player[] {
  const computers = serversIn(scope, context.serverIndex).flatMap(computerIdsOn).flatMap((id) =>
    computerWithId(context, id) ?? []
  );
  return [...context.accounts(scope), ...computers].map((who) => new Player(context, who));
}
