import './friends/index.ts';
import './mail/index.ts';
