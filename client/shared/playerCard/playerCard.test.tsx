import { expect, test } from 'vitest';
import { G } from '#core/G';
import { getLayerNode } from '#core/screens/openWindows';
import { Tool } from '#core/Tool';
import { Avatar, Button } from '#kit';
import { playersOf } from '#server/shared/index';
import { type Game, startGame } from '#testing';
import { addCardActions } from './index.ts';

addCardActions((row) => row.addChild(<Button name="btn_greet">问好</Button>));

function tapHead(game: Game, id: number, serverIndex?: number): void {
  const avatar = getLayerNode()!.addChild(<Avatar name="someHead" />);
  Tool.setHeadIcon(avatar.nameMap().someHead, '', id, serverIndex);
  game.tap('someHead').wait(1);
}

test('a tap on the head of a computer player of another server shows him and his generals', () => {
  const game = startGame({ account: 'stage300' });
  const { id, serverIndex, name, power, stage, lord, lineUp } = game.edit((context) => {
    const player = playersOf(context.onServer(context.serverIndex + 1), 'server')[0];
    const { id, serverIndex, name, power, stage, lord, lineUp } = player;
    return { id, serverIndex, name, power, stage, lord, lineUp };
  });
  tapHead(game, id, serverIndex);
  expect(game.texts('heroLook')).toEqual(
    expect.arrayContaining([name, `${power}`, `${stage}`, `等级:${lord.level}`]),
  );
  expect(game.texts('slots')).toEqual(
    lineUp.flatMap(({ wjId, jjLevel, level }) => [`${jjLevel}阶`, G.gc.hero[wjId].name, `LV:${level + 1}`]),
  );
  expect(game.find('btn_greet')).toBeDefined();
  expect(game.tap('heroLook/btn_back').find('heroLook')).toBeUndefined();
});

test.each(['id', 'globalId'] as const)(
  'the own card, opened by its %s, has no buttons of other features',
  (kind) => {
    const game = startGame();
    tapHead(game, game.edit(({ account, globalId }) => kind === 'id' ? account.id : globalId));
    expect(game.texts('heroLook')).toEqual(expect.arrayContaining(['主公', `${game.account.power}`]));
    expect(game.find('btn_greet')).toBeUndefined();
  },
);
