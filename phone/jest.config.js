/** The app's bundles on made-up phones, against the development backend. */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/phone/**/*.test.ts'],
  testEnvironment: 'node',
  testTimeout: 240_000,
  maxWorkers: 2,
  transform: { '\\.[jt]sx?$': ['babel-jest', { configFile: './babel.config.js' }] },
  transformIgnorePatterns: ['/node_modules/(?!yoga-layout/)'],
  // The layout engine asks for the address of its own module.
  globals: { __ExpoImportMetaRegistry: {} },
};
