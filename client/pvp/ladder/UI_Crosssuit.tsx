/*
 * Runs the ladder's main screen, which has two states: a season with challenges and a truce with
 * likes. Every redraw goes through draw, which reads the shared ladder record and picks the state
 * by isInSeason. It is called on ladder_change and when the countdown ends. Challenges and likes
 * are sent from here, and the list is fetched again after a duel's replay, after a refusal and
 * after a login. The side windows that need server data are opened from the reply to their
 * request.
 */
import { UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { countDown } from '#core/util/countdown';
import { definePrefab, type Node } from '#engine';
import { Board, Centre, Currency, Empty, ScenePage, SideButton, Timer } from '#kit';
import { refresh, request } from '#net/request';
import type { LadderRow } from '#protocol/messages/pvp/ladder';
import { itemType } from '#rules/items';
import { mayChallengePodium, PODIUM_PLACES } from '#rules/ladder';
import { showReplyAward } from '#shared/activity/index';
import { requestDuel, zgpk } from '#shared/duels/index';
import { drawFighter, opponents, Terraces } from './fighters.tsx';
import { isInSeason, isOwnRow, ladder, seasonEnd, seasonStart } from './record.ts';
import { UI_CrosssuitAward } from './UI_CrosssuitAward.tsx';
import { UI_CrosssuitRank } from './UI_CrosssuitRank.tsx';
import { UI_CrosssuitRecord } from './UI_CrosssuitRecord.tsx';
import { UI_CrosssuitShop } from './UI_CrosssuitShop.tsx';

const { ascensionCoin: TICKET, gloryCoin: GLORY } = itemType;
const RULES_PAGE = 5;

const prefab = definePrefab(
  'prefab/ui/crosssuit/UICrosssuit',
  [
    'podium',
    'time',
    'list',
    'truce',
    'btn_wanfa',
    'btn_add',
    'btn_shop',
    'btn_record',
    'btn_award',
    'btn_rank',
  ],
  () => (
    <ScenePage
      title="跨服竞技"
      scene={
        <sprite frame="image/ladder/sky">
          <Terraces name="podium" />
        </sprite>
      }
      help="btn_wanfa"
      gap="small"
    >
      <Centre gap="large" height={56}>
        <Currency of={GLORY} />
        <Currency name="tickets" of={TICKET} plus="btn_add" />
      </Centre>
      <Centre>
        <Timer name="time" />
      </Centre>
      <node height={520} />
      <opponents.Piece name="list" />
      <Board name="truce" column grow={1} justify="center">
        <Empty title="休战中" words="刀枪入库两天。为上期前三名点个赞，有赏。" />
      </Board>
      <Centre gap="huge">
        <SideButton name="btn_shop" icon="shop">商城</SideButton>
        <SideButton name="btn_record" icon="task">记录</SideButton>
        <SideButton name="btn_award" icon="gift">奖励</SideButton>
        <SideButton name="btn_rank" icon="rank">排行</SideButton>
      </Centre>
    </ScenePage>
  ),
);

/**
 * Requests address a fighter by server and user together, so both must come from the same row.
 */
const targetOf = ({ serverId, userID }: LadderRow) => ({ targetServerIndex: serverId, targetUserId: userID });
/**
 * The reply isn't handled here: the screen redraws when ladder_change is emitted.
 */
const fetchList = () => refresh('LadderOpponents');

/** The ladder's main screen. It opens once the challenge list has come. */
export class UI_Crosssuit extends UIController {
  readonly prefab = prefab;

  protected override onCreated(): void {
    this.follow(['ladder_change'], this.draw);
    // After a new login the list on the screen may be out of date, so it is fetched again.
    this.on('loggedIn', fetchList);
    this.onButtons({
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
      btn_add: () => UI_BuyAlert.show({ propId: TICKET }),
      btn_shop: () => UI_CrosssuitShop.show(),
      btn_record: () =>
        refresh('LadderHistory', {}, this.whileOpen(({ history }) => UI_CrosssuitRecord.show(history))),
      // The ranking is asked for at each press, so the award window opens with the player's
      // current rank, not with the one kept in the ladder record.
      btn_award: () =>
        refresh(
          'LadderRanking',
          {},
          this.whileOpen(({ selfRanking }) => UI_CrosssuitAward.show(selfRanking)),
        ),
      btn_rank: () =>
        refresh('LadderRanking', {}, this.whileOpen((ranking) => UI_CrosssuitRank.show(ranking))),
    });
  }

  /** Called when a season has begun or ended. */
  private turn(): void {
    // Drawing comes first, so that the screen changes its state at once and doesn't wait for the
    // list that is fetched next.
    this.draw();
    fetchList();
  }

  private draw(): void {
    const { podium, time, list, truce } = this.nodes;
    // The rows hold the podium first and the opponents in reach after it; the code below relies on
    // that order.
    const rows = ladder.gameZgPkTopBasicData;
    const isOpen = isInSeason();
    const [until, text] = isOpen
      ? [seasonEnd(), '距离本轮跨服竞技结束：{1}']
      : [seasonStart(), '距离下次跨服竞技开启：{1}'];
    // Each draw sets the countdown again, because both its end and its text depend on the state.
    // When it runs out, turn redraws the screen, which picks the other pair.
    countDown(time, { until, text, ended: () => this.turn() });
    // With fewer rows than terraces, at gives undefined for the rest, and drawTerrace hides them.
    podium.children.forEach((terrace, index) => this.drawTerrace(terrace, rows.at(index), isOpen));
    truce.active = !isOpen;
    list.active = isOpen;
    // In a truce the list is emptied as well as hidden, so no challenge remains in it.
    const below = isOpen ? rows.slice(PODIUM_PLACES) : [];
    opponents.fill(list, below.map((row) => ({ row, challenge: () => this.challenge(row) })));
    // The view starts at the last row. With 3 podium places and 8 rows, below has 5 entries and
    // the list scrolls to index 4. An empty list is skipped, as its index would be -1.
    if (below.length > 0) opponents.scrollTo(list, below.length - 1);
  }

  private drawTerrace(terrace: Node, row: LadderRow | undefined, isOpen: boolean): void {
    terrace.active = row !== undefined;
    // A terrace without a fighter is hidden and needs no further drawing; its nodes keep their old
    // content until a row comes again.
    if (!row) return;
    const nodes = terrace.nameMap();
    const { btn_fight, btn_like } = nodes;
    const mayLike = ladder.likeNum > 0;
    drawFighter(nodes, row, true);
    // The fight button and the like group share one spot on the terrace. Their conditions exclude
    // each other through isOpen, and the player's own terrace offers no fight.
    btn_fight.active = isOpen && !isOwnRow(row);
    // A player whose rank doesn't allow it yet still sees the button, but can't press it.
    btn_fight.setInteractable(mayChallengePodium(ladder.selfRanking));
    nodes.like.active = !isOpen;
    nodes.heart.opacity = mayLike ? 255 : 140;
    btn_like.setInteractable(mayLike);
    // Once the likes are used up, the button shows how many this fighter has received instead of
    // the invitation.
    btn_like.setString(mayLike ? '点赞' : row.likeNum);
    // Both handlers hold the row they were made with, so they are set at each draw. Otherwise a
    // press could go to the fighter who stood here before.
    this.onButtonEvent(btn_fight, () => this.challenge(row));
    this.onButtonEvent(btn_like, () => request('LadderLike', targetOf(row), showReplyAward));
  }

  /**
   * Both the terraces and the list come here. One ticket must be at hand, or nothing is sent;
   * after the replay the list is fetched again, because the duel may have changed the ranks.
   */
  private challenge(row: LadderRow): void {
    if (!Tool.isEnough([TICKET, 1], true)) return;
    requestDuel(
      this,
      'LadderChallenge',
      targetOf(row),
      ({ zgPkCombat }) => zgpk.show({ fightData: zgPkCombat, fightType: 'crosssuit', endcall: fetchList }),
      // A refusal means that the ladder has moved since the list was fetched.
      (why) => why === 'refused' && fetchList(),
    );
  }
}
