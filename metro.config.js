const path = require('path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Developers can put another root in the app's place (`npm run members`, `npm run gallery`); product builds never set this.
const root = process.env.APP_ROOT;
if (root) {
  const resolve = config.resolver.resolveRequest;
  config.resolver.resolveRequest = (context, name, platform) =>
    name === '@/root/App'
      ? { type: 'sourceFile', filePath: path.join(__dirname, 'dev', root, 'App.tsx') }
      : (resolve ?? context.resolveRequest)(context, name, platform);
}

// A module is evaluated when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Compiled modules hold the settings of their build.
const buildSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(buildSettings.sort());

module.exports = config;
