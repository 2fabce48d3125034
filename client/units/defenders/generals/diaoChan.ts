/** 貂蝉: she dazes bosses more often than others may. */
import { generalRules } from '../moments.ts';

generalRules.define({ 11: { stunSpacing: 3.5 } });
