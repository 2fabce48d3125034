/** The voucher route of purchases, and the top-up page. */
import { defineMainEntry } from '#core/mainEntries';
import { defineScreenJump } from '#core/navigation/windows';
import './replies.ts';
import './Data_Shops.ts';
import { UI_Shop } from './UI_Shop.tsx';

const TOP_UP_PAGE = 3;

defineScreenJump('UI_Shop', UI_Shop, { exists: (page) => [page].flat()[0] === TOP_UP_PAGE });

defineMainEntry({ name: 'btn_shops', label: '商城', icon: 'shop', open: () => UI_Shop.show() });
