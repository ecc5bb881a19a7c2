import 'tsx/cjs'; // lets this file import the app's own TypeScript

import type { ExpoConfig } from 'expo/config';
import { withAppDelegate, withMainActivity } from 'expo/config-plugins';

import { findMissingSettings } from './app/core/config/settings';

// Built into the phones' apps, so that no screen waits for its glyphs.
const iconFonts = ['vardum', 'FontAwesome5Pro-Light', 'FontAwesome5Pro-Solid', 'FontAwesome5Brands-Regular'].map(
  family => `./app/assets/fonts/${family}.ttf`,
);

const APP_KEY = 'VardumMobile'; // the key that index.ts registers

const missing = findMissingSettings();
if (missing.length > 0) throw new Error(`A build for members needs these settings: ${missing.join(', ')}`);

const replaceOnce = (text: string, from: string, to: string) => {
  if (!text.includes(from)) throw new Error(`app key plugin: "${from}" not found in the native template`);
  return text.replace(from, to);
};

/** The native templates start the component "main"; ours has its own key. */
const withAppKey = (config: ExpoConfig): ExpoConfig =>
  withAppDelegate(
    withMainActivity(config, activity => {
      activity.modResults.contents = replaceOnce(
        activity.modResults.contents,
        'String = "main"',
        `String = "${APP_KEY}"`,
      );
      return activity;
    }),
    delegate => {
      delegate.modResults.contents = replaceOnce(
        delegate.modResults.contents,
        'withModuleName: "main"',
        `withModuleName: "${APP_KEY}"`,
      );
      return delegate;
    },
  );

const config: ExpoConfig = {
  name: 'Vardum',
  slug: 'vardum',
  version: '1.0.0',
  icon: './app/assets/icon.png',
  scheme: 'vardum',
  orientation: 'default',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'org.example.vardum', supportsTablet: true, usesAppleSignIn: true },
  android: { package: 'org.example.vardum' },
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/icon.png' },
  plugins: [
    'expo-apple-authentication',
    'expo-asset',
    'expo-audio',
    ['expo-font', { fonts: iconFonts }],
    'expo-image',
    'expo-image-picker',
    'expo-localization',
    'expo-location',
    'expo-notifications',
    'expo-screen-orientation',
    'expo-secure-store',
    'expo-sharing',
    ['expo-splash-screen', { image: './app/assets/icon.png', backgroundColor: '#ffffff' }],
    'expo-tracking-transparency',
    'expo-video',
    'expo-web-browser',
    '@react-native-community/datetimepicker',
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_ANDROID_KEY ?? '',
        iosGoogleMapsApiKey: process.env.GOOGLE_MAPS_IOS_KEY ?? '',
      },
    ],
    [
      'react-native-fbsdk-next',
      {
        appID: process.env.FACEBOOK_APP_ID ?? '0',
        clientToken: process.env.FACEBOOK_CLIENT_TOKEN ?? '',
        displayName: 'Vardum',
        scheme: `fb${process.env.FACEBOOK_APP_ID ?? '0'}`,
      },
    ],
  ],
};

export default withAppKey(config);
