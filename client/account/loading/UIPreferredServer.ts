/*
 * Lets the player pick a server by region and hands the choice to the opener through `chosen`.
 * onCreated fills the region column and asks for the last login; its answer leads to showRegion,
 * which fetches the servers that drawServer paints and choose accepts. `region` is the state they
 * share: it colours the selected button and tells a current answer from a late one. Roles and
 * regions are read from `serverList` at each use, not kept here.
 */
import type { NodesOf } from '#engine';
import { G } from '#core/G';
import { type CellNodes, TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { X } from '#core/X';
import { setButtonColour } from '#kit';
import { serverList } from '#net/serverList';
import type { Region, Role, ServerRecord } from '#protocol/serverList';
import { regionCell, serverCell, serverListPrefab } from './UIPreferredServer.prefab.tsx';

/**
 * Recognised by identity: showRegion compares with this very object and never sends its id to the
 * list service.
 */
const RECENT: Region = { id: 0, name: '最近登入' };
const MOST_RECENT = 5;
const FULL = 1;

const roleOn = (server: ServerRecord) => serverList.playerInfo.get(server.id);

/**
 * The opening time of a server that is not open yet. One on which the player has a role is open, whatever the device's
 * clock says.
 */
function openingOf(server: ServerRecord): string | undefined {
  if (roleOn(server)) return undefined;
  const time = X.dateStrChangeTimeTamp(server.openTime);
  return G.time < time ? X.timeToStr(time, 'm月d日 h:mm') : undefined;
}

/**
 * Clamps the status to the three lamps, 0 to 2: a status of 5 gives `server_state2`, and -1 gives
 * `server_state0`.
 */
export const stateLampOf = ({ status }: ServerRecord): string =>
  `image/loading/server_state${Math.min(Math.max(status, 0), 2)}`;

interface Choice {
  /** The server on the start panel. */
  current: ServerRecord | undefined;
  chosen(server: ServerRecord): void;
}

/** The server list: the regions on the left, their servers on the right. */
export class UIPreferredServer extends UIController<Choice> {
  readonly prefab = serverListPrefab;
  private region = RECENT;
  private regions!: TableView<Region, 'btn_region'>;
  private servers!: TableView<ServerRecord, keyof NodesOf<typeof serverCell>>;

  protected override onCreated(): void {
    this.regions = new TableView(this.nodes.list, {
      cellPrefab: regionCell,
      setItemFun: ({ btn_region }, region: Region) => {
        btn_region.setString(region.name);
        setButtonColour(btn_region, region === this.region ? 'amber' : 'blue');
        this.onButtonEvent(btn_region, () => region === this.region || this.showRegion(region));
      },
    });
    this.servers = new TableView(this.nodes.scroll_server, {
      cellPrefab: serverCell,
      setItemFun: (nodes, server: ServerRecord) => this.drawServer(nodes, server),
    });
    const regions = serverList.regionData?.regions ?? [];
    this.regions.setData([RECENT, ...regions]).reload();
    // The first region is shown only after this answer, because the choice below depends on
    // whether the player has roles.
    serverList.getLastLogin(this.whileOpen(() => {
      // A newcomer has no recent servers to look at.
      const isNew = this.region === RECENT && serverList.playerInfo.size === 0;
      // A region tapped while the answer was under way is kept, since `this.region` is no longer
      // RECENT then.
      this.showRegion(isNew ? regions[0] ?? RECENT : this.region);
    }));
  }

  private showRegion(region: Region): void {
    this.region = region;
    // Comes after the assignment, because the cells compare themselves with `this.region` to
    // choose their colour.
    this.regions.reload(true);
    const { scroll_server } = this.nodes;
    // Before its servers have come, a region must not look as if it had none.
    scroll_server.active = false;
    const fill = this.whileOpen((servers: readonly ServerRecord[]) => {
      // Answers may overtake each other: one for a region the player has left meanwhile would
      // otherwise fill the list under the wrong button.
      if (region !== this.region) return;
      scroll_server.active = true;
      this.servers.setData(servers).reload();
    });
    // Recent servers arrive in the order of play and stay in it. Those of a region are sorted by
    // descending id, on a copy: 3, 9, 5 become 9, 5, 3.
    if (region === RECENT) findRecentServers(fill);
    else
      serverList.getServerListByRegion(
        region.id,
        (servers) => fill([...servers].sort((one, other) => other.id - one.id)),
      );
  }

  private drawServer(nodes: CellNodes<keyof NodesOf<typeof serverCell>>, server: ServerRecord): void {
    const role = roleOn(server);
    const opening = openingOf(server);
    nodes.cell.setSpriteFrame(role ? 'image/loading/bg_server2' : 'image/loading/bg_server1');
    nodes.state.setSpriteFrame(stateLampOf(server));
    nodes.name.setString(server.name);
    // A server that is yet to open shows its opening time instead of either tag.
    nodes.new_server.active = !opening && server.id === serverList.regionData?.newServer.id;
    nodes.txt_full.active = !opening && server.status === FULL;
    nodes.opentime.active = opening !== undefined;
    nodes.opentime.setString(opening ?? '');
    nodes.label_norole.active = !role;
    nodes.label_roleName.active = nodes.label_rolePower.active = role !== undefined;
    nodes.label_roleName.setString(role?.nickName || '主公');
    nodes.label_rolePower.setString(`战力：${role?.power}`);
    this.onButtonEvent(nodes.cell, () => this.choose(server));
  }

  private choose(server: ServerRecord): void {
    // Comes before the check of the opening time, so the current server can be kept even if a
    // lagging clock says that it opens later.
    if (server.id === this.data.current?.id) return this.hide();
    // Worked out again at the tap, since the time may have come after the cell was drawn.
    const opening = openingOf(server);
    if (opening) return UIManager.alert({ text: `新服将于${opening}开启,敬请期待`, cancelcall() {} });
    this.data.chosen(server);
    this.hide();
  }
}

/**
 * Accepts a number or a date: 300 stays 300, while '2026-05-03 09:05:07' is NaN as a number and
 * goes to the date parser. The final 0 keeps the comparison numeric.
 */
const lastPlayed = ({ updateTime }: Role) => Number(updateTime) || X.dateStrChangeTimeTamp(updateTime) || 0;

/** The servers of the player's latest roles, the latest first. */
function findRecentServers(done: (servers: ServerRecord[]) => void): void {
  const roles = [...serverList.playerInfo.values()].sort((one, other) => lastPlayed(other) - lastPlayed(one))
    .slice(0, MOST_RECENT);
  if (!roles.length) return done([]);
  const found: ServerRecord[] = [];
  let missing = roles.length;
  roles.forEach(({ region, serverIndex }, at) =>
    serverList.getServerDataByRegionAndId(region, serverIndex, (server) => {
      // Filed by the role's rank, because the answers may come in another order than the requests.
      found[at] = server;
      // Only the last answer calls `done`. Two roles on one server give one entry, at the place of
      // the later played: ids 7, 4, 7 become 7, 4.
      if (--missing === 0) done([...new Map(found.map((each) => [each.id, each])).values()]);
    })
  );
}
