import './store/index.ts';
import './tasks/index.ts';
