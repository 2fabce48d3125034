/*
 * Fills the player card from a profile that the caller has already fetched. Features register
 * their buttons through `addCardActions`; the card runs these fillers once, as it is created, so a
 * filler added later misses a card that is already open. The player's own card runs none of them.
 */
import { fitFigure, setWjSkin } from '#core/display/figures';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_skinAtlas } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import type { Node } from '#engine';
import { popIn, rankText } from '#kit';
import type { ReplyOf } from '#protocol/calls';
import { globalIdOf } from '#rules/globalIds';
import { defaultSkinOf } from '#rules/items';
import { figureRoom, generalSlot, heroLookPrefab } from './heroLook.prefab.tsx';

export type Profile = ReplyOf<'CheckUserInfo'>;

/** Fills the row at the foot of another player's card with buttons. */
export type CardActions = (row: Node, profile: Profile, close: () => void) => void;

/**
 * Fillers run in the order in which they were added, and all of them share one row.
 */
const actions: CardActions[] = [];

/** Adds a feature's buttons to the card. A feature calls this once, as it loads. */
export const addCardActions = (fill: CardActions): void => void actions.push(fill);

const SLOT_DELAY = 0.01;

/**
 * Both ids pass through `globalIdOf` with the same server index, so that they are compared in the
 * same form.
 */
function isOwn({ id }: Profile): boolean {
  const { serverIndex } = session;
  return globalIdOf({ id, serverIndex }) === globalIdOf({ id: g_DataMgr.pinfo.playerId, serverIndex });
}

/** The player card: who somebody is, how far he has come, and whom he has seated. */
export class heroLook extends BaseUI<Profile> {
  readonly prefab = heroLookPrefab;

  protected override onCreated(): void {
    const { nodes, data: profile } = this;
    Tool.setHeadIcon(nodes.head, profile.headIcon);
    nodes.playerName.setString(profile.nikeName || '主公');
    nodes.level.setString(`等级:${profile.level}`);
    nodes.power.setString(String(profile.Power));
    nodes.stage.setString(String(profile.gkNum));

    // Generals without a row in this client's table are dropped first, because `addSlot` reads
    // that row and would throw. If none is left, the card shows `nobody`.
    const generals = profile.generalList.filter(({ wjId }) => G.gc.hero[wjId]);
    nodes.slots.active = generals.length > 0;
    nodes.nobody.active = !nodes.slots.active;
    generals.forEach((general, place) => this.addSlot(general, place));

    if (!isOwn(profile)) { for (const fill of actions) fill(nodes.actions, profile, () => this.hide()); }
    // A filler may add nothing for this profile, so the row is judged by its children and not by
    // the number of fillers.
    nodes.actions.active = nodes.actions.children.length > 0;
  }

  private addSlot({ wjId, level, jjLevel, curSkinId }: Profile['generalList'][number], place: number): void {
    const { name, quality, nation } = G.gc.hero[wjId];
    const slot = this.nodes.slots.addChild(generalSlot.instantiate());
    const parts = slot.nameMap();
    parts.plate.setSpriteFrame(g_skinAtlas.pzk, `tj${quality}`);
    parts.flag.setSpriteFrame(g_skinAtlas.pzk, `g${nation}`);
    parts.rank.setString(rankText(jjLevel));
    parts.generalName.setString(name);
    // Counted from 0 in the profile: 0 shows as "LV:1". The player's own level above is shown as
    // it comes.
    parts.generalLevel.setString(`LV:${level + 1}`);
    // A general with no skin chosen, 0 or missing, appears in his default one.
    setWjSkin(parts.likeness, curSkinId || defaultSkinOf(wjId), 'idle');
    fitFigure(parts.likeness, wjId, figureRoom);
    popIn(slot, SLOT_DELAY * place);
  }
}
