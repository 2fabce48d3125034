/** The engine's table of contents. */
import './conveniences.ts';

// The world outside
export * from './host.ts';
export * from './boot.ts';
export * from './perRun.ts';
export * from './chance.ts';
export * from './assets/assets.ts';
export * from './assets/format.ts';

// The tree
export * from './Emitter.ts';
export * from './geometry.ts';
export { blend, contrast, hexOf, hueOf, luminance, rgb, thinned } from './colour.ts';
export * from './tree/Node.ts';
export * from './tree/Component.ts';
export { settleLayout } from './tree/queues.ts';
export * from './stage.ts';
export * from './touch.ts';
export * from './prefab.ts';
export type { Children, LabelProps, LayoutProps, NodeProps, SpriteProps } from './jsx-runtime.ts';

// Time
export { STEP, type TimerCallback, timers } from './time/timers.ts';
export * from './time/tween.ts';
export * from './time/easing.ts';
export type { Run } from './time/actions.ts';

// What is drawn
export * from './views/View.ts';
export { Cover } from './views/Cover.ts';
export { awaitPictures, fetchPictures } from './views/needs.ts';
export * from './views/Sprite.ts';
export * from './views/FrameAnimation.ts';
export * from './views/Streak.ts';
export * from './text/Label.ts';
export { escapeMarkup } from './text/markup.ts';
export * from './puppet/Puppet.ts';
export type { PuppetData } from './puppet/format.ts';

// Widgets
export * from './widgets/Clickable.ts';
export * from './widgets/EditBox.ts';
export * from './widgets/Slider.ts';
export * from './widgets/Layout.ts';
export * from './widgets/Stretch.ts';
export * from './widgets/ScrollView.ts';
export * from './widgets/RecycledList.ts';
