import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { IOSConfig, withAndroidManifest } from 'expo/config-plugins';
import { withCallScreen } from './scripts/callScreen.cjs';
import { faultsOf } from './scripts/deployment.cjs';

// What differs between deployments comes from the environment (.env.example lists the names).
const setting = (name: string, otherwise: string) => process.env[name] || otherwise;

/** Hosts whose https addresses open the application on a phone. */
const linkHosts = setting('LINK_HOSTS', 'www.example.com,www.pharmacy.example.com,links.example.com')
  .split(',')
  .map((host) => host.trim())
  .filter(Boolean);

const { host: attributionHost } = new URL(
  setting('EXPO_PUBLIC_ATTRIBUTION_LINKS_URL', 'https://links.example.com'),
);

/** The pages that `app/links` has screens for; the rest of the web sites belongs to the browser. */
const linkedPages = [
  // As text, since this file can load no TypeScript.
  ...readFileSync('./src/app/links/pathTable.ts', 'utf8').matchAll(/(?<=\bwords: ')[^']+/g),
].flatMap(([words]) => words.split(','));

type IntentFilter = NonNullable<NonNullable<ExpoConfig['android']>['intentFilters']>[number];
const opens = (data: IntentFilter['data']): IntentFilter => ({
  action: 'VIEW',
  autoVerify: true,
  data,
  category: ['BROWSABLE', 'DEFAULT'],
});

const applicationId = setting('APPLICATION_ID', 'com.velora.patientapp');

// What a build is not given falls back to the local back end, or works on no phone but the developer's.
const faults = faultsOf(process.env);
if (faults.length) throw new Error(`This build must not go out:\n  ${faults.join('\n  ')}`);

const androidMapKey = setting('GOOGLE_MAPS_ANDROID_KEY', '');
const iosMapKey = setting('GOOGLE_MAPS_IOS_KEY', '');
const buildNumber = setting('BUILD_NUMBER', '1');

/** Whose links our pages open: phones tell only of applications that are declared. */
const linkedApplications = ['upi', 'whatsapp', 'tez', 'phonepe', 'paytmmp', 'myairtel'];

const plex = (face: string) =>
  `./node_modules/@expo-google-fonts/ibm-plex-sans/${face}/IBMPlexSans_${face}.ttf`;
/** The fonts of `src/components/ui/fontFaces`: a phone does not redraw a text whose face comes late. */
const fonts = [
  { fontFamily: 'IBMPlexSans-Bold', weight: 700, path: plex('700Bold') },
  { fontFamily: 'IBMPlexSans-SemiBold', weight: 600, path: plex('600SemiBold') },
  { fontFamily: 'IBMPlexSans-Medium', weight: 500, path: plex('500Medium') },
  { fontFamily: 'IBMPlexSans', weight: 400, path: plex('400Regular') },
  { fontFamily: 'IBMPlexSans-Light', weight: 300, path: plex('300Light') },
  {
    fontFamily: 'Lexend Deca',
    weight: 400,
    path: './node_modules/@expo-google-fonts/lexend-deca/400Regular/LexendDeca_400Regular.ttf',
  },
];

const cameraPermission = 'Take photos of prescriptions and reports, and see your doctor in video calls.';
const microphonePermission = 'Talk to your doctor in audio and video calls.';

const config: ExpoConfig = {
  name: 'VeloraPatient',
  slug: 'velora-patient',
  version: setting('APP_VERSION', '1.0.0'),
  scheme: 'vudovuderovozi',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  icon: './src/images/app/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates: process.env.UPDATES_URL
    ? { url: process.env.UPDATES_URL, checkAutomatically: 'NEVER' }
    : { enabled: false },
  web: { bundler: 'metro', output: 'single', favicon: './src/images/app/favicon.png' },
  android: {
    package: applicationId,
    versionCode: Number(buildNumber),
    // The account of the push service, without which no message comes.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: {
      foregroundImage: './src/images/app/android_foreground.png',
      monochromeImage: './src/images/app/android_monochrome.png',
      backgroundColor: '#eaf7fb',
    },
    playStoreUrl: `https://play.google.com/store/apps/details?id=${applicationId}`,
    intentFilters: [
      opens([
        ...linkHosts.filter((host) => host !== attributionHost).map((host) => ({ scheme: 'https', host })),
        ...linkedPages.flatMap((word) => [{ path: `/${word}` }, { pathPrefix: `/${word}/` }]),
        { pathPattern: '/.*voz.*' },
      ]),
      opens([{ scheme: 'https', host: attributionHost }]),
    ],
    permissions: ['android.permission.CAMERA', 'android.permission.RECORD_AUDIO'],
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    // A restored copy would carry the other phone's identifier and carts, and a session it cannot open.
    allowBackup: false,
  },
  ios: {
    bundleIdentifier: setting('IOS_BUNDLE_ID', applicationId),
    buildNumber,
    appleTeamId: process.env.APPLE_TEAM_ID || undefined,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    supportsTablet: true,
    userInterfaceStyle: 'light',
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      // Without it the application ends when somebody chooses "Save Image" for a shared picture.
      NSPhotoLibraryAddUsageDescription: 'Keep pictures of prescriptions and reports among your photos.',
      // Calls ring while the application is closed, and go on while others are in front.
      UIBackgroundModes: ['audio', 'voip'],
      LSApplicationQueriesSchemes: linkedApplications,
      // The user finds downloads again in the phone's "Files".
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
    },
  },
  extra: { hasAndroidMap: Boolean(androidMapKey), hasGoogleMapOnIos: Boolean(iosMapKey) },
  experiments: {
    reactCompiler: true,
    // Code that several screens share loads with the first screen that needs it, not at the start.
    chunking: { mode: 'granular' },
  },
  plugins: [
    [
      'expo-image-picker',
      {
        photosPermission:
          'Choose photos of prescriptions and reports to add them to your records and orders.',
        cameraPermission,
        microphonePermission,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Find doctors near you and fill in the address for deliveries and home sample collection.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
        locationFullAccuracyPermission: false,
      },
    ],
    [
      'expo-notifications',
      {
        defaultChannel: 'default',
        enableBackgroundRemoteNotifications: true,
        icon: './src/images/app/notification.png',
        color: '#02475b',
      },
    ],
    [
      'expo-splash-screen',
      { image: './src/images/app/splash.png', imageWidth: 200, backgroundColor: '#ffffff' },
    ],
    [
      'expo-font',
      {
        android: {
          fonts: fonts.map(({ fontFamily, ...face }) => ({ fontFamily, fontDefinitions: [face] })),
        },
        ios: { fonts: fonts.map(({ path }) => path) },
      },
    ],
    [
      'expo-audio',
      { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false },
    ],
    [
      'expo-sharing',
      {
        ios: {
          enabled: true,
          activationRule: { supportsImageWithMaxCount: 10, supportsFileWithMaxCount: 10 },
        },
        android: {
          enabled: true,
          singleShareMimeTypes: ['image/*', 'application/pdf'],
          multipleShareMimeTypes: ['image/*', 'application/pdf'],
        },
      },
    ],
    ['@config-plugins/react-native-webrtc', { cameraPermission, microphonePermission }],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    ['react-native-maps', { androidGoogleMapsApiKey: androidMapKey, iosGoogleMapsApiKey: iosMapKey }],
  ],
};

// Once more, since the part that takes shared files comes after the one that Expo itself gives the team to.
const withTeam = IOSConfig.DevelopmentTeam.withDevelopmentTeam(withCallScreen(config));

export default withAndroidManifest(withTeam, (written) => {
  const schemes = [...linkedApplications, 'google.navigation', 'mailto', 'tel'];
  const [asked] = written.modResults.manifest.queries;
  asked.intent ??= [];
  for (const scheme of schemes)
    asked.intent.push({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    });
  return written;
});
