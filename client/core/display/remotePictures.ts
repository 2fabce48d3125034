import { frameAt, host, log, type Node } from '#engine';
import { generalOfHead } from '#rules/heads';
import { globalIdOf, localIdOf, serverOfId } from '#rules/globalIds';
import { g_skinAtlas } from '../resPath.ts';
import { services } from '../services.ts';
import { session } from '../session.ts';
import { clearClickEvent, setClickEvent } from './clicks.ts';
import { showWithin } from './items.ts';
import { vv } from '../vv.ts';

/** The address that each node waits for; a recycled cell must not get the picture of its former row. */
const awaited = new WeakMap<Node, string>();

/** Shows a picture from an address. A picture that belongs to an order cancels that order when it fails. */
export function loadHttpSp(
  url: string,
  node: Node,
  orderId?: string,
  done?: (loaded: boolean) => void,
): void {
  awaited.set(node, url);
  host.preparePages([url], (loaded = true) => {
    done?.(loaded);
    if (loaded) {
      if (!node.isDestroyed && awaited.get(node) === url) showWithin(node, frameAt(url), 'stretch');
      return;
    }
    log.warn('没有图片', url);
    if (!orderId) return;
    vv.configMgr.addTips('二维码创建失败');
    services.request?.('CancelOrder', { billNo: orderId });
  });
}

/** Shows a player's avatar. With his id, a tap opens his card. */
export function setHeadIcon(
  node: Node,
  address: string | undefined,
  playerId?: number,
  serverIndex = 0,
): void {
  awaited.delete(node);
  const general = generalOfHead(address ?? '');
  showWithin(node, `${g_skinAtlas.hIcon}/${general ? `head_${general}` : 'player'}`);
  if (address && !general) loadHttpSp(address, node);
  linkToPlayerCard(node, playerId, serverIndex);
}

/** A tap on the node opens that player's card. Without an id it does nothing. */
export function linkToPlayerCard(node: Node, playerId?: number, serverIndex = 0): void {
  if (!playerId) return clearClickEvent(node);
  setClickEvent(node, () => {
    services.refresh?.('CheckUserInfo', { id: playerId, serverIndex }, (player) => {
      // The player may have left the window meanwhile, and be in a battle, which the card doesn't pause.
      if (!node.activeInHierarchy) return;
      // The card's buttons send this id alone: it must not name somebody of the own server instead.
      const globalId = globalIdOf({ id: playerId, serverIndex: serverIndex || session.serverIndex });
      const isNear = serverOfId(globalId) === session.serverIndex;
      services.showPlayerCard?.({ ...player, id: isNear ? localIdOf(globalId) : globalId });
    });
  });
}
