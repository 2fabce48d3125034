/*
 * Fills the page of bonds once, when it is created, by counting the seated generals who match each
 * bond and asking `bondTier` how far that number reaches. Nothing is redrawn while it is open.
 */
import { G } from '#core/G';
import { playerRoster } from '#shared/generals/generalRoster';
import { guideSteps } from '#core/guide';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { bondTier } from '#rules/generals/team';
import { BondCard, BondEffect, bondsPrefab } from './UI_jban.prefab.tsx';

const lesson = guideSteps({ leave: 35 });

/** All bonds, and which of them the seated generals have reached. */
export class UI_jban extends UIController {
  readonly prefab = bondsPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { jpNode, all, none, btn_back } = this.nodes;
    const generals = playerRoster().seats.map(({ id }) => id);
    for (const bond of vv.gameMgr.jpList) {
      const seated = generals.filter((id) => {
        const { nation, job } = G.gc.hero[id];
        // A bond without a nation is one of jobs.
        return bond.nation ? nation === bond.nation : job === bond.job;
      });
      const tier = bondTier(bond, seated.length);
      jpNode.addChild(BondCard({ bond, seated, tier }));
      if (tier >= 0) all.addChild(BondEffect({ bond, tier }));
    }
    // Must follow the loop, which fills `all`.
    none.active = all.children.length === 0;
    lesson.leave.offer(btn_back);
  }

  protected override onDispose(): void {
    // Ends the lesson's step however the page was closed, not just by the back button.
    lesson.leave.done();
  }
}
