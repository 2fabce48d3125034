export * from './assists.ts';
export * from './elements.ts';
export * from './mounts.ts';
export * from './profile.ts';
export * from './skins.ts';
export * from './titles.ts';
export * from './weapons.ts';
export * from './wings.ts';
