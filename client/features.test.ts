/** The features were written apart. These tests find what one of them expects and no other supplies. */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { baits } from '#content/tables/events/pond';
import { documents, keyedTables } from '#content/tables/index';
import { mainEntries } from '#core/mainEntries';
import { jumpTo } from '#core/navigation/jumps';
import { jumps } from '#core/navigation/jumpTable';
import { mainButtonNames, mainButtons } from '#core/navigation/mainButtons';
import { getLayerNode } from '#core/screens/openWindows';
import { UIManager } from '#core/screens/UIManager';
import { stage } from '#engine';
import { isCall } from '#protocol/calls';
import { features } from '#server/features';
import { type Game, startGame } from '#testing';
import { sourceFiles } from '#tools/folders';

const codeOf = (folder: string, except = /^$/) =>
  sourceFiles(new RegExp(`^${folder}/.*(?<!\\.test|\\.gallery|\\.bench)\\.tsx?$`))
    .filter((file) => !except.test(file))
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');

const namesIn = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name]) => name);

test('every call that the client sends has a handler', () => {
  const handled = [
    'Login',
    'GetToken',
    'Heartbeat',
    ...features.flatMap(({ handlers = {} }) => Object.keys(handlers)),
  ];
  // The two catalogues name every call of the protocol, and to listen to one or to book it sends nothing.
  const sending = codeOf('client', /net\/G_on\w*Message/).replace(/\b(on|book)\(\s*(\[[^\]]*\]|'\w+')/g, '');
  const pushed = namesIn(codeOf('server'), /\bpush\(\s*'(\w+)'/g);
  const sent = new Set([
    ...namesIn(sending, /(?:request\(\s*'|G_onSendMessage\.)(\w+)/g),
    // Many are handed to a shared list or window by their name.
    ...namesIn(sending, /'(\w+)'/g).filter((name) => !pushed.includes(name)),
  ].filter(isCall));
  expect(sent.size).toBeGreaterThan(200);
  expect([...sent].filter((call) => !handled.includes(call))).toEqual([]);
});

test('every deed that a task or goal counts is bumped by some feature', () => {
  const server = codeOf('server');
  const { relicPickaxe, relicBox } = documents.relic;
  const bumped = [
    ...namesIn(server, /\bbump\('(\w+)'/g),
    ...[...relicPickaxe, ...relicBox, ...baits].map(({ action }) => action),
  ];

  // The server's own goals are typed, and so name declared deeds. The ranch counts its tasks itself.
  const declared = namesIn(server, /interface Actions \{([^}]*)\}/g).flatMap((body) =>
    namesIn(body, /(\w+): true/g)
  );
  const tables = JSON.stringify([{ ...keyedTables, mctask: [] }, documents]);
  const counted = new Set([...declared, ...namesIn(tables, /"(?:action|taskType)":"(\w+)"/g)]);
  expect(counted.size).toBeGreaterThan(50);
  const measuredByJourney = ['stage', 'generalLevel'];
  expect([...counted].filter((deed) => ![...bumped, ...measuredByJourney].includes(deed))).toEqual([]);

  const reported = namesIn(server, /\breportToTitles\(\w+, '(\w+)'/g);
  expect(new Set(reported)).toEqual(new Set(['worldBossKill', 'warFirst', 'ladderFirst']));
});

/** Whether it brought up a window or another scene. The windows are closed again. */
function opensSomething(game: Game, open: () => void): boolean {
  const { scene } = stage;
  open();
  game.wait(0.3);
  const hasOpened = stage.scene !== scene || getLayerNode()!.children.some(({ active }) => active);
  UIManager.hideAll();
  game.wait(0.3);
  if (stage.scene !== scene) game.reload();
  return hasOpened;
}

test('every jump opens a window', () => {
  // On this account's server the two events run to which jumps lead.
  const game = startGame({ account: 'stage600', prepare: ({ account }) => account.gkNum = 3000 });
  const dead = Object.keys(jumps).filter((id) =>
    jumps[id]?.target && !opensSomething(game, () => jumpTo(id))
  );
  expect(dead).toEqual([]);
});

test('every button of the main screen belongs to a feature, which opens a window', () => {
  expect(mainButtonNames.filter((name) => !mainEntries.has(name))).toEqual([]);
  // A host's buttons may open something of the host. Between them, these accounts have every event and offer.
  let unopened = mainButtonNames.filter((name) => !mainButtons[name].only);
  for (const account of ['stage8600', 'stage2000', 'stage1000', 'stage600', 'stage30'] as const) {
    const game = startGame({ account });
    unopened = unopened.filter((name) => !opensSomething(game, () => mainEntries.get(name)?.open()));
  }
  expect(unopened).toEqual([]);
});
