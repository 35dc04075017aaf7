/** npm run test:e2e [-- NAME ...]: the journeys of e2e/ through the built application in a real browser. */
import { spawnSync } from 'node:child_process';
import { mkdir, readdir } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { createBackend } from '../backend/backend.ts';
import { backendAt, type Journey } from '../e2e/support.ts';
import { howToGetOne, openBrowser } from './browser.ts';
import { buildWeb } from './build.ts';
import { addWebFiles, listen } from './webServer.ts';

// Minutes are lost on a busy machine, not in the application.
const LONGEST = 480_000;
/**
 * Playwright's limit for one action or wait, so that a stuck step fails with its own message long
 * before the whole journey runs into `LONGEST`.
 */
const LONGEST_STEP = 60_000;
const pictures = 'dist/failed-journeys';

/**
 * No names on the command line means all journeys. The second try at the end passes the failed
 * names through here.
 */
const wanted = process.argv.slice(2);
const names = (await readdir('e2e'))
  .filter((name) => name.endsWith('.ts'))
  .map((name) => name.slice(0, -3))
  .filter((name) => wanted.length === 0 || wanted.includes(name));
/**
 * A file of e2e/ without a default export is imported but is no journey, and does not count.
 */
const journeys: { name: string; journey: Journey }[] = [];
for (const name of names.toSorted()) {
  const module = (await import(`../e2e/${name}.ts`)) as { default?: Journey };
  if (module.default) journeys.push({ name, journey: module.default });
}

const browser = await openBrowser();
if (!browser) {
  console.log(`${howToGetOne}\nJourneys: 0 passed, 0 failed, ${journeys.length} skipped`);
  // Without a browser the journeys count as passed, except on the machine that guards the main branch.
  process.exit(process.env.CI ? 1 : 0);
}

const app = createBackend();
await addWebFiles(app, await buildWeb());
/**
 * Port 0 lets the system pick a free port, so journeys must use the `url` they are given.
 */
const { url, close } = await listen(app, 0);

const failed: string[] = [];
/**
 * Runs one journey in a browser context of its own, so that cookies and storage do not pass
 * between lanes. A failing journey is put into `failed` rather than thrown, which lets its lane go
 * on with the next.
 */
async function run({ name, journey }: (typeof journeys)[number]) {
  const started = Date.now();
  const context = await browser!.newContext({
    viewport: { width: 390, height: 844 },
    serviceWorkers: 'block',
  });
  context.setDefaultTimeout(LONGEST_STEP);
  const page = await context.newPage();
  const trouble: string[] = [];
  page.on('pageerror', (error) => trouble.push(`the page threw: ${error.message}`));
  let timer: NodeJS.Timeout | undefined;
  try {
    // The race only stops the waiting, not the journey itself. Closing the context in `finally` is
    // what takes the page away from a journey that is late.
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error(`not done after ${LONGEST / 1000} s`)), LONGEST);
    });
    await Promise.race([journey({ page, url, backend: backendAt(url) }), late]);
    // An error thrown inside the page does not reject the journey's promise. Throwing here sends
    // such a run to the `catch`, which prints the collected trouble.
    if (trouble.length > 0) throw new Error('the journey went through, yet');
    console.log(`passed  ${name} (${((Date.now() - started) / 1000).toFixed(1)} s)`);
  } catch (error) {
    failed.push(name);
    await mkdir(pictures, { recursive: true });
    const picture = `${pictures}/${name}.png`;
    // The picture has to be taken before `finally` closes the context. If it cannot be taken, the
    // journey's own error is still reported.
    await page.screenshot({ path: picture }).catch(() => {});
    const text = error instanceof Error ? (error.stack ?? error.message) : String(error);
    console.error([`FAILED  ${name} (picture: ${picture})`, text, ...trouble].join('\n'));
  } finally {
    clearTimeout(timer);
    await context.close();
  }
}

const queue = [...journeys];
/**
 * Half the processors, from one to four: 1 processor gives 1 lane, 6 give 3, and 16 give 4.
 */
const lanes = Math.max(1, Math.min(4, Math.floor(availableParallelism() / 2)));
await Promise.all(
  Array.from({ length: lanes }, async () => {
    // `shift` runs without a pause between looking and taking, so two lanes cannot get the same
    // journey.
    for (let next = queue.shift(); next; next = queue.shift()) await run(next);
  }),
);
await browser.close();
close();
console.log(`Journeys: ${journeys.length - failed.length} passed, ${failed.length} failed`);
if (failed.length === 0) process.exit(0);
// What fails for its timing, beside others on a busy machine, goes through alone and with a new back end.
if (process.env.LAST_TRY) process.exit(1);
/**
 * `LAST_TRY` keeps the second run from starting a third. Its exit status becomes this one's; a run
 * killed by a signal has none and counts as failed.
 */
const again = spawnSync(process.execPath, [import.meta.filename, ...failed], {
  stdio: 'inherit',
  env: { ...process.env, LAST_TRY: '1' },
});
process.exit(again.status ?? 1);
