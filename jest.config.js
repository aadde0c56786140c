const { readdirSync } = require('node:fs');

const browserForms = readdirSync(`${__dirname}/App/platform`, { recursive: true }).flatMap(
  (file) => {
    const name = /^([\w/]+)\.web\.ts$/.exec(file)?.[1];
    // Its tables arrive while a page runs; the phone's form has them at once.
    return name && name !== 'services/phoneNumbers' ? [name] : [];
  },
);

/**
 * Unit tests run as the Android build, with the browser's forms of what a phone provides. What the
 * browser's forms draw (*.web.tsx) needs a page, so drawn parts keep their phone forms.
 */
module.exports = {
  preset: 'jest-expo/android',
  // A busy machine draws a screen for the first time in many seconds.
  testTimeout: 60_000,
  setupFiles: ['<rootDir>/jest.setup.ts'],
  moduleNameMapper: { [`^(.*/platform/(?:${browserForms.join('|')}))$`]: '$1.web' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '<rootDir>/phone/', '/dist/'],
  transform: { '\\.mjs$': 'babel-jest' },
  transformIgnorePatterns: [
    'node_modules/(?!(.pnpm|(jest-)?react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-redux|react-navigation|@react-navigation|@sentry/react-native|lucide-react-native|clevertap-react-native))',
  ],
};
