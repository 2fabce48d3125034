/** The shop with its six pages, and the voucher route of all purchases. */
import { defineMainEntry } from '#core/mainEntries';
import { defineScreenJump } from '#core/navigation/windows';
import { shops } from './record.ts';
import './privileges.ts';
import { UI_Shop } from './UI_Shop.tsx';
import './vouchers.ts';

defineScreenJump('UI_Shop', UI_Shop);

defineMainEntry({
  name: 'btn_shops',
  label: '商城',
  icon: 'shop',
  open: () => UI_Shop.show(),
  red: () =>
    shops.checkPrivilegeRed() || shops.checkSpreeRed() || shops.checkCumulativeRed()
    || shops.checkAllFundRed(),
  waits: true,
  events: ['perCard_change', 'freeCard_change', 'SpreeChange', 'FundChange', 'CumulativeChange'],
});
