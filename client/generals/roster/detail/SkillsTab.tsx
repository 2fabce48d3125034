/*
 * Lists a general's skills and marks those his rank hasn't reached. The rows depend on the rank
 * alone, because each tab object serves one general, so draw() rebuilds them only when the rank
 * differs from shownRank.
 */
import type { Node } from '#engine';
import { Heading, rewind, setChildren } from '#kit';
import { type RankSkill, skillsOf } from '../skills.ts';
import { SkillRow } from './pages.prefab.tsx';
import type { DetailTab, DetailWindow } from './DetailTab.ts';

/** The general's own skills, then what the later ranks add. */
export class SkillsTab implements DetailTab {
  readonly page: Node;
  /**
   * Starts undefined rather than 0, so that a general of rank 0 still gets his first drawing.
   */
  private shownRank: number | undefined = undefined;

  constructor(private readonly ui: DetailWindow) {
    this.page = ui.nodes.skillsPage;
  }

  opened(): void {
    rewind(this.page);
  }

  draw(): void {
    const { nodes, record: { jjLevel }, _wjID: id } = this.ui;
    if (jjLevel === this.shownRank) return;
    this.shownRank = jjLevel;
    const skills = skillsOf(id);
    // A skill of rank 3 is locked at jjLevel 2 and open from jjLevel 3 on.
    const row = (skill: RankSkill) => <SkillRow skill={skill} locked={skill.rank > jjLevel} />;
    setChildren(nodes.skills, [
      ...skills.filter(({ isOwn }) => isOwn).map(row),
      <Heading>进阶加成</Heading>,
      ...skills.filter(({ isOwn }) => !isOwn).map(row),
    ]);
  }
}
