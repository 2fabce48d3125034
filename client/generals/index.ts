import './astrology/index.ts';
import './contest/index.ts';
import './koiPond/index.ts';
import './recruit/index.ts';
import './roster/index.ts';
import './starSouls/index.ts';
import './tokens/index.ts';
