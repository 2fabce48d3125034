/** The engine alone, without features or a server. */
import { assets, bundleNames, chance, defineScene, type Host, Node, resetRun, setHost, stage } from '#engine';
import { jsx } from '#engine/jsx-runtime';
import { Clock } from './Clock.ts';
import { Device } from './Device.ts';
import { Network } from './Network.ts';
import { Player } from './Player.ts';

defineScene('Blank', () => jsx('node', { children: jsx('node', { name: 'layerNode', stretch: true }) }));

/** The player of the newest game, for tools that look at whatever a function has played. */
export const current: { player?: Player } = {};

/** Takes back what a test has changed for one run of the client only, such as its stand-ins. The last goes first. */
export const undoAtReload: (() => void)[] = [];

export function switchOn(player: Player, seed: number): void {
  for (const undo of undoAtReload.splice(0).reverse()) undo();
  resetRun();
  setHost(player.device);
  chance.seed(seed);
  current.player = player;
}

/** A fresh engine with all bundles loaded, on an empty scene that has "Canvas" and "layerNode". */
export function startEngine({ seed = 1, settings = {} as Host['settings'] } = {}): Player {
  const clock = new Clock();
  const network = new Network(clock);
  const player = new Player(new Device(clock, network, settings), network);
  switchOn(player, seed);
  for (const name of bundleNames) assets.loadBundle(name, () => {});
  stage.loadScene('Blank');
  return player.step();
}

/** Puts a node into the middle of the running scene. */
export function show(node: Node): Node {
  return (stage.canvas ?? stage.scene).addChild(node);
}
