/*
 * Runs enemies through a simulated fight and checks what their skills, auras and traits do to
 * generals, to other enemies and to themselves. Most tests put a unit on the field, force a skill
 * with `cast` or wait with `until`, then read buffs, controls or health. The tables at the top
 * share the predicates in `states`, which `afflicted` samples over a stretch of time. The later
 * tests land single blows with `strike`, whose result is the health lost: 0 for a blow that was
 * turned away, negative for one that healed.
 */
import type { Genneral } from '#client/units/defenders/genneral';
import { type Arena, arena, bystanders, strike, striker } from '#testing/arena';
import { describe, expect, test } from 'vitest';
import { buffRow } from '../rows.ts';
import { CellCode, type Unit } from '../unit.ts';
import type { EnemyUnit } from './EnemyUnit.ts';

const STURDY = 5000;

/**
 * Compares the buff's type and not its id, so a table row can name an effect without knowing which
 * level of the buff was given. An id without a row counts as not carried.
 */
const carries = (kind: string) => (unit: Unit) => unit._buffArr.some((id) => buffRow(id)?.type === kind);

function cast(unit: EnemyUnit, skillId: number): EnemyUnit {
  // Without this check a skill missing from the enemy's row would reach `setAttack` as slot -1.
  expect(unit._curHero.Skill).toContain(skillId);
  // `setAttack` takes the slot in the enemy's skill list, not the skill's id. Calling it directly
  // skips the wait for the cooldown.
  unit.caster.setAttack(unit._curHero.Skill.indexOf(skillId));
  return unit;
}

/** How many generals show the state at some time within the next seconds. */
function afflicted(fight: Arena, shows: (general: Genneral) => unknown, seconds = 4): number {
  // A set, because a state may end on one general before it begins on another, and one general may
  // show it at many steps.
  const seen = new Set<Genneral>();
  // `forEach` returns undefined, so the condition never holds and the watch is not cut short by
  // the first general found.
  fight.until(() => fight.generals.filter(shows).forEach((general) => seen.add(general)), seconds);
  return seen.size;
}

/**
 * `satisfies` checks each predicate but keeps the literal keys, so a misspelt state in a table
 * below is a type error.
 */
const states = {
  stuns: ({ controls }) => controls.stun.isOn,
  freezes: ({ controls }) => controls.freeze.isOn,
  paralyses: ({ controls }) => controls.paralysis.isOn,
  locks: ({ controls }) => controls.isHeld,
  disarms: ({ controls }) => controls.disarm.isOn,
  taunts: ({ controls }) => controls.taunt.isOn,
  weakens: carries('sattack'),
  slows: carries('sattackspeed'),
} satisfies Record<string, (general: Genneral) => boolean>;

// From where the caster stands the generals are 116, 116, 166, 166, 249, 276, 327, 327 and 395 pixels away.
test.each<[name: string, enemy: number, skill: number, state: keyof typeof states, generals: number]>([
  ['咸鱼翻身', 10, 1006, 'stuns', 1],
  ['浪里白鸡', 11, 1007, 'weakens', 6],
  ['半夜鸡叫', 33, 1008, 'slows', 4],
  ['炸鸡', 19, 1011, 'stuns', 4],
  ['坏蛋鸡', 23, 1014, 'stuns', 1],
  ['呆若木鸡', 24, 1015, 'taunts', 2],
  ['手撕鸡', 26, 1017, 'weakens', 4],
  ['焉用牛刀', 120, 1025, 'slows', 2],
  ['辣子鸡', 121, 1026, 'weakens', 1],
  ['伏地鸡', 123, 1030, 'stuns', 1],
  ['巨石毁灭者', 125, 1034, 'stuns', 1],
  ['金矿霸主', 126, 1038, 'stuns', 3],
  ['远古卫士', 127, 1040, 'slows', 2],
  ['恶龙火鸡', 128, 1041, 'stuns', 3],
  ['骷髅鸡王', 129, 1043, 'stuns', 4],
  ['复仇幽魂', 130, 1046, 'slows', 4],
  ['复仇幽魂', 130, 1047, 'stuns', 4],
  ['熔岩巨兽', 131, 1049, 'weakens', 4],
  ['战争领主', 132, 1051, 'stuns', 4],
  ['战争领主', 132, 1052, 'weakens', 1],
  ['战争领主', 132, 1053, 'slows', 4],
  ['火焰领主', 133, 1054, 'weakens', 4],
  ['火焰领主', 133, 1057, 'stuns', 9],
  ['暗影领主', 134, 1058, 'weakens', 3],
  ['暗影领主', 134, 1059, 'taunts', 2],
  ['暗影领主', 134, 1060, 'slows', 5],
  ['天灾领主', 135, 1061, 'freezes', 4],
  ['天灾领主', 135, 1064, 'weakens', 6],
  ['司马懿', 141, 5023, 'weakens', 0],
  ['张角', 500, 5001, 'stuns', 2],
  ['董卓', 501, 5002, 'weakens', 2],
  ['小乔', 504, 5005, 'slows', 3],
  ['刘备', 505, 5006, 'disarms', 2],
  ['张飞', 507, 5010, 'stuns', 4],
  ['赵云', 508, 5012, 'slows', 4],
  ['吕布', 509, 5015, 'weakens', 4],
  ['曹彰', 511, 5019, 'locks', 3],
  ['司马懿', 514, 5023, 'weakens', 4],
  ['许褚', 515, 5026, 'stuns', 2],
  ['诸葛亮', 518, 5032, 'stuns', 3],
])('%s (%d) with the skill %d %s %d generals', (_, enemy, skill, state, generals) => {
  // By the distances above, a circle around the caster can hold 0, 2, 4, 5, 6, 8 or 9 generals,
  // but never 1 or 3, as the nearest four stand in pairs.
  const fight = arena({ seats: bystanders });
  cast(fight.place(enemy, STURDY), skill);
  // The watch must outlast the clip: 1051 strikes at its `hit` event and 1052 throws at its
  // `shoot` event, both after `cast` has returned.
  expect(afflicted(fight, states[state])).toBe(generals);
});

test.each<[name: string, enemy: number, state: keyof typeof states]>([
  ['骷髅鸡王', 129, 'slows'],
  ['复仇幽魂', 130, 'weakens'],
  ['天灾领主', 135, 'slows'],
  ['周瑜', 517, 'weakens'],
])('the aura of %s (%d) %s the four generals near it, until its bearer is gone', (_, enemy, state) => {
  const fight = arena({ seats: bystanders });
  const bearer = fight.place(enemy, STURDY);
  // Nothing is cast here: the buff has to come from the bearer's mere presence.
  expect(afflicted(fight, states[state], 1.5)).toBe(4);
  bearer.node.destroy();
  // The short run gives the aura time to lapse. The second call starts with an empty set, so
  // generals seen before do not count.
  expect(afflicted(fight.run(0.1), states[state], 1.5)).toBe(0);
});

test.each<
  [name: string, enemy: number, skill: number | undefined, buff: string, reaches: 'itself' | 'near' | 'all']
>([
  ['铁甲鸡', 7, 1004, 'defence', 'itself'],
  ['铁锅炖鸡', 8, undefined, 'defence', 'near'],
  ['闻鸡起舞', 9, 1005, 'defence', 'all'],
  ['铜墙铁鸡', 21, undefined, 'defence', 'near'],
  ['汽锅鸡', 31, 1010, 'defence', 'near'],
  ['鸡毛令箭', 116, 1018, 'movespeed', 'near'],
  ['老司鸡', 18, 1020, 'movespeed', 'itself'],
  ['运输鸡', 28, undefined, 'mianyiJs', 'itself'],
  ['焉用牛刀', 120, undefined, 'jianbj', 'near'],
  ['推土鸡', 29, 1028, 'defence', 'itself'],
  ['叫花鸡', 122, 1029, 'defence', 'near'],
  ['搅拌鸡', 124, undefined, 'defence', 'itself'],
  ['鸡不可失', 30, 1032, 'movespeed', 'itself'],
  ['金矿霸主', 126, undefined, 'defence', 'near'],
  ['骷髅鸡王', 129, 1044, 'defence', 'itself'],
  ['战争领主', 132, 1053, 'movespeed', 'itself'],
  ['刘备', 505, 5007, 'movespeed', 'itself'],
  ['张飞', 507, undefined, 'defence', 'itself'],
  ['赵云', 508, 5013, 'movespeed', 'itself'],
  ['吕布', 509, 5014, 'miany', 'itself'],
  ['曹彰', 511, 5018, 'movespeed', 'itself'],
  ['曹操', 512, undefined, 'control', 'itself'],
  ['典韦', 516, 5027, 'movespeed', 'itself'],
])('%s (%d) with the skill %s gives "%s" to %s', (_, enemy, skill, buff, reaches) => {
  const fight = arena();
  // The neighbours stand at 3 and 6: the first is within reach of a skill that works near its
  // caster, the second only of one that reaches all.
  const units = [fight.place(enemy), fight.place(1, 1, 3), fight.place(1, 1, 6)];
  if (skill) cast(units[0], skill);
  fight.run(1.1);
  // In the order caster, near, far: 'itself' expects true, false, false; 'near' true, true, false;
  // 'all' true, true, true.
  expect(units.map(carries(buff))).toEqual([true, reaches !== 'itself', reaches === 'all']);
  // A cast buff must have run out on all three after 7.1 seconds in total. Rows without a skill
  // are left out of this check.
  if (skill) expect(fight.run(6).units.some(carries(buff))).toBe(false);
});

test.each([['闻鸡起舞', 9, 1005, true], ['鸡毛令箭', 116, 1018, false]] as const)(
  'a big boss near %s (%d) with the skill %d takes its buff: %s',
  (_, enemy, skill, takes) => {
    const fight = arena();
    const caster = fight.place(enemy);
    const boss = fight.place(500, 1, 3);
    cast(caster, skill);
    // 1005 gives defence and 1018 speed, so either one counts. No time passes after the cast: the
    // buff must be given as the skill begins.
    expect(carries('defence')(boss) || carries('movespeed')(boss)).toBe(takes);
  },
);

test.each([['大锤八十', 25, 1016, 1], ['典韦', 516, 5028, 1], ['周瑜', 517, 5030, 5]] as const)(
  '%s (%d) with the skill %d breaks %d fences',
  (_, enemy, skill, fences) => {
    const fight = arena();
    const unit = fight.place(enemy);
    fight.run(1.5);
    cast(unit, skill);
    // A fence counts as broken once the type of its cell has turned to path.
    expect(fight.run(2).field._lzArr.filter((cell) => cell._roadType === CellCode.path)).toHaveLength(fences);
  },
);

describe('choosing skills', () => {
  test('a chicken casts first after five seconds, then by its cooldown in real seconds', () => {
    const fight = arena({ speed: 1.5 });
    const { caster } = fight.spawn(7);
    expect(fight.until(() => caster._isAttack).seconds).toBeCloseTo(5, 1);
    // The two seconds carry the fight past the first cast, which `until` would otherwise find
    // again. The 17 counts from the start of the fight, so 12 seconds lie between the casts.
    expect(fight.run(2).until(() => caster._isAttack).seconds).toBeCloseTo(17, 0);
  });

  test('a big boss first waits out a cooldown, and casts nothing while disarmed', () => {
    const fight = arena();
    const boss = fight.spawn(500);
    fight.until(() => boss.caster._isCanSkill).run(9);
    expect(boss.caster._isAttack).toBe(false);
    boss.setJiaoxie(3);
    const from = fight.seconds;
    // The cast comes as the disarm ends, so the cooldown ran out during those three seconds and
    // only the disarm held the boss back.
    expect(fight.until(() => boss.caster._isAttack).seconds - from).toBeCloseTo(3, 1);
  });

  test('one that is held in mid-cast walks on afterwards', () => {
    const fight = arena();
    const boss = cast(fight.spawn(500), 5001);
    const { y } = boss.node;
    boss.hold('root', 1);
    // Outlasts the hold by half a second, in which the boss must get moving again; its way leads
    // down, towards smaller y.
    fight.run(1.5);
    expect(boss.node.y).toBeLessThan(y);
  });
});

describe('heals and shields', () => {
  const hurt = (unit: EnemyUnit, share: number) => (unit.health.set(unit._maxHP * share), unit);

  test('soup heals those near by a share of their own health', () => {
    const fight = arena();
    const [near, far] = [hurt(fight.place(5, 1, 3), 0.5), hurt(fight.place(5, 1, 6), 0.5)];
    cast(fight.place(22), 1013);
    // The soup adds 0.12 of the full health to the near one; the one at 6 is out of reach.
    expect([near.health.share, far.health.share]).toEqual([0.62, 0.5]);
  });

  test.each([['铁公鸡', 117, 3, 0.52], ['辣子鸡', 121, 4, 0.51], ['周泰', 513, 5, 0.52]] as const)(
    '%s (%d) heals after %d seconds',
    (_, id, seconds, share) => {
      const fight = arena();
      const unit = hurt(fight.place(id), 0.5);
      expect(fight.until(() => unit.health.share > 0.5).seconds).toBeCloseTo(seconds, 1);
      expect(unit.health.share).toBeCloseTo(share);
    },
  );

  test.each([[0.6, 0.6], [0.4, 0.6]])('一线生鸡 at %d of its health ends at %d', (before, after) => {
    expect(cast(hurt(arena().place(118), before), 1021).health.share).toBeCloseTo(after);
  });

  test.each([['大盘鸡', 15, 1012], ['巨石毁灭者', 125, 1033]] as const)(
    '%s (%d) shields its neighbours',
    (_, enemy, skill) => {
      const fight = arena();
      const neighbour = fight.place(5, 1, 3);
      cast(fight.place(enemy), skill);
      // A loss of 0 means that the shield took the whole blow.
      expect(strike(neighbour, 10)).toBe(0);
    },
  );

  test("曹操's shield stuns when it breaks", () => {
    const fight = arena({ seats: bystanders });
    const boss = cast(fight.place(512, STURDY), 5020);
    expect(afflicted(fight, states.stuns, 1)).toBe(0);
    // The blow that breaks the shield is swallowed whole: nothing of the 1e9 is passed on to his
    // health.
    expect(strike(boss, 1e9)).toBe(0);
    expect(afflicted(fight, states.stuns, 1)).toBe(4);
  });
});

describe('summons and clones', () => {
  test('the miners come right and left in turn, and go when their time is up', () => {
    const fight = arena();
    const lord = cast(fight.place(126), 1037);
    const sides = [1, 2, 3].map((count) => {
      fight.until(() => fight.units.length > count);
      // The lord is unit 0 and summons are pushed to the end, so `units[count]` is the newest. Its
      // offset is read on arrival, before it can walk away.
      return fight.units[count].node.x - lord.node.x;
    });
    expect(sides).toEqual([50, -50, 50]);
    const miner = fight.units[1];
    const [first, perLevel] = miner._curHero.hp;
    expect(miner._maxHP).toBe(first + perLevel * 999_999);
    // Counted from the arrival of the third miner, so even the last must be gone by then.
    expect(fight.run(9.5).units).toEqual([lord]);
  });

  test("貂蝉's clones have her present health, take double damage and live five seconds", () => {
    const fight = arena();
    const boss = fight.place(502);
    boss.health.set(3600);
    cast(boss, 5003);
    const [, clone] = fight.units;
    expect(fight.units.map((unit) => unit._curHP)).toEqual([3600, 3600, 3600]);
    expect(strike(clone, 100)).toBe(2 * strike(boss, 100));
    expect(fight.run(6.2).units).toEqual([boss]);
    expect(fight.field.g_skillNum).toBe(2);
  });

  test('司马懿 calls up bones when hit, and is healed once by each that is killed', () => {
    const fight = arena();
    const boss = fight.place(514);
    boss.health.set(5000);
    // Strikes once at each step until the bones appear; the strike has to cost health for the
    // condition to hold.
    fight.until(() => strike(boss, 1) && fight.units.length > 1);
    const [, bones, others] = fight.units;
    const before = boss._curHP;
    strike(bones, 1e6);
    // The second blow falls on bones already dead and must not heal again, so the gain stays at
    // 65.
    strike(bones, 1e6);
    expect(boss._curHP - before).toBe(65);
    const { x } = others.node;
    fight.run(1.5);
    expect(others.node.x).toBeGreaterThan(x);
  });
});

describe('bosses under attack', () => {
  const hits = (count: number, hit: () => number) => Array.from({ length: count }, hit);

  test('远古卫士 stays up for five seconds after its first death', () => {
    const fight = arena();
    const guard = fight.place(127);
    fight.until(() => {
      strike(guard, 1e12);
      // While he refuses death he stands at 1 health; any other value ends the wait. The first
      // blow falls at the start, so the clock shows how long he held out.
      return guard._curHP !== 1;
    });
    expect([Math.round(fight.seconds), guard._curHP]).toEqual([5, 0]);
  });

  test('an invader takes more from the job, the nation or the big skills that it is weak against', () => {
    const fight = arena();
    const [archersPrey, shusPrey, guard, dragon] = [126, 132, 127, 128].map((id) => fight.place(id));
    expect([1, 2].map((job) => strike(archersPrey, 1000, { job }))).toEqual([1000, 1200]);
    expect([1, 2].map((nation) => strike(shusPrey, 1000, { nation }))).toEqual([1000, 1300]);
    const byBigSkill = (unit: EnemyUnit) => {
      unit.byAttack(striker(1000, { _sLevel: 3 }), 49);
      // The left side is evaluated first, so it holds the loss from the big skill alone. Dividing
      // by a plain hit cancels the unit's own defence.
      return (unit._maxHP - unit._curHP) / strike(unit, 1000);
    };
    // The skill's own strength cancels out too, which leaves 1.2 for the guard against 0.8 for the
    // dragon, or 1.5.
    expect(byBigSkill(guard) / byBigSkill(dragon)).toBeCloseTo(1.2 / 0.8);
  });

  test('stone skin turns about every tenth hit away', () => {
    const boulder = arena().place(125);
    // With precision 0 the quotient may be off by less than 0.5, so between 50 and 150 of the 1000
    // hits may be turned away.
    expect(hits(1000, () => strike(boulder, 10)).filter((lost) => lost === 0).length / 100).toBeCloseTo(1, 0);
  });

  test('the lava shell swallows one hit after ten seconds, and hits set off quakes', () => {
    const fight = arena();
    const beast = fight.place(131);
    strike(beast, 10);
    fight.run(10.1);
    beast.showXY(5);
    // The items are evaluated in order: the first hit is swallowed, the second costs 10, and the
    // stun is read after both.
    expect([...hits(2, () => strike(beast, 10)), beast.controls.isStunned]).toEqual([0, 10, false]);

    const watched = arena({ seats: bystanders });
    const shaken = watched.place(131);
    hits(200, () => strike(shaken, 1));
    expect(watched.generals.filter(states.stuns)).toHaveLength(2);
  });

  test('火焰领主 burns off what holds it', () => {
    const lord = arena().place(133);
    lord.freeze(9);
    lord.setJiaoxie(9);
    cast(lord, 1056).showXY(9);
    // The freeze and the disarm came before the cast and the stun after it, so the skill must both
    // clear what is there and keep off what follows.
    expect([lord.controls.isStopped, lord.controls.isDisarmed]).toEqual([false, false]);
  });

  test("甄姬's ice armour chills those who strike her", () => {
    const fight = arena({ seats: bystanders });
    const boss = fight.place(503, STURDY);
    // The control: the same generals, watched for as long without the armour, must show no
    // slowing.
    expect(afflicted(fight, states.slows)).toBe(0);
    cast(boss, 5004);
    expect(afflicted(fight, states.slows)).toBeGreaterThan(0);
  });

  test('张辽 walks faster, and parries only while his shield is up', () => {
    const boss = arena().place(506);
    expect(boss.walker._speed).toBeCloseTo(1.5 * 1.2);
    expect(hits(50, () => strike(boss, 10))).not.toContain(0);
    cast(boss, 5008);
    expect(hits(50, () => strike(boss, 10)).filter((lost) => lost === 0).length).toBeGreaterThan(30);
  });

  test("蔡文姬's playing heals her now and then, by ten points at most", () => {
    const fight = arena();
    const boss = fight.place(510);
    const heals = hits(60, () => {
      boss.health.set(100);
      cast(boss, 5016);
      fight.run(1.3);
      return boss._curHP - 100;
    });
    // A lowest gain of 0 shows that some rounds bring no heal, and also that none costs her
    // health.
    expect([Math.min(...heals), Math.max(...heals) > 0, Math.max(...heals) <= 10]).toEqual([0, true, true]);
  });

  test('蔡文姬 is sometimes healed by a hit', () => {
    const boss = arena().place(510);
    // A heal shows as a negative loss: half of 101, rounded down, is 50.
    expect(Math.min(...hits(50, () => strike(boss, 101)))).toBe(-50);
  });

  test.each([[0, 0], [500, 501]])('周泰, healed by %d in his last stand, ends it with %d', (healed, left) => {
    const fight = arena();
    const boss = fight.place(513);
    strike(boss, 1e9);
    boss.setOpenHP(healed);
    expect(strike(boss, 1e9)).toBe(0);
    fight.run(4.1);
    // The last stand holds him at 1 health, so a heal of 500 leaves 501. Unhealed, he falls when
    // it ends.
    expect(boss._curHP).toBe(left);
    strike(boss, 1e9);
    // The stand comes only once: the next deadly blow kills the healed one too.
    expect(boss._curHP).toBe(0);
  });

  test('诸葛亮 vanishes for three seconds once his gates are ready', () => {
    const fight = arena();
    const boss = fight.spawn(518, STURDY);
    const vanished = fight.until(() => strike(boss, 100) === 0).seconds;
    expect(vanished).toBeGreaterThan(12);
    expect(fight.until(() => strike(boss, 100) > 0).seconds - vanished).toBeCloseTo(3, 1);
  });

  test('许褚 and 孙权 hurry with their wounds, and 孙权 loses armour in step with his health', () => {
    const fight = arena();
    const [xuChu, sunQuan] = [515, 519].map((id) => fight.place(id, 1000));
    expect(sunQuan._heroSxData.armor).toBe(1800);
    for (const boss of [xuChu, sunQuan]) {
      // One point above half, so that the blow of 1 brings the boss to exactly half.
      boss.health.set(boss._maxHP / 2 + 1);
      strike(boss, 1);
    }
    // Works the armour out anew from the present health: half the health leaves half of 1800.
    sunQuan.getZYBuffData();
    expect([xuChu.walker._speed, sunQuan.walker._speed, sunQuan._heroSxData.armor]).toEqual([1.8, 1.95, 900]);
  });

  test("a world boss starts with the server's health, resists stuns, and falls when the world has beaten it", () => {
    const fight = arena();
    let left = 5;
    // The poll reads `left` at each call, so changing the variable later changes the server's
    // answer.
    const shared = fight.invade({ kind: 'world', poll: (answer) => answer(left) });
    const boss = fight.place(132);
    boss.loseHealth(700);
    boss.showXY(2);
    // A world boss bears 0.6 of a stun: 2 seconds become 1.2.
    expect(fight.until(() => !boss.controls.isStunned).seconds).toBeCloseTo(1.2, 1);
    // One poll has passed by now and answered 5. That is above 0, so the boss lives on and its
    // health here is not replaced by the answer.
    expect([fight.run(5).units[0]._curHP, boss._maxHP]).toEqual([8e8 - 700, 1e9]);
    left = 0;
    fight.run(5);
    // Only the 700 dealt here are credited, although the boss fell with nearly all its health
    // left.
    expect([boss.onField, shared.attBossNum]).toEqual([false, 700]);
  });
});
