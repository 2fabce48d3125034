/*
 * Lists the scenes that show the lord's window and its tabs, by name. Each scene is a function
 * that starts a game with one of the accounts, opens a tab and taps its way to the view to be
 * shown. The waits between the taps let windows and animations settle. Scenes with the collector
 * depend on what `prepare` puts into his account, so a change there alters several of them.
 */
import { type Gallery, type Game, type GameOptions, startGame, tapEntry } from '#testing';
import { Film } from '#testing/shapes';
import { title } from '#content/tables/lord/titles';
import { zgEquipList } from '#content/tables/lord/weapons';
import { wingCodex } from '#content/tables/lord/wings';
import { wxTray } from '#content/tables/lord/elements';
import { itemType } from '#rules/items';

/**
 * Goes through the lord's button first, because `place` lies within his window.
 */
const open = (options: GameOptions, place: string) =>
  tapEntry(startGame(options), 'btn_zg').wait(0.5).tap(place).wait(0.5);
/**
 * Finds a card by its visible words, so the names in the scenes must match those in the tables.
 */
const card = (game: Game, name: string) => game.tapText(name).wait(0.5);

const beginner: GameOptions = { account: 'stage150' };
const veteran: GameOptions = { account: 'stage2000' };

/** Everything owned, and the worn pieces at their last level. */
const collector: GameOptions = {
  account: 'stage8600',
  prepare(context) {
    const { lord, titles, elements, wings } = context.account;
    // The count of a weapon grows with its place in the list: 2, 92, 182 and so on. The grant
    // comes before the lines that edit single pieces.
    context.grant([
      ...zgEquipList.map(({ id }, index) => [id, 2 + 90 * index]),
      ...wingCodex.map(({ id }) => [id, 2]),
      [503, 1],
      [502301, 1],
      [itemType.coin, 9e9],
      [itemType.skinCoin, 3e8],
    ]);
    for (const { id } of title) titles.owned[id] = 0;
    // Follows the loop, which would otherwise set this title back to 0. Time is counted in
    // seconds, so seven days are 604,800.
    titles.owned[1000123] = context.now + 7 * 86_400;
    titles.worn = 1000123;
    Object.assign(lord.weaponry[0], { Level: 40, JjLevel: 1 });
    // The last row of type 1 in the table, which leaves the first element with nothing more to
    // raise.
    elements.reached[1] = wxTray.findLast(({ type }) => type === 1)?.id ?? 0;
    // Writes into pairs that have to be in the account already, so these lines cannot move above
    // the grant.
    wings.owned[401101].level = 25;
    wings.owned[401201].level = 24;
    wings.worn = 401101;
  },
};

/**
 * Drags upwards from a height of 300, so 700 ends at 1000 and brings later entries into view. The
 * wait lets the list come to rest.
 */
const scrolled = (game: Game, by: number) =>
  game.drag({ x: 370, y: 300 }, { x: 370, y: 300 + by }, 1.5).wait(1.5);

/**
 * The values are functions, so a scene starts its own game when it is called and shares no state
 * with the others.
 */
export const gallery: Gallery = {
  'gear-skins': () => open(beginner, 'btn_pf'),
  'gear-skins-last': () => scrolled(open(collector, 'btn_pf'), 700),
  'gear-skin': () => card(open({ account: 'stage300' }, 'btn_pf'), '乌木道童'),
  'gear-skin-exchange': () => open(beginner, 'btn_pf').tap('btn_dh').wait(0.5),
  'gear-skin-reset': () => card(open({ account: 'stage300' }, 'btn_pf'), '乌木道童').tap('btn_cz').wait(0.5),
  'gear-suit': () => card(open({ account: 'stage300' }, 'btn_pf'), '乌木道童').tap('btn_suit').wait(0.5),
  'gear-weapons': () => open(veteran, 'btn_god'),
  'gear-weapon': () => card(open(veteran, 'btn_god'), '屠龙刀'),
  'gear-weapon-missing': () => card(open(veteran, 'btn_god'), '黄金长弓'),
  'gear-weapon-rank': () => card(open(collector, 'btn_god'), '乌木剑').tap('btn_openJJ').wait(0.5),
  'gear-shards': () =>
    open(collector, 'btn_god').tap('btn_addAdamaCoin').tap('btn_all').tap('btn_all').wait(0.5),
  'gear-shards-melting'() {
    const game = open(collector, 'btn_god').tap('btn_addAdamaCoin').tap('btn_all').tap('btn_all');
    // The step taps `btn_fj` as long as it is found, and once it is gone lets a tenth of a second
    // pass, so the film catches the melting itself.
    return new Film(6, () => game.find('btn_fj') ? game.tap('btn_fj') : game.wait(0.1));
  },
  'gear-shards-none': () =>
    open({ account: 'stage300', prepare: ({ account }) => account.lord.weaponry[0].ChipNum = 0 }, 'btn_god')
      .tap('btn_addAdamaCoin').wait(0.5),
  'gear-assists-none': () => open({ account: 'stage300' }, 'btn_assist').tap('ysz').wait(0.3),
  'gear-assists': () => open(collector, 'btn_assist'),
  'gear-assist-picker': () => open(collector, 'btn_assist').tap('dsz').tap('btn_pz').wait(0.5),
  'gear-titles': () => open(veteran, 'btn_chenhao'),
  'gear-titles-all': () => open(collector, 'btn_chenhao'),
  'gear-titles-last': () => scrolled(scrolled(open(collector, 'btn_chenhao'), 600), 600),
  'gear-title': () => open(collector, 'btn_chenhao').tap('chitem').wait(0.5),
  'gear-title-rewarded': () =>
    open(collector, 'btn_chenhao').tap('chitem').wait(0.5).tap('btn_claim').acceptReward().wait(0.5),
  'gear-elements': () => open(veteran, 'btn_wxTray'),
  'gear-elements-last': () => open(collector, 'btn_wxTray'),
  'gear-elements-tier': () => open(veteran, 'btn_wxTray').tap('element3').tap('upItem').wait(0.5),
  'gear-elements-all': () => open(collector, 'btn_wxTray').tap('UIFiveelements/btn_sxAll').wait(0.5),
  'gear-elements-raised': () => open(collector, 'btn_wxTray').tap('element5').tap('btn_edit').wait(0.3),
  'gear-wings': () => open(veteran, 'btn_cb'),
  'gear-wing': () => card(open(collector, 'btn_cb'), '大鹏金翅').tap('btn_yjtj').tap('btnOK').wait(0.5),
  'gear-wing-last': () => card(open(collector, 'btn_cb'), '五色神翼'),
  'gear-wing-materials': () =>
    card(open(collector, 'btn_cb'), '大鹏金翅').tap('btn_tjcl').wait(0.5).tap('expendWing/wingCell'),
  'gear-field': () => startGame(collector).wait(1),
};
