/*
 * Builds a card for the classic look and for each skin made for this general, and lets the player
 * try them on before wearing one. A tap runs `select`, which stores the choice in `selected` and
 * redraws the preview, the suit and the buttons from it. `wearSkin` sends the choice to the
 * server, and the "updatesx" that follows its reply redraws the buttons alone, so the player keeps
 * the skin he is looking at.
 */
import type { GeneralSkinRow } from '#content/tables/generals/types';
import { G } from '#core/G';
import { g_audios, g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { type Node, tween } from '#engine';
import { setColour } from '#kit';
import { defaultSkinOf, generalType } from '#rules/items';
import { showBadge } from '../pieces.tsx';
import { recordOf } from '../facts.ts';
import { wearSkin } from '../requests.ts';
import { skinPrefab, wjSkinItem } from './UISkin.prefab.tsx';

/**
 * The order decides which bonus takes the first line of the board and which the second.
 */
const bonusLabels = [
  ['atk', '攻击力'],
  ['aspd', '攻速'],
  ['critdmg', '暴击伤害'],
  ['crit', '暴击率'],
  ['penetrate', '破甲'],
] as const;

/**
 * The classic look is built by hand and not from a table row, so only these four fields are
 * certain. The others need a fallback wherever they are read.
 */
type Skin = Pick<GeneralSkinRow, 'id' | 'name' | 'sopt' | 'source'> & Partial<GeneralSkinRow>;

/** The colours of a skin's quality, from 1 for the classic look. */
const cardColours = ['#00FF24', '#1d4caf', '#cb0ca9', '#f65d00', '#FF0000'];
/**
 * Runs parallel to `cardColours`: a `sopt` of 3 takes index 2 in both, '#cb0ca9' on the card and
 * '#ff13db' in the preview.
 */
const previewColours = ['#3be025', '#19c1ff', '#ff13db', '#fffd37', '#ff0000'];
const INACTIVE = '#ACACAC';

/** A general's looks: what each gives, and which he wears. His window follows by "updatesx". */
export class UI_Skin extends UIController<{ wjId: number }> {
  readonly prefab = skinPrefab;
  /**
   * Keyed by the skin object itself. `select` compares by identity, so it must be given one of
   * these very objects, not a copy.
   */
  private readonly cards = new Map<Skin, Node>();
  /**
   * Unset until `onCreated` calls `select`; `drawButtons` must not run before that.
   */
  private selected!: Skin;

  protected override onCreated(): void {
    const { nodes, data: { wjId } } = this;
    const classic: Skin = { id: defaultSkinOf(wjId), name: '经典', sopt: 1, source: '经典' };
    const skins = [classic, ...vv.gameMgr.generalSkin.filter(({ base }) => base === generalType(wjId))];
    for (const skin of skins) this.cards.set(skin, nodes.skincontent.addChild(this.makeCard(skin)));
    nodes.skinwjname.setString(G.gc.hero[wjId].name);
    this.onButtons({ btn_backskin: this.hide });
    // Opens on the skin he wears, or on the classic look when the worn id is not among the cards.
    this.select(skins.find(({ id }) => id === recordOf(wjId).curSkinId) ?? classic);
    this.follow(['updatesx'], this.drawButtons);
  }

  private owns({ id }: Skin): boolean {
    return recordOf(this.data.wjId).skinList.includes(id);
  }

  /**
   * The frames are numbered two above `sopt`, so the classic look's 1 takes `wjskinpz_3`, while
   * the colours are indexed one below it. Without a `skin` field the card shows the general's
   * ordinary head.
   */
  private makeCard(skin: Skin): Node {
    const card = wjSkinItem.instantiate();
    const { head, strip, wjname, title, suo } = wjSkinItem.bind(card);
    const { wjId } = this.data;
    showBadge(card, `wjskinpz_${skin.sopt + 2}`);
    showBadge(strip, `wjskinTitle_${skin.sopt + 2}`);
    head.setSpriteFrame(g_skinAtlas.hIcon, skin.skin ? `wjskin_${skin.skin}` : `head_${wjId}`);
    wjname.setString(G.gc.hero[wjId].name);
    title.setString(skin.name);
    setColour(title, cardColours[skin.sopt - 1]);
    suo.active = !this.owns(skin);
    this.onButtonEvent(card, () => this.select(skin));
    return card;
  }

  /**
   * Goes through all cards, so that the one chosen before loses its halo and shrinks back to 1.
   */
  private select(skin: Skin): void {
    this.selected = skin;
    for (const [shown, card] of this.cards) {
      wjSkinItem.bind(card).xz.active = shown === skin;
      tween(card).to(0.12, { scale: shown === skin ? 1.1 : 1 }).start();
    }
    this.drawPreview(skin);
    this.drawSuit(skin);
    this.drawButtons();
  }

  /**
   * A bonus that is missing or 0 is dropped, and the rest move up. With `atk` 10 and `crit` 5,
   * `sxA` reads "攻击力+10%" and `sxB` "暴击率+5%"; with none, both lines are hidden and `plain`
   * appears.
   */
  private drawPreview(skin: Skin): void {
    const { skinname, badge, likeness, sxA, sxB, plain } = this.nodes;
    const bonuses = bonusLabels.filter(([stat]) => skin[stat]).map(([stat, label]) =>
      `${label}+${skin[stat]}%`
    );
    [sxA, sxB].forEach((line, index) => {
      line.active = index < bonuses.length;
      line.setString(bonuses[index] ?? '');
    });
    plain.active = bonuses.length === 0;
    skinname.setString(skin.name);
    setColour(skinname, previewColours[skin.sopt - 1]);
    badge.active = Boolean(skin.max);
    if (skin.max) badge.setSpriteFrame(`image/general/skinbg_${skin.max}`);
    Tool.setWjSkin(likeness, skin.id, 'idle');
  }

  /**
   * A skin without a `type` looks up suit 0, and the panel is hidden when no suit is found.
   */
  private drawSuit({ type = 0 }: Skin): void {
    const { sxSuitNode, Suitdi, sxSuitA, sxSuitB } = this.nodes;
    const suit = vv.gameMgr.SkinSuit[type];
    const owned = X.getSkinSuit(type) ?? [];
    sxSuitNode.active = suit !== undefined;
    if (!suit) return;
    // `base`, `illustrate` and `illustrateColor` run parallel. An entry of `illustrateColor` has
    // to be a whole opening tag, since just the closing one is added here.
    const names = suit.base.map((piece, index) =>
      `${owned.includes(piece) ? suit.illustrateColor[index] : `<color=${INACTIVE}>`}${
        suit.illustrate[index]
      }</color>`
    );
    Suitdi.setString(names.join('　'));
    const lines = [[sxSuitA, 2, `暴击+${suit.critA}%`], [sxSuitB, 4, `破甲+${suit.penetrateA}%`]] as const;
    // The two bonuses are judged apart: three owned pieces light the line for 2 and leave the line
    // for 4 grey.
    for (const [line, needed, text] of lines) {
      const [icon, ...words] = line.children;
      const isActive = owned.length >= needed;
      line.setString(text);
      icon.color = isActive ? '#42ff00' : INACTIVE;
      for (const label of words) setColour(label, isActive ? '#ffc000' : INACTIVE);
    }
  }

  /**
   * Exactly one of the three nodes is shown: worn, ready to wear, or not wearable. In the last
   * case the caption names the missing general if the skin is owned, and otherwise the skin's
   * source.
   */
  private drawButtons(): void {
    const { nodes, selected: skin, data: { wjId } } = this;
    const { getType, curSkinId } = recordOf(wjId);
    const owned = this.owns(skin);
    // A skin may be the player's before its general is.
    const wearable = owned && getType === 1;
    const worn = curSkinId === skin.id;
    nodes.skinycd.active = wearable && worn;
    nodes.btn_skincd.active = wearable && !worn;
    nodes.btn_skinOpen.active = !wearable;
    nodes.btn_skinOpen.setString(owned ? '未获得武将' : skin.source);
    // The handler is set anew on each redraw because it holds the skin selected at that moment.
    // `wearSkin` saves the new power; `curSkinId` is saved by the 'UseGeneralSkin' listener in
    // `replies.ts`.
    const dressed = this.whileOpen(() => vv.gameMgr.playEffect(g_audios.levelup));
    this.onButtons({ btn_skincd: () => wearSkin(wjId, skin.id, dressed) });
  }
}
