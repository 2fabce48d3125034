import './firstCharge/index.ts';
import './goldExchange/index.ts';
import './market/index.ts';
import './signIn/index.ts';
import './store/index.ts';
import './tasks/index.ts';
import './wheel/index.ts';
