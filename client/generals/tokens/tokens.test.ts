import { expect, test, vi } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { heldOf } from '#kit';
import { G_onSendMessage } from '#net/G_onSendMessage';
import { itemType } from '#rules/items';
import { type Game, loseReply } from '#testing';
import { arena, striker } from '#testing/arena';
import { seated, veteranWindow } from '#testing/generals';
import { heroToken } from './record.ts';
import { UI_TokenMerge } from './UI_TokenMerge.ts';
import { UI_tokenRefine } from './UI_tokenRefine.tsx';
import { UI_wearToken } from './UI_wearToken.tsx';

const IRON = 3000;
const BRONZE = 3001;
const TORTOISE = 3004;
const EMPEROR = 3006;
const STONE = itemType.tokenStone;

function forge(): Game {
  const { game } = veteranWindow();
  UI_TokenMerge.show(heroToken.free(IRON)[0]);
  return game.wait(0.3);
}

const ticks = (game: Game) => game.findAll('UITokenMerge/tick').length;

test('a token counts at once on the field and in the power, until it is taken off', () => {
  const { game, id } = veteranWindow();
  const bare = seated(game, id);
  const power = () => g_DataMgr.generalRecord(id)?.power ?? 0;
  const barePower = power();
  const openBest = () => game.tap(game.findAll('tokenCell')[0]);
  expect(game.find('btn_token/red')).toBeDefined();
  game.tap('btn_token').wait(0.3);
  openBest().tap('btn_chuan');
  expect(seated(game, id)).toMatchObject({ aspd: bare.aspd + 25, _equipBuff: bare._equipBuff + 15 });
  expect(power()).toBeGreaterThan(barePower);
  expect([!!game.find('btn_token/worn'), !!game.find('btn_token/red'), heldOf(STONE)]).toEqual([
    true,
    false,
    1000,
  ]);
  openBest().tap('btn_xiexia');
  expect([seated(game, id), power()]).toEqual([bare, barePower]);
});

test('the tokens stay away when they arrive after the general was left', () => {
  const { game } = veteranWindow();
  game.network.latency = 0.5;
  game.tap('btn_token').tap('UIgeneral/btn_back').wait(3);
  expect(game.find('UIheroToken')).toBeUndefined();
});

test('the change list asks first, wears the token and tells its caller', () => {
  const { game, id } = veteranWindow();
  const told: boolean[] = [];
  heroToken.onClickWj = id;
  UI_wearToken.show({ cbClick: (hasChanged) => told.push(hasChanged) });
  game.wait(0.5).tap(game.findAll('tokenCell')[0]).tap('btnOK').wait(0.5);
  expect({ told, worn: heroToken.getWjToken(id)?.cfgId, list: game.find('UIwearToken') })
    .toEqual({ told: [true], worn: TORTOISE });
});

test('tokens in an award reach the bag', () => {
  const { game } = veteranWindow((context) =>
    context.sendMail({ title: '令牌', content: '', items: [[EMPEROR, 2]] })
  );
  G_onSendMessage.GetAllMailAward();
  game.until(() => heroToken.free(EMPEROR).length === 2, 1);
});

test('a refine locks all skills but one, keeps its locks, and is refused below its price', () => {
  const { game } = veteranWindow((context) => {
    context.grant([[EMPEROR, 1]]);
    context.account.items[STONE] = 300;
  });
  const skills = () => heroToken.free(EMPEROR)[0].skillGroup;
  UI_tokenRefine.show(heroToken.free(EMPEROR)[0]);
  game.wait(0.3).tap('btn_xilian').until(() => !game.find('UIUpdateSuccess'));
  const locked = skills().slice(0, 2);
  for (const lock of game.findAll('btn_lock')) game.tap(lock);
  expect(game.texts('cost')).toEqual(['x200']);
  game.tap('btn_xilian').until(() => !game.find('UIUpdateSuccess'));
  expect([skills().slice(0, 2), game.findAll('btn_lock/tick').length, heldOf(STONE)]).toEqual([
    locked,
    2,
    50,
  ]);
  expect(game.tap('btn_xilian').sees('洗练石不足')).toBe(true);
});

test('a merge takes five, and its selection stands while it plays', () => {
  const game = forge();
  expect(game.tap('tokenCell').tap('btn_hc').sees('5个相同令牌才能合成更高级的令牌')).toBe(true);
  game.tap('btn_yjtj').tap(game.findAll('tokenCell')[6]);
  expect(ticks(game)).toBe(5);
  game.tap('btn_hc').tap(game.findAll('tokenCell')[0]);
  expect(ticks(game)).toBe(5);
  game.acceptReward();
  expect([heroToken.free(IRON).length, heroToken.free(BRONZE).length, ticks(game)]).toEqual([7, 5, 0]);
});

test('a lost merge releases the screen, and merging all leaves the rest', () => {
  const game = forge().tap('btn_yjtj');
  loseReply(game, () => game.tap('btn_hc').wait(1.5)).wait(0.5);
  expect([heroToken.free(IRON).length, ticks(game)]).toEqual([7, 0]);
  game.tap('btn_yjhc').tap('UIallTokenMerge/btn_yjhc').acceptReward();
  expect([heroToken.free(IRON).length, heroToken.free(BRONZE).length]).toEqual([2, 6]);
});

test('refined tokens bear a mark and are melted last', () => {
  const { game } = veteranWindow(({ account }) => {
    for (const id of [1, 2, 3]) account.tokens.free[id].skillGroup = [4020];
  });
  const refined = () => heroToken.free(IRON).filter(({ skillGroup }) => skillGroup.length > 0).length;
  UI_TokenMerge.show(heroToken.free(IRON)[0]);
  expect(game.wait(0.3).findAll('UITokenMerge/refined')).toHaveLength(3);
  game.tap('btn_yjtj').tap('btn_hc').acceptReward();
  expect([heroToken.free(IRON).length, refined()]).toEqual([7, 3]);
  game.tap('btn_yjhc').tap('UIallTokenMerge/btn_yjhc').acceptReward();
  expect([heroToken.free(IRON).length, refined()]).toEqual([2, 2]);
});

test('a merge of all whose reply was lost is not offered again', () => {
  const game = forge().tap('btn_yjhc');
  loseReply(game, () => game.tap('UIallTokenMerge/btn_yjhc'));
  expect([game.find('UIallTokenMerge'), heroToken.free(IRON).length]).toEqual([undefined, 2]);
});

/** A seated general who wears one skill, and a chicken that he hits with an attack of 100. */
function drill(skill: number) {
  const fight = arena();
  const general = fight.field.make.general(fight.field, 1, fight.field._ztArr[8])!;
  g_DataMgr.pinfo.gkNum = 1700;
  heroToken.heroTokenMap = { 1: { id: 1, cfgId: TORTOISE, generalId: 1, skillGroup: [skill] } };
  general.updateSX();
  const hen = fight.place(5, 500);
  const hit = ({ share = 1, crit = 0 } = {}) => {
    hen.health.set(hen._maxHP * share);
    const before = hen._curHP;
    const { tokenSkill } = general._heroSxData;
    hen.byAttack({ ...striker(100, { tokenSkill, crit }), general }, 1001);
    return before - hen._curHP;
  };
  return { general, hen, hit, many: () => Array.from({ length: 120 }, () => hit()) };
}

test.each([[4001, 0.3], [4043, 0.2], [4050, 0.1]])(
  '斩杀 %i doubles every hit below %f of the health, and no other',
  (skill, limit) => {
    const { hit } = drill(skill);
    const usual = hit();
    expect([limit + 0.01, limit - 0.01].map((share) => hit({ share }))).toEqual([usual, 2 * usual]);
  },
);

test.each([[4002, 200], [4044, 150], [4051, 100]])('致命穿透 %i now and then adds %i', (skill, added) => {
  const damages = drill(skill).many();
  expect(Math.max(...damages) - Math.min(...damages)).toBe(added);
});

test.each(
  [
    ['重击', 'stun', [4003, 4045, 4052], 0.1, 1.5],
    ['沉默', 'disarm', [4005, 4047, 4054], 0.3, 10],
  ] as const,
)('%s works equally often and long in every grade', (_name, deed, skills, odds, seconds) => {
  for (const skill of skills) {
    const { hen, hit } = drill(skill);
    const done = vi.spyOn(hen.controls, deed);
    for (let hits = 0; hits < 400; hits++) hit();
    expect([done.mock.calls.length / 400, done.mock.lastCall?.[0]], String(skill))
      .toEqual([expect.closeTo(odds, 1), seconds]);
  }
});

test.each([[4004, 600008], [4046, 600016], [4053, 600017]])(
  '百步穿杨 %i raises the attack after a critical hit',
  (skill, buff) => {
    const { general, hit } = drill(skill);
    hit();
    expect(general._buffArr).not.toContain(buff);
    hit({ crit: 100 });
    expect(general._buffArr).toContain(buff);
  },
);
