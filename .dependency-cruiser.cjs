// The floors of the house, ground first. A file imports from its own floor or from one below it.
const floors = [
  ['platform'],
  ['core'],
  ['telemetry', 'i18n'],
  ['store'],
  ['shell/navigation', 'shell/session'],
  ['components/kit'],
  ['components/lists'],
  ['components/media'],
  ['components/shared', 'components/richTextEditor'],
  ['search'],
  ['posts'],
  ['feed'],
  ['editor', 'onboarding', 'communication', 'groups', 'pages', 'lists', 'discovery', 'profile'],
  ['root'],
];

// The features that stand side by side reach each other by opening a route.
const neighbours = floors.at(-2);

const folders = rooms => `^app/(${rooms.join('|')})/`;

// Vendors' packages of devices and outside services are met in platform/ alone.
const vendorPackages = [
  'expo-(?!(image|linear-gradient|status-bar)/)[^/]+',
  'react-native-(branch|device-info|fbsdk-next|image-crop-picker|maps|permissions|testfairy|webview)',
  'pushwoosh-[^/]+',
  'mixpanel-react-native',
  'stream-chat',
  'algoliasearch',
  'leaflet',
  'lottie-[^/]+',
  '@react-native-async-storage/[^/]+',
  '@react-native-community/[^/]+',
];

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    { name: 'no-cycles', severity: 'error', from: {}, to: { circular: true } },
    { name: 'no-unresolved', severity: 'error', from: {}, to: { couldNotResolve: true } },
    ...floors.slice(0, -1).map((rooms, floor) => ({
      name: `nothing-above-${rooms[0].replace('/', '-')}`,
      severity: 'error',
      from: { path: folders(rooms) },
      to: { path: folders(floors.slice(floor + 1).flat()) },
    })),
    ...neighbours.map(room => ({
      name: `no-neighbours-of-${room}`,
      severity: 'error',
      from: { path: folders([room]) },
      to: { path: folders(neighbours.filter(neighbour => neighbour !== room)) },
    })),
    {
      name: 'vendors-only-in-platform',
      severity: 'error',
      from: { path: '^app/', pathNot: '^app/platform/' },
      to: { path: `^node_modules/(${vendorPackages.join('|')})/` },
    },
    {
      name: 'product-without-tools',
      severity: 'error',
      from: { path: '^(app/|index.ts)', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(dev|e2e|test)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.native.tsx', '.native.ts', '.tsx', '.ts', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
    },
  },
};
