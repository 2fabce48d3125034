/*
 * Fills the preview window once, on creation, for a fixed rank and level instead of the ones the
 * player has reached. The handler of each visible skill button holds its own skill and passes it
 * to `showSkill`, which fills the dialog before showing it; a tap on the mask hides it again.
 */
import { fitFigure } from '#core/display/figures';
import { G } from '#core/G';
import { g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb, toFixed } from '#core/util/text';
import { emphasised, setStars } from '#kit';
import { generalPower } from '#rules/power';
import { baseAttack } from '#rules/generals/roster';
import { generalType } from '#rules/items';
import { portraitRoom, setStats, showBadge } from '../pieces.tsx';
import { statRowOf } from '../facts.ts';
import { lastSkillRank, type RankSkill, skillKinds, skillsOf, withRedNumbers } from '../skills.ts';
import { previewPrefab } from './UIGeneralInfo.prefab.tsx';

/**
 * The prefab's note gives rank 30 and level 3100 as plain text, so a change of either constant
 * must be repeated there.
 */
const RANK = 30;
/** The level cap of that rank, counted from 0. */
const LEVEL = 3099;

/** What a general becomes, from the tables alone. Other features open it by `featureServices.previewGeneral`. */
export class UI_GeneralInfo extends UIController<{ wjId: number }> {
  readonly prefab = previewPrefab;

  protected override onCreated(): void {
    const { nodes, data: { wjId } } = this;
    const { name, quality, job } = G.gc.hero[wjId];
    const row = statRowOf(wjId, RANK);
    nodes.name.setString(`${name}+${RANK}`);
    nodes.power.setString(`战力：${generalPower(row, LEVEL, RANK)}`);
    Tool.setWjSpain(nodes.likeness, generalType(wjId), 'idle');
    fitFigure(nodes.likeness, wjId, portraitRoom);
    setStars(nodes.stars, quality);
    showBadge(nodes.plate, `tj${quality}`);
    showBadge(nodes.quality, `z${quality}`);
    showBadge(nodes.job, `zy${job}`);
    // `atkB` is cut to a whole number, so 12.7 shows as 12%. `aspd` is held in hundredths: 150
    // becomes 1.5 before it is formatted.
    setStats(nodes.stats, {
      base: g_getBigNumAbb(baseAttack(row, LEVEL)),
      bonus: `${Math.floor(row.atkB)}%`,
      added: `${row.atkA}%`,
      penetrate: `${row.penetrate}%`,
      critdmg: `${row.critdmg}%`,
      crit: `${row.crit}%`,
      aspd: String(toFixed(row.aspd / 100, 2)),
      range: `${row.range}码`,
    });

    // Keeps at most three skills, one for each button. Quality 5 keeps ranks 0, 1 and 5, while
    // quality 4 ends at rank 1 and keeps two. `kind` is then set by position, which works because
    // `skillsOf` lists the ranks in ascending order.
    const skills = skillsOf(wjId)
      .filter(({ rank }) => rank <= 1 || rank === lastSkillRank[quality])
      .map((skill, index) => ({ ...skill, kind: skillKinds[index] }));
    // With two skills, `at(2)` is undefined, so the third button is hidden and gets no handler.
    nodes.panel_skill.children.forEach((button, index) => {
      const skill = skills.at(index);
      button.active = skill !== undefined;
      if (!skill) return;
      button.children[0].setSpriteFrame(g_skinAtlas.skill, skill.icon);
      button.setString(skill.kind);
      this.onButtonEvent(button, () => this.showSkill(skill));
    });
    this.onButtons({ mask: () => nodes.skillDetail.active = false });
  }

  /**
   * `withRedNumbers` has to run first: it turns "+20%" into "*+20%*", and `emphasised` works on
   * the marked text.
   */
  private showSkill({ kind, icon, text }: RankSkill): void {
    const { nodes } = this;
    nodes.skillKind.setString(kind);
    nodes.skillIcon.setSpriteFrame(g_skinAtlas.skill, icon);
    nodes.skillText.setString(emphasised(withRedNumbers(text)));
    nodes.skillDetail.active = true;
  }
}
