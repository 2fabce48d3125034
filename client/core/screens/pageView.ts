import { Component, PageView } from '#engine';
import { G_gameEvent } from '../G_gameEvent.ts';

declare module '../events.ts' {
  interface SceneEvents {
    page_turn: void;
  }
}

const ARROW_REST_SECONDS = 1;

/** Turns the pages of its node's `PageView` with the children "btn_left" and "btn_right". */
export class pageView extends Component {
  /** Whether an arrow was tapped within the last second. */
  private _isScoll = false;

  override onLoad(): void {
    this.node.find('btn_left')?.on('click', () => this.turnBy(-1));
    this.node.find('btn_right')?.on('click', () => this.turnBy(1));
    this.node.on('pageturn', () => {
      this.updataBtns();
      G_gameEvent.emit('page_turn');
    });
    this.updataBtns();
  }

  getCurPage(): number {
    return this.node.require(PageView).page;
  }

  getAllPages(): number {
    return this.node.require(PageView).pageCount;
  }

  scroto(page: number): void {
    this.node.require(PageView).scrollToPage(page);
  }

  /** Shows the arrows that lead somewhere. */
  updataBtns(): void {
    const left = this.node.find('btn_left');
    const right = this.node.find('btn_right');
    if (left) left.active = this.getCurPage() > 0;
    if (right) right.active = this.getCurPage() < this.getAllPages() - 1;
  }

  private turnBy(pages: number): void {
    if (this._isScoll) return;
    this._isScoll = true;
    this.scheduleOnce(() => this._isScoll = false, ARROW_REST_SECONDS);
    this.scroto(this.getCurPage() + pages);
  }
}
