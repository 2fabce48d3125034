import { pairsOf } from '#core/awards/format';
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_audios } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { definePrefab } from '#engine';
import { Awards, Bar, Button, Buttons, Centre, Column, Feast, Figure, Line, setAwards, slamIn } from '#kit';
import type { CommonAward } from '#protocol/messages/common';

export interface FightEnd {
  /** The boss that was fought, a row of `unionboss`. */
  fought: number;
  /** Whether that boss has died, by whosever hand. */
  hasFallen: boolean;
  /** The boss that the alliance faces now: the next one if this has died. */
  bossId: number;
  bossHp: number;
  bossMaxHp: number;
  allHarm: number;
  award: CommonAward;
  comeBack(): void;
}

const prefab = definePrefab('prefab/ui/lianmeng/UIGameOverBoss', [
  'boss',
  'health',
  'harm',
  'awards',
  'btn_ok',
], () => (
  <Feast title="战斗结束">
    <Figure name="boss" height={300} />
    <Centre>
      <Bar name="health" colour="red" width={380} />
    </Centre>
    <Column gap="hair">
      <Line size="headline" tone="cream" align="center">伤害总值</Line>
      <Line name="harm" size="title" tone="gold" align="center" />
    </Column>
    <Awards name="awards" size="large" />
    <Buttons>
      <Button name="btn_ok" size="large">确定</Button>
    </Buttons>
  </Feast>
));

export class UI_GameOverBoss extends UIController<FightEnd> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes, data } = this;
    if (vv.gameMgr.gameModel === GameMode.allianceBoss) controllers.g_gameContol?.setRoad();
    const { name, lvArr1: [[monster]] } = G.gc.unionboss[data.fought];
    Tool.setMonsterSpain(nodes.boss, monster);
    // A player who was removed from the alliance during the fight hears no more of its boss.
    nodes.health.active = data.bossId > 0;
    const left = data.hasFallen ? 0 : data.bossHp / data.bossMaxHp;
    nodes.health.setProgress(left);
    nodes.health.setString(data.hasFallen ? `${name} 已击败` : `${name} 剩余${X.toFixed(100 * left, 2)}%`);
    nodes.harm.setString(data.allHarm);
    slamIn(nodes.harm);
    setAwards(nodes.awards, pairsOf(data.award), { clickable: false });
    vv.gameMgr.playEffect(g_audios.gxhd);
    this.onButtons({
      btn_ok: () => {
        this.hide();
        data.comeBack();
      },
    });
  }

  /** However the window closes, the field must not stay in the finished fight. */
  protected override onDispose(): void {
    if (vv.gameMgr.gameModel === GameMode.allianceBoss) controllers.g_gameContol?.setNextLevel(0);
  }
}
