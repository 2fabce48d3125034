/*
 * Lays out the page of the alliance's boss, from the figure and its health down to the ranking,
 * the player's own result and the fight button. The lines named here carry no text, since
 * `UI_LianmengBoss` fills them through the names in the list.
 */
import { definePrefab } from '#engine';
import { Bar, Board, Button, Column, Line, Note, Page, Row, Showcase, SideButton } from '#kit';
import { itemType } from '#rules/items';
import { RankList } from '#shared/ranks/index';

// dprint-ignore
const names = [
  'sm', 'boss', 'bossName', 'bossHp', 'btn_rewards', 'btn_codex', 'ranking', 'ownPlace', 'ownHarm', 'tries',
  'btn_fight', 'red_fight',
] as const;

/**
 * `red_fight` has no element of its own: it is the dot on `btn_fight`. The price `free` is only
 * the starting state, which `drawTries` replaces together with the label and the colour.
 */
export const bossPrefab = definePrefab(
  'prefab/ui/lianmeng/UILianmengBoss',
  names,
  () => (
    <Page title="联盟BOSS" help="sm" purse={[itemType.yxCoin]} gap="small">
      <Showcase name="bossName" figure="boss" picture="image/alliance/lair" caption="">
        <SideButton name="btn_rewards" icon="gift" stretch={{ right: 20, top: 20 }}>奖励</SideButton>
        <SideButton name="btn_codex" icon="task" stretch={{ right: 20, top: 128 }}>图鉴</SideButton>
      </Showcase>
      <Bar name="bossHp" colour="red" height={40} />
      <RankList name="ranking" gap="hair" />
      <Board kind="chosen">
        <Note>我的排名</Note>
        <Line name="ownPlace" size="headline" grow={1} />
        <Note>伤害</Note>
        <Line name="ownHarm" size="headline" tone="strong" />
      </Board>
      <Row>
        <Column gap="none" grow={1}>
          <Line name="tries" />
          <Note>只有首次挑战计入排名</Note>
        </Column>
        <Button name="btn_fight" size="large" colour="red" price="free" dot="red_fight">挑战</Button>
      </Row>
    </Page>
  ),
);
