import './boss/index.ts';
import './mail/index.ts';
import './membership/index.ts';
import './technology/index.ts';
