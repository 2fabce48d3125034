/*
 * Opens the gallery entry "mail-200", taps `btn_getAll` and prints the errors and the server log
 * that result.
 */
import { test } from 'vitest';
import { gallery } from '../../client/alliance/mail/mail.gallery.ts';
import { Player } from '#testing/Player';
import { takeErrors } from '#testing';
test('x', () => {
  const game = gallery['mail-200']() as Player;
  const log = console.log; game.wait(1);
  game.tap('btn_getAll').wait(2); console.log(takeErrors(), (game as any).serverLog);
});
