/*
 * Tests the check on builds with settings derived from `.env.example`. `hospital` is the common
 * base, whose one remaining fault is the payment demonstration; the cases override parts of it and
 * look at what `faultsOf` adds. The last two tests compare the README and the list of environments
 * with the code.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { AppEnv } from '@/config/AppConfig';
import { environments, faultsOf, standIns } from './deployment.cjs';

const example = readFileSync('.env.example', 'utf8');
/**
 * An example needs at least one character after the equals sign, so names with an empty value are
 * absent here.
 */
const examples = Object.fromEntries(
  Array.from(example.matchAll(/^(\w+)="?([^"\n]+)/gm), ([, name, value]) => [name!, value!]),
);

/** The settings that a hospital could have. */
const hospital: Record<string, string | undefined> = {
  ...Object.fromEntries(
    Object.keys(examples).map((name) => [name, /_(URL|DSN)$/.test(name) ? 'https://velora.test' : 'own']),
  ),
  EXPO_PUBLIC_APP_ENV: 'PROD',
  OWN_SERVICES: standIns().join(', '),
};
const demonstration = 'src/platform/payments/kit only demonstrates payments: put a payment kit there';

const codeOf = (folder: string) =>
  readdirSync(`src/platform/${folder}`)
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => readFileSync(`src/platform/${folder}/${name}`, 'utf8'))
    .join('\n');

// Each fault is only a fragment of the expected message. The blank chat address counts as missing
// just as the empty key does, because values are trimmed first.
test.each<[settings: object, fault: string]>([
  [{ EXPO_PUBLIC_APP_ENV: 'production' }, 'EXPO_PUBLIC_APP_ENV=production is none of LOCAL'],
  [{ EXPO_PUBLIC_API_URL: 'https://api.example.com' }, '_API_URL=https://api.example.com is made up'],
  [{ EXPO_PUBLIC_SITE_URL: 'http://velora.test' }, '_SITE_URL=http://velora.test is no https address'],
  [{ EXPO_PUBLIC_BACKEND_URL: 'http://127.0.0.1:4000' }, '=http://127.0.0.1:4000 leads to the machine'],
  [{ LINK_HOSTS: 'velora.test,localhost' }, 'LINK_HOSTS=velora.test,localhost leads to the machine'],
  [
    { EXPO_PUBLIC_MAPS_KEY: '', EXPO_PUBLIC_CHAT_URL: ' ' },
    'Missing: EXPO_PUBLIC_CHAT_URL, EXPO_PUBLIC_MAPS',
  ],
  [{ OWN_SERVICES: standIns().join().replace('push', '') }, 'src/platform/push stands in for a vendor'],
])('no build for a deployment goes out with %j', (settings, fault) => {
  // The demonstration is a fault of every case here, so it is taken out; exactly one other must
  // remain, and an override that causes a second one fails.
  const faults = faultsOf({ ...hospital, ...settings }).filter((one) => one !== demonstration);
  expect(faults).toEqual([expect.stringContaining(fault)]);
});

test('no example goes out, but for those that a deployment may share', () => {
  // The examples come last and replace the base, including its environment. That example must not
  // be LOCAL, or `faultsOf` would return before it looks at single values.
  const faults = faultsOf({ ...hospital, ...examples });
  const refused = Object.keys(examples).filter((name) =>
    faults.includes(`${name}=${examples[name]} is made up`),
  );
  expect(Object.keys(examples).filter((name) => !refused.includes(name))).toEqual([
    'EXPO_PUBLIC_APP_ENV',
    'APP_VERSION',
    'BUILD_NUMBER',
    'GOOGLE_SERVICES_FILE',
  ]);
});

test('nothing lets the demonstration of payments out, and nothing else is wrong with a hospital', () => {
  expect(faultsOf(hospital)).toEqual([demonstration]);
});

test('development needs no settings, but nobody takes its build for one for production', () => {
  expect(faultsOf({})).toEqual([]);
  expect(faultsOf({ APP_ENV: 'production' })).toHaveLength(1);
  // An address counts as a sign of a deployment only if it begins with https, whereas store names
  // and link hosts count as soon as they are not blank. The two cases cover one way each.
  for (const settings of [
    { ...hospital, EXPO_PUBLIC_APP_ENV: undefined },
    { APPLICATION_ID: 'test.velora', LINK_HOSTS: 'velora.test' },
  ])
    expect(faultsOf(settings)).toEqual([expect.stringContaining('EXPO_PUBLIC_APP_ENV is missing')]);
  // The same settings pass once LOCAL is stated outright, since only a missing environment is
  // taken for an oversight.
  expect(faultsOf({ ...hospital, EXPO_PUBLIC_APP_ENV: 'LOCAL' })).toEqual([]);
});

test('the README lists what stands in for a vendor, with functions that are there', () => {
  // The first cell names the folder and the third holds function names in backticks. The space
  // before a name in the search keeps `send` from being found inside `resend`.
  const rows = readFileSync('README.md', 'utf8').matchAll(/^\| `([\w/]+)` +\|[^|]+\|(.*) \|$/gm);
  const listed = Array.from(rows, ([, folder = '', seam = '']) => ({
    folder,
    missing: (seam.match(/(?<=`)\w+(?=`)/g) ?? []).filter((name) => !codeOf(folder).includes(` ${name}`)),
  })).filter(({ folder }) => existsSync(`src/platform/${folder}`));
  expect(listed.toSorted((one, other) => one.folder.localeCompare(other.folder))).toEqual(
    standIns().map((folder) => ({ folder, missing: [] })),
  );
});

test('a build may be for each environment that the application knows', () => {
  // Both sides are sorted, so only the names matter and not their order.
  expect(environments.toSorted()).toEqual(Object.values(AppEnv).toSorted());
});
