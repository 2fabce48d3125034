/*
 * Plays the battle screen into the situations that are worth a picture. Each entry of `gallery`
 * starts a game, taps or fights its way to one moment, and waits until the animations have come
 * far enough. The helpers prepare the account first and return the running game, so that an entry
 * can go on tapping; those that end a challenge return nothing.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { itemType } from '#rules/items';
import { controller, type Gallery, type Game, openGame, startGame } from '#testing';
import { type Challenge, fightChallenge, joinWar } from '#testing/expedition';
import { fightAllianceBoss } from '#testing/alliance';
import { showEveryButton } from '#testing/standIns';
import { skillCD } from '../controls/skillCD.tsx';

/**
 * The game is opened but not yet entered when `showEveryButton` runs, because the panel of buttons
 * looks up its features once, when it is created.
 */
function withEveryButton(gkNum: number): Game {
  const game = openGame({
    account: 'stage60',
    prepare(context) {
      context.account.gkNum = gkNum;
      context.grant([[itemType.coin, 346e6], [itemType.yxCoin, 128600]]);
    },
  });
  showEveryButton();
  game.enter();
  g_DataMgr.setPinfoTo({ power: 1234567890 });
  return game;
}

function beginner(): Game {
  const game = startGame({
    prepare({ account }) {
      account.gkNum = 3;
      account.hud.xsTaskNum = 3;
    },
  });
  // A cooldown of 1 has run out well within the wait of 5, so the picture shows the skill ready
  // again.
  game.tap('btn_levelStart').wait(2).get('skill_0').require(skillCD).setCD(1);
  return game.wait(5);
}

/**
 * The account has passed one stage fewer than the one to be fought: for 65 it stands at 64, and
 * the start key leads to 65. The result is forced through `setGameOver`, not fought out.
 */
function stageEnds(stage: number, win: boolean): Game {
  const game = withEveryButton(stage - 1).tap('btn_levelStart').wait(6);
  controller().setGameOver(win);
  return game.wait(0.6);
}

const inWar = () => fightChallenge(joinWar(), 'war').wait(5);

const inChallenge = (mode: Challenge) => fightChallenge(startGame({ account: 'stage2000' }), mode).wait(3);

function challengeEnds(mode: Challenge, win: boolean): void {
  const game = inChallenge(mode);
  controller().setGameOver(win);
  game.wait(1.2);
}

export const gallery: Gallery = {
  'hud-home': () => startGame().wait(5),
  /** A novice task, and the finger that points at a skill when it is ready again. */
  'hud-beginner': () => beginner(),
  'hud-task': () => beginner().tap('xsTask'),
  'hud-home-tray': () => startGame({ account: 'stage60' }).tap('btn_retraction'),
  'hud-stage': () => startGame({ account: 'stage60' }).tap('btn_levelStart').wait(7),
  'hud-stage-far': () => startGame({ account: 'stage8600' }).tap('btn_levelStart').wait(4),
  'hud-task-reward': () => startGame({ account: 'stage60' }).tap('xsTask'),
  'hud-all': () => withEveryButton(199),
  'hud-all-tray': () => withEveryButton(199).tap('btn_retraction'),
  'hud-all-events': () => withEveryButton(199).tap('btn_dropArrow'),
  'hud-shared-boss': () => fightAllianceBoss(20e6).wait(5),
  'hud-war': inWar,
  'hud-trial': () => inChallenge('trial'),
  /** A cavern's boss comes last, so the picture waits for him. */
  'hud-cavern': () => inChallenge('cavern').wait(5),
  'hud-invasion': () => inChallenge('invasion'),
  'hud-gate': () => inChallenge('campGate'),
  'result-boss': () => challengeEnds('bossChallenge', true),
  'result-trial': () => challengeEnds('trial', true),
  'result-trial-lost': () => challengeEnds('trial', false),
  'result-won': () => stageEnds(65, true),
  'result-box': () => stageEnds(60, true).tap('btn_box'),
  'result-lost': () => stageEnds(65, false),
  'result-war'() {
    const game = inWar();
    controller().setGameOver(false);
    game.wait(0.6);
  },
};
