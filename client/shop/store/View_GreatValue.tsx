import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { definePrefab } from '#engine';
import { Column, Keeper, Poster, Segment, Segments } from '#kit';
import { FREE_SPREE, spreeTypes } from '#rules/store';
import { PackList, scrollToPack, setPacks } from '#shared/activity/index';
import { shops } from './record.ts';
import { ShopPage } from './ShopPage.ts';

const { daily, weekly, monthly, permanent } = spreeTypes;

const shelves = [
  {
    type: daily,
    button: 'btn_dailySpree',
    title: '每日礼包',
    colour: 'red',
    words: '每天现蒸，过夜不卖。\n头一笼不要钱。',
  },
  {
    type: weekly,
    button: 'btn_weeklySpree',
    title: '每周礼包',
    colour: 'blue',
    words: '每周到货。\n快递鸡已经跑瘦了。',
  },
  {
    type: monthly,
    button: 'btn_monthlySpree',
    title: '每月礼包',
    colour: 'plum',
    words: '每月补货。\n掌柜睡到月底再说。',
  },
  {
    type: permanent,
    button: 'btn_permanent',
    title: '永久限购',
    colour: 'amber',
    words: '一辈子只卖一回，\n掌柜含泪割爱。',
  },
] as const;

const prefab = definePrefab(
  'prefab/ui/shop/ViewGreatValue',
  [...shelves.map(({ button }) => button), 'banners', 'packs'],
  () => (
    <Column width={608} gap="small" stretch>
      <Segments>{shelves.map(({ button, title }) => <Segment name={button}>{title}</Segment>)}</Segments>
      <node name="banners" height={184}>
        {shelves.map(({ type, title, colour, words }) => (
          <Poster title={title} colour={colour} words={words}>
            <Keeper frame={`store/gift${type}`} y={-88} />
          </Poster>
        ))}
      </node>
      <PackList name="packs" />
    </Column>
  ),
);

/** The gift sprees, by how often they come again. */
export class View_GreatValue extends ShopPage {
  readonly prefab = prefab;
  private type: number = daily;

  protected override onCreated(): void {
    const show = (type: number) => () => {
      this.type = type;
      this.draw();
      scrollToPack(this.nodes.packs, 0);
    };
    this.onTabs({
      btn_dailySpree: show(daily),
      btn_weeklySpree: show(weekly),
      btn_monthlySpree: show(monthly),
      btn_permanent: show(permanent),
    });
    this.follow(['SpreeChange'], this.draw);
  }

  private draw(): void {
    const { nodes, type } = this;
    nodes.banners.children.forEach((banner, index) => banner.active = shelves[index].type === type);
    const offered = Object.values(G.gc.chest[type]).filter(({ level }) => level <= g_DataMgr.pinfo.gkNum);
    setPacks(
      nodes.packs,
      offered.map((pack) => ({
        title: pack.name,
        times: pack.times,
        reward: pack.article,
        price: pack.PriceShows,
        bought: pack.quota - shops.spreesLeft(pack.id),
        limit: pack.quota,
        limitWords: '限购次数:',
        stamped: true,
        dotted: pack.id === FREE_SPREE,
        buy: () => shops.buySpree(pack, ({ award }) => Tool.showAward(award)),
      })),
    );
  }
}
