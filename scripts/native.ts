/** Writes the native projects in a throw-away copy and checks what the stores and the phones will read. */
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { offline } from './build.ts';
import { faultsOf } from './deployment.cjs';

/**
 * The path is relative, so it is resolved in the folder that the command runs in: the copy,
 * through its link to node_modules.
 */
const expo = (...given: string[]) => ['node_modules/expo/bin/cli', ...given];

const example = readFileSync('.env.example', 'utf8');
const copy = mkdtempSync(join(tmpdir(), 'native-'));
let failed = 0;
let passed = 0;
/**
 * A failed check is printed and counted but does not throw, so one run reports them all. A file
 * that cannot be read does throw and ends the run.
 */
function check(what: string, holds: boolean) {
  if (holds) passed++;
  else failed++;
  if (!holds) console.error(`FAILED  ${what}`);
}

try {
  for (const name of [
    '.env.example',
    'app.config.ts',
    'babel.config.js',
    'index.ts',
    'modules',
    'package.json',
    'react-native.config.js',
    'scripts',
    'tsconfig.json',
    'src',
  ])
    cpSync(name, join(copy, name), { recursive: true });
  // The target is made absolute because a relative one would be looked up from the copy's own
  // folder. Removing the copy later removes the link and leaves the packages.
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'));
  // The projects of a deployment, with made-up settings, which go no further than this copy.
  writeFileSync(join(copy, '.env'), `${example}\nEXPO_PUBLIC_APP_ENV=LOCAL\n`);
  writeFileSync(join(copy, 'google-services.json'), '{}');
  const env: NodeJS.ProcessEnv = { ...offline, CI: '1' };
  // A variable that is already set wins over an .env file, so the caller's own values for settings
  // named in the example would replace the made-up ones that the checks look for.
  for (const name of Object.keys(env)) if (example.includes(`\n${name}=`)) delete env[name];
  // Writes the android and ios folders that everything below reads. A failing command throws, and
  // the copy is still removed.
  execFileSync(process.execPath, expo('prebuild', '--no-install'), {
    cwd: copy,
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });

  const manifest = readFileSync(join(copy, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
  // Tags marked for removal do not count, as they take a permission out of the merged manifest. A
  // permission from another namespace keeps its whole tag, so it cannot match a name in the list
  // below.
  const asked = [...manifest.matchAll(/<uses-permission [^>]*>/g)]
    .map(([tag]) => tag)
    .filter((tag) => !tag.includes('tools:node="remove"'))
    .map((tag) => /android\.permission\.(\w+)/.exec(tag)?.[1] ?? tag)
    .toSorted();
  // Keep this in alphabetical order: it is compared as one string with the sorted names, so a
  // missing permission fails just as an extra one does.
  const allowed = [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'BLUETOOTH',
    'CAMERA',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'READ_EXTERNAL_STORAGE',
    'RECORD_AUDIO',
    'VIBRATE',
    'WAKE_LOCK',
    'WRITE_EXTERNAL_STORAGE',
  ];
  check(`Android asks for ${asked.join(', ')}`, asked.join() === allowed.join());
  check('Android opens links of the scheme', manifest.includes('android:scheme="vudovuderovozi"'));
  // `[^]*` also matches line breaks, which `.` would not, so the two attributes may stand in
  // different tags.
  check('Android opens links of the web sites', /autoVerify="true"[^]*android:scheme="https"/.test(manifest));
  check(
    'Android leaves other pages of the web sites to the browser',
    manifest.includes('android:path="/tests"') && /android:host="www.example.com"\/>/.test(manifest),
  );

  // Looks for the value as well as the name, so a setting that does not reach the manifest is
  // noticed.
  check('Android draws maps', /geo\.API_KEY" android:value="made-up"/.test(manifest));
  check('Android receives pushes', existsSync(join(copy, 'android/app/google-services.json')));
  check('Android opens payment applications', manifest.includes('android:scheme="upi"'));

  const application = readFileSync(
    join(copy, 'android/app/src/main/java/com/example/patientapp/MainApplication.kt'),
    'utf8',
  );
  // Takes the keys that are indented by two spaces, with or without quotes: a line `  'Some-Font':
  // …` gives `Some-Font`. Another indentation in that file would leave the list empty.
  const families =
    readFileSync('src/components/ui/fontFaces.ts', 'utf8').match(/(?<=^  '?)\w[^':]+(?='?: )/gm) ?? [];
  // `every` holds for an empty list, so the length is checked too.
  check(
    `Android brings ${families.join(', ')}`,
    families.length > 0 && families.every((name) => application.includes(`"${name}"`)),
  );

  // The folder's name is also that of the entitlements, the bridging header and the Xcode project,
  // whose paths are built from it below.
  const ios = readdirSync(join(copy, 'ios')).find((name) => name === 'VeloraPatient') ?? '';
  const info = readFileSync(join(copy, 'ios', ios, 'Info.plist'), 'utf8');
  const entitlements = readFileSync(join(copy, 'ios', ios, `${ios}.entitlements`), 'utf8');
  // `<key>NSCameraUsageDescription</key>` gives `Camera`, together with the text that the phone
  // shows when it asks.
  const texts = [...info.matchAll(/<key>NS(\w+)UsageDescription<\/key>\s*<string>([^<]*)/g)];
  check(
    'iOS explains the camera, the location, the microphone and the photos, and asks for nothing else',
    texts
      .map(([, name]) => name)
      .toSorted()
      .join() === 'Camera,LocationWhenInUse,Microphone,PhotoLibrary,PhotoLibraryAdd' &&
      texts.every(([, , text]) => text && !text.includes('PRODUCT_NAME')),
  );
  check('iOS opens links of the scheme', info.includes('<string>vudovuderovozi</string>'));
  check('iOS opens links of the web sites', entitlements.includes('applinks:'));
  const inBackground = /<key>UIBackgroundModes<\/key>\s*<array>([^]*?)<\/array>/.exec(info)?.[1] ?? '';
  // The three modes must stand in this order.
  check(
    'iOS lets calls and pushes go on behind others',
    /audio[^]*voip[^]*remote-notification/.test(inBackground),
  );
  const read = (name: string) => readFileSync(join(copy, 'ios', ios, name), 'utf8');
  // `startCalls()` has to stand directly before the return to the superclass, so that calls are
  // set up before the rest of the launch.
  check(
    'iOS shows calls on the call screen while the application is closed',
    /startCalls\(\)\n\s*return super/.test(read('AppDelegate.swift')) &&
      read('AppDelegate+Calls.swift').includes('reportNewIncomingCall') &&
      read(`${ios}-Bridging-Header.h`).includes('RNCallKeep.h') &&
      existsSync(join(copy, 'ios', ios, 'callkitAppIcon.png')),
  );
  check(
    "iOS draws Google's maps",
    read('AppDelegate.swift').includes('GMSServices.provideAPIKey("made-up")') &&
      readFileSync(join(copy, 'ios/Podfile'), 'utf8').includes("pod 'react-native-maps/Google'"),
  );
  check('iOS shows downloads among the files of the phone', info.includes('<key>UIFileSharingEnabled</key>'));
  // Expects one .ttf file for each family found in fontFaces.ts above.
  check('iOS brings the fonts', info.match(/<string>[^<]*\.ttf</g)?.length === families.length);
  check('iOS receives pushes', entitlements.includes('aps-environment'));
  const project = readFileSync(join(copy, `ios/${ios}.xcodeproj/project.pbxproj`), 'utf8');
  // Splitting at n occurrences gives n + 1 pieces, so equal lengths mean as many teams as bundle
  // identifiers.
  check(
    'iOS has a team that signs for each of its parts',
    project.split('DEVELOPMENT_TEAM =').length === project.split('PRODUCT_BUNDLE_IDENTIFIER =').length,
  );
  check('iOS opens payment applications', info.includes('<string>upi</string>'));
} finally {
  rmSync(copy, { recursive: true, force: true });
}

console.log(`Native: ${passed} passed, ${failed} failed`);

// Read after the projects are written. Variables that are already set keep their values.
if (existsSync('.env')) process.loadEnvFile('.env');
const environment = process.env.EXPO_PUBLIC_APP_ENV || 'LOCAL';
// Development needs nothing of this; it only hears what a deployment still lacks.
const isDeployment = environment !== 'LOCAL';
/**
 * In development the settings are judged a second time as if for PROD, which shows what a
 * deployment would lack.
 */
const faults = isDeployment
  ? faultsOf(process.env)
  : [...faultsOf(process.env), ...faultsOf({ ...process.env, EXPO_PUBLIC_APP_ENV: 'PROD' })];
if (faults.length)
  console.log(
    `${isDeployment ? 'FAILED  This' : 'A deployment'} must not go out so:\n  ${faults.join('\n  ')}`,
  );
// Failed checks give 1 everywhere, faults in the settings just for a deployment: LOCAL with three
// faults and no failed check ends with 0.
process.exitCode = failed > 0 || (isDeployment && faults.length > 0) ? 1 : 0;
