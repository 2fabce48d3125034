import './arena/index.ts';
import './kingRoad/index.ts';
import './ladder/index.ts';
import './leaderboards/index.ts';
