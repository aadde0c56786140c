const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser build carries its settings inside the bundle, so other settings need other code.
const { extra, version } = require('expo/config').getConfig(__dirname, {
  skipSDKVersionRequirement: true,
}).exp;
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify([extra, version, process.env.EXPO_PUBLIC_GALLERY]))
  .digest('hex');

// A module is loaded when something in it is first used, so that the start waits for no screen,
// picture or icon that it doesn't show. The entry alone loads its own at once: they set up the rest.
const { getTransformOptions } = config.transformer;
const inlineRequires = { blockList: { [`${__dirname}/index.ts`]: true } };
config.transformer.getTransformOptions = async (...question) => {
  const { transform } = await getTransformOptions(...question);
  return { transform: { ...transform, inlineRequires } };
};

module.exports = config;
