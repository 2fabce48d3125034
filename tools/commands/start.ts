import { buildClient } from '../client.ts';
import { buildContent } from '../content/build.ts';
import { clientFolder } from '../folders.ts';
import { serve } from '../serve.ts';

// The server starts before the build, which takes a minute: a taken port or database is then told at once.
const announce = await serve();
await Promise.all([buildContent(), buildClient(clientFolder)]);
announce();
