/**
 * All that ships in the bundles: one line a family, naming the module that exports its `recipes`.
 * The build redraws a family only when that module or something that it imports has changed.
 */
export const families: string[] = [
  // Figures

  // Places, effects and icons

  // Windows
  'art/kit/recipes.ts',

  // Sound

  // Tables
];
