import { pairsOf } from '#core/awards/format';
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { g_audios } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Awards, Button, Buttons, Centre, Column, Feast, Line, setAwards, slamIn } from '#kit';
import type { CommonAward } from '#protocol/messages/common';
import { alliance, AllianceFlag, setAllianceFlag } from '#shared/alliance/index';

export interface FightEnd {
  allHarm: number;
  award: CommonAward;
  comeBack(): void;
}

const prefab = definePrefab('prefab/ui/lianmeng/UIGameOverBoss', ['flag', 'harm', 'awards', 'btn_ok'], () => (
  <Feast title="战斗结束">
    <Centre>
      <AllianceFlag name="flag" height={216} />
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
    setAllianceFlag(nodes.flag, alliance.headIcon);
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

  /** By whatever road it closes, the field must not stay in the finished fight. */
  protected override onDispose(): void {
    if (vv.gameMgr.gameModel === GameMode.allianceBoss) controllers.g_gameContol?.setNextLevel(0);
  }
}
