import { Button, type ButtonProps } from '#kit';
import { RECRUIT_TOKEN } from '#rules/recruiting';

/** A button that draws, with the tokens that it takes. */
export const DrawButton = ({ tokens, ...props }: ButtonProps & { tokens: number }) => (
  <Button size="large" price={{ of: RECRUIT_TOKEN, amount: tokens, text: `x${tokens}` }} {...props} />
);
