/** The demon-chicken road. */
import { type AwardPair, generalType, itemType } from '#rules/items';
import { isGoldChest, ROWS_A_SECTION } from '#rules/road';
import { type RowList, treasureDocumentNames } from '#rules/tables';
import { numbered, rowList } from '../rows.ts';

/** A step of the reward road. Only the first row of a section carries its price. */
export interface RoadRow {
  id: number;
  /** The stage to reach. */
  levelid: number;
  /** The section's price in yuan. */
  price?: number;
  PriceShows: string;
  Normal: AwardPair;
  Luxury: AwardPair[];
}

/** The stage of a section's first row, the stages between two rows, and its price. */
const sections: [first: number, stride: number, price: number][] = [
  [-30, 30, 0.68],
  [3030, 30, 0.78],
  [6090, 30, 0.88],
  [9150, 30, 0.98],
  [12_210, 30, 1.08],
  [15_300, 100, 3.28],
  [25_500, 100, 6.48],
  [35_700, 100, 19.98],
];
/** The stages of the two rows before stage 30, in place of those that the first section's stride gives. */
const firstSteps = [4, 15];

const { coin, yxCoin, jjCoin, zbCoin, zmCoin } = itemType;
/** Every sixth gold chest holds one of these mythic generals, in turn. */
const champions = [27, 33, 25, 36, 44, 20].map(generalType);
const CHAMPION_EVERY = 18;

/** The free side pays about what its stage does. */
function freeReward(id: number, stage: number): AwardPair {
  const turns: AwardPair[] = [
    [yxCoin, 30],
    [coin, 1000 + 200 * stage],
    [zmCoin, 2],
    [jjCoin, 200 + 2 * stage],
    [zbCoin, 200 + stage],
    [zmCoin, 3],
  ];
  return turns[(id - 1) % turns.length];
}

function chestOf(id: number, stage: number, section: number): AwardPair[] {
  if (!isGoldChest(id))
    return [[yxCoin, 50 + 10 * section], [id % 3 === 1 ? jjCoin : zbCoin, 500 + 3 * stage]];
  const champion = champions[(Math.floor(id / CHAMPION_EVERY) + section) % champions.length];
  return [[yxCoin, 150 + 30 * section], id % CHAMPION_EVERY === 12 ? [champion, 1] : [zmCoin, 5]];
}

export const roadSections = sections.map(([first, stride, price], section) =>
  numbered(ROWS_A_SECTION, (id): RoadRow => {
    const levelid = (section === 0 && firstSteps.at(id - 1)) || first + stride * (id - 1);
    return {
      id,
      levelid,
      ...id === 1 && { price },
      PriceShows: id === 1 ? `${price}元` : '',
      Normal: freeReward(id, levelid),
      Luxury: chestOf(id, levelid, section),
    };
  })
);

export const roads = Object.fromEntries(
  treasureDocumentNames.map((name, section) => [name, rowList(roadSections[section])]),
) as Record<(typeof treasureDocumentNames)[number], RowList<RoadRow>>;
