/** The card that a tap on a player's head opens (`Tool.setHeadIcon`). */
import { registerPopups } from '#core/screens/popups';
import { services } from '#core/services';
import { heroLook } from './heroLook.ts';

export { addCardActions } from './heroLook.ts';

registerPopups(heroLook);

services.showPlayerCard = (profile) => heroLook.show(profile);
