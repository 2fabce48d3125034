/** The activity kit; see README.md. */
export * from './Activity.ts';
export * from './connect.ts';
export * from './DrawScreen.tsx';
export * from './EventScreen.ts';
export * from './ExchangeShop.tsx';
export * from './facts.ts';
export * from './LooseDialog.tsx';
export * from './Milestones.tsx';
export * from './PackList.tsx';
export * from './Pass.tsx';
export * from './TaskList.tsx';
export * from './windows.tsx';
export * from '../factList.tsx';
