/*
 * Checks how items, clicks, downloaded pictures and figures appear on nodes. Tests build bare
 * nodes, pass them to the functions of `Tool`, and compare frames, sizes, skins or calls. Several
 * use a node twice on purpose, because windows refill their cells and nothing of the earlier
 * content may remain. What loads late is read only after the player has stepped or waited.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { monstArr } from '#content/tables/enemies/index';
import { generalNpc } from '#content/tables/generals/cast';
import { assets, Clickable, Node, Puppet, Sprite } from '#engine';
import { GENERAL_COUNT } from '#rules/roles';
import { show, startCore } from '#testing';
import { G } from '../G.ts';
import { loadHttpSp } from '../GameConst.ts';
import { g_roleRes } from '../resPath.ts';
import { services } from '../services.ts';
import { Tool } from '../Tool.ts';
import { vv } from '../vv.ts';
import { X } from '../X.ts';

/**
 * Tests put mocks into the shared `services` object. This copy, taken before the first of them
 * runs, is written back after each test so that no mock reaches the next one.
 */
const filledByFeatures = { ...services };
afterEach(() => Object.assign(services, filledByFeatures));

function withSprite(name: string, size = 100): Node {
  const node = new Node(name);
  node.setSize(size, size);
  node.addComponent(new Sprite());
  return node;
}

/**
 * `setItem` finds the children by these names and needs a sprite on both the cell and its icon.
 * With a side of 100, an icon's width reads as its percentage of the cell.
 */
function cell(): Node {
  const node = withSprite('cell');
  node.addChild(withSprite('icon'));
  node.addChild(<label name="num" text="" />);
  return node;
}

const pictureOf = (node: Node) => node.require(Sprite).frame;

// A skin without a row in `g_roleRes` would log a warning and leave the node as it was. The ids of
// the generals must also run from 1 to `GENERAL_COUNT`, in order and without a gap.
test('every general and every enemy has a figure that windows can show', () => {
  const shown = new Set(g_roleRes.map(({ id }) => id));
  expect(generalNpc.map(({ id }) => id)).toEqual(
    Array.from({ length: GENERAL_COUNT }, (_, index) => index + 1),
  );
  expect(monstArr.filter(({ skin }) => !shown.has(skin))).toEqual([]);
});

describe('an item cell', () => {
  // The last column is the item whose tooltip a tap opens, or undefined if the table `tips` has no
  // row for it. Types 63 and 603 are an award and its skin: they share one picture, and both open
  // the tooltip 603.
  test.each([
    [5, 'prop/prop_5', 'zb_4', 70, 5],
    [16, 'prop/buy_5', 'zb_6', 60, 16],
    [63, 'prop/bprop_63', 'zb_7', 84, 603],
    [603, 'prop/bprop_63', 'zb_7', 84, 603],
    [62, 'prop/bprop_62', 'zb_3', 84, undefined],
    [109, 'hicon/head_9', 'zb_6', 84, undefined],
    [3002, 'prop/prop_3002', 'tokenPz_3', 60, 3002],
    [301203, 'prop/god_min_301201', 'zb_3', 60, undefined],
    [502601, 'prop/prop_502601', 'zb_7', 84, 502601],
  ])('shows %d as %s in %s, %d wide, with the tooltip %s', (type, icon, frame, width, tip) => {
    const player = startCore();
    const node = show(cell());
    const nodes = node.nameMap();
    const opened = services.showItemTips = vi.fn();
    // The first filling leaves its pictures, icon size and perhaps a tap handler behind, all of
    // which the second must replace.
    Tool.setItem(node, [1, 1]);
    Tool.setItem(node, [type, 1_200_000]);
    expect([pictureOf(nodes.icon), pictureOf(node)])
      .toEqual([assets.frame(`textrue/${icon}`), assets.frame(`textrue/pzk/${frame}`)]);
    // The cell keeps its 100 while the icon takes its share, such as 0.7 * 100 = 70 for type 5.
    expect([node.width, nodes.icon.width, nodes.num.getString()]).toEqual([100, width, '×120.0万']);
    player.tapAt(node.toWorld());
    expect(opened.mock.calls.map(([{ itemId }]) => itemId)).toEqual(tip ? [tip] : []);
  });

  test('finds the pictures of every item, with and without a frame', () => {
    startCore();
    const node = cell();
    const types = Object.keys({ ...G.gc.Item, ...G.gc.tips }).map(Number);
    const unseen = types.filter((type) => {
      Tool.setItem(node, [type, 1]);
      const framed = pictureOf(node) && pictureOf(node.children[0]);
      // This reuses the cell's own node, whose frame gives way to the bare icon, so both ways of
      // drawing are tried for each type.
      Tool.setItemIcon(node, type);
      return !framed || !pictureOf(node);
    });
    expect(unseen).toEqual([]);
  });

  test('is made for each pair, in place of the earlier ones', () => {
    startCore();
    const row = show(new Node());
    Tool.createItem([[1, 1], [2, 2], [3, 3]], row, cell);
    // `initItem` runs after the cell has been filled and added. A single "item4" in the row shows
    // that the three earlier cells are gone.
    Tool.createItem([[4, 7]], row, cell, { initItem: (node, [type]) => node.name = `item${type}` });
    expect(row.children.map(({ name }) => name)).toEqual(['item4']);
  });
});

test('each bound node has one handler and a debounce of its own', () => {
  const player = startCore();
  const clicks: string[] = [];
  const nodes = [new Node('a'), new Node('b')];
  nodes[1].addComponent(new Clickable());
  // Both nodes are bound twice; if a second binding didn't replace the first, one tap would be
  // recorded twice. Node "a" listens for "touchend", and "b", which is `Clickable`, for "click".
  for (const node of [...nodes, ...nodes]) Tool.setClickEvent(node, ({ name }) => clicks.push(name));
  const touch = { x: 0, y: 0, start: { x: 0, y: 0 }, delta: { x: 0, y: 0 }, target: nodes[0] };
  // Of the three rounds, one comes too soon after the last accepted tap and is dropped. Both nodes
  // fire at the same moment, so a debounce shared between them would lose the taps on "b".
  for (const pause of [0, 0.15, 0.1]) {
    player.wait(pause);
    nodes[0].emit('touchend', touch);
    nodes[1].emit('click', nodes[1]);
  }
  expect(clicks).toEqual(['a', 'b', 'a', 'b']);
});

describe('pictures from an address', () => {
  test("don't land in a cell that shows another player by now", () => {
    const player = startCore();
    const [kept, reused] = [withSprite('head'), withSprite('head')];
    for (const node of [kept, reused]) Tool.setHeadIcon(node, 'https://example.com/a.png');
    // The empty address comes before the step, while the first picture is still on order. When
    // that arrives, it must reach `kept` only.
    Tool.setHeadIcon(reused, '');
    player.step();
    expect([pictureOf(kept)?.page, pictureOf(reused)]).toEqual([
      'https://example.com/a.png',
      assets.frame('textrue/hicon/player'),
    ]);
  });

  test('cancel their order when they fail', () => {
    const { device } = startCore();
    const done = vi.fn();
    const tips = vi.spyOn(vv.configMgr, 'addTips').mockReturnValue();
    // Failing at once takes `loadHttpSp` down its failure path without a network: the callback
    // gets false, one tip appears, and the order is cancelled under the id passed in.
    device.preparePages = (_pages, failed: (loaded: boolean) => void) => failed(false);
    services.request = vi.fn();
    loadHttpSp('https://example.com/code.png', withSprite('code'), 'bill-7', done);
    expect([done.mock.calls, tips.mock.calls]).toEqual([[[false]], [['二维码创建失败']]]);
    expect(services.request).toHaveBeenCalledWith('CancelOrder', { billNo: 'bill-7' });
  });
});

describe('figures', () => {
  const figure = () => show(new Node()).addComponent(new Puppet());

  test('wear the skin that their row names', () => {
    const player = startCore();
    const [costume, plain, boss, chick] = [figure(), figure(), figure(), figure()];
    Tool.setWjSkin(costume.node, 109004);
    Tool.setWjSpain(plain.node, 109);
    // Enemies from id 500 on wear a general's skin "t1", while enemy 1 wears "default". Generals
    // play "ui" unless told otherwise, enemies "idle".
    Tool.setMonsterSpain(boss.node, 520);
    Tool.setMonsterSpain(chick.node, 1);
    player.step();
    expect([costume, plain, boss, chick].map((puppet) => `${puppet.skin} ${puppet.getCurrent()?.name}`))
      .toEqual(['t3 ui', 't1 ui', 't1 idle', 'default idle']);
  });

  test('the lord rides in his own skin, and is smaller on a mount', () => {
    const player = startCore();
    const lord = figure();
    const borrow = vi.spyOn(lord, 'setAttachment');
    Tool.setLordSpain(lord.node, 503, 301402, 501801, 2);
    player.step();
    // A mount makes the puppet wear the horse's skin and shrinks the lord: 0.8 * 2 = 1.6.
    expect([lord.skin, lord.node.scale]).toEqual(['horse8', 1.6]);
    // The rider's own skin is put back slot by slot, and the weapon goes into "wuqi". Two of these
    // calls stand for the rest.
    expect(borrow.mock.calls).toEqual(expect.arrayContaining([['tou', 'body4'], ['wuqi', 't5']]));
  });

  test('a flash plays once and goes; for a parent that has gone it never comes', () => {
    const player = startCore();
    const [kept, gone] = [show(new Node()), show(new Node())];
    const onend = vi.fn();
    for (const addTo of [kept, gone]) {
      X.skeleton.show({
        json: 'skeleton_data/cd_ok',
        addTo,
        onend,
        onload: (flash) => flash.runAni(0, 'animation'),
      });
    }
    // The parent goes before the step, so the flash finds it destroyed once its data is there. The
    // single `onend` at the end therefore belongs to `kept`.
    gone.destroy();
    expect(player.step().get(kept).children).toHaveLength(1);
    player.wait(5);
    expect([kept.children.length, onend.mock.calls.length]).toEqual([0, 1]);
  });
});
