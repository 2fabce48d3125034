/*
 * Maps names to short scripted plays of the client, each ending on one state of the alliance
 * windows. An entry starts a game, through `join` for an account at the joining window or
 * `openHall` for one in the hall, and taps its way on from there. Where a state needs special
 * data, a `prepare` function changes the server's context before the hall opens.
 */
import { ownAlliance } from '#server/alliance/membership/index';
import type { Context } from '#server/core/index';
import { type Gallery, startGame, tapEntry } from '#testing';
import { openHall } from '#testing/alliance';

const join = () => tapEntry(startGame({ account: 'stage150' }), 'btn_lianmeng').wait(0.5);

function atItsLimits(context: Context): void {
  context.account.name = '常山赵子龙的十二字长名字';
  // The notice is cut to exactly 45 characters: the phrase has 12, four of them make 48, and the
  // slice drops the last three.
  Object.assign(ownAlliance(context), {
    name: '天下第一打鸡盟',
    notice: '每天记得签到打鸡升科技，'.repeat(4).slice(0, 45),
    flag: '9-12',
    level: 10,
    exp: 0,
    applicants: [],
  });
}

const main = (prepare?: (context: Context) => void) => openHall({ prepare }).tap('btn_overview');

export const gallery: Gallery = {
  'alliance-join': join,
  'alliance-join-nothing': () => join().type('search', '没有').tap('btn_search'),
  'alliance-create': () => join().tap('tab_create'),
  'alliance-hall': () => openHall().wait(6),
  'alliance-hall-limits': () => openHall({ prepare: atItsLimits }),
  'alliance-overview': () => main(),
  'alliance-overview-limits': () => main(atItsLimits),
  'alliance-overview-member': () => openHall({ account: 'stage8600' }).tap('btn_overview'),
  'alliance-posts': () => {
    // The wait lets the page arrive first, because `findAll` looks at once and index 2 needs three
    // matching nodes to be there.
    const game = main().tap('tab_management').wait(0.5);
    return game.tap(game.findAll('post_vice')[2]);
  },
  'alliance-backgrounds': () => main().tap('tab_management').tap('tab_background').tapText('海蓝'),
  'alliance-emblems': () => main().tap('tab_management').tap('tab_emblem').tapText('朱雀'),
  'alliance-applications': () => main().tap('tab_applications'),
  'alliance-applications-none': () => main(atItsLimits).tap('tab_applications'),
  'alliance-history': () => openHall().tap('btn_history'),
  'alliance-rename': () => main().tap('btn_rename'),
  'alliance-notice': () => main().tap('btn_notice'),
  'alliance-shop': () =>
    openHall({ prepare: ({ account }) => account.alliance.bought[6] = 5 }).tap('btn_shop'),
};
