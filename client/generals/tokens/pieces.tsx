/** What several windows of the tokens show alike. */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { G } from '#core/G';
import { g_skinAtlas } from '#core/resPath';
import { Tool } from '#core/Tool';
import { type Children, type Node, type NodeProps, Prefab, tween } from '#engine';
import {
  Art,
  Board,
  Column,
  ItemCell,
  Line,
  nameOfItem,
  Prose,
  setCell,
  setColour,
  Showcase,
  type ShowcaseProps,
  Tag,
} from '#kit';
import type { TokenEntry } from '#protocol/messages/generals/tokens';
import { factList } from '#shared/activity/index';
import { heroToken } from './record.ts';

export const NOT_FIVE = '5个相同令牌才能合成更高级的令牌';

const pzk = (name: string) => `${g_skinAtlas.pzk}/${name}`;

/** Fills an `ItemCell` with a kind of token in the frame of its grade. */
export const setTokenCell = (cell: Node, kind: number): void =>
  setCell(cell, [kind, 0], { clickable: false });

/** All tokens: the worn ones first, and then the higher kinds. */
export const tokensInOrder = (): TokenEntry[] =>
  heroToken.all.sort((one, other) => other.generalId - one.generalId || other.cfgId - one.cfgId);

export function askToChange(confirmed: () => void): void {
  UI_Alert.show({
    title: '提示',
    content: '<b>是否更换此令牌？</b>',
    showCancel: true,
    cbClick: (ok) => ok && confirmed(),
  });
}

/** Lays the worn token over the plain face of the general's button. */
export function showWornToken(button: Node, kind: number | undefined): void {
  const former = button.getChildByName('worn');
  former?.destroy();
  former?.removeFromParent();
  for (const face of button.children) {
    if (face.name === 'red') face.zIndex = 1;
    else face.active = !kind;
  }
  if (!kind) return;
  const cell = <ItemCell size="tiny" y={10} />;
  setTokenCell(cell, kind);
  button.addChild(
    <node name="worn">
      {cell}
      <sprite frame={pzk(`token_${kind}`)} width={88} height={34} sizing="contain" y={-33} />
    </node>,
  );
}

// ---- Lists

export const isRefined = ({ skillGroup }: TokenEntry): boolean => skillGroup.length > 0;

export interface TokenFacts {
  token: TokenEntry;
  isTicked?: boolean;
  tapped?(): void;
}

function tokenList(across: number, withName: boolean) {
  const cell = new Prefab(['token', 'title', 'worn', 'refined', 'tick'], () => (
    <Column name="tokenCell" gap="none" align="center" width={withName ? 142 : 112} button>
      <ItemCell name="token" />
      <Line name="title" size="note" align="center" width={136} height={42} active={withName} />
      <Tag name="worn" colour="blue" floating stretch={{ top: -6 }}>已装备</Tag>
      <Tag name="refined" colour="plum" floating stretch={{ top: -6 }}>已洗练</Tag>
      <Art name="tick" of="tick" size={50} floating stretch={{ right: withName ? 10 : 0, top: 62 }} />
    </Column>
  ));
  return factList(cell, (nodes, { token, isTicked = false, tapped }: TokenFacts) => {
    setTokenCell(nodes.token, token.cfgId);
    nodes.title.setString(nameOfItem(token.cfgId));
    nodes.worn.active = token.generalId !== 0;
    nodes.refined.active = token.generalId === 0 && isRefined(token);
    nodes.tick.active = isTicked;
    Tool.setClickEvent(nodes.cell, () => tapped?.());
  }, { across });
}

export const { Piece: TokenList, fill: setTokens } = tokenList(4, true);
export const { Piece: SmallTokenList, fill: setSmallTokens } = tokenList(5, false);

// ---- One token, large

/** A token that hovers over a scene, with its name and stars. */
export function TokenStage({ children, ...props }: ShowcaseProps): Node {
  const token = <ItemCell name="token" size="large" y={44} />;
  tween(token).to(1.3, { y: 56 }, 'sineInOut').to(1.3, { y: 44 }, 'sineInOut').repeatForever().start();
  return (
    <Showcase {...props}>
      {token}
      <sprite name="stars" y={-50} />
      <sprite name="title" width={220} height={64} sizing="contain" y={-112} />
      {children}
    </Showcase>
  );
}

export function setTokenStage(stage: Node, kind: number): void {
  const { token, title, stars } = stage.nameMap();
  setTokenCell(token, kind);
  title.setSpriteFrame(pzk(`token_${kind}`));
  stars.setSpriteFrame(pzk(`star_${G.gc.token[kind].star}`));
}

// ---- Skills

const skillColours = ['#98E949', '#D92EFF', '#FF731F'];

/** The rows for the most skills that a token carries. `tail` makes what stands at the end of each. */
export const SkillRows = ({ tail, ...props }: NodeProps & { tail?(): Children }) => (
  <Column gap="hair" {...props}>
    {[0, 1, 2].map(() => (
      <Board name="skill" padding={[8, 12]}>
        <sprite name="grade" width={150} height={52} sizing="stretch">
          <Line name="label" size="body" tone="cream" align="center" width={140} />
        </sprite>
        <Column gap="none" grow={1}>
          <Line name="skillName" size="body" />
          <Prose name="des" lineHeight={1.2} />
        </Column>
        {tail?.()}
      </Board>
    ))}
  </Column>
);

export function setSkills(rows: Node, skills: readonly number[]): void {
  rows.active = skills.length > 0;
  rows.children.forEach((row, place) => {
    // A newer server may roll skills that this client doesn't know. Their rows stay empty, since a place can be locked.
    const skill = G.gc.Refinement[skills[place]];
    row.active = skill !== undefined;
    if (!skill) return;
    const { skillName, skillQuality, des } = skill;
    const nodes = row.nameMap();
    nodes.grade.setSpriteFrame(pzk(`skillQuality_${skillQuality}`));
    nodes.grade.setString(skillName);
    nodes.skillName.setString(skillName);
    setColour(nodes.skillName, skillColours[skillQuality - 1]);
    nodes.des.setString(des);
  });
}
