/** The server's leaderboards. */
import { defineMainEntry } from '#core/mainEntries';
import { UIrank } from './UIrank.tsx';

// A tap goes through `UIrank.open`, which fetches the rows first.
defineMainEntry({ name: 'btn_rank', label: '排行', icon: 'rank', open: () => UIrank.open() });
