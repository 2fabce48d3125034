/*
 * Shows a boss's strength and skills in a dialog, worked out once when it opens. The row passed in
 * gives the level and the skills; the monster table, under the row's `base`, gives the name and
 * the values that the level multiplies.
 */
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Avatar, Board, Column, Dialog, Fact, Heading, Prose, Row, setChildren } from '#kit';
import type { BossRow } from '#rules/bossChallenge';

const detailsPrefab = definePrefab('prefab/ui/public/bosssx', ['name', 'body', 'btn_close'], () => (
  <Dialog title="" titleName="name" ribbon="plum" close="btn_close">
    <Column name="body" />
  </Dialog>
));

/** A boss's strength and skills. */
export class UI_bossDetails extends UIController<BossRow> {
  readonly prefab = detailsPrefab;

  protected override onCreated(): void {
    const boss = this.data;
    // The level is the second value of the first entry in `lvArr1`, which must not be empty. With
    // `hp` [500, 40], level 10 gives 500 + 10 * 40 = 900; an `armor` of 1.26 gives 12.6, shown as
    // 13. The speed doesn't depend on the level.
    const [[, level]] = boss.lvArr1;
    const { name, hp, armor, movespeed } = G.gc.monster[boss.base];
    // Empty slots are left out: with skills in slots 1 and 3, two paragraphs follow the heading.
    const skills = ([1, 2, 3] as const).filter((slot) => boss[`skill${slot}`]);
    this.nodes.name.setString(name);
    setChildren(this.nodes.body, [
      <Row gap="medium">
        <Avatar general={boss.skin} rim="gold" size={140} />
        <Board column grow={1}>
          <Fact of="生命">{hp[0] + level * hp[1]}</Fact>
          <Fact of="护甲">{Math.round(armor * level)}</Fact>
          <Fact of="移速">{movespeed}</Fact>
        </Board>
      </Row>,
      <Heading>技能</Heading>,
      ...skills.map((slot) => (
        <Prose rich tone="ink">{`*${boss[`skill${slot}`]}*:${boss[`describe${slot}`]}`}</Prose>
      )),
    ]);
    this.onButtons({ btn_close: this.hide });
  }
}
