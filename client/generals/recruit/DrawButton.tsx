import type { Node } from '#engine';
import { Button, type ButtonProps } from '#kit';
import { RECRUIT_TOKEN } from '#rules/recruiting';

/** A key that draws, with the tokens that it takes. */
export function DrawButton({ tokens, ...props }: ButtonProps & { tokens: number }): Node {
  const key = <Button size="large" price={[RECRUIT_TOKEN, tokens]} {...props} />;
  key.nameMap().num.setString(`x${tokens}`);
  return key;
}
