import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

// What differs between deployments comes from the environment (.env.example lists the names).
const setting = (name: string, otherwise: string) => process.env[name] || otherwise;

/** Hosts whose https addresses open the application on a phone. */
const linkHosts = setting('LINK_HOSTS', 'www.example.com,www.pharmacy.example.com,links.example.com').split(
  ',',
);

const applicationId = setting('APPLICATION_ID', 'com.velora.patientapp');

// What a build is not given falls back to the local back end, which no deployment must do.
const environment = process.env.EXPO_PUBLIC_APP_ENV || 'LOCAL';
if (environment !== 'LOCAL') {
  const needed = readFileSync('.env.example', 'utf8').match(/^EXPO_PUBLIC_\w+(?==\S)/gm) ?? [];
  const missing = needed.filter((name) => !process.env[name]);
  if (missing.length) throw new Error(`A build for ${environment} needs ${missing.join(', ')}`);
}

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
    adaptiveIcon: {
      foregroundImage: './src/images/app/android_foreground.png',
      monochromeImage: './src/images/app/android_monochrome.png',
      backgroundColor: '#eaf7fb',
    },
    playStoreUrl: `https://play.google.com/store/apps/details?id=${applicationId}`,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    permissions: ['android.permission.CAMERA', 'android.permission.RECORD_AUDIO'],
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    // A restored copy would carry the other phone's identifier and carts, and a session it cannot open.
    allowBackup: false,
  },
  ios: {
    bundleIdentifier: setting('IOS_BUNDLE_ID', applicationId),
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    supportsTablet: true,
    userInterfaceStyle: 'light',
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      // Without it the application ends when somebody chooses "Save Image" for a shared picture.
      NSPhotoLibraryAddUsageDescription: 'Keep pictures of prescriptions and reports among your photos.',
      // Calls go on while other applications are in front.
      UIBackgroundModes: ['audio'],
    },
  },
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
        mode: 'production',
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
    ['react-native-maps', { androidGoogleMapsApiKey: setting('GOOGLE_MAPS_ANDROID_KEY', '') }],
  ],
};

export default config;
