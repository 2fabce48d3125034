/** The server alone, for `dev`, which starts it anew when its sources change. */
import { serve } from '../serve.ts';

const announce = await serve();
announce();
process.send?.('ready');
