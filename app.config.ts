import 'tsx/cjs'; // lets this file import the app's own TypeScript

import type { ExpoConfig } from 'expo/config';

import { findMissingSettings, findPlainAddresses, settings } from './app/core/config/settings';
import { vardumColors } from './app/core/tokens/colors';
import { permissionReasons } from './app/i18n/permissionReasons';
import { appVersion } from './app/platform/device/appVersion';
import { changeNativeProjects, openedSchemes } from './nativeProjects';

// Built into the phones' apps, so that no screen waits for its glyphs.
const iconFonts = ['vardum', 'FontAwesome5Pro-Light', 'FontAwesome5Pro-Solid', 'FontAwesome5Brands-Regular'].map(
  family => `./app/assets/fonts/${family}.ttf`,
);

/** For the phones' libraries. Some end an app that has no key: development builds have one that opens nothing. */
const keys = {
  BRANCH_KEY: process.env.BRANCH_KEY,
  FACEBOOK_APP_ID: process.env.FACEBOOK_APP_ID,
  FACEBOOK_CLIENT_TOKEN: process.env.FACEBOOK_CLIENT_TOKEN,
  GOOGLE_MAPS_ANDROID_KEY: process.env.GOOGLE_MAPS_ANDROID_KEY,
  GOOGLE_SERVICES_FILE: process.env.GOOGLE_SERVICES_FILE,
  PUSHWOOSH_API_TOKEN: process.env.PUSHWOOSH_API_TOKEN,
};

const missing = findMissingSettings(keys);
if (missing.length > 0) throw new Error(`A build for members needs these settings: ${missing.join(', ')}`);

const plain = findPlainAddresses({ UPDATES_URL: process.env.UPDATES_URL });
if (plain.length > 0) throw new Error(`A build for members needs "https://" in these settings: ${plain.join(', ')}`);

/** The lines below an iPhone's questions. */
const toInfo = ({ location, camera, microphone, photos, tracking }: (typeof permissionReasons)['en']) => ({
  NSLocationWhenInUseUsageDescription: location,
  NSCameraUsageDescription: camera,
  NSMicrophoneUsageDescription: microphone,
  NSPhotoLibraryUsageDescription: photos,
  NSUserTrackingUsageDescription: tracking,
});

/** The push service takes no device on without it. */
const pushApiToken = keys.PUSHWOOSH_API_TOKEN ?? 'none';

/** The Play Store takes an update only with a higher number: 1.2.3 is 10203. */
const versionCode = appVersion.split('.').reduce((code, part) => code * 100 + Number(part), 0);

const linkHosts = settings.LINK_HOSTS?.split(',') ?? [];

const config: ExpoConfig = {
  name: 'Vardum',
  slug: 'vardum',
  version: appVersion,
  icon: './app/assets/icon.png',
  scheme: 'vardum',
  platforms: ['ios', 'android', 'web'],
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    url: process.env.UPDATES_URL,
    enabled: process.env.UPDATES_URL !== undefined,
    checkAutomatically: 'NEVER',
  },
  locales: Object.fromEntries(
    Object.entries(permissionReasons).map(([language, reasons]) => [language, { ios: toInfo(reasons) }]),
  ),
  extra: { isMandatoryUpdate: process.env.UPDATE_IS_MANDATORY === 'true' },
  ios: {
    bundleIdentifier: 'org.example.vardum',
    supportsTablet: true,
    requireFullScreen: true, // an iPad turns any other app
    usesAppleSignIn: true,
    associatedDomains: linkHosts.map(host => `applinks:${host}`),
    // Archiving for members turns it into "production".
    entitlements: { 'aps-environment': 'development' },
    infoPlist: {
      UIBackgroundModes: ['remote-notification'],
      LSApplicationQueriesSchemes: [...openedSchemes, 'telprompt'],
      NSAppTransportSecurity: { NSAllowsArbitraryLoadsInWebContent: true, NSAllowsLocalNetworking: true },
      Pushwoosh_API_TOKEN: pushApiToken,
      ...toInfo(permissionReasons.en),
    },
  },
  android: {
    package: 'org.example.vardum',
    versionCode,
    adaptiveIcon: {
      foregroundImage: './app/assets/images/launcher/foreground.png',
      backgroundColor: vardumColors.green,
    },
    // The camera's is asked for only where the manifest names it.
    permissions: ['android.permission.CAMERA', 'android.permission.POST_NOTIFICATIONS'],
    // The native template's. Photos of the member's choice need none, but before Android 11 the one to write.
    blockedPermissions: ['android.permission.READ_EXTERNAL_STORAGE', 'android.permission.SYSTEM_ALERT_WINDOW'],
    googleServicesFile: keys.GOOGLE_SERVICES_FILE,
    intentFilters: linkHosts.map(host => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
  },
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/icon.png' },
  plugins: [
    'expo-apple-authentication',
    'expo-asset',
    ['expo-audio', { enableBackgroundPlayback: false, recordAudioAndroid: false }],
    ['expo-font', { fonts: iconFonts }],
    'expo-image',
    'expo-localization',
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        // Nobody is asked, but the App Store wants a reason, since the package could ask.
        motionUsagePermission: 'This app does not use your motion data.',
      },
    ],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-splash-screen', { image: './app/assets/icon.png', backgroundColor: '#ffffff' }],
    'expo-video',
    '@react-native-community/datetimepicker',
    ['react-native-permissions', { iosPermissions: ['AppTrackingTransparency', 'LocationWhenInUse', 'Notifications'] }],
    [
      '@config-plugins/react-native-branch',
      { apiKey: keys.BRANCH_KEY ?? 'key_live_none', iosUniversalLinkDomains: linkHosts },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: keys.GOOGLE_MAPS_ANDROID_KEY ?? 'none' }],
    [
      'react-native-fbsdk-next',
      {
        appID: keys.FACEBOOK_APP_ID ?? '0',
        clientToken: keys.FACEBOOK_CLIENT_TOKEN ?? 'none',
        displayName: 'Vardum',
        scheme: `fb${keys.FACEBOOK_APP_ID ?? '0'}`,
      },
    ],
  ],
};

export default changeNativeProjects(config, pushApiToken);
