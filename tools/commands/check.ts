import { check } from '../check/index.ts';

if (!await check()) process.exitCode = 1;
