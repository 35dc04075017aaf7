/**
 * npm run bench: what the first usable screen costs, login for a new user and home for a signed-in one,
 * compared with an empty application that the same tools built in the same run. Ratios travel between machines,
 * milliseconds do not.
 */
import { mkdir, rm, writeFile } from 'node:fs/promises';
import type { Browser } from 'playwright-core';
import { createBackend } from '../backend/backend.ts';
import { backendAt, signIn } from '../e2e/support.ts';
import { startPhone, type Phone } from '../phone/device.ts';
import { createUser } from '../phone/user.ts';
import { howToGetOne, openBrowser } from './browser.ts';
import { buildPhoneScript, buildWeb, exportWeb } from './build.ts';
import { addWebFiles, listen } from './webServer.ts';

const OPENINGS = 15;
/**
 * Readings of login's time lie between 1.7 and 2.2, those of home's between 4.6 and 6.4, the higher the busier the
 * machine. Of what login takes more, half is drawing the start and a whole form where the empty application draws
 * one text, the rest its larger script.
 */
const MOST = { login: { time: 2.3, bytes: 1.6 }, home: { time: 6.5, bytes: 3.8 } };
/** Home's bytes with all that it fetches later: this shows when one of its sections brings in a library. */
const MOST_AT_REST = 7;
const REST = 5000;
/** Modules that run on a phone before the screen shows: these take most of its time there. */
const MOST_MODULES = { login: 720, home: 1250 };

const LOGIN_TEXT = 'CONTINUE';
/** A text of home's page, which shows together with the tabs. */
const HOME_TEXT = 'Buy Medicines and Essentials';
const CONTINUE = `//*[text()="${LOGIN_TEXT}"]`;
const MEDICINES = `//*[text()="${HOME_TEXT}"]`;

/** One text on the screen, drawn by the same toolkit, and nothing else. */
async function buildEmpty() {
  const folder = 'dist/empty-application';
  await rm(folder, { recursive: true, force: true });
  await mkdir(folder, { recursive: true });
  const files = {
    'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
    'app.json': JSON.stringify({
      expo: {
        name: 'Empty',
        slug: 'empty',
        platforms: ['web'],
        web: { bundler: 'metro', output: 'single' },
        experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
      },
    }),
    'babel.config.js': `module.exports = { presets: ['babel-preset-expo'] };`,
    'metro.config.js': `
      const { getDefaultConfig } = require('expo/metro-config');
      const config = getDefaultConfig(__dirname);
      config.watchFolders = [${JSON.stringify(`${process.cwd()}/node_modules`)}];
      module.exports = config;`,
    'index.js': `
      import { registerRootComponent } from 'expo';
      import { createElement } from 'react';
      import { Text } from 'react-native';
      registerRootComponent(() => createElement(Text, null, 'CONTINUE'));`,
  };
  for (const [name, text] of Object.entries(files)) await writeFile(`${folder}/${name}`, text);
  await exportWeb(folder, 'built');
  return `${folder}/built`;
}

/** What the browser of a signed-in member holds. */
async function signedIn(browser: Browser, url: string) {
  const context = await browser.newContext();
  const page = await context.newPage();
  await signIn({ page, url, backend: backendAt(url) }, '9800000041');
  await page.locator(`xpath=${MEDICINES}`).waitFor();
  // Home keeps some of what it loads for the next start. The network is never silent: push messages hold it open.
  await page.waitForTimeout(3000);
  const state = await context.storageState();
  await context.close();
  return state;
}

type Held = Awaited<ReturnType<typeof signedIn>>;

/** From asking for the page until the first screen stands there, with no file cached. */
async function open(browser: Browser, url: string, path = CONTINUE, storageState?: Held, stay = 0) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, storageState });
  const page = await context.newPage();
  await page.goto(url, { waitUntil: 'commit' });
  // Timed by the page itself, at the frame that shows it.
  const shown = await page.waitForFunction(
    (wanted) => {
      const button = document.evaluate(wanted, document, null, 9).singleNodeValue;
      return button instanceof HTMLElement && button.checkVisibility() ? performance.now() : 0;
    },
    path,
    { polling: 'raf' },
  );
  const time = (await shown.jsonValue()) as number;
  await page.waitForTimeout(stay);
  const bytes = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  await context.close();
  return { time, bytes };
}

async function countModules(url: string) {
  const script = await buildPhoneScript();
  const until = async (text: string, before?: Phone) => {
    const phone = startPhone({ script, backend: url, before });
    const user = createUser(phone, url);
    for (let steps = 0; !user.said().includes(text); steps++) {
      if (steps > 100_000) throw new Error(`On phones ${text} never shows.`);
      await phone.step(1000);
    }
    return { phone, user, modules: phone.countModules() };
  };
  const login = await until(LOGIN_TEXT);
  await login.user.signIn('9800000042');
  const home = await until(HOME_TEXT, login.phone);
  for (const { phone } of [login, home]) phone.sockets.closeAll();
  return { login: login.modules, home: home.modules };
}

const browser = await openBrowser();
if (!browser) {
  console.error(howToGetOne);
  process.exit(1);
}
const ours = createBackend();
await addWebFiles(ours, await buildWeb());
// The empty application has the same back end, so that both answer a request in the same way.
const empty = createBackend();
await addWebFiles(empty, await buildEmpty());
const servers = { ours: await listen(ours, 0), empty: await listen(empty, 0) };

const member = await signedIn(browser, servers.ours.url);
const journeys = {
  empty: () => open(browser, servers.empty.url),
  login: () => open(browser, servers.ours.url),
  home: () => open(browser, servers.ours.url, MEDICINES, member),
};
type Name = keyof typeof journeys;
const names = Object.keys(journeys) as Name[];
const openings: Record<Name, { time: number; bytes: number }[]> = { empty: [], login: [], home: [] };
// They open in turns, so that other work of the machine slows all alike; the first opening of each only warms up.
for (let n = 0; n <= OPENINGS; n++)
  for (const name of names) {
    const opening = await journeys[name]();
    if (n > 0) openings[name].push(opening);
  }
const atRest = await open(browser, servers.ours.url, MEDICINES, member, REST);
await browser.close();

let holds = true;
function judge(what: string, mine: number, least: number, unit: string, most: number) {
  const ratio = mine / least;
  holds &&= ratio <= most;
  console.log(
    `${what}: ${ratio.toFixed(2)} times the empty application's (${Math.round(mine)} to ${Math.round(least)} ${unit}); ` +
      `at most ${most}: ${ratio <= most ? 'holds' : 'DOES NOT HOLD'}`,
  );
}
for (const name of ['login', 'home'] as const)
  for (const [what, unit] of [
    ['time', 'ms'],
    ['bytes', 'bytes of script'],
  ] as const) {
    const [mine, least] = ([name, 'empty'] as const).map((which) =>
      // Whatever else the machine does only adds time: the quickest opening tells what the application needs.
      Math.min(...openings[which].map((opening) => opening[what])),
    ) as [number, number];
    judge(`${name}, ${what}`, mine, least, unit, MOST[name][what]);
  }
judge('home at rest, bytes', atRest.bytes, openings.empty[0]!.bytes, 'bytes of script', MOST_AT_REST);
const modules = await countModules(servers.ours.url);
for (const name of ['login', 'home'] as const) {
  const isFew = modules[name] <= MOST_MODULES[name];
  holds &&= isFew;
  console.log(
    `${name}, modules run on phones: ${modules[name]}; ` +
      `at most ${MOST_MODULES[name]}: ${isFew ? 'holds' : 'DOES NOT HOLD'}`,
  );
}
for (const { close } of Object.values(servers)) close();
process.exit(holds ? 0 : 1);
