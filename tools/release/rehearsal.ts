/**
 * Plays the beginning of the game without a screen, and opens what the main screen offers, to learn what each
 * screen is drawn from. So no list of pictures or characters is kept by hand, and none can go stale.
 */
import { writeFileSync } from 'node:fs';
import { controllers } from '#core/controllers';
import { isEntryShown, mainEntries } from '#core/mainEntries';
import { UIManager } from '#core/screens/UIManager';
import { findPrefab, type Node, type Sound, stage } from '#engine';
import { NeedsCollector } from '#engine/views/needs';
import { Game, type GameOptions } from '#testing/game';
import type { Rehearsal, ScreenUse } from './uses.ts';

/** The windows that are shown when nothing can be fetched any more, so they come with the start panel. */
const EMERGENCY_PREFABS = ['prefab/hall/loadFailed', 'prefab/hall/loadagain'];

/** The accounts on which the windows are opened: one early and one late, since some buttons go and others come. */
const ACCOUNTS = ['stage30', 'stage2000'] as const;

const BATTLE_SECONDS = 5;
const WINDOW_SECONDS = 1;

class Notes {
  readonly needs = new NeedsCollector();
  readonly documents = new Set<string>();

  toJSON(): ScreenUse {
    const { frames, characters: { display, plain } } = this.needs;
    return {
      frames: [...frames].filter(({ page }) => page.startsWith('pages/')),
      characters: { display: [...display].join(''), plain: [...plain].join('') },
      documents: [...this.documents],
    };
  }
}

/** A game that notes what it reads, and what `watched` shows after each step. */
class WatchedGame extends Game {
  notes = new Notes();
  watched = (): Node | undefined => stage.scene;
  readonly preparedSounds = new Set<Sound>();

  constructor(account: GameOptions['account']) {
    super({ account });
    const { device } = this;
    const readJson = device.readJson.bind(device);
    device.readJson = (file, done) => {
      this.notes.documents.add(file);
      readJson(file, done);
    };
    device.audio.prepare = (sound) => void this.preparedSounds.add(sound);
  }

  override step(steps = 1): this {
    for (let i = 0; i < steps; i++) {
      const root = super.step().watched();
      if (root) this.notes.needs.add(root);
    }
    return this;
  }
}

function rehearseBeginning(): Omit<Rehearsal, 'entries'> {
  const game = new WatchedGame('new').openPage();
  const start = game.notes;
  const battle = new Notes();
  game.until(() => game.find('btn_start')).wait(0.5);
  for (const path of EMERGENCY_PREFABS)
    findPrefab(path)?.instantiate().walk(({ view }) => view?.paint(start.needs));
  game.notes = battle;
  game.enter().wait(BATTLE_SECONDS);
  const effects = [...game.preparedSounds].filter(({ loopStart }) => loopStart === undefined);
  const sounds = effects.flatMap(({ takes }) => takes);
  return { start: start.toJSON(), battle: battle.toJSON(), sounds };
}

function rehearseEntries(): Rehearsal['entries'] {
  const entries: Record<string, Notes> = {};
  for (const account of ACCOUNTS) {
    const game = new WatchedGame(account);
    game.watched = () => UIManager.getLayerNode();
    const enter = () => {
      game.notes = new Notes();
      return game.reload() && controllers.g_gameContol;
    };
    let field = enter();
    for (const entry of mainEntries.values()) {
      if (!isEntryShown(entry)) continue;
      UIManager.hideAll();
      game.notes = entries[entry.name] ??= new Notes();
      entry.open();
      game.wait(WINDOW_SECONDS);
      if (controllers.g_gameContol !== field) field = enter();
    }
  }
  return Object.fromEntries(Object.entries(entries).map(([name, notes]) => [name, notes.toJSON()]));
}

const rehearsal: Rehearsal = { ...rehearseBeginning(), entries: rehearseEntries() };
writeFileSync(process.argv[2], JSON.stringify(rehearsal));
