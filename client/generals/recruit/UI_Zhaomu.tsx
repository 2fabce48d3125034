/*
 * Shows a frame with two tabs and puts the page of the chosen tab inside it. A tab press and the
 * number given on opening both end in showPage, which finds the page in the hallPages registry and
 * asks UIManager for its view once. Pages receive the hall's back button, tab row and obstruct
 * node as their data, so a page can dim and block the hall around it while it is busy.
 */
import { guideSteps } from '#core/guide';
import { doesWait } from '#core/redDots';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { X } from '#core/X';
import { definePrefab, VIEW } from '#engine';
import { chooseTab, RoundButton, setLocked, Tab, Tabs, Veil } from '#kit';
import { HallPage, hallPages } from '#shared/generals/recruitHall';
import { DECK } from './Deck.tsx';

const lesson = guideSteps({ astrology: 401 });

/** The hall's tabs, by page number. */
const tabs = ['btn_zhaomu', 'btn_xinghun'] as const;

const hallPrefab = definePrefab(
  'prefab/ui/zhaomu/UIZhaomu',
  ['panel_nr', 'btn_back', 'obstruct', 'tabRow', ...tabs],
  () => (
    <Veil shade={1} clips>
      <node name="panel_nr" {...VIEW} />
      <Tabs name="tabRow" width={672} gap="large" stretch={{ bottom: 26 }}>
        <Tab name="btn_zhaomu" red="red">招募</Tab>
        <Tab name="btn_xinghun" red="red">占星</Tab>
      </Tabs>
      <RoundButton name="btn_back" sign="cross" colour="red" stretch={{ right: 20, top: 20 }} />
      <node name="obstruct" stretch blocks active={false} />
    </Veil>
  ),
);

/** The recruit hall, opened with the number of its page. A page is made when it is first shown, and then kept. */
export class UI_Zhaomu extends UIController<number | undefined> {
  readonly prefab = hallPrefab;
  protected override readonly pausesBattle = true;
  /**
   * Undefined until the first showPage, so that even a page numbered 0 counts as a change.
   */
  curPage: number | undefined = undefined;

  protected override getRes(): string[] {
    return [DECK];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    // The obstruct node fills the screen and comes last in the prefab, so while it is active it
    // takes the taps meant for the tabs and the back button.
    this.on('clickAnimaPlaying', (isPlaying) => nodes.obstruct.active = isPlaying);
    this.onButtons({
      btn_zhaomu: () => this.showPage(HallPage.recruit),
      btn_xinghun: () => X.isUnlockModel('zhanxing', true) && this.showPage(HallPage.astrology),
    });
    // Page numbers double as indexes into `tabs`, so a registered page needs a tab at its index.
    // Both dots are called 'red', which is why each is looked up beneath its own tab.
    for (const [page, entry] of hallPages) {
      const dot = nodes[tabs[page]].getChildByName('red');
      this.onRedEvent(dot, () => entry.red?.() ?? false, entry.events ?? [], () => doesWait(entry));
    }
    setLocked(nodes.btn_xinghun, !X.isUnlockModel('zhanxing'));
    this.showPage(this.data ?? HallPage.recruit);
    lesson.astrology.offer(nodes.btn_xinghun);
  }

  private showPage(page: number): void {
    const { panel_nr, btn_back, obstruct, tabRow } = this.nodes;
    const entry = hallPages.get(page);
    // Leaves before curPage changes, so an unregistered number keeps the present page on show.
    if (page === this.curPage || !entry) return;
    this.curPage = page;
    chooseTab(this.nodes[tabs[page]]);
    // A page that is still loading may arrive after the player has turned back.
    const showCurrent = () => {
      for (const [key, { node }] of this.viewPanel) if (node) node.active = key === this.curPage;
    };
    // Runs before the view is requested: the former page vanishes at once, and a page that was
    // kept reappears without being loaded again.
    showCurrent();
    if (this.viewPanel.has(page)) return;
    const place = { parent: panel_nr, owner: this, key: page, opened: showCurrent };
    UIManager.showView(entry.view, place, { btn_back, obstruct, tabRow });
  }
}
