/**
 * What a build for a deployment must not go out with. No TypeScript, as the native builds ask too, on whatever Node
 * their machine has.
 */
const { readdirSync, readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

/** The names of `AppEnv`. */
const environments = [
  'DEV',
  'QA',
  'QA2',
  'QA3',
  'QA4',
  'QA5',
  'QA6',
  'QA7',
  'QA8',
  'QA9',
  'VAPT',
  'PERFORM',
  'DEVReplica',
  'PROD',
];

const root = join(__dirname, '..');
const platform = join(root, 'src', 'platform');

/** Settings whose example may be a deployment's own value. */
const goodAsTheyAre = ['EXPO_PUBLIC_APP_ENV', 'APP_VERSION', 'BUILD_NUMBER', 'GOOGLE_SERVICES_FILE'];

const madeUp = /\bexample\b|made.?up/i;
const thisMachine = /\blocalhost\b|\b127\.\d+\.\d+\.\d+|\b0\.0\.0\.0\b|\b10\.0\.2\.2\b|\[::1?\]/i;

function examples() {
  const lines = readFileSync(join(root, '.env.example'), 'utf8').matchAll(/^(\w+)=(.*)$/gm);
  return Array.from(lines, ([, name, value]) => ({ name, example: value.replace(/^"(.*)"$/, '$1') }));
}

/** What is wrong with one value, if anything. */
function faultOf(/** @type {string} */ name, /** @type {string} */ value, /** @type {string} */ example) {
  if (goodAsTheyAre.includes(name)) return undefined;
  if (value === example || madeUp.test(value)) return 'is made up';
  if (thisMachine.test(value)) return 'leads to the machine that asks';
  if (/_(URL|DSN)$/.test(name) && !/^https:\/\/[^/]/i.test(value)) return 'is no https address';
  return undefined;
}

/** The folders of `src/platform` that ask our own back end where a vendor's kit would ask the vendor. */
function standIns() {
  const asking = readdirSync(platform, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))
    .map((name) => join(platform, name))
    .filter((file) => readFileSync(file, 'utf8').includes("from '@/platform/localServices'"));
  const folders = asking.map((file) => relative(platform, dirname(file)).replaceAll('\\', '/'));
  return [...new Set(folders)].sort();
}

/** Nobody's money moves in it, so no setting lets it out. */
const DEMONSTRATION = 'payments/kit';

function faultsOfStandIns(/** @type {string} */ ownServices) {
  const answered = ownServices.split(',').map((name) => name.trim());
  return standIns()
    .filter((name) => name === DEMONSTRATION || !answered.includes(name))
    .map((name) =>
      name === DEMONSTRATION
        ? `src/platform/${name} only demonstrates payments: put a payment kit there`
        : `src/platform/${name} stands in for a vendor: put a kit there, or name it in OWN_SERVICES`,
    );
}

/** What somebody has set who wanted a build for a deployment, and gets one for development. */
function faultsOfDevelopment(/** @type {Record<string, string | undefined>} */ settings) {
  if (/^prod/i.test(settings.APP_ENV ?? ''))
    return [`APP_ENV=${settings.APP_ENV} is read by nobody: set EXPO_PUBLIC_APP_ENV=PROD`];
  // Whoever names the stores, the link hosts or a service has a deployment in mind.
  const isForDeployment = (/** @type {{ name: string }} */ { name }) =>
    name.startsWith('EXPO_PUBLIC_') ? /^https:/i.test(settings[name] ?? '') : Boolean(settings[name]?.trim());
  const given = examples().find(isForDeployment)?.name;
  return given && !settings.EXPO_PUBLIC_APP_ENV
    ? [`EXPO_PUBLIC_APP_ENV is missing beside ${given}: set it, to LOCAL if this is only a trial`]
    : [];
}

/**
 * Why a build with these settings must not go out; LOCAL is for development, which needs none.
 * @param {Record<string, string | undefined>} settings
 */
function faultsOf(settings) {
  const environment = settings.EXPO_PUBLIC_APP_ENV || 'LOCAL';
  if (environment === 'LOCAL') return faultsOfDevelopment(settings);
  const faults = [];
  if (!environments.includes(environment))
    faults.push(`EXPO_PUBLIC_APP_ENV=${environment} is none of LOCAL ${environments.join(' ')}`);
  const missing = [];
  for (const { name, example } of examples()) {
    const value = settings[name]?.trim();
    const fault = value && faultOf(name, value, example);
    if (fault) faults.push(`${name}=${value} ${fault}`);
    else if (!value && example) missing.push(name);
  }
  if (missing.length) faults.push(`Missing: ${missing.join(', ')}`);
  return [...faults, ...faultsOfStandIns(settings.OWN_SERVICES ?? '')];
}

module.exports = { environments, faultsOf, standIns };
