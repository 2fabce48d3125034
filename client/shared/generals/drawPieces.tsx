/** What the recruit hall's two draws show alike. */
import type { Node } from '#engine';
import { Board, Button, type ButtonProps, Line } from '#kit';
import { RECRUIT_TOKEN } from '#rules/recruiting';

/** A button that draws, with the tokens that it takes; recruit tokens unless `of` names another item. */
export const DrawButton = (
  { tokens, of = RECRUIT_TOKEN, ...props }: ButtonProps & { tokens: number; of?: number },
) => <Button size="large" price={{ of, amount: tokens, text: `x${tokens}` }} {...props} />;

interface GuaranteeProps {
  within: number;
  /** What is promised within so many draws. */
  words: string;
  colour: string;
  /** A small picture of what is promised. */
  children: Node;
}

export const Guarantee = ({ within, words, colour, children }: GuaranteeProps) => (
  <Board kind="glass" gap="hair" width={320} padding={[8, 8]} height={64} justify="center">
    {children}
    <Line tone="cream" size={words.length > 2 ? 'note' : 'label'}>{`招募${within}次必得`}</Line>
    <Line size={words.length > 2 ? 'note' : 'headline'} tone="cream" colour={colour}>{words}</Line>
  </Board>
);

/** The room at the foot of a page that the hall's tabs take. */
export const ABOVE_THE_TABS = 116;
