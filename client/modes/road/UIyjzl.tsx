/*
 * Shows a reward road that is divided into sections, with a tab, a banner and a reward track for
 * the chosen one. `turnTo` changes the section and builds a new banner and track, and `draw` fills
 * the track from `factsOf` and sets the red dots. Events about the road or the cleared stages lead
 * to `draw` alone, so the list stays in place. Sections count from 1 throughout, so section 3 is
 * `sections[2]`, the third tab and `banner_3`.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { showPurchase } from '#core/rewards/showPurchase';
import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import { chooseTab, Column, Figure, Grid, Page, Poster, setChildren, Tab } from '#kit';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import { unclaimed } from '#rules/activities';
import { ROAD_GOODS, roadLane } from '#rules/road';
import { Pass, type PassFacts, passProgress, setPass, showReplyAward } from '#shared/activity/index';
import { road, rowsOf } from './record.ts';

const TITLE = '妖鸡之路';

/** Each section has a chicken who leads the way, a greater one the further it goes. */
const sections = [
  { title: '新手篇', monster: 136, words: '千里之行，始于鸡爪。' },
  { title: '进阶篇', monster: 138, words: '三杯下肚，路就直了。' },
  { title: '精英篇', monster: 100, words: '走到这儿的，都有两把刷子。' },
  { title: '战神篇', monster: 120, words: '杀鸡，就得用牛刀。' },
  { title: '王者篇', monster: 126, words: '此路是我开，奖励随便拿。' },
  { title: '至尊篇', monster: 127, words: '路还很长，鸡也还很多。' },
  { title: '传奇篇', monster: 128, words: '鸡窝里都在传主公的故事。' },
  { title: '永恒篇', monster: 134, words: '先有鸡，还是先有路？' },
];

const roadPrefab = definePrefab('prefab/uipre/UIyjzl', ['banner', 'tabs', 'track'], () => (
  <Page title={TITLE} gap="small" height={1460}>
    <Column name="banner" />
    <Grid name="tabs" across={4} gap="hair">
      {sections.map(({ title }, index) => (
        <Tab name={`btn_section${index + 1}`} red="red" width={146} grow={0}>{title}</Tab>
      ))}
    </Grid>
    <Column name="track" grow={1} />
  </Page>
));

/**
 * Progress is counted in cleared stages against the stage that each row asks for, so it moves with
 * the main battle and not with anything done in this window.
 */
const progressOf = (section: number) =>
  passProgress(rowsOf(section).map(({ levelid }) => levelid), g_DataMgr.pinfo.gkNum);

const hasRewards = (section: number) =>
  unclaimed(road.claimsOf(section), progressOf(section).grade).length > 0;

function factsOf(section: number): PassFacts {
  const rows = rowsOf(section);
  const { gkNum } = g_DataMgr.pinfo;
  // The pointer lies in a single section. That one opens at the pointer's row, and any other at
  // its first.
  const pointer = road.locate();
  return {
    ...progressOf(section),
    road: {
      progressText: `已过${gkNum}关`,
      // Step ids count from 1 within the section, so step 1 reads `rows[0]`.
      stepText: (id) => `第${rows[id - 1].levelid}关`,
    },
    opensAt: pointer?.section === section ? pointer.row.id : 1,
    rewards: rows.map(({ Normal, Luxury }) => ({ simpleReward: [Normal], seniorReward: Luxury })),
    claims: road.claimsOf(section),
    price: rows[0].PriceShows,
    // The track speaks of lanes by their reward's name and the request by number, so the lane is
    // translated here. Whatever isn't the simple lane is claimed as the chest lane.
    claim(index, lane) {
      const type = lane === 'simpleReward' ? roadLane.free : roadLane.chest;
      request('YjzlGetAward', { page: section, index, type }, showReplyAward);
    },
    // The purchase is made for this section alone, which is why its number goes along with the
    // goods.
    buy: () =>
      purchase(
        ROAD_GOODS,
        section,
        () => showPurchase(TITLE),
      ),
  };
}

export class UIyjzl extends BaseUI {
  readonly prefab = roadPrefab;
  protected override readonly pausesBattle = true;
  /**
   * No section has the number 0, so the first `turnTo(1)` isn't taken for a tap on the tab already
   * open.
   */
  private section = 0;

  protected override onCreated(): void {
    this.nodes.tabs.children.forEach((tab, index) => this.onButtonEvent(tab, () => this.turnTo(index + 1)));
    // This comes before `follow`, since `draw` needs a chosen section and a track to fill.
    this.turnTo(1);
    this.follow(['road_change', 'gkNum_change'], this.draw);
  }

  /** Turns to another section, with a new list, so that it opens at that section's own row. */
  private turnTo(section: number): void {
    // A tap on the open tab changes nothing, so the list keeps its place instead of being built
    // anew.
    if (section === this.section) return;
    const { banner, tabs, track } = this.nodes;
    this.section = section;
    chooseTab(tabs.children[section - 1]);
    const { title, words, monster } = sections[section - 1];
    setChildren(banner, [
      <Poster title={title} words={words} picture={`yaojiRoad/banner_${section}`}>
        <Figure monster={monster} width={170} height={150} x={16} y={4} />
      </Poster>,
    ]);
    setChildren(track, [<Pass name="pass" />]);
    // The new track is still empty, and `draw` looks it up by name, so it can only run after the
    // track is in place.
    this.draw();
  }

  /**
   * The dots are set for all tabs, not just the open one, because one newly cleared stage or one
   * claim can change what waits in a section that isn't shown.
   */
  private draw(): void {
    this.nodes.tabs.children.forEach((tab, index) => tab.nameMap().red.active = hasRewards(index + 1));
    setPass(this.nodes.track.nameMap().pass, factsOf(this.section));
  }
}
