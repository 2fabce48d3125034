import './recruit/index.ts';
import './roster/index.ts';
import './starSouls/index.ts';
import './tokens/index.ts';
