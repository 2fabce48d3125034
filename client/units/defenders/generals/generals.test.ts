/*
 * Puts generals into simulated battles and checks what comes of them, first as full fights against
 * a mixed wave, then one skill at a time. Most tests build a drill, which holds one general and
 * some dummies, move it on with run or untilBigSkill, and read hits, buffs or stats off it. These
 * calls change the same drill, so the order of reads and runs inside an expectation matters. Where
 * the drill keeps no record of something, a test puts its own function in place of a dummy's
 * method. The last group counts over 100 seconds and accepts a range, since chance plays a part
 * there.
 */
import { generalNpc } from '#content/tables/generals/cast';
import { TOP_LEVEL } from '#content/tables/generals/growth';
import { TOP_RANK } from '#rules/generals/growth';
import { battle, nextBattle } from '#testing';
import { type Drill, drill, type DrillOptions } from '#testing/drill';
import { describe, expect, test } from 'vitest';
import { buffRow, levelBuffs, skillRow } from '../../rows.ts';
import type { Unit } from '../../unit.ts';

/** Three chickens within everyone's reach, and one that only skills of the whole field reach. */
const crowd: DrillOptions['dummies'] = [[0, -116], [-60, -116], [60, -116], [0, 560]];
/**
 * Indices into crowd: 0 to 2 are the dummies within reach, 3 is the far one at y 560.
 */
const NEAR = [0, 1, 2];
const ALL = [0, 1, 2, 3];

const kinds = (unit: Unit) => unit._buffArr.map((id) => buffRow(id)?.type);
/**
 * Hits name their dummy by index. The default sort compares as text, which is right for indices of
 * one digit.
 */
const struckBy = (d: Drill, skill: number) => [...new Set(d.hitsOf(skill).map(({ on }) => on))].sort();
const hitsOn = (d: Drill, skill: number, dummy: number) =>
  d.hitsOf(skill).filter(({ on }) => on === dummy).length;

test.each([[1, 0], [TOP_LEVEL, TOP_RANK]])(
  'every general fights a battle at level %i, rank %i',
  (level, rank) => {
    const { player } = battle();
    // The second row of the table has a rank above zero, so its waves carry 1,000,000 where the
    // first row has 20.
    const wave = [1, 6, 7, 10, 24, 100, 500].map((id, turn): [number, number, number, number] => [
      id,
      rank ? 1_000_000 : 20,
      0.5,
      turn % 2,
    ]);
    for (const { id, name } of generalNpc) {
      const b = nextBattle(player, { seats: { 4: id }, level, rank, wave, speed: 2, seed: id });
      let hurt = false;
      // The callback returns nothing, so it cannot end the run itself; it only looks at the
      // enemies as the battle goes on.
      b.until(() => {
        for (const { _curHP, _maxHP } of b.enemies) {
          if (!Number.isInteger(_curHP)) throw new Error(`${name} leaves a health of ${_curHP}.`);
          // Once true, this stays true, even after the wounded enemy has left the field.
          hurt ||= _curHP < _maxHP;
        }
      }, 120);
      // The name stands on both sides so that a failure tells which general of the loop it was.
      expect({ name, hurt, ended: b.outcome !== undefined }).toEqual({ name, hurt: true, ended: true });
    }
  },
  180_000,
);

describe('a big skill', () => {
  // The options are spread last, so a test can replace the rank of 7 or the crowd.
  const cast = (id: number, options: DrillOptions = {}) =>
    drill(id, { rank: 7, dummies: crowd, ...options }).untilBigSkill();

  test.each<[name: string, id: number, struck: number[], hitsOnLast: number]>([
    ['张飞', 6, NEAR, 1],
    ['吕布', 7, NEAR, 1],
    ['赵云', 10, NEAR, 6],
    ['周瑜', 13, NEAR, 7],
    ['周泰', 19, NEAR, 3],
    ['曹操', 23, NEAR, 5],
    ['司马懿', 24, NEAR, 1],
    ['典韦', 25, NEAR, 1],
    ['甘宁', 32, NEAR, 1],
    ['祝融', 36, NEAR, 6],
    ['马超', 37, NEAR, 1],
    ['庞统', 38, NEAR, 1],
    ['水镜先生', 46, ALL, 1],
    ['文丑', 49, NEAR, 1],
    ['夏侯惇', 50, NEAR, 1],
    ['孙坚', 55, NEAR, 2],
    ['左慈', 56, NEAR, 5],
    ['刘禅', 58, NEAR, 7],
    ['马岱', 59, ALL, 10],
    ['曹植', 60, ALL, 4],
    ['高顺', 63, NEAR, 10],
  ])('of %s (%i) strikes %j, the last of them %i times', (_, id, struck, times) => {
    // The list must match exactly, so a stray hit on the far dummy fails as well. For NEAR the
    // count is taken on dummy 2, for ALL on dummy 3.
    const d = cast(id).run(12);
    expect([struckBy(d, id), hitsOn(d, id, struck[struck.length - 1])]).toEqual([struck, times]);
  });

  const selfBuffing = [7, 9, 20, 27, 28, 32, 33, 34, 35, 44, 51, 52, 53, 54, 61, 62];
  test.each(generalNpc.filter(({ id }) => selfBuffing.includes(id)))(
    'of $name buffs the caster for a while',
    ({ id }) => {
      const d = cast(id);
      // Which buffs to expect depends on the skill level, so they are looked up from the general's
      // own and not written out here.
      const buffs = levelBuffs(skillRow(id)!, d.general._sLevel);
      expect(d.general._buffArr).toEqual(expect.arrayContaining([...buffs]));
      // By 10.1 seconds after the cast none of the skill's buffs may be left; others may remain.
      expect(d.run(10.1).general._buffArr.filter((buff) => buffs.includes(buff))).toEqual([]);
    },
  );

  test.each([
    ['吕布', 7, 'pdefence'],
    ['曹操', 23, 'smovespeed'],
    ['司马懿', 24, 'pdefence'],
    ['典韦', 25, 'liuxue'],
    ['庞统', 38, 'tfattack'],
    ['郭嘉', 39, 'smovespeed'],
  ])(
    'of %s (%i) leaves %s on those near',
    (_, id, kind) => {
      const { dummies } = cast(id).run(1.5);
      // The far dummy must stay without the buff, which shows that the skill has a limited reach.
      expect(dummies.map((dummy) => kinds(dummy).some((carried) => carried === kind))).toEqual([
        true,
        true,
        true,
        false,
      ]);
    },
  );

  test.each(
    [['陆逊', 16, [3]], ['诸葛亮', 26, [3, 2]], ['华佗', 47, [3, 2]], ['吴国太', 61, [3, 2]]] as const,
  )(
    'of %s (%i) strengthens %j',
    (_, id, helped) => {
      // The keys are seats and the values general ids: general 3 sits in seat 3 and general 2 in
      // seat 0.
      const d = cast(id, { seats: { 3: 3, 0: 2 } });
      // The filter walks 3 before 2, so the table has to list the helped in that order too.
      expect([3, 2].filter((ally) => d.seated(ally)._buffArr.length > 0)).toEqual(helped);
    },
  );

  test('of 周泰 stuns only as the last slam lands', () => {
    const d = cast(19, { rank: 3 });
    const stuns: [number, number][] = [];
    // This takes the place of the real stun and notes its length with the hits landed so far.
    // Stuns of half a second or less are left out.
    d.dummies[0].showXY = (seconds) => seconds > 0.5 && stuns.push([seconds, hitsOn(d, 19, 0)]);
    d.run(3);
    // One long stun of 2 seconds, noted when the third hit had been counted.
    expect(stuns).toEqual([[2, 3]]);
  });

  test('of 徐庶 frees and guards all, even while he is stunned', () => {
    const d = drill(40, { rank: 5, seats: { 3: 1 } }).run(19);
    const ally = d.seated(1);
    // The stuns begin at 19 seconds and last 30, so the skill due at about 20 has to go off in the
    // middle of them.
    for (const general of [d.general, ally]) general.showXY(30);
    expect(d.untilBigSkill().battle.seconds).toBeCloseTo(20, 0);
    // A fresh stun after the cast tests the guard, not just the release.
    ally.showXY(30);
    expect([d.general.controls.isHeld, ally.controls.isHeld]).toEqual([false, false]);
  });

  test('of 孙策 takes off only the gain that is still there', () => {
    const d = drill(44, { rank: 3, seats: { 3: 3, 5: 2 } });
    const { general } = d;
    const { attack } = general._heroSxData;
    d.untilBigSkill();
    // The gain is reckoned from the base attack, not from the current one, which may already hold
    // other bonuses.
    expect(general._heroSxData.attack).toBeCloseTo(attack + general.baseAttack * 0.8);
    expect(d.run(6).general._heroSxData.attack).toBeCloseTo(attack);
    // Computing the stats anew in the middle of the gain gives him stats without it. If the timer
    // then took the gain off those, he would end below his starting attack.
    d.untilBigSkill().general.updateSX();
    expect(d.run(6).general._heroSxData.attack).toBeCloseTo(attack);
  });

  test('of 颜良 cuts whoever stands on the circle twice a turn, for its time', () => {
    const d = cast(48, { dummies: [[0, -130]] }).run(13);
    // 12 seconds at 220 degrees a second make 7.33 turns, so about 14.67 cuts. A precision of -0.5
    // allows a difference of just under 1.59, hence 14 to 16 cuts pass.
    expect(d.hitsOf(48).length).toBeCloseTo(2 * 12 * 220 / 360, -0.5);
    expect(d.general.nodes.dartPar.children).toEqual([]);
  });

  test('of 曹仁 strengthens his blades while it lasts, and no longer', () => {
    const d = cast(51, { dummies: [[-78, 60]] });
    const seen = new Set<string>();
    d.general.setJiaoxie(100);
    d.dummies[0].byAttack = ({ general, node, _heroSxData }) => {
      // Hits that come from the general's own node are skipped, which leaves those of the blades.
      if (node !== general?.node) seen.add(_heroSxData._buffArr.map((id) => buffRow(id)?.type).join());
    };
    d.run(0.1);
    // What was noted in the first tenth of a second is thrown away.
    seen.clear();
    d.run(14);
    // A set keeps the order of first entry, so this also proves that the strengthened blades came
    // before the plain ones.
    expect([...seen]).toEqual(['attack,xy', '']);
  });

  test('is called out, and its wave runs as far as it reaches', () => {
    const d = cast(6);
    const { field, player } = d.battle;
    expect(player.sees('咆哮')).toBe(true);
    d.battle.until(() => d.hitsOf(6).length > 0);
    // One wave alone may lie on the ground, and its scale times 200 gives its reach of 155.
    expect(field.groundNode.children.map(({ scale }) => 200 * scale)).toEqual([155]);
    // The run stands first in the array, so the ground is looked at after those 1.5 seconds.
    expect([d.run(1.5).battle.player.sees('咆哮'), field.groundNode.children]).toEqual([false, []]);
  });

  test('of 袁绍 counts the nations on the field', () => {
    // Four generals are on the field but three copies are expected, so counting heads instead of
    // nations would fail.
    expect(cast(52, { seats: { 3: 3, 5: 4, 1: 14 } }).general._buffArr).toEqual([15203, 15203, 15203]);
  });

  test('of 夏侯渊 changes his skin for its time', () => {
    const d = cast(54);
    expect([d.general._wjSkinId, d.run(8.1).general._wjSkinId]).toEqual(['s1', 't1']);
  });

  test('of 孙坚 freezes', () => {
    expect(cast(55).dummies.map(({ isFrozen }) => isFrozen)).toEqual([true, true, true, false]);
  });

  test('of 姜维 fetches chickens onto the lane in front of him', () => {
    const d = drill(57, { rank: 3 }).run(1);
    const { general, dummies: [dummy] } = d;
    general.showWGTskill();
    expect(d.untilBigSkill().hitsOf(57)).toHaveLength(1);
    // The difference is positive: the chicken ends above him, in the row that getMyPosKong
    // searches.
    expect(dummy.node.y - general.node.y).toBe(116);
  });

  test('of 吴国太 readies the others', () => {
    const d = drill(61, { rank: 3, seats: { 0: 6 } }).run(1);
    d.general.showWGTskill();
    d.untilBigSkill().run(1.1);
    expect([d.seated(6).cdpro.isReady, d.general.cdpro.isReady]).toEqual([true, false]);
  });

  test('of 高顺 starts its beats again when it is cast during them', () => {
    const d = cast(63).run(4);
    d.general.showWGTskill();
    // Ten is what one undisturbed cast gives in the table above, so the beats of the broken-off
    // cast must not run on beside the new ones.
    expect(hitsOn(d.untilBigSkill().run(12), 63, 0)).toBe(10);
    expect(d.general.nodes.effect.children).toEqual([]);
  });
});

describe('a normal attack', () => {
  /** The numbers of hits that each of the first attacks makes. */
  function volleys(id: number, count: number, options: DrillOptions = {}): number[] {
    const d = drill(id, { dummies: crowd, ...options });
    const sizes: number[] = [];
    d.general._heroSxData.aspd = 20;
    // The windows close at 4.5, 9.5, 14.5 seconds and so on, and each is meant to hold one attack.
    // The splice empties the list, so that no hit is counted in two windows.
    while (sizes.length < count) sizes.push(d.run(sizes.length ? 5 : 4.5).hits.splice(0).length);
    return sizes;
  }

  // Each number is one attack. In 1, 1, 3, 1 the third attack bursts and catches all three dummies
  // near; the length of the list sets how many attacks are watched.
  test.each<[name: string, id: number, rank: number, hits: number[]]>([
    ['甄姬', 4, 0, [5]],
    ['吕布', 7, 0, [1, 1, 3, 1]],
    ['蔡文姬', 18, 0, [3]],
    ['曹操', 23, 0, [5]],
    ['曹操', 23, 1, [10]],
    ['甘宁', 32, 0, [1]],
    ['甘宁', 32, 1, [2]],
    ['祝融', 36, 0, [6]],
    ['庞统', 38, 0, [3]],
    ['丁奉', 42, 0, [1, 1, 3, 1]],
    ['孙策', 44, 0, [1, 1, 1, 3, 1]],
    ['文丑', 49, 0, [1, 1, 1, 3, 1]],
    ['夏侯惇', 50, 0, [1, 2, 3, 3, 3, 3, 1]],
    ['夏侯渊', 54, 0, [4]],
    ['孙坚', 55, 0, [1, 1, 1, 3, 1]],
  ])('of %s (%i) at rank %i hits %j times', (_, id, rank, hits) => {
    expect(volleys(id, hits.length, { rank })).toEqual(hits);
  });

  test('hops no further when its target stands alone', () => {
    expect(volleys(4, 1, { dummies: [[0, -116]] })).toEqual([1]);
  });

  test('of 孙权 hits three at most', () => {
    expect(volleys(31, 1, { dummies: [[0, -116], [20, -116], [40, -116], [60, -116]] })).toEqual([3]);
  });

  test('of 张任 hits each in its line once, and of 张辽 twice', () => {
    // Two hits with three dummies: the pair on the right shares a line, while the third stands on
    // the other side.
    expect(volleys(45, 2, { dummies: [[90, -20], [200, -20], [-100, -20]] })).toEqual([2, 2]);
    expect(volleys(22, 2, { dummies: [[90, -20]] })).toEqual([2, 2]);
  });

  test('of 刘备 is helped by the sword before it', () => {
    const d = drill(8);
    const carried: number[][] = [];
    d.dummies[0].byAttack = ({ _heroSxData }) => carried.push(_heroSxData._buffArr);
    d.run(3.5);
    // The first sword flies without help. Its arrival leaves 10802 for the second, whose arrival
    // leaves 10801 for the third.
    expect(carried).toEqual([[], [10802], [10801], [10802]]);
  });

  test('of 许褚 stacks up to twenty times, until he pauses', () => {
    const d = drill(20);
    const { attack } = d.general._heroSxData;
    // Twenty stacks add 1.6 times the attack, or 8 percent apiece.
    expect(d.run(25).general._heroSxData.attack).toBeCloseTo(attack * 2.6);
    d.general.showXY(5);
    expect(d.run(2.6).general._heroSxData.attack).toBe(attack);
  });

  test('of 孙尚香 bursts at the third mark, for fifteen times her attack at most', () => {
    const d = drill(53, { rank: 1 });
    const lostAfter = (hits: number) => {
      // The same battle runs on from call to call, so the numbers asked for must rise.
      d.battle.until(() => d.hits.length === hits);
      return d.damage;
    };
    const { attack } = d.general._heroSxData;
    expect(lostAfter(2)).toBeLessThan(4 * attack);
    // A precision of -0.6 allows a difference of just under 2, so roughly 17 to 21 times the
    // attack passes.
    expect(lostAfter(3) / attack).toBeCloseTo(19, -0.6);
  });

  test.each([['左慈', 56, 5601, 5], ['曹植', 60, 6001, 10]] as const)(
    'of %s (%i) is joined from rank 1 by the skill %i every %i s',
    (_, id, skill, every) => {
      const times = (rank: number, speed: number) =>
        drill(id, { rank, speed }).run(2 * every + 0.5).hitsOf(skill).length;
      // At double speed the same run covers twice the battle time: for 5 seconds, 10.5 become 21,
      // which hold four casts.
      expect([times(0, 1), times(1, 1), times(1, 2)]).toEqual([0, 2, 4]);
    },
  );

  test('of 姜维 is joined by a star that sends a chicken back, less a quarter of its health', () => {
    // The stars come every 15 seconds, and 19 leave time for their delay and the way back.
    const d = drill(57, { rank: 1 }).run(19);
    const [dummy] = d.dummies;
    expect(dummy.node.position).toEqual(d.battle.field._roadObjArr[0][2].node.position);
    expect(dummy._curHP / dummy._maxHP).toBeCloseTo(0.75);
  });

  test('of 左慈 bursts as well on a tall boss, though the ball meets the top of his box', () => {
    const hitsOnHeight = (height: number) => {
      const d = drill(56, { dummies: [[0, -200]] });
      d.dummies[0].node.height = height;
      return d.run(15).hitsOf(556).length;
    };
    expect(hitsOnHeight(160)).toBe(hitsOnHeight(100));
  });

  test("of 曹仁's blades cuts a tall boss once a thrust, not at every step", () => {
    const d = drill(51, { dummies: [[-78, -116]] });
    d.dummies[0].node.height = 300;
    d.general.setJiaoxie(100);
    expect(d.run(3).hitsOf(551).length).toBeLessThan(25);
  });

  test.each([2, 2.5])("of 曹仁's blades keeps pace with a battle at speed %f", (speed) => {
    const cuts = (at: number) => {
      const d = drill(51, { speed: at, dummies: [[-78, 60]] });
      d.general.setJiaoxie(100);
      // Dividing by the speed gives 12 seconds of battle either way, as in 4.8 seconds at speed
      // 2.5.
      return d.run(12 / at).hitsOf(551).length;
    };
    // The ratio may stray from 1 by just under 0.16.
    expect(cuts(speed) / cuts(1)).toBeCloseTo(1, 0.5);
  });

  test('of 曹仁 is joined by the blades of the fences beside him, until he leaves', () => {
    const d = drill(51, { dummies: [[-78, 60]] });
    const fence = d.battle.field._roadObjArr[5][2];
    d.general.setJiaoxie(100);
    expect(d.run(3).hitsOf(551).length).toBeGreaterThan(1);
    d.general.node.destroy();
    expect(d.run(0.1).battle.player.findAll('dartItem')).toEqual([]);
    // The blades must go without taking the fence with them.
    expect(fence.node.active).toBe(true);
  });
});

describe('the sum of 100 seconds', () => {
  /** `drainFactor` is the most that a share of the chicken's health was taken at once. */
  const counted = { hits: 0, casts: 0, turnedBack: 0, stuns: 0, hoops: 0, drainFactor: 0 };
  type Tally = typeof counted;

  /** `health` is the share that the chickens have left. */
  function tally(id: number, health: number): Tally {
    const d = drill(id, { rank: 3, dummies: crowd });
    // A copy for this call, or the counts of one general would carry over to the next.
    const total = { ...counted };
    let wasCasting = false;
    for (const dummy of d.dummies) {
      // The originals are kept before they are replaced, and called with the dummy as their this,
      // so the battle goes on as usual while it is counted.
      const { marchBack, showXY, hold, setHPpercent } = dummy;
      // With a health of 0.15, 85 percent is taken at the start, which puts the dummy under the
      // 0.2 where 华雄 takes double.
      dummy.loseHealth(dummy._maxHP * (1 - health));
      dummy.marchBack = (...march) => (total.turnedBack++, marchBack.apply(dummy, march));
      dummy.showXY = (...stun) => (total.stuns++, showXY.apply(dummy, stun));
      dummy.hold = (kind, seconds) => {
        if (kind === 'hoop') total.hoops++;
        hold.call(dummy, kind, seconds);
      };
      dummy.setHPpercent = (skill, attacker, factor = 1) => {
        total.drainFactor = Math.max(total.drainFactor, factor);
        setHPpercent.call(dummy, skill, attacker, factor);
      };
    }
    d.battle.until(() => {
      const isCasting = d.general.body.getCurrent()?.name === 'skill';
      // Counts the moment the animation begins; without wasCasting a single cast would count again
      // at each look.
      if (isCasting && !wasCasting) total.casts++;
      wasCasting = isCasting;
    }, 100);
    return { ...total, hits: d.hits.length };
  }

  // What ends, rests or comes by chance shows only in its sum. A small rebalancing stays within these bounds.
  test.each<[name: string, id: number, counted: keyof Tally, least: number, most: number, health?: number]>([
    ['刘备', 8, 'stuns', 8, 32],
    ['赵云', 10, 'casts', 4, 6],
    ['貂蝉', 11, 'stuns', 22, 50],
    ['许褚', 20, 'stuns', 18, 45],
    ['典韦', 25, 'hits', 155, 245],
    ['诸葛亮', 26, 'turnedBack', 8, 16],
    ['黄月英', 30, 'hits', 120, 185],
    ['吕蒙', 34, 'hits', 130, 210],
    ['孟获', 35, 'stuns', 35, 85],
    ['庞统', 38, 'hoops', 20, 45],
    ['张郃', 41, 'hits', 140, 220],
    ['袁绍', 52, 'hits', 200, 310],
    ['夏侯渊', 54, 'hits', 1000, 1400],
    ['姜维', 57, 'stuns', 7, 45],
    ['曹植', 60, 'hits', 180, 280],
    ['华雄', 62, 'hits', 170, 300],
    ['华雄, against the dying,', 62, 'drainFactor', 2, 2, 0.15],
    ['华雄, against the hale,', 62, 'drainFactor', 1, 1],
  ])('of %s (%i) has its usual %s', (_, id, what, least, most, health = 1) => {
    const { [what]: count } = tally(id, health);
    // Both bounds are included, so equal ones, like 2 and 2 for drainFactor, demand that exact
    // value.
    expect(count).toBeGreaterThanOrEqual(least);
    expect(count).toBeLessThanOrEqual(most);
  });
});
