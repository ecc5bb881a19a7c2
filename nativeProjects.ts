import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  type Mod,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';
import { copyFile, mkdir } from 'node:fs/promises';
import path from 'node:path';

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

const addStyles =
  (parent: { name: string; parent?: string }, styles: Record<string, string>): Change =>
  config =>
    withAndroidStyles(config, file => {
      for (const [name, value] of Object.entries(styles))
        file.modResults = AndroidConfig.Styles.assignStylesValue(file.modResults, { add: true, parent, name, value });
      return file;
    });

const addAndroidPicture =
  (name: string, from: string): Change =>
  config =>
    withDangerousMod(config, [
      'android',
      async file => {
        const { platformProjectRoot, projectRoot } = file.modRequest;
        const folder = path.join(platformProjectRoot, 'app/src/main/res/drawable-xxhdpi');
        await mkdir(folder, { recursive: true });
        await copyFile(path.join(projectRoot, from), path.join(folder, `${name}.png`));
        return file;
      },
    ]);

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

  // From Android 15 on, a text's lines hold what its letters cover, but React Native measures how far they advance. Where
  // the last letter reaches further, as many in Hindi do, the last word would wrap out of sight.
  addStyles(AndroidConfig.Styles.getAppThemeGroup(), { 'android:useBoundsForWidth': 'false' }),

  // Android cuts a text off at its box, unless it has a shadow. From Android 15 on, marks of Thai and Arabic letters reach
  // further, so every text gets a shadow that nobody sees.
  addStyles({ name: 'WholeLetters', parent: '' }, { 'android:shadowColor': '#00ffffff', 'android:shadowRadius': '7' }),
  addBefore(
    withMainActivity,
    '    super.onCreate(null)',
    '    if (android.os.Build.VERSION.SDK_INT >= 35) theme.applyStyle(R.style.WholeLetters, true)',
  ),

  // The app measures the phone once, when it starts. An iPhone starts it upright through expo-screen-orientation. From
  // Android 16 on, tablets and unfolded phones turn every app that doesn't ask them to heed its wish.
  changeManifest(manifest => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest);
    activity.$['android:screenOrientation'] = 'portrait';
    const heeded = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    Object.assign(activity, { property: [{ $: { 'android:name': heeded, 'android:value': 'true' } }] });
  }),

  // For another text size, Android would end the screens with all that is being written there. The app's texts keep theirs.
  changeManifest(manifest => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest);
    activity.$['android:configChanges'] += '|fontScale';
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

  // The push service looks for it by this name. Without it, Android's status bar shows a plain disc.
  addAndroidPicture('pw_notification', 'app/assets/images/launcher/notification.png'),
];

/** What the phones' projects need beyond Expo's templates and the libraries' own plugins. */
export const changeNativeProjects = (config: ExpoConfig, pushApiToken: string) =>
  [
    ...changes,
    changeManifest(manifest => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'com.pushwoosh.apitoken', pushApiToken);
    }),
  ].reduce((changed, change) => change(changed), config);
