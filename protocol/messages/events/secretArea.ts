/** The secret area, where wishes are drawn layer by layer. */
import { eventKit, passCall, passFields } from '../../eventKit.ts';
import { int, json } from '../../schema.ts';

export const SecretArea = json(102801, {
  reply: {
    ...eventKit,
    coin: int,
    stone: int,
    exp: int,
    layer: int,
    ...passFields,
  },
});

export const SecretAreaPass = passCall(102805);
