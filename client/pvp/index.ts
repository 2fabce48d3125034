import './arena/index.ts';
import './leaderboards/index.ts';
