/** The pieces that the lord's window and the features of his gear draw with. */
export * from './gearPieces.tsx';
export * from './lordArt.tsx';
export * from './SuitTips.tsx';
