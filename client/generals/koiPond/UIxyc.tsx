import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab, type Node, Prefab, tween } from '#engine';
import { Art, Button, Buttons, List, NamedCell, Note, Page, setNamedCell, Showcase } from '#kit';
import { request } from '#net/request';
import { canBeKoi } from '#rules/generals/koiPond';
import { generalType } from '#rules/items';

declare module '#core/events' {
  interface GameEvents {
    /** The koi general was chosen or cleared. */
    JinlichiUpdate: void;
  }
}

/** The events after which `xycWj`, the koi general, may be another. */
export const koiEvents = ['JinlichiUpdate', 'PushDailyUpdate', 'perCard_change'] as const;

/** The lotus leaf on which the chosen general stands. */
const LEAF_Y = -114;

/** A fish that circles the leaf. */
function koi(colour: string, index: number): Node {
  const fish = <sprite frame={`image/koi/${colour}`} scale={0.8} />;
  const wide = 190 + 22 * index;
  const deep = 50 + 9 * index;
  const swim = (share: number) => {
    const angle = 2 * Math.PI * (share + index / 3);
    fish.setPosition(wide * Math.cos(angle), LEAF_Y + 22 + deep * Math.sin(angle));
    fish.angle = Math.atan2(deep * Math.cos(angle), -wide * Math.sin(angle)) * 180 / Math.PI
      + 7 * Math.sin(16 * angle);
  };
  swim(0);
  tween(fish).during(9 + 2 * index, swim).repeatForever().start();
  return fish;
}

const pondPrefab = definePrefab('prefab/uipre/UIxyc', ['wjinfo', 'chosen', 'list', 'btn_true'], () => (
  <Page title="锦鲤池" ribbon="jade">
    <Showcase name="wjinfo" colour="jade" picture="image/koi/pond" height={500} caption="未选中">
      {['white', 'gold', 'white'].map(koi)}
      <puppet name="chosen" y={LEAF_Y} scale={1.8} active={false} />
    </Showcase>
    <Note align="center">选一位武将当锦鲤，招募时讨个好彩头</Note>
    <List name="list" across={4} empty={{ title: '池中无鱼', words: '拥有神话或至尊武将后再来。' }} />
    <Buttons>
      <Button name="btn_true">确定</Button>
    </Buttons>
  </Page>
));

const cellPrefab = new Prefab(['head', 'select'], () => (
  <node name="koiCell" width={142} height={152} button>
    <NamedCell name="head" />
    <Art name="select" of="tick" size={52} x={40} y={-18} />
  </node>
));

const koiGenerals = () =>
  g_DataMgr.generalSaveArr.filter(({ getType, pzLevel }) => getType === 1 && canBeKoi(pzLevel));

/** Picks the koi general. A tap on the chosen one clears the choice. */
export class UIxyc extends BaseUI {
  readonly prefab = pondPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const table = new TableView(this.nodes.list, {
      cellPrefab,
      setItemFun: ({ cell, head, select }, id: number) => {
        const isChosen = id === g_DataMgr.pinfo.xycWj;
        setNamedCell(head, [generalType(id), 0], { clickable: false });
        select.active = isChosen;
        this.onButtonEvent(
          cell,
          () => request('SetXycWjData', { id, disXyc: !isChosen }, this.whileOpen(() => this.splash())),
        );
      },
    });
    this.onButtons({ btn_true: this.hide });
    this.follow(koiEvents, () => {
      table.show(koiGenerals().map(({ id }) => id));
      this.showChosen();
    });
    const chosen = koiGenerals().findIndex(({ id }) => id === g_DataMgr.pinfo.xycWj);
    if (chosen >= 0) table.ScrollToCell(chosen, 0);
  }

  private showChosen(): void {
    const { wjinfo, chosen } = this.nodes;
    const general = G.gc.hero[g_DataMgr.pinfo.xycWj];
    wjinfo.setString(general?.name ?? '未选中');
    chosen.active = general !== undefined;
    if (general) Tool.setWjSpain(chosen, generalType(general.id), 'idle');
  }

  /** The general leaps out of the water onto the leaf. */
  private splash(): void {
    const { chosen } = this.nodes;
    vv.gameMgr.playEffect('sound/koiSplash');
    chosen.stopAllActions();
    tween(chosen).set({ x: -200, y: LEAF_Y, scale: 0.6 })
      .parallel(tween().jumpTo(0.45, { x: 0, y: LEAF_Y }, 110), tween().to(0.45, { scale: 1.8 })).start();
  }
}
