/*
 * Shows one VIP level at a time and lets the player turn between them and claim rewards. `reshow`
 * draws the player's own level and then opens the lowest level whose reward is not taken. Each
 * later turn goes through `turnTo`, which either shows an objection as a tip or redraws the page
 * for the new level. A claimed reward comes back as `getVipAward_change`, which leads to `reshow`
 * again and so on to the next level.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { setAwards, setCount } from '#kit';
import { request } from '#net/request';
import { privilegeNames, privilegesAt, rewardState } from '#rules/store';
import { ShopPage } from './ShopPage.ts';
import { privilegeLines, vipPrefab } from './View_VIPPrivilege.prefab.tsx';

/** Anybody may look at the levels up to these; the higher ones are shown only to those who are near them. */
const OPEN_LEVELS = 20;
const OPEN_LEVELS_ON_X7 = 15;

const LARGEST_ICON = 1.6;

/**
 * Takes the first row whose reward isn't marked as taken, reached or not. When all are taken, it
 * falls back to the last level.
 */
function lowestUnclaimed(): number {
  const { vipLv: rows } = vv.gameMgr;
  return rows.find(({ level }) => g_DataMgr.buyData.getVipAward[level - 1] !== rewardState.taken)?.level
    ?? rows.length;
}

/** Why the player can't turn on to a level, if anything prevents it. */
function objectionTo(level: number): string | undefined {
  const own = g_DataMgr.buyData.vipLv;
  const isX7 = session.platformName === 'x7';
  // On x7 a player below level 15 is stopped at 15, and from 15 on only the end of the table stops
  // him.
  if (isX7 && own < OPEN_LEVELS_ON_X7 && level > OPEN_LEVELS_ON_X7) return `需要达到VIP${OPEN_LEVELS_ON_X7}`;
  // Comes before the check of the own level, so that beyond the last row nobody is told to reach a
  // level for a page that doesn't exist.
  if (level > vv.gameMgr.vipLv.length) return '敬请期待';
  // Above 20 a player sees one level beyond his own: at level 24 he may open 25, but for 26 he is
  // told to reach VIP25.
  return !isX7 && level > OPEN_LEVELS && level > own + 1 ? `需要达到VIP${level - 1}` : undefined;
}

/** The VIP levels, one at a time. */
export class View_VIPPrivilege extends ShopPage {
  readonly prefab = vipPrefab;
  private level = 1;

  protected override onCreated(): void {
    for (const arrow of [this.nodes.btn_left, this.nodes.btn_right]) Tool.setBreathingAnim(arrow);
    this.onButtons({
      // At level 1 the target would be 0, which has no row; the objection keeps `turnTo` from
      // reading it.
      btn_left: () => this.turnTo(this.level - 1, this.level === 1 ? '已到达第一页' : undefined),
      btn_right: () => this.turnTo(this.level + 1, objectionTo(this.level + 1)),
      btn_Viplq: () => request('GetVipAward', { vipLv: this.level }, ({ award }) => Tool.showAward(award)),
    });
    this.follow(['getVipAward_change'], this.reshow);
  }

  override reshow(): void {
    this.drawOwnLevel();
    this.turnTo(lowestUnclaimed());
  }

  private drawOwnLevel(): void {
    const { nodes } = this;
    const { vipLv: own, payMoney } = g_DataMgr.buyData;
    const rows = vv.gameMgr.vipLv;
    const isTop = own >= rows.length;
    // Rows count from 0, so `rows[own]` is the next level's: at level 7 it is the row of level 8.
    // At the top the last row stands in.
    const { experience } = rows[Math.min(own, rows.length - 1)];
    nodes.VIPlv.setString(`VIP ${own}`);
    nodes.next.setString(
      isTop ? '已达到当前最高等级' : `升级到vip${own + 1}还需要${experience - payMoney}经验`,
    );
    setCount(nodes.progress, payMoney, experience);
  }

  /**
   * Without an objection, `level` must lie between 1 and the number of rows.
   */
  private turnTo(level: number, objection?: string): void {
    if (objection) return vv.configMgr.addTips(objection);
    this.level = level;
    const { nodes } = this;
    const rows = vv.gameMgr.vipLv;
    const { experience, article } = rows[level - 1];
    const privileges = privilegesAt(rows, level);
    const state = g_DataMgr.buyData.getVipAward[level - 1];
    nodes.title.setString(`VIP${level}特权`);
    // The lines share the page's height, so the fewer they are, the larger are their pictures.
    const count = privilegeNames.filter((name) => privileges[name] > 0).length;
    privilegeNames.forEach((name, index) => {
      const line = nodes.lines.children[index];
      const [, prefix, unit = ''] = privilegeLines[name];
      line.active = privileges[name] > 0;
      // With nine names, six lines give a scale of 1.5, and three would give 3 but are held at
      // 1.6. If no line is shown, the division yields Infinity, which the cap also absorbs.
      line.nameMap().icon.scale = Math.min(LARGEST_ICON, privilegeNames.length / count);
      line.setString(prefix + privileges[name] + unit);
    });
    nodes.needs.setString(`累计获得${experience}特权经验即可解锁`);
    setAwards(nodes.article, article);
    nodes.btn_Viplq.active = state === rewardState.due;
    nodes.btn_Vipylq.active = state === rewardState.taken;
    // Whatever is neither due nor taken counts as not reached, also a level for which the list has
    // no entry.
    nodes.btn_Vipwjs.active = !nodes.btn_Viplq.active && !nodes.btn_Vipylq.active;
  }
}
