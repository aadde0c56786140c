/** The whole app in a real browser, against the development backend. */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  testEnvironment: '<rootDir>/e2e/support/environment.js',
  // What a test waits for has its own, shorter limits, and says then what it was.
  testTimeout: 240_000,
  maxWorkers: 4,
  // A larger one takes so long to free its memory at the end that Jest calls it stuck.
  workerIdleMemoryLimit: '500MB',
  transform: { '\\.[jt]sx?$': ['babel-jest', { configFile: './babel.config.js' }] },
};
