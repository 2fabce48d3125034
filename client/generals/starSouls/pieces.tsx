/** What several windows of the star souls show alike. */
import type { StarSoulRow } from '#content/tables/generals/starSouls';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { getAttrStr } from '#core/util/text';
import type { Children, Node } from '#engine';
import {
  Board,
  Button,
  chooseTab,
  Column,
  ItemCell,
  Line,
  Segment,
  Segments,
  setCell,
  setColour,
} from '#kit';

export const colourOf = ({ types }: StarSoulRow): string => G.const.MingwenLableColor[types];

export const titleOf = ({ name, lv }: StarSoulRow, levelSign = 'LV:'): string => `${name}${levelSign}${lv}`;

/** The higher level first; equal ones keep their order. */
export const byLevel = (one: StarSoulRow, other: StarSoulRow): number => other.lv - one.lv;

/** A line of a list: the star soul with its name and attributes, and whatever else belongs at its end. */
export const SoulRow = ({ children }: { children?: Children }) => (
  <Board name="soulRow" kind="glass" height={136} gap="medium">
    <ItemCell name="soul" />
    <Column gap="none" grow={1}>
      <Line name="title" size="headline" tone="cream" />
      <Line name="attr1" size="body" rich />
      <Line name="attr2" size="body" rich />
    </Column>
    {children}
  </Board>
);

export function setSoulRow(
  row: Node,
  soul: StarSoulRow,
  { outline, levelSign }: { outline: string; levelSign?: string },
): void {
  const { soul: cell, title, attr1, attr2 } = row.nameMap();
  const format = `<outline color=${outline} width=2><color=#fff6ee>{1}：</c><color=#ffae01>+{2}</color></o>`;
  const [first = '', second = ''] = getAttrStr(soul, format);
  setCell(cell, [soul.id, 0], { clickable: false });
  title.setString(titleOf(soul, levelSign));
  setColour(title, colourOf(soul));
  attr1.setString(first);
  attr2.setString(second);
}

const levelLabel = (level: number) => level ? String(level) : 'All';
const levels = [0, 1, 2, 3, 4, 5];

/** The button that shows the chosen level, and the row of levels that it drops down. `bindLevelFilter` joins them. */
export const FilterButton = () => <Button name="btn_shaxuan" size="small" colour="blue" width={170} />;
export const LevelChoice = () => (
  <Segments name="bg_btn" active={false}>
    {levels.map((level) => <Segment name={`btn_lv${level}`}>{level ? `${level}级` : '全部'}</Segment>)}
  </Segments>
);

/** Calls `chosen` at once with the first level, and again with each that the player chooses. 0 stands for all. */
export function bindLevelFilter(
  { btn_shaxuan, bg_btn }: Record<'btn_shaxuan' | 'bg_btn', Node>,
  first: number,
  chosen: (level: number) => void,
): void {
  let current: number | undefined;
  const choose = (level: number) => {
    bg_btn.active = false;
    if (level === current) return;
    chooseTab(bg_btn.children[current = level]);
    btn_shaxuan.setString(`等级 ${levelLabel(level)}`);
    chosen(level);
  };
  Tool.setClickEvent(btn_shaxuan, () => bg_btn.active = !bg_btn.active);
  for (const level of levels) Tool.setClickEvent(bg_btn.children[level], () => choose(level));
  choose(first);
}
