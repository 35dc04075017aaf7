const { transformIgnorePatterns } = require('jest-expo/jest-preset');

// Tests run where the hospital is; those on phones abroad change the zone themselves.
process.env.TZ = 'Asia/Kolkata';

// Packages that ship as ES modules and so need the transform, beside those that the preset knows.
const alsoTransform = [
  'react-redux',
  '@reduxjs/toolkit',
  'immer',
  'gifted-charts-core',
  'stringify-entities',
  'character-entities',
  '@native-html',
  '@shopify/flash-list',
  '@noble',
  '@quidone',
  '@rozhkov',
];

const common = {
  resolver: 'react-native-reanimated/jest/resolver',
  transformIgnorePatterns: [
    transformIgnorePatterns[0].replace('(?!(', `(?!(${alsoTransform.join('|')}|`),
    ...transformIgnorePatterns.slice(1),
  ],
  testEnvironment: './jest/environment.js',
  setupFiles: [
    './jest/builtins.js',
    'react-native-gesture-handler/jestSetup',
    '@shopify/flash-list/jestSetup',
    './jest/mocks.js',
  ],
  setupFilesAfterEnv: ['./jest/afterEnv.js'],
};

module.exports = {
  // Every test runs once, on Android; a file named *.ios.test.ts(x) runs on iOS.
  projects: [
    {
      displayName: 'android',
      preset: 'jest-expo/android',
      testPathIgnorePatterns: ['/node_modules/', '\\.ios\\.test\\.'],
      ...common,
    },
    { displayName: 'ios', preset: 'jest-expo/ios', testMatch: ['**/*.ios.test.ts?(x)'], ...common },
  ],
};
