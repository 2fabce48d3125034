/**
 * All that ships in the bundles: one line a family, naming the module that exports its `recipes`.
 * The build redraws a family only when that module or something that it imports has changed.
 */
export const families: string[] = [
  // Figures
  'art/lord/recipes.ts',
  'art/generals/recipes.ts',
  'art/chickens/recipes.ts',

  // Places, effects and icons

  // Windows
  'art/kit/recipes.ts',

  // Sound

  // Tables
  'tables/recipes.ts',
];
