/**
 * All that ships in the bundles: one line a family, naming the module that exports its `recipes`.
 * The build redraws a family only when that module or something that it imports has changed.
 */
export const families: string[] = [
  // Figures
  'art/lord/recipes.ts',
  'art/generals/recipes.ts',
  'art/chickens/recipes.ts',
  'art/portraits/generals.ts',
  'art/portraits/lord.ts',
  'art/portraits/bosses.ts',
  'art/loading/recipes.ts',

  // Places, effects and icons
  'art/defenders/recipes.ts',
  'art/places/recipes.ts',
  'art/effects/recipes.ts',
  'art/effects/banners/recipes.ts',
  'art/icons/recipes.ts',
  'art/units/recipes.ts',

  // Windows that all features use
  'art/kit/recipes.ts',
  'art/tutorial/recipes.ts',
  'art/activity/recipes.ts',

  // Features: generals
  'art/generals/windows.ts',
  'art/generals/recruit/recipes.ts',
  'art/generals/starSouls/recipes.ts',
  'art/generals/astrology/recipes.ts',
  'art/generals/tokens/recipes.ts',
  'art/generals/koiPond/recipes.ts',

  // Features: lord
  'art/lord/window.ts',
  'art/lord/gear/recipes.ts',
  'art/lord/titles/recipes.ts',
  'art/lord/ranch/recipes.ts',

  // Features: modes
  'art/modes/floors/recipes.ts',
  'art/modes/hub/recipes.ts',
  'art/modes/trial/recipes.ts',
  'art/modes/bossChallenge/recipes.ts',
  'art/modes/caverns/recipes.ts',
  'art/modes/gates/recipes.ts',
  'art/modes/invasion/recipes.ts',
  'art/modes/road/recipes.ts',
  'art/modes/dragon/recipes.ts',

  // Features: pvp
  'art/pvp/arena/recipes.ts',
  'art/pvp/ladder/recipes.ts',
  'art/pvp/kingRoad/recipes.ts',

  // Features: alliance
  'art/alliance/membership/recipes.ts',
  'art/alliance/technology/recipes.ts',
  'art/alliance/boss/recipes.ts',
  'art/alliance/friends/recipes.ts',
  'art/alliance/mail/recipes.ts',
  'art/alliance/chat/recipes.ts',
  'art/alliance/war/recipes.ts',
  'art/alliance/campWar/recipes.ts',

  // Features: shop
  'art/shop/store/recipes.ts',
  'art/shop/goldExchange/recipes.ts',
  'art/shop/firstCharge/recipes.ts',
  'art/shop/market/recipes.ts',
  'art/shop/wheel/recipes.ts',
  'art/shop/welfare/recipes.ts',
  'art/shop/signIn/recipes.ts',
  'art/shop/tasks/recipes.ts',

  // Features: events
  'art/events/lanterns/recipes.ts',
  'art/events/pavilion/recipes.ts',
  'art/events/secretArea/recipes.ts',
  'art/events/treasureBoxes/recipes.ts',
  'art/events/capsules/recipes.ts',
  'art/events/dice/recipes.ts',
  'art/events/eggs/recipes.ts',
  'art/events/journey/recipes.ts',
  'art/events/sevenRank/recipes.ts',
  'art/events/skewers/recipes.ts',
  'art/events/manor/recipes.ts',
  'art/events/dig/recipes.ts',
  'art/events/pond/recipes.ts',

  // Sound
  'sound/effects/recipes.ts',
  'sound/music/recipes.ts',

  // Tables
  'tables/recipes.ts',
  'texts/recipes.ts',
];
