import './assists/index.ts';
import './mounts/index.ts';
import './profile/index.ts';
import './skins/index.ts';
import './weapons/index.ts';
