/*
 * Plays whole battles in miniature to hold a general's behaviour fast: his attack cycle, the
 * controls that stop him, his buffs and what a finger does to him. A test sets up a `drill` with
 * one general and some dummies, changes his stats or state directly, lets battle time run and then
 * reads his hits, sounds or controls. `run` hands the drill back, so it can stand inside an
 * expectation, where the order of the entries is the order of events.
 */
import { describeSkill } from '#client/lord/profile/skills';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { assets, touch } from '#engine';
import { featureServices } from '#shared/featureServices';
import { lordSkillRow } from '#shared/lord/lordSkills';
import { startGame } from '#testing';
import { controller } from '#testing/battle';
import { type Drill, drill } from '#testing/drill';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { buffRow } from '../rows.ts';

const cleanse = (d: Drill) =>
  d.general.byLordSkill(vv.gameMgr.zSkillList.find(({ id }) => id === 7)!, 607001);
/**
 * Sorted from weak to strong, so the first and last entries are the two extremes.
 */
const slows = () =>
  vv.gameMgr.buffList.filter(({ type }) => type === 'sattackspeed').sort((a, b) => a.value - b.value);

/** Seconds until the general is free again. */
function heldFor(d: Drill): number {
  // Takes the difference, so time the battle has already run does not count.
  const start = d.battle.seconds;
  return d.battle.until(() => !d.general.controls.isHeld).seconds - start;
}

test('a volley is heard once where it lands, and every chicken has a last word', () => {
  const d = drill(53, { dummies: [[0, -116], [40, -116], [80, -116], [120, -116]] }).run(10);
  const { heard } = d.battle.player.device;
  const timesHeard = (name: string) =>
    heard.filter((sound) => sound === assets.get('sound', 'sound', name)).length;
  const volleys = timesHeard('shejian');
  expect(volleys).toBeGreaterThan(5);
  // Four dummies stand in reach, so a volley must land on more than three of them on average.
  expect(d.hits.length).toBeGreaterThan(3 * volleys);
  // One landing sound for each volley, not for each hit. A volley still in the air at the end may
  // leave the counts one apart.
  expect(Math.abs(timesHeard('hit1') - volleys)).toBeLessThan(2);
  for (const dummy of d.dummies) dummy.loseHealth(dummy._curHP);
  d.run(1);
  expect(timesHeard('jijiao1')).toBe(d.dummies.length);
});

test('a general is glass for as long as a chicken stands behind him', () => {
  const d = drill(1, { dummies: [[0, 40]] }).run(1);
  const { body } = d.general.nodes;
  const before = body.opacity;
  // Brings the chicken from 40 above the general to 160 below him, so it no longer stands behind.
  d.dummies[0].node.y -= 200;
  expect([before < 200, d.run(1) && body.opacity]).toEqual([true, 255]);
});

describe('the attack cycle', () => {
  // Battle speed 2 doubles the blows. Attack speed 900 gives 38 and not the 90 that proportion
  // would ask for, so there is a ceiling; a negative one still gives a blow.
  test.each([[80, 1, 8], [80, 2, 16], [900, 1, 38], [-5, 1, 1]])(
    'at an attack speed of %i and battle speed %i makes %i blows in ten seconds',
    (aspd, speed, blows) => {
      const d = drill(1, { speed });
      d.general._heroSxData.aspd = aspd;
      expect(d.run(10).hits).toHaveLength(blows);
    },
  );

  test('loses no blow on a device that draws few frames', () => {
    const [swift, slow] = [10, 500].map((milliseconds) => {
      const d = drill(1);
      let time = 0;
      // Each look at the clock moves it on by 10 or 500 milliseconds, which stands for a swift and
      // a slow device.
      d.battle.player.device.now = () => time += milliseconds;
      return d.run(20).hits;
    });
    expect(slow).toEqual(swift);
  });

  test('keeps its target while that is in range, then takes the nearest', () => {
    const d = drill(2, { dummies: [[0, -116], [100, -116], [150, -116]] }).run(1);
    const [first, , third] = d.dummies;
    // The third dummy is now 10 nearer than the first, yet the first must stay the target.
    third.node.setPosition(first.node.x, first.node.y + 10);
    expect(d.run(2).general._target).toBe(first);
    // Out of range at last, the first gives way to the third, which is nearer than the second at
    // 100 to the side.
    first.node.y -= 400;
    expect(d.run(2).general._target).toBe(third);
  });

  test('falls back on the normal attack while the big skill does not reach', () => {
    const d = drill(28, { rank: 3, dummies: [[240, -30]] }).run(20);
    // The big skill is still waiting unused after 20 seconds, while a hit later than second 19
    // shows that normal attacks go on.
    expect([d.general.cdpro.isReady, d.hits.at(-1)!.at > 19]).toEqual([true, true]);
  });

  // A quarter off 20 leaves 15. Speed 1.5 gains nothing over speed 1, and at speed 2 the 7.5
  // becomes 8 whole ticks.
  test.each([[1, 15], [1.5, 15], [2, 8]])(
    'at speed %f cools 20 s less a quarter down in %i ticks',
    (speed, ticks) => {
      const d = drill(6, { rank: 3, speed });
      d.general._heroSxData.CDreductionpro = 25;
      d.general.getZYBuffData();
      expect(d.battle.until(() => d.general.cdpro.isReady).seconds).toBeCloseTo(ticks, 1);
    },
  );

  // A shot to the left is mirrored in y, or its picture would fly upside down.
  test.each([[200, 1], [-200, -1]])('keeps a shot at %i px the right way up', (x, way) => {
    const { battle } = drill(24, { dummies: [[x, 0]] });
    expect(battle.until(() => battle.player.find('bullet')).player.find('bullet')?.scaleY).toBe(way);
  });

  test('loses its shots in a pause, and cools no further', () => {
    const d = drill(27, { rank: 3, dummies: [[240, -30]] });
    const { field, player } = d.battle;
    // Pauses only once a shot is in the air, so the test covers a shot that is lost on its way.
    d.battle.until(() => player.find('bullet'));
    field.setPause(true);
    d.run(30);
    expect([player.findAll('bullet'), d.hits, d.general.cdpro.isReady]).toEqual([[], [], false]);
  });
});

describe('controls', () => {
  test('a stun breaks off the attack, and a shorter one leaves the rest', () => {
    // Long enough to begin an attack, too short for it to land.
    const d = drill(1).run(0.05);
    d.general.showXY(3);
    d.general.showXY(1);
    // The second stun of 1 neither cuts the 3 short nor is added to them.
    expect(heldFor(d)).toBeCloseTo(3, 1);
    expect(d.hits).toEqual([]);
  });

  test("are halved after the lord's cleanse, and shortened by immunity", () => {
    const d = drill(1);
    d.general.paralyse(9);
    cleanse(d);
    d.general._heroSxData.immunitypro = 0.2;
    d.general.showXY(4);
    // The stun of 4 is halved to 2 by the cleanse, and immunity of 0.2 takes a fifth off that,
    // which leaves 1.6.
    expect([d.general.controls.paralysis.isOn, d.general.controls.stun.left]).toEqual([false, 1.6]);
  });

  test('a cleanse takes the marks of paralysis and lock off too', () => {
    const d = drill(1);
    const marks = () => d.general.node.children.filter(({ name }) => name === 'effect').length;
    // Counted first, because the general's prefab already has a child named effect.
    const before = marks();
    d.general.paralyse(9);
    d.general.lock(9);
    expect(marks()).toBe(before + 2);
    d.general.setClearBuff();
    // The marks are given 0.6 seconds to disappear.
    expect(d.run(0.6) && marks()).toBe(before);
  });

  test('immunity refuses stun and freeze, but no disarm', () => {
    const d = drill(1);
    d.general.addBuff(4001);
    d.general.showXY(3);
    d.general.setBingD(3);
    d.general.setJiaoxie(3);
    // Disarm does not count as being held, but it stops the blows: none by 2.9 seconds, one by 4.
    expect([d.general.controls.isHeld, d.run(2.9).hits.length, d.run(1.1).hits.length]).toEqual([
      false,
      0,
      1,
    ]);
  });

  test('a taunter beyond range keeps the general idle', () => {
    const d = drill(1, { dummies: [[0, -116], [0, 400]] });
    d.general.setChaoFeng(d.dummies[1]);
    // The dummy within reach is left alone for 3.4 seconds because the taunt points at the far
    // one. By 4.5 seconds he has struck again.
    expect([d.run(3.4).hits.length, d.run(1.1).hits.length]).toEqual([0, 1]);
  });

  test('徐庶 without his big skill is stunned like anyone', () => {
    const d = drill(40);
    d.general.showXY(3);
    expect(d.run(2.9).hits).toEqual([]);
  });

  test("夏侯惇's shield takes the next hit, whatever it is", () => {
    const d = drill(50, { rank: 1 });
    // The shield rises only with his sixth volley, so the test waits for it.
    d.battle.until(() => d.general._didangKZ);
    d.general.paralyse(9);
    // This cleanse is used up by the shield, so he stays paralysed; the second one below gets
    // through.
    cleanse(d);
    expect(d.general.controls.isHeld).toBe(true);
    cleanse(d);
    expect(d.general.controls.isHeld).toBe(false);
  });
});

describe('buffs', () => {
  test('equal slows count once, a stronger one adds, and a cleanse leaves only the good', () => {
    const d = drill(1);
    const { general } = d;
    const weak = slows()[0];
    const strong = slows().at(-1)!;
    for (const { id } of [weak, weak, strong]) general.addBuff(id);
    // The weak slow was given twice but enters the sum once, beside the strong one.
    expect(general.buffs._zyBuffData.attackSpeed).toBeCloseTo(-0.8 * (weak.value + strong.value));
    general.addBuff(1601);
    cleanse(d);
    expect([general._buffArr, general.buffs._zyBuffData.attackSpeed]).toEqual([[1601], 0]);
  });

  test('copies end one by one, at the speed of the battle', () => {
    const d = drill(1, { speed: 2 });
    const half = buffRow(1601)!.time / 2;
    d.general.addBuff(1601);
    d.run(1).general.addBuff(1601);
    // The first copy ends at `half`, the second, given a second later, at `half` + 1. The looks
    // fall at `half` + 0.5, with one left, and at `half` + 1.5, with none.
    expect([d.run(half - 0.5).general._buffArr.length, d.run(1).general._buffArr.length]).toEqual([1, 0]);
  });

  test.each([[8, 'critdmg'], [9, 'crit'], [10, '_equipBuff']] as const)(
    "the lord's aura %i raises the generals' %s by what his window says",
    (id, stat) => {
      const valueAt = (level: number) =>
        drill(1, { lord: { skillLvMap: { [id]: level } } }).general._heroSxData[stat];
      const plain = valueAt(0);
      for (const level of [1, 2, 120]) {
        const gain = valueAt(level) - plain;
        // Reads the first percentage out of the skill's description, so text and effect cannot
        // drift apart.
        expect(gain).toBeCloseTo(Number(describeSkill(lordSkillRow(id)!).match(/[\d.]+(?=%)/)));
      }
    },
  );
});

describe('a finger', () => {
  // Presses on the general's body and returns a helper that gives points so many pixels to the
  // side of that press.
  function press(d: Drill) {
    const start = d.general.node.toWorld({ x: 0, y: 40 });
    touch.down(start);
    return (x: number) => ({ x: start.x + x, y: start.y });
  }

  function watchOpened() {
    const { openGeneral } = featureServices;
    const open = featureServices.openGeneral = vi.fn();
    // Puts the real service back even if the test fails, so later tests do not get the spy.
    onTestFinished(() => void (featureServices.openGeneral = openGeneral));
    return () => open.mock.calls.flat();
  }

  // One pixel still counts as a tap and opens general 1; two pixels do not.
  test.each([[1, [1]], [2, []]])('let go %i px from where it pressed opens %j', (way, expected) => {
    const d = drill(1);
    const opened = watchOpened();
    touch.up(press(d)(way));
    expect(opened()).toEqual(expected);
  });

  test('that rests on a general opens nothing when another finger taps beside it', () => {
    const d = drill(1);
    const opened = watchOpened();
    press(d);
    touch.down({ x: 0, y: 0 });
    expect([opened(), d.battle.field.moveGenneral]).toEqual([[], false]);
  });

  test('held for two seconds opens the swap layer, which pauses the battle, and counts as dragging', () => {
    const d = drill(1);
    const { field } = d.battle;
    const beside = press(d);
    const state = () => [field.swapLayerOpen, field.running, touch.isDragging];
    // Looked at just before and just after the two seconds, at 1.9 and 2.1.
    expect([d.run(1.9) && state(), d.run(0.2) && state()]).toEqual([
      [false, true, false],
      [true, false, true],
    ]);
    // Letting go closes the layer and lets the battle run on.
    touch.up(beside(5));
    expect([field.swapLayerOpen, field.running, field.moveGenneral]).toEqual([false, true, false]);
    press(d);
    expect(touch.isDragging, 'the next press counts as dragging').toBe(false);
  });

  // At step 23 he must not move at all; at step 24 he follows the finger the full 156 pixels.
  test.each([[23, 0], [24, 156]])('at step %i of the tutorial drags a general by %i px', (step, way) => {
    const d = drill(1);
    const { node, _roadTarget: seat } = d.general;
    g_DataMgr.pinfo.guideNum = step;
    const beside = press(d);
    touch.move(beside(156));
    expect(node.x - seat.node.x).toBeCloseTo(way);
    // There is no line to ask the server for the seat, so the general returns to its own.
    touch.up(beside(156));
    expect(node.position).toEqual(seat.node.position);
  });

  test('swaps two generals through the server', () => {
    const game = startGame({ account: 'stage60' });
    const [one, other] = controller()._szwjArr;
    const [from, to] = [one._roadTarget, other._roadTarget];
    game.drag(from.node.toWorld({ x: 0, y: 40 }), to.node.toWorld({ x: 0, y: 20 })).wait(1);
    expect([one.node.position, other.node.position]).toEqual([to.node.position, from.node.position]);
    // The server's account must hold the new seat too, not just the picture on the field.
    expect(game.account.generals.seats).toContainEqual({ id: one._ID, posx: to._row, posy: to._col });
  });
});
