/** npm run phone [-- NAME ...]: the journeys of phone/ on the script that Android phones run, without a phone. */
import { readdir } from 'node:fs/promises';
import { createBackend } from '../backend/backend.ts';
import { startPhone, type Phone } from '../phone/device.ts';
import type { Journey } from '../phone/journey.ts';
import { createUser } from '../phone/user.ts';
import { buildPhoneScript } from './build.ts';
import { listen } from './webServer.ts';

const wanted = process.argv.slice(2);
const names = (await readdir('phone/journeys'))
  .map((file) => file.replace('.ts', ''))
  .filter((name) => wanted.length === 0 || wanted.includes(name));
/**
 * The script is built once and one back end serves all journeys, so what a journey changes there
 * is still there for the next. Port 0 lets the system choose a free one.
 */
const script = await buildPhoneScript();
const { url } = await listen(createBackend(), 0);

let phones: Phone[] = [];
// A rejection that nobody awaited would end the process; here it goes to the newest phone and
// fails the journey if it arrives before the troubles are read.
process.on('unhandledRejection', (reason) => phones.at(-1)?.report(reason));

async function run(name: string) {
  const { default: journey } = (await import(`../phone/journeys/${name}.ts`)) as { default: Journey };
  const started = Date.now();
  phones = [];
  // A function, because phones and their troubles are added while the journey runs.
  const troubles = () => phones.flatMap((phone) => phone.troubles);
  try {
    await journey((change) => {
      const phone = startPhone({ script, backend: url, change });
      phones.push(phone);
      return createUser(phone, url);
    });
    // Caught just below, so that the troubles are printed as for a journey that threw.
    if (troubles().length) throw new Error('The journey went through, yet');
    console.log(`passed  ${name} (${((Date.now() - started) / 1000).toFixed(1)} s)`);
    return true;
  } catch (error) {
    console.error([`FAILED  ${name}`, (error as Error).message, ...troubles()].join('\n'));
    return false;
  } finally {
    for (const phone of phones) phone.sockets.closeAll();
  }
}

let failed = 0;
// One after the other, since `phones` is shared between runs.
for (const name of names) if (!(await run(name))) failed += 1;
console.log(`On phones: ${names.length - failed} passed, ${failed} failed`);
// The listening back end would otherwise keep the process alive.
process.exit(failed ? 1 : 0);
