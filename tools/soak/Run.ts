/** One seed: rounds in which the monkey plays under faults, each followed by the checks and a fresh page. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { g_DataMgr } from '#core/g_DataMgr';
import { type MainButtonName, mainEntries } from '#core/mainEntries';
import { assets, stage } from '#engine';
import { Chance } from '#rules/chance';
import { dayOf } from '#server/core/calendar';
import type { Context } from '#server/core/index';
import { Game, takeErrors, tapEntry } from '#testing';
import { type AccountName, enrich, type HostName, hosts, playsEvenings, startTimeOf } from './accounts.ts';
import { Cheater } from './Cheater.ts';
import { Checks, PATIENCE, RoundOver } from './Checks.ts';
import { EntryChooser } from './EntryChooser.ts';
import type { Journal } from './Journal.ts';
import { Monkey, seesField } from './Monkey.ts';
import { type SceneName, sceneOf } from './scenes.ts';
import { clientRecords, differences } from './records.ts';
import { Saboteur } from './Saboteur.ts';
import { differingLeaves, unsoundValues } from './serverState.ts';
import { Walk } from './Walk.ts';

export interface RunPlan {
  seed: number;
  account: AccountName;
  host: HostName;
  /** How many faults the run makes. With 0, the monkey plays one round in peace. */
  faults: number;
  /** Words in the names of windows and buttons that draw the monkey. */
  focus: string[];
  /** The scene in which the run begins. */
  scene?: SceneName;
}

const DEEDS_A_ROUND = [15, 30, 60, 90];
/** A reconnect mends every record, so a round has few faults, and most of its deeds come after the last. */
const FAULTS_A_ROUND = [0, 1, 2, 3, 5];
/** The share of the rounds that begin with a stop of the browser's tour. */
const WALKED_PERCENT = 40;
/** The share of the pages that begin with a look at the start panel, and of those whose files can't be loaded at first. */
const PANEL_PERCENT = 10;
const OUTAGE_PERCENT = 10;
/** Seconds for which no file can be loaded: longer than the client tries by itself. */
const OUTAGE = 4;
/** The first step of the tutorial that finds a general on his seat. */
const FIRST_SEATED_STEP = 2;
/** The most days that a run waits for an event to begin. */
const MOST_DAYS_WAITED = 60;

/**
 * Moves the beginning of running fights back. A player whose page closes as a fight begins gets his try back, since he
 * may never have seen it; this one has.
 */
function seeFightsBegin({ account }: Context): void {
  for (const battle of Object.values(account.modeBattles ?? {})) if (battle) battle.startedAt -= 60;
}

export class Run {
  private readonly folder = mkdtempSync(join(tmpdir(), 'soak-'));
  private readonly chance: Chance;
  private readonly game: Game;
  private readonly saboteur: Saboteur;
  private readonly monkey: Monkey;
  private readonly checks: Checks;
  private readonly entryChooser: EntryChooser;
  private readonly walk: Walk;
  private readonly startTime: number;
  /** The button of the main screen that the focus names. */
  private readonly focusedEntry: MainButtonName | undefined;
  private daysToWait = MOST_DAYS_WAITED;

  constructor(private readonly plan: RunPlan, private readonly journal: Journal) {
    const { seed, account, focus } = plan;
    const database = join(this.folder, 'game.db');
    const host = hosts[plan.host]();
    const scene = sceneOf(plan.scene);
    this.startTime = scene?.now ?? startTimeOf(seed);
    this.chance = new Chance(seed);
    this.game = new Game({
      account,
      seed,
      database,
      host,
      storage: { TTgame: '2' },
      settings: { videoId_tt: 'video-unit' },
      now: this.startTime,
      prepare: scene?.prepare,
      announcement: true,
      offers: true,
    });
    this.saboteur = new Saboteur(this.game, this.chance, journal);
    this.monkey = new Monkey(this.game, this.chance, journal, focus, host);
    this.checks = new Checks(this.game, this.saboteur, this.monkey, journal);
    this.entryChooser = new EntryChooser(this.chance);
    this.walk = new Walk(this.game, account, this.chance, journal, () => {
      this.monkey.look();
      this.checks.afterDeed();
    });
    this.focusedEntry = focus.find((word): word is MainButtonName => mainEntries.has(word as MainButtonName));
    // With a focus, a midnight brings one day only, so that an event lasts for some rounds.
    if (focus.length) this.saboteur.leaps = [1];
    else if (playsEvenings(seed)) this.saboteur.leaps = [7];
  }

  play(): void {
    const { journal, plan } = this;
    const scene = sceneOf(plan.scene);
    try {
      if (scene) this.attempt(() => this.walkAll(scene.ways));
      let isFresh = false;
      do {
        const { faults } = journal.findings;
        isFresh = this.attempt(() => this.playRound(isFresh));
        // A midnight counts as a fault, so that a run ends even where the monkey finds nothing that asks the server.
        if (journal.findings.faults === faults && this.chance.percent(isFresh ? 20 : 100)) {
          journal.fault('midnight while the page is closed');
          this.saboteur.passMidnight();
          isFresh = false;
        }
      } while (journal.findings.faults < plan.faults);
    } finally {
      this.game.killServer();
      this.removeFolder();
    }
  }

  private removeFolder(): void {
    try {
      rmSync(this.folder, { recursive: true });
    } catch (error) {
      // The driver keeps a closed database open for a while, and Windows deletes no open file.
      if (process.platform !== 'win32') throw error;
    }
  }

  /** Sends hostile variants of the requests that the monkey has made, each in the situation in which it worked. */
  cheat(): void {
    // The cheater can only log in as a browser does.
    if (this.plan.host !== 'browser') return;
    const cheater = new Cheater(this.journal, this.game.serverIndex, this.startTime, this.plan.seed);
    for (const specimen of this.saboteur.specimens.values()) cheater.attack(specimen);
    cheater.close();
  }

  /** Plays a round, and tells whether it ran to its end. */
  private attempt(round: () => void): boolean {
    try {
      round();
      return true;
    } catch (error) {
      if (!(error instanceof RoundOver))
        this.journal.report('The game threw', [String((error as Error).stack)]);
      return false;
    } finally {
      this.saboteur.allowance = 0;
      this.journal.report('An error was logged', takeErrors());
    }
  }

  private walkAll(ways: string[]): void {
    for (const way of ways) {
      // A boss's battle, into which the way before may have led, hides the buttons.
      this.loadPage();
      this.checks.closeWindows();
      const obstacle = this.walk.follow(way);
      this.journal.report(
        'A way is blocked',
        obstacle ? [`${way}: can't reach ${obstacle}`, this.checks.shown] : [],
      );
      // A window that closes may open another, such as the new tier after a duel.
      this.checks.closeWindows();
    }
  }

  private playRound(isFresh: boolean): void {
    const { chance, saboteur, journal } = this;
    const hasLeapt = playsEvenings(this.plan.seed) && saboteur.awaitEvening();
    if (!isFresh || hasLeapt) this.loadPage();
    this.awaitEntry();
    const entry = this.plan.focus.length ? this.focusedEntry : this.entryChooser.nextEntry();
    const before = saboteur.state;
    saboteur.allowance = this.plan.faults && chance.pick(FAULTS_A_ROUND);
    if (!this.plan.focus.length && chance.percent(WALKED_PERCENT)) {
      this.checks.closeWindows();
      this.walk.visitOne();
    }
    for (let deeds = chance.pick(DEEDS_A_ROUND); deeds > 0; deeds--) {
      if (seesField() && chance.percent(50)) this.openEntry(entry);
      this.monkey.play();
      this.checks.afterDeed();
    }
    saboteur.allowance = 0;
    this.checks.settle();
    this.checks.closeWindows();
    this.checks.pause();
    this.checks.settle();
    journal.report(
      'The server stored an unsound value',
      unsoundValues(...differingLeaves(before, saboteur.state)),
    );

    const played = clientRecords();
    const day = this.day;
    this.game.edit(seeFightsBegin);
    this.loadPage({ enriched: false });
    // A first lesson that was broken off begins anew, and takes its general off the field.
    const restartsTutorial = g_DataMgr.pinfo.guideNum < FIRST_SEATED_STEP;
    if (this.day === day && !restartsTutorial)
      journal.report('The records differ from those of a fresh page', differences(played, clientRecords()));
    if (chance.percent(25)) this.loadPage();
  }

  /**
   * Lets the monkey play with what lies before the login: the server list, the agreement and the notices. Whatever it
   * does there, the page then opens anew.
   */
  private playAtPanel(): void {
    const { game, monkey } = this;
    game.until(() => game.find('btn_start'));
    for (let deeds = 8; deeds > 0 && stage.scene.name === 'Loading' && !game.device.exited; deeds--)
      monkey.play();
    game.openPage();
  }

  /** Lets no file be loaded until the player is asked to try again, and does. */
  private withholdFiles(): void {
    const { device } = this.game.until(() => this.game.find('btn_start'));
    this.journal.note('no file can be loaded');
    device.isUnreachable = () => true;
    device.clock.after(OUTAGE, () => {
      this.monkey.look();
      device.isUnreachable = () => false;
      assets.retryFailed();
    });
  }

  private get day(): number {
    return dayOf(this.game.device.clock.now / 1000);
  }

  /**
   * Loads the page and enters the game. Every third seed plays the account as it is prepared, so that what is short is
   * met too.
   */
  private loadPage({ enriched = this.plan.seed % 3 !== 0 } = {}): void {
    const { game, saboteur } = this;
    this.journal.note('loads the page');
    game.openPage().until(() => saboteur.isServerUp && game.network.latency === 0, PATIENCE);
    if (this.chance.percent(PANEL_PERCENT)) this.playAtPanel();
    saboteur.wantsReload = false;
    // The monkey may have chosen another server.
    game.chooseServer();
    if (enriched) game.edit(enrich);
    if (this.chance.percent(OUTAGE_PERCENT)) this.withholdFiles();
    game.enter();
    this.checks.settle();
  }

  /** Opens the feature in focus, on the first day on which its button is there. */
  private awaitEntry(): void {
    for (; this.focusedEntry && this.daysToWait > 0; this.daysToWait--) {
      this.checks.closeWindows();
      if (this.openEntry(this.focusedEntry)) return;
      this.saboteur.passMidnight();
      this.loadPage();
    }
  }

  private openEntry(entry: MainButtonName | undefined): boolean {
    const { journal } = this;
    if (!entry) return false;
    journal.note(`looks for ${entry}`);
    try {
      tapEntry(this.game, entry).wait(0.3);
      const card = entry === this.focusedEntry ? undefined : this.entryChooser.nextCard(entry);
      if (card) {
        journal.note(`looks for ${card.name}`);
        this.game.tap(card);
      }
      return true;
    } catch {
      journal.note(`can't reach it`);
      return false;
    }
  }
}
