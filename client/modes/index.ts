import './bossChallenge/index.ts';
import './caverns/index.ts';
import './dragon/index.ts';
import './floors/index.ts';
import './gates/index.ts';
import './hub/index.ts';
import './road/index.ts';
import './trial/index.ts';
