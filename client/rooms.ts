/** What the game consists of: one line a room. Running a room registers what it offers. */
import './core/dialogs/index.ts';
import './core/navigation/windows.ts';
import './core/rewards/index.ts';
import './net/index.ts';
import './platform/index.ts';
import './loading/index.ts';
import './battle/index.ts';
import './recruit/index.ts';
import './mail/index.ts';
import './bag/index.ts';
import './tasks/index.ts';
import './floors/index.ts';
import './generals/index.ts';
import './settings/index.ts';
import './shop/index.ts';
import './lord/index.ts';
