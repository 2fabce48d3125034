/*
 * Draws pages of rules: a titled letter whose sections scroll when they grow too tall, with one
 * button below. `Rules` only lays out what it is given. The pages in `rulesPrefabs` take their
 * texts from `G.gc.rules` by position, so the order of the paths is a rule: the 14th path, index
 * 13, shows row 14, and a path inserted in the middle would shift the later pages onto other
 * texts.
 */
import type { RulesPage } from '#content/texts/rules';
import { definePrefab } from '#engine';
import { Button, Buttons, Column, Heading, Letter, points, Scroll } from '#kit';
import { G } from '../G.ts';

/** Beyond this height, rules scroll. */
const TALLEST_TEXT = 1040;

/** A page of rules. The button at its foot is the node "btn_true". */
function Rules({ title, parts, close }: Omit<RulesPage, 'id'> & { close?: string }) {
  return (
    <Letter title={title} close={close}>
      <Scroll upTo={TALLEST_TEXT}>
        {parts.map((part) => (
          <Column name="lb" gap="small">
            {part.title !== '' && <Heading>{part.title}</Heading>}
            {points(part.text)}
          </Column>
        ))}
      </Scroll>
      <Buttons>
        <Button name="btn_true" colour="jade">知道了</Button>
      </Buttons>
    </Letter>
  );
}

/** The pages of `UI_Wanfa`, from type 1 on. */
export const rulesPrefabs = [
  'sanguo/UIWanfa',
  'zhugong/wfLb',
  'lianmeng/UILianmengExplian',
  'lianmeng/UILianmengExplian1',
  'crosssuit/UICrosssuitExplian',
  'preciousDeposits/UIPreciousExplian',
  'goldenDragon/UIGoldenExplian',
  'lianmeng/UILianmengExplian2',
  'ctg/UIctgWanFa',
  'UIyjzt/UISevenRankWf',
  'boboChicken/UIbobonExplian',
  'dragonTreasure/UIEventExpdragon',
  'Smasheggs/UIeggsExp',
  'twistEgg/UItwistEggExp',
  'hiddenArtifact/UIhiddenExp',
  'relic/UIrelicExp',
  'kingRoad/UIkingExp',
  'fishpond/UIfishExp',
  'secretArea/UIsecretAreaExp',
  'sign/ms',
  'xs/wfTips',
  'xs/sjwfTips',
].map((path, index) =>
  definePrefab(`prefab/ui/${path}`, ['btn_true'], () => <Rules {...G.gc.rules[index + 1]} />)
);

/**
 * The single part with empty texts yields exactly one node "lb", without a heading, for the opener
 * to fill.
 */
export const modeRulesPrefab = definePrefab('prefab/hall/TCwf', ['lb', 'btn_true', 'btn_cancel'], () => (
  <Rules title="玩法规则" parts={[{ title: '', text: '' }]} close="btn_cancel" />
));
