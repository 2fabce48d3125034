import { definePrefab, type Node } from '#engine';
import { CAP_A_BREAKTHROUGH } from '#rules/generals/growth';
import { baseAttack } from '#rules/generals/roster';
import { G } from '../G.ts';
import { g_audios, g_prefabPath } from '../resPath.ts';
import { generalRecord } from '../store/generals.ts';
import { Banner, bannerNames, bannerPaths, type Delta, deltaRow, playBanner, wordsRow } from './banner.tsx';
import { vv } from '../vv.ts';

export { prefetchBanners } from './banner.tsx';

/** What a general has gained: 0 a level, 1 a rank, 2 a higher cap. */
export type GrowthView = 0 | 1 | 2;

const prefab = definePrefab(g_prefabPath.jjcg, bannerNames, Banner);

const oneUp = (key: string, now: number): Delta => ({ key, old: now - 1, new: now });

/** The banner of a step of growth, within its opener's window. It ends by itself, or with that window. */
export class jjcg {
  constructor(private readonly parent: Node) {}

  /** Shows the last step that brought a general to where his record stands. */
  showAniByType(id: number, view: GrowthView): void {
    const record = generalRecord(id);
    if (!record) return;
    const { level, jjLevel, limitLv } = record;
    const attack = (rank: number, at: number) => baseAttack(G.gc.sxList[G.gc.hero[id].jsArr + rank], at);
    const attackSince = (rank: number, at: number): Delta => ({
      key: 'atk',
      old: attack(rank, at),
      new: attack(jjLevel, level),
    });
    const views: Record<GrowthView, () => Delta[]> = {
      0: () => [oneUp('lv', level + 1), attackSince(jjLevel, level - 1)],
      1: () => [oneUp('levelJJ', jjLevel), attackSince(jjLevel - 1, level)],
      2: () => [{ key: 'limitLv', old: limitLv - CAP_A_BREAKTHROUGH, new: limitLv }],
    };
    vv.gameMgr.playEffect(g_audios.levelup);
    this.play(view + 1, views[view]().map(deltaRow));
  }

  /** Shows the last step of the piece `index`, counted from 1. `skin` is 1 for a level and 2 for a breakthrough. */
  showEquip(skin: 1 | 2, levels: readonly number[], index: number): void {
    this.play(skin, [deltaRow(oneUp('lv', levels[index - 1]))]);
  }

  /** Shows the bonus that production has reached, in percent. */
  showQiFu(percent: number): void {
    this.play(4, [wordsRow(`祈福收益永久提升${percent}%`)]);
  }

  private play(skin: number, rows: Node[]): void {
    const root = this.parent.addChild(prefab.instantiate());
    playBanner(root, { puppet: bannerPaths.growth, skin, rows, ended: () => root.destroy() });
  }
}
