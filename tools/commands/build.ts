import { distFolder } from '../folders.ts';
import { buildRelease } from '../release/index.ts';

await buildRelease(distFolder);
console.log(
  'The client is in dist/. Copy it to your web server, and change the settings in config.js there.',
);
