import './assists/index.ts';
import './elements/index.ts';
import './mounts/index.ts';
import './profile/index.ts';
import './skins/index.ts';
import './titles/index.ts';
import './weapons/index.ts';
import './wings/index.ts';
