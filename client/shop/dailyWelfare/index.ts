/** The daily welfare. Its record is `#shared/welfare/splb`. */
import { defineDailyPopup, defineMainEntry, offerPopup } from '#core/mainEntries';
import { UI_splb } from './UI_splb.tsx';

defineMainEntry({ name: 'btn_splb', label: '每日福利', icon: 'bun', open: () => UI_splb.show() });

defineDailyPopup('mrfl', { open: offerPopup(UI_splb) });
