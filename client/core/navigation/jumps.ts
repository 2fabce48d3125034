/** How one window opens another without knowing it: by number. */
import { isRunning, type Span } from '../util/clock.ts';
import { type JumpPage, jumps, type JumpTargetName } from './jumpTable.ts';
import { isUnlockModel, unmetPart } from './unlocks.ts';
import { vv } from '../vv.ts';

export interface JumpTarget {
  /**
   * Opens the window, calls `opened` once it is there and `closed` when it goes. What opens only after a reply asks
   * `isWanted` first: the player may have left the calling window, and be in a battle.
   */
  open(page: JumpPage, opened: () => void, closed: (() => void) | undefined, isWanted: () => boolean): void;
  /** For an event: when it runs, by the game's clock. */
  event?(): Span;
}

export interface JumpOptions {
  /** The calling window. */
  from?: { readonly isOpen: boolean; hide(): void };
  /** Runs when the target closes, unless the jump closed the caller. */
  closeback?: () => void;
}

const targets = new Map<JumpTargetName, JumpTarget>();

/** A feature says, as it loads, how its window opens. Returns what puts an earlier target back, for tests. */
export function defineJumpTarget(name: JumpTargetName, target: JumpTarget): () => void {
  const before = targets.get(name);
  targets.set(name, target);
  return () => void (before ? targets.set(name, before) : targets.delete(name));
}

export function jumpTo(number: number | string, { from, closeback }: JumpOptions = {}): void {
  const jump = jumps[number];
  if (!jump) return;
  const unmet = unmetPart(jump.condition ?? {});
  const target = jump.target && targets.get(jump.target);
  const event = target?.event?.();
  if (unmet === 'offBuy') return;
  if (unmet) return vv.configMgr.addTips(`${jump.name}未解锁`);
  if (jump.isEvent && !(event && isRunning(event))) return vv.configMgr.addTips('活动暂未开启');
  if (jump.unlock && !isUnlockModel(jump.unlock, true)) return;

  const closeCaller = () => from?.hide();
  const isWanted = () => from?.isOpen ?? true;
  if (!target) closeCaller();
  else if (jump.closesCaller && from) target.open(jump.page, closeCaller, undefined, isWanted);
  else target.open(jump.page, () => {}, closeback, isWanted);
}
