import { ensureBrowser } from '#tools/browser';

// Without a browser, every file fails with the same advice, which is printed once.
ensureBrowser();
