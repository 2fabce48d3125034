import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { type ChatLine, mainEntries } from '#core/mainEntries';
import { type ButtonPlace, mainButtonNames, mainButtons } from '#core/navigation/mainButtons';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { guarded, Node, tween } from '#engine';
import { setQuiet } from '#kit';
import { serverTag } from '#shared/ranks/ranked';
import { EntryButton } from './EntryButton.tsx';
import { Tray } from './Tray.ts';
import { mainButtonsPrefab, SHELF } from './View_MainButtons.prefab.tsx';

const CHAT_CHARACTERS = 8;
export function chatMarkup({ nikeName, id, serverIndex, historyData }: ChatLine): string {
  const sender = `${nikeName || `主公${id}`}${serverTag({ serverIndex })}`;
  const characters = Array.from(historyData);
  const words = characters.slice(0, CHAT_CHARACTERS).join('')
    + (characters.length > CHAT_CHARACTERS ? '...' : '');
  return `<color=#ffc21c>(跨服)</c> <color=#27c3f6>${X.escape(sender)}：</color>`
    + `<color=#ffd778>${X.escape(words)}</color>`;
}

/** The opacity of the columns during a fight. */
const FAINT = 130;

/** The buttons of all features that are part of the game. What isn't shown leaves no gap. */
export class View_MainButtons extends UIController<{ behindFighters: Node }> {
  readonly prefab = mainButtonsPrefab;
  override readonly isView = true;
  /** Holds the columns during a fight. It has the panel's name, so that a button's path stays the same. */
  private readonly behind = new Node('ViewMainButtons');
  private readonly buttons: EntryButton[] = [];
  private trays: Tray[] = [];
  /** The buttons whose red dots still wait for their data. */
  private readonly loading = new Set<EntryButton>();

  protected override onCreated(): void {
    this.data.behindFighters.addChild(this.behind);
    this.addButtons();
    this.bindTrays();
    const events = this.buttons.flatMap(({ entry }) => entry.events ?? []);
    this.follow(
      [...new Set(['updataAllRed', 'gameModel_change', 'dayChange', ...events] as const)],
      this.draw,
    );
    // A tray stays out behind the windows that it opens, but would hide a part of the field in a fight.
    this.on('gameModel_change', () => vv.gameMgr.gameModel !== GameMode.idle && this.closeTrays(0));
    this.follow(['hourChange'], () => this.buttons.forEach((button) => button.setBubbleTip()));
    this.on('lordSpeaks', this.hideChatFor);
    this.requestDataForRed();
  }

  getNodeByName(name: string): Node | undefined {
    return this.buttons.find(({ node }) => node.name === name)?.node;
  }

  /** Whether something waits to be taken behind a button of the left tray. */
  get isTrayCalling(): boolean {
    return this.shownIn('fold').some(({ isCalling }) => isCalling);
  }

  closeTrays(seconds?: number): void {
    for (const tray of this.trays) if (tray.isOpen) tray.close(seconds);
  }

  private addButtons(): void {
    const { shelf, leftBtn, rightBtn, retractions, lay_down } = this.nodes;
    const holders = { shelf, left: leftBtn, right: rightBtn, fold: retractions, events: lay_down };
    const listener = { tapped: () => controllers.g_UIControl?.setSkillOff(), changed: () => this.draw() };
    for (const name of mainButtonNames) {
      const entry = mainEntries.get(name);
      const { place } = mainButtons[name];
      if (!entry || place === 'purse') continue;
      const button = new EntryButton(entry, listener);
      holders[place].addChild(button.node);
      this.buttons.push(button);
      if (entry.loadForRed) this.loading.add(button);
    }
  }

  private bindTrays(): void {
    const { nodes } = this;
    const [fold, events] = this.trays = [
      {
        slider: nodes.retractionscroll,
        tray: nodes.retractions,
        arrow: nodes.jiantou,
        mask: nodes.retractionmask,
      },
      { slider: nodes.panel_pulldown, tray: nodes.lay_down, arrow: nodes.dropArrow, mask: nodes.dropMask },
    ].map((parts) => new Tray(parts));
    const toggle = (tray: Tray) => () => {
      controllers.g_UIControl?.setSkillOff();
      tray.toggle();
      this.placeColumns();
    };
    this.onButtons({ btn_retraction: toggle(fold), btn_dropArrow: toggle(events) });
    const foldBehindTouch = (tray: Tray) => () => {
      vv.gameMgr.playEffect('sound/click');
      tray.close();
      this.placeColumns();
    };
    nodes.retractionmask.on('touchthrough', foldBehindTouch(fold));
    nodes.dropMask.on('touchthrough', foldBehindTouch(events));
  }

  /** Fetches the data for the red dots, button by button, since a later one may need what an earlier one fetched. */
  private requestDataForRed(): void {
    const [button] = this.loading;
    button?.entry.loadForRed?.(this.whileOpen(() => {
      this.loading.delete(button);
      this.draw();
      this.requestDataForRed();
    }));
  }

  private shownIn(...places: ButtonPlace[]): EntryButton[] {
    return this.buttons.filter(({ entry, node }) =>
      node.active && places.includes(mainButtons[entry.name].place)
    );
  }

  private draw(): void {
    const { nodes } = this;
    for (const button of this.buttons) guarded(() => button.draw(!this.loading.has(button)));

    const onShelf = this.shownIn('shelf');
    nodes.shelf.active = onShelf.length > 0;
    const share = (SHELF.width + SHELF.gap) / onShelf.length - SHELF.gap;
    for (const { node } of onShelf) node.width = Math.min(SHELF.widestButton, share);

    const handles = [
      { place: 'fold', slider: nodes.retractionscroll, gap: nodes.leftGap, red: nodes.retractionsred },
      { place: 'events', slider: nodes.panel_pulldown, gap: nodes.rightGap, red: nodes.dropRed },
    ] as const;
    handles.forEach(({ place, slider, gap, red }, index) => {
      const held = this.shownIn(place);
      slider.active = gap.active = held.length > 0;
      red.active = held.some(({ isRed }) => isRed);
      setQuiet(red, !held.some(({ isCalling }) => isCalling));
      if (!slider.active) this.trays[index].close(0);
    });
    this.placeColumns();
    this.setChatContent();
  }

  /**
   * In a fight the columns stand behind the fighters, faint and without words, so that they neither hide anybody nor
   * take a tap that was meant for a chicken. They come forwards for a lesson, which may point at one of their buttons.
   */
  private placeColumns(): void {
    const { nodes, node, behind } = this;
    const [fold, events] = this.trays;
    const fights = vv.gameMgr.gameModel !== GameMode.idle && !controllers.g_UIControl?._guideObj;
    const place = (column: Node, back: boolean) => {
      column.parent = back ? behind : node;
      column.opacity = back ? FAINT : 255;
    };
    place(nodes.leftBtn, fights);
    place(nodes.rightBtn, fights);
    place(nodes.retractionscroll, fights && !fold.isOpen);
    place(nodes.panel_pulldown, fights && !events.isOpen);
    nodes.foldWord.active = nodes.dropWord.active = !fights;
    for (const button of this.shownIn('left', 'right')) button.showWords(!fights);
  }

  /** Hides the newest line of the chat while the lord speaks, whose bubble lies over it. */
  private hideChatFor(seconds: number): void {
    const { chat_content } = this.nodes;
    chat_content.stopAllActions();
    chat_content.opacity = 0;
    tween(chat_content).delay(seconds).to(0.3, { opacity: 255 }).start();
  }

  private setChatContent(): void {
    const { chat_content } = this.nodes;
    const line = this.buttons.find(({ entry, node }) => node.active && entry.lastLine)?.entry.lastLine?.();
    chat_content.active = line !== undefined;
    if (line) chat_content.setString(chatMarkup(line));
  }
}
