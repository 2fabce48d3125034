import type { Node } from '#engine';
import { Key, type KeyProps } from '#kit';
import { RECRUIT_TOKEN } from '#rules/recruiting';

/** A key that draws, with the tokens that it takes. */
export function DrawKey({ tokens, ...props }: KeyProps & { tokens: number }): Node {
  const key = <Key size="large" price={[RECRUIT_TOKEN, tokens]} {...props} />;
  key.nameMap().num.setString(`x${tokens}`);
  return key;
}
