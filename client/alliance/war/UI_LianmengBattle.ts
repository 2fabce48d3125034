/*
 * Runs the alliance war window. What the server told is read from `war` and `alliance`; the window
 * itself remembers just the open board and which boards it has fetched. `fetchAnew` is the common
 * way back to current data: after a login, a sign-up, a fight or the end of a countdown it fetches
 * the open board and starts the countdown for the phase that now holds. Phase, sign-up and post
 * decide which controls `draw` shows, and `challenge` checks the phase and the sign-up again when
 * tapped.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { UIController } from '#core/screens/UIController';
import { countDown } from '#core/util/countdown';
import { vv } from '#core/vv';
import { setButtonColour, slamIn } from '#kit';
import { refresh, request } from '#net/request';
import { CHALLENGES_A_DAY, signUpState, warPhase } from '#rules/alliance/war';
import { alliance, setAllianceFlag } from '#shared/alliance/index';
import { requestDuel, UI_LianmengPk } from '#shared/duels/index';
import { setWarRanks, UI_RankingReward } from './boards.tsx';
import { battleTime, getSeasonBattle } from './cycle.ts';
import { UI_MyCamp } from './formation/UI_MyCamp.tsx';
import { UI_TargetCamp } from './formation/views.tsx';
import { showPastFights } from './pastFights.ts';
import {
  challengesLeft,
  checkCamp,
  checkWarRecord,
  completeFormation,
  examineCampData,
  fetchFormation,
  hasFullTeams,
  ownPlace,
  war,
  type WarBoard,
} from './record.ts';
import { battlePrefab } from './UI_LianmengBattle.prefab.tsx';

const RULES_PAGE = 8;
/** How long to wait after a countdown's end, so that the server's day has turned too. */
const GRACE_SECONDS = 2;

const boardCalls = { score: 'LeagueWarRank', kills: 'LeagueWarKillRank' } as const;

/** Why an alliance has no formation, by its `leagueHasApply`. */
const hindrances: Record<number, string | undefined> = {
  [signUpState.none]: '未报名',
  [signUpState.failed]: '报名失败',
  [signUpState.cancelled]: '联盟数量不足联盟战取消',
};

const advice = {
  [warPhase.signUp]: '已报名，等盟主排兵布阵',
  [warPhase.challenge]: '已报名的联盟由盟主发起挑战，战报见记录',
  [warPhase.rest]: '每月1日和15日开始报名，先把刀磨快',
};

const tell = (tip: string) => vv.configMgr.addTips(tip);

/** The alliance war: the two banners, the boards, and the ways to sign up, to field the teams and to challenge. */
export class UI_LianmengBattle extends UIController {
  readonly prefab = battlePrefab;
  private board: WarBoard = 'score';
  /**
   * The score board counts as fetched from the start, so opening the window on it sends no request
   * of its own.
   */
  private readonly fetched = new Set<WarBoard>(['score']);

  protected override onCreated(): void {
    const { nodes } = this;
    this.onTabs({ tab_score: () => this.turnTo('score'), tab_kills: () => this.turnTo('kills') });
    this.follow(['userHasApply_change', 'challengeTimes_change', 'position_change'], this.draw);
    this.on('loggedIn', this.fetchAnew);
    this.onRedEvent(nodes.red_camp, checkCamp, ['myCampData_change']);
    this.onRedEvent(nodes.red_record, checkWarRecord, ['recordList_change']);
    this.onButtons({
      sm: () => UI_Wanfa.show(RULES_PAGE),
      btn_reward: () => UI_RankingReward.show(),
      btn_record: () => showPastFights(() => this.isOpen),
      btn_target: this.showTarget,
      btn_camp: this.showFormation,
      btn_signUp: this.signUp,
      btn_challenge: this.challenge,
    });
    this.countDown();
  }

  private turnTo(board: WarBoard): void {
    this.board = board;
    // Draws what is already held before fetching, so that the tab answers at once.
    this.drawBoard();
    if (!this.fetched.has(board)) this.fetch(board);
  }

  /** Fetches a board. The reply redraws the whole window. */
  private fetch(board: WarBoard): void {
    // Marked in the callback and not before, so a board whose fetch didn't succeed is asked for
    // again when its tab is next opened.
    refresh(boardCalls[board], {}, () => this.fetched.add(board));
  }

  private fetchAnew(): void {
    // Forgets the other board as well. It isn't fetched now, but on the next turn to its tab.
    this.fetched.clear();
    this.fetch(this.board);
    this.countDown();
  }

  /**
   * Counts to the end of the present phase: sign-up runs until `startTime`, the challenges until
   * `restTime`, and the rest until `nextOpenTime`.
   */
  private countDown(): void {
    const { nodes } = this;
    const phase = getSeasonBattle();
    const { startTime, restTime, nextOpenTime } = battleTime();
    const [words, end] = ({
      [warPhase.signUp]: ['报名倒计时', startTime],
      [warPhase.challenge]: ['挑战期', restTime],
      [warPhase.rest]: ['休赛中', nextOpenTime],
    } as const)[phase];
    nodes.phase.setString(words);
    // Made transparent rather than inactive: no time is shown during the challenges, but the
    // countdown still has to reach its end and bring the next phase.
    nodes.time.opacity = phase === warPhase.challenge ? 0 : 255;
    countDown(nodes.time, {
      until: end,
      format: 'd天 h:mm:s',
      // Closes the circle: `fetchAnew` calls `countDown` again, which by then finds the new phase
      // and its end.
      ended: () => this.scheduleOnce(this.fetchAnew, GRACE_SECONDS),
    });
  }

  private draw(): void {
    const { nodes } = this;
    const phase = getSeasonBattle();
    this.drawBanners(phase === warPhase.challenge);
    this.drawBoard();
    // This needs a player who hasn't signed up and the challenge row one who has, so the two can't
    // appear together.
    nodes.btn_signUp.active = phase === warPhase.signUp && !war.userHasApply;
    nodes.challenge.active = phase !== warPhase.rest && war.userHasApply && alliance.isPresident();
    nodes.challenges.setString(`今日挑战次数(${challengesLeft()}/${CHALLENGES_A_DAY})`);
    // Depends on the challenges left and not on the phase. Outside the challenge phase the button
    // is merely grey and can still be tapped, and `challenge` then tells why nothing happens.
    nodes.btn_challenge.setInteractable(challengesLeft() > 0);
    setButtonColour(nodes.btn_challenge, phase === warPhase.challenge ? 'red' : 'grey');
    nodes.red_challenge.active = phase === warPhase.challenge && challengesLeft() > 0;
    // Fills the foot whenever neither the sign-up button nor the challenge row does, so it must
    // come after both are set.
    nodes.advice.active = !nodes.btn_signUp.active && !nodes.challenge.active;
    nodes.advice.setString(advice[phase]);
  }

  private drawBanners(isFighting: boolean): void {
    const { nodes } = this;
    // Outside the challenge phase a target that is still held isn't shown, and the camp reads as
    // undecided.
    const target = isFighting ? war.targetLeague : undefined;
    const place = ownPlace('score');
    setAllianceFlag(nodes.ownFlag, alliance.headIcon);
    nodes.ownName.setString(alliance.name);
    // A hindrance goes before the place, and without a place on the board the alliance is simply
    // shown as signed up.
    nodes.ownState.setString(hindrances[war.leagueHasApply] ?? (place ? `排名: ${place}` : '已报名'));
    nodes.btn_target.active = target !== undefined;
    nodes.noTarget.active = target === undefined;
    if (!target) return;
    // The target carries no flag, so it is looked up on the score board. For rank 3, `slice(2, 3)`
    // puts the third row in front. If the name there differs, the search goes on through the whole
    // board.
    const { score = [] } = war.rankData;
    // Another alliance may have the same name, and so the one at the target's place comes first.
    const listed = [...score.slice(target.rank - 1, target.rank), ...score].find(({ name }) =>
      name === target.name
    );
    setAllianceFlag(nodes.targetFlag, listed?.headIcon ?? '');
    nodes.targetName.setString(target.name);
    nodes.targetRank.setString(`排名: ${target.rank}`);
  }

  private drawBoard(): void {
    const { nodes, board } = this;
    // A board that hasn't arrived is undefined, which doesn't equal 0. So the empty notes appear
    // for a board known to be empty, not for one still on its way.
    const isEmpty = war.rankData[board]?.length === 0;
    setWarRanks(nodes.ranks, board);
    nodes.noScores.active = isEmpty && board === 'score';
    nodes.noKills.active = isEmpty && board === 'kills';
  }

  private showTarget(): void {
    if (!war.targetLeague) return;
    const { leagueId: id, serverIndex, name } = war.targetLeague;
    refresh(
      'LeagueWarFormation',
      { id, serverIndex },
      this.whileOpen(({ data }) => UI_TargetCamp.show({ name, formation: completeFormation(data) })),
    );
  }

  private showFormation(): void {
    const hindrance = hindrances[war.leagueHasApply];
    // The window may be closed before the reply comes, hence `whileOpen`; the same goes for the
    // other callbacks that open something.
    if (!hindrance) return fetchFormation(this.whileOpen((formation) => UI_MyCamp.show(formation)));
    tell(hindrance);
    // Counts the formation as seen: there is nothing more to look at, so a member's dot would never go out.
    examineCampData();
  }

  private signUp(): void {
    // A member can sign up only after the president has signed up the alliance. The president
    // himself passes in any case, since his request is the one that starts it.
    const waitsForPresident = !alliance.isPresident() && war.leagueHasApply === signUpState.none;
    if (waitsForPresident) return tell('盟主未报名无法参入联盟战报名');
    request(
      'LeagueWarApply',
      {},
      this.whileOpen(() => {
        tell('报名成功');
        vv.gameMgr.playEffect('sound/allianceFlag');
        slamIn(this.nodes.ownFlag);
        // The sign-up changes places and states beyond this player's own, so the board is fetched
        // instead of being patched here.
        this.fetchAnew();
      }),
    );
  }

  private challenge(): void {
    if (getSeasonBattle() !== warPhase.challenge) return tell('未到挑战期');
    if (!war.userHasApply) return tell('未报名');
    // Teams that aren't complete lead to the formation window instead of a fight, so that the
    // president can fill them first.
    fetchFormation(
      this.whileOpen((formation) => hasFullTeams(formation) ? this.fight() : UI_MyCamp.show(formation)),
    );
  }

  private fight(): void {
    requestDuel(this, 'LeagueWarFight', {}, (pkdata) => {
      vv.gameMgr.playEffect('sound/warDrums');
      // The result is fetched when the duel's window ends, not when it opens, and only if this
      // window is still there.
      UI_LianmengPk.show({ pkdata, endCall: this.whileOpen(() => this.fetchAnew()) });
    });
  }
}
