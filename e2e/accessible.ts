import { bringJudge, faultsOf, isAboutColours } from './judge.ts';
import { given, registered } from './screens.ts';
import { openRoute, signIn, type Journey } from './support.ts';

/** Tabs that work through the screens side by side. */
const TABS = 4;

/** Somebody who sees nothing hears what every control does, and is back where they were after a screen. */
const accessible: Journey = async (journey) => {
  const { page, url } = journey;
  const context = page.context();
  await context.grantPermissions(['geolocation', 'camera', 'microphone']);
  await bringJudge(context);
  await page.goto(url);
  await page.getByText('CONTINUE', { exact: true }).waitFor();
  const faults = await faultsOf(page, 'Login');
  await signIn(journey, '9800000081');
  await page.getByText('My Doctors').waitFor();
  faults.push(...(await faultsOf(page, 'Home')));

  const account = page.getByRole('button', { name: 'My account' }).first();
  await account.press('Enter');
  await page.getByText('Manage Family Members').waitFor();
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'My account');

  const waiting = await registered();
  const workThrough = async () => {
    const tab = await context.newPage();
    await tab.goto(url);
    await tab.getByText('Buy Medicines and Essentials').waitFor();
    for (let route = waiting.pop(); route; route = waiting.pop()) {
      await openRoute(tab, route, given[route]);
      // Colours are judged where a journey waits for all that a page shows: here that depends on the moment.
      faults.push(...(await faultsOf(tab, route)).filter((fault) => !isAboutColours(fault)));
    }
  };
  await Promise.all(Array.from({ length: TABS }, workThrough));
  if (faults.length) throw new Error(`Against the rules:\n${[...new Set(faults)].join('\n')}`);
};

export default accessible;
