import './bag/index.ts';
import './loading/index.ts';
import './settings/index.ts';
