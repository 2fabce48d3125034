import { buildClient } from '../client.ts';
import { buildContent } from '../content/build.ts';
import { clientFolder } from '../folders.ts';
import { serve } from '../serve.ts';

await Promise.all([buildContent(), buildClient(clientFolder)]);
await serve();
