import './recruit/index.ts';
import './roster/index.ts';
