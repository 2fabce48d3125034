/*
 * Opens the secret area in a set of named states, from the bare board to its four side windows.
 * The number is the count of wish stones, and `layer` is how far the player has come.
 */
import { type Gallery, openSecretArea } from '#testing';

export const gallery: Gallery = {
  'secretArea-first': () => openSecretArea(0),
  'secretArea-locked': () => openSecretArea(128, { layer: 3 }).tap('btn_layer5'),
  'secretArea-wishing': () => openSecretArea(123_456_789, { layer: 6 }).tap('btn_ten'),
  'secretArea-tasks': () => openSecretArea(9).tap('UIsecretArea/btn_task').wait(1),
  'secretArea-packs': () => openSecretArea(9).tap('UIsecretArea/btn_buy').wait(1),
  'secretArea-shop': () => openSecretArea(9).tap('UIsecretArea/btn_shop').wait(1),
  'secretArea-pass': () => openSecretArea(9).tap('btn_pass').wait(1),
};
