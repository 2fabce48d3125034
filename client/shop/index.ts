import './signIn/index.ts';
import './store/index.ts';
import './tasks/index.ts';
