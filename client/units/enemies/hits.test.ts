/*
 * Plays small fights in a test arena and checks what hits, buffs and the lord's skills leave
 * behind on enemies. A test sets up its arena, puts enemies on the field, acts on them through
 * `strike` or the unit's own methods, and lets time pass with `run` or with `until`, which tells
 * the seconds it took. Then it reads health, buffs, floating numbers and effect nodes. Much of the
 * expected timing and damage is worked out from the buff rows, so those checks follow the content
 * tables when these are rebalanced.
 */
import { skillDocument } from '#content/tables/generals/index';
import type { BuffKind, SkillRow } from '#content/tables/generals/skillTypes';
import { GameMode } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { chance, timers } from '#engine';
import { connection } from '#net/connection';
import { arena, bystanders, strike, striker } from '#testing/arena';
import { describe, expect, test } from 'vitest';
import { FloatingNumbers, HitStacks, stackMark, startBuffZone } from '../effects/index.ts';
import { risen } from '../effects/numberFlight.ts';
import { NumberKind } from '../records.ts';
import { skillRow } from '../rows.ts';
import type { EnemyUnit } from './EnemyUnit.ts';
import { buffOf } from './rules.ts';

/** The buffs of a kind that last a while, the weakest first. */
const buffsOf = (kind: BuffKind) =>
  skillDocument.buffList.filter((buff) => buff.type === kind && buff.time > 0).sort((a, b) =>
    a.value - b.value
  );

/**
 * The numbers hang on the field, not on the enemy, so this lists those of the whole field. Tests
 * that compare the full list need a fight in which nobody else is hurt.
 */
const numbersOn = ({ field }: EnemyUnit) =>
  FloatingNumbers.on(field.numberNode).shown.map(({ value, kind }) => [value, kind]);
const effectsOn = ({ node }: EnemyUnit) =>
  node.children.filter((child) => child.name === 'effect' && !child.isDestroyed).length;

describe('damage', () => {
  // A sure critical hit turns 100 into 150 and kills. The three calls after it reach a dead unit,
  // so health, the list of numbers and the highest hit must stay as they were.
  test('a killing hit shows its number; the dead show none, count as a kill and leave', () => {
    const fight = arena();
    const chick = fight.spawn(1);
    strike(chick, 100, { crit: 100 });
    strike(chick, 900);
    chick.setJiansAttack(900);
    chick.setOpenHP(900);
    expect([chick._curHP, numbersOn(chick), connection.DamageMax]).toEqual([
      0,
      [[150, NumberKind.critical]],
      150,
    ]);
    expect(fight.run(1).enemies).toEqual([]);
    expect(fight.field.g_skillNum).toBe(1);
  });

  // These ways of harm go round the attack formula. Unlike the killing blow in the test above, a
  // deadly dose of them takes the health to 0 without a number and without counting for the
  // highest hit.
  test.each<[what: string, deal: (unit: EnemyUnit, damage: number) => void]>([
    ['true damage', ({ health }, damage) => health.pierce(damage, NumberKind.skill)],
    ['late true damage', ({ health }, damage) => health.pierce(damage, NumberKind.skill, undefined, 0.2)],
    ['a lasting harm', ({ health }, damage) => health.smart(damage, NumberKind.skill)],
  ])('%s is shown and counted only on who survives it', (_, deal) => {
    const fight = arena();
    const chick = fight.spawn(1);
    deal(chick, 20);
    // Long enough for the late case, whose damage lands after 0.2 s.
    fight.run(0.3);
    expect([numbersOn(chick), connection.DamageMax]).toEqual([[[20, NumberKind.skill]], 20]);
    deal(chick, 900);
    fight.run(0.3);
    expect([chick._curHP, numbersOn(chick), connection.DamageMax]).toEqual([0, [[20, NumberKind.skill]], 20]);
  });

  test('a skill of true damage ignores armour', () => {
    const hen = arena().place(7, 50_000);
    const [piercing, plain] = [55, 1001].map((id) => ({ ...skillRow(id)!, result: 1 }));
    // Asks the formula directly, so the bonuses, tokens and traits that `resolveHit` adds
    // afterwards can't blur the comparison. Of an attack of 1000, skill 55 must bring through the
    // whole, skill 1001 less than 900.
    const damageOf = (skill: SkillRow) =>
      hen.field.getAttackNum(striker(1000)._heroSxData, hen._heroSxData, skill, false).rattack;
    expect(damageOf(piercing)).toBe(1000);
    expect(damageOf(plain)).toBeLessThan(900);
  });

  test('a general stuns a boss only once in five seconds, a chicken as often as he likes', () => {
    const fight = arena({ seats: { 8: 1 } });
    const [general] = fight.generals;
    const [boss, hen] = [fight.place(110, 9000), fight.place(5, 9000)];
    // The general has to be on the attacker, because a boss is stunned only while the general's
    // `_xyBuffOpen` is set, and a successful stun then calls `setAttackXY` on him.
    const stunning = { ...striker(1, { _buffArr: [buffsOf('xy')[0].id] }), general };
    const isStunnedByHit = (unit: EnemyUnit) => {
      // Ends what is left of the last stun, so that a true result can come only from the new hit.
      unit.controls.endStun();
      unit.byAttack(stunning, 1001);
      return unit.controls.isStunned;
    };
    // The order matters: the first hit on the boss shuts the gate, the second finds it shut, and
    // the hens, struck while it is still shut, show that plain enemies don't depend on it.
    expect([boss, boss, hen, hen].map(isStunnedByHit)).toEqual([true, false, true, true]);
    fight.run(5.1);
    expect(isStunnedByHit(boss)).toBe(true);
  });

  test.each<[mode: keyof typeof GameMode, shareLost: number]>([
    ['stage', 0.1],
    ['bossChallenge', 0],
    ['invasion', 0],
    ['allianceBoss', 0],
  ])("in the mode %s the lord's swords stun, and take %d of the health", (mode, shareLost) => {
    const hen = arena().place(5);
    vv.gameMgr.setGameModel(GameMode[mode]);
    hen.setHeroSkill(2012);
    expect(hen.controls.isStunned).toBe(true);
    expect(1 - hen.health.share).toBeCloseTo(shareLost);
  });

  // Enemy 498 is the double that shadowLord.ts lets taunt. The 800 dealt to it may raise the
  // highest hit, but the boss's count must hold just the damage done to the hen.
  test("hits on the world boss's decoy don't count as damage to the boss", () => {
    const fight = arena();
    const boss = fight.invade({ kind: 'world' });
    const [hen, decoy] = [fight.place(5), fight.place(498)];
    const onHen = strike(hen, 100);
    const onDecoy = strike(decoy, 800);
    expect({ counted: boss.attBossNum, highest: connection.DamageMax }).toEqual({
      counted: onHen,
      highest: onDecoy,
    });
  });

  // Without the talent, `increaseApro` 50 makes 150 of 100 on the hen and `increaseBpro` 70 makes
  // 170 on the boss. With it the hen's bonus no longer changes anything, while the boss still
  // takes 170.
  test("the lord's talent replaces the attacker's bonus", () => {
    const fight = arena();
    const [hen, boss] = [fight.place(5), fight.place(110)];
    const bonus = { increaseApro: 50, increaseBpro: 70 };
    expect([strike(hen, 100, bonus), strike(boss, 100, bonus)]).toEqual([150, 170]);
    Object.assign(g_DataMgr.zhugData, { level: 600, skillLvMap: { 11: 1 } });
    expect(strike(hen, 100, bonus)).toBe(strike(hen, 100));
    expect([strike(hen, 1000) > 1000, strike(boss, 100, bonus)]).toEqual([true, 170]);
  });

  test.each<[BuffKind, (unit: EnemyUnit) => boolean]>([
    ['truthAttack', (unit) => unit._maxHP - unit._curHP > 1],
    ['xy', (unit) => unit.controls.isStunned],
    ['glvYX', (unit) => unit.controls.isDisarmed],
  ])('a token of the kind "%s" acts on some hits', (kind, acted) => {
    const fight = arena();
    const tokenSkill = [skillDocument.buffList.find((buff) => buff.type === kind)!.id];
    // The tokens act by chance, so sixty hens take one hit each, and the bounds ask for at least
    // one success but fewer than half. The hits deal 1, so a loss above 1 shows the token's own
    // damage.
    const hens = Array.from({ length: 60 }, () => fight.spawn(5));
    for (const hen of hens) strike(hen, 1, { tokenSkill });
    expect(hens.filter(acted).length).toBeGreaterThan(0);
    expect(hens.filter(acted).length).toBeLessThan(30);
  });

  test('tokens multiply hits within a span of health, and lend a buff after a critical hit', () => {
    const fight = arena();
    const [finisher, rage] = [900_001, 900_002];
    // Puts a new list in place of the old one instead of pushing into it, so the array that held
    // the content's rows stays unchanged.
    vv.gameMgr.buffList = [
      ...vv.gameMgr.buffList,
      {
        id: finisher,
        name: '',
        type: 'percentHPAddAttack',
        value: 0,
        time: 0,
        HPValue: [0, 50],
        attackValue: 2,
      },
      { id: rage, name: '', type: 'attack', value: 20, time: 3 },
    ];
    const hen = fight.place(5, 1, 0);
    const general = fight.field.make.general(fight.field, 1, fight.field._ztArr[8])!;
    const costAt = (share: number) => {
      hen.health.set(hen._maxHP * share);
      return strike(hen, 10, { tokenSkill: [finisher] });
    };
    // The span 0 to 50 includes its upper end: at 60% of health a hit of 10 stays 10, at exactly
    // 50% it is doubled to 20.
    expect([0.6, 0.5].map(costAt)).toEqual([10, 20]);
    const carriedAfter = (crit: number) => {
      hen.byAttack({ ...striker(1, { crit, tokenSkill: [rage] }), general }, 1001);
      return general._buffArr.includes(rage);
    };
    // The sure miss of a critical comes first, since a buff lent by the critical hit would still
    // be on the general when the other case is checked.
    expect([0, 100].map(carriedAfter)).toEqual([false, true]);
  });

  test('a shield takes the whole hit that breaks it, but no share of the health', () => {
    const hen = arena().place(5);
    hen.setOpenHD(50);
    hen.setHPpercent(5701, striker(1, { _sLevel: 1 }));
    expect(hen._curHP).toBeLessThan(hen._maxHP);
    // The first 80 breaks a shield of 50, and the 30 left over are lost instead of reaching the
    // health. The second 80 lands in full.
    expect([strike(hen, 80), strike(hen, 80)]).toEqual([0, 80]);
  });

  test("a new shield replaces the old one's timer", () => {
    const fight = arena();
    const hen = fight.place(5);
    hen.setOpenHD(50);
    fight.run(6);
    hen.setOpenHD(50);
    // Counted from the second shield. Were the first one's timer still running, it would take the
    // new shield away after 16 - 6 = 10 s.
    expect(fight.until(() => !hen.health._hdNode).seconds).toBeCloseTo(16, 1);
    fight.run(1);
    expect(effectsOn(hen)).toBe(0);
  });

  test.each([1, 2])('at speed %d poison ticks that much more often within its time', (speed) => {
    const fight = arena({ speed });
    const hen = fight.place(5);
    const [poison] = buffsOf('dliuxue');
    hen.setCXBuff(543, poison.id, 100, 'poison');
    hen.setCXBuff(543, poison.id, 100, 'poison');
    fight.run(poison.time + 2);
    // Two doses were given, yet the damage is that of one, so the same poison from the same skill
    // renews itself and doesn't add up. At speed 2 the loss is twice that at speed 1.
    expect(hen._maxHP - hen._curHP).toBe(poison.value * poison.time * speed);
    expect([hen._buffArr, effectsOn(hen)]).toEqual([[], 0]);
  });

  test('wounds bleed also while they are renewed faster than they tick', () => {
    const fight = arena();
    const hen = fight.place(5);
    // The cuts come half a second apart, faster than the wound ticks. If renewing a wound also
    // restarted its tick, the hen would never bleed here.
    for (let cut = 0; cut < 5; cut++) {
      hen.setCXBuff(525, buffsOf('liuxue')[0].id, 100, 'bleed');
      fight.run(0.5);
    }
    expect([hen._curHP < hen._maxHP, effectsOn(hen)]).toEqual([true, 1]);
  });

  test('a tap makes an enemy the target of the generals who reach it', () => {
    const fight = arena({ seats: bystanders });
    fight.place(5, 5000);
    const tapped = fight.place(5, 5000, 6);
    fight.player.tap(tapped.node);
    expect([fight.general(14)._target === tapped, fight.field._fireNode?.parent === tapped.node]).toEqual([
      true,
      true,
    ]);
    expect(fight.general(1)._target).not.toBe(tapped);
  });
});

describe('states', () => {
  // Each gets 1, 1.5 and 0.5 s at once. Enemy 5 is held for the longest, 1.5 s, while for enemy
  // 500 the first two add up to 2.5 s; the last adds nothing to either.
  test.each([[5, 1.5], [500, 2.5]])('stuns of 1 s and 1.5 s hold enemy %d for %d s', (id, seconds) => {
    const fight = arena();
    const unit = fight.place(id);
    for (const stun of [1, 1.5, 0.5]) unit.showXY(stun);
    expect(fight.until(() => !unit.controls.isStunned).seconds).toBeCloseTo(seconds, 1);
    expect(effectsOn(unit)).toBe(0);
  });

  test('three freezes of 2 s thaw two ticks late, and not during a pause', () => {
    const fight = arena();
    const hen = fight.place(5);
    for (let count = 0; count < 3; count++) hen.freeze(2);
    fight.field.setPause(true);
    fight.run(5).field.setPause(false);
    // Three times 2 s make 6, and two late ticks bring it to 8. The 5 s of the pause must not be
    // taken off, or the thaw would come after 3.
    expect(fight.until(() => !hen.isFrozen).seconds).toBeCloseTo(8, 1);
  });

  test('only the strongest slow counts, less the resistance of the slowed', () => {
    const fight = arena();
    const slows = buffsOf('smovespeed');
    const strongest = slows[slows.length - 1];
    const lost = [1, 28, 124, 512].map((id) => {
      const unit = fight.place(id);
      for (const { id } of [slows[0], strongest, strongest]) unit.addBuff(id);
      // Gives the slowdown as a percentage of the strongest buff's full effect: a loss of 60 on a
      // speed of 200 with a value of 30 is 60 / 200 / 30 * 10,000 = 100. Enemy 28 is immune, the
      // last two lose half.
      return Math.round(Math.abs(unit.buffs.moveSpeed) / unit.walker._speed / strongest.value * 10_000);
    });
    expect(lost).toEqual([100, 0, 50, 50]);
  });

  test('renewed armour breaks of two skills each end together, after their last copy', () => {
    const fight = arena();
    const hen = fight.place(5);
    const [first, second] = buffsOf('pdefence');
    hen.addBuff(first.id, 524);
    hen.addBuff(second.id, 533);
    fight.run(1);
    hen.addBuff(first.id, 524);
    fight.run(first.time - 0.5);
    // This is half a second past the first copy's own time. Both copies must still be there, as
    // the older one is held until the renewed one runs out.
    expect(hen._buffArr.filter((id) => id === first.id)).toHaveLength(2);
    fight.run(second.time + 1);
    expect([hen._buffArr, effectsOn(hen)]).toEqual([[], 0]);
  });

  test('stripping takes the strengthening buffs with their marks, and leaves the others', () => {
    const hen = arena().place(5);
    const [haste, armour, broken] = (['movespeed', 'defence', 'pdefence'] as const).map((kind) =>
      buffsOf(kind)[0].id
    );
    for (const id of [haste, armour, broken]) hen.addBuff(id);
    hen.setClearZYBuff();
    expect([hen._buffArr, hen.buffs.moveSpeed, hen.marks.has('haste')]).toEqual([[broken], 0, false]);
  });

  test("the lord's frost freezes all and drains only plain chickens; his swords stun and wound", () => {
    const fight = arena();
    const [hen, boss] = [fight.place(5), fight.place(110)];
    for (const unit of [hen, boss]) unit.setHeroSkill(2010);
    fight.run(1.1);
    expect([hen.isFrozen, boss.isFrozen, hen.health.share, boss.health.share]).toEqual([true, true, 0.95, 1]);
    boss.setHeroSkill(2012);
    expect([boss.controls.isStunned, boss.health.share]).toEqual([true, 0.9]);
    expect(fight.run(15).units.some((unit) => unit.controls.isStopped)).toBe(false);
  });
});

test("the lord's horn lays its buff on an enemy for its time", () => {
  const fight = arena({ speed: 2 });
  const hen = fight.place(5);
  const horn = buffOf(2011)!;
  hen.setHeroSkill(2011);
  expect(hen._buffArr).toEqual([horn.id]);
  expect(fight.until(() => hen._buffArr.length === 0).seconds).toBeCloseTo(horn.time / 2, 1);
});

describe('effects', () => {
  test('in a storm of hits no number covers another, and the greatest gets through', () => {
    const fight = arena();
    const flock = [2, 2, 3, 3, 4].map((column) => fight.place(5, 1e6, column));
    const { shown } = FloatingNumbers.on(fight.field.numberNode);
    for (let step = 0; step < 120; step++) {
      for (const hen of flock) strike(hen, chance.int(1000, 9000), { crit: 20 });
      // A note keeps the height at which it was born, so its present place is that plus its rise
      // since then. The copies leave the real notes untouched.
      const standing = shown.map((note) => ({ ...note, y: note.y + risen(timers.now - note.born) }));
      const covered = standing.filter((one) =>
        standing.some((other) =>
          one !== other && Math.abs(one.x - other.x) < (one.width + other.width) / 2
          && Math.abs(one.y - other.y) < (one.height + other.height) / 2
        )
      );
      // Asking for at least three standing numbers keeps the overlap check from passing on an
      // almost empty field.
      expect([standing.length >= 3, covered]).toEqual([true, []]);
      fight.player.step();
    }
    strike(flock[0], 1e6);
    expect(numbersOn(flock[0]).at(-1)?.[0]).toBe(connection.DamageMax);
  });

  test("a zone's buff and marks end with it", () => {
    const fight = arena();
    const [centre, near, far] = [2, 3, 6].map((column) => fight.place(5, 1, column));
    // The row is copied with its own reach and time, so the test doesn't hang on the table: 150
    // takes in column 3 but not column 6, and the checks at 1 s and 3.1 s lie on either side of
    // the end.
    const buff = { ...buffsOf('sattack')[0], distance: 150, time: 3 };
    startBuffZone(fight.field.gameNode, centre, 'textrue/bullet/skill_035', buff, 'enemy');
    fight.run(1);
    expect([near._buffArr, effectsOn(near), far._buffArr]).toEqual([[buff.id], 1, []]);
    fight.run(2.1);
    expect([near._buffArr, effectsOn(near)]).toEqual([[], 0]);
  });

  test('stacks lapse with their marks when no further hit comes', () => {
    const fight = arena();
    const hen = fight.place(5);
    const stacks = new HitStacks(hen, 2.5);
    for (let hit = 0; hit < 2; hit++) {
      stacks.show(stackMark(hen, stacks.add()));
      fight.run(2);
    }
    // At 4 s the second hit is 2 s old, inside the span of 2.5, so it has kept the first stack
    // alive too. After 0.6 s more it is 2.6 s old and both lapse.
    expect([stacks.count, effectsOn(hen)]).toEqual([2, 2]);
    fight.run(0.6);
    expect([stacks.count, effectsOn(hen)]).toEqual([0, 0]);
  });

  test('a chicken carried back to its start loses health on arrival, and walks again', () => {
    const fight = arena({ seats: { 8: { id: 57, rank: 1 } } });
    const breaker = fight.spawn(12, 50);
    fight.until(() => !breaker.walker._isMove);
    breaker.setSkillMove(undefined, 5701, fight.general(57));
    // The place on the road goes back to 0 at once, but the health is still whole: the loss
    // belongs to the arrival, not to the call.
    expect([breaker.walker._roadIndex, breaker.health.share]).toEqual([0, 1]);
    fight.run(2);
    expect([breaker.walker._roadIndex > 0, breaker.health.share < 1]).toEqual([true, true]);
  });
});
