import { Board, Column, Icon, type IconName, Line, Note } from '#kit';

export type Step = [icon: IconName, title: string, note: string];

/** What the player has to do in the host, one board a step. */
export const Steps = ({ of }: { of: readonly Step[] }) => (
  <Column gap="small">
    {of.map(([icon, title, note], index) => (
      <Board gap="medium">
        <Icon of={icon} size={68} />
        <Column gap="none" grow={1}>
          <Line>{of.length > 1 ? `${index + 1}. ${title}` : title}</Line>
          <Note>{note}</Note>
        </Column>
      </Board>
    ))}
  </Column>
);
