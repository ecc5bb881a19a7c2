import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  type Mod,
  withAndroidManifest,
  withAppDelegate,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

type Change = (config: ExpoConfig) => ExpoConfig;

const APP_KEY = 'VardumMobile'; // the key that index.ts registers

/** Apps that ours hands addresses to. A phone tells only of the named ones whether they are there. */
export const openedSchemes = ['mailto', 'sms', 'tel', 'whatsapp'];

const replaceIn =
  <File extends { contents: string }>(withFile: ConfigPlugin<Mod<File>>, from: string, to: string): Change =>
  config =>
    withFile(config, file => {
      const { contents } = file.modResults;
      if (!contents.includes(from)) throw new Error(`"${from}" not found in the native template`);
      file.modResults.contents = contents.replace(from, to);
      return file;
    });

const addBefore = <File extends { contents: string }>(withFile: ConfigPlugin<Mod<File>>, line: string, added: string) =>
  replaceIn(withFile, line, `${added}\n${line}`);

const changeManifest =
  (change: (manifest: AndroidConfig.Manifest.AndroidManifest) => void): Change =>
  config =>
    withAndroidManifest(config, file => {
      change(file.modResults);
      return file;
    });

const changes = [
  // The native templates start the component "main"; ours has its own key.
  replaceIn(withMainActivity, 'String = "main"', `String = "${APP_KEY}"`),
  replaceIn(withAppDelegate, 'withModuleName: "main"', `withModuleName: "${APP_KEY}"`),

  // Components mirror themselves where a text needs it, so the system must not. Said any later than here, it would hold
  // from the second start on.
  addBefore(
    withMainApplication,
    '    loadReactNative(this)',
    '    com.facebook.react.modules.i18nmanager.I18nUtil.instance.allowRTL(this, false)',
  ),
  addBefore(
    withAppDelegate,
    '    let delegate = ReactNativeDelegate()',
    '    RCTI18nUtil.sharedInstance()?.allowRTL(false)',
  ),

  // From the list of recent apps, Android starts ours once more with the link that it was first opened with.
  addBefore(
    withMainActivity,
    '    super.onCreate(null)',
    '    if (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) intent.data = null',
  ),

  // On a dark phone, the system would draw white buttons on the white screens. Said any later than here, it would keep
  // them until the next start. On iPhones, Expo sees to it.
  addBefore(
    withMainApplication,
    '    loadReactNative(this)',
    `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )`,
  ),

  // The app measures the phone once, when it starts. An iPhone starts it upright through expo-screen-orientation.
  changeManifest(manifest => {
    AndroidConfig.Manifest.getMainActivityOrThrow(manifest).$['android:screenOrientation'] = 'portrait';
  }),

  changeManifest(({ manifest }) => {
    const intent = openedSchemes.map(scheme => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
  }),

  // Many businesses' pages are still to be had without encryption only. The app's own requests never are.
  changeManifest(manifest => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(manifest).$['android:usesCleartextTraffic'] = 'true';
  }),
];

/** What the phones' projects need beyond Expo's templates and the libraries' own plugins. */
export const changeNativeProjects: Change = config => changes.reduce((changed, change) => change(changed), config);
