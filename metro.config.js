const { createHash } = require('node:crypto');
const { readdirSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

// Without live bindings, default imports too are loaded on first use.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

const config = getDefaultConfig(__dirname);

// The browser build carries its settings inside the bundle, so other settings need other code. Pages
// for web views are bundled by their path, so another folder does too.
const { extra, version } = require('expo/config').getConfig(__dirname, {
  skipSDKVersionRequirement: true,
}).exp;
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify([__dirname, extra, version, process.env.EXPO_PUBLIC_GALLERY]))
  .digest('hex');

// The browser's fonts.
config.resolver.assetExts.push('woff2');

// A module is loaded when something in it is first used, so that the start waits for no screen,
// picture or icon that it doesn't show. A phone's entry alone loads its own at once: they set up the
// rest. In a browser they wait until the script has run.
const { getTransformOptions } = config.transformer;
const entry = { [`${__dirname}/index.ts`]: true };
// The record's page is loaded ahead, with all that it draws, so that the tap on a row waits for none.
const recordPage = Object.fromEntries(
  ['detail', 'documents', 'notifications/reminders', 'ui/sheets']
    .map((folder) => `${__dirname}/App/${folder}`)
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true }).map((file) => `${folder}/${file}`),
    )
    .map((file) => [file, true]),
);
config.transformer.getTransformOptions = async (...question) => {
  const { transform } = await getTransformOptions(...question);
  const [, { platform }] = question;
  const loadAtOnce = platform === 'web' ? recordPage : { ...recordPage, ...entry };
  const inlineRequires = { blockList: loadAtOnce };
  return { transform: { ...transform, inlineRequires } };
};

// In the browser, icons and pictures are plain elements of the page, which cost far less than views.
const inBrowser = (name) =>
  name === 'react-native-svg'
    ? `${__dirname}/App/platform/views/pageSvg`
    : name.replace(/^lucide-react-native\//, 'lucide-react/');
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, platform === 'web' ? inBrowser(name) : name, platform);

module.exports = config;
