/*
 * Draws the page of bonds: a grid of cards above a summary of the effects now active. The prefab
 * holds just the fixed parts, and `UI_jban` adds a `BondCard` per bond to `jpNode` and a
 * `BondEffect` per active bond to `all`. Both find name and colour at `bond.id - 1`, so a new bond
 * needs its entry in `looks` at that place.
 */
import type { BondRow } from '#content/tables/generals/types';
import { g_skinAtlas } from '#core/resPath';
import { definePrefab } from '#engine';
import { backing, Board, Column, Grid, Heading, Line, Note, Page, Row } from '#kit';

/** The bonds by id, from 1: the name, and the colour in the summary. */
const looks = [
  ['魏国', '#0096ff'],
  ['蜀国', '#ffba00'],
  ['吴国', '#39ef86'],
  ['群雄', '#ff2600'],
  ['战士', '#ff5000'],
  ['射手', '#eaff00'],
  ['策士', '#f952ff'],
];
const cardSize = { width: 298, height: 196 };

/**
 * The fixed card's zIndex of 80 puts it last. Nations 1 to 4 get 10, 30, 50 and 70, and jobs 1 to
 * 3 get 20, 40 and 60, so that in two columns they alternate and this card fills the eighth place.
 */
export const bondsPrefab = definePrefab(
  'prefab/ui/hallUI/UIxjban',
  ['jpNode', 'all', 'none', 'btn_back'],
  () => (
    <Page title="羁绊" height="fit" gap="small">
      <Grid name="jpNode" across={2}>
        <Board kind="deep" column justify="center" zIndex={80} {...cardSize}>
          <Line tone="strong" align="center" lines={2}>{'激活羁绊\n会带来强大的提升'}</Line>
          <Note align="center">老乡见老乡，打鸡不慌</Note>
        </Board>
      </Grid>
      <Heading>已激活的羁绊</Heading>
      <Column gap="none" padding={24} color="#c4b4bc" use={backing('groove')}>
        <Column name="all" gap="hair" />
        <Note name="none" tone="cream" align="center">上阵3名同阵营或同职业的武将即可激活</Note>
      </Column>
    </Page>
  ),
);

/**
 * `BondCard` passes true for the current tier alone, so a lower tier that has been passed is grey
 * again.
 */
const TierText = ({ reached, ...props }: { reached: boolean; children: string; grow?: number }) => (
  <Line size="note" tone={reached ? 'cream' : 'ink'} colour={reached ? '#12ff00' : '#505050'} {...props} />
);

const HEAD = 44;
const ROOM_FOR_HEADS = 134;

/** The heads of the seated generals who count towards a bond. When there are many, they overlap. */
function Comrades({ ids }: { ids: readonly number[] }) {
  // Up to three heads stand 38 apart; more share the 90 that remain beside the first. Four stand
  // 30 apart and five 22.5, both 134 wide in all. The `Math.max` avoids a division by zero for a
  // single head.
  const pace = Math.min(HEAD - 6, (ROOM_FOR_HEADS - HEAD) / Math.max(1, ids.length - 1));
  return (
    <node width={HEAD + pace * (ids.length - 1)} height={HEAD}>
      {ids.map((id, place) => (
        <sprite
          frame={`${g_skinAtlas.hIcon}/head_${id}`}
          width={HEAD}
          height={HEAD}
          x={pace * (place - (ids.length - 1) / 2)}
        />
      ))}
    </node>
  );
}

/** The card of a bond. Nations stand at the left, jobs at the right. `tier` is the one reached, or -1. */
export const BondCard = (
  { bond, seated, tier }: { bond: BondRow; seated: readonly number[]; tier: number },
) => (
  <Board
    name="jpitem"
    kind={tier < 0 ? 'plain' : 'chosen'}
    column
    gap="hair"
    padding={12}
    zIndex={bond.nation ? 20 * bond.nation - 10 : 20 * bond.job}
    {...cardSize}
  >
    <Row gap="hair">
      <sprite frame={`${g_skinAtlas.pzk}/${bond.nation ? `nation_${bond.nation}` : `job_${bond.job}`}`} />
      <Line size="headline" tone="strong" grow={1}>{looks[bond.id - 1][0]}</Line>
      {seated.length ? <Comrades ids={seated.slice(0, bond.require.at(-1))} /> : <Note>无人上阵</Note>}
    </Row>
    {bond.require.map((needed, index) => (
      <Row
        name={index === tier ? 'reached' : 'tier'}
        height={32}
        gap="hair"
        padding={[0, 6]}
        color="#2f6b4c"
        use={index === tier ? backing('rounded') : []}
      >
        <TierText reached={index === tier}>{`x${needed}`}</TierText>
        <TierText reached={index === tier} grow={1}>{bond.Introduction[index]}</TierText>
      </Row>
    ))}
  </Board>
);

/**
 * Needs a tier of 0 or more, as -1 has no text.
 */
export const BondEffect = ({ bond, tier }: { bond: BondRow; tier: number }) => (
  <Line tone="cream" align="center" colour={looks[bond.id - 1][1]}>{bond.sIntroduction[tier]}</Line>
);
