/** The seven-day ranking: a race by power and by stage through a server's first week. */
import { defineMainEntry } from '#core/mainEntries';
import { firstWeek } from '#shared/activity/firstWeek';
import { UI_SevenRank } from './UI_SevenRank.tsx';

defineMainEntry({
  name: 'btn_sevenRank',
  label: '开服冲榜',
  icon: 'rank',
  open: () => UI_SevenRank.show(),
  event: () => firstWeek,
});
