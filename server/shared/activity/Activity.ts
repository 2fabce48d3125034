/** One activity that uses the kit: its window, its record, and the tasks, packs, shop and pass of its plan. */
import { eventLists } from '#content/tables/events/index';
import { activityPacks, activityTask, exchangeMall } from '#content/tables/events/kit';
import {
  type ActivityName,
  type ActivityPlan,
  activityPlans,
  gradeAt,
  type PassClaims,
  passThresholds,
  type Span,
} from '#rules/activities';
import { unlocks } from '#rules/unlocks';
import {
  type Context,
  type Items,
  type Letter,
  type Period,
  refuse,
  type Schedule,
  type Seller,
  sum,
} from '../../core/index.ts';
import { mailLeftovers } from './leftovers.ts';
import { claimPass, duePassRewards, freshPass, seniorSeller } from './pass.ts';
import { type Bought, exchange, packSeller } from './sales.ts';
import { countTasks, isDue, type Task, type TaskProgress } from './tasks.ts';

const SENIOR_GOODS_ID = 1;

interface State<Own> {
  /** The start of the window to which this state belongs. */
  startTime: number;
  welcomed: boolean;
  taskProcesses: TaskProgress;
  payBox: Bought;
  shop: Bought;
  pass: PassClaims;
  own: Own;
  /** Whether the rewards that the player left unclaimed have been sent to him. */
  isSettled?: boolean;
}

declare module '../../core/account.ts' {
  interface Account {
    activities: Partial<Record<ActivityName, State<unknown>>>;
  }
}

export interface ActivityRules<Own> {
  /** The activity's name in the letters to the player. */
  title: string;
  /** When the activity runs, in windows of whole days. Without a schedule it is always on. */
  schedule?: Schedule;
  /** The feature's own part of the state, as each window starts. */
  fresh(context: Context): Own;
  /**
   * The rewards that wait for the player beside those of the kit's tasks and pass, as a window ends. `held` counts an
   * item together with what the unclaimed tasks give of it.
   */
  unclaimed?(state: Readonly<State<Own>>, held: (type: number) => number): Items;
  /** Item types that are taken away when a window ends. The pass's points always are. */
  cleared?: readonly number[];
  /** A letter that is sent once a window, as soon as the player may take part. */
  welcome?: Letter;
  /** Pushes the record. It runs after every transaction that changed it, and at midnight. */
  push?(context: Context): void;
}

const passRewards = (table: NonNullable<ActivityPlan['pass']>['table']) =>
  eventLists[table].map((row) => ({ simpleReward: row.generalAward, seniorReward: row.upAward }));

export class Activity<Own> {
  readonly plan: ActivityPlan;
  readonly tasks: readonly Task[];
  /** The transactions that owe the player a push. */
  private readonly changed = new WeakSet<Context>();

  constructor(private readonly name: ActivityName, private readonly rules: ActivityRules<Own>) {
    this.plan = activityPlans[name];
    this.tasks = activityTask.filter(({ type }) => this.plan.tasks?.some(({ group }) => group === type));
  }

  get title(): string {
    return this.rules.title;
  }

  isRunning({ calendar }: Context): boolean {
    return !this.rules.schedule || calendar.running(this.rules.schedule) !== undefined;
  }

  /** The state, to be read. Between two windows it is that of the next. */
  read(context: Context): Readonly<State<Own>> {
    return this.state(context);
  }

  /** The state, to be changed by the player's request: refuses unless he may take part now, and pushes afterwards. */
  change(context: Context): State<Own> {
    if (!this.isOpen(context)) refuse('活动暂未开启');
    this.changed.add(context);
    return this.state(context);
  }

  /** The fields of an event's record whose shapes `eventKit.ts` has. */
  record(context: Context) {
    const { taskProcesses, payBox, shop } = this.state(context);
    return { ...this.window(context), taskProcesses, payBox, shop };
  }

  /** Answers an `exchangeCall`. */
  exchange(context: Context, { id, num }: { id: number; num: number }) {
    const { shop } = this.plan;
    const row = exchangeMall.find((row) => row.id === id && row.exchangeType === shop?.type);
    if (!shop || !row) return refuse('商品不存在');
    const goods = [[row.exchangeId, row.exchangeNum]];
    const price = [[shop.currency, row.exchangePrice]];
    return {
      num,
      award: exchange(
        context,
        this.change(context).shop,
        { id, goods, price, limit: row.exchangeTimes },
        num,
      ),
    };
  }

  /** Answers a `passCall`. */
  claimPass(context: Context) {
    const { table, points } = this.plan.pass ?? refuse('活动暂未开启');
    const rows = eventLists[table];
    const { pass } = this.change(context);
    const grade = gradeAt(passThresholds(rows, this.window(context)), context.count(points));
    return { award: claimPass(context, pass, passRewards(table), grade), ...pass };
  }

  // ---- For `activityKit`, which hands these hooks to every activity

  sellers(): Record<number, Seller> {
    const { packs, pass } = this.plan;
    const sellers: Record<number, Seller> = {};
    if (packs) {
      const rows = activityPacks.filter(({ type }) => type === packs.group);
      sellers[packs.goodsType] = packSeller(rows, (context) => this.change(context).payBox);
    }
    if (pass) {
      const price = Math.round(100 * Number(eventLists[pass.table][0].price));
      const senior = seniorSeller(price, '高级奖励', (context) => this.change(context).pass);
      sellers[pass.goodsType] = {
        ...senior,
        offer: (context, id) => id === SENIOR_GOODS_ID ? senior.offer(context, id) : refuse('商品不存在'),
      };
    }
    return sellers;
  }

  onAction(context: Context, action: string, times: number): void {
    if (!this.isRunning(context)) return;
    if (countTasks(this.state(context).taskProcesses, this.tasks, action, times)) this.changed.add(context);
  }

  newDay(context: Context, newWeek: boolean): void {
    const state = this.state(context);
    const { tasks = [], packs, shop } = this.plan;
    const isOver = (per?: Span) => per === 'day' || (per === 'week' && newWeek);
    for (const { id, type } of activityTask)
      if (isOver(tasks.find(({ group }) => group === type)?.per)) delete state.taskProcesses[id];
    if (isOver(packs?.per)) state.payBox = {};
    if (isOver(shop?.per)) state.shop = {};
    this.changed.add(context);
  }

  settle(context: Context): void {
    const state = this.state(context);
    const { welcome } = this.rules;
    if (welcome && !state.welcomed && this.isOpen(context)) {
      state.welcomed = true;
      context.sendMail(welcome);
    }
    if (this.changed.delete(context)) this.rules.push?.(context);
  }

  /** Whether the player may take part now. */
  isOpen(context: Context): boolean {
    return this.isRunning(context) && this.isUnlocked(context);
  }

  private isUnlocked({ account }: Context): boolean {
    const { unlock } = this.plan;
    return !unlock || account.gkNum >= unlocks[unlock].gkNum;
  }

  /** Sends what was left unclaimed in a window, once that is over. */
  private settleWindow(context: Context, state: State<Own>): void {
    const window = this.rules.schedule?.(state.startTime, context.calendar.openingTime);
    if (state.isSettled || !window || context.now < window.end) return;
    state.isSettled = true;
    if (this.isUnlocked(context)) mailLeftovers(context, this.title, this.leftovers(context, state, window));
  }

  private leftovers(context: Context, state: State<Own>, { start, end }: Period): Items {
    const { pass } = this.plan;
    const { unclaimed } = this.rules;
    const due = this.tasks.filter((task) => isDue(state.taskProcesses, task)).flatMap(({ reward }) => reward);
    const held = (type: number) =>
      context.count(type) + sum(due.map(([given, count]) => given === type ? count : 0));
    if (pass) {
      const thresholds = passThresholds(eventLists[pass.table], { startTime: start, endTime: end });
      const grade = gradeAt(thresholds, held(pass.points));
      due.push(...duePassRewards(state.pass, passRewards(pass.table), grade));
    }
    due.push(...unclaimed?.(state, held) ?? []);
    return due.filter(([type]) => !this.cleared.includes(type));
  }

  private get cleared(): readonly number[] {
    const { cleared = [] } = this.rules;
    const { pass } = this.plan;
    return pass ? [...cleared, pass.points] : cleared;
  }

  private window({ calendar }: Context): { startTime: number; endTime: number } {
    const period = this.rules.schedule && calendar.period(this.rules.schedule);
    return { startTime: period?.start ?? 0, endTime: period?.end ?? 0 };
  }

  /** The state of this window, or else of the next. It starts clean when the stored one is an earlier window's. */
  private state(context: Context): State<Own> {
    const { activities, items } = context.account;
    const { startTime } = this.window(context);
    const stored = activities[this.name] as State<Own> | undefined;
    if (stored) this.settleWindow(context, stored);
    if (stored?.startTime === startTime) return stored;
    if (stored) { for (const type of this.cleared) items[type] = 0; }
    const lists = { taskProcesses: {}, payBox: {}, shop: {}, pass: freshPass() };
    return activities[this.name] = { startTime, welcomed: false, ...lists, own: this.rules.fresh(context) };
  }
}
