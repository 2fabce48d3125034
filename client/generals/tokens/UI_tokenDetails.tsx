import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Board, Button, Buttons, Grid, ItemCell, Line, Page, setCell, setTone, Tag } from '#kit';
import type { TokenEntry } from '#protocol/messages/generals/tokens';
import { generalType } from '#rules/items';
import { heroToken } from './record.ts';
import { askToChange, setSkills, setTokenStage, SkillRows, TokenStage } from './pieces.tsx';
import { UI_TokenMerge } from './UI_TokenMerge.ts';
import { UI_tokenRefine } from './UI_tokenRefine.tsx';

const stats = [
  ['atk', '攻击+'],
  ['aspd', '攻速+'],
  ['range', '范围+'],
  ['penetrate', '破甲+'],
  ['crit', '暴击+'],
] as const;

// dprint-ignore
const names = [
  'stage', 'wearer', 'portrait', 'stats', 'skills', 'btn_chuan', 'btn_xiexia', 'btn_hecheng', 'btn_xilian', 'wearRed', 'mergeRed',
] as const;

const detailsPrefab = definePrefab('prefab/ui/heroToken/UItokenDetails', names, () => (
  <Page title="令牌详情" height="fit">
    <TokenStage name="stage" colour="red" picture="image/tokens/tent" height={320}>
      <node name="wearer" x={226} y={-84}>
        <ItemCell name="portrait" size="small" />
        <Tag colour="blue" y={56}>佩戴者</Tag>
      </node>
    </TokenStage>
    <Board>
      <Grid name="stats" across={3} lineGap={8}>{stats.map(() => <Line width={180} align="center" />)}</Grid>
    </Board>
    <SkillRows name="skills" />
    <Buttons gap="small">
      <Button name="btn_xiexia" colour="red" width={140}>卸下</Button>
      <Button name="btn_hecheng" colour="blue" width={140} dot="mergeRed">合成</Button>
      <Button name="btn_xilian" colour="jade" width={140}>洗练</Button>
      <Button name="btn_chuan" width={140} dot="wearRed">装备</Button>
    </Buttons>
  </Page>
));

const clink = () => vv.gameMgr.playEffect('sound/tokenWorn');

/** One token, and what can be done with it. */
export class UI_tokenDetails extends UIController<TokenEntry> {
  readonly prefab = detailsPrefab;

  protected override onCreated(): void {
    this.onButtons({
      btn_chuan: this.wear,
      btn_xiexia: () => heroToken.unequipToken(this.data.id, () => this.closeWithClink()),
      btn_xilian: () => UI_tokenRefine.show(this.data),
      btn_hecheng: () => {
        UI_TokenMerge.show(this.data);
        this.hide();
      },
    });
    this.follow(['heroTokenSkill_change'], this.draw);
  }

  private draw(): void {
    const { nodes } = this;
    const { onClickWj } = heroToken;
    this.data = heroToken.heroTokenMap[this.data.id] ?? this.data;
    const { cfgId, generalId, skillGroup } = this.data;
    const kind = G.gc.token[cfgId];
    setTokenStage(nodes.stage, cfgId);
    stats.forEach(([stat, caption], place) => {
      const line = nodes.stats.children[place];
      line.setString(`${caption}${kind[stat]}`);
      setTone(line, kind[stat] ? 'good' : 'soft');
    });
    setSkills(nodes.skills, skillGroup);
    nodes.wearer.active = nodes.btn_xiexia.active = generalId !== 0;
    if (generalId) setCell(nodes.portrait, [generalType(generalId), 0], { clickable: false });
    nodes.btn_xilian.active = kind.skillMax > 0;
    nodes.btn_hecheng.active = kind.nextOrder !== 0;
    nodes.mergeRed.active = heroToken.tokenMergeRed(cfgId);
    nodes.btn_chuan.active = generalId !== onClickWj;
    const worn = heroToken.getWjToken(onClickWj);
    nodes.wearRed.active = worn ? cfgId > worn.cfgId : heroToken.getTokenRed(onClickWj);
  }

  private wear(): void {
    const { id, generalId } = this.data;
    if (generalId) askToChange(() => heroToken.wearToken(id, clink));
    else heroToken.wearToken(id, () => this.closeWithClink());
  }

  private closeWithClink(): void {
    clink();
    this.hide();
  }
}
