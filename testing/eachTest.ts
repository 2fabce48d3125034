import { afterEach, expect } from 'vitest';
import { takeErrors } from './Device.ts';

// A test that expects an error takes it with `takeErrors`.
afterEach(() => expect(takeErrors(), 'errors that the game logged').toEqual([]));
