import { GameMode } from '#core/battleModes';
import { g_audios } from '#core/resPath';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Feast, Key, Keys } from '#kit';
import type { game } from '../game.ts';
import type { ResultReply } from '../modes/Mode.ts';

/** The end screen. The controller has laid the next ground already, and takes the screen away at its next start. */
export function openGameOver(battle: game, win: boolean, reply?: ResultReply): void {
  const goesOn = win && battle.mode === GameMode.stage;
  const key = <Key name={goesOn ? 'btn_next' : 'btn_back'} size="large">{goesOn ? '下一关' : '确定'}</Key>;
  const screen = battle.nodes.resultNode.addChild(
    <Feast name="gameOver" title={win ? '胜利' : '失败'} ribbon={win ? 'gold' : 'plum'}>
      <Keys>{key}</Keys>
    </Feast>,
  );
  vv.gameMgr.playEffect(win ? g_audios.win : g_audios.lose);
  if (reply?.award) Tool.showAwardTips(reply.award);
  Tool.setClickEvent(key, () => {
    screen.destroy();
    battle.setNextLevel(goesOn ? undefined : 0);
  });
}
