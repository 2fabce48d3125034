import './mail/index.ts';
