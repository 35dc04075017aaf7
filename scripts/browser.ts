/** Finds a Chromium for the journeys and the measurements. */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium, type Browser } from 'playwright-core';

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
];
const usualPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
];

export const howToGetOne =
  'No Chromium was found. Install one ("apt-get install chromium" on Debian, or Google Chrome anywhere), ' +
  'run "npx playwright-core install chromium", or name the program in CHROMIUM_PATH.';

function runs(path: string) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findChromium() {
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)));
  const set = process.env.CHROMIUM_PATH;
  return (set ? [set] : [...onPath, ...usualPlaces, chromium.executablePath()]).find(runs);
}

/** Undefined where there is no Chromium. */
export async function openBrowser(): Promise<Browser | undefined> {
  const executablePath = findChromium();
  // As root (containers, CI) Chromium starts only without its sandbox.
  return executablePath
    ? chromium.launch({
        executablePath,
        // Calls want a camera: this one is made up.
        args: ['--use-fake-device-for-media-stream'],
        chromiumSandbox: process.getuid?.() !== 0 && process.env.CI !== 'true',
      })
    : undefined;
}
