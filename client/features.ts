/** What the game consists of: one line a feature. Running a feature registers what it offers. */
import './core/dialogs/index.ts';
import './core/navigation/windows.ts';
import './core/rewards/index.ts';
import './net/index.ts';
import './platform/index.ts';
import './account/loading/index.ts';
import './battle/index.ts';
import './generals/recruit/index.ts';
import './alliance/mail/index.ts';
import './account/bag/index.ts';
import './shop/tasks/index.ts';
import './modes/floors/index.ts';
import './generals/roster/index.ts';
import './account/settings/index.ts';
import './shop/store/index.ts';
import './lord/profile/index.ts';
