import type { GrowthView, jjcg } from '#core/growth/jjcg';
import type { BaseUI } from '#core/screens/BaseUI';
import type { Node } from '#engine';
import type { StatSheet } from '#rules/generals/stats';
import type { recordOf } from '../facts.ts';
import type { generalPrefab } from './UIgeneral.prefab.tsx';

/** One page of a general's window. It binds its own buttons, and is drawn only while it shows. */
export interface DetailTab {
  readonly page: Node;
  /** Called when the player turns to the page. */
  opened?(): void;
  draw(): void;
}

/** The general's window, as its pages see it. */
export interface DetailWindow extends BaseUI {
  readonly prefab: typeof generalPrefab;
  readonly _wjID: number;
  readonly record: ReturnType<typeof recordOf>;
  readonly heroSxData: StatSheet | undefined;
  readonly banner: jjcg | undefined;
  showLvup(view: GrowthView): void;
  cheer(): void;
}
