import { X } from '#core/X';

const KEY = 'TTgame';
const ACCEPTED = '2';

/** Whether the player has accepted the user agreement and the privacy terms on this device. */
export const hasConsented = (): boolean => X.getLocalStorage(KEY) === ACCEPTED;
export const noteConsent = (): void => X.setLocalStorage(KEY, ACCEPTED);
