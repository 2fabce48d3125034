/** The log of a duel between lords, which the server fights and the client replays. */
import { bool, float, int, list, message, optional, text, type Value } from '../schema.ts';
import { CommonAward } from './common.ts';

export const ZgUserAttr = message({ key: text, value: float });
export type ZgUserAttr = Value<typeof ZgUserAttr>;

/** A fighter. The levels, and the rank of his weapon, are only in the request for a trial duel. */
export const ZgUserData = message({
  id: int,
  level: int,
  skinId: int,
  skinLv: int,
  weaponryId: int,
  weaponryLv: int,
  weaponryJj: int,
  nikeName: text,
  headIcon: text,
  score: int,
  Power: int,
  lastScore: int,
  rankBefore: int,
  rankAfter: int,
  title: int,
  generalCheer: list(int),
  wingId: int,
  horseId: int,
  team: int,
  leagueId: int,
  position: int,
});
export type ZgUserData = Value<typeof ZgUserData>;

/** A fighter's hit points. */
export const TempAttr = message({ id: int, hp: int });
export type TempAttr = Value<typeof TempAttr>;

/** One effect of a fight; `key` says what happens to the fighter `id`. */
export const EventTouch = message({
  key: text,
  id: int,
  targetId: int,
  touchId: int,
  value: int,
  value2: int,
});
export type EventTouch = Value<typeof EventTouch>;

export const ZgBuff = message({ touchId: int, value: int });
export type ZgBuff = Value<typeof ZgBuff>;

export const ActionEvent = message({ actionList: list(EventTouch) });
export type ActionEvent = Value<typeof ActionEvent>;

export const AttackAction = message({ actionList: list(ActionEvent), useSkill: bool });
export type AttackAction = Value<typeof AttackAction>;

/** What the log tells at the end of a turn. */
export const TempEventTouch = message({
  passive: list(EventTouch),
  buff: list(ZgBuff),
  weaponry: list(EventTouch),
});
export type TempEventTouch = Value<typeof TempEventTouch>;

/** One turn, which is that of the fighter `actionUser`. */
export const CombatData = message({ actionUser: int, attack: AttackAction, boutEnd: TempEventTouch });
export type CombatData = Value<typeof CombatData>;

export const KillInfo = message({ id: int, killNum: int });
export type KillInfo = Value<typeof KillInfo>;

export const ApplyZgCombat = message({ atkUser: ZgUserData, defUser: ZgUserData });
export const ReplyZgCombat = message({
  zgUserData: list(ZgUserData),
  gameStart: list(TempAttr),
  history: list(CombatData),
  gameEnd: list(TempAttr),
  winUser: int,
  award: CommonAward,
});
export type ReplyZgCombat = Value<typeof ReplyZgCombat>;

/** An alliance in a war's fight. `headIcon` is its flag's number and its pattern's, joined by a hyphen. */
const FightingLeague = message({
  leagueId: int,
  name: text,
  headIcon: text,
  level: int,
  power: int,
  scoreRankBefore: int,
  scoreRankAfter: int,
  scoreBefore: int,
  scoreAfter: int,
});

/** The JSON reply that brings a team fight: `reply: TeamFight.fields`. Each round has a log. */
export const TeamFight = message({
  replyZgCombat: list(ReplyZgCombat),
  winUser: int,
  /** What the fight pays, in a raid and on the king's road. */
  award: optional(CommonAward),
  /** The change of the score on the king's road. */
  scoreChane: optional(int),
  /** The two alliances, in their war; `myLeagueId` is the watcher's own. */
  leagueData: optional(list(FightingLeague)),
  myLeagueId: optional(int),
  targetLeagueId: optional(int),
});
export type TeamFight = Value<typeof TeamFight>;
