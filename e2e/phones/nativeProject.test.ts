import { execFile } from 'node:child_process';
import { copyFile, mkdtemp, readdir, readFile, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

type Item = { $: Record<string, string> };
type NativeProject = {
  ios: { infoPlist: Record<string, unknown> };
  android: {
    manifest: {
      manifest: { 'uses-permission': Item[]; application: (Item & { 'meta-data': Item[]; activity: Item[] })[] };
    };
    styles: { resources: { style: (Item & { item: (Item & { _: string })[] })[] } };
  };
};

const callExpo = (args: string[], settings: Record<string, string> = {}, cwd = process.cwd()) =>
  promisify(execFile)('node_modules/.bin/expo', args, {
    cwd,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    maxBuffer: 10_000_000,
  });

async function readNativeProject(settings?: Record<string, string>): Promise<NativeProject> {
  const { stdout } = await callExpo(['config', '--type', 'introspect', '--json'], settings);
  return JSON.parse(stdout)._internal.modResults;
}

let project: NativeProject;
beforeAll(async () => {
  project = await readNativeProject();
});

/** Packages add what they might need themselves, and members and stores read it. */
it('asks phones for no more than the app uses', () => {
  const { ios, android } = project;
  // The App Store wants a word on motion, too, which the app never asks for.
  const things = ['Camera', 'LocationWhenInUse', 'Microphone', 'Motion', 'PhotoLibrary', 'UserTracking'];
  const questions = Object.keys(ios.infoPlist).filter(key => key.endsWith('UsageDescription'));
  expect(questions.sort()).toEqual(things.map(thing => `NS${thing}UsageDescription`));

  const permissions = android.manifest.manifest['uses-permission'].filter(({ $ }) => $['tools:node'] !== 'remove');
  expect(permissions.map(({ $ }) => $['android:name']?.replace('android.permission.', '')).sort()).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'CAMERA',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'POST_NOTIFICATIONS',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

it('has some key for each library that ends the app without one', () => {
  const [application] = project.android.manifest.manifest.application;
  const values = new Map(application?.['meta-data'].map(({ $ }) => [$['android:name'], $['android:value']]));
  expect(values.get('com.google.android.geo.API_KEY')).toBeTruthy();
  expect(values.get('com.facebook.sdk.ClientToken')).toBeTruthy();
  expect(project.ios.infoPlist.FacebookClientToken).toBeTruthy();
});

/** Otherwise some lose their last word there. */
it('breaks the lines of texts on Android as React Native measures them', () => {
  const { manifest, styles } = project.android;
  const name = manifest.manifest.application[0]?.$['android:theme']?.replace('@style/', '');
  const theme = styles.resources.style.find(({ $ }) => $.name === name);
  expect(theme?.item.find(({ $ }) => $.name === 'android:useBoundsForWidth')?._).toBe('false');
});

it('keeps what is being written on an Android when its text size changes', () => {
  const [activity] = project.android.manifest.manifest.application[0]?.activity ?? [];
  expect(activity?.$['android:configChanges']?.split('|')).toEqual(expect.arrayContaining(['uiMode', 'fontScale']));
});

it('is refused to members while a key is missing', async () => {
  const build = readNativeProject({ EXPO_PUBLIC_ENVIRONMENT: 'production', BRANCH_KEY: 'key_live_some' });
  await expect(build).rejects.toThrow(/needs these settings: .*FACEBOOK_CLIENT_TOKEN, GOOGLE_MAPS_ANDROID_KEY/);
  await expect(build).rejects.not.toThrow(/BRANCH_KEY/);
});

/** `npm ci` makes them, unless it is told to run no scripts. */
it('is built with our changes to the libraries', async () => {
  const patches = await Promise.all(
    (await readdir('patches')).map(name => readFile(path.join('patches', name), 'utf8')),
  );
  const changes = patches.flatMap(patch => patch.split(/^\+\+\+ b\//m).slice(1));
  expect(changes.length).toBeGreaterThan(0);
  for (const change of changes) {
    const [file = '', ...lines] = change.split('\n');
    const added = lines.filter(line => line.startsWith('+')).map(line => line.slice(1));
    expect((await readFile(file, 'utf8')).split('\n')).toEqual(expect.arrayContaining(added));
  }
});

/** Its own lines need their places in Expo's templates, which change with Expo. */
it('is made from the native templates, and neither mirrors nor darkens even its first picture', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'native-'));
  try {
    await copyFile('package.json', path.join(folder, 'package.json'));
    for (const name of ['app', 'app.config.ts', 'nativeProjects.ts', 'node_modules', 'tsconfig.json'])
      await symlink(path.resolve(name), path.join(folder, name));
    await callExpo(['prebuild', '--no-install'], {}, folder);

    const read = (file: string) => readFile(path.join(folder, file), 'utf8');
    expect(await read('ios/Vardum/AppDelegate.swift')).toMatch(/allowRTL\(false\)[^]*startReactNative\(/);
    const application = 'android/app/src/main/java/org/example/vardum/MainApplication.kt';
    expect(await read(application)).toMatch(/allowRTL\(this, false\)[^]*loadReactNative\(this/);
    expect(await read(application)).toMatch(/MODE_NIGHT_NO[^]*loadReactNative\(this/);
    expect(project.ios.infoPlist.UIUserInterfaceStyle).toBe('Light');
  } finally {
    await rm(folder, { recursive: true });
  }
});
