import { defineConfig } from '@playwright/test';
import { availableParallelism, totalmem } from 'node:os';

const LONG = ['**/journeys/tour/**/*.spec.ts', '**/journeys/welcome.spec.ts'];
const GIGABYTES_A_WORKER = 3;
const executablePath = process.env.CHROMIUM || undefined;

// A worker makes a world for each journey. With more room for young objects it tidies up less often.
process.env.NODE_OPTIONS = `--max-semi-space-size=64 ${process.env.NODE_OPTIONS ?? ''}`;

export default defineConfig({
  testDir: 'tests/journeys',
  outputDir: '.cache/journeys',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A busy machine makes a journey late now and then; a fault comes back at once. `npm test` names those that needed it.
  retries: 2,
  // Each worker is a browser and a back end. The limits leave room for a busy machine.
  workers: Math.max(
    1,
    Math.floor(Math.min(availableParallelism() * 0.75, totalmem() / GIGABYTES_A_WORKER / 2 ** 30)),
  ),
  timeout: 150_000,
  expect: { timeout: 25_000 },
  reporter: [['dot'], ['json', { outputFile: '.cache/journeys.json' }]],
  // The long ones go first, so that all workers end together.
  projects: [
    { name: 'long', testMatch: LONG },
    { name: 'short', testIgnore: LONG },
  ],
  use: {
    // A mid-size Android phone.
    viewport: { width: 360, height: 780 },
    hasTouch: true,
    isMobile: true,
    locale: 'ko-KR',
    timezoneId: 'Asia/Seoul',
    permissions: ['clipboard-read', 'notifications'],
    actionTimeout: 40_000,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath,
      args: [
        // No camera is allowed, so the drawn face stands in on every machine.
        '--deny-permission-prompts',
        '--disable-background-networking',
        // Optimising code and tidying memory beside the page cost more than a journey's few seconds get back.
        '--js-flags=--no-opt --no-maglev --single-threaded-gc --min-semi-space-size=32',
        // Each request and each frame would go through one more process. The other two are Playwright's own.
        '--enable-features=NetworkServiceInProcess2,CDPScreenshotNewSurface,SkipListAccountsWithoutGaiaCookies',
        '--in-process-gpu',
        // The whole browser would open two hidden pages for each journey.
        '--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup',
      ],
    },
  },
});
