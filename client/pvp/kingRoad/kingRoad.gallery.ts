import { itemType } from '#rules/items';
import type { Gallery } from '#testing';
import { openKingRoad, skipTeamFight, tapAway } from '#testing/ladders';

const start = () => openKingRoad().tap('btn_start');
const afterMatch = () => tapAway(skipTeamFight(start()));

export const gallery: Gallery = {
  'kingRoad-fresh': () => openKingRoad(),
  'kingRoad-matching': () => start().wait(2.2),
  'kingRoad-fight': () => start().wait(9.4),
  'kingRoad-result': () => skipTeamFight(start()),
  'kingRoad-tasks': () => afterMatch().tap('UIkingRoad/btn_task').wait(1),
  'kingRoad-records': () => afterMatch().tap('btn_record').wait(1),
  'kingRoad-pass': () =>
    openKingRoad({ prepare: (context) => context.grant([[itemType.kingExp, 200]]) }).tap('btn_pass').wait(1),
  'kingRoad-rewards': () => openKingRoad().tap('UIkingRoad/btn_rank').wait(1),
  'kingRoad-rules': () => openKingRoad().tap('btn_wanfa').wait(0.5),
  'kingRoad-first-season': () =>
    openKingRoad({ account: 'stage600', prepare: ({ account }) => account.gkNum = 2000 })
      .tap('UIkingRoad/btn_rank').wait(1),
};
