import './boss/index.ts';
import './campWar/index.ts';
import './chat/index.ts';
import './friends/index.ts';
import './mail/index.ts';
import './membership/index.ts';
import './technology/index.ts';
import './war/index.ts';
