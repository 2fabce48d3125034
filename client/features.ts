/** What the game consists of: the layers, then the groups of features. Running a feature registers what it offers. */
import './core/dialogs/index.ts';
import './core/navigation/windows.ts';
import './core/rewards/index.ts';
import './net/index.ts';
import './platform/index.ts';
import './shared/playerCard/index.ts';

import './battle/index.ts';
import './account/index.ts';
import './alliance/index.ts';
import './events/index.ts';
import './generals/index.ts';
import './lord/index.ts';
import './modes/index.ts';
import './pvp/index.ts';
import './shop/index.ts';
