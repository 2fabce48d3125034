/*
 * Runs the window that offers either WeChat's game club or a desktop shortcut. The choice falls
 * once, at creation, on whether the WeChat runtime exists, and the host's own button is then laid
 * over the page. Later drawing follows perks_change. A club claim goes through gameClub, which
 * records the taken task and emits that event, and the gift, dots and rows are drawn again from
 * the recorded state.
 */
import type { Node } from '#engine';
import type { ClubTaskRow } from '#content/tables/platform';
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { emphasised, setAwards, setBoard, setButtonColour, setCell, setChildren, setCount } from '#kit';
import { current } from '#platform/Build';
import { g_platformConfig } from '#platform/glue';
import type { HostButton } from '#platform/hosts/common';
import type { AwardPair } from '#rules/items';
import { sideReward } from '#rules/perks';
import { gameClub, JOIN_TASK } from './gameClub.ts';
import { review } from './review.ts';
import { sideBar } from './sideBar.ts';
import { type Step, Steps } from './Steps.tsx';
import { clubTaskPrefab, gameHubPrefab } from './UI_GameHub.prefab.tsx';

const clubSteps: Step[] = [['friend', '加入游戏圈', '点击下方按钮，加入后回来即可领取']];
const shortcutSteps: Step[] = [
  ['home', '添加到桌面', '点击下方按钮，并在弹窗中确认'],
  ['gift', '领取奖励', '添加成功后立即到账，限领一次'],
];

/**
 * Leaves out the joining task, whose reward appears as the gift on the home panel and not as a
 * row.
 */
const furtherTasks = () => Object.values(G.gc.gameCircle).filter(({ id }) => id !== JOIN_TASK);

/** The game club on WeChat; on vivo and Huawei, the offer of a desktop shortcut. */
export class UI_GameHub extends UIController {
  readonly prefab = gameHubPrefab;
  protected override readonly pausesBattle = true;
  private hostButton: HostButton | undefined = undefined;

  protected override onCreated(): void {
    const { wx, vivo } = current.runtime;
    const close = () => this.hide();
    // These fractions work together with the page's fixed height to bring the host's button over
    // btn_gameClub. A change to one needs a look at the other.
    const place = (width: number, height: number) => g_platformConfig.placeButton(0.4, 0.75, width, height);
    if (wx) this.openClub();
    else this.offerShortcut();
    // Without the WeChat runtime the first call yields undefined and vivo's is tried; with neither
    // runtime, no button is kept and onDispose has nothing to destroy.
    this.hostButton = wx?.showGameClubButton(place(120, 65), close)
      ?? vivo?.showShortcutButton(place(240, 130), () => sideBar.getSideAward(close));
    // On the other two hosts, the button only shows where the host's own button lies.
    this.onButtons({ btn_gameClub: () => sideBar.getShort(close) });
  }

  protected override onDispose(): void {
    // The button belongs to the host and not to the page's nodes, so it has to be removed
    // separately when the window goes.
    this.hostButton?.destroy();
  }

  private openClub(): void {
    const { nodes } = this;
    nodes.words.setString(emphasised('各路主公都在*游戏圈*里切磋，就差您了！'));
    setChildren(nodes.steps, [Steps({ of: clubSteps })]);
    this.onTabs({ tab_home: nodes.panel_home, tab_task: nodes.panel_task });
    this.onButtons({ btn_gift: () => gameClub.gameHubAwardReq(JOIN_TASK) });
    this.follow(['perks_change'], this.drawClub);
  }

  /**
   * The gift has three looks: not yet due, with a deep board and a grey button; due, with a chosen
   * board and a jade button; and taken, with the stamp in place of the button.
   */
  private drawClub(): void {
    const { nodes } = this;
    const { content, reward } = G.gc.gameCircle[JOIN_TASK];
    const isTaken = gameClub.isTaken(JOIN_TASK);
    const isDue = gameClub.isDue(JOIN_TASK);
    this.drawGift(content, reward, isTaken);
    setBoard(nodes.gift, isDue ? 'chosen' : 'deep');
    setButtonColour(nodes.btn_gift, isDue ? 'jade' : 'grey');
    nodes.btn_gift.active = !isTaken;
    // This dot stays until the gift is taken, due or not. The dot for the tasks shows only while
    // one of them can be claimed.
    nodes.red.active = !review.miniGameGift;
    nodes.taskRed.active = furtherTasks().some(({ id }) => gameClub.isDue(id));
    setChildren(nodes.tasks, furtherTasks().map((task) => this.taskRow(task)));
  }

  /**
   * Builds a fresh row from the task's present state. With a goal of 5 and a progress of 3, the
   * board is plain and the button visible but dead. At 5 the board is chosen and the button works,
   * and after the claim the stamp takes the button's place.
   */
  private taskRow({ id, content, jdNum, reward }: ClubTaskRow): Node {
    const row = clubTaskPrefab.instantiate();
    const nodes = clubTaskPrefab.bind(row);
    const isTaken = gameClub.isTaken(id);
    setBoard(row, isTaken ? 'done' : gameClub.isDue(id) ? 'chosen' : 'plain');
    setCell(nodes.award, reward[0]);
    nodes.content.setString(content);
    // A task without reported progress has no entry and counts as 0, just as in isDue.
    setCount(nodes.pro, gameClub.taskCompl[id] ?? 0, jdNum);
    nodes.mr_3.active = isTaken;
    nodes.btn_get.active = !isTaken;
    nodes.btn_get.setInteractable(gameClub.isDue(id));
    this.onButtonEvent(nodes.btn_get, () => gameClub.gameHubAwardReq(id));
    return row;
  }

  /**
   * Turns the club's page into the shortcut's. The tabs, the task panel and the claim button go,
   * because openClub, which would bind them, does not run here.
   */
  private offerShortcut(): void {
    const { nodes } = this;
    nodes.changebtn.active = nodes.panel_task.active = nodes.btn_gift.active = false;
    nodes.title.setString('添加桌面');
    nodes.btn_gameClub.setString('添加桌面');
    nodes.words.setString(emphasised('把大营搬上*桌面*，妖鸡来犯时一点就到！'));
    setChildren(nodes.steps, [Steps({ of: shortcutSteps })]);
    this.follow(['perks_change'], () => this.drawGift('桌面好礼', sideReward, sideBar.ttSideBar === 1));
  }

  /**
   * Shared by both uses. It leaves btn_gift alone, since the shortcut page has hidden it for good
   * and drawClub sets it itself.
   */
  private drawGift(title: string, reward: readonly AwardPair[], isTaken: boolean): void {
    this.nodes.giftTitle.setString(title);
    setAwards(this.nodes.layout, reward, { state: isTaken ? 'taken' : undefined });
    this.nodes.yl.active = isTaken;
  }
}
