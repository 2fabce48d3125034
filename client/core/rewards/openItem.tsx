/*
 * Announces an advance with a title, an icon, a name and a row of stars. Each `init…` turns its
 * own kind of record into those four values and passes them to `present`, which fills the window
 * and binds the tap that closes it. The window is opened first, since `present` writes to its
 * nodes.
 */
import type { ArenaTierRow } from '#content/tables/pvp/arena';
import { definePrefab } from '#engine';
import { Feast, Line, popIn, setStars, Stars, TapHint } from '#kit';
import { G } from '../G.ts';
import { g_skinAtlas } from '../resPath.ts';
import { BaseUI } from '../screens/BaseUI.ts';

const REVEAL_SECONDS = 0.9;

const revealPrefab = definePrefab(
  'prefab/pk/openItem',
  ['title', 'icon', 'name', 'star', 'btnCut', 'block'],
  () => (
    <Feast title="" titleName="title" anywhere="block">
      <sprite name="icon" height={280} sizing="contain" />
      <Line name="name" size="title" tone="gold" align="center" />
      <Stars name="star" height={72} />
      <TapHint name="btnCut" active={false} />
    </Feast>
  ),
);

/** Announces a new tier of the arena or a new star of a divine weapon. */
export class openItem extends BaseUI {
  readonly prefab = revealPrefab;

  initTier({ name, beas }: Pick<ArenaTierRow, 'name' | 'beas'>): void {
    this.present('段位提升', `duel/tier_${beas}`, name, 1);
  }

  initGod({ JjLevel, WeaponryId }: { JjLevel: number; WeaponryId: number }): void {
    const { base, name } = G.gc.heroEquip[WeaponryId];
    // The stars count the steps above level 1: level 4 shows 3 stars, and level 1 shows none.
    this.present('神兵进阶', `${g_skinAtlas.wjequip}/godEquip_${base}`, name, JjLevel - 1);
  }

  /** The last star pops in; only then can the window be closed. */
  private present(title: string, icon: string, name: string, stars: number): void {
    const { nodes } = this;
    nodes.title.setString(title);
    nodes.icon.setSpriteFrame(icon);
    nodes.name.setString(name);
    setStars(nodes.star, stars);
    if (stars) popIn(nodes.star.children[stars - 1], REVEAL_SECONDS - 0.5);
    // The last star starts at 0.4 seconds and the tap is bound at 0.9. Without stars there is
    // nothing to wait for, so the delay is 0.
    this.scheduleOnce(() => {
      nodes.btnCut.active = true;
      this.onButtons({ block: this.hide });
    }, stars ? REVEAL_SECONDS : 0);
  }
}
