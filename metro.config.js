const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser build carries its settings inside the bundle, so other settings need other code.
const { extra, version } = require('expo/config').getConfig(__dirname, {
  skipSDKVersionRequirement: true,
}).exp;
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify([extra, version]))
  .digest('hex');

module.exports = config;
