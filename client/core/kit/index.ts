/** The window kit's table of contents; `npm run gallery kit` shows every piece. */
export * from './theme.ts';
export * from './frames.tsx';
export * from './boxes.tsx';
export * from './lists.tsx';
export * from './texts.tsx';
export * from './buttons.tsx';
export * from './tabs.tsx';
export * from './inputs.tsx';
export * from './meters.tsx';
export * from './items.tsx';
export * from './prices.tsx';
export * from './wording.ts';
export * from './outlines.ts';
export * from './people.tsx';
export * from './posters.tsx';
export * from './lights.tsx';
