/*
 * Runs the war's main window: it shows the camps, lets a player without one choose, and starts his
 * run once he has joined. The data lives in `war`; replies change it in `record.ts`, which emits
 * `campWar_change`, and `draw` repaints the window from it. The window's own state is just the
 * tapped camp, which counts until the player has a camp. Panels, `hegemonyCampList` and camp ids
 * share one order, so index 0 is camp 1 throughout.
 */
import { controllers } from '#core/controllers';
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { g_audios } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { setBoard, setButtonColour, setPlace } from '#kit';
import { refresh, request } from '#net/request';
import type { HegemonyCamp } from '#protocol/messages/alliance/campWar';
import { war } from './record.ts';
import { startRun } from './run.ts';
import { showStar, UI_SanJiangli, UI_SanRank, UI_SanStarPlayer } from './standings.tsx';
import { News } from './Ticker.tsx';
import { UI_SanGuwu } from './UI_SanGuwu.tsx';
import { warPrefab } from './UI_Sanguo.prefab.tsx';

const RULES_PAGE = 1;
const FIRST_CAMP = 1;
/** The `scene` of the notices that are shown here: 0 is meant for everywhere, 1 for the war. */
const newsScenes = [0, 1];

/** What an inspire with jade counts for in a camp's morale; one with gold counts for 1. */
const JADE_MORALE = 3;

const tip = (words: string) => vv.configMgr.addTips(words);

/** The war's main window: the three camps, and the way into the waves. */
export class UI_Sanguo extends UIController {
  readonly prefab = warPrefab;
  /** The camp that a player without one has tapped. */
  private tapped: number | undefined = undefined;

  protected override onCreated(): void {
    vv.gameMgr.playBGMusic(g_audios.uijjc);
    this.follow(['campWar_change', 'SanguoOpenStateChange'], this.draw);
    // A new day or a new login can change the tries and the state of the war, so the overview is
    // fetched again.
    for (const event of ['PushDailyUpdate', 'loggedIn'] as const)
      this.on(event, () => refresh('CampWar'));
    this.on('GameTopNotice', ({ notice, scene }) => {
      // During a run the battle shows the news.
      if (!newsScenes.includes(scene) || !this.node?.active) return;
      this.nodes.ticker.require(News).add(notice);
      // News may mean that a camp's numbers have moved, as after an inspire. The camps are enough
      // here, without the whole overview.
      refresh('CampWarCamps');
    });
    this.nodes.camps.children.forEach((panel, index) =>
      this.onButtonEvent(panel, () => {
        this.tapped = index + 1;
        this.draw();
      })
    );
    this.onButtons({
      btn_start: this.start,
      btn_inspire: () => war.ownCamp ? UI_SanGuwu.show() : tip('您尚未加入阵营'),
      btn_rank: () =>
        refresh(
          'CampWarRanking',
          { id: FIRST_CAMP },
          this.whileOpen((ranking) => UI_SanRank.show(new Map([[FIRST_CAMP, ranking]]))),
        ),
      btn_rewards: () => UI_SanJiangli.show(),
      btn_star: () => UI_SanStarPlayer.show(),
      btn_help: () => UI_Wanfa.show(RULES_PAGE),
    });
    // `onCreated` replaced the hall's music, so leaving has to put it back.
    this.onButtonEvent('btn_back', () => {
      vv.gameMgr.playBGMusic(g_audios.hallBg);
      controllers.g_gameContol?.updateSZwj();
      this.hide();
    });
  }

  override comeBack(): void {
    super.comeBack();
    if (this.isOpen) vv.gameMgr.playBGMusic(g_audios.uijjc);
  }

  /** The player's own camp, else the one that he tapped, else the first of those with the fewest members. */
  private get selected(): HegemonyCamp {
    const camps = war.overview.hegemonyCampList;
    // The strict `<` lets the first camp win a tie: with 5, 3 and 3 members the second is taken.
    // `reduce` has no start value, so the list must not be empty.
    return war.ownCamp ?? camps.find(({ id }) => id === this.tapped)
      ?? camps.reduce((smallest, camp) => camp.peopleNum < smallest.peopleNum ? camp : smallest);
  }

  private draw(): void {
    const { nodes } = this;
    const { nation, combatHistory, combatNum } = war.hegemonyUserData;
    // The limit of tries comes from the overview, while the tries left come from the player's own
    // record, which each reply of a run updates.
    const { hegemonyCampList: camps, hegemonyUserData: { maxCombatNum } } = war.overview;
    // While no camp has a score, the medals for the places stay hidden.
    const isRanked = camps.some(({ score }) => score > 0);
    camps.forEach((camp, index) => this.drawCamp(nodes.camps.children[index], camp, isRanked));
    showStar(nodes.starHead, nodes.starName);
    nodes.progress.active = war.isOpen;
    nodes.wave.setString(`当前进度：第${combatHistory}波`);
    nodes.challenges.setString(`剩余次数（${combatNum}/${maxCombatNum}）`);
    nodes.btn_start.setString(nation ? '开始挑战' : '加入阵营');
    setButtonColour(nodes.btn_start, !war.isOpen ? 'grey' : nation ? 'red' : 'amber');
  }

  private drawCamp(panel: Node, camp: HegemonyCamp, isRanked: boolean): void {
    const { facts, morale, score, members, attack, chosen, place } = panel.nameMap();
    panel.setInteractable(!war.ownCamp);
    // This compares identity, so `selected` must return the very object from the list that `draw`
    // walks, not a copy.
    chosen.active = camp === this.selected;
    setBoard(facts, chosen.active ? 'chosen' : 'plain');
    // 2 inspires with jade and 4 with gold give 3 × 2 + 4 = 10.
    morale.setString(`鼓舞等级：${JADE_MORALE * camp.diamondInspireNum + camp.goldInspireNum}`);
    attack.setString(`攻击力×${camp.attack}%`);
    members.setString(camp.peopleNum);
    score.setString(camp.score);
    place.active = isRanked;
    setPlace(place, camp.ranking);
  }

  private start(): void {
    if (!war.isOpen) return tip('未到开启时间哦~');
    // A player with a camp ends here, with a run or a tip; just those without one go on to the
    // question below.
    if (war.ownCamp) return war.hegemonyUserData.combatNum > 0 ? startRun(this) : tip('挑战次数不足');
    const { id, name, peopleNum } = this.selected;
    // The handler of `JoinCamp` in `record.ts` sets no more than `nation`, so the new number of
    // members has to be fetched.
    const joined = () => {
      vv.gameMgr.playEffect('sound/campDrum');
      refresh('CampWarCamps');
    };
    UI_Alert.show({
      title: '提示',
      content: `<b>是否确定加入${name}阵营，该阵营当前人数${peopleNum}</b>`,
      showCancel: true,
      cbClick: (ok) => ok && request('JoinCamp', { id }, joined),
    });
  }
}
