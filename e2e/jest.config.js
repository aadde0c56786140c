/** The whole app in a real browser, against the development backend. */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  testEnvironment: '<rootDir>/e2e/support/environment.js',
  // What a test waits for has its own, shorter limits, and says then what it was.
  testTimeout: 240_000,
  maxWorkers: 4,
  transform: { '\\.[jt]sx?$': ['babel-jest', { configFile: './babel.config.js' }] },
};
