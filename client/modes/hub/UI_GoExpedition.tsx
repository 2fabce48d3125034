import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { doesWait } from '#core/redDots';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { countDown, stopCountdown } from '#core/util/countdown';
import { vv } from '#core/vv';
import { guarded, type Node, ScrollView } from '#engine';
import { setQuiet } from '#kit';
import { expeditionEntries, type ExpeditionEntry, hub } from '#shared/expedition/index';
import { type Card, cards, lockOf } from './cards.ts';
import { hubPrefab, ModeCard } from './UIzhengt.prefab.tsx';

/** Cards from this one on may lie below the view's edge. */
const FIRST_BELOW = 5;

/** The size of a lord with wings: at full size, they would cover the card above. */
const WINGED_SCALE = 0.66;

const isAhead = ({ opensAt }: ExpeditionEntry) => G.time < (opensAt?.() ?? 0);

/** The expedition hub: a card for each mode that has entered itself. */
export class UI_GoExpedition extends UIController {
  readonly prefab = hubPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    hub.screen = this;
    g_DataMgr.pinfo.zhengtIndex = 0;
    for (const card of cards) {
      const entry = expeditionEntries.get(card.mode);
      if (entry) this.addCard(card, entry);
    }
  }

  private addCard(card: Card, entry: ExpeditionEntry): void {
    const { content } = this.nodes;
    const node = content.addChild(<ModeCard card={card} />);
    const { lord, rules } = card;
    const { lesson } = entry;
    if (lord) {
      const { skin, weapon, mount, wing } = lord();
      Tool.setLordSpain(node.nameMap().lord, skin, weapon, mount, wing ? WINGED_SCALE : 1, wing);
    }
    // A mode's fault mustn't keep the others' cards away.
    const draw = () => guarded(() => drawCard(node, card, entry));
    this.follow([...entry.events ?? [], 'PinfoChange', 'dayChange'], draw);
    this.onButtonEvent(node, () => {
      if (mayEnter(card, entry)) entry.open((show) => this.whileOpen(show));
    });
    if (rules) {
      this.onButtonEvent(
        rules[1],
        () => UIManager.showPrefab('prefab/hall/TCwf', (popup) => popup.setShow(rules[0])),
      );
    }

    lesson?.offer(node);
    if (lesson?.isShown && content.children.length > FIRST_BELOW) {
      this.node?.nameMap().scroller.require(ScrollView).scrollTo(Infinity);
    }
  }
}

function mayEnter(card: Card, entry: ExpeditionEntry): boolean {
  if (isAhead(entry)) return false;
  const lock = lockOf(card);
  if (lock) vv.configMgr.addTips(lock.tip);
  return !lock;
}

function drawCard(node: Node, card: Card, entry: ExpeditionEntry): void {
  const { suo, shade, role, sz, red, jd, ykf, wkf } = node.nameMap();
  const lock = lockOf(card);
  const isOpen = !lock && !isAhead(entry);
  const isRunning = entry.isRunning?.() ?? true;
  suo.active = shade.active = sz.active = !isOpen;
  role.active = isOpen;
  red.active = isOpen && Boolean(entry.red?.());
  setQuiet(red, !doesWait(entry));
  jd.active = isOpen && entry.progress !== undefined;
  jd.setString(entry.progress?.() ?? '');
  ykf.active = isOpen && card.status !== undefined && isRunning;
  wkf.active = isOpen && card.status !== undefined && !isRunning;

  stopCountdown(sz);
  sz.setString(lock?.text ?? '');
  if (isAhead(entry)) {
    countDown(sz, {
      until: entry.opensAt?.() ?? 0,
      text: '首次开放倒计时：{1}',
      ended: () => drawCard(node, card, entry),
    });
  }
}
